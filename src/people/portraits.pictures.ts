import { combine, type Drawing, pictures, place } from '../../art/drawing';
import { portrait } from '../../art/people/still';
import { ANCIENT_SPEAKERS, GENERALS, SPEAKERS } from './cast';
import type { Look } from './look';

const drawn = (age: string, speakers: Record<string, Look>): Record<string, Drawing> =>
  Object.fromEntries(
    Object.entries(speakers).map(([name, look]) => [
      `${age} ${name}`,
      { ...portrait(look), scale: 1 },
    ]),
  );

const group = combine(
  200,
  216,
  place(portrait(GENERALS.冼英), -14, 6, { width: 130 }),
  place(portrait(GENERALS.妇好), 84, 6, { width: 130 }),
  place(portrait(GENERALS.木兰), 26, 56, { width: 148 }),
);

export default pictures<string>(
  {
    ...drawn('modern', SPEAKERS),
    ...drawn('ancient', ANCIENT_SPEAKERS),
    'ancient 木兰女将': group,
  },
  { onDemand: true },
);
