/*
 * Names the level's background music and its three sound effects.
 */
import { effects, music, soundBank } from '../../../../sound';

export const sounds = soundBank({
  背景: music('romantic', 2),
  剪纸: effects.scissors,
  拉开窗帘: effects.swoosh,
  喝彩: effects.applause,
});
