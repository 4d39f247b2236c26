/*
 * Describes the movements of the four-legged doll as clips, each with a length and with keys that
 * pose limbs at given times. Helpers make the keys for limbs that move together, and a clip
 * spreads them into one moment. Such spreading is shallow: if two sources name the same limb at
 * the same time, the later one replaces the earlier whole. animal.ts adds sounds to some clips and
 * plays 'walk', 'run' and 'stand' for its ways.
 */
import type { Key, PropClip } from '../keys';
import art from './animal.pictures';

/**
 * These are names of parts in animal.ts and have to match them. Head and tail hang on 'body' and
 * follow it, but the legs and the haunch hang on 'all', so a turn of the body leaves the feet
 * where they are.
 */
export type Limb =
  | 'shadow'
  | 'all'
  | 'body'
  | 'haunch'
  | 'head'
  | 'eyes'
  | 'mouth'
  | 'ear'
  | 'farEar'
  | 'tail'
  | 'fore'
  | 'farFore'
  | 'hind'
  | 'farHind';

type Keys = Partial<Record<Limb, Key>>;

/** The legs that move together in a trot: each with the one across from it. */
const trot = (turn: number): Keys => ({
  fore: { turn },
  farHind: { turn },
  farFore: { turn: -turn },
  hind: { turn: -turn },
});

/** Both forelegs and both hind legs. Below 0 a leg reaches forward. */
const bound = (fore: number, hind: number): Keys => ({
  fore: { turn: fore },
  farFore: { turn: fore + 10 },
  hind: { turn: hind },
  farHind: { turn: hind - 10 },
});

/**
 * The far ear is the near one mirrored, so it gets the opposite turn: `ears(24)` turns one by 24
 * and the other by -24.
 */
const ears = (turn: number): Keys => ({ ear: { turn }, farEar: { turn: -turn } });
/**
 * Lifts the whole doll off the ground; y counts downward here, hence the minus. The width is
 * divided by the stretch, so the doll keeps its bulk when squashed, and the shadow shrinks with
 * height: `height(95, 1.04)` gives a width of about 0.96 and a shadow of about 0.68. `height(0)`
 * puts all of this back, which is why clips end a leap with it. A stretch of 0 is not possible.
 */
const height = (units: number, stretch = 1): Keys => ({
  all: { y: -units, scaleY: stretch, scaleX: 1 / stretch },
  shadow: { scale: 1 - units / 300 },
});

/**
 * Shuts the eyes for 0.12. It suits clips longer than 2.32, such as 'stand' and 'sit' with their
 * 2.8. Both spread it last, so a key of their own at 2.2 or 2.32 would be lost.
 */
const BLINK = { 2.2: { eyes: { picture: art.eyesShut } }, 2.32: { eyes: { picture: art.eyes } } };
const OPEN: Key = { picture: art.mouthOpen };
const SHUT: Key = { picture: art.mouth };

/**
 * The body tips up about its joint near the hind legs, and the head turns back by nearly as much:
 * -42 + 40 leaves it at -2, almost level. The hind legs are laid forward along the ground and
 * shortened, and the haunch, built with opacity 0, appears over them as the folded thigh.
 */
const SITTING: Keys = {
  body: { turn: -42, y: 20, x: 8 },
  head: { turn: 40 },
  tail: { turn: 20 },
  haunch: { opacity: 1 },
  fore: { x: -10 },
  farFore: { x: -8 },
  hind: { turn: -88, x: 16, y: 35, scaleY: 0.8 },
  farHind: { turn: -88, x: 6, y: 35, scaleY: 0.8 },
  shadow: { scaleX: 0.8 },
};

/**
 * The head hangs on the body, so their drops add up: 24 + 34 brings it 58 lower. The legs do not
 * follow the body and need their own y to come down with it; at -88 they point forward, nearly
 * flat on the ground.
 */
const LYING: Keys = {
  body: { y: 24 },
  head: { x: 4, y: 34, turn: 10 },
  eyes: { picture: art.eyesShut },
  tail: { turn: -62, y: 12 },
  haunch: { opacity: 1, x: -6 },
  fore: { turn: -88, y: 36, x: 14 },
  farFore: { turn: -88, y: 36, x: 14 },
  hind: { turn: -88, y: 35, scaleY: 0.8 },
  farHind: { turn: -88, y: 35, scaleY: 0.8 },
  shadow: { scaleX: 1.2, x: 14 },
};

