import type { Look } from './look';

/** 顾嘉, the live-in son-in-law: the player. */
export const HERO: Look = {
  hair: 'short',
  top: 'shirt',
  topColor: '#dfe7ef',
  bottomColor: '#4b5a78',
  mood: 'sad',
  skins: { bare: { top: 'rags' } },
};

/** 林珊, his wife. */
export const WIFE: Look = { hair: 'long', top: 'dress', topColor: '#f2a0b6', mood: 'crying' };

/** 岳母, the mother-in-law. */
export const MOTHER: Look = {
  hair: 'curly',
  hairColor: '#7d4c3e',
  top: 'dress',
  topColor: '#96304f',
  shoeColor: '#5b2436',
  mood: 'angry',
};

/** 林家儿子, the wife's brother. */
export const BROTHER: Look = {
  hair: 'slick',
  hairColor: '#3a4152',
  top: 'suit',
  topColor: '#35406b',
  bottomColor: '#2f3960',
  mood: 'smug',
};

/** 林家儿媳, the brother's wife. */
export const SISTER: Look = {
  hair: 'bun',
  hairColor: '#5a3530',
  top: 'dress',
  topColor: '#2f8a68',
  shoeColor: '#e2b04a',
  mood: 'smug',
};
