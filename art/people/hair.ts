import type { Drawing } from '../drawing';
import { line, mirrored, oval, part, shape } from './part';

const BASE = '#c4c4c4';
const LIGHT = '#ffffff';
const DARK = '#9c9c9c';

/** Hair is tinted: the lightest shade shows the colour itself. The joint is the head's middle. */
export const HAIR: Record<string, Drawing> = {
  // fronts
  short: part(
    70,
    shape(
      'M-55 6C-62-42-34-62 2-62S60-42 55 6L49 2C50-10 47-18 42-24C20-14-16-18-30-30C-38-24-46-12-48 2Z',
      BASE,
    ),
    line('M-36-40Q-16-55 12-52', LIGHT, 5, 'opacity="0.500"'),
  ),
  slick: part(
    70,
    shape(
      'M-55 6C-62-42-36-63 2-63S62-44 55 6L49 0C48-18 44-26 38-32C10-24-14-26-26-36C-40-28-47-16-48 0Z',
      BASE,
    ),
    line('M-26-36C-10-50 16-54 32-46', LIGHT, 4, 'opacity="0.500"'),
  ),
  swept: part(
    70,
    shape('M-55 10C-62-42-36-61 2-61S62-42 55 10L50 2C48-16 36-28 14-40C-6-22-36-14-48 4Z', BASE),
    line('M-40-36Q-20-54 8-52', LIGHT, 5, 'opacity="0.500"'),
  ),
  fringe: part(
    90,
    shape(
      'M-57 60C-62 30-60 0-56-18C-48-50-26-62 0-62S50-50 56-18C60 0 62 30 57 60C50 56 46 40 48 4C46-8 42-16 38-20C14-14-14-14-38-20C-42-16-46-8-48 4C-46 40-50 56-57 60Z',
      BASE,
    ),
    line('M-40-36Q-20-54 12-51', LIGHT, 5, 'opacity="0.500"'),
  ),
  curls: part(
    80,
    mirrored(
      [
        [54, -8, 16],
        [48, -34, 18],
        [24, -52, 20],
      ]
        .map(([x, y, r]) => oval(x!, y!, r!, r!, BASE))
        .join(''),
    ),
    oval(0, -50, 24, 20, BASE),
    mirrored(line('M18-60Q30-62 36-52M46-42Q54-40 56-32', LIGHT, 4, 'opacity="0.500"')),
  ),
  sides: part(70, mirrored(shape('M50-16Q62-8 58 10Q54 16 50 14Q53 0 47-14Z', BASE))),
  // backs
  bun: part(
    100,
    oval(0, -70, 22, 20, DARK),
    line('M-12-76Q0-86 12-78', LIGHT, 4, 'opacity="0.400"'),
  ),
  long: part(130, shape('M-54-20C-68 30-66 80-62 112Q0 126 62 112C66 80 68 30 54-20Z', DARK)),
  tail: part(110, shape('M-40-30C-70-40-84-10-78 20C-76 40-70 54-64 60C-60 40-54 20-44 0Z', DARK)),
  mop: part(
    90,
    mirrored(
      [
        [56, 12, 17],
        [50, 34, 14],
      ]
        .map(([x, y, r]) => oval(x!, y!, r!, r!, DARK))
        .join(''),
    ),
  ),
};
