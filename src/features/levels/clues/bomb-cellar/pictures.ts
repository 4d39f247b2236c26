/*
 * Draws the things of both rooms from path strings, each in its own small frame. Parts that appear
 * more than once are built first, as constants or small functions, and then shared: the coils are
 * both the ropes on the groom and the rope icon, the bomb is drawn whole and defused, and the
 * pliers lie on the ground or sit in a hand. Later strokes cover earlier ones, so the order inside
 * each drawing matters.
 */
import { centred, combine, pictures } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { chest, moved, round, slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

/**
 * Four turns, 16 apart, starting at y = -76, -60, -44 and -28. The wide dark stroke goes first and
 * the narrower light one on top, which leaves a dark edge of 2.5 on either side. These heights
 * suit the chest, so the icon moves the coils down by 48 to centre them.
 */
const coils = repeat(4, (i) => {
  const turn = `M-44 ${-76 + i * 16}Q0 ${-62 + i * 16} 44 ${-78 + i * 16}`;
  return stroke(turn, '#8c6034', 15) + stroke(turn, '#ecc484', 10);
});
/**
 * Eight links from x = -91 to 91, so the chain is centred before it is turned. Heights alternate
 * between 11 and 5, like links seen from the front and from the edge, and a step of 26 is less
 * than a link's width of 34, so neighbours overlap by 8.
 */
const links = (turn: number) =>
  moved(
    `rotate(${turn})`,
    repeat(8, (i) => {
      const link = round(-91 + i * 26, 0, 17, i % 2 ? 5 : 11);
      return stroke(link, '#303840', 10) + stroke(link, '#e0e8ec', 5);
    }),
  );
/**
 * Only the wire differs between the two bombs. Both paths start from the same two points on the
 * sticks, (-36, -8) and (36, -8), so swapping the pictures seems to part the wire and nothing else
 * moves.
 */
const bomb = (redWire: string) =>
  centred(
    140,
    130,
    stroke(redWire, '#fff', 14) + stroke(redWire, '#f8302c', 9),
    repeat(3, (i) => solid(slab(-62, -8 + i * 24, 124, 24), '#e8643c', 4)),
    box(-46, -8, 12, 72, 0, '#3c3438') + box(34, -8, 12, 72, 0, '#3c3438'),
    solid(round(0, 26, 29), '#fff3da', 3) + stroke('M0 8V26L13 34', '#3c3438', 5),
  );
const pliers =
  stroke('M-56-26Q-20-28 8 0M-56 26Q-20 28 8 0', '#4cc070', 15) +
  solid('M0-14Q36-34 60-12L22-2L60 10Q36 34 0 14Z', '#d0d8e0', 3) +
  disc(10, 0, 6, '#586470');
/**
 * Twelve spikes, 30 degrees apart, close the full circle. Each is two thirds of its reach wide at
 * the base, so the bases overlap and fill the middle.
 */
const star = (reach: number, colour: string) =>
  repeat(12, (i) =>
    moved(`rotate(${i * 30})`, shape(`M${-reach / 3} 0L0 ${-reach}L${reach / 3} 0Z`, colour)),
  );

export default pictures({
  display: centred(
    220,
    104,
    solid(slab(-106, -48, 212, 96), '#8494a0'),
    box(-94, -37, 188, 74, 8, '#201820'),
  ),
  ropes: chest(coils),
  rope: centred(110, 90, moved('translate(0 48)', coils)),
  chain: centred(
    210,
    150,
    links(26) + links(-26),
    stroke('M-14 20V4a14 14 0 0 1 28-4', '#e0e8ec', 7) + solid(slab(-26, 18, 52, 44), '#ffc83c'),
    disc(0, 38, 7, '#5c4030'),
  ),
  petrol: combine(
    190,
    200,
    shape('M4 176q20-26 90-20t92 20q-20 26-96 22T4 176Z', '#c8a83c') +
      oval(44, 180, 24, 5, '#f8e8a0'),
    solid('M62 20H172V168Q117 186 62 168Z', '#e0483c', 10) +
      solid(round(117, 20, 55, 14), '#f47c68', 0),
    stroke('M62 56q55 16 110 0M62 134q55 16 110 0', '#9c2c28', 5) +
      label('汽油', 117, 116, 42, '#fff3c8'),
    stroke('M64 124Q36 128 34 170', '#e8c84c', 9),
  ),
  pipe: combine(
    390,
    130,
    solid('M2 84H330V2H366V120H2Z', '#a8b4bc', 6),
    repeat(3, (i) => solid(slab(2 + i * 140, 76, 20, 52), '#7c8894', 3)),
    stroke(`${round(220, 66, 24)}M196 66h48M220 42v48`, '#e0483c', 8),
  ),
  knife: thing('kitchen-knife', { size: 96 }),
  hammer: thing('hammer', { size: 96 }),
  lighter: centred(
    96,
    96,
    item('fire', 0, -28, 40),
    solid(slab(-17, -10, 34, 16), '#c8d0d8', 3) + solid(slab(-19, 4, 38, 42), '#4cb4e8', 5),
  ),
  bomb: bomb('M-36-8Q-40-58 0-56T36-8'),
  defused: bomb('M-36-8Q-56-30-52-54M36-8Q56-30 48-54'),
  plate: combine(
    220,
    90,
    solid(
      'M2 50H218V84H2Z',
      '#ffc83c',
      0,
      repeat(6, (i) => shape(`M${i * 40} 84l20-34h20l-20 34Z`, '#3c3438')),
    ),
    solid('M26 4H194L218 50H2Z', '#a8b4bc', 0) + disc(190, 36, 8, '#f8302c'),
  ),
  phone: centred(
    130,
    110,
    moved(
      'rotate(-64)',
      solid(slab(-30, -54, 60, 108), '#3c3844', 3) + box(-24, -46, 48, 88, 4, '#bce8fc'),
      stroke('M-14-30h28M-14-12h28M-14 6h16', '#4c78a8', 6),
    ),
  ),
  pliers: centred(130, 100, pliers),
  heldPliers: centred(130, 70, moved('scale(0.6) translate(36 0)', pliers)),
  blast: {
    ...centred(
      400,
      400,
      star(198, '#f8602c'),
      star(140, '#ffc83c'),
      label('轰', 0, 36, 100, '#b82c20'),
    ),
    scale: 0.8,
  },
});
