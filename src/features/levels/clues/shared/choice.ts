/*
 * Lays a plate, an optional time bar and icons round the kit's choice buttons. Showing sizes the
 * plate to the buttons, and limiting then places the bar by that size, so it has to come second.
 * Hiding also stops the bar.
 */
import { ui } from '../../../../core/pictures';
import { type Picture, stopTweens, tween } from '../../../../engine';
import { ChooseBtnLayer, choiceLayer } from '../../../../kit/choices/choice-layer';
import { fitted } from '../../../../kit/clues/tray';
import { type ChoiceSet, Common } from '../../../../kit/level';
import { picture } from '../../../../ui/build';

// In units.
const TITLE_HEIGHT = 96;
const BUTTON_GAP = 18;
const PADDING = 22;
const BAR_WIDTH = 540;

/** The kit's choice on a dark plate, which grows upward with its buttons. */
export class Choice {
  readonly #plate = picture('plate', ui.cell, {
    width: 580,
    anchorY: 0,
    order: -1,
    tint: 0x4a3444,
  });
  /**
   * Anchored at its left end, 4 units inside the track, so a smaller width empties it from the
   * right.
   */
  readonly #fill = picture('bar', ui.progressFill, { x: 4 - BAR_WIDTH / 2, anchorX: 0 });
  readonly #bar = picture('ProgressBar', ui.progressTrack, { width: BAR_WIDTH, active: false });
  readonly node = choiceLayer().addChildren(this.#plate, this.#bar.addChildren(this.#fill));

  show(set: ChoiceSet, icons: readonly Picture[], bottomY: number): void {
    const layer = this.node.get(ChooseBtnLayer) as ChooseBtnLayer;
    // Stops a bar left over from an earlier choice, whose `timeUp` would otherwise still run.
    this.hide();
    Common.GameSubChooseArray = set;
    layer.setChooseBtnView();
    const buttons = layer.btnNodeContent.children;
    icons.forEach((icon, index) => {
      buttons[index]?.addChild(fitted('icon', icon, 104).set({ x: -170, y: 10 }));
    });
    // Three buttons of height 100 give 3 * 118 - 18 + 22 = 358. The plate is then 380 high, or 476
    // with a title.
    const rows =
      (set.isRow ? 1 : buttons.length) * (layer.btnNode.height + BUTTON_GAP) - BUTTON_GAP + PADDING;
    // How far the plate reaches below the node. Lowering the plate and raising the node by it puts
    // the lower edge exactly at `bottomY`.
    const depth = rows - layer.btnNodeContent.y;
    this.#plate.set({ y: -depth, height: rows + PADDING + (set.chooseTitle ? TITLE_HEIGHT : 0) });
    this.node.set({ y: bottomY + depth, active: true });
  }

  /** Shows a bar on the plate's upper edge, which runs empty unless the choice is hidden first. */
  limit(seconds: number, steps: number, timeUp: () => void): void {
    this.#bar.set({ y: this.#plate.y + this.#plate.height + 6, active: true });
    const [full, empty] = [BAR_WIDTH - 8, ui.progressFill.width];
    // The bar drops in jumps: 10 seconds in 5 steps take a fifth of the way every 2 seconds, and
    // `timeUp` follows the last one.
    tween(this.#fill.set({ width: full }))
      .delay(seconds / steps)
      .by(0, { width: (empty - full) / steps })
      .repeat(steps)
      .call(timeUp)
      .start();
  }

  hide(): void {
    stopTweens(this.#fill);
    this.node.active = this.#bar.active = false;
  }
}
