import { EventMgr, kpd_Event } from '../../../core/events';
import type { Node } from '../../../engine';
import { Tap } from '../../tap/tap';
import { hide } from '../../visibility';

/** A button for one of a level's rules: raises `GuiZeGameBtnClick` with its index. */
export class GuizeTouch extends Tap {
  touchIndex = 0;
  /** Hidden after the tap, if `isHideTarget` is set. */
  hideTarget?: Node;
  isHideTarget = true;
  protected override sound = '点击规则';

  override touchEndNode(): void {
    EventMgr.emitEvent_custom(kpd_Event.GuiZeGameBtnClick, { touchIndex: this.touchIndex });
    if (this.isHideTarget) hide(this.hideTarget);
  }
}
