import { point } from '../../../../people/movements/basics';
import { bow } from '../../../../people/movements/feelings';
import { type Line, line, numbered } from '../shared';

/** Seconds that a line is held: the longer it is, the longer. */
function holdFor({ length }: string): number {
  if (length <= 5) return 1.5;
  if (length < 15) return 3;
  return length < 20 ? 4 : 5;
}

const speaker =
  (bubble: number) =>
  (words: string, how: Partial<Line> = {}) =>
    line(bubble, words, { delayTime: holdFor(words), ...how });
const boss = speaker(0);
const staff = speaker(1);

export const OPENING = boss('都八点半了！我倒要看看今天谁敢迟到！');
export const REFUSAL = boss('关灯我也看得见你！');
export const CLOSING = boss('奇怪了，今天居然没人迟到？', { mood: 'shocked' });

/** What is said at each trick, in this order. */
export const EXCHANGES = {
  通风口: [boss('楼上的耗子怎么穿高跟鞋啊？', { mood: 'worried' })],
  锤子敲老板: [boss('怎么满头星星？', { mood: 'dizzy' })],
  华莱士: [boss('这炸鸡不对劲！厕所啊！', { mood: 'hurt' })],
  闹钟: [
    staff('老板您看，现在才八点整呀！', { mood: 'smug', gesture: point }),
    boss('才八点？是我眼花了吗？', { mood: 'shocked' }),
  ],
  新闻: [
    staff('老板您看新闻，我刚扶老奶奶过了八趟马路呢！', { mood: 'happy', gesture: point }),
    boss('好样的，快请进！', { mood: 'laughing' }),
  ],
  剪刀: [boss('怎么停电了？我交电费了！', { mood: 'worried' })],
  洗浴中心: [
    boss('咳，下回早点起。', { mood: 'shy' }),
    staff('没问题！', { mood: 'sly', gesture: bow }),
  ],
  外卖美女: [boss('美女，留个电话，我给好评！', { mood: 'love' })],
  麻袋: [boss('谁套的麻袋？自己站出来，保证不扣钱。', { mood: 'angry' })],
  下水道: [boss('谁掀的？扣钱！', { mood: 'angry' })],
};

export const TIP = '锤子能敲老板的头。\n锤子也能砸墙上的通风口。';

export const ANSWER = numbered([
  '把锤子拖到老板头上',
  '点挂钟，再点放大的钟',
  '把外卖员的炸鸡拖给老板',
  '点外卖箱的盖子，把麻袋拖给老板',
  '用完炸鸡和麻袋，上滑外卖员',
  '把锤子拖到通风口',
  '上滑井盖',
  '点开电箱，把剪刀拖上去',
  '点电视，再点放大的电视',
  '上滑员工的口袋，把贵宾卡拖给老板',
]);
