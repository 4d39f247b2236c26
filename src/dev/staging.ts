import {
  facesOf,
  isInWindow,
  screenOf,
  visibleNodes,
  visibleWith,
  windowBox,
} from '../core/base/sight';
import {
  type Box,
  Button,
  clock,
  layText,
  Mask,
  middleOf,
  type Node,
  ScrollView,
  Sprite,
  sharedArea,
  stage,
  TextBox,
  Timer,
  Tween,
} from '../engine';
import { Drag } from '../kit/drag/drag';
import { isOnPanning, Panning } from '../ui/panning';
import { SpeechBubble } from '../ui/speech-bubble';
import { unearnedHints } from './unearned-hints';

// Judges what a play-through shows and touches. A flaw is an error in the console, told once.

/** Units, in width and in height. */
export const LEAST_TOUCH_SIZE = 60;
const LEAST_TEXT_SIZE = 24;
/** Units; rounding must not make a flaw. */
const TOLERANCE = 0.5;
/** Square units of a face or a bubble that may be covered: the corners of their boxes are empty. */
const GRAZE = 150;
/** Units by which a blow shakes a map, with the bubbles on it. */
const SHAKE = 20;
const LOOK_SECONDS = 0.25;

const told = new Set<string>();

function report(flaw: string): void {
  if (!told.has(flaw)) console.error(`Staging: ${flaw}`);
  told.add(flaw);
}

/** From now on, looks at the stage again and again. */
export function watchStaging(): void {
  let before: string[] = [];
  const look = () => {
    judgeMoment();
    // Things may pass each other, or come in from the side: that counts if two looks in a row find it.
    const flaws = misplaced(visibleNodes(stage.root));
    for (const flaw of flaws) if (before.includes(flaw)) report(flaw);
    before = flaws;
  };
  clock.add(new Timer(look, LOOK_SECONDS, Number.POSITIVE_INFINITY));
}

/** Reports what is a flaw even if it is seen only once. */
export function judgeMoment(): void {
  for (const flaw of [...smallTexts(visibleNodes(stage.root)), ...unearnedHints()]) report(flaw);
}

export function flawsInSight(): string[] {
  const nodes = visibleNodes(stage.root);
  return [...misplaced(nodes), ...smallTexts(nodes)];
}

const smallTexts = (nodes: Node[]) => textsIn(nodes).flatMap((label) => sizeFlaw(label) ?? []);

function misplaced(nodes: Node[]): string[] {
  const bubbles = nodes.flatMap((node) => node.get(SpeechBubble) ?? []);
  return [
    ...bubbles.flatMap((bubble, index) => bubbleFlaws(bubble, bubbles.slice(0, index))),
    ...textsIn(nodes).filter(isCut).map(textFlaw('leaves the screen')),
    ...textsIn(nodes).filter(overrunsPlate).map(textFlaw('is wider than its plate')),
    ...nodes.flatMap((node) => dropFlaw(node) ?? []),
  ];
}

/** Judges the node that a finger has just touched. A part of a button is as large as the button. */
export function judgeTouch(aimed: Node): void {
  const listener = stage.touches.latest?.target;
  const isPart =
    listener && aimed.isInside(listener) && (listener.get(Button) || aimed.get(TextBox));
  const node = isPart ? listener : aimed;
  const box = comesIntoView(node) ? node.worldBox() : inWindow(node.worldBox());
  const factor = restingScale(node) / scaleOf(node);
  const [width, height] = [box.width * factor, box.height * factor];
  if (Math.min(width, height) >= LEAST_TOUCH_SIZE - TOLERANCE) return;
  const size = `${Math.round(width)} × ${Math.round(height)}`;
  report(`"${node.path()}" has to be touched, but shows ${size} units, under ${LEAST_TOUCH_SIZE}`);
}

/** The player can pan a map, or scroll a row, until he sees all of the node. */
function comesIntoView(node: Node): boolean {
  if (isOnPanning(node)) return true;
  for (let up = node.parent; up; up = up.parent) if (up.get(ScrollView)?.horizontal) return true;
  return false;
}

/** The part of a box that lies between the sides of the window. */
function inWindow(box: Box): Box {
  const edge = stage.visibleWidth / 2;
  const x = Math.max(box.x, -edge);
  return { ...box, x, width: Math.min(box.x + box.width, edge) - x };
}

