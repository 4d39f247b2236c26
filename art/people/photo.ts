/** Small pictures of the story, as they are pasted into the notebook. */
import type { Look, Mood } from '../../src/people/look';
import { type Colour, darker, lighter } from '../colour';
import { combine, type Drawing, place } from '../drawing';
import { thing } from '../emoji';
import { box, disc } from '../shapes';
import { posed, type Still } from './still';

const WIDTH = 420;
const HEIGHT = 300;
/** Where the floor begins. */
export const HORIZON = 226;

/** A plain wall with a round light on it, a floor, and what stands there, back to front. */
export const photo = (wall: Colour, floor: Colour, ...things: string[]): Drawing =>
  combine(
    WIDTH,
    HEIGHT,
    box(0, 0, WIDTH, HEIGHT, 0, wall),
    disc(WIDTH / 2, 170, 160, lighter(wall, 0.18)),
    box(0, HORIZON, WIDTH, HEIGHT - HORIZON, 0, floor),
    box(0, HORIZON, WIDTH, 6, 0, darker(floor, 0.15)),
    ...things,
  );

interface Posing extends Still {
  /** Of the feet. By default the photo's edge cuts them off, so that faces are large. */
  y?: number;
  scale?: number;
  left?: boolean;
}

/** Somebody in a photo, who faces right unless told. */
export function actor(look: Look, mood: Mood, x: number, posing: Posing = {}): string {
  const { y = 330, scale = 0.86, left } = posing;
  const figure = posed({ ...look, mood }, posing);
  return `<g transform="translate(${x} ${y}) scale(${left ? -scale : scale} ${scale})">${figure}</g>`;
}

/** An emoji with its middle at (x, y). */
export const item = (name: string, x: number, y: number, size: number, turn = 0): string =>
  place(thing(name, { size, turn }), x - size / 2, y - size / 2);
