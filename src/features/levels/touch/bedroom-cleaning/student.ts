import type { Look } from '../../../../people/look';
import { bun, earrings, pumps } from '../../../../people/wardrobe/basics';
import { twinBuns } from '../../../../people/wardrobe/hair';
import { jumper, narrowSkirt, pyjamas } from '../../../../people/wardrobe/modern';

export const STUDENT: Look = { woman: true, wears: [twinBuns('#6e4a44'), pyjamas('#b8a0f0')] };

export const MOTHER: Look = {
  woman: true,
  mood: 'cross',
  wears: [
    bun('#6c4048'),
    earrings(),
    jumper('#d8485c', '#f8c040'),
    narrowSkirt('#54485a'),
    pumps('#54485a'),
  ],
};
