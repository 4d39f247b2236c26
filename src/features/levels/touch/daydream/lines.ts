import type { Mood } from '../../../../people/look';
import { line, numbered } from '../shared';

/** In ten thousands. */
export const PRIZE = 18_000;

/** The bubbles: the dreamer, his father, the maid. */
export const OPENING = line(0, '一亿八千万要是我的，我得这么花……', { mood: 'love' });

const purchase = (cost: number, speaker: number, words: string, mood: Mood = 'happy') => ({
  cost,
  line: line(speaker, words, { mood }),
});

/** By the names of their targets. The plane takes all that is left. */
export const PURCHASES = {
  房子: purchase(3000, 0, '先盖个别墅，厕所要十八个！', 'smug'),
  男人: purchase(200, 0, '这西装，连补丁都是金线的。'),
  老婆: purchase(500, 0, '媳妇，蛋糕买俩，吃一个看一个！', 'love'),
  扫把: purchase(100, 2, '老爷好，以后地归我扫。'),
  爸妈: purchase(1800, 1, '地不种了，我俩环游世界去！', 'laughing'),
  电动车: purchase(2000, 0, '给媳妇买辆车，专门去村口打酱油。'),
  鸭子: purchase(100, 0, '咱家的鸭，也得戴金链子！', 'laughing'),
  飞机模型: purchase(0, 0, '钱全买了飞机！……咦，油钱呢？', 'shocked'),
  银行卡: purchase(10_000, 0, '剩下的存银行，光利息就吃不完。', 'smug'),
  院子外的人: purchase(300, 0, '二舅？我还有个二舅？拿去花！', 'shocked'),
};

export const TIP = '房子都破成那样了，先拿彩票换一套。别的也挑着买，就是飞机养不起！';

export const ANSWER = numbered([
  '彩票拖到房子上',
  '男人',
  '老婆',
  '扫把',
  '爸妈',
  '电动车',
  '鸭子',
  '院子外的人',
  '向上滑动男人的裤兜',
  '彩票拖到银行卡上',
]);
