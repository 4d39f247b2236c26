/*
 * Draws opera roles as head-and-shoulder figures on golden rays. Most share `costume` for the body
 * and `painted` for the face, then differ in headdress and props; 京剧 and 河南曲剧 paint faces of their
 * own. Order within an entry is depth: buns, streamers and wings at the back come before the face,
 * while caps, fringes and flowers come after it. The shared face has a fixed place around x = 50,
 * so headgear is fitted to its coordinates, and moving the face means moving what sits on it in
 * the entries that use it.
 */
import type { Colour } from '../colour';
import { glow } from '../paint';
import { box, disc, mirrored, oval, shape, stroke } from '../shapes';
import { berries, blossom, fan, jasmine, peony, stem } from './flora';
import {
  at,
  BROWN,
  dots,
  drop,
  emoji,
  eye,
  GOLD,
  type Icons,
  INK,
  JADE,
  PINK,
  parts,
  RED,
  ring,
  treasure,
  tuft,
  WHITE,
  WOOD,
  YELLOW,
} from './kit';
import { COBALT } from './vessels';

/**
 * Besides the wigs, this colours the beard and eye patches of 京剧 and the robe and hat of 河南曲剧. The
 * beard of the latter has a darker tone of its own, since it hangs over a robe in this colour.
 */
const HAIR = '#302c38';
/**
 * The powdered oval in `painted` spans y 29 to 75 and lies on a hair oval that spans 17 to 71. So
 * 12 units of hair show above the forehead, while the chin hangs clear and overlaps shoulders that
 * begin at y 70, which is why `costume` has to be drawn first.
 */
const POWDER = '#fff0e8';

/** Shoulders in a stage costume. */
const costume = (colour: Colour, collar = WHITE) =>
  parts([
    shape('M12 99Q14 74 40 70H60Q86 74 88 99Z', colour),
    stroke('M38 73L54 97M62 73L50 88', collar, 5),
  ]);

/** A face in stage paint: rouge round the eyes, long brows, a small mouth. */
const painted = parts(
  [oval(50, 44, 27, 27, HAIR)],
  [oval(50, 52, 21, 23, POWDER)],
  mirrored(
    50,
    oval(39, 53, 10, 11, glow('#f86888', '#f8688800')) +
      stroke('M33 43l12 3', INK, 1.6) +
      shape('M32 48Q42 47 46 53Q36 56 32 48Z', INK),
  ),
  oval(50, 66, 4, 2.6, RED),
);

/**
 * Six curls mirrored about x = 50 along the top of the face. The middle pair, 10 apart at radius
 * 5, just touch, and the others overlap. It must follow `painted`, or the powder would cover it;
 * as plain markup it gets no edge of its own.
 */
const fringe = dots('31 40 37 34 45 31 55 31 63 34 69 40', 5, HAIR);

