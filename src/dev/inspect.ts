import { withRules } from '../app/with-rules';
import { layer } from '../core/base/layers';
import { toText, type UserGameData } from '../core/save';
import { GameType, PrefabManage } from '../core/screens';
import {
  bundles,
  clock,
  Label,
  Mask,
  type Node,
  type Point,
  RichText,
  Sprite,
  stage,
  textRuns,
} from '../engine';
import { sounds } from '../engine/sound';
import type { MainTaskIdEnum } from '../rules/story/task-ids';
import { isMisspelt } from './misspelt';

/**
 * Looks at the stage as a player does. Play-throughs ask these questions, in headless runs directly
 * and in a browser through `game.inspect`.
 *
 * A node is called by its name, by the end of its path with any steps left out
 * ("layer1/HeadNodeList/icon"), or by the text that it shows. Where several fit, those on the
 * screen go first, and of those the ones in the upper screen; "icon[2]" takes the third in the order of the tree.
 */
export type NodeName = string;

/** A point for a finger: the middle of a node, or of the screen, and design units from there. */
export interface Spot {
  node?: NodeName;
  x?: number;
  y?: number;
}

export type Place = NodeName | Spot;

/** Half faded counts as gone. */
const LEAST_OPACITY = 128;

/** The node of that name; a missing or an ambiguous one is an error that says what there is. */
export function findNode(name: NodeName): Node {
  const [, path = name, index] = /^(.*)\[(\d+)\]$/s.exec(name) ?? [];
  const all = nodesCalled(path);
  if (index !== undefined) {
    const node = all[Number(index)];
    if (node) return node;
    throw new Error(`There are ${all.length} nodes "${path}", so no "${name}"`);
  }
  const shown = all.filter((node) => node.shown);
  const found = shown.length > 0 ? uppermost(shown) : all;
  if (found.length > 1) throw new Error(`"${name}" can be any of these:${list(found)}`);
  if (found[0]) return found[0];
  const last = path.slice(path.lastIndexOf('/') + 1);
  const alike = nodes(({ name }) => name.includes(last) || isMisspelt(last, name));
  const hint = alike.length > 0 ? `. Names like it:${list(alike.slice(0, 10))}` : '';
  throw new Error(`There is no node "${name}"${hint}`);
}

/** A map can lie beneath another, with the same buttons. */
function uppermost(found: Node[]): Node[] {
  const screens = layer('prefabLayer')?.children ?? [];
  const depthOf = (node: Node) => screens.findIndex((screen) => node.isInside(screen));
  if (found.some((node) => depthOf(node) < 0)) return found;
  const top = Math.max(...found.map(depthOf));
  return found.filter((node) => depthOf(node) === top);
}

let aimed: Node | undefined;

/**
 * Where a finger goes to touch that place, in world units. What is hidden, masked or off the screen
 * is an error. `reached` then tells whether the touch came to the same node.
 */
export function aim(place: Place): Point {
  const { node, point } = locate(place);
  aimed = node;
  const problem = node ? whyOut(node, point) : whyOff(point);
  if (problem) throw new Error(`A finger can't reach ${nameOf(node)}: ${problem}`);
  return point;
}

/** Whether a finger has to wait there: the one before has made something else appear beneath it. */
export const isStray = ({ x, y }: Point): boolean => stage.touches.isStray(x, y);

/** Where a finger that is down goes to drop something there; hidden nodes have a place too. */
export function placeOf(place: Place): Point {
  const { node, point } = locate(place);
  const problem = whyOff(point);
  if (problem) throw new Error(`A finger can't go to ${nameOf(node)}: ${problem}`);
  return point;
}

/** Fails unless the latest touch came to the node that was aimed at, to its parts or its parents. */
export function reached(): void {
  if (!aimed) return;
  const target = stage.touches.latest?.target;
  if (!target) throw new Error(`Nothing at ${nameOf(aimed)} listens to touches`);
  if (target.isInside(aimed) || aimed.isInside(target)) return;
  throw new Error(`A finger can't reach ${nameOf(aimed)}: ${nameOf(target)} lies on top`);
}

/** The node that the latest finger was aimed at. */
export function aimedNode(): Node | undefined {
  return aimed;
}

/** Which of the nodes of a name a player can see, in the order of the tree: "icon[0]", "icon[3]". */
export function seenCalled(name: NodeName): NodeName[] {
  return nodesCalled(name).flatMap((node, index) => (canSee(node) ? `${name}[${index}]` : []));
}

/** Whether a player can see the node. */
export function isSeen(name: NodeName): boolean {
  return canSee(findNode(name));
}

/** Whether a node of that name is on the stage, shown or not. */
export function exists(name: NodeName): boolean {
  return nodesCalled(name).length > 0;
}

/** The texts that a player can read, in the order of the tree. */
export function texts(): string[] {
  return seen(textOf);
}

/** Whether a player can read that text, alone or within a longer one. */
export function canRead(text: string): boolean {
  return nodes((node) => node.shown && textOf(node).includes(text)).some(canSee);
}

/** Names ("ui/panel") of the pictures that a player can see, in the order of the tree. */
export function pictures(): string[] {
  return seen((node) => node.get(Sprite)?.picture?.name ?? '');
}

