import { stamp } from '../../../../people/movements/feelings';
import { type Line, line, narration, numbered } from '../shared';

const [STAFF, MOTHER, IN_LAW] = [0, 1, 2];

export interface Clue {
  desc: string;
  line: Line;
  /** It is covered until something is swiped. */
  isCovered?: boolean;
}

export const ChaNode = {
  GaoXingBiaoQing: { desc: '高兴表情', line: line(IN_LAW, '马上抱大孙子喽，嘴都合不拢！') },
  YingErChe: { desc: '婴儿车', line: line(IN_LAW, '我孙子的头一辆车，必须顶配！') },
  YinZhuoZi: { desc: '银镯子', line: line(IN_LAW, '传家的银镯子，只传我孙子！'), isCovered: true },
  YingErYiFu: {
    desc: '婴儿衣服',
    line: line(IN_LAW, '孙子的衣裳，我备到了三岁！'),
    isCovered: true,
  },
  NaiFen: { desc: '奶粉', line: line(IN_LAW, '饿着谁也不能饿着我孙子！'), isCovered: true },
  JiaoJiBiaoQing: { desc: '焦急表情', line: line(MOTHER, '闺女从小怕疼，可急死我了……') },
  XianHua: { desc: '鲜花', line: line(MOTHER, '闺女最爱花，让她睁眼就看见。') },
  TuJiDan: { desc: '土鸡蛋', line: line(MOTHER, '攒了仨月的蛋，给闺女补身子。') },
  YunFuMao: { desc: '孕妇帽', line: line(MOTHER, '连夜织的帽子，闺女不能受风。') },
  FanHe: { desc: '饭盒', line: line(MOTHER, '鸡汤还热着，闺女一天没吃了。') },
} satisfies Record<string, Clue>;
export type ClueName = keyof typeof ChaNode;

export const DuiHuaArray = [
  line(STAFF, '产妇有危险，要马上手术，家属在外面等！', { delayTime: 4 }),
  line(STAFF, '大人孩子情况都不好，家属快做决定！', { delayTime: 5 }),
  line(IN_LAW, '保小！那可是我的大孙子！', { delayTime: 4, mood: 'angry', gesture: stamp }),
  line(MOTHER, '保大！我就这么一个闺女啊！', { delayTime: 4, mood: 'crying' }),
];

const comments = (...texts: string[]) => texts.map(narration);
export const BaDaSound = comments(
  '可怜那孩子了……',
  '还没看一眼这世界呢。',
  '当爹的就不再想想办法？',
);
export const BaXiaoSound = comments('可怜那姑娘了……', '孩子生下来就没了妈。', '这种丈夫，心真狠！');

export const SPECIALIST_SAYS = narration('专家：大的小的都要保，我亲自主刀！');
export const WIFE_SAYS = line(0, '老公，谢谢你没放弃我们。', { delayTime: 2, mood: 'love' });
export const HUSBAND_SAYS = narration('丈夫：一家人整整齐齐，一个都不能少！');

/** The two differences that are hardest to find: they have to be uncovered first. */
export const TIP = '婆婆手里有只银镯子，婴儿车上有罐奶粉。';
/** The ten differences and the way out. */
export const ANSWER = numbered([
  '婆婆高兴的脸',
  '婴儿车',
  '右滑婆婆的手，点银镯子',
  '上滑地上的包袱，点婴儿衣服',
  '上滑车上的袋子，点奶粉',
  '妈妈焦急的脸',
  '鲜花',
  '土鸡蛋',
  '孕妇帽',
  '饭盒',
  '两个按钮都别按，点手术室的门铃',
]);
