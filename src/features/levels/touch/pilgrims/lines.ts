import { cheer } from '../../../../people/movements/feelings';
import { line } from '../shared';

const [MASTER, HORSE, PORTER, PIG, MONKEY] = [0, 1, 2, 3, 4];

/** By the names of the targets: the hint that each earns, and what is said. */
export const TARGETS = {
  车身: { hint: 0, line: line(MASTER, '善哉！早知有敞篷车，何必走十四年！') },
  木杆: { hint: 6, line: line(MASTER, '亮出招牌，看哪个妖怪还敢拦路！') },
  马腿: { hint: 1, line: line(HORSE, '换上风火轮，腰不酸了，腿不瘸了！') },
  马嘴: { hint: 2, line: line(HORSE, '全糖加珍珠！这破草我一口也不吃了！') },
  铁笼子: { hint: 5, line: line(MASTER, '这笼子结实！快把悟空关进来，别误伤了他！') },
  沙僧头: { hint: 3, line: line(PORTER, '大师兄！二师兄！我有头发啦！', { mood: 'laughing' }) },
  苹果: { hint: 4, line: line(MASTER, '蟠桃，真香！', { delayTime: 2, mood: 'love' }) },
  钉耙: { hint: 8, line: line(PIG, '纯金的！可嫦娥不看着，俺没劲儿打呀。', { mood: 'smug' }) },
  月亮: { hint: 9, line: line(PIG, '嫦娥妹妹，看俺的！', { delayTime: 2, mood: 'love' }) },
  笼中悟空: { hint: 11, line: line(MONKEY, '俺老孙回来也！', { delayTime: 2, gesture: cheer }) },
};

export type Target = keyof typeof TARGETS;

export const HINTS = [
  '把钱拖到破木车上',
  '把钱拖到白马受伤的腿上',
  '把钱拖到白马的嘴上',
  '把钱拖到沙僧的秃头上',
  '把钱拖到师父手里的烂苹果上',
  '把钱拖到车上的破铁笼上',
  '把钱拖到挂着破旗的木杆上',
  '有了金笼子，把变成丧尸的悟空拖进去',
  '把钱拖到八戒背后的钉耙上',
  '先关好悟空，再向右滑开乌云，把钱拖给月亮',
  '打完丧尸，把嫦娥的解药拖给笼子里的悟空',
  '把钱拖给吃过解药的悟空',
];
