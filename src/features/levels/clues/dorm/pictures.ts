/*
 * Draws the level's props, window views and clue icons as vector pictures. Bigger drawings are
 * built from smaller ones: the circled note contains the plain one, and the dent's icon contains
 * the hammer head and half a walnut. Faces and worn things come from the same looks and pictures
 * that the figures use, so the icons match the scenes. The constants have to stand before the
 * export, which gathers them under the names that the layers use.
 */
import { combine, drawingOf, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { snowCap } from '../../../../../art/farmyard';
import { AIR_CONDITIONER } from '../../../../../art/furniture/air-conditioner';
import { icicles } from '../../../../../art/ice';
import { cutOut, icon } from '../../../../../art/icons';
import { inside, moved, round, slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { face } from '../../../../../art/people/still';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import type { Picture } from '../../../../engine';
import { wearing } from '../../../../people/look';
import { earmuffs, HAN, QIAN, sleepMask, WEN, ZHUANG } from './looks';
import walnuts from './walnuts.pictures';
import worn from './worn.pictures';

/**
 * Shared by the hammer's head and its handle, so that the two are seen to belong together.
 */
const GOLD = '#ffcb38';

/** What is worn or held, as markup about its joint. */
const aroundJoint = (part: Picture) => place(drawingOf(part), -part.width / 2, -part.height / 2);

/** A claw hammer's head, and the dent that it leaves. */
const HAMMER = 'M4 10H29V22H42V8H80Q124 14 126 68Q106 42 84 42V62H42V44H29V58H4Z';

/**
 * The display shows the sixteen degrees of which the remote's line tells.
 */
const cooler = combine(280, 130, AIR_CONDITIONER, label('16', 233, 50, 28, '#6cf0ff'));

/**
 * The red cross spans x 224 to 242, centred on 233 where the working cooler shows its 16. The dent
 * is the HAMMER outline moved by 45 and 11. That agrees with the fitted head in evidence(): its
 * offset of -30 and 16 from the middle of 280 by 130 gives 110 and 49, and less half of the head's
 * 130 by 76 this is 45 and 11. Move one and the other must follow.
 */
const brokenCooler = combine(
  280,
  130,
  AIR_CONDITIONER,
  stroke('M224 30l18 18m0-18l-18 18', '#ff6a5c', 5),
  solid('M30 92L240 112L238 126L28 104Z', '#dce4ee', 0),
  moved('translate(45 11)', solid(HAMMER, '#55607c', 6)),
  stroke('M49 24L34 14L22 24M49 60L32 54L20 64M146 26l18-12l14 6M164 48l18-6l10 10', '#55607c', 3),
);

/**
 * Uses the same outline as the dent at the same size, which is what makes the fit exact.
 */
const hammerHead = combine(
  130,
  76,
  solid(HAMMER, GOLD, 5, box(8, 16, 18, 6, 3, '#fff4b8'), box(48, 14, 34, 6, 3, '#fff4b8')),
  stroke('M29 12V56M100 32Q114 42 119 56', '#a8741c', 2.5) + oval(63, 58, 11, 5, '#84542c'),
);

/**
 * Turned about 45 and 85, the middle of its frame, so that it stays within it. The zigzag at the
 * top is the broken end.
 */
const handle = combine(
  90,
  170,
  moved(
    'rotate(14 45 85)',
    solid('M36 8l6 6l5-9l7 8V100H36Z', GOLD, 4) + solid(slab(31, 92, 28, 70), '#7a4ab0', 4),
    item('gem-stone', 45, 124, 38) + item('sparkles', 64, 56, 36),
  ),
);

/** The locker's doors don't quite shut, and something glitters between them. */
const gap = combine(
  70,
  300,
  shape('M35 0L48 150V296H22V150Z', '#4a2a1c'),
  item('gem-stone', 35, 236, 40),
);

/**
 * The signature is a label of its own in red, since its spelling is the clue.
 */
const note = combine(
  130,
  140,
  solid('M6 10L122 4L126 130L10 136Z', '#fff6a8', 0),
  label('我砸的', 66, 62, 34, '#3c3048') + label('小塞', 80, 114, 34, '#e2322a'),
  disc(64, 12, 8, '#e2322a'),
);

/**
 * The ellipse covers x 35 to 125 and y 77 to 129, which encloses the signature written at 80 and
 * 114.
 */
const circledNote = combine(
  130,
  140,
  place(note, 0, 0),
  stroke(round(80, 103, 45, 26), '#4c78e0', 6) + label('?', 22, 124, 52, '#4c78e0'),
);

/**
 * Lies on its side: the seat is two upright ovals, 8 apart to give it thickness, and the legs
 * point to the right.
 */
const stool = combine(
  150,
  110,
  oval(76, 100, 70, 9, '#c0a47c'),
  solid('M44 26L138 8L141 22L46 42Z', '#e2574c', 3) +
    solid('M44 68L138 90L135 103L42 84Z', '#e2574c', 3),
  solid(slab(98, 26, 11, 60), '#c8443c', 0),
  solid(round(40, 55, 26, 48), '#c8443c', 0) + solid(round(32, 55, 24, 48), '#f2786c', 0),
  oval(32, 44, 10, 18, '#84544c') + oval(32, 74, 8, 8, '#84544c'),
);

/** Back on its legs, with the print of a shoe. */
const climbedStool = combine(
  150,
  110,
  oval(75, 102, 62, 8, '#c0a47c'),
  solid('M34 30H52L42 104H26ZM98 30H116L124 104H108Z', '#c8443c', 0) +
    solid(slab(38, 62, 74, 11), '#e2574c', 0),
  solid(round(75, 24, 66, 20), '#f2786c', 6),
  moved('rotate(-14 75 22)', oval(84, 22, 22, 9, '#5c4048') + oval(50, 22, 9, 8, '#5c4048')),
);

/** The shin under a magnifying glass. */
const bruise = combine(
  130,
  130,
  disc(65, 65, 60, '#fff'),
  inside(
    round(65, 65, 60),
    solid('M34 0H100Q106 60 88 130H44Q36 104 22 84Q14 66 34 50Z', '#ffdcc0', 6),
    solid(slab(22, 2, 90, 30), '#9a6cd0', 4),
    oval(54, 76, 27, 26, '#a89ce0') + oval(52, 76, 17, 17, '#5c5cb8'),
  ),
  stroke(round(65, 65, 60), '#e2322a', 7),
);

/** The window to the balcony, with its right pane shut. */
const balcony = (sky: string, ...beyond: string[]) =>
  combine(
    312,
    236,
    solid(slab(2, 2, 308, 232), '#fff6ea', 5),
    inside(slab(14, 14, 284, 208), box(0, 0, 312, 236, 0, sky), ...beyond),
    faint(0.3, shape('M214 222L298 90V150L252 222Z', '#fff')),
    solid(slab(200, 14, 12, 208), '#fff6ea', 0),
  );

/**
 * Ten bars, 32 apart, from x 18 to x 306, so the last one still falls within the window's 312.
 */
const railing = (colour: string) =>
  stroke(`M0 150H312${repeat(10, (i) => `M${18 + i * 32} 150V236`)}`, colour, 7);

/** Lines that fly off what hurts. */
const pain = combine(32, 96, stroke('M27 22l-20-12M24 48h-20M27 74l-20 12', '#e2322a', 6));

/**
 * The head is 130 wide on a card of 150, which leaves 10 on either side. The walnut is placed
 * last, to lie over the head.
 */
const dent = combine(
  150,
  110,
  solid(slab(4, 4, 142, 102), '#ffffff', 4),
  place(hammerHead, 10, 6) + place(drawingOf(walnuts.half), 48, 56, { width: 56 }),
);

/**
 * For the cut-outs of worn and held things, aroundJoint puts the middle of the drawing at 0, 0, so
 * their offsets count from the joint: the hat is framed around a point 62 above it. The icons with
 * earmuffs and sleep mask dress the plain look for the picture, beside the undressed faces of the
 * same two people.
 */
export default pictures({
  evening: balcony(
    '#f8a878',
    disc(256, 84, 46, '#ffc88c') + disc(256, 84, 30, '#ffeab0'),
    shape('M0 130H60V96H110V140H160V84H236V120H312V236H0Z', '#a8645c'),
    repeat(9, (i) => box(20 + i * 30, 136 + (i % 3) * 14, 9, 11, 0, '#ffd86c')),
    railing('#6c4450'),
  ),
  noon: balcony(
    '#9ce0fc',
    disc(62, 44, 50, '#fff4b0') + disc(62, 44, 32, '#ffd84a'),
    railing('#7c9cc0'),
  ),
  icicles: combine(280, 96, icicles(20, 4, [34, 62, 44, 86, 52, 70, 38, 58])),
  lockerSnow: combine(224, 40, snowCap(4, 2, 214, 34)),
  sillSnow: combine(324, 40, snowCap(4, 2, 314, 32)),
  book: thing('open-book', { size: 100 }),
  snowman: thing('snowman-without-snow', { size: 170 }),
  puddle: combine(
    170,
    44,
    solid('M10 24Q4 8 50 8T120 6Q172 8 160 26Q140 42 84 38Q20 42 10 24Z', '#7cd8f4', 4),
  ),
  sun: combine(160, 160, disc(80, 80, 78, '#fff0a044'), disc(80, 80, 52, '#fff0a0')),
  litWindow: combine(86, 82, box(0, 0, 86, 82, 0, '#ffe08c'), box(40, 0, 6, 82, 0, '#fff6ea')),

  ...{ cooler, brokenCooler, hammerHead, handle, gap, bruise, pain },
  ...{ note, circledNote, stool, climbedStool },

  zhuang: icon(face(ZHUANG)),
  qian: icon(face(QIAN)),
  han: icon(face(HAN)),
  wen: icon(face(WEN)),
  hat: cutOut(0, -62, 150, aroundJoint(worn.woollyHat)),
  earmuffs: icon(face(wearing(WEN, earmuffs))),
  sleepMask: icon(face(wearing(QIAN, sleepMask))),
  remote: cutOut(0, -31, 94, aroundJoint(worn.remote)),
  ice: cutOut(0, -28, 96, aroundJoint(worn.meltingIce)),
  drip: cutOut(20, -44, 112, aroundJoint(worn.drip)),
  dent: icon(dent),
});
