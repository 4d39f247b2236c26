/** The five of the first scene. They stand apart from `cast.ts` so that it loads no other clothes. */
import type { Look } from './look';
import {
  bun,
  dress,
  earrings,
  longHair,
  pearls,
  perm,
  pumps,
  shirt,
  shoes,
  shortHair,
  slickHair,
  suit,
  trousers,
} from './wardrobe/basics';

/** 顾嘉, the live-in son-in-law: the player. */
export const HERO: Look = {
  wears: [shortHair(), shirt('#a9d0f0'), trousers('#5b6c92'), shoes('#8a6248')],
};

/** 林珊, his wife. */
export const WIFE: Look = {
  woman: true,
  wears: [longHair('#6e4a44'), dress('#ffa9bf'), pumps('#e0607e')],
};

/** 岳母, the mother-in-law. */
export const MOTHER: Look = {
  woman: true,
  body: 'fat',
  mood: 'cross',
  wears: [
    perm('#a2584c'),
    dress('#a83a64', '#702446'),
    pearls(),
    earrings('#4cc490'),
    pumps('#6b2a44'),
  ],
};

/** 林邪, the wife's brother. */
export const BROTHER: Look = {
  mood: 'smug',
  wears: [slickHair('#e8b45c'), suit('#5a4a94', '#f4c24f'), trousers('#4e4084'), shoes('#fff')],
};

/** 厉娜, the brother's wife. */
export const SISTER: Look = {
  woman: true,
  body: 'thin',
  mood: 'smug',
  wears: [bun('#4a3c52'), dress('#2fa27c', '#2a4a48'), earrings(), pumps('#f0bc4a')],
};
