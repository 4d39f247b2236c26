import { clamp, type Point } from '../geometry';
import type { Node } from '../node';
import { stage } from '../stage';
import type { Touch } from '../touch';
import { ScrollView } from './scroll-view';

const TURN_SECONDS = 0.3;
/** A swipe turns the page when it would carry it by this share of the width that the player sees. */
const TURN_SHARE = 0.3;
/** A quick swipe counts as if the finger had gone on for so long. */
const FLING_SECONDS = 0.2;

/**
 * Shows the children of its content one at a time, side by side and each as wide as the own node. A
 * swipe turns by one page.
 */
export class PageView extends ScrollView {
  override horizontal = true;
  override vertical = false;
  /** Called when another page becomes the current one, by a swipe or from code, as it starts to move. */
  onTurn?: (page: number) => void;
  #page = 0;

  /** The current page, from 0. */
  get page(): number {
    return this.#page;
  }

  /** False while it is swiped or turns. */
  get isResting(): boolean {
    return Math.abs(this.scrollX - this.#page * this.node.width) < 1;
  }

  get pageCount(): number {
    return this.content.children.length;
  }

  addPage(page: Node): void {
    this.content.addChild(page);
    this.#lineUp();
  }

  /** A number beyond the first or the last page means that page. */
  scrollToPage(page: number, seconds = TURN_SECONDS): void {
    this.#lineUp();
    const last = Math.max(this.pageCount - 1, 0);
    const former = this.#page;
    this.#page = clamp(page, 0, last);
    this.scrollTo({ x: last && this.#page / last }, seconds);
    if (this.#page !== former) this.onTurn?.(this.#page);
  }

  override onEnable(): void {
    this.scrollToPage(this.#page, 0);
  }

  /** Pages turn by fingers and arrows only: one roll of a wheel would run through all of them. */
  override onWheel(): void {}

  /** A tap doesn't stop a turn, which would leave the view between two pages. */
  protected override held(): void {}

  protected override released(touch: Touch, speed: Point): void {
    const { node } = this;
    const from = node.fromWorld(touch.startX, touch.startY);
    const way = from.x - node.fromWorld(touch.x, touch.y).x + speed.x * FLING_SECONDS;
    const seen = Math.min(node.width, stage.visibleWidth);
    const turns = this.interactable && Math.abs(way) >= seen * TURN_SHARE;
    this.scrollToPage(this.#page + (turns ? Math.sign(way) : 0));
  }

  #lineUp(): void {
    const { node, content } = this;
    content.set({ width: node.width * this.pageCount, height: node.height, anchorX: 0 });
    content.children.forEach((page, index) => {
      page.x = (index + 0.5) * node.width + (page.anchorX - 0.5) * page.width;
    });
  }
}
