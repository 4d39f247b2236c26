/*
 * Names the sounds of the negotiation map: three are synthesised here from noise and voice, the
 * others come from the shared effects and music.
 */
import { effect, effects, music, noise, soundBank, voice } from '../../../../sound';

export const sounds = soundBank({
  '吃东西0.2': effect(0.6, noise(1500, 0.07), noise(700, 0.18, { volume: 0.5 })),
  '放屁声1.1': effect(0.32, voice(120, 1.1, { to: 55, vowels: 'ouoe', vibrato: 0.25 })),
  '吐气1.1': effect(0.5, noise(900, 1.1, { to: 450, attack: 0.15 })),
  擦: effects.swoosh,
  轰: effects.explosion,
  掌声: effects.applause,
  谈判: music('tense', 3),
});
