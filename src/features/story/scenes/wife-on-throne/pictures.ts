import { backdrop } from '../../../../../art/backdrops';
import { combine, type Drawing, pictures, place } from '../../../../../art/drawing';
import { frostThrone } from '../../../../../art/furniture/frost-throne';
import { GOLD } from '../../../../../art/furniture/gold';
import { icicles } from '../../../../../art/ice';
import { icon } from '../../../../../art/icons';
import { at, inked, rod, shadow, slab, spot, sweptRoof } from '../../../../../art/map';
import { face } from '../../../../../art/people/still';
import {
  box,
  faint,
  label,
  mirrored,
  oval,
  repeat,
  shape,
  stroke,
} from '../../../../../art/shapes';
import { ANCIENT, GENERALS } from '../../../../people/cast';
import { type House, LIN, QIN } from '../../../../people/houses';

const MARBLE = '#b8b8d4';

const balustrade =
  shape('M0 640H330L150 960H0Z', '#7c7ca4') +
  rod('M326 596L140 916', MARBLE, 14) +
  repeat(5, (i) => slab(318 - i * 46, 584 + i * 80, 20, 62, MARBLE, 8));

const step = (i: number) =>
  box(0, 640 + i * 40, 1000, 40, 0, '#9898bc') + box(0, 640 + i * 40, 1000, 14, 0, MARBLE);

/** The throne hall from the foot of its stairs, by night. Cold light falls through the open door. */
const stairs = (): Drawing =>
  backdrop(
    box(0, 0, 1000, 640, 0, '#1c2450'),
    slab(60, 280, 880, 360, '#74303c'),
    repeat(
      8,
      (i) =>
        slab(84 + i * 106, 330, 90, 290, '#542438') +
        stroke(
          repeat(4, (n) => `M${94 + i * 106} ${360 + n * 36}h70`),
          '#8a4850',
          3,
        ),
    ),
    slab(334, 296, 332, 344, '#2a2450'),
    at(0, 14, 1, frostThrone),
    icicles(336, 304, [30, 16, 40, 20, 14, 12, 14, 18, 34, 18, 28]),
    at(10, 296, 3.5, sweptRoof(0, 0, 280, 34, '#b88c34')),
    repeat(8, step),
    box(0, 960, 1000, 374, 0, '#6c6c94'),
    stroke(
      `M0 1020H1000M0 1110H1000${repeat(7, (i) => `M${50 + i * 150} 960L${-130 + i * 210} 1334`)}`,
      '#5c5c84',
      3,
    ),
    shape('M420 640H580L640 960L700 1334H300L360 960Z', '#8e2c44'),
    faint(
      0.35,
      repeat(8, (i) => box(418 - i * 7.5, 654 + i * 40, 164 + i * 15, 26, 0, '#4a1428')),
    ),
    balustrade + mirrored(500, balustrade),
    faint(0.22, shape('M400 640H600L680 900H320Z', '#dcf4ff')),
  );

const banner = (letter: string, { cloth, metal, letter: ink }: House) =>
  combine(
    100,
    220,
    inked('M8 6H92V214L50 186L8 214Z', cloth),
    stroke('M17 18H83V196L50 174L17 196Z', metal, 3),
    rod('M4 7H96', metal, 7),
    label(letter, 50, 112, 56, ink),
  );

const sword = combine(
  60,
  180,
  inked('M30 3L40 24V130H20V24Z', '#e4ecf6') + stroke('M30 22V128', '#a8b4c8', 2),
  rod('M30 140V168', '#a83848', 11) + slab(6, 128, 48, 12, GOLD, 5) + spot(30, 171, 7, GOLD),
);

export default pictures({
  stairs: stairs(),
  qinBanner: banner('秦', QIN),
  linBanner: banner('珊', { ...LIN, cloth: '#e0607e', metal: GOLD }),
  brazier: combine(
    90,
    116,
    shadow(45, 110, 38, 5),
    rod('M45 30L20 108M45 30L70 108M45 30V104', '#4a4458', 6),
    inked('M6 10H84Q78 44 45 44Q12 44 6 10Z', '#6c6478') + oval(45, 10, 39, 7, '#ff9a3c'),
  ),
  cushion: combine(
    96,
    56,
    slab(4, 6, 88, 44, '#e2574c', 18),
    stroke('M18 28h60', GOLD, 2),
    spot(48, 28, 5, GOLD),
  ),
  sword,
  /** A hand holds a picture by its middle, so the hilt lies there. */
  heldSword: combine(60, 308, place(sword, 0, 0)),
  wife: icon(face({ ...ANCIENT.WIFE, mood: 'cross' })),
  mulan: icon(face(GENERALS.木兰)),
});
