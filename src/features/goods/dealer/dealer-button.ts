/*
 * Makes the button that opens the dealer's screen. Whether she is known is looked up in the rules
 * twice: at the start to show or hide the button, and again on a tap.
 */
import { GameType, PrefabManage } from '../../../core/screens';
import { Component, type Node } from '../../../engine';
import { InterfaceManager } from '../../../rules';
import { iconButton } from '../../../ui/icon-button';
import art from './dealer-button.pictures';

const isDealerKnown = () => InterfaceManager.getHaveKaiye(GameType.GDaoYeShouGou);

/** Leads to the dealer from the places where her goods are found, once the story has brought her. */
export class daoyeBtnScript extends Component {
  /**
   * Read once, so a button that started hidden stays hidden until it is built anew.
   */
  override start(): void {
    this.node.active = isDealerKnown();
  }

  clickBtnDaoye(): void {
    // An empty list comes first: its tip is shown whether or not she is known.
    if (InterfaceManager.getDaoyeList().length === 0) {
      PrefabManage.showTextTips('美女商人暂时外出/请耐心等待');
    } else if (isDealerKnown()) PrefabManage.open(GameType.GDaoYeShouGou);
    else PrefabManage.showTextTips('等待第6个剧情解锁');
  }
}

export function dealerButton(): Node {
  const node = iconButton('daoyeBtn', art.dealer, () => script.clickBtnDaoye(), '商人收购', '');
  const script = node.add(daoyeBtnScript);
  return node;
}
