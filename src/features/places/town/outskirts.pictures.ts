/*
 * Draws the places across the river and on its bank as layered vector pictures. Parts are painted
 * in the order given to combine, so whatever stands in front must come later. The fishery and the
 * depot are each built twice from one function, whose flag changes colours and extras but not the
 * canvas size, so either state fits the same spot. An empty string fills the slot of a part that
 * one state lacks.
 */
import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { drift, snowCap, snowyRoof } from '../../../../art/farmyard';
import {
  at,
  bunting,
  crate,
  inked,
  lantern,
  pine,
  rod,
  shadow,
  slab,
  spot,
  sweptRoof,
  wall,
} from '../../../../art/map';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../art/shapes';

/**
 * Shared by the mountain cabin's wall and the fishery's net frame and bunting pole, so a new shade
 * changes both places.
 */
const WOOD = '#b97c48';
const ICE = '#a9e2fa';

/**
 * The far peak comes first, then the near one, then the trees, the cabin and the deer. The snow
 * repeats the summit points of the rock below it, (160, 44) on the far peak and (84, 8) on the
 * near one, so moving a peak means moving its snow and shading too.
 */
const mountain = () =>
  combine(
    220,
    176,
    inked('M96 160L160 44l14 10l44 106Z', '#8fa6cc'),
    inked('M160 44l14 10l13 32l-12-7l-8 10l-9-12l-20 7Z', '#fff'),
    inked('M2 162L44 78l10 6L84 8l20 8l12-6l58 152Z', '#7890c0'),
    shape('M104 18l11-6l57 148h-52l8-48l-16-20Z', '#6278a8'),
    inked('M84 8l20 8l12-6l22 58l-15-10l-9 16l-13-20l-14 18l-9-16l-18 12Z', '#fff'),
    shape('M104 18l11-6l20 52l-12-8l-9 15l-9-16Z', '#d6e4f6'),
    pine(18, 166, 0.95, true) + pine(44, 150, 0.8, true) + pine(200, 168, 1, true),
    pine(176, 150, 0.75, true),
    shadow(88, 168, 52, 7),
    wall(56, 130, 62, 38, WOOD) + stroke('M57 143h60M57 151h60M57 159h60', '#8a5634', 1.5),
    inked('M48 134L87 102l39 32l-6 5L87 114L54 139Z', '#fff') +
      shape('M87 116l23 17H64Z', '#9a6238'),
    slab(78, 144, 17, 24, '#ffd873'),
    place(thing('deer', { size: 54 }), 126, 116),
  );

/**
 * The foot stays at y 142 whatever `top` is, because the height is 142 - top. The ice lines are 14
 * apart and their number follows the height: top 72 gives floor(68 / 14) = 4 lines, top 48 gives
 * 6. The spire rises 1.05 times the width, so the middle tower, with top 48 and width 42, ends at
 * y 3.9, just inside the picture. The window keeps its size and needs room down to top + 26.
 */
const iceTower = (x: number, top: number, w: number, tip: string) =>
  slab(x, top, w, 142 - top, ICE) +
  box(x + w - 8, top + 1, 7, 140 - top, 0, '#7cc4ee') +
  stroke(
    repeat(Math.floor((140 - top) / 14), (i) => `M${x + 2} ${top + 14 + i * 14}h${w - 4}`),
    '#e4f7ff',
    1.4,
  ) +
  inked(`M${x - 4} ${top}L${x + w / 2} ${top - w * 1.05}L${x + w + 4} ${top}Z`, tip) +
  drift(
    `M${x + w / 2} ${top - w * 1.05}l${w * 0.22} ${w * 0.4}q${w * -0.11} 5 ${w * -0.22} 0t${w * -0.22} 0Z`,
  ) +
  inked(`M${x + w / 2 - 5} ${top + 26}v-11a5 5 0 0 1 10 0v11Z`, '#fff3b0');

/**
 * The wall starts at x 40 and its six battlements of 19 units bring it to x 154. Both ends are
 * hidden behind the side towers, which therefore come after it. The door is centred on x 97, the
 * middle of the central tower, and must follow that tower. The curling stone comes after its
 * target rings so that it rests on them.
 */
const icePalace = () =>
  combine(
    196,
    170,
    inked('M4 150a94 20 0 0 1 188 0a94 18 0 0 1-188 0Z', '#d4f3ff'),
    inked(`M40 142V90${repeat(6, () => 'h10v8h9v-8')}V142Z`, '#8fd4f5'),
    iceTower(18, 72, 32, '#f59ad0') + iceTower(144, 72, 32, '#9a8cf5'),
    iceTower(76, 48, 42, '#4aa8f0'),
    inked('M83 142v-26a14 14 0 0 1 28 0v26Z', '#3c78c8'),
    place(thing('snowflake', { size: 20, tint: '#fff' }), 87, 110),
    oval(146, 155, 24, 8, '#f0584a') +
      oval(146, 155, 15, 5, '#fff') +
      oval(146, 155, 7, 2.4, '#4a86e8'),
    place(thing('curling-stone', { size: 32 }), 134, 126),
    place(thing('snowman-without-snow', { size: 50 }), 6, 112),
  );

/**
 * `x` is the middle of an upturned cup, 12 wide at the top and 18 at the rim. The rim is at y 112,
 * one unit below the table's upper edge, so the cups must be painted after the table.
 */
const cup = (x: number) =>
  inked(`M${x - 9} 112l3-17h12l3 17Z`, '#ffd04a') + box(x - 7, 105, 14, 3, 0, '#e0483a');

/**
 * Everything mirrors around x 75, half the width: the pillars cover 24 to 33 and 117 to 126, and
 * the lanterns hang at 13 and 137. A change on one side needs its counterpart on the other, at 150
 * minus x.
 */
