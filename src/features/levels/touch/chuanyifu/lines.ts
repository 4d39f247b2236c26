import { line, NARRATOR } from '../shared';

const delayTime = 2;

/** The opening cry, and three complaints. */
export const LINES = [
  line(NARRATOR, '阿嚏！零下五十度！屋里能裹的，全给我裹上！', { delayTime, mood: 'hurt' }),
  line(NARRATOR, '还、还是冷……牙齿都在打快板了！', { delayTime, mood: 'scared' }),
  line(NARRATOR, '风度不要了，我只要温度！再来一件！', { delayTime, mood: 'crying' }),
  line(NARRATOR, '就这？冰箱里都比我家暖和！', { delayTime, mood: 'sad' }),
];
