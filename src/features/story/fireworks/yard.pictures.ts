/*
 * Paints the winter night behind the fireworks, 1000 units wide and 1334 high. Each constant holds
 * one layer, and a layer covers whatever was painted before it, from the sky through the city, the
 * valley and the village to the hut and the yard. The fence is a picture of its own because the
 * neighbours stand between it and the backdrop. The square places its people by coordinates of
 * this drawing, so moving the ground or the stone here means moving them too.
 */
import { backdrop } from '../../../../art/backdrops';
import { LAMPLIGHT } from '../../../../art/colour';
import { combine, pictures } from '../../../../art/drawing';
import { chillies, corn, snowCap } from '../../../../art/farmyard';
import { halo } from '../../../../art/furniture';
import { SNOW, SNOW_SHADE } from '../../../../art/halls';
import { icicles } from '../../../../art/ice';
import {
  at,
  inked,
  lantern,
  litWindows,
  pane,
  pine,
  rod,
  scatter,
  shadow,
  slab,
} from '../../../../art/map';
import { moved } from '../../../../art/people/part';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../art/shapes';

/**
 * From the top of the sky down to the horizon. Band i starts at i × 112, the last of the six at
 * 560, and each covers the lower part of those before it.
 */
const SKY = ['#141844', '#1c2054', '#282864', '#3c3074', '#5c3c84', '#8c508c'];

/**
 * The stars come after the bands and keep to the upper 480 units. Their radii are 1.2, 1.8 and 2.4
 * in turn.
 */
const sky = [
  box(0, 0, 1000, 800, 0, SKY[0] as string),
  SKY.map((colour, i) => shape(`M0 ${i * 112}q500 -70 1000 0V800H0Z`, colour)).join(''),
  repeat(70, (i) =>
    disc(scatter(i, 1) * 1000, scatter(i, 2) * 480, 1.2 + (i % 3) * 0.6, '#c8d4f8'),
  ),
];

/** The provincial capital, beyond the river. */
const city =
  faint(0.12, shape('M640 660L560 400h50ZM740 660L800 400h50Z', LAMPLIGHT)) +
  stroke('M700 660V486', '#342c68', 6) +
  oval(700, 530, 15, 10, '#ff9c9c') +
  repeat(9, (i) => {
    // The towers follow every 36 units and are 32 wide, which leaves a gap of 4. Their tops lie
    // between 552 and 608, and as all are 130 high, their feet are uneven too; the hills painted
    // later run over them.
    const [x, top] = [566 + i * 36, 552 + scatter(i, 5) * 56];
    return (
      box(x, top, 32, 130, 2, '#342c68') +
      at(x + 5, top + 7, 0.5, litWindows(0, 0, 3, 8, 16, i + 1))
    );
  });

/**
 * From far to near: the peaks, the snow on them, the far bank, the river and the near bank. Both
 * banks reach down to 1334, so each gives the next one a closed ground.
 */
const valley = [
  shape('M0 560L120 480L300 600L450 520L600 670H0ZM860 670L960 540L1000 570V670Z', '#4c4890'),
  shape(
    'M120 480l-54 36 36-4 16 22 20-22 44 8ZM450 520l-60 32 40-2 16 26 22-22 36 16Z',
    SNOW_SHADE,
  ),
  shape('M0 650Q300 620 560 664T1000 660V1334H0Z', '#7078b4'),
  shape(
    'M1000 672Q640 664 560 690T760 750Q860 780 1000 770V730Q700 716 680 698T1000 690Z',
    '#a8b0e4',
  ),
  shape('M0 720Q400 700 620 770T1000 790V1334H0Z', '#8c98cc'),
];

/**
 * The origin is the middle of the wall's foot, so x and y say where the cottage stands, and a
 * change of scale does not lift it off the ground.
 */
const cottage = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    faint(0.3, stroke('M26-84q-12-16 2-28t0-30', '#fff', 10)),
    oval(0, 4, 66, 12, '#ffe08c40'),
    slab(-48, -44, 96, 44, '#7c5c78') + slab(20, -84, 13, 24, '#7c5c78'),
    snowCap(-58, -72, 116, 30, SNOW),
    pane(-36, -28, 22, 20, LAMPLIGHT) + pane(14, -28, 22, 20, LAMPLIGHT) + lantern(0, -20, 1.1),
  );

