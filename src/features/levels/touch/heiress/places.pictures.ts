/** The four places of the story. People stand at y = 1060, and the cards cover what lies below. */
import { backdrop, room, rug } from '../../../../../art/backdrops';
import { pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { casement, curtains, halo } from '../../../../../art/furniture';
import { tubBack, tubFront } from '../../../../../art/furniture/bathtub';
import { plaque } from '../../../../../art/notices';
import { round, slab, solid } from '../../../../../art/people/part';
import { box, disc, faint, mirrored, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { snapshot } from '../../../../../art/snapshot';
import { sofa } from '../../../../props/furniture/seats';

const GOLD = '#f2c14e';

/**
 * Painted from back to front. What lies in mirrored() is written for the left half and repeated
 * about x = 500, so the door knob at 484 gets a twin at 516. The path widens from 320 to 920 and
 * its cross lines drift apart (90, 120, 140), which gives it depth.
 */
const villa = backdrop(
  box(0, 0, 1000, 860, 0, '#a8dcf4'),
  oval(250, 130, 130, 36, '#fff') + oval(790, 250, 110, 30, '#fff'),
  solid(slab(150, 400, 700, 440), '#fff1d8', 0),
  solid('M110 410L200 300H800L890 410Z', '#5a7cb8', 0),
  solid('M340 420L500 290L660 420Z', '#fffaf0', 0) + solid(round(500, 372, 26), GOLD, 3),
  mirrored(
    500,
    place(casement(100, 140, { arched: true }), 215, 450) +
      place(casement(100, 140), 215, 630) +
      solid(slab(360, 420, 40, 420), '#fffaf0', 8) +
      solid(round(150, 810, 110, 70), '#6fb860', 10),
  ),
  solid('M420 840V600A80 80 0 0 1 580 600V840Z', '#9a5a3a', 0),
  stroke('M500 520V840', '#6a3a26', 4) + mirrored(500, disc(484, 700, 8, GOLD)),
  plaque('一号别墅', 500, 440, 32, '#39405c'),
  box(0, 840, 1000, 500, 0, '#8fcc70'),
  shape('M340 840H660L960 1334H40Z', '#eadfca'),
  stroke('M305 900H695M250 990H750M175 1110H825M90 1250H910', '#d8c9ae', 4),
);

/**
 * The tub's back and front share one place and width, so they fit together. The pipes are a dark
 * stroke of 34 under a light one of 22, which leaves a dark rim. The flood is see-through and
 * comes after the furniture, so what stands in it still shows; ripples and duck go on top.
 */
const bathroom = room(
  { wall: '#bfe8e4', paper: 'tiles', floor: '#e8eef2', boards: 'checks' },
  solid(round(680, 440, 96, 124), GOLD, 0) + solid(round(680, 440, 82, 110), '#e6f8ff', 0),
  stroke('M640 440l60-60M660 480l70-70', '#fff', 10),
  place(tubBack('#8fd8f4'), 560, 690, { width: 380 }) +
    place(tubFront('#fff'), 560, 690, { width: 380 }),
  thingAt('toilet', 130, 640, 240),
  stroke('M0 380H440M500 392H520V830', '#6c7c94', 34) +
    stroke('M0 378H440M500 390H520V830', '#b8c6d8', 22),
  solid(round(330, 380, 34), '#e2574c', 0) + stroke('M306 380h48M330 356v48', '#fff', 6),
  faint(0.6, shape('M0 900Q130 860 260 900T520 900T780 900T1040 900V1334H0Z', '#6cc4f0')),
  stroke('M230 960q30 14 60 0M470 940q30 14 60 0M720 1090q30 14 60 0', '#fff', 5),
  thingAt('duck', 465, 1000, 76),
);

/**
 * The stars only look scattered: the remainders give the same sky each time, such as (191, 333)
 * with radius 3 for i = 3. The bulbs follow the two sagging cables through the sine, at about 346
 * in mid-sag and 292 where the cables meet at x = 500.
 */
const rooftop = backdrop(
  box(0, 0, 1000, 860, 0, '#2c3468'),
  repeat(30, (i) => disc((i * 397) % 1000, (i * i * 37) % 520, 2 + (i % 2), '#f6f0d2')),
  halo(690, 390, 100) + disc(690, 390, 52, '#fdf2c4'),
  repeat(11, (i) => {
    // A tower is 84 wide on a step of 94, which leaves gaps of 10; the tops lie between 500 and
    // 649.
    const [x, top] = [i * 94, 500 + ((i * 83) % 150)];
    // Three columns by four rows. The remainder is 0 for one whole column, the first for tower 0,
    // the second for tower 1 and the third for tower 2, and that column stays dark.
    const windows = repeat(12, (n) =>
      (n * 5 + i) % 3
        ? box(x + 12 + (n % 3) * 22, top + 18 + Math.floor(n / 3) * 38, 12, 18, 0, '#ffe08c')
        : '',
    );
    // The windows follow the box, or it would cover them. The tower's foot is hidden by the floor,
    // painted later from 850 down.
    return box(x, top, 84, 400, 0, '#46508c') + windows;
  }),
  stroke('M0 270Q250 400 500 290Q750 400 1000 270', '#1c2248', 4),
  repeat(13, (i) =>
    disc(
      20 + i * 80,
      292 + 54 * Math.abs(Math.sin(((20 + i * 80) / 500) * Math.PI)),
      11,
      '#ffd86a',
    ),
  ),
  stroke(`M0 760H1000${repeat(17, (i) => `M${i * 60 + 20} 760v100`)}`, GOLD, 8),
  box(0, 850, 1000, 490, 0, '#7a4a48'),
  rug(500, 1020, 760, '#a83a54', GOLD),
  solid('M385 810H615L635 950Q500 985 365 950Z', '#fff3ea', 10) +
    solid(round(500, 810, 116, 30), '#fff', 0),
  halo(500, 724, 60) + thingAt('candle', 455, 712, 90),
  thingAt('lobster', 415, 776, 56) + thingAt('cut-of-meat', 535, 778, 52),
);

/** Her age, in foil balloons. */
const TWENTY_EIGHT = `M428 474C436 430 492 446 476 486L432 556H484${round(546, 472, 22)}${round(546, 528, 28)}`;
/**
 * The balloons index this directly with 0 to 2, so it needs at least three colours; the bunting
 * wraps round with i % 3.
 */
const BALLOONS = ['#f2688c', '#ffd05a', '#6cc4f0'];
const lounge = room(
  { wall: '#e9c4d4', paper: 'stripes', floor: '#b07a52', boards: 'planks', wainscot: '#fff0e4' },
  place(casement(220, 300, { look: 'night', arched: true }), 390, 400),
  place(curtains(320, 400, '#8a5cd0'), 340, 370),
  repeat(10, (i) => shape(`M${i * 100} 290h90l-45 62Z`, BALLOONS[i % 3] as string)),
  mirrored(
    500,
    repeat(3, (i) => {
      // Centres at (215, 470), (257, 408) and (299, 470), with strings meeting at (255, 800). The
      // string comes first so that the balloon covers its end.
      const [x, y] = [215 + i * 42, 470 - (i % 2) * 62];
      return (
        stroke(`M${x} ${y}L255 800`, '#fff', 2) +
        solid(round(x, y, 36, 44), BALLOONS[i] as string, 6)
      );
    }),
  ),
  place(snapshot(sofa('', { colour: '#f4e2c4' })), 300, 690, { width: 400 }),
  mirrored(500, stroke('M462 560L495 720', '#fff', 2)),
  [stroke(TWENTY_EIGHT, '#b8862a', 28), stroke(TWENTY_EIGHT, GOLD, 22)].join(''),
  rug(500, 1050, 700, '#f6dfe8', '#d890b0'),
);

export default pictures({ villa, bathroom, rooftop, lounge });
