import { ui } from '../../../core/pictures';
import { Component, type Node, type Point } from '../../../engine';
import { group, picture } from '../../../ui/build';

const PIECES = 10;

/** Where a node is, in the space of another one. */
export function placeIn(space: Node, node: Node): Point {
  const { x, y } = node.toWorld();
  return space.fromWorld(x, y);
}

/** A line or a rope between two nodes, which follows them. */
export class Cord extends Component {
  from!: Node;
  to!: Node;
  /** How far its middle hangs beneath the straight way, in shares of its span from left to right. */
  slack = 0;

  override update(): void {
    const [a, b] = [placeIn(this.node, this.from), placeIn(this.node, this.to)];
    const sag = Math.abs(b.x - a.x) * this.slack;
    const at = (share: number): Point => ({
      x: a.x + (b.x - a.x) * share,
      y: a.y + (b.y - a.y) * share - 4 * sag * share * (1 - share),
    });
    this.node.children.forEach((piece, i) => {
      const [start, end] = [at(i / PIECES), at((i + 1) / PIECES)];
      const [dx, dy] = [end.x - start.x, end.y - start.y];
      const angle = (Math.atan2(dy, dx) * 180) / Math.PI;
      piece.set({ ...start, angle, width: Math.hypot(dx, dy) + 1 });
    });
  }
}

export function cord(from: Node, to: Node, thickness: number, tint: number): Cord {
  const pieces = Array.from({ length: PIECES }, () =>
    picture('piece', ui.white, { anchorX: 0, width: 0, height: thickness, tint }),
  );
  return group('cord', {}, pieces).add(Cord, { from, to });
}
