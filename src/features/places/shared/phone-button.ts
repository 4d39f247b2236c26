/*
 * Builds the button that opens a messenger and makes it ring while a conversation waits there.
 * phoneButton() hands the glow and the red dot to the Phone component, which switches them
 * together with the shaking of the icon. The state is worked out afresh at the start and at two
 * story events, not on every frame.
 */
import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { soft, ui } from '../../../core/pictures';
import { Component, type Node, stopTweens, tween } from '../../../engine';
import { ChatManager, JuQingManager } from '../../../rules';
import { picture } from '../../../ui/build';
import { iconButton } from '../../../ui/icon-button';
import { PopIn } from '../../../ui/pop-in';
import art from './phone-button.pictures';

/**
 * The same value picks the icon, asks ChatManager what is due and tells JuQingManager what to
 * open.
 */
type Channel = 'WX' | 'XG';

const MESSENGERS = {
  WX: { icon: art.phone, caption: '手机' },
  XG: { icon: art.bird, caption: '信鸽' },
};

/** Whether a conversation waits in that messenger. */
export function isMessageDue(channel: Channel): boolean {
  return ChatManager.isChatTypeIncludeEventIndex(channel, JuQingManager.getCurJuQingUnLockIndex());
}

/** Rings and shakes while a conversation of its channel is due. */
class Phone extends Component {
  channel: Channel = 'WX';
  /** Shown while it rings. */
  signs: Node[] = [];

  override start(): void {
    EventMgr.onEvent_custom(kpd_Event.RefreshJuQingDuiHua, this.#refresh, this);
    EventMgr.onEvent_custom(kpd_Event.RefreshUnLockGame, this.#refresh, this);
    this.#refresh();
  }

  /**
   * Can run again while the icon still shakes. The endless tween is therefore stopped first, and
   * angle and scale are reset, since it may have been halted in mid-swing.
   */
  #refresh(): void {
    const rings = isMessageDue(this.channel);
    // Relies on iconButton() naming its picture "icon".
    const icon = this.node.child('icon');
    stopTweens(icon);
    icon.set({ angle: 0, scale: 1 });
    for (const sign of this.signs) sign.active = rings;
    if (!rings) return;
    // Played once for each refresh that finds a message due, not with each round of shaking.
    Common5.playEffect('sound/手机信息');
    const shake = tween(icon).to(0.1, { scale: 1.18 });
    // Seven swings of 0.06 seconds take 0.42, and the last returns the icon to angle 0 before the
    // pause.
    for (const angle of [14, -14, 12, -12, 8, -8, 0]) shake.to(0.06, { angle });
    shake.to(0.15, { scale: 1 }).delay(0.7).repeat().start();
  }
}

/** Opens a messenger: the phone for "WX", the carrier pigeon of the ancient quarter for "XG". */
export function phoneButton(channel: Channel, name = '手机'): Node {
  const { icon, caption } = MESSENGERS[channel];
  const button = iconButton(name, icon, () => JuQingManager.openJuQingOrChat(channel), caption);
  const glow = picture('glow', soft.glow, { y: 14, width: 260, height: 260, order: -1 });
  const unread = picture('unread', ui.redDot, { x: 36, y: 54 }).with(PopIn);
  return button.addChildren(glow, unread).with(Phone, { channel, signs: [glow, unread] });
}
