import { screen } from '../../../core/screens/screen';
import { Component, type Node } from '../../../engine';
import { textButton } from '../../../ui/build';
import { popup } from '../../../ui/popup';
import { Game } from './game';
import { startLevel } from './start';

export class GameSuccessUI extends Component {
  next: number | undefined;

  initView(_gain: number, next: number | undefined): void {
    this.next = next;
  }
}

function gameSuccessView(): Node {
  const next = () => view.next !== undefined && startLevel(view.next);
  const root = popup('GameSuccessView', '闯关成功', { width: 560, height: 400 }, [
    textButton('btnNext', '下一关', 'green', next, { y: 40 }),
    textButton('btnBack', '返回', 'orange', () => Game.ins.exitGame(), { y: -80 }),
  ]);
  const view: GameSuccessUI = root.add(GameSuccessUI);
  return root;
}

export default screen({ build: gameSuccessView, script: GameSuccessUI });
