import { line, NARRATOR } from '../shared';

const delayTime = 2;

/** The opening cry, and three complaints that fit at -45℃ as well as with the smile that she has from 15℃. */
export const LINES = [
  line(NARRATOR, '阿嚏！零下五十度！屋里能裹的，全给我裹上！', { delayTime, mood: 'hurt' }),
  line(NARRATOR, '就、就差一点点了……后背还漏风呢！', { delayTime, mood: 'scared' }),
  line(NARRATOR, '风度不要了，我只要温度！再来一件！', { delayTime, mood: 'crying' }),
  line(NARRATOR, '就这？我的老寒腿可不答应！', { delayTime, mood: 'sad' }),
];
