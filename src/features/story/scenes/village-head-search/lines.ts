import { line } from '../../../../kit/clues/speech';

export const BUNDLE = 'XunZhaoChuFeng';

/** The bubbles: hero, 楚靓. He lets her talk. */
export const LINES = {
  face: line(1, '我没哭。爹的饭热了三遍。柴钱，不记了。', { mood: 'sad' }),
  field: line(1, '茶树断了十七棵。八双军靴，追一只布鞋。', { mood: 'worried' }),
  badge: line(1, '林邪的腰牌。纯金，三两。这个我不卖。', { mood: 'angry' }),
  note: line(1, '“饭不用留”。他这辈子没说过这四个字。', { mood: 'crying' }),
};
