/*
 * Holds the level's title, the man's remarks and the hints.
 */
import type { Mood } from '../../../../people/look';
import { line } from '../shared';

const says = (text: string, mood: Mood) => line(0, text, { mood });

export const TITLE = '帮细狗变成型男';

/**
 * Some remarks greet a move that worked, others explain why one didn't, such as `notBathed` or
 * `stillWet`. The face is chosen here with the words, so change both together.
 */
export const SAYS = {
  juice: says('苦瓜汁真败火，痘痘全跑了！', 'happy'),
  tea: says('枸杞真上头，再来一杯！', 'determined'),
  egg: says('这蛋有劲儿，猛男就得补蛋白！', 'laughing'),
  partner: says('有陪练就是轻松，一点都不累！', 'smug'),
  notMyType: says('他不是我的菜！', 'disgusted'),
  tooWeak: says('我太虚了，连澡都搓不动……', 'tired'),
  tooDirty: says('这水也太脏了，越洗越黑！', 'disgusted'),
  bath: says('洗得真舒服，搓掉二斤泥！', 'happy'),
  dried: says('发型一吹，妥妥的型男！', 'smug'),
  notBathed: says('我还没洗澡呢，都馊了！', 'worried'),
  stillWet: says('头发还滴着水，现在穿不合适！', 'worried'),
  shoes: says('这皮鞋，正合脚！', 'happy'),
  suit: says('西装有点紧，都怪肌肉太大！', 'smug'),
  tooHeavy: says('太重了，是它举我还是我举它？', 'scared'),
  stillTooHeavy: says('还是举不动！这身肌肉，是用来看的。', 'smug'),
  powder: says('蛋白粉过期了……我更虚了……', 'dizzy'),
  boast: says('从今天起，请叫我西装猛男！', 'laughing'),
};

/**
 * Ordered so that a hint doesn't need a later one: hen before egg, training before bath, bath
 * before fan, fan before shoes.
 */
export const HINTS = [
  '把桌上的苦瓜汁拖给男生',
  '把桌上的枸杞水拖给男生',
  '点击手机，再点击屏幕上的陪练',
  '把猛男海报拖给母鸡，母鸡走后把鸡蛋拖给男生',
  '把门口的洗衣液倒进浴缸，练壮后把男生拖进浴缸',
  '洗完澡，把墙上的风扇拖给男生',
  '吹干头发后，把皮鞋拖给男生',
  '向上滑动电视的插头，再把电视里的西装拖给男生',
];
