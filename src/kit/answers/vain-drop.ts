import { Component, clamp, type Node, nodesAt, type Point } from '../../engine';
import { shakeHead } from '../../people/movements/basics';
import { Person } from '../../people/person';
import { crossOut } from './cross-out';
import { move, rock } from './movements';
import { Remark } from './remark';
import { shake } from './shake';
import { isSomebody, nearestPerson, thingAt } from './thing-at';
import { showPlace } from './way';

/** Units beside its target at which a drop was meant for it. */
const ALMOST = 45;

/**
 * Shows that something doesn't belong where it was dropped, and returns the remark about it, if there is
 * one. Who stands there minds, be it only a silhouette, or else who is next to it.
 */
export function refuseDrop(scene: Node, point: Point, dropped: Node): Remark | undefined {
  const isApart = (node: Node) => !node.isInside(dropped);
  const minds = (node: Node): node is Person => isSomebody(node) && isApart(node);
  const isFigure = (node: Node) => node instanceof Person && isApart(node);
  const [below] = nodesAt(scene, point.x, point.y, isFigure);
  const missed = targetBeside(dropped, point);
  const thing = thingAt(point.x, point.y, dropped);
  // What is painted there and has a word of its own was meant, however near the target is.
  const isMeant = thing?.remark !== undefined && !thing.node;
  if (missed && !isMeant && (!below || missed.isInside(below))) {
    showPlace(scene, missed, point);
    rock(dropped);
    return undefined;
  }
  const person = below ?? nearestPerson(scene, point, minds);
  if (person && minds(person)) move(person, shakeHead);
  else {
    if (person) shake(person);
    rock(dropped);
  }
  if (below || thing) crossOut(thing?.set ?? scene, point);
  return dropped.get(Remark) ?? thing?.remark;
}

/** Goes on a target that takes something only to refuse it, or to lose by it: no arrow leads there. */
export class Decoy extends Component {}

/** The target that something was dropped beside. */
function targetBeside({ checkNode, checkNodeArray }: Node, { x, y }: Point): Node | undefined {
  const targets = checkNodeArray ?? [checkNode];
  const isBeside = (target: Node) => {
    const box = target.worldBox();
    const across = x - clamp(x, box.x, box.x + box.width);
    const up = y - clamp(y, box.y, box.y + box.height);
    return Math.hypot(across, up) <= ALMOST;
  };
  return targets.find((target) => target?.shown && !target.get(Decoy) && isBeside(target));
}
