/*
 * Holds what the girls say and the hints for the player, both indexed by step number. The level
 * also takes the girl's face from the mood of a line, and the sound bank splits the lines between
 * two voices after the seventh.
 */
import type { Mood } from '../../../../people/look';
import { line, NARRATOR } from '../shared';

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

/**
 * Hint k is for step k, as in LINES. Both lists get the same index, so an entry moved in one has
 * to move in the other.
 */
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
