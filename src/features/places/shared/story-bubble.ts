import { kpd_Event } from '../../../core/events/event-enum';
import { EventMgr } from '../../../core/events/event-mgr';
import { Component, Node } from '../../../engine';
import { ChatManager, JuQingManager } from '../../../rules';

/** Time to take in the place before somebody speaks. */
const DELAY_SECONDS = 0.5;

/** Opens the dialogue box by itself whenever one of its conversations is due. */
export class DuiHuaQiPao extends Component {
  curJsonName = '';
  curJuQingIndexStrTab: readonly string[] = [];

  override start(): void {
    EventMgr.onEvent_custom(kpd_Event.RefreshJuQingDuiHua, this.setCurDuiHuaQiPaoVisible, this);
    this.setCurDuiHuaQiPaoVisible();
  }

  setCurDuiHuaQiPaoVisible(): void {
    const index = JuQingManager.getCurJuQingUnLockIndex();
    this.node.active = this.curJuQingIndexStrTab.includes(index);
    if (this.node.active) {
      ChatManager.setSingleChatStatus('DH', this.curJsonName, index, false);
      this.scheduleOnce(this.onClickOpenDuiHua, DELAY_SECONDS);
    } else {
      this.unscheduleAll();
      this.node.destroyChildren();
    }
  }

  onClickOpenDuiHua(): void {
    if (this.node.children.length === 0) JuQingManager.openJuQingOrChat('DH', this.node);
  }
}

/**
 * Where a room or map plays a chat's face-to-face conversations: all, or those named. The box opens
 * inside it, so it belongs last among the children of the screen's root, where nothing pans it.
 */
export function storyBubble(curJsonName: string, indexes?: readonly string[]): Node {
  const curJuQingIndexStrTab =
    indexes ?? ChatManager.getConfigByJsonName(curJsonName)?.eventIndexStr;
  if (!curJuQingIndexStrTab) throw new Error(`The chat "${curJsonName}" has no conversations`);
  return new Node('qiPaoNode_dhnz').with(DuiHuaQiPao, { curJsonName, curJuQingIndexStrTab });
}
