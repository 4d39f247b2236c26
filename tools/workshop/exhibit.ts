/*
 * Holds what the sheets share: the shape of an exhibit and a sheet, the small items and the doll,
 * and show(), which turns a builder and an act into an Exhibit. Nothing is built until the runner
 * calls build() with a place.
 */
import { pictures } from '../../art/drawing';
import { thing } from '../../art/emoji';
import type { Node } from '../../src/engine';
import { HERO } from '../../src/people/family';
import { person } from '../../src/people/person';
import { picture } from '../../src/ui/build';

export interface Exhibit {
  caption: string;
  /** Builds it into a node that stands on the floor. */
  build(place: Node): void;
  /** When it is photographed. */
  seconds?: number;
  /** Its share of the row's width. */
  room?: number;
}

export interface Sheet {
  wall?: string;
  zoom?: number;
  rows: { height: number; exhibits: Exhibit[] }[];
}

const art = pictures({
  key: thing('key', { size: 66 }),
  cake: thing('shortcake', { size: 76 }),
  pot: thing('pot-of-food', { size: 100 }),
  teapot: thing('teapot', { size: 90 }),
  kite: thing('kite', { size: 80 }),
  shirt: thing('t-shirt', { size: 66 }),
  wood: thing('wood', { size: 70 }),
});
export const item = (name: keyof typeof art) => picture(name, art[name]);
export const doll = () => person('doll', HERO);

/**
 * N is inferred from build, so act can use the parts of that very piece without a cast.
 */
export function show<N extends Node>(
  caption: string,
  room: number,
  build: () => N,
  act?: (node: N) => unknown,
  seconds = 0.8,
): Exhibit {
  return {
    caption,
    room,
    seconds,
    build: (place) => {
      // Attached first, so act works on a node that is already under place.
      const node = place.addChild(build());
      act?.(node);
    },
  };
}

export const LASTING = { lasting: true };
