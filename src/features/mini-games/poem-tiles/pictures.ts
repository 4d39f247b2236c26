/*
 * Draws the pictures of the desk, the tiles and the scroll from simple shapes. The small helpers
 * keep repeated parts alike, and the table at the end turns the drawings into the pictures that
 * the screens import by key. Positions in the centred drawings count from the middle, those in the
 * combined ones from a corner.
 */
import { centred, combine, pictures } from '../../../../art/drawing';
import { GOLD, GOLD_LIGHT } from '../../../../art/furniture/gold';
import { slab } from '../../../../art/map';
import { box, disc, label, repeat, shape, stroke } from '../../../../art/shapes';
import { sliced } from '../../../../art/ui';

const ROSEWOOD = '#5a2c22';

/** A tile of 76 by 90 units: its shadow, its thick edge, its face. */
const tile = (edge: string, face: string, line: string) =>
  centred(
    88,
    104,
    box(-36, -39, 77, 90, 12, '#2a140a38'),
    slab(-37, -40, 74, 84, edge, 11),
    slab(-37, -44, 74, 78, face, 11),
    stroke('M-29-26v-10h10M29-26v-10h-10M-29 16v10h10M29 16v10h-10', line, 2),
  );

/**
 * Here x is the middle of the roller. In the scroll, 380 wide, the two sleeves reach from 2 to 22
 * and from 358 to 378, and so cover both ends of the sheet, which runs from 10 to 370.
 */
const roller = (x: number) =>
  slab(x - 6, 2, 12, 246, GOLD, 6) + slab(x - 10, 14, 20, 222, '#f3dfb2', 5);

/**
 * The three tile faces, the cover and the mark share a frame of 88 by 104. Block swaps the faces
 * on one node and lays the other two over it, so a frame of another size would shift them against
 * each other.
 */
export default pictures({
  tile: tile('#3f9c7c', '#fffaea', '#e2c48c'),
  parkedTile: tile('#d89a3c', '#fffaea', '#e2c48c'),
  /** Takes the colour of its group. */
  trayTile: tile('#bcbcbc', '#ffffff', '#dedede'),
  cover: centred(88, 104, box(-38, -45, 76, 90, 12, '#2c1c148c')),
  mark: centred(
    88,
    104,
    box(-35, -42, 70, 84, 10, '#ffd83c58'),
    stroke('M-26-42h52q9 0 9 9v66q0 9-9 9h-52q-9 0-9-9v-66q0-9 9-9Z', '#ff5a24', 6),
  ),
  tray: centred(
    604,
    108,
    box(-298, -44, 598, 96, 16, '#1c0c0850'),
    slab(-299, -50, 598, 96, '#a8322c', 16),
    stroke('M-284-44H284M-284 40H284', GOLD, 2.5),
  ),
  slot: centred(56, 72, box(-27, -34, 54, 68, 8, '#5c1a1a'), box(-27, -28, 54, 62, 8, '#fff3da')),
  tempArea: centred(
    350,
    108,
    slab(-173, -51, 346, 102, ROSEWOOD, 14),
    repeat(4, (i) => box(-157 + i * 80, -43, 74, 86, 10, '#47211b')),
    repeat(4, (i) => label('暂存诗牌'[i] as string, -120 + i * 80, 12, 34, '#86503c')),
  ),
  scroll: combine(
    380,
    250,
    slab(10, 20, 360, 210, '#d9b56e', 2),
    box(22, 27, 336, 196, 2, '#27485c'),
    roller(12) + roller(368),
  ),
  /** Behind a line that has been found. */
  paper: combine(160, 36, box(0, 1, 160, 34, 4, '#f6e8c4')),
  plaque: sliced(
    combine(80, 56, slab(1, 1, 78, 54, GOLD, 8), box(6, 6, 68, 44, 5, '#3c1c1c')),
    14,
    14,
    14,
    14,
  ),
  count: centred(44, 44, disc(0, 0, 21, '#fff'), disc(0, 0, 18, '#dc4a3f')),
  /** A broad stroke of the brush. */
  brushStroke: centred(
    640,
    190,
    shape(
      'M-300-52Q-120-92 130-76L296-84L250-58L314-46L262-24L306 4L256 20L290 52L210 54Q-40 92-270 70Q-326 20-300-52Z',
      '#a8221e',
    ),
    stroke('M-270-46Q-60-78 190-62M-240 56Q-20 72 180 42', GOLD_LIGHT, 3),
  ),
});
