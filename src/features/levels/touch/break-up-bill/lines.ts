/*
 * Holds the wording of the break-up level: labels for the bills, hints, and what the two say. The
 * payer's number decides the speaker, the usual mood and the column named in the hint, so an item
 * is described in one place.
 */
import type { Mood } from '../../../../people/look';
import { line } from '../shared';

/**
 * Also the indexes of the two columns, the speakers and the voices, so those lists must keep the
 * order him, her.
 */
export const [HE, SHE] = [0, 1];

/**
 * From HE, '锦旗+11.58' and '把墙上的锦旗' come the hint '把墙上的锦旗拖到小帅的支出里' and a smug line. SHE is cross
 * unless a mood is passed, as for the cat.
 */
const item = (
  payer: number,
  label: string,
  hint: string,
  words: string,
  mood: Mood = payer === HE ? 'smug' : 'cross',
) => ({
  label,
  hint: `${hint}拖到${payer === HE ? '小帅' : '小美'}的支出里`,
  line: line(payer, words, { mood }),
});

/** By the names of their nodes, in the order of the hints. Who paid speaks. */
export const ITEMS = {
  音乐盒: item(HE, '音乐盒+19.8', '把柜子上的音乐盒', '亏我还挑最流行的音乐盒送给你'),
  锦旗: item(HE, '锦旗+11.58', '把墙上的锦旗', '亏我送你这么用心的礼物'),
  砖戒: item(HE, '大钻戒+9.9', '把她手上的戒指', '谁敢说我不懂浪漫了'),
  炸鸡汉堡: item(HE, '炸鸡汉堡+50', '把汉堡', '亏我今天疯狂星期四特意给你买的炸鸡汉堡'),
  水晶凉鞋: item(HE, '水晶凉鞋+12.8', '把水晶凉鞋', '斗音上说每个女生都有一个公主梦'),
  黑丝: item(HE, '黑丝+98', '把黑丝袜', '这个我承认，确实我用的比较多'),
  '520礼物盒打开': item(
    HE,
    '520礼盒+55.8',
    '点开礼物盒，再把它',
    '你说你想要化妆品，我买了一套送你',
  ),
  银行卡: item(
    HE,
    '银行卡+100000',
    '用剪刀剪开枕头，把银行卡',
    '这些都是我辛辛苦苦赚来的，有什么问题吗？',
  ),
  运动鞋: item(SHE, '鞋子+700', '把他脚上的运动鞋', '都穿脏了，丢垃圾桶里面吧'),
  手表: item(SHE, '手表+3000', '把他的手表', '手表也是我给你买的，还给我'),
  睡衣: item(SHE, '睡衣+500', '把他的睡衣', '衣服是我买的，你也别穿我的'),
  剃须刀: item(SHE, '剃须刀+500', '把柜子上的剃须刀', '都用臭了，等会就丢垃圾桶里'),
  猫: item(SHE, '小猫+无价', '把小猫', '以后跟着我过好日子好不好', 'happy'),
  西装: item(SHE, '西装+20000', '点开衣柜，把西装', '都穿脏了，丢垃圾桶里面吧'),
  ns游戏机: item(SHE, '游戏机+2199', '点击购物袋，把游戏机', '都玩臭了，等会丢垃圾桶里去'),
  房产证: item(SHE, '房产证+1000000', '向下滑开抽屉，把房产证', '现在拿着你买的这些破烂滚出我家'),
};

/**
 * These have no label and no hint, as they are not booked; she speaks in both cases.
 */
export const WRONG_ITEMS = {
  化妆品: line(SHE, '这是我自己买的', { mood: 'angry' }),
  臭袜子: line(SHE, '别用你的臭袜子碰我的东西', { mood: 'angry' }),
};

export const OPENING = [
  line(HE, '既然我们都要分手了，那就算下我在你身上的花费，以后互不相欠！', {
    delayTime: 5,
    mood: 'smug',
  }),
  line(SHE, '算就算，谁怕谁！', { delayTime: 2, mood: 'cross' }),
];

export const CLOSING = [
  line(HE, '我突然感觉不想分手了', { delayTime: 2, mood: 'crying' }),
  line(SHE, '滚', { delayTime: 1, mood: 'angry' }),
] as const;
