import { Component } from '../component';
import type { Node } from '../node';
import { ScrollView } from './scroll-view';

/** On every row of a `List`: which entry the row shows at present. */
export class ListItem extends Component {
  index = -1;
}

/**
 * A column or a grid of equal rows that scrolls up and down. Only the rows in view exist: one that
 * leaves the window is filled again for an entry that enters it, so `renderEvent` must set all that
 * differs from entry to entry.
 */
export class List extends ScrollView {
  /** Builds an empty row, or is a node to copy. All rows have the size of the first. */
  tmpNode!: (() => Node) | Node;
  /** Fills a row with the entry of that index. */
  renderEvent!: (row: Node, index: number) => void;
  columns = 1;
  gapX = 0;
  gapY = 0;
  /** Room above the first row and below the last. */
  padding = 0;
  #count = 0;
  #rows: ListItem[] = [];

  get numItems(): number {
    return this.#count;
  }

  /** Sets the number of entries and fills the rows in view anew, also when the number is the same. */
  set numItems(count: number) {
    this.#count = count;
    // The screen may have emptied the content itself.
    this.#rows = this.#rows.filter(({ node }) => node.parent === this.content);
    for (const row of this.#rows) row.index = -1;
    const lines = Math.ceil(count / this.columns);
    const height = count && lines * this.#step().y - this.gapY + 2 * this.padding;
    this.content.set({ width: this.node.width, height, anchorX: 0.5, anchorY: 1 });
    this.scrollY = Math.min(this.scrollY, this.range.y);
  }

  /** The row that shows an entry, if that is in view. */
  rowOf(index: number): Node | undefined {
    return this.#rows.find((row) => row.index === index)?.node;
  }

  /** Brings an entry to the top of the window, as far as the list can scroll. */
  scrollToItem(index: number, seconds = 0): void {
    const top = Math.floor(index / this.columns) * this.#step().y;
    const { y: range } = this.range;
    this.scrollTo({ y: range && Math.min(top / range, 1) }, seconds);
  }

  protected override place(): void {
    super.place();
    const [first, end] = this.#inView();
    const spare = this.#rows.filter(({ index }) => index < first || index >= end);
    for (const row of spare) row.index = -1;
    for (let index = first; index < end; index++) {
      if (!this.rowOf(index)) this.#fill(spare.shift() ?? this.#newRow(), index);
    }
    for (const row of spare) row.node.active = false;
  }

  /** The first entry that the window shows, and the one after the last. */
  #inView(): [first: number, end: number] {
    if (this.#count === 0) return [0, 0];
    const { y: step } = this.#step();
    const top = this.scrollY - this.padding;
    const first = Math.max(Math.floor(top / step), 0) * this.columns;
    const end = Math.ceil((top + this.node.height) / step) * this.columns;
    return [first, Math.min(end, this.#count)];
  }

  #fill(row: ListItem, index: number): void {
    const { node } = row;
    const step = this.#step();
    const column = (index % this.columns) - (this.columns - 1) / 2;
    const line = Math.floor(index / this.columns);
    row.index = index;
    node.set({
      x: column * step.x + (node.anchorX - 0.5) * node.width,
      y: -this.padding - line * step.y - (1 - node.anchorY) * node.height,
      order: index,
      active: true,
    });
    this.renderEvent(node, index);
  }

  /** The distance from one row to the next. */
  #step(): { x: number; y: number } {
    const { width, height } = (this.#rows[0] ?? this.#newRow()).node;
    if (height <= 0) throw new Error(`The rows of "${this.node.path()}" have no height`);
    return { x: width + this.gapX, y: height + this.gapY };
  }

  #newRow(): ListItem {
    const { tmpNode } = this;
    const node = typeof tmpNode === 'function' ? tmpNode() : tmpNode.clone();
    const row = node.get(ListItem) ?? node.add(ListItem);
    this.content.addChild(node.set({ active: false }));
    this.#rows.push(row);
    return row;
  }
}
