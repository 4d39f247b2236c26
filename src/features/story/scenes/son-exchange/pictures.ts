/*
 * Paints the throne hall, the glint and bow added to it, and the three clue icons. The hall is
 * built up in layers, where later shapes cover earlier ones: the throne has to follow the steps,
 * and the pillars and drapery follow the throne. The steps stay centred on x = 500 while they
 * widen from 320 to 416, since each starts 24 further left and is 48 wider.
 */
import { backdrop } from '../../../../../art/backdrops';
import { centred, type Drawing, pictures } from '../../../../../art/drawing';
import { frostThrone } from '../../../../../art/furniture/frost-throne';
import { GOLD_SHADE } from '../../../../../art/furniture/gold';
import { cutOut, icon } from '../../../../../art/icons';
import { at, inked, rod, slab, spot } from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
import { chest } from '../../../../../art/people/part';
import { face, posed } from '../../../../../art/people/still';
import { box, faint, mirrored, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { ANCIENT } from '../../../../people/cast';
import { LIN } from '../../../../people/houses';

const [WALL, PILLAR, BOW] = ['#3c3468', '#9a3244', '#f0483a'] as const;

/**
 * Drawn once for the left side, from x = 202 to 290. Mirrored about 500, it also stands at 710 to
 * 798.
 */
const pillar =
  slab(214, 0, 64, 700, PILLAR) +
  box(222, 0, 12, 698, 0, '#b84a58') +
  slab(202, 684, 88, 30, '#8a86a0', 8);

/** The throne hall. Its floor begins at y = 700. */
const hall = (): Drawing =>
  backdrop(
    box(0, 0, 1000, 700, 0, WALL),
    stroke(
      repeat(21, (i) => `M${i * 50} 0V700`) + repeat(14, (i) => `M0 ${i * 50}H1000`),
      '#484078',
      4,
    ),
    slab(320, 280, 360, 380, '#2a2450', 12) + stroke('M336 296H664V644H336Z', GOLD_SHADE, 4),
    box(0, 700, 1000, 634, 0, '#6c6488'),
    stroke([750, 830, 940, 1080].map((y) => `M0 ${y}H1000`).join(''), '#5c5478', 3),
    shape('M390 700H610L790 1334H210Z', GOLD_SHADE) +
      shape('M400 700H600L770 1334H230Z', '#a83848'),
    repeat(3, (i) => slab(340 - i * 24, 622 + i * 28, 320 + i * 48, 30, '#d8d4e8', 3)),
    box(410, 623, 180, 84, 0, '#b84050') + stroke('M410 650h180M410 678h180', '#8a2c3c', 3),
    faint(0.5, oval(500, 630, 170, 26, '#e8f8ff')),
    frostThrone,
    pillar + mirrored(500, pillar),
    repeat(7, (i) => inked(`M${i * 160 - 60} 0h160v150q-80 70-160 0Z`, LIN.cloth)),
    plaque('正大光明', 500, 196, 44, '#2a2450'),
  );

/** Fingers that dig into the boy's shoulder. */
const hand = [
  posed({ ...ANCIENT.SON, mood: 'scared' }),
  rod('M120-150L44-122', '#4a4050', 30),
  spot(30, -120, 17, '#f7cba8'),
  repeat(3, (i) => rod(`M${18 + i * 10} -116l-6 20`, '#f7cba8', 8)),
].join('');

/**
 * `ribbon` is drawn for the chest, the part of the queen's skeleton that the scene attaches it to;
 * its knot comes after the two bands and so lies over them. In `hand`, the fingers start at x =
 * 18, 28 and 38, inside a palm of radius 17 around x = 30, so they seem to grow out of it.
 */
export default pictures({
  hall: hall(),
  glint: centred(44, 44, shape('M0-22Q3-3 22 0Q3 3 0 22Q-3 3-22 0Q-3-3 0-22Z', '#fff')),
  ribbon: chest(
    rod('M-46-62Q0-50 46-62M-48-40Q0-28 48-40', BOW, 9),
    at(
      6,
      -48,
      1,
      inked('M0 0L-34-20V20ZM0 0L34-20V20ZM0 0L-18 44l12-4ZM0 0L22 42l-13-2Z', BOW),
      spot(0, 0, 8, BOW),
    ),
  ),
  hand: cutOut(24, -126, 120, hand),
  queen: icon(face({ ...ANCIENT.MOTHER, mood: 'angry' })),
  son: icon(face({ ...ANCIENT.SON, mood: 'crying' })),
});
