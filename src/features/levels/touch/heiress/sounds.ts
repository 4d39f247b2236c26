import { dialogue, effects, music, soundBank } from '../../../../sound';
import { BIRTHDAY, CHAPTERS, REJECTIONS } from './lines';

const spoken = CHAPTERS.flatMap(({ chooseSays, chooseIconList }) => [
  ...chooseSays,
  ...chooseIconList.flatMap(({ answer }) => answer ?? []),
]);

export const sounds = soundBank({
  ...dialogue(['woman', 'man'], [...spoken, ...Object.values(REJECTIONS), BIRTHDAY]),
  背景: music('romantic', 1),
  礼成: effects.applause,
  打雷: effects.thunder,
});
