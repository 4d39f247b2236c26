import type { Drawing } from '../drawing';
import { faint, mirrored, oval, shape, stroke } from '../shapes';
import { casting, headPart } from './part';

const BASE = '#c6c6c6';
const LIGHT = '#ffffff';
const DARK = '#9b9b9b';

const gloss = (path: string, width = 5) => faint(0.6, stroke(path, LIGHT, width));
const strands = (path: string, width = 2) => stroke(path, DARK, width);
const locks = (colour: string, ...circles: [x: number, y: number, r: number][]) =>
  circles.map(([x, y, r]) => oval(x, y, r, r, colour)).join('');

/** Hair is tinted; its lightest shade shows the colour itself. */
export const HAIR: Record<string, Drawing> = {
  // Before the face.
  short: headPart(
    70,
    casting(
      'M-53 8C-62-38-40-64 0-64C42-64 62-38 53 8L48 4C49-8 46-16 40-24C32-18 24-16 14-17C18-20 20-22 22-26C2-14-22-16-34-26C-42-18-47-8-48 4Z',
      BASE,
    ),
    strands('M22-26C30-32 34-38 36-46M-34-26C-38-32-38-38-36-44'),
    gloss('M-26-48Q-6-58 18-52'),
  ),
  slick: headPart(
    70,
    casting(
      'M-53 8C-60-30-50-56-22-64C8-74 44-66 52-40C57-24 56-8 53 8L48 2C48-14 45-24 38-32C14-22-10-26-24-38C-36-32-46-20-48 2Z',
      BASE,
    ),
    strands('M-24-38C-14-52 2-60 22-60M-6-32C6-44 20-50 38-50M14-27C24-34 34-38 46-38'),
    gloss('M-30-50Q-22-60-6-63'),
  ),
  messy: headPart(
    80,
    casting(
      'M-53 10C-60-10-60-24-54-36L-64-42L-46-50L-36-66L-18-62L4-74L18-63L42-66L50-46L64-38L56-24C60-12 57 0 53 10L47 4L44-16L30-10L14-28L2-12L-16-28L-32-12L-44-18L-47 4Z',
      BASE,
    ),
  ),
  swept: headPart(
    70,
    casting(
      'M-53 10C-62-36-40-62 0-62C42-62 62-36 53 10L48 2C46-14 34-30 12-42C-8-22-34-12-48 4Z',
      BASE,
    ),
    strands('M12-42C4-50-6-54-16-55M34-28C32-38 26-46 18-51'),
    gloss('M-42-30Q-32-46-14-50'),
  ),
  fringe: headPart(
    70,
    casting(
      'M-50 56C-60 30-62 0-56-20C-48-50-26-63 0-63S48-50 56-20C62 0 60 30 50 56C46 40 48 22 48 2C46-8 42-14 38-18C26-13 14-12 4-13L8-22C-2-14-24-12-38-18C-42-14-46-8-48 2C-48 22-46 40-50 56Z',
      BASE,
    ),
    strands('M8-22C10-30 10-36 8-42M-20-16C-22-24-22-30-20-36M28-16C30-22 31-28 30-34'),
    gloss('M-38-34Q-18-50 14-46'),
  ),
  curls: headPart(
    80,
    casting(
      'M-48 2C-48-10-46-16-42-22C-30-14-16-16-8-24C4-14 24-14 34-24C44-18 48-8 48 2L56 4C70-2 70-20 60-26C66-42 52-56 38-54C34-70 10-74 0-64C-12-74-34-70-38-54C-54-56-66-42-60-26C-70-20-70-2-56 4Z',
      BASE,
    ),
    strands(
      'M-38-54C-30-56-22-52-20-44M0-64C10-64 16-58 16-50M38-54C44-50 46-42 42-36M-60-26C-52-28-46-24-44-18M60-26C54-28 48-26 45-20',
    ),
    gloss('M-32-60Q-22-66-12-62M12-65Q22-66 28-60', 4),
  ),
  sides: headPart(70, mirrored(0, shape('M47-16Q60-12 60 4Q59 14 52 16Q52 2 45-10Z', BASE))),
  // Behind the head.
  bun: headPart(
    100,
    oval(0, -70, 23, 21, BASE),
    strands('M-16-62Q0-74 16-62M-10-54Q0-62 10-54'),
    gloss('M-12-80Q0-88 12-81', 4),
  ),
  long: headPart(
    130,
    shape(
      'M-54-24C-66 20-68 70-60 104Q-48 112-36 108Q-18 116 0 112Q18 116 36 108Q48 112 60 104C68 70 66 20 54-24Z',
      DARK,
    ),
    stroke('M-52 40Q-54 76-48 104M52 40Q54 76 48 104', '#7c7c7c', 2.5),
  ),
  tail: headPart(
    110,
    shape('M-36-34C-62-46-82-20-79 14C-77 40-72 56-63 66C-63 46-57 22-42 2Z', BASE),
    strands('M-50-20C-66-10-70 16-67 44'),
    gloss('M-59-28Q-70-16-71 2', 4),
  ),
  mop: headPart(90, mirrored(0, locks(DARK, [56, 10, 17], [52, 32, 15], [40, 44, 12]))),
};
