import { kpd_Event } from '../../../core/events/event-enum';
import { EventMgr } from '../../../core/events/event-mgr';
import { screen } from '../../../core/screens/screen';
import { Component, type Node, tween } from '../../../engine';
import { picture, textButton } from '../../../ui/build';
import { popup } from '../../../ui/popup';
import { Game } from './game';
import { notice } from './parts';
import art from './results.pictures';

/** Warns before a level whose record has `isTer`. */
export class TerrTip extends Component {
  btnCloseFunc(): void {
    EventMgr.emitEvent_custom(kpd_Event.startTimeTick);
    this.node.destroy();
  }

  btnExit(): void {
    this.node.destroy();
    Game.running?.exitGame();
  }
}

function terrTip(): Node {
  const ghost = picture('ghost', art.ghost, { y: 105 });
  tween(ghost).by(1, { y: 16 }, 'sineInOut').by(1, { y: -16 }, 'sineInOut').repeat().start();
  const root = popup('TerrTip', '温馨提示', { width: 560, height: 520 }, [
    ghost,
    notice('notice', '本关内容带有<color=#ff0000>微恐</c>元素\n点击确认后继续游戏', -40),
    textButton('exit', '退出', 'orange', () => view.btnExit(), { x: -115, y: -165 }),
    textButton('confirm', '确认', 'green', () => view.btnCloseFunc(), { x: 115, y: -165 }),
  ]);
  const view: TerrTip = root.add(TerrTip);
  return root;
}

export default screen({ build: terrTip, script: TerrTip });