function bubbleFlaws(bubble: SpeechBubble, others: SpeechBubble[]): string[] {
  const { node } = bubble;
  if (isOnPanning(node) && !isInWindow(bubble.headBox())) return [];
  const box = bubble.worldBox();
  const covers = (other: Box) => sharedArea(box, other) > GRAZE;
  // People on the screens beneath are covered anyway.
  const screen = screenOf(node);
  const figures = visibleWith(node).filter((figure) => facesOf(figure).some(covers));
  const bubbles = others.filter(
    (other) => screenOf(other.node) === screen && covers(other.worldBox()),
  );
  const shaken = isOnPanning(node) ? SHAKE * box.height : 0;
  const leaves = sharedArea(box, windowBox()) < box.width * box.height - GRAZE - shaken;
  return [
    ...figures.map((figure) => `covers the face of "${figure.name}"`),
    ...bubbles.map((other) => `covers the bubble "${other.node.name}"`),
    ...(leaves ? ['leaves the screen'] : []),
  ].map((flaw) => `the bubble "${node.path()}" (${wordsOf(bubble.label.get(TextBox))}) ${flaw}`);
}

const textsIn = (nodes: Node[]): TextBox[] =>
  nodes
    .flatMap((node) => node.get(TextBox) ?? [])
    .filter((label) => label.enabled && label.text.trim() && isInWindow(label.node.worldBox()));

const textFlaw = (flaw: string) => (label: TextBox) =>
  `the text "${label.node.path()}" (${wordsOf(label)}) ${flaw}`;

function sizeFlaw(label: TextBox): string | undefined {
  const size = letterSize(label) * restingScale(label.node);
  if (size === 0 || size >= LEAST_TEXT_SIZE - TOLERANCE) return undefined;
  return textFlaw(`shows ${Math.round(size)} units high, under ${LEAST_TEXT_SIZE}`)(label);
}

/** A mere tap would count as the drop. */
function dropFlaw(node: Node): string | undefined {
  const target = node.scr instanceof Drag && node.scr.targetUnder(node);
  const isHeld = stage.touches.latest?.target === node;
  if (!target || target === node || isHeld) return undefined;
  const { x, y } = middleOf(node.worldBox());
  return stage.touches.under(x, y)[0] === node
    ? `"${node.path()}" touches "${target.path()}" before it is dragged there`
    : undefined;
}

/** Whether letters stick out at the side of the window, and nothing there scrolls. */
function isCut(label: TextBox): boolean {
  const { node } = label;
  const { x, width } = node.worldBox();
  const edge = stage.visibleWidth / 2 + TOLERANCE;
  if (width > 0 && x >= -edge && x + width <= edge) return false;
  if (isOnPanning(node) || isMasked(node) || isSwelling(node)) return false;
  const measure = (sign: string) => TextBox.measure(sign, label.bold);
  const { letters, size } = layText(label.runs, label, node.localBox(), measure);
  return letters.some(({ sign, x, y }) =>
    [x, x + measure(sign) * size].some((end) => Math.abs(node.toWorld(end, y).x) > edge),
  );
}

/** Whether a text without a width of its own sticks out of the picture on which it stands, to both sides. */
function overrunsPlate({ node, overflow }: TextBox): boolean {
  if (overflow !== 'none' || !node.parent?.get(Sprite)) return false;
  const [text, plate] = [node.worldBox(), node.parent.worldBox()];
  const isOnIt = text.y >= plate.y && text.y + text.height <= plate.y + plate.height;
  return isOnIt && text.x < plate.x && text.x + text.width > plate.x + plate.width;
}

/** A button that pops up may stick out for a moment. */
const isSwelling = (node: Node | null): boolean =>
  node !== null && ((node.scaleY > 1 && isTweened(node)) || isSwelling(node.parent));

const isTweened = (node: Node) => clock.tasksOf(node).some((task) => task instanceof Tween);

const isMasked = (node: Node | null): boolean =>
  node !== null && (node.get(Mask) !== undefined || isMasked(node.parent));

function letterSize(label: TextBox): number {
  if (label.overflow !== 'shrink') return label.size;
  const measure = (sign: string) => TextBox.measure(sign, label.bold);
  return layText(label.runs, label, label.node.localBox(), measure).size;
}

const wordsOf = (label?: TextBox) => label?.runs.map(({ text }) => text).join('');

function scaleOf(node: Node | null): number {
  return node ? Math.abs(node.scaleY) * scaleOf(node.parent) : 1;
}

/** The scale with maps zoomed out, and with what is growing or pressed at its full size. */
function restingScale(node: Node | null): number {
  if (!node) return 1;
  let scale = Math.abs(node.scaleY) / (node.get(Button)?.shrink ?? 1);
  if (scale < 1 && isTweened(node)) scale = 1;
  return (node.get(Panning)?.fitScale ?? scale) * restingScale(node.parent);
}
