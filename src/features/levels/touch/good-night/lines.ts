/*
 * Holds what the couple say, the level's hints, and the table that links each finished step to its
 * hint.
 */
import { line } from '../shared';

export const LINES = [
  line(0, '老公晚安。今晚谁吵我，谁睡楼道。'),
  line(0, '阿嚏！好冷，我被子呢？！', { mood: 'cross' }),
  line(0, '暖和了，老公你最好啦。', { mood: 'happy' }),
  line(0, '又吵又冷，还让不让人睡了！', { mood: 'angry' }),
  line(1, '呼……一根骨头，专治磨牙。'),
];

/**
 * HINT_OF points here by position, so a hint added or moved in the middle needs its numbers
 * changed too. 香水2 stands for both feet.
 */
export const HINTS = [
  '把地毯上的遥控器拖到电视上',
  '点老公的手机，再点弹出的视频暂停',
  '把猫拖进猫窝',
  '把电蚊拍拖到老婆手臂的蚊子上',
  '老婆喊冷以后，赶快把床尾的被子拖给她',
  '把香水拖到老公的脚上，两只脚各一次',
  '在老公的肚子上向上滑，让他掉个头',
  '点一下台灯，把它关掉',
  '把地毯上的夹子拖到老公头上',
  '向上滑动窗帘，遮住霓虹灯',
  '在猫窝上向下滑，把骨头拖到老婆嘴里',
];

/** The hint that each step earns, by the name of its node. */
export const HINT_OF: Readonly<Record<string, number>> = {
  遥控器: 0,
  视频弹窗: 1,
  上滑人物男: 6,
  猫: 2,
  被子: 4,
  电蚊拍: 3,
  台灯亮光: 7,
  夹子: 8,
  关闭窗帘: 9,
  香水2: 5,
  骨头: 10,
};
