import {
  glide,
  Label,
  layText,
  Node,
  type Point,
  Sprite,
  stage,
  TextBox,
  tween,
} from '../../engine';
import { canvas } from '../base/layers';
import { frontScreen } from '../base/sight';
import { ui } from '../pictures';
import { getRelativePosition } from './geometry';
import { freeHeight, RISEN_Y, shownTips, whatMatters } from './tip-place';

const STYLE = {
  size: 40,
  lineHeight: 48,
  bold: true,
  color: 0xfff3da,
  overflow: 'wrap',
  align: 'center',
  verticalAlign: 'middle',
} as const;
// In design units.
const MAX_WIDTH = 520;
const PADDING = { x: 32, y: 14 };
const FADE_SECONDS = 1;

/** The game's usual message to the player. */
export function showTips_custom(text: string): void {
  showTips_customTime(text, 2.5);
}

/** A message that stands for some seconds where the screen has room for it, then rises and fades. */
export function showTips_customTime(text: string, seconds: number): void {
  const tip = plate(text);
  float(tip, seconds, RISEN_Y);
  glide(tip.set({ scale: 1.08 }), 0.12, { scale: 1 });
  // The screen may still be building itself, or just be closing.
  stage.settle(() => {
    if (tip.destroyed) return;
    // Messages stand beside each other; one that is said again lies over itself.
    const others = shownTips().filter((other) => wordsOf(other) !== wordsOf(tip));
    const boxes = others.map((other) => other.worldBox());
    tip.y = freeHeight(tip, [...whatMatters(frontScreen()), ...boxes]);
  });
}

const wordsOf = (tip: Node) => tip.find('text')?.get(Label)?.text;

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
  tip.add(Label, { text, size: 40, color: 0xffffff, outlineWidth: 5, outlineColor: 0xc8261d });
  float(tip, seconds, place.y + 100);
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
