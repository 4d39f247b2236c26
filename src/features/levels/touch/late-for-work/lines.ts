import { point } from '../../../../people/movements/basics';
import { bow } from '../../../../people/movements/feelings';
import { type Line, line, type Trick } from '../shared';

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

/** What the boss says to a touch in vain, and so gives away. */
export const REMARKS = {
  manhole: boss('井盖别往上掀，底下通着办公室！'),
  manholeOff: boss('地道都挖好了，还敲！'),
  boxShut: boss('电箱关着呢，打不开的！', { mood: 'smug' }),
  boxOpen: boss('谁敢拿剪刀剪我的电线？'),
  boxCut: boss('电线都断了，还碰！'),
};

/** What is said at each trick, in this order. */
export const EXCHANGES = {
  通风口: [boss('楼上的耗子怎么穿高跟鞋啊？', { mood: 'worried' })],
  锤子敲老板: [boss('大白天的，哪来这么多星星？', { mood: 'dizzy' })],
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
    staff('好嘞，老板！', { mood: 'sly', gesture: bow }),
  ],
  外卖美女: [boss('美女，留个电话，我给好评！', { mood: 'love' })],
  麻袋: [boss('谁套的麻袋？自己站出来，我保证不扣钱。', { mood: 'angry' })],
  下水道: [boss('谁掀的？扣钱！', { mood: 'angry' })],
};

/** In the order in which the answer lists them. */
export const HOW: Record<keyof typeof EXCHANGES, Trick> = {
  锤子敲老板: { tip: '锤子能敲老板的头。', answer: '把锤子拖到老板头上' },
  闹钟: { tip: '迟没迟到，墙上的钟说了算。', answer: '点挂钟，再点放大的钟' },
  华莱士: { tip: '老板还没吃早饭，外卖员有炸鸡。', answer: '把外卖员的炸鸡拖给老板' },
  麻袋: { tip: '外卖箱里不光有外卖。', answer: '点外卖箱的盖子，把麻袋拖给老板' },
  外卖美女: { tip: '外卖员空了手，就露真容。', answer: '用完炸鸡和麻袋，上滑外卖员' },
  通风口: { tip: '锤子也能砸墙上的通风口。', answer: '把锤子拖到通风口' },
  下水道: { tip: '井盖下面也有路。', answer: '上滑井盖' },
  剪刀: { tip: '一停电，谁也看不见谁迟到。', answer: '点开电箱，把剪刀拖上去' },
  新闻: { tip: '电视上也能找到借口。', answer: '点电视，再点放大的电视' },
  洗浴中心: { tip: '员工的口袋里有老板喜欢的卡。', answer: '上滑员工的口袋，把贵宾卡拖给老板' },
};