/** What the game asked to hear, oldest first: "LinJiaDaYuan/sound/耳光". */
export function heard(): string[] {
  return sounds.log.map(({ bundle, path }) => `${bundle}/${path}`);
}

/** A copy of the save record as it is now. */
export function save(): UserGameData {
  return JSON.parse(toText());
}

/** Whether the player has to wait: for a load, or for the end of a video. */
export function isLoading(): boolean {
  if (bundles.pending > 0 || layer('videoLayer')?.active) return true;
  return stage.root.find('LoadScene') !== undefined;
}

/** Opens a screen by its name, on top of all that is there. */
export function open(name: string): Promise<Node> {
  const type = GameType[name as keyof typeof GameType];
  return new Promise((answer) => PrefabManage.loadPrefabByType(type, null, answer));
}

/** Starts a main task, in place of the screen that would. */
export function startTask(id: MainTaskIdEnum): void {
  withRules(({ TaskManager }) => TaskManager.startMainTask(id));
}

/** Opens a screen and hands its script's `initView` what the game's own opener would. */
export function openWith(name: string, values: unknown[]): void {
  PrefabManage.open(GameType[name as keyof typeof GameType], {}, (script) =>
    (script as { initView(...values: unknown[]): void }).initView(...values),
  );
}

/** Seconds played since the start. */
export function time(): number {
  return clock.time;
}

/** The shown part of the tree, one node a line, for finding out why something is not as expected. */
export function outline(node: Node = stage.root, indent = ''): string {
  if (!node.shown) return '';
  const text = textOf(node);
  const standing = node.components.flatMap((component) => component.standing?.() ?? []);
  const line = `${[indent + node.name, ...(text ? [`"${text}"`] : []), ...standing].join(' ')}\n`;
  return line + node.children.map((child) => outline(child, `${indent}  `)).join('');
}

/** The nodes that fit, in the order of the tree. */
function nodes(fits: (node: Node) => boolean, node: Node = stage.root, found: Node[] = []): Node[] {
  if (fits(node)) found.push(node);
  for (const child of node.children) nodes(fits, child, found);
  return found;
}

/** Calls `answer` on the nodes that a player can see, and returns all that isn't empty. */
function seen(answer: (node: Node) => string): string[] {
  return nodes((node) => node.shown && answer(node) !== '')
    .filter(canSee)
    .map(answer);
}

function canSee(node: Node): boolean {
  let opacity = 255;
  for (let up: Node | null = node; up; up = up.parent) opacity *= up.opacity / 255;
  return opacity >= LEAST_OPACITY && !whyOut(node, middleOf(node));
}

function nodesCalled(path: string): Node[] {
  const byName = nodes((node) => node.name === path);
  if (byName.length > 0) return byName;
  const steps = path.split('/');
  const byPath = nodes((node) => endsWith(node, steps));
  return byPath.length > 0 ? byPath : nodes((node) => textOf(node) === path);
}

function endsWith(node: Node, steps: string[]): boolean {
  let left = steps.length - 1;
  if (node.name !== steps[left]) return false;
  for (let up = node.parent; up && left > 0; up = up.parent)
    if (up.name === steps[left - 1]) left--;
  return left === 0;
}

function textOf(node: Node): string {
  const rich = node.get(RichText);
  if (rich) return textRuns(rich.text).reduce((text, run) => text + run.text, '');
  return node.get(Label)?.text ?? '';
}

function locate(place: Place): { node: Node | undefined; point: Point } {
  const { node: name, x = 0, y = 0 } = typeof place === 'string' ? { node: place } : place;
  const node = name === undefined ? undefined : findNode(name);
  const middle = node ? middleOf(node) : { x: 0, y: 0 };
  return { node, point: { x: middle.x + x, y: middle.y + y } };
}

function middleOf(node: Node): Point {
  if (node.width && node.height) {
    const box = node.localBox();
    return node.toWorld(box.x + box.width / 2, box.y + box.height / 2);
  }
  const box = node.worldBox();
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/** Why that point of the node can neither be seen nor touched; undefined if it can. */
function whyOut(node: Node, point: Point): string | undefined {
  for (let up: Node | null = node; up; up = up.parent) {
    const who = () => (up === node ? 'it' : nameOf(up));
    if (!up.active) return `${who()} is hidden`;
    if (!up.scaleX || !up.scaleY) return `${who()} has scale 0`;
    // A mask hides what is in its node, not the node itself.
    const mask = up === node ? undefined : up.get(Mask);
    if (mask?.enabled && !mask.lets(point.x, point.y)) return `the mask of ${who()} covers it`;
  }
  return whyOff(point);
}

function whyOff({ x, y }: Point): string | undefined {
  const { visibleWidth, visibleHeight } = stage;
  if (Math.abs(x) <= visibleWidth / 2 && Math.abs(y) <= visibleHeight / 2) return undefined;
  const [right, up] = [Math.round(x), Math.round(y)];
  return `(${right}, ${up}) is off the screen, which shows ${Math.round(visibleWidth)} × ${visibleHeight} units around (0, 0)`;
}

function nameOf(node: Node | undefined): string {
  return node ? `"${node.path()}"` : 'that point';
}

function list(found: Node[]): string {
  return found.map((node) => `\n  ${node.path()}${node.shown ? '' : ' (hidden)'}`).join('');
}
