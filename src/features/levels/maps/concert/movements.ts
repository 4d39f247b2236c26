import type { Key, Movement } from '../../../../people/movement';

const SINGING: Key = { near: [30, -22], twist: 14, tilt: -12, speaks: true, farHand: 'open' };

/** Sings into the microphone, and swings between two poses. */
const singing = (length: number, one: Key, other: Key): Movement => ({
  length,
  keys: { 0: { ...SINGING, ...one }, [length / 2]: other },
});

/** What the band does between the songs. */
export const groove: Movement = {
  length: 0.9,
  keys: {
    0: { near: [18, -54], twist: 8, far: [58, -66], hip: [-3, -6], head: 3, lean: 2 },
    0.45: { far: [66, -52], hip: [3, 0], head: -3, lean: -1, farHeel: 14 },
  },
};

/** The dances, by the names in the table of songs. */
export const DANCES = {
  xiaopingguo: singing(
    0.6,
    { mood: 'laughing', far: [84, 30], hip: [-12, -8], lean: 8, farHeel: 24, farHand: 'point' },
    { far: [50, -70], hip: [12, -8], lean: -8, farHeel: 0 },
  ),
  caisechibang: singing(
    0.8,
    {
      mood: 'love',
      far: [96, -40],
      hip: [0, 50],
      nearFoot: [-10, 56],
      farFoot: [-14, 66],
      lean: 6,
    },
    { far: [88, 24], hip: [0, 76], nearFoot: [-14, 88], farFoot: [-8, 84] },
  ),
  kafei1: singing(1.1, { mood: 'determined', far: [80, 20], lean: -5 }, { far: [96, 0], lean: 6 }),
  chong: {
    length: 0.4,
    keys: {
      0: {
        mood: 'determined',
        speaks: true,
        farHand: 'fist',
        far: [84, 30],
        near: [-50, -56],
        lean: 10,
        nearFoot: [14, 36],
        farFoot: [0, 0],
      },
      0.2: { far: [60, -40], near: [26, -40], nearFoot: [0, 0], farFoot: [14, 36] },
    },
  },
  wuhuan: singing(
    0.5,
    { mood: 'laughing', far: [80, 26], hip: [-20, -8], lean: 12, head: -8 },
    { far: [90, 14], hip: [20, -8], lean: -12, head: 8 },
  ),
  miaozhen: singing(
    1,
    { mood: 'tired', farHand: 'point', far: [72, 40], lean: -6, head: -6 },
    { far: [76, -70], lean: 6, head: 6 },
  ),
  yijianmei: singing(
    2.4,
    { mood: 'shy', far: [50, -50], lean: 8, head: 6, hip: [0, -14] },
    { far: [98, 14], lean: -10, head: -12, hip: [4, 0], farHeel: 26 },
  ),
  wukong: singing(
    0.7,
    {
      mood: 'determined',
      farHand: 'fist',
      far: [56, -30],
      hip: [0, -26],
      nearFoot: [0, 0],
      farFoot: [0, 0],
      lean: 10,
    },
    { far: [78, 38], hip: [0, 54], nearFoot: [-26, 76], farFoot: [34, 96], lean: -8 },
  ),
  yunnan: singing(
    0.5,
    { mood: 'love', far: [72, -36], farFoot: [24, 32], nearFoot: [0, 0], head: 7 },
    { far: [76, -20], farFoot: [0, 0], nearFoot: [-18, 32], head: -7 },
  ),
  hetaoa: singing(
    0.55,
    { mood: 'smug', far: [52, -46], lean: -7, head: -6, hip: [-6, -2] },
    { far: [98, -24], lean: 9, head: 8, hip: [4, -18] },
  ),
  sanliangsan: singing(
    1.8,
    { mood: 'dizzy', far: [90, 10], lean: -18, hip: [14, -10], farFoot: [34, 30], head: -8 },
    { far: [60, -70], lean: 20, hip: [-16, -14], farFoot: [0, 0], head: 10 },
  ),
} satisfies Record<string, Movement>;
export type Dance = keyof typeof DANCES;

// The fans. Those who show an item keep that hand still.

export const holdUp: Movement = {
  length: 2,
  keys: {
    0: { far: [92, -4], farHand: 'fist', near: [-26, -70], head: -4 },
    1: { head: 3, near: [-20, -62] },
  },
};
export const fanning: Movement = {
  length: 0.5,
  keys: { 0: { far: [70, -30], tilt: 6, head: 2 }, 0.25: { far: [80, -36], tilt: 34 } },
};
export const juggle: Movement = {
  length: 0.5,
  keys: {
    0: {
      near: [-84, 20],
      far: [80, -14],
      nearHand: 'open',
      farHand: 'open',
      look: [0, 1],
      head: -8,
    },
    0.25: { near: [-84, -14], far: [80, 20], hip: [0, -6] },
  },
};
