import { Component } from '../component';
import { stage } from '../stage';
import { Button } from './button';

/**
 * Keeps its node at a distance from the edges that the window shows, at the top from what the
 * platform lays over it; between opposite edges, the node stretches. The node's parent stands in the
 * middle of the stage.
 */
export class Fasten extends Component {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;

  override onLoad(): void {
    stage.followSize(this);
  }

  onResize(): void {
    const { node, left, right, bottom } = this;
    const { visibleWidth, visibleHeight, coveredTop } = stage;
    const top = this.top === undefined ? undefined : this.top + coveredTop;
    // A button under a finger keeps the place that it has at rest.
    const shrink = node.get(Button)?.shrink ?? 1;
    const scaleX = Math.abs(node.scaleX) / shrink;
    const scaleY = Math.abs(node.scaleY) / shrink;
    if (left !== undefined && right !== undefined) {
      node.width = (visibleWidth - left - right) / scaleX;
    }
    if (top !== undefined && bottom !== undefined) {
      node.height = (visibleHeight - top - bottom) / scaleY;
    }
    node.x = place(visibleWidth, node.width * scaleX, node.anchorX, left, right) ?? node.x;
    node.y = place(visibleHeight, node.height * scaleY, node.anchorY, bottom, top) ?? node.y;
  }
}

/** Where the anchor lies along one axis, seen from the middle of the window. */
function place(
  visible: number,
  size: number,
  anchor: number,
  fromStart?: number,
  fromEnd?: number,
): number | undefined {
  if (fromStart !== undefined) return fromStart - visible / 2 + size * anchor;
  if (fromEnd !== undefined) return visible / 2 - fromEnd - size * (1 - anchor);
  return undefined;
}
