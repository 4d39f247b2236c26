import { darker } from '../../../../art/colour';
import { combine, pictures, place } from '../../../../art/drawing';
import { casement } from '../../../../art/furniture';
import { jade } from '../../../../art/jade';
import { actor, HORIZON, item, photo } from '../../../../art/people/photo';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { suitcase } from '../../../../art/suitcase';
import { GOLD, RED } from '../../../../art/ui';
import * as cast from '../../../people/cast';
import { inFarHand, wearing } from '../../../people/look';
import * as move from '../../../people/movements/basics';
import * as feel from '../../../people/movements/feelings';
import { film, punch } from '../../../people/movements/quarrels';
import { armour, cape, helmet } from '../../../people/wardrobe/ancient';
import { phone } from '../../../people/wardrobe/basics';
import { sword } from '../../../people/wardrobe/things';

const { ANCIENT, ASSISTANT, BROTHER, FATHER, GENERALS, HERO, MOTHER, WIFE } = cast;
const IN_VEST = cast.HERO_IN_VEST;
const WARRIOR = wearing(
  HERO,
  armour('#c8402f', '#ffd76e'),
  cape(RED),
  helmet('#ffd76e'),
  inFarHand(sword()),
);

/** A red double door with golden studs, under a roof. */
const gate = (x: number, sign: string) =>
  box(x - 104, 40, 208, HORIZON - 40, 0, '#7a2a24') +
  repeat(2, (side) => box(x - 90 + side * 92, 62, 88, HORIZON - 62, 0, '#c8402f')) +
  repeat(16, (i) => disc(x - 66 + (i % 4) * 44, 96 + Math.floor(i / 4) * 34, 5, GOLD)) +
  shape(`M${x - 140} 30q24 2 36 -30h208q12 32 36 30l-14 18h-252Z`, '#4a4658') +
  box(x - 46, 22, 92, 42, 4, GOLD) +
  label(sign, x, 55, 30, '#7a2a24');

const snow = repeat(40, (i) => disc((i * 97) % 430, (i * 61) % 300, 2 + (i % 3), '#fff'));

const rays = (colour: string) =>
  repeat(12, (i) => {
    const ray = shape('M210 150l-34 -300h68Z', colour);
    return `<g transform="rotate(${i * 30} 210 150)">${ray}</g>`;
  });

const banner = (x: number, sign: string) =>
  stroke(`M${x} 12V${HORIZON}`, '#5a3520', 6) +
  shape(`M${x} 16h76v104l-38 -18l-38 18Z`, RED) +
  label(sign, x + 39, 76, 46, '#ffe9a8');

const throne = (x: number) =>
  box(x - 90, 70, 180, 200, 50, darker(GOLD, 0.25)) +
  box(x - 76, 84, 152, 190, 40, '#a8242c') +
  repeat(2, (side) => box(x - 118 + side * 196, 190, 40, 110, 16, GOLD));

const cradle = combine(
  150,
  120,
  stroke('M14 108Q75 128 136 108M40 80L32 112M110 80L118 112', '#7a4a28', 8),
  oval(75, 30, 70, 20, '#7a4a28'),
  oval(75, 32, 60, 13, '#4a2c1a'),
  oval(112, 30, 22, 10, '#fff'),
  shape('M5 30Q75 66 145 30Q140 92 75 92T5 30Z', '#c98f52'),
  stroke('M16 58Q75 84 134 58', '#a9703f', 4),
  shape('M36 38Q62 48 88 44L84 86Q60 92 40 78Z', '#9fd4f0'),
);

const [LEFT, HALFWAY] = [{ left: true }, { time: 0.5 }];
const FAR = { y: 280, scale: 0.64 };

