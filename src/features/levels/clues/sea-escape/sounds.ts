/*
 * Builds the level's sound bank from named music and effects, and from dialogue in two voices for
 * the lines of four scenes, flattened into one list.
 */
import { dialogue, effects, music, soundBank } from '../../../../sound';
import { ABOARD, ON_THE_CLIFF, ON_THE_ISLAND, ON_THE_LEDGE } from './lines';

const SCENES = [ON_THE_CLIFF, ON_THE_LEDGE, ON_THE_ISLAND, ABOARD];

export const sounds = soundBank({
  场景一场景二: music('tense', 2),
  场景三背景音: music('sad', 2),
  下滑: effects.swoosh,
  女惨叫: effects.scream,
  船出现: effects.horn,
  信号枪: effects.fireworks,
  ...dialogue(['loud-girl', 'old-man'], SCENES.flatMap(Object.values)),
});
