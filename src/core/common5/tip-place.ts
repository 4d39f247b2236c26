import {
  type Box,
  Component,
  glide,
  mapBox,
  type Node,
  ProgressBar,
  Sprite,
  sharedArea,
  stage,
  TextBox,
} from '../../engine';
import { canvas } from '../base/layers';
import { facesOf, openScreens, seenBox, visibleNodes } from '../base/sight';

// All lengths are in design units.

/** Under the bar along the upper edge, where most screens show a wall or the sky. */
const HOME_Y = 430;
/** Messages rise to this height as they fade, so that none starts above it. */
export const RISEN_Y = 555;
/** Kept free around texts, faces and buttons, and along the edges of the window. */
const MARGIN = 10;
const STEP = 12;
/** A tip that covers fewer square units than this stays where it is. */
const GRAZE = 400;
/** How often a panel looks whether something has come to lie beneath it. */
export const REVIEW_SECONDS = 0.15;
/** In square units. Of a larger thing to touch, enough stays in sight. */
const ICON_AREA = 120 * 120;
/** A plate with texts on it is read as one, unless it is larger than this share of the window. */
const CARD_SHARE = 0.25;
/** Covering a square unit costs as much as this many units of distance. */
const AREA_COST = 0.2;

/** The messages that float over the screens just now. */
export const shownTips = (): Node[] =>
  canvas()?.children.filter(({ name }) => name === 'tips') ?? [];

/** Marks a column to which lines are added below: the topmost were read first. */
export class ReadDownwards extends Component {}

/** Tells where something will lie that still grows. */
export abstract class Growing extends Component {
  /** In world units. */
  abstract worldBox(): Box;
}

/**
 * What the player reads, looks at or touches on that screen and on what lies above it. A panel that
 * looks for its place names itself: it may cover another of its kind.
 */
export function whatMatters(front: Node | undefined, panel?: string): Box[] {
  const screens = openScreens().filter(({ name }) => name !== panel);
  const covered = front ? screens.splice(0, screens.indexOf(front)) : [];
  // A popup only dims the currencies, and a message is often about them.
  const dimmed = front?.opaque ? [] : covered.flatMap((screen) => visibleNodes(screen));
  const purses = dimmed.filter(({ name }) => name === 'yuanBao');
  const shown = screens.flatMap((screen) => visibleNodes(screen));
  const cards = new Set(shown.flatMap((node) => (isText(node) ? (cardOf(node) ?? []) : [])));
  return [...purses, ...cards].map(seenBox).concat(shown.flatMap(partsToSee));
}

const isText = (node: Node): boolean => Boolean(node.get(TextBox)?.text.trim());

/** The largest plate that a text lies on, such as the list whose row it is in. */
function cardOf(text: Node): Node | undefined {
  const largest = stage.visibleWidth * stage.visibleHeight * CARD_SHARE;
  let card: Node | undefined;
  for (let node = text.parent; node; node = node.parent) {
    const { width, height } = node.worldBox();
    if (width * height > largest) break;
    if (node.get(Sprite)) card = node;
  }
  return card;
}

function partsToSee(node: Node): Box[] {
  const grown = node.get(Growing)?.worldBox();
  if (grown) return [grown];
  const box = node.worldBox();
  const isRead = isText(node) || node.get(ProgressBar);
  const isIcon = node.touchListeners.length > 0 && box.width * box.height < ICON_AREA;
  return isRead || isIcon ? [seenBox(node)] : [...facesOf(node), ...wordsOn(node)];
}

/** What is written on a backdrop, such as the name of a shop. */
function wordsOn(node: Node): Box[] {
  const words = node.get(Sprite)?.picture?.words ?? [];
  return words.map(([x, y, width, height]) => {
    const corner = { x: x - node.width / 2, y: node.height / 2 - y - height };
    return mapBox(node.worldMatrix(), { ...corner, width, height });
  });
}

/** How many square units of what matters a tip covers at a height. */
export function coveredBy({ width, height }: Node, boxes: readonly Box[], y: number): number {
  const box = {
    x: -width / 2 - MARGIN,
    y: y - height / 2 - MARGIN,
    width: width + 2 * MARGIN,
    height: height + 2 * MARGIN,
  };
  return boxes.reduce((sum, other) => sum + sharedArea(box, other), 0);
}

/** The height at which a tip covers least, as near as it can be to its usual one. */
export function freeHeight(tip: Node, boxes: readonly Box[], usual = HOME_Y): number {
  const { visibleHeight, coveredTop } = stage;
  const room = visibleHeight / 2 - tip.height / 2 - MARGIN;
  let [best, least] = [usual, Number.POSITIVE_INFINITY];
  for (let y = Math.min(room - coveredTop, RISEN_Y); y >= -room; y -= STEP) {
    const cost = coveredBy(tip, boxes, y) * AREA_COST + Math.abs(y - usual);
    if (cost < least) [best, least] = [y, cost];
  }
  return best;
}

/** Moves a tip that has come to lie over something, if there is a clearly better place. */
export function stepAside(tip: Node, boxes: readonly Box[], usual?: number): void {
  const covered = coveredBy(tip, boxes, tip.y);
  if (covered < GRAZE) return;
  const y = freeHeight(tip, boxes, usual);
  if (coveredBy(tip, boxes, y) < covered / 2) glide(tip, 0.15, { y }, 'quadOut');
}
