import { stamp } from '../../../../people/movements/feelings';
import { type Line, line, NARRATOR, type Trick } from '../shared';

const [STAFF, MOTHER, IN_LAW, WIFE] = [0, 1, 2, 3];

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

/** What the two say while there are differences to find. */
export const REMARKS = {
  mother: [
    line(MOTHER, '都说是等孩子。你看她带的，再看我带的！'),
    line(MOTHER, '她盼孙子，我盼闺女。差在哪儿，你找找！'),
  ],
  inLaw: [
    line(IN_LAW, '咱俩心情能一样吗？不信你挨个儿比！'),
    line(IN_LAW, '我带的全是孙子的。她带的？你自己点开看。'),
  ],
  bell: line(MOTHER, '专家？先别慌，听听里头怎么说！'),
} as const;
/** What they say while the family has to choose. */
export const PLEAS = {
  mother: line(MOTHER, '两条命啊！就没有能都保住的大夫吗？'),
  inLaw: line(IN_LAW, '大的小的我都要！这医院就没个专家？'),
} as const;

export const DuiHuaArray = [
  line(STAFF, '产妇有危险，要马上手术，家属在外面等！', { delayTime: 4 }),
  line(STAFF, '大人孩子情况都不好，家属快做决定！', { delayTime: 5 }),
  line(IN_LAW, '保小！那可是我的大孙子！', { delayTime: 4, mood: 'angry', gesture: stamp }),
  line(MOTHER, '保大！我就这么一个闺女啊！', { delayTime: 4, mood: 'crying' }),
  line(WIFE, '老公，谢谢你没放弃我们。', { delayTime: 2, mood: 'love' }),
];

const comments = (...texts: string[]) => texts.map((text) => line(NARRATOR, text));
export const BaDaSound = comments(
  '可怜那孩子了……',
  '还没看一眼这世界呢。',
  '当爹的就不再想想办法？',
);
export const BaXiaoSound = comments('可怜那姑娘了……', '孩子生下来就没了妈。', '这种丈夫，心真狠！');

export const SPECIALIST_SAYS = line(NARRATOR, '专家：大的小的都要保，我亲自主刀！');
export const HUSBAND_SAYS = line(NARRATOR, '丈夫：一家人整整齐齐，一个都不能少！');

/** The ten differences and the way out, in the order of the answer. */
export const HOW: Record<ClueName | 'menTouchNode', Trick> = {
  GaoXingBiaoQing: { tip: '她俩的脸，一个晴一个阴。', answer: '婆婆高兴的脸' },
  YingErChe: { tip: '只有一个人推了婴儿车来。', answer: '婴儿车' },
  YinZhuoZi: { tip: '婆婆手里有只银镯子。', answer: '右滑婆婆的手，点银镯子' },
  YingErYiFu: { tip: '婴儿衣服打在地上的包袱里。', answer: '上滑地上的包袱，点婴儿衣服' },
  NaiFen: { tip: '奶粉在婴儿车上。', answer: '上滑车上的袋子，点奶粉' },
  JiaoJiBiaoQing: { tip: '妈妈的脸上，全是担心。', answer: '妈妈焦急的脸' },
  XianHua: { tip: '妈妈带了花来。', answer: '鲜花' },
  TuJiDan: { tip: '地上那筐蛋，是给产妇补身子的。', answer: '土鸡蛋' },
  YunFuMao: { tip: '妈妈手里拿着顶帽子。', answer: '孕妇帽' },
  FanHe: { tip: '长凳上的饭盒里，鸡汤还热着。', answer: '饭盒' },
  menTouchNode: {
    tip: '保大保小都别按，手术室门口还有个门铃。',
    answer: '两个按钮都别按，点手术室的门铃',
  },
};
/** What is hardest to find: it has to be uncovered first. */
export const HARDEST = ['YinZhuoZi', 'NaiFen'] as const;
