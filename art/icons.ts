/** Pictures for the cells of a strip of heads or clues. */

import type { Look } from '../src/people/look';
import { combine, type Drawing } from './drawing';
import { moved } from './people/part';
import { face } from './people/still';

/** Icons are shown small: they need fewer pixels. */
export const icon = (drawing: Drawing): Drawing => ({ ...drawing, scale: 0.9 });

/** A square cut out of larger markup, around a point of it. */
export const cutOut = (x: number, y: number, side: number, svg: string): Drawing =>
  combine(120, 120, moved(`scale(${120 / side}) translate(${side / 2 - x} ${side / 2 - y})`, svg));

/** A head for each of some people, by their names. */
export const headIcons = <Name extends string>(looks: Record<Name, Look>) =>
  Object.fromEntries(
    Object.entries<Look>(looks).map(([name, look]) => [name, icon(face(look))]),
  ) as Record<Name, Drawing>;
