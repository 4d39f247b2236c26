import { kpd_Event } from '../../../core/events/event-enum';
import { EventMgr } from '../../../core/events/event-mgr';
import { screen } from '../../../core/screens/screen';
import { Component, type Node } from '../../../engine';
import { textButton } from '../../../ui/build';
import { popup } from '../../../ui/popup';
import { Game } from './game';
import { offerLevelVideo } from './videos';

export class GameFailUI extends Component {
  fuhuoBtn!: Node;

  setFuhuoActive(): void {
    this.fuhuoBtn.active = true;
  }

  btnClickEventFuHuoFunc(): void {
    offerLevelVideo(Game.ins.play.record, '复活', {
      tip: '广告未看完',
      reward: () => {
        this.node.destroy();
        EventMgr.emitEvent_custom(kpd_Event.WordGameRevive);
      },
    });
  }
}

function gameFailView(): Node {
  const revive = () => view.btnClickEventFuHuoFunc();
  const fuhuoBtn = textButton('复活', '复活', 'blue', revive, { y: 100, active: false });
  const root = popup('GameFailView', '闯关失败', { width: 560, height: 460 }, [
    fuhuoBtn,
    textButton('btnRestart', '再试一次', 'green', () => Game.ins.onRestartCallFunc()),
    textButton('btnBack', '返回', 'orange', () => Game.ins.exitGame(), { y: -100 }),
  ]);
  const view: GameFailUI = root.add(GameFailUI, { fuhuoBtn });
  return root;
}

export default screen({ build: gameFailView, script: GameFailUI });