const luckyPavilion = () =>
  combine(
    150,
    140,
    shadow(75, 132, 68, 8),
    slab(14, 122, 122, 12, '#d8cfc6', 3),
    slab(30, 54, 90, 68, '#8a2c3c'),
    spot(75, 76, 15, '#ffd04a') + label('运', 75, 83, 20, '#b02c24'),
    slab(24, 52, 9, 71, '#e0483a') + slab(117, 52, 9, 71, '#e0483a'),
    slab(38, 111, 74, 12, '#3c9468'),
    cup(52) + cup(75) + cup(98),
    sweptRoof(2, 54, 146, 34, '#f5b83c'),
    snowCap(37, 13, 76, 11) + spot(75, 12, 7, '#f0483a'),
    lantern(13, 68) + lantern(137, 68),
  );

/** A hut on stilts with its pier; once it is the player's, it is new and the baskets are full. */
const fishery = (isOwned: boolean) =>
  combine(
    204,
    150,
    repeat(6, (i) => oval(16 + i * 34, 144, 13, 5, '#e4f5fd')),
    rod(
      repeat(6, (i) => `M${16 + i * 34} 124v20`),
      '#8a5634',
      6,
    ),
    slab(6, 114, 192, 14, '#d8a468', 3),
    stroke(
      repeat(11, (i) => `M${22 + i * 16} 116v10`),
      '#b07c48',
      1.5,
    ),
    wall(92, 62, 96, 54, isOwned ? '#fff3da' : '#c89a68'),
    isOwned ? '' : stroke('M93 80h94M93 92h94M93 104h94', '#a87848', 1.5),
    slab(104, 80, 22, 36, isOwned ? '#e0483a' : '#7a5238'),
    spot(158, 92, 13, '#fff') + spot(158, 92, 7, '#aee3f5'),
    stroke('M158 81v3M158 100v3M147 92h3M166 92h3', '#f0483a', 5),
    snowyRoof(80, 64, 120, 30, isOwned ? '#3c8ed8' : '#d8b45c'),
    place(
      thing('fish', { size: isOwned ? 58 : 44, ...(isOwned && { tint: '#ffa42c' }) }),
      114,
      isOwned ? -6 : 4,
    ),
    rod('M14 114V58M66 114V58M10 62H70', WOOD, 3),
    stroke(
      repeat(6, (i) => `M${19 + i * 8.5} 64v34`) + repeat(4, (i) => `M17 ${71 + i * 9}h46`),
      '#fff',
      1.2,
    ),
    isOwned
      ? repeat(3, (i) => place(thing('fish', { size: 30, turn: 80 }), 12 + i * 16, 62)) +
          bunting(14, 50, 78) +
          rod('M14 58V48', WOOD, 3)
      : '',
    inked('M68 98h24l-3 18H71Z', '#e0b060') + stroke('M70 104h20M71 110h18', '#b07c48', 1.3),
  );

/**
 * Drawn from its own corner and then moved to (112, 96), so the body's right edge at 78 lands at x
 * 190 of the depot's 196. The wheels come last because they overlap the lower edge of the body.
 */
const van = (colour: string) =>
  at(
    112,
    96,
    1,
    shadow(40, 42, 42, 5),
    inked('M2 4q0-4 4-4H54q6 0 9 5l8 13q7 1 7 7v11H2Z', colour),
    drift('M3 5q1-6 6-6H53q6 0 9 6q-7 4-13 0t-15 0t-15 0t-16 0Z') +
      inked('M52 8h7l6 10H52Z', '#d8f3ff'),
    crate(14, 8, 22, '#fff3da'),
    repeat(2, (i) => spot(19 + i * 42, 36, 8, '#4c4658') + disc(19 + i * 42, 36, 3, '#fff')),
  );

/**
 * Ownership swaps the bird on the sign for a package, adds a crate and bunting, and removes the
 * pine.
 */
const depot = (isOwned: boolean) => {
  // The roof and the van share this colour, so they change together.
  const colour = isOwned ? '#e8503c' : '#48a8a0';
  // The crates follow the dark doorway they stand in, and the van follows the wall because it
  // covers the wall's right end.
  return combine(
    196,
    146,
    shadow(92, 134, 90, 10),
    wall(14, 52, 150, 82, isOwned ? '#fff3da' : '#dcd8c8'),
    inked('M6 56Q89 10 172 56v7H6Z', colour),
    drift('M28 45Q89 20 150 45q-8 6-18 0t-20 0t-23 0t-22 0t-20 0t-19 0Z'),
    slab(28, 76, 70, 58, '#5a4650'),
    slab(28, 76, 70, 18, '#c4ccd4') + stroke('M30 82h66M30 88h66', '#9aa4b0', 1.4),
    crate(44, 116, 22) + crate(68, 113, 26) + crate(56, 98, 21, '#e8bc80'),
    slab(112, 72, 38, 18, '#aee3f5'),
    spot(89, 30, 25, isOwned ? '#ffd04a' : '#fff'),
    place(thing(isOwned ? 'package' : 'bird', { size: 36 }), 71, 12),
    crate(2, 118, 26) + (isOwned ? crate(5, 100, 22) + bunting(14, 64, 150, 4) : ''),
    van(colour),
    isOwned ? '' : pine(180, 104, 0.8, true),
  );
};

/** The places beyond the river and on its bank. */
export default pictures({
  mountain: mountain(),
  icePalace: icePalace(),
  luckyPavilion: luckyPavilion(),
  fishery: fishery(false),
  ownFishery: fishery(true),
  depot: depot(false),
  ownDepot: depot(true),
});
