/*
 * Collects what the chapters and the two separate lines say, and joins it with music and effects.
 */
import { dialogue, effects, music, soundBank } from '../../../../sound';
import { BIRTHDAY, CHAPTERS, REJECTION } from './lines';

/**
 * An icon without an `answer` adds nothing.
 */
const spoken = CHAPTERS.flatMap(({ chooseSays, chooseIconList }) => [
  ...chooseSays,
  ...chooseIconList.flatMap(({ answer }) => answer ?? []),
]);

export const sounds = soundBank({
  ...dialogue(['woman', 'man'], [...spoken, REJECTION, BIRTHDAY]),
  背景: music('romantic', 1),
  礼成: effects.applause,
  打雷: effects.thunder,
});
