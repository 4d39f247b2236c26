import { Node, type Picture, Sprite, tween } from '../../../../engine';
import type { Clue } from '../../../../kit/clues/act';
import { TouchBEndScript } from '../../../../kit/clues/clue-point';
import type { Reaction } from '../../../../kit/clues/spots';
import { hop } from '../../../../kit/motion/hop';
import { held } from '../../../../people/look';
import type { Person } from '../../../../people/person';
import { picture, redraw } from '../../../../ui/build';
import type { Line } from '../../shared';

/** A finger needs this much, however slim the thing is. */
const LEAST_SIDE = 84;

/** Of somebody's hand above the floor, in shares of his height. */
const HAND_HEIGHT = 0.38;

function pictureOf(thing: Node): Picture {
  const shown = thing.get(Sprite)?.picture;
  if (!shown)
    throw new Error(`"${thing.name}" isn't a single picture, as thingClue and handTo want it`);
  return shown;
}

/** A picture whose place is its lower edge, for `set.stand`. */
export const standing = (name: string, shown: Picture): Node =>
  picture(name, shown, { anchorY: 0 });

/**
 * A picture of the set as a clue of its name. It stays where it is, gets a tick, and its cell shows
 * that picture. `after` is what happens then, or the picture that it turns into. The spot is its
 * child "spot".
 */
export function thingClue(
  thing: Node,
  line: Line,
  after: Reaction | Picture = () => hop(thing, 18),
): Clue {
  const icon = pictureOf(thing);
  const { width, height, anchorX, anchorY } = thing;
  const spot = new Node('spot').with(TouchBEndScript).set({
    x: width * (0.5 - anchorX),
    y: height * (0.5 - anchorY),
    width: Math.max(width, LEAST_SIDE),
    height: Math.max(height, LEAST_SIDE),
  });
  const react = typeof after === 'function' ? after : () => turnInto(thing, after);
  return { name: thing.name, icon, spot: thing.addChild(spot), line, after: react };
}

/** Makes clues of things, each with the line that has its name. */
export const cluesBy =
  (lines: Readonly<Record<string, Line>>) =>
  (thing: Node, after?: Reaction | Picture): Clue => {
    const line = lines[thing.name];
    if (!line) throw new Error(`"${thing.name}" has no line`);
    return thingClue(thing, line, after);
  };

/** A found thing looks different from then on. The other picture has its size. */
export function turnInto(thing: Node, shown: Picture): void {
  hop(thing, 18);
  redraw(thing, shown);
}

/** Seconds in which the tick of a found thing is seen before the thing flies off. */
const TICK_SEEN = 0.5;

/** A found thing goes into somebody's hand, where it stays. `worn` is what it is there. */
export function handTo(who: Person, thing: Node, worn = held(pictureOf(thing))): void {
  const { x, y } = who;
  tween(thing)
    .delay(TICK_SEEN)
    .to(0.35, { x, y: y + HAND_HEIGHT * who.height * who.scaleY }, 'sineInOut')
    .call(() => {
      thing.active = false;
      who.hold(worn);
    })
    .start();
}
