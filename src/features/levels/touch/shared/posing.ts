import type { Node } from '../../../../engine';
import type { Actor } from '../../../../people/actor';
import type { Key, Movement } from '../../../../people/movement';

/** Holds still, breathing, in a pose made of those keys that still apply. */
export const posing = (...keys: (Key | false)[]): Movement => {
  const pose: Key = Object.assign({ hip: [0, 0] }, ...keys);
  const [x = 0, y = 0] = pose.hip ?? [];
  return { length: 2, keys: { 0: pose, 1: { hip: [x, y - 2] } } };
};

/** Fixes a thing to a bone, over the clothes, where it can be dragged off. */
export const pinTo = (who: Actor, bone: string, thing: Node): Node =>
  who.skeleton.attach(thing, bone);
