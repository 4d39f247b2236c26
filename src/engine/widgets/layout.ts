import { Component } from '../component';
import type { Node } from '../node';
import { stage } from '../stage';
import { Button } from './button';

/**
 * Lines up the active children: in a row, a column, or a grid with a number of columns. The children
 * start at the node's left or top edge; `grow` makes the node as large as its content. It follows
 * children that come, go or change their size.
 */
export class Layout extends Component {
  kind: 'row' | 'column' | 'grid' = 'row';
  gapX = 0;
  gapY = 0;
  padding = 0;
  /** Only for a grid. */
  columns = 1;
  grow = true;
  /** Rows centre their children in the node's width when it doesn't grow. */
  centered = false;
  /** Widths and heights of the node and its children at the last arrangement. */
  #sizes: number[] = [];

  override onEnable(): void {
    this.onChildrenChanged();
  }

  onChildrenChanged(): void {
    if (!this.enabled) return;
    this.arrange();
    this.update();
  }

  override update(): void {
    // After the frame's other updates, which may still resize children.
    stage.settle(this.#followSizes);
  }

  #followSizes = (): void => {
    if (!this.awake) return;
    const sizes = this.#measure();
    const same = (size: number, index: number) => Math.abs(size - (sizes[index] ?? 0)) < 0.01;
    if (!this.#sizes.every(same)) this.arrange();
  };

  #measure(): number[] {
    const sizes = [this.node.width, this.node.height];
    for (const child of this.node.children) {
      if (!child.active) continue;
      const { width, height } = sizeOf(child);
      sizes.push(width, height);
    }
    return sizes;
  }

  arrange(): void {
    const { node, kind, padding } = this;
    const children = node.children.filter((child) => child.active);
    const columns = kind === 'row' ? children.length : kind === 'column' ? 1 : this.columns;
    const widths: number[] = [];
    const heights: number[] = [];
    children.forEach((child, index) => {
      const column = index % columns;
      const row = Math.floor(index / columns);
      const { width, height } = sizeOf(child);
      widths[column] = Math.max(widths[column] ?? 0, width);
      heights[row] = Math.max(heights[row] ?? 0, height);
    });
    const lefts = startsOf(widths, this.gapX);
    const tops = startsOf(heights, this.gapY);
    const contentWidth = lefts.pop() as number;
    const contentHeight = tops.pop() as number;
    if (this.grow) {
      const { width, height } = node;
      if (kind !== 'column') node.width = contentWidth + padding * 2;
      if (kind !== 'row') node.height = contentHeight + padding * 2;
      // The parent may line up this node in its turn.
      if (node.width !== width || node.height !== height) node.parent?.childrenChanged();
    }
    const box = node.localBox();
    const left = this.centered ? box.x + (box.width - contentWidth) / 2 : box.x + padding;
    const top = box.y + box.height - padding;
    children.forEach((child, index) => {
      const column = index % columns;
      const row = Math.floor(index / columns);
      const width = widths[column] as number;
      const height = heights[row] as number;
      if (kind !== 'column') child.x = left + (lefts[column] as number) + width * child.anchorX;
      if (kind !== 'row') child.y = top - (tops[row] as number) - height * (1 - child.anchorY);
    });
    this.#sizes = this.#measure();
  }
}

/** The room that a child takes; a button under a finger keeps the one that it has at rest. */
function sizeOf(child: Node): { width: number; height: number } {
  const shrink = child.get(Button)?.shrink ?? 1;
  return {
    width: (child.width * Math.abs(child.scaleX)) / shrink,
    height: (child.height * Math.abs(child.scaleY)) / shrink,
  };
}

/** The offsets of these sizes laid end to end, followed by their total length. */
function startsOf(sizes: number[], gap: number): number[] {
  let next = 0;
  const starts = sizes.map((size) => {
    const start = next;
    next += size + gap;
    return start;
  });
  return [...starts, Math.max(next - gap, 0)];
}
