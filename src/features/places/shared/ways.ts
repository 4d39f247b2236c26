import { soft } from '../../../core/pictures';
import { GameType } from '../../../core/screens';
import { Component, type Node, tween } from '../../../engine';
import { ChatManager, JuQingManager, TaskManager } from '../../../rules';
import { group, picture } from '../../../ui/build';
import { iconButton } from '../../../ui/icon-button';
import { goHome, moveTo } from './area';
import art from './controls.pictures';
import { hoppingMark } from './story-buttons';

/** Whether the story goes on at home: the wife wants a word, a good, or a hand. */
export function isNeededAtHome(): boolean {
  const task = TaskManager.currentTask();
  const wifeTalks = ChatManager.getConfigByJsonName('DH_LinShan')?.eventIndexStr ?? [];
  return (
    wifeTalks.includes(JuQingManager.getCurJuQingUnLockIndex()) ||
    task?.needGoodId !== undefined ||
    !!task?.isAtHome
  );
}

class HomeButton extends Component {
  override update(): void {
    this.node.child('call').active = isNeededAtHome();
  }
}

/** The maps' way home. */
export const homeButton = (): Node => iconButton('回家', art.home, goHome);

/** The same. It calls while the player is needed there. */
export function callingHomeButton(): Node {
  const glow = picture('glow', soft.glow, { y: 14, width: 220, height: 220 });
  tween(glow).to(0.6, { opacity: 90 }).to(0.6, { opacity: 255 }).repeat().start();
  return homeButton()
    .addChildren(group('call', { order: -1, active: false }, [glow, hoppingMark(42, 56)]))
    .with(HomeButton);
}

/** The rooms' way to the town. */
export function outButton(): Node {
  return iconButton('出门', art.door, () => moveTo(GameType.CityPrefab), '出门', '');
}
