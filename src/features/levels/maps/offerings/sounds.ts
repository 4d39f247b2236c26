import { effect, effects, soundBank, speech } from '../../../../sound';
import { BAND, DRUMS } from '../../../../sound/instruments';
import { linesOf } from '../shared';
import { DANCE_SECONDS, LINES, RECORD } from './record';

const VOICES = ['old-man', 'villain'] as const;
const voices = [...Object.values(LINES), ...linesOf(RECORD)].map(({ effectUrl, str, qiPaoPos }) => [
  effectUrl?.replace('sound/', ''),
  speech(str, VOICES[qiPaoPos] ?? 'narrator'),
]);

/** In Hz, one for each quarter of a second. */
const RIFF = [440, 440, 523, 587, 659, 587, 523, 587, 440, 392, 330, 392, 440, 523, 440, 330];
const squareDance = Array.from({ length: DANCE_SECONDS * 4 }, (_, i) => [
  { at: i / 4, volume: 0.7, tone: BAND.lute.tone(RIFF[i % RIFF.length] ?? 440) },
  { at: i / 4, volume: 0.6, tone: i % 2 ? BAND.bass.tone(110) : DRUMS.drum },
]).flat();

export const sounds = soundBank({
  ...Object.fromEntries(voices),
  爆燃: effects.lighter,
  拉窗帘: effects.swoosh,
  广场舞: effect(0.26, squareDance),
});
