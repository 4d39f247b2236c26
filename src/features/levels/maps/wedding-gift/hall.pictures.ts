/*
 * Paints the wedding hall as one backdrop, with a carpet, a flower arch, drapes, a banner and the
 * notices on the wall. Each group is a constant of joined shapes in room coordinates, and the
 * order in which they are joined is the order of painting. The balls of the arch and the confetti
 * are computed from their index.
 */
import { room } from '../../../../../art/backdrops';
import { pictures } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import {
  at,
  bunting,
  inked,
  lantern,
  rod,
  scatter,
  shadow,
  slab,
  spot,
} from '../../../../../art/map';
import { note } from '../../../../../art/notices';
import { label, mirrored, oval, repeat, stroke } from '../../../../../art/shapes';
import { GOLD, RED } from './colours';

/**
 * Drawn once for the left half and mirrored about x = 500, the middle of the hall.
 */
const drapes = mirrored(
  500,
  inked('M0 0H250Q240 330 150 470Q180 560 176 640H0Z', '#b82c3c') +
    stroke('M190 0Q190 300 130 460M120 0Q130 300 100 460M130 490V630', '#98202e', 6) +
    rod('M90 478L156 468', GOLD, 10) +
    lantern(186, 350, 4.4),
);
const arch =
  repeat(15, (i) => {
    // Dividing by 14, not 15, makes the last ball land exactly on the far foot: i = 0 gives (340,
    // 610), i = 7 the top at (500, 330) and i = 14 gives (660, 610).
    const turn = (i / 14) * Math.PI;
    const colour = ['#f890a8', '#fff', '#f8c860'][i % 3] as string;
    const [x, y] = [500 - Math.cos(turn) * 160, 610 - Math.sin(turn) * 280];
    return spot(x, y, 31, colour) + oval(x - 10, y - 11, 8, 6, '#ffffff90');
  }) + label('囍', 500, 446, 84, RED);
const banner =
  slab(220, 186, 560, 104, RED, 6) +
  stroke('M230 196H770V280H230Z', GOLD, 3) +
  [...'庆祝离婚大典'].map((letter, i) => label(letter, 285 + i * 86, 262, 66, GOLD)).join('');
/**
 * The ring's arc ends 0.1 beside its start, because an SVG arc with equal ends is not drawn at
 * all.
 */
const ringLight =
  shadow(810, 752, 56, 10) +
  rod('M810 560V700l-40 50M810 700l40 50', '#586070', 7) +
  rod('M810 440a62 62 0 1 0 .1 0', '#fffce8', 16) +
  stroke('M786 462h48v80h-48Z', '#58607080', 4) +
  slab(764, 590, 92, 42, '#e8487c', 10) +
  label('直播', 810, 622, 30, '#fff');

/**
 * The second argument of scatter() differs for x and y; with the same one the pieces would line up
 * on a slanting line.
 */
const confetti = repeat(70, (i) => {
  const colour = ['#f890a8', GOLD, '#fff', '#88d0f0'][i % 4] as string;
  return oval(scatter(i, 1) * 1000, 660 + scatter(i, 2) * 420, 7, 4, colour);
});
const notes =
  note(280, 306, -5, '随礼榜', '二舅八千', '三姨八千', '老同学？') +
  note(722, 306, 4, '温馨提示', '可以刷卡', '可以分期', '不许装病');
const presents =
  shadow(60, 1010, 60, 10) +
  thingAt('wrapped-gift', 4, 910, 104) +
  shadow(940, 1080, 56, 10) +
  thingAt('birthday-cake', 886, 976, 108);

export default pictures({
  hall: room(
    { wall: '#fbe0c8', paper: 'damask', floor: '#d8a878', boards: 'planks', line: 640 },
    inked('M400 642H620L860 1334H200Z', '#d8585c'),
    stroke('M412 646L226 1334M608 646L836 1334', GOLD, 5),
    confetti + presents + at(220, 128, 2, bunting(0, 0, 280)),
    arch + drapes + banner + notes + at(-14, 0, 1, ringLight),
  ),
});
