import type { Mood } from '../../../../people/look';
import { point } from '../../../../people/movements/basics';
import { cheer } from '../../../../people/movements/feelings';
import { type Line, line } from '../shared';

/** The bubbles. Husband and mistress have several, for the pictures that they are in. */
const [WIFE, HUSBAND, MISTRESS_ARRIVING, MISTRESS, BOYFRIEND, HUSBAND_RUINED, MISTRESS_RUINED] = [
  0, 1, 2, 3, 4, 5, 6,
] as const;

const says = (who: number, delayTime: number, mood: Mood, words: string, how: Partial<Line> = {}) =>
  line(who, words, { delayTime, mood, ...how });

export const SAYS = {
  opening: says(WIFE, 3, 'sad', '我腿一伤你就变心？那就离！'),
  signs: says(HUSBAND, 2, 'smug', '签！拿上钱走人！', { gesture: point }),
  slapped: says(MISTRESS_ARRIVING, 4, 'angry', '给她这么多？那都是我的钱！'),
  parted: says(HUSBAND, 3, 'smug', '离了我，看她怎么活！'),

  livingRoom: says(HUSBAND, 3, 'laughing', '装修！全要金的！'),
  suit: says(HUSBAND, 3, 'smug', '人靠衣装，叫我总裁。'),
  fur: says(MISTRESS, 3, 'love', '三伏天我也要穿貂！'),
  necklace: says(MISTRESS, 3, 'love', '才鸽子蛋大？凑合戴吧。'),
  project: says(HUSBAND, 4, 'sly', '有个大项目：给月亮贴瓷砖！'),
  allIn: says(HUSBAND, 2, 'laughing', '全押！稳赚！', { gesture: cheer }),
  bailiffs: says(HUSBAND, 3, 'shocked', '骗子跑了？我家具呢！'),
  ruined: says(HUSBAND_RUINED, 5, 'crying', '宝贝，我只剩下你了……'),
  leaves: says(MISTRESS_RUINED, 4.5, 'disgusted', '不，你连我也没了。'),

  stands: says(WIFE, 3, 'happy', '腿治好了，我站起来了！'),
  works: says(WIFE, 4, 'determined', '拿这点本钱，自己创业去！'),
  dates: says(WIFE, 3, 'shy', '事业有了，去见个人。'),
  engaged: says(WIFE, 3, 'love', '工资全交？那就结婚！'),
  gown: says(WIFE, 3, 'laughing', '这回的婚纱，我自己挑！'),
  hall: says(WIFE, 3, 'happy', '喜字贴大点，让隔壁看见。'),
  groom: says(BOYFRIEND, 3, 'love', '往后的路，我陪你走。'),

  begs: says(HUSBAND, 4.5, 'crying', '老婆，我三天没吃饭了，咱们复婚吧！'),
  refuses: says(WIFE, 2, 'smug', '你真是饿了！', { gesture: point }),
};

export const TIP = '把离婚协议书拖给丈夫。左边的钱帮她翻身，右边的钱让他败光。';
export const ANSWER =
  '把离婚协议书拖给丈夫。左边的钱依次拖到：治腿、创业；新赚的钱拖到：恋爱、婚纱、礼服、婚堂。' +
  '右边的钱依次拖到：装修、西装、貂皮、项链、项目、加仓、抵押、还债。最后把跪着的前夫拖到左边。';