/** Each kind of opera shows its best-known role. */
export const operas: Icons = {
  京剧: treasure(
    berries('14 30 26 14 50 8 74 14 86 30', 8, RED),
    [shape('M14 50C10 0 90 0 86 50Z', COBALT), dots('22 34 34 20 50 16 66 20 78 34', 3, WHITE)],
    [shape('M24 64H76L70 100H30Z', HAIR)],
    [oval(50, 52, 28, 29, '#e02828')],
    mirrored(
      50,
      shape('M47 54Q44 28 26 34Q20 58 47 54Z', WHITE) +
        shape('M46 53Q38 38 26 42Q28 58 46 53Z', HAIR) +
        disc(37, 49, 2.6, WHITE),
    ),
    shape('M30 70Q50 56 70 70L66 86H34Z', HAIR),
    oval(50, 71, 7, 3, WHITE),
    drop(50, 36, 4, GOLD),
  ),
  昆曲: treasure(
    costume(PINK),
    painted,
    fringe,
    berries('26 30 36 20 50 16 64 20 74 30', 5.5, '#68c8f0'),
    at(22, 46, 0.22, peony('#f06090')),
    [
      shape('M74 98L48 74Q76 50 102 76Z', YELLOW),
      stroke('M74 98L62 67M74 98L76 64M74 98L90 68', WOOD, 1.4),
    ],
  ),
  豫剧: treasure(
    mirrored(
      50,
      parts([shape('M30 80L0 40L22 44ZM24 90L-2 66L16 62Z', YELLOW)]) +
        stem('M44 20Q26 -10 4 18', WOOD, 3),
    ),
    costume(RED, GOLD),
    painted,
    [shape('M22 42Q22 12 50 12T78 42Q50 24 22 42Z', GOLD)],
    berries('50 14 32 24 68 24', 6, RED),
  ),
  评剧: treasure(
    costume('#38a868', YELLOW),
    [oval(50, 14, 14, 11, HAIR)],
    painted,
    at(26, 28, 0.36, blossom(RED)),
    at(72, 24, 0.24, blossom(YELLOW, RED)),
    disc(59, 65, 1.6, INK),
    [tuft(84, 74, 16, 16, RED, 8), ring(84, 74, 8, GOLD, 2)],
  ),
  越剧: treasure(
    mirrored(50, stem('M28 30Q14 50 18 76', '#a8d8f8', 5)),
    costume('#a8d8f8'),
    painted,
    [shape('M24 38L30 8H70L76 38Q50 28 24 38Z', '#a8d8f8'), box(44, 22, 12, 9, 3, JADE)],
    emoji('butterfly', 84, 48, 32, { hue: 120 }),
    emoji('butterfly', 14, 18, 28),
  ),
  黄梅戏: treasure(
    costume('#d83030'),
    stem('M22 28H78', HAIR, 3),
    [oval(11, 28, 12, 7, HAIR), oval(89, 28, 12, 7, HAIR)],
    painted,
    [box(36, 2, 28, 24, 9, HAIR)],
    [shape('M25 38Q24 16 50 16T75 38Z', HAIR), disc(50, 28, 4, JADE)],
    fan(72, 22, 22, 2, 40, GOLD),
    fan(28, 22, 22, 2, 40, GOLD),
    at(50, 89, 0.26, peony('#f85858')),
  ),
  吕剧: treasure(
    costume('#4068a8'),
    painted,
    [
      shape('M72 26L92 16L88 36ZM20 46Q16 12 50 12T80 46Q50 20 20 46Z', '#4068a8'),
      dots('30 30 40 21 52 19 64 23 72 32', 2.4, WHITE),
    ],
    stem('M6 82C6 56 40 56 40 82', WOOD, 3),
    berries('17 78 29 78', 6, WHITE),
    [shape('M3 80H43L37 99H9Z', WOOD), stroke('M7 87H39M9 93H37', BROWN, 1.5)],
  ),
  沪剧: treasure(
    [
      shape('M18 99Q20 78 42 76V68H58V76Q80 78 82 99Z', '#9058b8'),
      stroke('M42 78H58Q60 88 72 90', GOLD, 2.5),
    ],
    [tuft(50, 42, 35, 32, HAIR, 11)],
    painted,
    [shape('M26 44Q30 18 62 24Q50 30 46 38Q36 34 26 44Z', HAIR)],
    berries('27 66 73 66', 3.5, WHITE),
    at(74, 26, 0.28, jasmine),
    emoji('studio-microphone', 14, 80, 36),
  ),
  河南曲剧: treasure(
    costume(HAIR, GOLD),
    stem('M0 26H100', HAIR, 5),
    [oval(50, 50, 24, 24, '#584850')],
    [shape('M26 34Q26 4 50 4T74 34Z', HAIR), stroke('M28 32H72', GOLD, 3)],
    shape('M52 35a6 6 0 1 0 4 10a6 6 0 0 1 -4 -10Z', WHITE),
    mirrored(50, stroke('M30 42L42 49', WHITE, 3) + eye(39, 55, 3)),
    [shape('M32 64Q50 58 68 64L62 98H38Z', '#181820'), oval(50, 67, 5, 2, RED)],
  ),
};
