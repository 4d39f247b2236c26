import { type Box, type Node, nodesAt, Skeleton, Sprite, stage, type Touch } from '../engine';
import { notice } from '../people/movements/basics';
import { Person } from '../people/person';
import { SceneSet } from '../props/set';
import { shake } from './shake';

/** What covers more of its set is scenery. */
const LARGEST_SHARE = 0.25;

/**
 * Lets the foremost thing that was tapped in a scene, or swiped the wrong way, show that it was noticed: a
 * person looks up, anything else rocks. What reacts to taps by itself is left alone.
 */
export function nod(touch: Touch, taker: Node | undefined): void {
  const { startX, startY, reserved, answered } = touch;
  if (answered || !(touch.isStill || reserved === 'swipe')) return;
  const drawn = nodesAt(stage.root, startX, startY, isDrawn);
  const set = drawn[0] && setAround(drawn[0]);
  if (!set) return;
  // A tap on what waits for a drag or a swipe is in vain, too.
  if (taker && !reserved && !set.isInside(taker)) return;
  const room = set.worldBox();
  const part = drawn.find((node) => node.isInside(set) && isThing(node.worldBox(), room));
  const thing = part && wholeOf(part, room);
  if (thing instanceof Person) thing.playOver(notice);
  else if (thing) shake(thing);
}

const isDrawn = ({ components, opacity }: Node): boolean =>
  opacity > 0 &&
  components.some((it) => it.enabled && (it instanceof Sprite || it instanceof Skeleton));

const setAround = (node: Node): SceneSet | undefined =>
  node instanceof SceneSet ? node : node.parent ? setAround(node.parent) : undefined;

/** Whom it belongs to, or all of it: a lamp with its shade and its glow. */
function wholeOf(part: Node, room: Box): Node {
  const { parent } = part;
  if (part instanceof Person || !parent || !isThing(parent.worldBox(), room)) return part;
  return wholeOf(parent, room);
}

const isThing = ({ width, height }: Box, room: Box): boolean =>
  width * height <= room.width * room.height * LARGEST_SHARE;