/** What every four-legged animal can do. */
export const MOVES = {
  stand: {
    length: 2.8,
    loop: true,
    keys: {
      0.7: { tail: { turn: 14 } },
      1.4: { body: { scaleY: 1.04 }, head: { turn: -4 }, tail: { turn: -8 }, ...ears(4) },
      2.1: { tail: { turn: 14 } },
      ...BLINK,
    },
  },
  walk: {
    length: 0.6,
    loop: true,
    keys: {
      0: { ...trot(24), head: { turn: 2 }, tail: { turn: -10 } },
      0.15: { ...height(4), ...ears(6) },
      0.3: { ...trot(-24), ...height(0), ...ears(0), head: { turn: -2 }, tail: { turn: 10 } },
      0.45: { ...height(4), ...ears(6) },
    },
  },
  run: {
    length: 0.36,
    loop: true,
    keys: {
      0: { ...bound(34, -38), ...ears(0), body: { turn: 4 }, tail: { turn: -20 }, mouth: OPEN },
      0.18: {
        ...bound(-62, 58),
        ...height(20),
        ...ears(24),
        body: { turn: -5 },
        tail: { turn: -45 },
      },
    },
  },
  sit: {
    length: 2.8,
    loop: true,
    keys: {
      0: SITTING,
      0.7: { tail: { turn: 0 } },
      1.4: { head: { turn: 33 }, body: { scaleY: 1.04 }, tail: { turn: 20 } },
      2.1: { tail: { turn: 0 } },
      ...BLINK,
    },
  },
  sleep: {
    length: 3,
    loop: true,
    keys: { 0: LYING, 1.5: { body: { scaleY: 1.08, y: 22 }, head: { turn: 7 }, ...ears(-5) } },
  },
  eat: {
    length: 0.5,
    loop: true,
    keys: {
      0: {
        body: { turn: 9 },
        head: { turn: 20, x: 8, y: 24 },
        eyes: { picture: art.eyesGlad },
        mouth: OPEN,
        tail: { turn: -12 },
        fore: { turn: -10 },
      },
      0.25: { head: { turn: 26, y: 30 }, mouth: SHUT, tail: { turn: 16 } },
    },
  },
  /** Or mews, or grunts. */
  bark: {
    length: 0.7,
    keys: {
      0.08: {
        head: { turn: -16, x: 6 },
        mouth: OPEN,
        ...height(9),
        ...ears(18),
        tail: { turn: 22 },
      },
      0.22: { head: { turn: 4, x: 0 }, mouth: SHUT, ...height(0, 0.96), ...ears(0) },
      0.34: { head: { turn: -18, x: 6 }, mouth: OPEN, ...height(9), ...ears(18) },
      0.55: { mouth: SHUT, ...height(0) },
      0.7: { head: { turn: 0, x: 0 }, ...ears(0), tail: { turn: 0 } },
    },
  },
  jump: {
    length: 0.8,
    moments: { top: 0.38, landing: 0.62 },
    keys: {
      0.14: { ...height(0, 0.84), ...bound(0, 0), body: { turn: 0 } },
      0.2: { eyes: { picture: art.eyesGlad }, mouth: OPEN },
      0.38: { ...height(95, 1.04), ...bound(-60, 50), ...ears(26), body: { turn: -9 } },
      0.62: { ...height(0, 0.88), ...bound(-8, 4), ...ears(-6), body: { turn: 3 }, mouth: SHUT },
      0.8: { ...height(0), ...bound(0, 0), ...ears(0), body: { turn: 0 } },
    },
  },
  startle: {
    length: 0.9,
    keys: {
      0: { eyes: { picture: art.eyesWide }, mouth: OPEN },
      0.14: {
        ...height(56, 1.14),
        ...bound(-32, 32),
        ...ears(30),
        head: { turn: -10 },
        tail: { turn: 24, scale: 1.35 },
      },
      0.36: { ...height(0, 0.9), ...bound(-16, 16), body: { x: 0 } },
      0.44: { ...height(0), body: { x: -3 } },
      0.52: { body: { x: 3 } },
      0.6: { body: { x: -3 }, ...ears(30), tail: { turn: 24, scale: 1.35 } },
      0.9: {
        ...bound(0, 0),
        ...ears(0),
        body: { x: 0 },
        head: { turn: 0 },
        tail: { turn: 0, scale: 1 },
      },
    },
  },
} satisfies Record<string, PropClip<Limb>>;

/**
 * `satisfies` checks the clips yet keeps their own names, so this is the exact list of them. A
 * clip added above can at once be asked for by name.
 */
export type Move = keyof typeof MOVES;
