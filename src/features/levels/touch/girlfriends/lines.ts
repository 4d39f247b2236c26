/*
 * Holds the level's tip and builds its answer from the piece table, one numbered line for each
 * girl.
 */
import type { Meeting } from './cast';
import { outfitFor } from './pieces';

export const TIP = '有两个女孩站反了位置：别看门牌，看她心里想着谁。';

const WHO: [Meeting, string][] = [
  ['见老公', '左边'],
  ['见父母', '中间'],
  ['见闺蜜', '右边'],
];

export const ANSWER = WHO.map(
  ([meeting, where], i) => `${i + 1}. ${where}${meeting}：${outfitFor(meeting).join('、')}`,
).join('\n');