/** A picture for each node of the memory tree, by its number. */
export default pictures(
  {
    1: photo(
      '#66749c',
      '#565a74',
      gate(320, '林府'),
      actor(MOTHER, 'angry', 320, { ...LEFT, ...HALFWAY, y: 300, scale: 0.7, play: move.point }),
      actor(IN_VEST, 'crying', 110, { y: 310, stance: move.kneel }),
      place(suitcase, 186, 226, { width: 74, turn: -14 }),
      faint(0.85, snow),
    ),
    2: photo(
      '#d9bf94',
      '#a9764a',
      place(casement(110, 120, { frame: '#8a5a36', look: 'night' }), 158, 22),
      stroke('M150 50L276 110', '#c9955f', 18),
      actor(IN_VEST, 'worried', 100, { ...HALFWAY, play: move.give }),
      item('steaming-bowl', 204, 190, 66),
      actor({ ...WIFE, body: 'pregnant' }, 'happy', 320, LEFT),
    ),
    3: photo(
      '#575d94',
      '#54466a',
      place(cradle, 138, 160),
      item('red-question-mark', 214, 110, 84),
      item('teddy-bear', 158, 268, 62, -24) + item('baby-bottle', 270, 274, 50, 60),
      actor(IN_VEST, 'shocked', 70, { time: 0.3, play: feel.startle }),
      actor(WIFE, 'crying', 352, { ...LEFT, ...HALFWAY, play: move.cry }),
    ),
    4: photo(
      '#a4dcf2',
      '#8fc873',
      item('deciduous-tree', 380, 110, 220),
      actor(IN_VEST, 'shocked', 96),
      actor(cast.VILLAGE_HEAD, 'happy', 330, { ...LEFT, ...HALFWAY, play: move.give }),
      item('key', 206, 196, 76),
      item('sparkles', 206, 146, 44),
    ),
    5: photo(
      '#e8905c',
      '#9a5a3a',
      item('red-paper-lantern', 210, 44, 84),
      actor(IN_VEST, 'smug', 100, { ...HALFWAY, play: move.give }),
      item('page-with-curl', 208, 180, 80, 10),
      actor(BROTHER, 'angry', 330, { ...LEFT, time: 0.2, play: feel.stamp }),
      item('anger-symbol', 384, 52, 48),
    ),
    6: photo(
      '#f2a0c0',
      '#a8527c',
      item('clapper-board', 212, 250, 84, -10),
      actor(IN_VEST, 'scared', 96, { time: 0.3, play: feel.startle }),
      actor(ASSISTANT, 'sly', 322, { ...LEFT, ...HALFWAY, play: move.wave }),
      item('heart-with-arrow', 208, 80, 64),
    ),
    7: photo(
      '#3f5478',
      '#2f3c58',
      stroke('M190 30L240 70L270 44L330 110L356 90L406 170', '#5fe08c', 9),
      actor(IN_VEST, 'determined', 104, { time: punch.moments?.impact ?? 0, play: punch }),
      actor(BROTHER, 'dizzy', 322, { ...LEFT, y: 320, stance: move.kneel }),
      item('collision', 226, 170, 84),
    ),
    8: photo(
      '#ffd98a',
      '#c8483c',
      gate(210, '顾府'),
      actor(IN_VEST, 'laughing', 96, { ...HALFWAY, play: move.wave }),
      actor(FATHER, 'sly', 336, LEFT),
      item('party-popper', 216, 250, 72),
    ),
    9: photo(
      '#2f5a58',
      '#24403f',
      faint(0.14, rays('#eaffd0')),
      place(jade(), 178, 40, { width: 210 }),
      item('sparkles', 380, 50, 56),
      actor(IN_VEST, 'shocked', 84),
    ),
    10: photo(
      '#8a6c9c',
      '#5a4868',
      disc(330, 150, 116, '#4a3858') + disc(330, 150, 104, '#ffe2b0'),
      actor(WIFE, 'sad', 330, { ...FAR, ...LEFT, y: 262 }),
      actor(IN_VEST, 'crying', 92, { ...HALFWAY, y: 316, stance: move.kneel, play: move.give }),
      item('broken-heart', 196, 64, 60),
    ),
    11: photo(
      '#b8a0d0',
      '#6a5488',
      oval(304, 156, 100, 140, darker(GOLD, 0.2)) + oval(304, 156, 88, 128, '#e4f2fa'),
      actor(ANCIENT.HERO, 'determined', 304, { ...FAR, ...LEFT, y: 274 }),
      actor(IN_VEST, 'shocked', 96, { ...HALFWAY, play: feel.think }),
      item('red-question-mark', 190, 48, 52, 14),
    ),
    12: photo(
      '#ffd0b8',
      '#b9825a',
      box(210, 0, 210, 300, 0, '#86b4dc'),
      stroke('M210 0l-12 60l22 50l-20 70l18 50l-8 70', '#fff', 7),
      actor(WIFE, 'happy', 104),
      actor(ANCIENT.WIFE, 'cross', 318, { ...LEFT, scale: 0.8 }),
      item('snowflake', 392, 34, 44) + item('red-heart', 30, 36, 36),
    ),
    13: photo(
      '#ffc878',
      '#b98a54',
      actor(GENERALS.妙真, 'tired', 124, { y: 236, scale: 0.6 }),
      actor(GENERALS.妇好, 'determined', 300, { ...LEFT, y: 246, scale: 0.6 }),
      actor(GENERALS.红玉, 'laughing', 62, { y: 364, scale: 0.72 }),
      actor(GENERALS.木兰, 'determined', 362, { ...LEFT, y: 370, scale: 0.72 }),
      actor(GENERALS.冼英, 'determined', 212, { y: 356, scale: 0.78 }),
    ),
    14: photo(
      '#e8784c',
      '#7a4434',
      faint(0.2, rays('#ffe9a8')),
      banner(22, '秦') + banner(324, '秦'),
      actor(WARRIOR, 'determined', 204, { ...HALFWAY, y: 340, play: move.point }),
    ),
    15: photo(
      '#f2c45c',
      '#b9823a',
      faint(0.35, rays('#fff6d0')),
      item('dragon', 310, 104, 190),
      actor(ANCIENT.HERO, 'shocked', 110, {
        y: 310,
        stance: move.kneel,
        play: feel.salute,
        time: 0.5,
      }),
      item('scroll', 270, 240, 92),
    ),
    16: photo(
      '#b8343a',
      '#7a2428',
      throne(140),
      actor(cast.EMPEROR, 'smug', 140, { scale: 0.82 }),
      actor(ANCIENT.FATHER, 'sly', 336, { ...LEFT, y: 316, scale: 0.76, stance: move.kneel }),
    ),
    17: photo(
      '#7c9cd0',
      '#4c649c',
      throne(210),
      actor(cast.EMPRESS, 'neutral', 210, { scale: 0.8 }),
      item('snowflake', 50, 70, 60) + item('snowflake', 372, 120, 50),
    ),
    18: photo(
      '#b8e0a8',
      '#7cb464',
      actor(cast.MERCHANT, 'smug', 140, { y: 250, scale: 0.64 }),
      actor(cast.MERCHANTS_SISTER, 'laughing', 286, { ...LEFT, y: 250, scale: 0.64 }),
      actor(cast.VILLAGE_HEAD, 'happy', 70, { y: 366, scale: 0.74 }),
      actor(wearing(cast.STREAMER, phone()), 'laughing', 360, {
        ...LEFT,
        ...HALFWAY,
        y: 372,
        scale: 0.74,
        play: film,
      }),
    ),
  },
  { onDemand: true },
);
