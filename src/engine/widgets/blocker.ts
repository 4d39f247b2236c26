import { Component } from '../component';

/** Far beyond the edges of every window. */
const FULL_COVER_UNITS = 4000;

/**
 * Swallows every touch on its node, so that nothing beneath can be reached. An empty node without a
 * size covers the whole stage.
 */
export class Blocker extends Component {
  override readonly blocksInput = true;

  override onLoad(): void {
    const { node } = this;
    if (!node.width && node.children.length === 0) node.width = node.height = FULL_COVER_UNITS;
    node.onTouch('start', (touch) => touch.stop(), this);
  }
}