/**
 * The first four pines start at x = 410; the other three jump 330 to the right and 110 down, to
 * the near side. The cottages grow with y, from 0.6 at 740 to 1.1 at 870, which gives the village
 * its depth.
 */
const village = [
  repeat(7, (i) =>
    pine(410 + i * 26 + (i > 3 ? 330 : 0), 690 + (i > 3 ? 110 : 0) + scatter(i, 2) * 14, 0.8, true),
  ),
  cottage(470, 740, 0.6) +
    cottage(560, 790, 0.75) +
    cottage(450, 830, 0.9) +
    cottage(680, 826, 0.85) +
    cottage(800, 850, 1) +
    cottage(930, 870, 1.1),
  shape('M0 900Q500 850 1000 900V1334H0Z', SNOW_SHADE),
];

/** Their home. An umbrella stops the hole in its roof. */
const hut = [
  slab(-10, 720, 410, 380, '#b07c60'),
  box(-10, 720, 409, 44, 0, '#40203040'),
  halo(120, 880, 130, 0.12) + pane(50, 810, 140, 130, LAMPLIGHT) + snowCap(42, 932, 156, 14, SNOW),
  slab(250, 790, 110, 310, '#ffd078'),
  inked('M-20 736V610H340L436 736Z', '#b89050'),
  stroke(
    repeat(22, (i) => `M${i * 20} 700l6 32`),
    '#8c6838',
    2.5,
  ),
  moved(
    'rotate(12 290 610)',
    rod('M290 620V540', '#8890a0', 4),
    inked(`M226 566Q234 512 290 510T354 566${repeat(4, () => 'q-16-12-32 0')}Z`, '#e2574c'),
    snowCap(256, 504, 68, 14, SNOW),
  ),
  inked(`M-20 596H330Q356 596 372 626L418 694${repeat(8, () => 'q-27 22-55 0')}Z`, SNOW),
  icicles(120, 736, [24, 40, 20, 32, 22, 44, 20, 30, 38, 22]),
  corn(216, 770) + chillies(20, 780),
  halo(420, 790, 56, 0.14) + stroke('M420 736v30', '#3a2028', 3) + lantern(420, 790, 3.2),
];

/**
 * The stone at the end carries the box of rockets: its top is an ellipse around (730, 1222), and
 * the square stands the battery at (730, 1226).
 */
const yard = [
  shape('M0 1090Q500 1050 1000 1090V1334H0Z', SNOW),
  oval(420, 1240, 400, 120, '#f0e4e4') + oval(400, 1250, 290, 84, '#fcecd8'),
  // The red paper of spent crackers.
  repeat(46, (i) =>
    moved(
      `translate(${scatter(i, 3) * 1000} ${1130 + scatter(i, 4) * 200}) rotate(${i * 47})`,
      box(-6, -3, 12, 6, 1, i % 4 ? '#e0443a' : '#f6c445'),
    ),
  ),
  shadow(730, 1276, 96, 14) +
    slab(650, 1216, 160, 58, '#8c8ca4', 16) +
    inked('M650 1222a80 20 0 1 0 160 0a80 20 0 1 0-160 0Z', '#b8b8cc'),
];

/**
 * The arguments are painted in their order. In the fence, a board starts at 16, 21 or 26 but loses
 * as much height, so that all of them end at 124.
 */
export default pictures({
  night: backdrop(...sky, city, ...valley, ...village, ...hut, ...yard),
  /** The neighbours look over it. */
  fence: combine(
    610,
    130,
    rod('M0 50H610M0 100H610', '#7c5440', 10),
    repeat(
      16,
      (i) =>
        slab(4 + i * 38, 16 + (i % 3) * 5, 30, 108 - (i % 3) * 5, '#a07050', 5) +
        snowCap(1 + i * 38, 8 + (i % 3) * 5, 36, 11, SNOW),
    ),
    slab(262, 44, 140, 46, '#d8382c', 3) + label('喜得贵子', 332, 78, 30, '#ffe9a0'),
  ),
});
