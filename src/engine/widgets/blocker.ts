import { Component } from '../component';

/** Swallows every touch on its node, so that nothing beneath can be reached. */
export class Blocker extends Component {
  override onLoad(): void {
    this.node.onTouch('start', (touch) => touch.stop(), this);
  }
}
