/*
 * Draws the five round badges of the props as SVG shapes. `badge` lays a gold-rimmed disc in the
 * given colour and puts the sign on top of it. The signs are built from small character tiles,
 * rods with arrow tips, and slabs, all placed around the centre of the badge.
 */
import { centred, pictures } from '../../../../art/drawing';
import { GOLD } from '../../../../art/furniture/gold';
import { inked, rod, slab, spot } from '../../../../art/map';
import { moved } from '../../../../art/people/part';
import { disc, label, oval, repeat, stroke } from '../../../../art/shapes';

const badge = (colour: string, ...sign: string[]) => ({
  ...centred(
    104,
    104,
    spot(0, 2, 49, '#ab7425'),
    spot(0, -2, 48, GOLD),
    disc(0, -2, 42, colour),
    ...sign,
  ),
  // The popup shows it at twice the size.
  scale: 3,
});

/**
 * The green slab reaches 5 units below the pale one, which shows as the tile's thickness.
 */
const tile = (zi: string, x: number, y: number, turn = 0) =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    slab(-14, -14, 28, 33, '#3f9c7c', 5) + slab(-14, -17, 28, 31, '#fffaea', 5),
    label(zi, 0, 6, 20, '#3a2418'),
  );

/**
 * Points right at a turn of 0, so -90 points up and 180 left.
 */
const tip = (x: number, y: number, turn: number) =>
  moved(`translate(${x} ${y}) rotate(${turn})`, inked('M-2-11L14 0L-2 11Z', '#fff'));

/**
 * The five rays of `eye` turn by i * 28 - 56, which fans them from -56 to 56 degrees.
 */
export default pictures({
  shuffle: badge(
    '#3f8fd0',
    tile('风', -14, 0, -16) + tile('月', 14, -2, 14),
    rod('M-24-26Q-4-40 16-31', '#fff', 5) + tip(17, -31, 25),
    rod('M24 23Q4 37-16 28', '#fff', 5) + tip(-17, 28, 205),
  ),
  undo: badge(
    '#3fa878',
    tile('回', -12, 12, -8),
    rod('M14 20C40 10 32-24-8-21', '#fff', 8),
    tip(-10, -21, 180),
  ),
  move: badge(
    '#8a66c8',
    tile('山', -15, 14) + tile('水', 15, 14),
    rod('M0-8V-22', '#fff', 8) + tip(0, -24, -90),
  ),
  hint: badge(
    '#e8862c',
    slab(-26, -26, 52, 48, '#fffaea', 2) + label('诗', 0, 10, 32, '#a8322c'),
    slab(-32, -31, 9, 58, '#8a4a2c', 4) + slab(23, -31, 9, 58, '#8a4a2c', 4),
  ),
  eye: badge(
    '#c8382f',
    repeat(5, (i) => moved(`rotate(${i * 28 - 56})`, stroke('M0-26V-37', '#ffe45c', 5))),
    inked('M-35 4Q0-34 35 4Q0 36-35 4Z', '#fffaea'),
    spot(0, 2, 16, '#ffc42c') + oval(0, 2, 6, 11, '#4a1c14') + disc(-6, -5, 4, '#fff'),
  ),
});
