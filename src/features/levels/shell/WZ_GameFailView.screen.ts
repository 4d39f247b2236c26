import { Common5 } from '../../../core/common5';
import { kpd_Event } from '../../../core/events/event-enum';
import { EventMgr } from '../../../core/events/event-mgr';
import { OUTTYPE, ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import { Component, Mask, type Node, type Script, tween } from '../../../engine';
import { HERO, WIFE } from '../../../people/family';
import { kneel, talk } from '../../../people/movements/basics';
import { sigh } from '../../../people/movements/feelings';
import { type Person, person } from '../../../people/person';
import { rain } from '../../../props/effects/water';
import { group, picture, textButton } from '../../../ui/build';
import { beckoning, videoButton } from '../../../ui/buttons';
import { SpeechBubble, speechBubble } from '../../../ui/speech-bubble';
import { Game } from './game';
import { COMFORT } from './lines';
import { popupScreen } from './popup-screen';
import { FLOOR, resultStage, shareResult, soundTheEnd } from './result-stage';
import art from './results.pictures';
import { offerLevelVideo } from './videos';

/** Offers another try, and in some levels a revive. */
export class GameFailUI extends Component {
  fuhuoBtn!: Node;
  btnShare!: Node;
  wife!: Person;
  comfort!: SpeechBubble;
  readonly shell = Game.ins;

  override onLoad(): void {
    soundTheEnd('fail');
    this.run(this.#console());
  }

  setFuhuoActive(): void {
    this.btnShare.active = false;
    this.fuhuoBtn.active = true;
  }

  btnClickEventFuHuoFunc(): void {
    offerLevelVideo(this.shell.play.record, '复活', {
      tip: '广告未看完',
      reward: (keep) => {
        if (this.destroyed) return keep();
        this.node.destroy();
        EventMgr.emitEvent_custom(kpd_Event.WordGameRevive);
      },
    });
  }

  btnBackFunc2(): void {
    ZaVuDurizo.OUTReport(OUTTYPE.SHIBAI, this.shell.play.record.title2);
    this.shell.exitGame();
  }

  *#console(): Script {
    yield 0.7;
    this.wife.mood('happy').play(talk);
    this.comfort.say(COMFORT[Common5.getRandomNum(0, COMFORT.length)] as string, 4);
  }
}

/** A cloud that rains on one person only. */
function ownCloud(x: number): Node {
  const shower = group('shower', { x, y: FLOOR + 170, width: 190, height: 350 }).with(Mask);
  rain(shower, { lasting: true });
  const cloud = picture('cloud', art.cloud, { x, y: FLOOR + 370 });
  tween(cloud).by(1.4, { x: 10 }, 'sineInOut').by(1.4, { x: -10 }, 'sineInOut').repeat().start();
  return group('weather', {}, [shower, cloud]);
}

function gameFailView(): Node {
  const hero = person('顾嘉', HERO, { x: -105, y: FLOOR }).starts(kneel).mood('crying').loop(sigh);
  const wife = person('林珊', WIFE, { x: 115, y: FLOOR }).face('left').mood('worried');
  const bubble = speechBubble(0, wife);
  const restart = () => view.shell.onRestartCallFunc();
  const revive = () => view.btnClickEventFuHuoFunc();
  const fuhuoBtn = videoButton('复活', '复活', 'blue', revive, { x: 110, y: -410, active: false });
  const btnShare = textButton('btnShare', '分享', 'blue', shareResult, { x: 110, y: -410 });
  const look = { title: '闯关失败', ribbon: art.blueRibbon, ink: 0x2c3f66, shade: 0x161d30 };
  const root = resultStage(
    'GameFailView',
    { ...look, podium: art.darkPodium },
    [],
    [hero, ownCloud(hero.x), wife],
  ).addChildren(
    group('game', {}, [
      beckoning(
        textButton('btnRestart', '再试一次', 'green', restart, { y: -280, width: 320, scale: 1.2 }),
      ),
      textButton('btnBack', '返回', 'orange', () => view.btnBackFunc2(), { x: -110, y: -410 }),
      btnShare,
      fuhuoBtn,
    ]),
    bubble,
  );
  const comfort = bubble.get(SpeechBubble) as SpeechBubble;
  const view: GameFailUI = root.add(GameFailUI, { fuhuoBtn, btnShare, wife, comfort });
  return root;
}

export default popupScreen({
  build: gameFailView,
  script: GameFailUI,
  openIn: (shell) => shell.showFail(),
});
