/** The living room that he has had turned into a ward, late in the evening. */
import { backdrop } from '../../../../../art/backdrops';
import { pictures } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { inked, rod, scatter, shadow, slab, spot } from '../../../../../art/map';
import { moved } from '../../../../../art/people/part';
import { box, disc, faint, label, oval, repeat, stroke } from '../../../../../art/shapes';

const [WOOD, STEEL, RED, GOLD] = ['#b8804c', '#b4c0d0', '#c8383c', '#ffe08c'];
const [BONE, MUD] = ['#e4f4ff', '#8c6444'];

/** A leg on the X-ray. */
const bones = (x: number) =>
  stroke(`M${x} 238l6 46M${x + 6} 302l-4 42l22 6`, BONE, 9) +
  disc(x - 4, 234, 7, BONE) +
  disc(x + 5, 233, 7, BONE) +
  disc(x + 7, 293, 8, BONE);

/** A leaning pile of dirty bowls that stands on (x, y). */
const dishes = (x: number, y: number, count: number, lean: number) =>
  repeat(count, (i) => {
    const [left, top] = [x - 36 + lean * i * i * 0.2 + scatter(i, x) * 8, y - 20 - i * 17];
    return (
      inked(`M${left} ${top}h70q-6 20-22 20h-26q-16 0-22-20Z`, i % 3 === 1 ? '#a8d0f0' : '#fff') +
      stroke(`M${left + 12 + scatter(i, 5) * 40} ${top + 3}v7`, '#c87838', 6)
    );
  });

const pennant = (x: number, y: number, words: string) =>
  inked(`M${x - 40} ${y}h80v190l-40 34l-40-34Z`, RED) +
  rod(`M${x - 48} ${y}h96`, GOLD, 6) +
  [...words].map((letter, i) => label(letter, x, y + 48 + i * 44, 40, GOLD)).join('');

const wall = [
  box(0, 0, 1000, 750, 0, '#6878ac') +
    box(0, 570, 1000, 180, 0, '#4c5c8c') +
    box(0, 562, 1000, 12, 0, '#dce4f4'),
  faint(0.14, oval(500, 420, 290, 290, '#fff0c0'), oval(500, 420, 220, 240, '#fff0c0')),
  pennant(66, 300, '坐享其成') + pennant(940, 300, '稳如泰山'),
  slab(146, 236, 168, 66, '#fff', 10) + label('病人静养', 230, 281, 35, RED),
  slab(362, 204, 276, 176, '#dce4f4', 10) + box(372, 214, 256, 156, 4, '#1c3c5c'),
  bones(408) + bones(452),
  label('X光片', 556, 256, 30, '#88c0e8'),
  moved(
    'rotate(-10 556 316)',
    slab(496, 276, 120, 80, '#fff3da', 8),
    label('啥病', 556, 311, 31, RED),
    label('没有', 556, 345, 31, RED),
  ),
  // Through the hatch: the washing-up that has waited as long as he has sat.
  slab(352, 404, 296, 232, '#fff3da', 6) + box(364, 416, 272, 220, 0, '#f8cc78'),
  stroke(
    repeat(5, (i) => `M${408 + i * 46} 416v220M364 ${452 + i * 44}h272`),
    '#e8b45c',
    2,
  ),
  dishes(408, 632, 9, 1) + dishes(592, 632, 10, -1) + dishes(498, 632, 12, 0.3),
  slab(340, 628, 320, 18, WOOD, 4),
  slab(366, 646, 268, 48, '#fff3da', 3) + label('腿好了就洗碗', 500, 682, 32, RED),
  // The medicine cabinet, a shelf and his desk.
  slab(680, 226, 190, 140, '#fff', 8) + box(690, 236, 170, 120, 3, '#c4d8e4'),
  spot(775, 220, 20, '#58b078') + stroke('M765 220h20M775 210v20', '#fff', 7),
  slab(698, 300, 34, 56, '#c87838', 6) +
    slab(702, 290, 26, 12, '#fff') +
    box(699, 318, 32, 20, 0, '#fff'),
  slab(738, 320, 28, 36, '#fff', 5) + slab(738, 312, 28, 10, '#58b078'),
  rod('M694 506v20l20-20M856 506v20l-20-20', WOOD, 5) + slab(672, 492, 206, 15, WOOD, 3),
  stroke('M826 492q44 30 56 54', '#fff', 3) + slab(872, 532, 26, 26, '#fff', 5),
].join('');

const floor = [
  box(0, 742, 1000, 592, 0, '#c0d8cc') + box(0, 730, 1000, 14, 0, '#dce4f4'),
  stroke(
    `M0 812H1000M0 916H1000M0 1060H1000M0 1250H1000${repeat(9, (i) => `M${i * 125} 746L${500 + (i - 4) * 220} 1334`)}`,
    '#a8c4b8',
    3,
  ),
  faint(0.4, oval(540, 1130, 400, 170, '#fff6d8')),
  shadow(776, 790, 120, 12) +
    rod('M684 690v98M868 690v98', WOOD, 12) +
    slab(664, 672, 224, 22, '#d8a068', 4),
  // Last night's football: the ball, and muddy prints from the door to his chair.
  thingAt('soccer-ball', 706, 722, 64),
  repeat(6, (i) =>
    moved(
      `translate(${200 + i * 22 + (i % 2) * 40} ${774 + i * 32 - (i % 2) * 8}) rotate(36)`,
      oval(8, 0, 17, 10, MUD) + oval(-18, 0, 7, 8, MUD),
    ),
  ),
  // The bars that he should practise on are good for drying socks.
  rod('M896 1080V880M1010 1130V910M880 874L1030 914', STEEL, 10),
  inked('M920 880l22 6v62l14 14l-12 16l-24-20ZM962 890l22 6v62l14 14l-12 16l-24-20Z', '#f4c454'),
  shadow(56, 1010, 60, 10) + slab(6, 920, 100, 88, '#dca564') + label('慰问品', 56, 974, 28, RED),
  // His drip is milk tea. The same stand holds his phone.
  shadow(614, 1040, 54, 9) +
    rod('M614 1020V730q0-18-40-14M614 1020l-38 18M614 1020l38 18', STEEL, 6),
  stroke('M572 800q-4 200-70 300', '#c89868', 4),
  inked('M548 730h48l-7 70h-34Z', '#e4bc8c') + slab(544, 722, 56, 10, '#fff', 4),
  repeat(5, (i) => disc(561 + i * 5.5, 790 - (i % 2) * 10, 4, '#54342c')),
  // The trolley.
  shadow(216, 1236, 108, 12) + rod('M132 1040V1216M302 1040V1216', STEEL, 8),
  spot(132, 1226, 12, '#4a4858') + spot(302, 1226, 12, '#4a4858'),
  inked('M134 1176H300L310 1204H124Z', '#f4f8fc') + slab(124, 1204, 186, 9, STEEL),
  inked('M134 1022H300L310 1056H124Z', '#f4f8fc') + slab(124, 1056, 186, 10, STEEL),
].join('');

export default pictures({ room: backdrop(wall, floor) });
