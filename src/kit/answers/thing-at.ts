import { facesOf, visibleNodes } from '../../core/base/sight';
import {
  type Box,
  contains,
  drawOrder,
  middleOf,
  type Node,
  nodesAt,
  type Point,
  Skeleton,
  Sprite,
  stage,
  TextBox,
} from '../../engine';
import { Person } from '../../people/person';
import { SceneSet } from '../../props/set';
import { Remark } from './remark';

/** What is larger than these shares of its set is a part of the backdrop. */
const LARGEST = { width: 0.6, area: 0.25 };
/** Of 255; what is half faded counts as gone. */
const LEAST_OPACITY = 128;
/** Units around the grip of a hand, in which lies what it holds. */
const HAND_REACH = 80;

/** Units from a face within which a person minds what is tapped or dropped. */
const MINDS_WITHIN = 420;

export interface Thing {
  set: SceneSet;
  /** All of it: a lamp with its shade and its glow. Nothing for what is painted on the backdrop. */
  node?: Node | undefined;
  /** Whom it belongs to, or who it is. */
  person?: Person | undefined;
  remark?: Remark | undefined;
}

/**
 * The foremost thing that is drawn at a point of the world, if it stands in a set and is no backdrop.
 * It looks through what is being `carried`.
 */
export function thingAt(x: number, y: number, carried?: Node): Thing | undefined {
  for (const node of nodesAt(stage.root, x, y, canBeMeant)) {
    if (opacityOf(node) < LEAST_OPACITY || (carried && node.isInside(carried))) continue;
    const line = lineage(node);
    const set = line.find((up) => up instanceof SceneSet);
    // Something lies over the scene: a bubble, a title, a popup.
    if (!set) return undefined;
    const parts = line.slice(0, line.indexOf(set));
    const thing = wholeOf(parts, set.worldBox());
    const room = node === set.backdrop ? set : thing;
    const somebody =
      (room && whoLies(room, x, y)) ?? (thing ? undefined : whoHolds(set, node, x, y));
    if (somebody) return { set, node: somebody, person: somebody, remark: somebody.get(Remark) };
    if (node === set.backdrop)
      return isPainted(node, x, y) || hasArea(set, x, y) ? { set } : undefined;
    const remark = parts.find((up) => up.get(Remark))?.get(Remark);
    if (thing || remark) {
      return {
        set,
        node: isDrawn(thing) ? thing : undefined,
        person: parts.find(isSomebody),
        remark,
      };
    }
  }
  return undefined;
}

/** A silhouette is only the shape of somebody. */
export const isSomebody = (node: Node): node is Person =>
  node instanceof Person && !node.skeleton.silhouette;

/** Whose face is next to a point of the world. */
export function nearestPerson(
  scene: Node,
  { x, y }: Point,
  minds = isSomebody,
): Person | undefined {
  const near = visibleNodes(scene)
    .filter(minds)
    .map((person) => {
      const [face] = facesOf(person);
      const distance = face && Math.hypot(middleOf(face).x - x, middleOf(face).y - y);
      return { person, distance: distance ?? MINDS_WITHIN };
    })
    .filter(({ distance }) => distance < MINDS_WITHIN);
  return near.sort((one, other) => one.distance - other.distance)[0]?.person;
}

const canBeMeant = ({ components }: Node): boolean =>
  components.some(
    (it) =>
      it.enabled &&
      (it instanceof Sprite ||
        it instanceof Skeleton ||
        it instanceof TextBox ||
        it instanceof Remark),
  );

const opacityOf = ({ opacity, parent }: Node): number =>
  parent ? (opacity * opacityOf(parent)) / 255 : opacity;

/** Whether a thing is painted on the backdrop there: a lamp, but not a wall. */
function isPainted(backdrop: Node, x: number, y: number): boolean {
  const point = backdrop.fromWorld(x, y);
  const [left, top] = [point.x + backdrop.width / 2, backdrop.height / 2 - point.y];
  const details = backdrop.get(Sprite)?.picture?.details ?? [];
  return details.some(([x, y, width, height]) => contains({ x, y, width, height }, left, top));
}

/** Not so an area with a remark, over something on the backdrop. */
const isDrawn = (thing: Node | undefined): boolean =>
  !!thing?.children.length || !!thing?.components.some((it) => !(it instanceof Remark));

/** An invisible area is where the scene has something in mind, so what is painted there is no backdrop. */
function hasArea(set: SceneSet, x: number, y: number): boolean {
  const room = set.worldBox();
  const isArea = (node: Node) =>
    node.components.length + node.children.length === 0 && isThing(node.worldBox(), room);
  return nodesAt(set, x, y, isArea).length > 0;
}

/** Somebody with his face there. The node of who lies in a bed is still as upright as he would stand. */
function whoLies(thing: Node, x: number, y: number): Person | undefined {
  const hasFace = (face: Box) => contains(face, x, y);
  return peopleIn(thing).find((person) => facesOf(person).some(hasFace));
}

/**
 * Somebody who holds out a thing there, before the backdrop or other scenery. It lies beyond his node,
 * which is only as wide as a body.
 */
function whoHolds(set: SceneSet, scenery: Node, x: number, y: number): Person | undefined {
  const layers = drawOrder(set);
  const depthOf = (node: Node) => layers.findIndex((layer) => node.isInside(layer));
  return peopleIn(set).find((person) => {
    if (depthOf(person) < depthOf(scenery)) return false;
    const point = person.fromWorld(x, y);
    const hands = person.fullHands.map((hand) => person.skeleton.bone(hand));
    return hands.some((at) => at && Math.hypot(at.tx - point.x, at.ty - point.y) < HAND_REACH);
  });
}

/** The foremost first. */
const peopleIn = (node: Node): Person[] => visibleNodes(node).filter(isSomebody).reverse();

/** The node and all that it lies in, from the inside out. */
function lineage(node: Node): Node[] {
  return node.parent ? [node, ...lineage(node.parent)] : [node];
}

/** The outermost group around a picture that is still a thing, and not half of the scene. */
function wholeOf(parts: readonly Node[], room: Box): Node | undefined {
  const beyond = parts.findIndex((part) => !isThing(part.worldBox(), room));
  return parts[(beyond < 0 ? parts.length : beyond) - 1];
}

const isThing = ({ width, height }: Box, room: Box): boolean =>
  width <= room.width * LARGEST.width && width * height <= room.width * room.height * LARGEST.area;
