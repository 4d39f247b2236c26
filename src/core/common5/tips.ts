import { Label, Node, type Point, Sprite, textWidth, tween } from '../../engine';
import { canvas } from '../base/layers';
import { ui } from '../pictures';
import { getRelativePosition } from './geometry';

const FONT_SIZE = 40;
/** In design units; fits the narrowest phones. */
const MAX_WIDTH = 520;
/** The height to which a tip rises, in design units. */
const END_Y = 555;

/** The game's usual message to the player: it stands in the middle for a while. */
export function showTips_custom(text: string): void {
  const tip = plate(text);
  makeRoom(tip);
  float(tip, 2.5, END_Y);
}

export function showTips_customTime(text: string, seconds: number): void {
  float(plate(text, { x: 0, y: 150 }), seconds, END_Y);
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
  float(plate(text, place), seconds, place.y + rise);
}

/** Shows a penalty at the given place. */
export function showTips_customTimeNew(text: string, seconds: number, place: Point): void {
  const tip = new Node('tips').set(place);
  tip.add(Label, {
    text,
    size: FONT_SIZE,
    color: 0xffffff,
    outlineWidth: 5,
    outlineColor: 0xc8261d,
  });
  float(tip, seconds, place.y + 100);
}

/** A text on a dark plate, readable on everything. */
function plate(text: string, place: Point = { x: 0, y: 0 }): Node {
  const length = textWidth(text, FONT_SIZE);
  const width = Math.min(length, MAX_WIDTH);
  const height = Math.ceil(length / MAX_WIDTH) * 50;
  const label = new Node('text').set({ width, height });
  label.add(Label, {
    text,
    size: FONT_SIZE,
    bold: true,
    color: 0xffffff,
    outlineWidth: 5,
    outlineColor: 0x2c1a12,
    overflow: 'shrink',
  });
  return new Node('tips')
    .set({ ...place, width: width + 60, height: height + 24 })
    .with(Sprite, { picture: ui.plate, mode: 'sliced' })
    .addChildren(label);
}

/** Moves earlier tips up to make room for a new one. */
function makeRoom(tip: Node): void {
  const inTheMiddle = ({ name, x, y }: Node) => name === 'tips' && x === 0 && y >= 0;
  const others = canvas()?.children.filter(inTheMiddle) ?? [];
  const [lowest] = others.sort((one, other) => one.y - other.y);
  if (!lowest) return;
  const step = (tip.height + lowest.height) / 2 + 8 - lowest.y;
  if (step > 0) for (const other of others) other.y += step;
}

/** Lets a tip stand above everything for some seconds, then rise to a height and fade. */
function float(tip: Node, seconds: number, height: number): void {
  canvas()?.addChild(tip);
  tween(tip)
    .delay(seconds)
    .to(1, { y: height, opacity: 0 })
    .call(() => tip.destroy())
    .start();
}
