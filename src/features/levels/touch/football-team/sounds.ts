import {
  after,
  bell,
  dialogue,
  effect,
  effects,
  repeat,
  soundBank,
  voice,
} from '../../../../sound';
import { linesOf } from '../shared';
import { STEPS } from './lines';

/** The singer's phrase, in hertz. */
const PHRASE = [262, 294, 392, 330, 440, 392];

export const sounds = soundBank({
  ...dialogue(['woman', 'man', 'old-woman', 'man', 'man'], linesOf(STEPS)),
  铜锣3声: effect(0.3, repeat(3, 0.43, bell(330, 0.7, { to: 300, ratio: 1.41, colour: 1.6 }))),
  红薯放屁: effects.fart,
  演唱会歌声: effect(
    0.25,
    ...PHRASE.map((pitch, i) =>
      after(i * 0.45, voice(pitch, 0.5, { vowels: 'ao', vibrato: 0.03, room: 0.5 })),
    ),
  ),
  拨浪鼓: effect(0.35, repeat(8, 0.12, bell(420, 0.08, { to: 300 }))),
  啼哭: effect(
    0.3,
    repeat(2, 0.4, voice(520, 0.32, { to: 430, vowels: 'ua', throat: 0.55, vibrato: 0.05 })),
  ),
  挪砖: effects.stones,
  拉窗帘: effects.swoosh,
  欢呼: effects.applause,
});
