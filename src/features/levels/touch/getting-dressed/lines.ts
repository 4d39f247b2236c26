import { line, NARRATOR } from '../shared';

const delayTime = 2;

/** The opening cry, and three complaints that must fit at 25℃ as well as at -45℃. */
export const LINES = [
  line(NARRATOR, '阿嚏！零下五十度！屋里能裹的，全给我裹上！', { delayTime, mood: 'hurt' }),
  line(NARRATOR, '还、还是冷……后背还在漏风呢！', { delayTime, mood: 'scared' }),
  line(NARRATOR, '风度不要了，我只要温度！再来一件！', { delayTime, mood: 'crying' }),
  line(NARRATOR, '就这？我的老寒腿可不答应！', { delayTime, mood: 'sad' }),
];
