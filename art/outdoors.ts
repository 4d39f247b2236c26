/*
 * Paints full-height scenes for a given time of day: a shopping street, a courtyard and a lake.
 * Each scene function lists its pieces from the farthest to the nearest, ends the list with the
 * caller's own things, and hands it to one shared helper. That helper lays down the sky, tints the
 * joined list with the light of the hour, and puts the shining pieces on top untinted. Colours are
 * therefore written as they look by day, and the order of a list decides what covers what.
 */
import { backdrop } from './backdrops';
import { gardenWall, type HouseLook, house, lamp } from './buildings';
import { type Colour, darker, lighter, mix, underLight } from './colour';
import { type Drawing, place } from './drawing';
import { thing } from './emoji';
import { halo } from './furniture';
import { down } from './paint';
import { box, disc, oval, repeat, shape } from './shapes';

/**
 * Here `size` is half the width and y the middle of the flat base, not of the whole cloud: size
 * 120 gives a cloud 240 wide that rises about 79 above y.
 */
export const cloud = (x: number, y: number, size: number, colour: Colour) =>
  oval(x, y, size, size * 0.3, colour) +
  disc(x - size * 0.3, y - size * 0.16, size * 0.3, colour) +
  disc(x + size * 0.16, y - size * 0.26, size * 0.4, colour);

/**
 * Multiplying and wrapping scatters the stars without chance, so each build draws the same sky:
 * star 1 is at (397, 211), star 3 at (191, 73).
 */
const stars = repeat(26, (i) => disc((i * 397) % 1000, (i * 211) % 560, 1.5 + (i % 3), '#f6f0d2'));

/** A sky that pales towards the horizon in soft waves, the lowest of them at y. */
export const hazySky = (zenith: Colour, horizon: Colour, y: number) =>
  box(0, 0, 1000, y + 260, 0, zenith) +
  shape(`M0 ${y - 40}q160-52 330-12t310-6t360-18V${y + 260}H0Z`, mix(zenith, horizon, 0.5)) +
  shape(`M0 ${y + 10}q190-36 380-6t340-12t280 16V${y + 260}H0Z`, horizon);

/** The sky and the colour of what it lights. */
const TIMES = {
  day: {
    light: '#ffffff',
    sky: [
      box(0, 0, 1000, 900, 0, down('#86cbef', '#dcf2fb')),
      cloud(230, 270, 90, '#fff'),
      cloud(760, 190, 120, '#fff'),
      cloud(560, 400, 60, '#f2fafd'),
    ],
  },
  dusk: {
    light: '#d8a8a4',
    sky: [
      box(0, 0, 1000, 900, 0, down('#5f4d88', '#d9746f', '#ffc27a')),
      disc(690, 560, 62, '#ffe7ac'),
      cloud(260, 300, 90, '#a5648a'),
      cloud(780, 220, 120, '#8a5a8c'),
    ],
  },
  night: {
    light: '#7382bd',
    sky: [
      box(0, 0, 1000, 900, 0, down('#141f44', '#3b4d80')),
      stars,
      shape('M748 206a56 56 0 1 0 38 66a48 48 0 0 1 -38 -66Z', '#fdf2c4'),
    ],
  },
};
/**
 * Taken from the keys of the table, so a new entry there becomes a valid time for all the scenes.
 */
export type Time = keyof typeof TIMES;

/** A place under the open sky. The things are drawn in the light of the time of day. */
const outdoors = (time: Time, things: string[], shining: string[] = []): Drawing =>
  backdrop(...TIMES[time].sky, underLight(TIMES[time].light, things.join('')), ...shining);

/**
 * Each T mirrors the bend before it, which keeps the ridge smooth. The fill runs down to 1334, so
 * farther hills must come first and the ground or water after them.
 */
const hills = (y: number, colour: Colour) =>
  shape(`M0 ${y + 40}Q160 ${y - 70} 380 ${y + 20}T760 ${y}T1000 ${y + 30}V1334H0Z`, colour);

/** Distant houses as one flat shape. */
const skyline = (ground: number, colour: Colour) =>
  shape(
    `M0 ${ground}${repeat(13, (i) => `V${ground - 470 - ((i * 83) % 170)}h${i % 3 ? 82 : 70}`)}V${ground}Z`,
    colour,
  );

/**
 * `lit` is left out of the houses because the street derives it from the time.
 */
export interface StreetLook {
  time?: Time;
  /** From left to right; the middle 600 units of 1000 are seen on every phone. */
  houses: Omit<HouseLook, 'lit'>[];
}

