import {
  Component,
  Label,
  layText,
  Node,
  type Point,
  Sprite,
  stage,
  stopTweens,
  TextBox,
  tween,
} from '../../engine';
import { canvas } from '../base/layers';
import { frontScreen } from '../base/sight';
import { ui } from '../pictures';
import { getRelativePosition } from './geometry';
import { coveredBy, freeHeight, GRAZE, REVIEW_SECONDS, stepAside, whatMatters } from './tip-place';

const STYLE = {
  size: 30,
  lineHeight: 40,
  bold: true,
  color: 0xfff3da,
  overflow: 'wrap',
  align: 'center',
  verticalAlign: 'middle',
} as const;
// In design units.
const MAX_WIDTH = 520;
const PADDING = { x: 32, y: 14 };
/** The height to which a tip rises while it fades, in design units. */
const END_Y = 555;
const FADE_SECONDS = 1;
/** How soon a tip makes way for another one, or goes with its screen. */
const LEAVE_SECONDS = 0.12;

/** The game's usual message to the player. */
export function showTips_custom(text: string): void {
  showTips_customTime(text, 2.5);
}

/**
 * A message that stands for some seconds where the screen has room for it, then rises and fades. A
 * new one takes the place of the last one.
 */
export function showTips_customTime(text: string, seconds: number): void {
  const top = canvas();
  const shown = top?.children.flatMap((node) => node.get(FloatingTip) ?? []) ?? [];
  const same = shown.find((tip) => tip.text === text && !tip.isLeaving);
  if (same) {
    same.repeat();
    return;
  }
  for (const tip of shown) tip.leave();
  top?.addChild(plate(text).with(FloatingTip, { text, seconds }));
}

/** Shows a text where the anchor node lies, then lets it rise by some units. */
export function showTips_customTimeAndPos(
  text: string,
  seconds: number,
  anchor: Node,
  rise: number,
): void {
  const top = canvas();
  if (!top) return;
  const place = getRelativePosition(anchor, top);
  float(plate(text).set(place), seconds, place.y + rise);
}

/** Shows a penalty at the given place. */
export function showTips_customTimeNew(text: string, seconds: number, place: Point): void {
  const tip = new Node('tips').set(place);
  tip.add(Label, { text, size: 34, color: 0xffffff, outlineWidth: 5, outlineColor: 0xc8261d });
  float(tip, seconds, place.y + 100);
}

/** A message that finds its own place, and leaves together with the screen that it speaks of. */
class FloatingTip extends Component {
  text = '';
  seconds = 0;
  isLeaving = false;
  #screen: Node | undefined;

  override onLoad(): void {
    // The screen may still be building itself, or just be closing.
    stage.settle(() => {
      if (this.destroyed) return;
      this.#screen = frontScreen();
      this.node.y = freeHeight(this.node, whatMatters(this.#screen));
      this.schedule(this.#review, REVIEW_SECONDS);
    });
    this.#stay();
  }

  /** The same message again: a nudge shows that the touch was heard. */
  repeat(): void {
    stopTweens(this.node);
    this.node.set({ scale: 1, opacity: 255 });
    tween(this.node).to(0.06, { scale: 1.08 }).to(0.12, { scale: 1 }).start();
    this.#stay();
  }

  leave(): void {
    if (this.isLeaving) return;
    this.isLeaving = true;
    stopTweens(this.node);
    tween(this.node)
      .to(LEAVE_SECONDS, { opacity: 0 })
      .call(() => this.node.destroy())
      .start();
  }

  #stay(): void {
    this.unschedule(this.#fade);
    this.scheduleOnce(this.#fade, this.seconds);
  }

  #fade = (): void => {
    const { node } = this;
    const top = Math.max(node.y, END_Y);
    const isFree = coveredBy(node, whatMatters(this.#screen), node.y, top) < GRAZE;
    tween(node)
      .to(FADE_SECONDS, { y: isFree ? top : node.y, opacity: 0 })
      .call(() => node.destroy())
      .start();
  };

  /** Panels, bubbles and people come and go while the tip is shown. */
  #review = (): void => {
    if (this.isLeaving) return;
    if (frontScreen() !== this.#screen) this.leave();
    else stepAside(this.node, whatMatters(this.#screen));
  };
}

/** A text on an opaque plate that has its size. */
function plate(text: string): Node {
  const room = Math.min(MAX_WIDTH, stage.visibleWidth - 2 * PADDING.x - 20);
  const measure = (sign: string) => TextBox.measure(sign, STYLE.bold);
  const box = { x: 0, y: 0, width: room, height: 0 };
  const { width, height } = layText([{ text }], STYLE, box, measure);
  // With a little to spare, so that rounding breaks no line.
  const label = new Node('text').set({ width: width + 8, height });
  label.add(Label, { text, ...STYLE });
  return new Node('tips')
    .set({ width: width + 2 * PADDING.x, height: height + 2 * PADDING.y })
    .with(Sprite, { picture: ui.notice, mode: 'sliced' })
    .addChildren(label);
}

/** Lets a tip stand for some seconds, then rise and fade. */
function float(tip: Node, seconds: number, height: number): void {
  canvas()?.addChild(tip);
  tween(tip)
    .delay(seconds)
    .to(FADE_SECONDS, { y: height, opacity: 0 })
    .call(() => tip.destroy())
    .start();
}
