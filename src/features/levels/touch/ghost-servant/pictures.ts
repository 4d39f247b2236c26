/*
 * Draws the loose things of the room, which the scene and the contract look up by key. Pictures
 * made with `centred` are drawn around their middle, so their coordinates run to both sides of
 * zero; those made with `combine` are measured from the top left corner. Three small helpers draw
 * what comes in more than one variant: dolls, scrolls and cups. In all of them the order of the
 * arguments is the order of painting, from back to front.
 */
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { GOLD } from '../../../../../art/furniture/gold';
import { at, inked, rod, slab, spot } from '../../../../../art/map';
import { portrait } from '../../../../../art/people/still';
import { disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import type { Colour } from '../../../../people/colour';
import type { Look } from '../../../../people/look';
import { officialHat, robe } from '../../../../people/wardrobe/ancient';
import { coiledHair, fullBeard } from '../../../../people/wardrobe/hair';
import { INK, LACQUER, PAPER } from './colours';

/**
 * The two dolls differ in the colour of limbs and body alone. The limbs come first so that the
 * body covers where they join it, and the hair follows the face so that the fringe lies on the
 * brow. Eyes and cheeks come last, or the face would hide them.
 */
const doll = (colour: Colour) =>
  centred(
    84,
    130,
    rod('M-14 0L-32 20M14 0L32 20', colour, 11),
    inked('M-18-10H18L30 60H-30Z', colour) + stroke('M-12-4L6 14L14-4M-22 24H22', PAPER, 4),
    spot(-26, -48, 12, '#2c2428') + spot(26, -48, 12, '#2c2428'),
    spot(0, -30, 28, '#fff8f0'),
    shape('M-28-36Q-24-60 0-59Q24-60 28-36L14-44H-14Z', '#2c2428') + oval(0, -15, 5, 3, '#c8202c'),
    disc(-10, -34, 3, INK) +
      disc(10, -34, 3, INK) +
      disc(-17, -22, 7, '#f8788c') +
      disc(17, -22, 7, '#f8788c'),
  );

/**
 * The portrait is as wide as the paper, 108, and starts at the same x of 6. The rods at y 8 and
 * 182 lie on the two ends of the paper and cover its edges. `more` is painted last, so a caption
 * at y 168 stays readable over the robe.
 */
const scroll = (look: Look, ...more: string[]) =>
  combine(
    120,
    190,
    slab(6, 8, 108, 174, PAPER),
    place(portrait(look), 6, 16, { width: 108 }),
    rod('M4 8H116M4 182H116', LACQUER, 7),
    ...more,
  );

/**
 * The wine is painted after the opening of the cup and has to fit into it: an oval of 22 by 5
 * within one of 26 by 7 leaves a rim in view. Empty and full cups share outline and size, so one
 * can take the place of the other without a jump.
 */
const cup = (...wine: string[]) =>
  centred(
    70,
    64,
    inked('M-26-20H26Q24 14 6 16v8H14v4H-14v-4H-6V16Q-24 14-26-20Z', '#e4f0f8'),
    oval(0, -20, 26, 7, '#a8bcd0'),
    ...wine,
  );

/**
 * The keys `wan`, `kuaiZi`, `jiuBei` and `jiuShui` are spelt as in the `Dish` type, because the
 * scene uses a dish as a key here. The handprint is white so that the contract can tint it in two
 * colours. The places on the table are centred at 120, 280 and 440 of 560; with the table's middle
 * at x 500 they come to 340, 500 and 660, the middles of the scene's seat areas. Their order has
 * to follow `SEATS`. The ghost hand's fingers fan out from the middle one: the first leans 36 to
 * the left and rises 38, the third rises straight by 62.
 */
export default pictures({
  lattice: combine(
    184,
    216,
    stroke('M6 6H178V210H6ZM6 60H178M40 6V60M92 6V60M144 6V60', LACQUER, 9),
  ),
  contract: combine(
    500,
    700,
    slab(6, 6, 488, 688, PAPER, 8),
    label('卖身契', 250, 120, 76, '#a82820'),
    ['本人自愿做女主人的仆人，', '包住，不包活着出去。', '五险一金，一律烧给。']
      .map((words, i) => label(words, 250, 220 + i * 62, 36, INK))
      .join(''),
    label('请按手印', 250, 424, 30, '#a82820'),
  ),
  handprint: centred(
    190,
    200,
    oval(0, 40, 52, 52, '#fff'),
    stroke('M-48 30L-80-6M-30-10L-44-66M-4-16L-6-84M22-12L32-72M44 6L68-42', '#fff', 24),
  ),
  bell: combine(84, 150, stroke('M42 0V70', '#c8303c', 4), thingAt('bell', 0, 62, 84)),
  ghostHand: centred(
    130,
    190,
    rod('M0 84V0', '#8cd8b0', 34),
    repeat(5, (i) =>
      rod(`M${-20 + i * 10}-10l${(i - 2) * 18} ${-62 + Math.abs(i - 2) * 12}`, '#8cd8b0', 13),
    ),
    spot(0, -4, 28, '#8cd8b0'),
  ),
  charm: centred(
    62,
    120,
    slab(-24, -56, 48, 112, '#f8d848'),
    label('退', 0, -14, 34, '#c8202c'),
    label('散', 0, 30, 34, '#c8202c'),
  ),
  redDoll: doll('#e0384c'),
  blueDoll: doll('#4c84d8'),
  beauty: scroll(
    { woman: true, mood: 'shy', wears: [coiledHair(), robe('#f8a8c0')] },
    label('美人', 60, 168, 26, INK),
  ),
  queller: scroll(
    { mood: 'angry', wears: [fullBeard(), officialHat(), robe('#c8303c')] },
    label('钟馗', 60, 168, 26, INK),
  ),
  rolledUp: centred(
    124,
    34,
    slab(-54, -12, 108, 24, PAPER, 10),
    rod('M-58 0h4M54 0h4', LACQUER, 9),
  ),
  altar: combine(
    300,
    150,
    rod('M30 20V146M270 20V146', LACQUER, 14),
    slab(4, 4, 292, 22, LACQUER, 6),
    inked('M60 26H240V80l-90 20l-90-20Z', '#c8303c'),
    label('奠', 150, 78, 42, PAPER),
  ),
  censer: centred(
    84,
    66,
    inked('M-22 16l-4 14h9l5-12ZM22 16l4 14h-9l-5-12Z', '#8c6a34'),
    inked('M-36-18H36Q36 22 0 22Q-36 22-36-18Z', '#c89c4c'),
    oval(0, -18, 36, 7, '#d8d0c4'),
  ),
  incense: centred(62, 100, rod('M-4 44L-14-44M0 44V-46M4 44L14-44', '#d8683c', 4)),
  candle: centred(
    66,
    84,
    slab(-22, 30, 44, 10, GOLD, 4),
    slab(-11, -28, 22, 58, '#f8f0e4', 4),
    stroke('M0-28v-8', INK, 3),
  ),
  matchbox: centred(
    76,
    62,
    slab(-34, -18, 68, 40, '#e8b040', 3),
    label('火柴', 0, 11, 26, '#a82820'),
  ),
  match: centred(100, 64, rod('M-42 16L34-12', '#f0dcb0', 6), spot(36, -13, 9, '#d8303c')),
  child: centred(
    100,
    130,
    slab(-44, 46, 88, 16, LACQUER, 4),
    at(-46, -52, 1, thingAt('ghost', 0, 0, 92)),
  ),
  cloth: centred(
    120,
    130,
    inked('M-50 54Q-56-58 0-58T50 54q-12 10-25 0q-12 10-25 0q-12 10-25 0q-12 10-25 0Z', '#d82c38'),
    label('勿掀', 0, 14, 30, PAPER),
  ),
  table: combine(
    560,
    240,
    rod('M60 150V232M500 150V232', LACQUER, 18),
    inked('M40 10H520L556 140H4Z', '#a8646c') + slab(4, 138, 552, 48, LACQUER),
    ['主人', '仆人', '孩子']
      .map(
        (who, i) =>
          faint(0.4, oval(120 + i * 160, 86, 72, 40, PAPER)) +
          label(who, 120 + i * 160, 173, 30, PAPER),
      )
      .join(''),
  ),
  wan: thing('cooked-rice', { size: 96 }),
  kuaiZi: centred(70, 110, rod('M-12 48L-8-48M10 48L8-48', '#f0dcb0', 6)),
  jiuBei: cup(),
  jiuShui: cup(oval(0, -19, 22, 5, '#d8303c')),
  winePot: centred(
    100,
    116,
    rod('M22-16q26 0 20 24t-16 18', '#c8dce8', 6),
    inked('M-16-52H16L9-32Q38-8 30 30Q26 52 16 52H-16Q-26 52-30 30Q-38-8-9-32Z', '#e4f0f8'),
    inked('M0-12L26 16L0 44L-26 16Z', '#c8303c'),
    label('酒', 0, 26, 26, PAPER),
  ),
});
