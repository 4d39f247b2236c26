/*
 * Draws the separate pictures for the living room, while its background comes from the ward
 * backdrop. Small builders make the drawings that differ in one respect, and the exported map
 * gives each drawing the key by which the scene fetches it. The scene reaches phone, pinkPhone,
 * globe, computer and card through the `thing` names in its SECRETS table, so those keys and that
 * table must change together.
 */
import { centred, combine, pictures } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { icon } from '../../../../../art/icons';
import { at, inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { endingBanner } from '../../../../../art/notices';
import { moved } from '../../../../../art/people/part';
import { face } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, stroke } from '../../../../../art/shapes';
import type { Colour } from '../../../../people/colour';
import { NEIGHBOUR } from './cast';

const [STEEL, DARK] = ['#8c98a8', '#3c3848'];

/**
 * Coordinates run both ways from the middle of a 76 by 100 frame. The badge at (22, -38) with
 * radius 11 reaches up to y -49, one unit short of the frame's edge at -50.
 */
const mobile = (colour: Colour) =>
  centred(
    76,
    100,
    slab(-26, -44, 52, 88, colour, 9),
    box(-20, -36, 40, 68, 3, '#bfe8fa'),
    spot(22, -38, 11, '#e8403c'),
  );

/**
 * The drink is painted last, over the dark inside of the cup, and no argument leaves the cup
 * empty.
 */
const cup = (...drink: string[]) =>
  centred(
    90,
    90,
    rod('M26-12q24 4 0 32', '#ffffff', 7),
    inked('M-32-30H28L22 38H-26Z', '#f4f8fc'),
    oval(-2, -30, 30, 8, '#b8c8d8'),
    ...drink,
  );

/**
 * `centred` drawings count from their middle and `combine` drawings from the top left corner, so a
 * shape moved between the two kinds needs shifting. The wheelchair's wheel turns one whole
 * diameter by 0 to 150 degrees in steps of 30, so six strokes give twelve spokes.
 */
export default pictures({
  // Drawn about the feet of who sits in it, in the doll's size.
  wheelchair: combine(
    360,
    300,
    at(
      180,
      290,
      1.4,
      shadow(0, 0, 100, 7),
      rod('M-92-190H-60L-48-60H44L58-22H98M48-50V-12', STEEL, 7) + rod('M-98-190h20', DARK, 10),
      slab(-62, -184, 30, 116, '#e8584c', 13) + slab(-52, -76, 102, 18, '#e8584c', 8),
      spot(-36, -56, 56, DARK) + spot(-36, -56, 47, '#dce4ec'),
      repeat(6, (i) => moved(`rotate(${i * 30} -36 -56)`, stroke('M-82-56H10', STEEL, 2))),
      spot(-36, -56, 9, STEEL) + spot(48, -11, 11, DARK) + disc(48, -11, 4, STEEL),
    ),
  ),
  bag: combine(
    90,
    84,
    inked('M4 4H86V62q0 18-18 18H22Q4 80 4 62Z', '#5c78b0'),
    stroke('M12 18H78', '#a8c0e8', 3),
    label('病历', 45, 58, 28, '#fff'),
  ),
  mallet: centred(70, 190, rod('M0 20V-66', '#c89058', 8), slab(-30, -90, 60, 30, '#e8584c', 12)),
  neighbour: icon(face(NEIGHBOUR)),
  knee: thing('leg', { size: 96 }),
  tonic: centred(
    76,
    96,
    slab(-14, -46, 28, 16, '#f0c040', 3),
    slab(-32, -32, 64, 76, '#4c68b8', 10),
    label('肾', 0, 2, 30, '#fff'),
    label('宝', 0, 34, 30, '#fff'),
  ),
  greens: centred(
    104,
    90,
    rod('M14-4L34-34', '#48a048', 15) + rod('M-22 0L-26-20', '#a8d878', 9),
    spot(-36, -20, 12, '#3c9448') + spot(-16, -22, 12, '#3c9448') + spot(-26, -30, 12, '#48a850'),
    inked('M-12 4Q-14-30 8-34Q22-14 12 4Z', '#88d060') + spot(30, -2, 13, '#b8e488'),
    inked('M-48 0H48Q44 38 18 40H-18Q-44 38-48 0Z', '#fff') + stroke('M-40 14H40', '#58b078', 5),
  ),
  emptyCup: cup(),
  fullCup: cup(oval(-2, -29, 26, 6, '#e8c040')),
  pot: centred(
    130,
    90,
    rod('M-30-24q20-30 44-4', '#a8744c', 7),
    rod('M30-4L54-24', '#c89058', 20),
    inked('M-56 36Q-62-28-6-28T44 36Z', '#c89058'),
    label('夜', -6, 22, 36, '#fff3da'),
  ),
  phone: mobile('#4a5060'),
  pinkPhone: mobile('#f890b4'),
  globe: combine(
    96,
    104,
    rod('M48 80v18M28 99h40', '#b8804c', 6),
    thingAt('globe-showing-asia-australia', 6, 0, 84),
  ),
  computer: combine(
    170,
    140,
    rod('M85 100v30M55 133h60', DARK, 9),
    slab(3, 3, 164, 108, DARK, 9) + box(12, 12, 146, 90, 3, '#a8e0f8'),
    inked('M22 22h44l8 10h74v62H22Z', '#f8cc58') + label('学习资料', 85, 74, 29, '#7a3420'),
  ),
  card: centred(
    104,
    76,
    `<g transform="rotate(-10)">${slab(-46, -28, 92, 56, '#f0c040', 7) + label('VIP', 0, 12, 34, '#7a3420')}</g>`,
  ),
  banner: endingBanner('医学奇迹！'),
});
