import { caption, line, NARRATOR } from '../shared';

const delayTime = 2;

/** The opening cry, and three complaints that fit at -45℃ as well as with the smile that she has from 15℃. */
export const LINES = [
  line(NARRATOR, '阿嚏！零下五十度！屋里能裹的，全给我裹上！', { delayTime, mood: 'hurt' }),
  line(NARRATOR, '就、就差一点点了……后背还漏风呢！', { delayTime, mood: 'scared' }),
  line(NARRATOR, '风度不要了，我只要温度！再来一件！', { delayTime, mood: 'crying' }),
  line(NARRATOR, '就这？我的老寒腿可不答应！', { delayTime, mood: 'sad' }),
];

/** Its fur is the hardest to get, so these tell how. */
export const CAT = {
  awake: caption('猫毛最暖和了！可它醒着，谁敢剪？'),
  asleep: caption('猫睡得真沉……这身毛剪下来多暖和！'),
  shaved: caption('现在轮到猫怕冷了。'),
};
