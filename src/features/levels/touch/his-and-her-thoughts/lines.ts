import { laugh, nod, point } from '../../../../people/movements/basics';
import { browse, eat, typeAway, wipe } from '../../../../people/movements/chores';
import { clap, fidget } from '../../../../people/movements/feelings';
import { line } from '../shared';

export const HE = 0;
export const SHE = 1;

/** What each thought makes its owner say. Each has five, which fill the cloud in this order. */
export const LINES = {
  拉屎: line(HE, '带薪蹲坑半小时，等于公司请我拉！', { mood: 'smug', gesture: nod }),
  游戏: line(HE, '最后一把！赢了就睡，输了不算！', { mood: 'determined', gesture: typeAway }),
  学习资料: line(HE, '真是学习资料！你千万别点开！', { mood: 'scared', gesture: fidget }),
  美女: line(HE, '我就是研究一下，这袜子保不保暖。', { mood: 'love', gesture: browse }),
  锻刀: line(HE, '凌晨三点看人打铁，这才叫浪漫！', { mood: 'laughing', gesture: laugh }),
  美食: line(SHE, '先吃饱，才有力气减肥嘛！', { mood: 'happy', gesture: eat }),
  新闻: line(SHE, '谁跟谁分了？展开说说，我不困！', { mood: 'sly', gesture: point }),
  化妆品: line(SHE, '这三十支口红，哪支颜色一样了？', { mood: 'smug', gesture: wipe }),
  衣服: line(SHE, '衣柜都塞爆了，还是没衣服穿！', { mood: 'crying', gesture: fidget }),
  搞钱: line(SHE, '男人会跑，余额不会！搞钱！', { mood: 'laughing', gesture: clap }),
};

export type Thought = keyof typeof LINES;
export const THOUGHTS = Object.keys(LINES) as Thought[];

/** Two thoughts fit only when the thing of that name has been dragged onto their cell. */
export const CHANGES = {
  丝袜: { from: '美女', to: '黑丝美女' },
  西瓜: { from: '新闻', to: '八卦' },
} as const;
export type Change = keyof typeof CHANGES;

export const TIP = '照着影子，把念头放进两人的脑袋。晾衣绳上有“美女”要穿的，“新闻”要配着瓜才好看。';
