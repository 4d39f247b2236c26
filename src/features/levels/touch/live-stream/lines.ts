import type { Mood } from '../../../../people/look';
import { line, type Steps } from '../shared';

const step = (hint: string, delayTime: number, words: string, mood: Mood = 'happy') => ({
  hint,
  line: line(0, words, { delayTime, mood }),
});

export const OPENING = line(0, '辞职播了三年，粉丝三个……哪位大哥刷个火箭呀？');

export const STEPS = {
  头: step('把火箭拖到她灰扑扑的头上', 3, '谢谢大哥！这回不用开十级美颜啦！', 'love'),
  身体: step('把火箭拖到她的破衣服上', 2.5, '高定礼服，这就安排！'),
  脚: step('把火箭拖到她的脚上', 3, '再见了，陪我八年的绿拖鞋！', 'laughing'),
  地板: step('把火箭拖到水泥地上', 3, '这地板亮得，我都不敢下脚！'),
  墙: step('把火箭拖到掉皮的墙上', 2.5, '家人们，墙不掉渣啦！', 'laughing'),
  手机: step('把火箭拖到碎屏的手机上', 3, '新手机真清楚！点开看看有多少粉丝？'),
  支架: step('把火箭拖到木头手机支架上', 3, '补光灯一打，谁还不是个仙女！', 'smug'),
  窗户: step('把火箭拖到糊着报纸的窗户上', 2, '窗帘后面有啥？'),
  桌子: step('把火箭拖到瘸腿的桌子上', 2, '泡面，退下！', 'love'),
  信号锅: step('把火箭拖到柜顶的信号锅上', 2, '终于不卡啦！', 'laughing'),
  柜子: step('把火箭拖到破柜子上', 3, '酒柜是有了，就是这杯子拿不出手。'),
  酒杯: step('把火箭拖到新柜子里的破酒杯上', 3, '香槟塔走起，敬榜一大哥！', 'laughing'),
  粉丝数: step('点击手机，把火箭拖到粉丝数上，再点一下关掉', 2.5, '一个亿？我火啦！', 'love'),
  自行车: step('向右滑开新窗帘，把火箭拖给自行车', 3, '两个轮子变四个，再也不掉链子！', 'smug'),
  腋下: step(
    '最后向上滑起她的左手，把火箭拖到腋下',
    3,
    '三百六十度无死角，我就是一姐！',
    'laughing',
  ),
} satisfies Steps;
