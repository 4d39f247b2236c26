/** Pictures for the cells of a strip of heads or clues. */
import { combine, type Drawing } from './drawing';
import { moved } from './people/part';

/** Icons are shown small: they need fewer pixels. */
export const icon = (drawing: Drawing): Drawing => ({ ...drawing, scale: 0.9 });

/** A square cut out of larger markup, around a point of it. */
export const cutOut = (x: number, y: number, side: number, svg: string): Drawing =>
  combine(120, 120, moved(`scale(${120 / side}) translate(${side / 2 - x} ${side / 2 - y})`, svg));
