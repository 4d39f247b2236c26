import { type Line, line } from '../shared';

/** By the name of the move that earns each. */
export const HINTS = {
  洗发水: '把洗发水拖到她头上',
  假发: '把挂着的假发拖给她',
  面膜: '把面膜拖到她脸上',
  绳子: '把挂着的跳绳拖给她',
  洗衣服: '向右滑开洗衣机，把她的脏棉袄和脏棉裤拖进去',
  窗帘: '把黄色的窗帘拖给她',
  鸡蛋: '向右滑走窗台上的鸡，把鸡蛋拖给她',
  剪刀: '把剪刀拖给她，剪掉腋毛',
  地上丝袜: '向左滑开柜子，把毛线针拖到地上的毛上，再把织好的丝袜拖给她。最后点门',
};

export const LINES = [
  line(0, '宝贝开门！一个年没见，想死你了！'),
  line(0, '别人过年胖三斤，你怎么还成仙女了！', { mood: 'love' }),
];

const rejection = (words: string) => line(0, words, { mood: 'scared' });

/** What he says to a thing that she should never have used. */
export const SPOILED = {
  丝袜脱: rejection('丝袜套头？大过年的，别打劫我！'),
  脱毛膏: rejection('头发呢？大师，我走错庙门了！'),
  直板夹: rejection('头发都烤糊了！你被雷劈了？'),
};

/** What he says to a step that is missing. What catches the eye first stands first. */
export const MISSING: Record<keyof typeof HINTS, Line> = {
  洗衣服: rejection('阿姨过年好……不好意思，我走错门了！'),
  绳子: rejection('年夜饭还没消化吧？快跳跳绳！'),
  洗发水: rejection('什么味儿？你过年没洗头？'),
  假发: rejection('说好的长头发呢？'),
  鸡蛋: rejection('一脸灰！你刚从灶里爬出来？'),
  面膜: rejection('过年吃了几斤辣椒？快敷面膜！'),
  剪刀: rejection('你胳肢窝里夹着把刷子？'),
  窗帘: rejection('见我就穿运动服？裙子呢？'),
  地上丝袜: rejection('下雪天光着腿？丝袜呢？'),
};