/** A shopping street: a row of houses, the pavement with lamps between them, the road. */
export function street({ time = 'day', houses }: StreetLook, ...things: string[]): Drawing {
  // y grows downward: the houses stand on `ground`, and the pavement fills the 280 units from
  // there to `kerb`.
  const [ground, kerb] = [800, 1080];
  const lit = time !== 'day';
  // Filled as a side effect of the `map` below, so it must not be read before `row` is built.
  const lamps: number[] = [];
  let x = 0;
  const row = houses.map((look, i) => {
    const drawing = house({ ...look, lit });
    const left = x;
    // `left` is saved before this step; from here on x is the right edge of this house. Widths
    // 300, 250 and 300 put the houses at 0, 300 and 550, and the lamps at 300 and 850.
    x += look.width;
    if (i % 2 === 0) lamps.push(x);
    return place(drawing, left, ground - drawing.height);
  });
  // Slanting joints, 4 units wide, that shift 110 to the right on their way up. They begin and end
  // beyond the picture so that the slant leaves no bare corner.
  const slabs = repeat(
    12,
    (i) => `M${i * 150 - 260} ${kerb}l110 ${ground - kerb}h4l-110 ${kerb - ground}Z`,
  );
  const dashes = repeat(5, (i) => `M${i * 240 - 40} 1210h130l-14 22h-130Z`);
  return outdoors(
    time,
    [
      skyline(ground, '#b4dbeb'),
      ...row,
      box(0, ground, 1000, kerb - ground, 0, '#dcd3c5'),
      shape(`${slabs}M0 ${ground + 70}h1000v4h-1000ZM0 ${ground + 160}h1000v5h-1000Z`, '#c8bdad'),
      box(0, kerb, 1000, 24, 0, '#a89d90'),
      box(0, kerb, 1000, 10, 0, '#f0e9de'),
      box(0, kerb + 24, 1000, 300, 0, '#7c7f8b'),
      shape(dashes, '#f2eee4'),
      ...lamps.map((at) => place(lamp(), at - 35, ground - 290)),
      ...things,
    ],
    lit ? lamps.map((at) => halo(at, ground - 248, 90)) : [],
  );
}

/** The courtyard of an old house: a garden wall with a round gate, stone slabs, trees. */
export function courtyard(time: Time = 'day', ...things: string[]): Drawing {
  const ground = 800;
  // The upper edge of a row. The power makes rows deeper towards the viewer: the first runs from
  // 800 to about 836, the last from about 1206 to 1334.
  const slab = (row: number) => ground + 534 * (row / 6) ** 1.5;
  const slabs = repeat(6, (row) =>
    repeat(6, (i) => {
      const [top, bottom] = [slab(row) + 3, slab(row + 1) - 3];
      // Odd rows move by half of the 210 pitch, like bricks. They still start at -15, so the left
      // edge stays covered.
      const x = i * 210 - 120 + (row % 2) * 105;
      return box(x, top, 204, bottom - top, 8, (i + row) % 3 ? '#d8cfbe' : '#cfc5b2');
    }),
  );
  const lanterns = [268, 652].map((x) =>
    place(thing('red-paper-lantern', { size: 84 }), x, ground - 268),
  );
  const scene = [
    hills(560, '#a9cfa0'),
    place(thing('deciduous-tree', { size: 360 }), -30, 330),
    place(thing('deciduous-tree', { size: 300 }), 740, 380),
    place(gardenWall(1000, 330, true), 0, ground - 330),
    box(0, ground, 1000, 534, 0, '#b3a893'),
    slabs,
    ...[205, 645].map((x) => place(thing('potted-plant', { size: 150 }), x, ground - 120)),
    ...things,
  ];
  // The lanterns go in as shining things: they keep their red at night, and cover whatever of the
  // caller's things they overlap.
  return outdoors(time, scene, lanterns);
}

/** A lake between hills, seen from its shore. */
export function lake(time: Time = 'day', ...things: string[]): Drawing {
  const water = '#67b7cf';
  // Each wave is 22 lower and 8 wider than the one before, from 60 wide at y 690 to 180 at y 1020,
  // which makes the water seem to come nearer.
  const waves = repeat(16, (i) => {
    const y = 690 + i * 22;
    const width = 60 + i * 8;
    return box((i * 283) % 960, y, width, 5, 2.5, i % 2 ? lighter(water, 0.4) : darker(water, 0.1));
  });
  const lotus = [
    [250, 960, 46],
    [330, 990, 34],
    [700, 950, 38],
    [780, 985, 52],
    [880, 940, 30],
  ] as const;
  // The last two shapes share one curve, 26 units apart, so a strip of the first remains as the
  // bank above the grass.
  return outdoors(time, [
    hills(480, '#b5dba6'),
    hills(580, mix('#9ccc88', '#4d8f7b', 0.3)),
    box(0, 660, 1000, 680, 0, water),
    waves,
    ...lotus.map(
      ([x, y, r]) =>
        oval(x, y, r, r * 0.3, '#6fae62') + oval(x, y - 2, r * 0.8, r * 0.2, '#8cc67c'),
    ),
    shape('M0 1090Q260 1010 520 1070T1000 1050V1334H0Z', '#c9a774'),
    shape('M0 1116Q260 1036 520 1096T1000 1076V1334H0Z', '#8fc873'),
    ...things,
  ]);
}
