import { Label, Node, type Point, type TextBox, tween } from '../../engine';
import { canvas } from '../layers';
import { getRelativePosition } from './geometry';

/** Where tips end that rise from the middle. */
const TOP = 555;
/** How far a tip moves up for the next one. */
const STEP = 64;

/** The game's usual message to the player: it stands in the middle for a while. */
export function showTips_custom(text: string): void {
  for (const tip of canvas()?.children ?? []) if (tip.name === 'tips') tip.y += STEP;
  float(text, { x: 0, y: 0 }, 2.5, TOP);
}

export function showTips_customTime(text: string, seconds: number): void {
  float(text, { x: 0, y: 150 }, seconds, TOP);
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
  float(text, place, seconds, place.y + rise);
}

/** Shows a loss where it happened. */
export function showTips_customTimeNew(text: string, seconds: number, place: Point): void {
  float(text, place, seconds, place.y + 100, { outlineColor: 0xc8261d });
}

/** Shows a text above everything, lets it stand for some seconds, then rise to a height and fade. */
function float(
  text: string,
  { x, y }: Point,
  seconds: number,
  height: number,
  style: Partial<TextBox> = {},
): void {
  const tip = new Node('tips').set({ x, y, width: 600, height: 160 });
  tip.add(Label, {
    text,
    size: 40,
    bold: true,
    color: 0xffffff,
    outlineWidth: 5,
    outlineColor: 0x2c1a12,
    overflow: 'shrink',
    ...style,
  });
  canvas()?.addChild(tip);
  tween(tip)
    .delay(seconds)
    .to(1, { y: height, opacity: 0 })
    .call(() => tip.destroy())
    .start();
}
