import { Component } from '../component';
import { stage } from '../stage';

/**
 * Keeps its node at a distance from the edges that the window shows. The node's parent stands in
 * the middle of the stage.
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
    const { node, left, right, top, bottom } = this;
    const halfWidth = stage.visibleWidth / 2;
    const halfHeight = stage.visibleHeight / 2;
    if (left !== undefined && right !== undefined) node.width = halfWidth * 2 - left - right;
    const reachX = node.width * Math.abs(node.scaleX);
    const reachY = node.height * Math.abs(node.scaleY);
    if (left !== undefined) node.x = left - halfWidth + reachX * node.anchorX;
    else if (right !== undefined) node.x = halfWidth - right - reachX * (1 - node.anchorX);
    if (bottom !== undefined) node.y = bottom - halfHeight + reachY * node.anchorY;
    else if (top !== undefined) node.y = halfHeight - top - reachY * (1 - node.anchorY);
  }
}
