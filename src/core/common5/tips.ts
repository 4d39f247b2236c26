import {
  type Box,
  Label,
  Node,
  type Point,
  Sprite,
  sharedArea,
  textWidth,
  tween,
} from '../../engine';
import { canvas } from '../base/layers';
import { facesOf, visibleNodes } from '../base/sight';
import { ui } from '../pictures';
import { getRelativePosition } from './geometry';

const FONT_SIZE = 34;
const LINE_HEIGHT = 44;
/** In design units; fits the narrowest phones. */
const MAX_WIDTH = 520;
/** The height to which a tip rises, in design units. */
const END_Y = 555;
/** A tip that makes way for faces starts no higher than this, to stay below the top bars. */
const HIGHEST_START_Y = 400;
/** Between a tip and a face or another tip, in design units. */
const GAP = 8;

/** The game's usual message to the player: it stands in the middle, or above the faces there. */
export function showTips_custom(text: string): void {
  const tip = plate(text);
  tip.y = heightClearOfFaces(tip);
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
  const height = Math.ceil(length / MAX_WIDTH) * LINE_HEIGHT;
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

function shownFaces(): Box[] {
  const top = canvas();
  return top ? visibleNodes(top).flatMap(facesOf) : [];
}

/** Whether a tip would meet a face between two heights. */
function meetsFace({ x, width, height }: Node, from: number, to: number, faces: Box[]): boolean {
  const way = { x: x - width / 2, y: from - height / 2, width, height: height + to - from };
  return faces.some((face) => sharedArea(way, face) > 0);
}

function heightClearOfFaces(tip: Node): number {
  const faces = shownFaces();
  const isClear = (y: number) => !meetsFace(tip, y, y, faces);
  const aboveFaces = faces.map((face) => face.y + face.height + GAP + tip.height / 2);
  const choices = [0, ...aboveFaces].filter((y) => y >= 0 && y <= HIGHEST_START_Y);
  return choices.sort((one, other) => one - other).find(isClear) ?? 0;
}

/** Moves earlier tips up to make room for a new one. */
function makeRoom(tip: Node): void {
  const inTheMiddle = ({ name, x, y }: Node) => name === 'tips' && x === 0 && y >= 0;
  const others = canvas()?.children.filter(inTheMiddle) ?? [];
  const [lowest] = others.sort((one, other) => one.y - other.y);
  if (!lowest) return;
  const step = tip.y + (tip.height + lowest.height) / 2 + GAP - lowest.y;
  if (step > 0) for (const other of others) other.y += step;
}

/** Lets a tip stand above everything for some seconds, then fade: rising, unless over a face. */
function float(tip: Node, seconds: number, height: number): void {
  canvas()?.addChild(tip);
  // The tween reads this only when the fading begins.
  const end = { y: height, opacity: 0 };
  tween(tip)
    .delay(seconds)
    .call(() => {
      if (meetsFace(tip, tip.y, height, shownFaces())) end.y = tip.y;
    })
    .to(1, end)
    .call(() => tip.destroy())
    .start();
}
