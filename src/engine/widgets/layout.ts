import { Component } from '../component';
import { stage } from '../stage';

/**
 * Lines up the shown children: in a row, a column, or a grid with a number of columns. The children
 * start at the node's left or top edge; `grow` makes the node as large as its content.
 */
export class Layout extends Component {
  kind: 'row' | 'column' | 'grid' = 'row';
  gapX = 0;
  gapY = 0;
  padding = 0;
  /** Of a grid. */
  columns = 1;
  grow = true;
  /** Rows centre their children in the node's width when it doesn't grow. */
  centered = false;
  #due = false;

  override onEnable(): void {
    this.onChildrenChanged();
  }

  onChildrenChanged(): void {
    this.arrange();
    // Once more when the frame's other work has given the children their sizes.
    if (this.#due) return;
    this.#due = true;
    stage.nextFrame(() => {
      this.#due = false;
      if (!this.destroyed) this.arrange();
    });
  }

  arrange(): void {
    const { node, padding, gapX, gapY } = this;
    const shown = node.children.filter((child) => child.active);
    const columns = this.kind === 'row' ? shown.length : this.kind === 'column' ? 1 : this.columns;
    const widths: number[] = [];
    const heights: number[] = [];
    shown.forEach((child, index) => {
      const column = index % columns;
      const row = Math.floor(index / columns);
      widths[column] = Math.max(widths[column] ?? 0, child.width * Math.abs(child.scaleX));
      heights[row] = Math.max(heights[row] ?? 0, child.height * Math.abs(child.scaleY));
    });
    const total = (sizes: number[], gap: number) =>
      sizes.reduce((sum, size) => sum + size, 0) + gap * Math.max(sizes.length - 1, 0);
    const contentWidth = total(widths, gapX);
    if (this.grow) {
      if (this.kind !== 'column') node.width = contentWidth + padding * 2;
      if (this.kind !== 'row') node.height = total(heights, gapY) + padding * 2;
    }
    const box = node.localBox();
    const left = this.centered ? box.x + (box.width - contentWidth) / 2 : box.x + padding;
    const top = box.y + box.height - padding;
    shown.forEach((child, index) => {
      const column = index % columns;
      const row = Math.floor(index / columns);
      const width = widths[column] as number;
      const height = heights[row] as number;
      if (this.kind !== 'column') {
        const before = total(widths.slice(0, column), gapX) + (column > 0 ? gapX : 0);
        child.x = left + before + width * child.anchorX;
      }
      if (this.kind !== 'row') {
        const before = total(heights.slice(0, row), gapY) + (row > 0 ? gapY : 0);
        child.y = top - before - height * (1 - child.anchorY);
      }
    });
  }
}
