import { EventMgr, kpd_Event } from '../../../core/events';
import { Component, Node } from '../../../engine';
import { ChatManager, JuQingManager } from '../../../rules';
import { group } from '../../../ui/build';
import { SpeechBubble, speechBubbles } from '../../../ui/speech-bubble';

/** Time to take in the place before somebody speaks. */
const DELAY_SECONDS = 0.5;

/** Shows that somebody is about to speak, and opens the dialogue box, whenever a conversation is due. */
export class DuiHuaQiPao extends Component {
  bubble!: SpeechBubble;
  /** Holds the box, over the bubble. */
  box!: Node;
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
      this.bubble.say('……', DELAY_SECONDS);
      this.scheduleOnce(this.onClickOpenDuiHua, DELAY_SECONDS);
    } else {
      this.unscheduleAll();
      this.box.destroyChildren();
    }
  }

  onClickOpenDuiHua(): void {
    if (this.box.children.length === 0) JuQingManager.openJuQingOrChat('DH', this.box);
  }
}

/**
 * Where a room or map plays somebody's face-to-face conversations: all, or those named. The box opens
 * inside it, so it belongs last among the children of the screen's root, where nothing pans it.
 */
export function storyBubble(curJsonName: string, speaker: Node, indexes?: readonly string[]): Node {
  const curJuQingIndexStrTab =
    indexes ?? ChatManager.getConfigByJsonName(curJsonName)?.eventIndexStr;
  if (!curJuQingIndexStrTab) throw new Error(`The chat "${curJsonName}" has no conversations`);
  const [bubbles, box] = [speechBubbles(speaker), new Node('box')];
  const bubble = bubbles.child('qiPao_0').get(SpeechBubble) as SpeechBubble;
  const parts = { bubble, box, curJsonName, curJuQingIndexStrTab };
  return group('qiPaoNode_dhnz', {}, [bubbles, box]).with(DuiHuaQiPao, parts);
}
