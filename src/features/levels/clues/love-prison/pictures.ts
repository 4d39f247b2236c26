import { combine, pictures, place } from '../../../../../art/drawing';
import { cutOut, icon } from '../../../../../art/icons';
import { inside, moved, round, slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { face, portrait, posed } from '../../../../../art/people/still';
import { box, disc, heart, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { snapshot } from '../../../../../art/snapshot';
import { cat } from '../../../../props/animals/cat';
import { DAUGHTER, FATHER, MOTHER, PAINTED_CAT, toyColour } from './looks';

const chain = combine(
  190,
  116,
  oval(134, 106, 50, 9, '#48507a'),
  repeat(4, (i) => stroke(round(14 + i * 22, 58 + i * 12 - i * i * 2, 13, 9), toyColour(i + 1), 6)),
  solid(round(134, 58, 50), '#3c3f58', 8, oval(150, 36, 13, 9, '#8c92b8')),
  heart(130, 64, 2, '#ff9cc4'),
);

const TALLY = 'M0 0H40M20 0V44M20 22H36M7 20V44M-3 44H43';
/** Five days each, so three hundred in all. */
const TALLIES = 60;
const TALLIES_IN_A_ROW = 10;
const tally = combine(
  250,
  200,
  solid('M4 30L20 3L130 6L240 2L247 90L238 190L120 197L6 192Z', '#434b78', 0),
  repeat(TALLIES, (i) => {
    const [column, row] = [i % TALLIES_IN_A_ROW, Math.floor(i / TALLIES_IN_A_ROW)];
    const place = `translate(${13 + column * 23} ${15 + row * 30})`;
    return moved(`${place} rotate(${((i * 5) % 9) - 4}) scale(0.42)`, stroke(TALLY, '#f4f1ea', 7));
  }),
);

const scribble = combine(
  170,
  170,
  label('通缉', 85, 40, 40, '#e2483f'),
  stroke(`${round(85, 104, 44, 40)}M66 122q19-14 38 0`, '#3f7ad0', 5),
  stroke('M46 80l4-26l14 14l8-22l12 18l14-18l6 22l16-12l4 26', '#54434a', 5),
  disc(68, 100, 10, '#8a6ac0') + disc(102, 100, 10, '#8a6ac0'),
  stroke('M8 156l20-12l8 18l22-10l14 12l26-10l18 10l20-14l24 10', '#4cb050', 5),
);

const photo = combine(
  150,
  140,
  solid(slab(3, 3, 144, 134), '#c98a4c', 4),
  inside(
    slab(14, 14, 122, 112),
    box(0, 0, 150, 140, 0, '#b4e0f8') + shape('M0 110L110 50L150 90V140H0Z', '#fff'),
    place(portrait(MOTHER), 4, 16, { width: 104 }) + item('penguin', 114, 102, 48),
  ),
);

const calendar = combine(
  110,
  130,
  solid(slab(4, 10, 102, 116), '#ffffff', 3, box(0, 0, 110, 40, 0, '#e2483f')),
  stroke('M30 4V20M80 4V20', '#54434a', 6),
  repeat(7, (i) =>
    stroke(`M${15 + (i % 4) * 23} ${50 + Math.floor(i / 4) * 22}l11 11m0-11l-11 11`, '#8c92a8', 3),
  ),
  heart(78, 102, 2.3, '#f2385c'),
);

const dishes = combine(
  130,
  180,
  repeat(8, (i) => {
    const [x, y] = [62 + Math.sin(i * 1.1) * 12, 152 - i * 19];
    const colour = i % 2 ? toyColour(i >> 1) : '#ffffff';
    return solid(`M${x - 46} ${y}h92q-8 26-30 26h-32q-22 0-30-26Z`, colour, 3);
  }),
  stroke('M70 20L108 4M62 20L96 2', '#a8741c', 4),
);

const laundry = combine(
  200,
  160,
  solid('M8 150Q0 90 44 76Q50 20 104 24Q160 20 164 80Q204 100 192 150Z', '#b8a4e0'),
  item('dress', 100, 50, 92, 20) + item('t-shirt', 48, 88, 80, -30) + item('socks', 154, 84, 64),
  solid('M26 100H174L162 156H38Z', '#f29a4c', 4),
  repeat(6, (i) => box(46 + i * 19, 112, 10, 32, 5, '#b86424')),
);

const BAG = { fill: '#33303e', shade: '#1c1a26', line: '#b8a4c8' };
const bag = combine(
  170,
  230,
  solid(
    'M76 54L50 8L84 24L118 4L98 54Q170 90 164 180Q166 226 86 226Q2 226 6 176Q6 90 76 54Z',
    BAG,
    9,
  ),
  stroke('M108 84Q140 110 142 150M84 76Q90 110 80 130M60 86Q40 110 38 136', '#6c6884', 5),
  box(68, 48, 38, 11, 5, '#ffcf4a'),
);

/** Pale, for the scene to colour. */
const balloon = combine(
  84,
  190,
  stroke('M42 96q-12 24 0 46t0 46', '#fff6ea', 2.5),
  solid(
    'M42 92C-14 70-2 3 42 3S98 70 42 92l7 10h-14Z',
    '#f6f0f0',
    6,
    oval(56, 26, 7, 11, '#ffffff'),
  ),
);

const sheet = combine(
  210,
  110,
  solid('M6 84Q20 30 70 40Q110 14 140 50L132 76L112 64L104 98L82 76L60 104L40 82Z', '#f4f1ea'),
  stroke('M34 60Q60 50 70 66M84 44Q104 40 116 54', '#f79aa4', 7),
  item('scissors', 164, 66, 82, 70),
);

const bunting = combine(
  660,
  110,
  stroke('M0 6Q330 90 660 6', '#fff6ea', 4),
  repeat(10, (i) => {
    const sag = (x: number) => 6 + 168 * (x / 660) * (1 - x / 660);
    const x = 10 + i * 65;
    return solid(`M${x} ${sag(x)}L${x + 54} ${sag(x + 54)}l-27 54Z`, toyColour(i), 0);
  }),
);

const phone = combine(
  84,
  116,
  solid('M20 4H64Q74 4 74 14V102Q74 112 64 112H20Q10 112 10 102V14Q10 4 20 4Z', '#3c3f58', 0),
  box(16, 14, 52, 86, 4, '#c8f0ff') + box(21, 22, 42, 24, 8, '#5cc86c'),
  stroke('M28 30H56M28 38H46', '#fff', 3) + item('ship', 42, 74, 42),
  disc(70, 13, 12, '#f2483c'),
);

const cloth = combine(
  150,
  130,
  solid('M4 126Q26 100 26 60Q36 34 66 34L80 6L94 36Q124 44 124 70Q126 104 146 126Z', '#5cb0c0', 7),
  stroke('M56 60Q50 96 42 120M96 60Q102 96 110 120', '#3c8494', 4),
  label('?', 76, 104, 56, '#fff6ea'),
);

const cake = combine(
  150,
  130,
  solid(round(75, 118, 68, 10), '#ffffff', 0),
  solid('M22 116V76H128V116Q75 126 22 116Z', '#d8955c', 5),
  solid('M20 72H130V88q-12 14-22 0q-12 16-22 0q-12 14-22 0q-12 16-22 0q-12 14-22 0Z', '#ffc4d4', 0),
  moved(
    'rotate(12 75 72)',
    solid(slab(44, 40, 66, 34), '#fff3da', 4) + box(74, 18, 7, 24, 2, '#5cc2e8'),
    oval(77, 11, 6, 9, '#ffb02c') + heart(77, 58, 1.2, '#f2385c'),
  ),
);

const tools = combine(
  200,
  270,
  solid(slab(4, 22, 192, 22), '#c98a4c', 3),
  stroke('M38 8V206M100 8Q116 100 96 190M162 8V130', '#8a5a34', 9),
  stroke('M38 210l-20 44M38 210l-2 52M38 210l18 42', '#8ca4c4', 9) +
    box(22, 196, 32, 18, 5, '#3f7ad0'),
  solid('M84 184H110L136 252L116 246L106 262L90 248L70 256Z', '#f0c050', 4),
  solid('M142 126H182L194 190H130Z', '#5cb88c', 4),
  item('sports-medal', 38, 92, 58) + item('sports-medal', 108, 92, 58),
);

/** The morning, seen through the door. */
const outdoors = combine(
  166,
  396,
  box(0, 0, 166, 396, 0, '#bfe8fc') + disc(116, 90, 50, '#e4f4ec') + disc(116, 90, 30, '#fff0a0'),
  shape('M0 270Q50 220 100 262T166 250V396H0Z', '#9cd47c') + box(0, 340, 166, 56, 0, '#fbecc8'),
);

export default pictures({
  ...{ chain, tally, scribble, photo, calendar, dishes, laundry },
  ...{ bag, sheet, bunting, phone, cloth, cake, tools, balloon, outdoors },

  eyes: icon(face(FATHER)),
  girl: icon(face({ ...DAUGHTER, mood: 'sleeping' })),
  cat: icon(snapshot(cat('猫', PAINTED_CAT))),
  mother: cutOut(4, -246, 200, posed(MOTHER)),
});
