import type { Mood } from '../../../../people/look';
import { line, NARRATOR, written } from '../shared';

const says = (text: string, mood: Mood, delayTime = 3) => line(NARRATOR, text, { mood, delayTime });

/** Line k belongs to step k: seven of the upper bunk, then five of the lower. */
export const LINES = [
  says('上铺：谁开的空调？本公主要冻成冰雕了！', 'scared'),
  says('上铺：大胆！竟敢掀本公主的被子！', 'angry'),
  says('上铺：呕——这袜子是腌了三年吗？', 'dizzy'),
  says('上铺：五分钟……就再睡五分钟嘛……', 'tired'),
  says('上铺：哇，好凉！我不要这种洗脸服务！', 'shocked'),
  says('上铺：阿——嚏！谁在宿舍炒辣椒？', 'crying'),
  says('上铺：我的眼睛！太阳怎么上床了？', 'hurt'),
  says('下铺：哎呀，这是谁的腿，这么好看～', 'love'),
  says('下铺：好臭！先声明，不是我放的！', 'disgusted'),
  says('下铺：嗡嗡嗡，吵死了！吃我一脚！', 'angry'),
  says('下铺：别吹了！我是睡了，不是走了！', 'dizzy'),
  says('下铺：我的男神怎么跟她合影了？呜呜，这觉没法睡了！', 'crying', 4),
];

/** Who has a bubble, in the order of the level's speakers. */
const [WAKER, PRINCESS, FAN] = [0, 1, 2];
const WRAPPED = written(WAKER, '下铺裹得像粽子，先掀她的被子！');

/** What is said to things that are tapped, or dropped where they do nothing. */
export const REMARKS = {
  princess: [written(PRINCESS, '嗯……先叫下铺的……'), written(PRINCESS, '呼……本公主不在……')] as const,
  fan: [written(FAN, '呼……上铺先起……'), written(FAN, '男神……别走……')] as const,
  princessIsUp: written(PRINCESS, '本公主醒了！该下铺了！'),
  fanIsUp: written(FAN, '上铺墙上，挂的是谁的合影？'),
  sock: written(WAKER, '臭袜子给我！我来熏上铺！'),
  clock: written(WAKER, '闹钟给我！我贴着上铺的耳朵放！'),
  spray: written(WAKER, '喷雾给我！我手稳！'),
  torch: written(WAKER, '手电筒给我！我来照上铺！'),
  basin: written(WAKER, '往上铺脸上泼，别泼我！'),
  bag: written(WAKER, '我包里有好东西，翻盖就行！'),
  wrapped: WRAPPED,
  stockings: written(WAKER, '给下铺套脚上！'),
  bug: written(WAKER, '放下铺身上，臭醒她！'),
  fly: written(WAKER, '下铺的脚丫子最怕痒！'),
  photo: written(WAKER, '下铺坐起来了，再给她看！'),
  photoNow: written(WAKER, '快，拿给下铺看！'),
};
/** The first time that the princess lies down again. */
export const IT_WORKS = written(WAKER, '又躺下了？没事，快醒了，接着来！');

export const HINTS = [
  '点一下墙上的空调',
  '向下滑，扯掉上铺的被子',
  '把鞋上的臭袜子拖给梯子上的女生',
  '向上滑开紫色枕头，把闹钟拖给梯子上的女生',
  '把床下的水盆拖到上铺女生的脸上',
  '向上滑开黄色挎包，把喷雾拖到她手上',
  '向右滑开柜门，把手电筒拖给梯子上的女生',
  '向上滑开下铺的被子，把丝袜拖到她脚上',
  '掀开下铺的被子，把墙上的臭屁虫拖到她身上',
  '掀开下铺的被子，把床边的苍蝇拖到她脚上',
  '掀开下铺的被子，点手机，再点播放',
  '下铺坐起来以后，把上铺墙上的合影拖给她',
];
