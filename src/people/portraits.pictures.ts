/*
 * Draws a portrait for each speaker of both casts, under a key made of age and name, which
 * portraitOf builds again to look it up. One ancient key gets a group of three figures instead.
 */
import { combine, type Drawing, pictures, place } from '../../art/drawing';
import { body, portrait } from '../../art/people/still';
import { ANCIENT_SPEAKERS, GENERALS, SPEAKERS } from './cast';
import type { Look } from './look';

const drawn = (age: string, speakers: Record<string, Look>): Record<string, Drawing> =>
  Object.fromEntries(
    Object.entries(speakers).map(([name, look]) => [`${age} ${name}`, portrait(look)]),
  );

const group = combine(
  200,
  216,
  place(body(GENERALS.冼英), -40, 6, { width: 180 }),
  place(body(GENERALS.妇好), 62, 6, { width: 180 }),
  place(portrait(GENERALS.木兰), 34, 73, { width: 132 }),
);

/**
 * The group comes after both spreads, so it wins over a single portrait with the same key.
 */
export default pictures<Record<string, Drawing>>(
  {
    ...drawn('modern', SPEAKERS),
    ...drawn('ancient', ANCIENT_SPEAKERS),
    'ancient 木兰女将': group,
  },
  { onDemand: true },
);
