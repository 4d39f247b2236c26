import { Common5 } from '../../../core/common5';
import { soft, things, ui } from '../../../core/pictures';
import { OUTTYPE, ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import { User } from '../../../core/save/user';
import { Component, glide, type Label, type Node, type Script, tween } from '../../../engine';
import { HERO, WIFE } from '../../../people/family';
import { cheer, clap } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { LEVEL_ORDER, LevelProgress, type Winnings } from '../../../rules';
import { effects } from '../../../sound/effects';
import { group, labelOf, picture, text, textButton } from '../../../ui/build';
import { beckoning } from '../../../ui/buttons';
import { sparkle } from '../../../ui/sparkle';
import { SpeechBubble, speechBubble } from '../../../ui/speech-bubble';
import { confetti } from './confetti';
import { Game } from './game';
import { PRAISE, PRAISE_AGAIN } from './lines';
import { popupScreen } from './popup-screen';
import { FLOOR, resultStage, shareResult, soundTheEnd } from './result-stage';
import art from './results.pictures';
import { startLevel } from './start';

const FLIGHT_SECONDS = 0.45;
const IQ_Y = -244;
const GAIN = { size: 64, bold: true, color: 0xb9f58a, outlineWidth: 7, outlineColor: 0x1e6b34 };

/** Celebrates a win that is booked already, and leads on. */
export class GameSuccessUI extends Component {
  iqPlate!: Node;
  iqLabel!: Label;
  note!: Label;
  praise!: SpeechBubble;
  btnNext!: Node;
  readonly #shell = Game.ins;
  #next: number | undefined;

  /** Shows what the win has earned. */
  initView({ iq: gain, gold }: Winnings, next: number | undefined): void {
    this.#next = next;
    const counts = this.#shell.play.number !== undefined;
    this.btnNext.active = this.iqPlate.active = counts;
    this.iqLabel.text = String(User.getUserIQ() - gain);
    const progress = `已通关 ${LevelProgress.clearedCount()}/${LEVEL_ORDER.length}`;
    const prize = gold && `奖金${Common5.getNumberChangeHanzi(gold)}金币！`;
    this.note.text = [progress, prize || (gain ? '' : '重玩不加智商')].filter(Boolean).join(' · ');
    soundTheEnd('success');
    this.run(this.#celebrate(gain, gain || !counts ? PRAISE : PRAISE_AGAIN));
  }

  nextFunc(): void {
    if (this.#next === undefined) {
      Common5.showTips_custom('恭喜您已通关！');
      return;
    }
    ZaVuDurizo.OUTReport(OUTTYPE.TIAOZHUAN, this.#shell.play.record.titleUrl);
    startLevel(this.#next);
  }

  btnBackFunc(): void {
    this.#shell.exitGame();
    ZaVuDurizo.OUTReport(OUTTYPE.CHENGGONG, this.#shell.play.record.title2);
  }

  *#celebrate(gain: number, praises: string[]): Script {
    confetti(this.node);
    yield 0.4;
    Common5.playRecipe(effects.applause);
    if (gain) yield* this.#raiseIQ(gain);
    this.praise.say(praises[Common5.getRandomNum(0, praises.length)] as string, 4);
  }

  /** An idea lights up over the hero's head and flies into the counter. */
  *#raiseIQ(gain: number): Script {
    const idea = picture('idea', ui.hint, { x: -95, y: FLOOR + 370, scale: 0 });
    tween(this.node.addChild(idea))
      .to(0.25, { y: FLOOR + 425, scale: 1.5 }, 'backOut')
      .to(FLIGHT_SECONDS, { x: -160, y: IQ_Y, scale: 1 }, 'quadIn')
      .call(() => idea.destroy())
      .start();
    yield 0.25 + FLIGHT_SECONDS;
    Common5.playRecipe(effects.sparkle);
    this.iqLabel.text = String(User.getUserIQ());
    const plus = this.iqPlate.addChild(text('gain', `+${gain}`, { x: 170, y: 20, scale: 0 }, GAIN));
    glide(plus, 0.3, { scale: 1, angle: 8 }, 'backOut');
    tween(this.iqPlate).to(0.08, { scale: 1.12 }).to(0.3, { scale: 1 }, 'backOut').start();
    sparkle(this.iqLabel.node);
  }
}

function gameSuccessView(): Node {
  const hero = person('顾嘉', HERO, { x: -95, y: FLOOR }).loop(cheer);
  const wife = person('林珊', WIFE, { x: 115, y: FLOOR }).face('left').mood('happy').loop(clap);
  const rays = picture('rays', art.rays, { y: 170, scale: 3.4, tint: 0xffc94a, opacity: 46 });
  tween(rays).by(24, { angle: -360 }).repeat().start();
  const glow = picture('glow', soft.glow, { y: 170, width: 900, height: 900 });
  const iq = text('iq', '', { x: 76, y: 22 }, { size: 68, bold: true, color: 0xd8472b });
  const note = text('note', '', { y: -40 }, { size: 26, color: 0x96571f });
  const iqPlate = picture('iqPlate', ui.panel, { y: IQ_Y, width: 480, height: 170 }).addChildren(
    picture('icon', things.brain, { x: -160, y: 22 }),
    text('caption', '智商', { x: -56, y: 22 }, { size: 44, bold: true }),
    iq,
    note,
  );
  const bubble = speechBubble(0, wife);
  const next = () => view.nextFunc();
  const btnNext = textButton('btnNext', '下一关', 'green', next, {
    y: -420,
    width: 320,
    scale: 1.2,
  });
  const look = { title: '闯关成功', ribbon: ui.ribbon, ink: 0x8c231d, shade: 0x4a1c10 };
  const root = resultStage(
    'GameSuccessView',
    { ...look, podium: art.brightPodium },
    [rays, glow],
    [hero, wife],
  ).addChildren(
    iqPlate,
    group('game', {}, [
      beckoning(btnNext),
      textButton('btnBack', '返回', 'orange', () => view.btnBackFunc(), { x: -110, y: -550 }),
      textButton('btnShare', '分享', 'blue', shareResult, { x: 110, y: -550 }),
    ]),
    bubble,
  );
  const view: GameSuccessUI = root.add(GameSuccessUI, {
    iqPlate,
    iqLabel: labelOf(iq),
    note: labelOf(note),
    praise: bubble.get(SpeechBubble) as SpeechBubble,
    btnNext,
  });
  return root;
}

export default popupScreen({
  build: gameSuccessView,
  script: GameSuccessUI,
  openIn: (shell) => shell.showSuccess(),
});
