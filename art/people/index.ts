/*
 * Collects the records of parts into one picture set, where phone from the held record becomes
 * people/held/phone.
 */
import type { Drawing, PictureSet } from '../drawing';
import { BODY } from './body';
import { HAIR } from './hair';
import { FACE, HEAD } from './head';
import { HELD } from './held';

const pictures: Record<string, Drawing> = {};
// HEAD is spread last, so it would win over an equal key in BODY.
for (const [folder, parts] of Object.entries({
  '': { ...BODY, ...HEAD },
  'face/': FACE,
  'hair/': HAIR,
  'held/': HELD,
})) {
  for (const [name, drawing] of Object.entries(parts))
    pictures[`people/${folder}${name}`] = drawing;
}

/** All parts of the paper doll. */
export const PEOPLE: PictureSet = { bundle: 'CommonRes', pictures };
