import { line } from '../shared';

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
  地上丝袜: '向左滑开柜子，把毛线针拖到地上的毛上，再把织好的丝袜拖给她',
};

/** All are her boyfriend's: at the door, delighted, and taken aback. */
export const LINES = [
  line(0, '宝贝开门！过个年没见，想死你了！'),
  line(0, '别人过年胖三斤，你怎么还成仙女了！', { mood: 'love' }),
  line(0, '阿姨过年好……不好意思，我走错门了！', { mood: 'scared' }),
];
