/*
 * Shows a duellist's remaining life as a bar beside a head. The layout is made once for the
 * right-hand side and flipped by `scaleX` for the left.
 */
import { ui } from '../../../../core/pictures';
import { glide, type Node, type Picture } from '../../../../engine';
import { group, picture } from '../../../../ui/build';

const FULL_WIDTH = 164;

/** A duellist's head and life. `side` is -1 at the left; the bar drains towards the head. */
export class LifeBar {
  readonly node: Node;
  readonly #fill: Node;

  constructor(name: string, head: Picture, side: -1 | 1, tint: number) {
    // The right edge is fixed at 82, near the head at 122, so a smaller width draws in the far
    // end.
    const bar = { x: FULL_WIDTH / 2, anchorX: 1, width: FULL_WIDTH, height: 24, tint };
    this.#fill = picture(name, ui.white, bar);
    this.node = group('life', { x: side * 130, scaleX: side }, [
      picture('track', ui.plate, { width: FULL_WIDTH + 32, height: 44 }),
      this.#fill,
      picture('head', head, { x: 122, scaleX: -0.5, scaleY: 0.5 }),
    ]);
  }

  /**
   * `share` runs from 0 to 1: four lives of five give a width of 164 * 0.8 = 131.2.
   */
  show(share: number): void {
    glide(this.#fill, 0.3, { width: FULL_WIDTH * share });
  }
}
