import { Node, type Picture } from '../../engine';
import { Actor } from '../../people/actor';
import type { Colour } from '../../people/colour';
import type { Place } from '../../ui/build';
import { type Prop, prop } from '../prop';
import type { PropSpec } from '../rig';
import { OnFloor } from '../set';

/** Heights above the floor, made for the doll: where it lies, and lays things down. */
export const MATTRESS_HEIGHT = 70;
export const TABLE_HEIGHT = 126;

export const WOOD = '#cf9459';

/** The room that drawings of furniture leave below the floor line for the shadow. */
const FOOT = 12;

export interface PieceOptions extends Place {
  colour?: Colour;
}

export interface CaseOptions extends PieceOptions {
  /** One wide door in place of two. Its handle shows to which side it swings. */
  opensTo?: 'left' | 'right';
}

/** A place on or in a piece of furniture. */
export class Spot extends Node {
  /** Stands the node here, `x` units to the right, on its lower edge or its feet. */
  put<N extends Node>(node: N, x = 0): N {
    node.get(OnFloor)?.leave();
    const lift = node instanceof Actor ? 0 : node.height * node.anchorY * node.scaleY;
    return this.addChild(node.set({ x, y: lift, order: 0 }));
  }
}

/** `y` is the height above the floor. */
export const spot = (name: string, x: number, y: number): Spot => new Spot(name).set({ x, y });

/** The body of a piece: a picture that takes the colour, and one over it that keeps its own. */
export function bodySpec(picture: Picture, colour: Colour, trim: Picture | null = null) {
  return {
    origin: [picture.width / 2, picture.height - FOOT],
    parts: { body: { picture, colour }, trim: { picture: trim, on: 'body' } },
  } as const satisfies PropSpec;
}

/** A piece whose position is on the floor, at the middle of its front. Members go back to front. */
export function piece<Members extends Record<string, Node>>(
  name: string,
  spec: PropSpec<never>,
  place: Place,
  members: Members,
): Prop<never> & Members {
  return Object.assign(prop(name, spec, place).addChildren(...Object.values(members)), members);
}
