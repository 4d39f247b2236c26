import { Button, Component } from '../../engine';
import { EventMgr, kpd_Event } from '../events';

/** Makes its node the close button of the screen that it lies on. */
export class ExitRoom extends Component {
  override onLoad(): void {
    this.node.add(Button, { handler: () => this.onBtnExitRoomClick() });
  }

  onBtnExitRoomClick(): void {
    this.node.parent?.destroy();
    EventMgr.emitEvent_custom(kpd_Event.ExitBtnEvent, '');
  }
}
