import type { Look } from './look';

/** 顾嘉, the live-in son-in-law: the player. */
export const HERO: Look = {
  hair: 'short',
  top: 'vest',
  topColor: '#e9e4d6',
  mood: 'sad',
  skins: { bare: { top: 'rags' } },
};

/** 林珊, his wife. */
export const WIFE: Look = { hair: 'long', top: 'dress', topColor: '#f2a5b8', mood: 'crying' };

/** 岳母, the mother-in-law. */
export const MOTHER: Look = {
  hair: 'curly',
  hairColor: '#7a4a3c',
  top: 'dress',
  topColor: '#8d2f4d',
  mood: 'angry',
};

/** 林家儿子, the wife's brother. */
export const BROTHER: Look = {
  hair: 'slick',
  hairColor: '#333a46',
  top: 'suit',
  topColor: '#2f3654',
  mood: 'smug',
};

/** 林家儿媳, the brother's wife. */
export const SISTER: Look = {
  hair: 'bun',
  hairColor: '#4a2f35',
  top: 'dress',
  topColor: '#2f7d5f',
  mood: 'smug',
};
