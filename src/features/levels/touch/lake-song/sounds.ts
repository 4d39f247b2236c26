import { after, effect, effects, soundBank, string, voice } from '../../../../sound';
import { BOATMAN, beatOf, SONG, type Verse } from './song';

/** Semitones above the keynote, by the number of the note less one. */
const SEMITONES = [0, 2, 4, 5, 7, 9, 11, 12];
const VOWELS = ['a', 'i', 'ao', 'ou', 'ia', 'ei'];
const BOATMAN_VOICE = { keyHz: 147, throat: 1.04 };
const GIRL_VOICE = { keyHz: 294, throat: 0.86 };

/** A note for each character as it lights up, over a plucked string. */
function sung(verse: Verse) {
  const { keyHz, throat } = verse.lyric.qiPaoPos === BOATMAN ? BOATMAN_VOICE : GIRL_VOICE;
  const beat = beatOf(verse);
  const notes = Array.from(verse.tune, (note, i) => {
    const pitch = keyHz * 2 ** ((SEMITONES[Number(note) - 1] as number) / 12);
    const vowels = VOWELS[verse.lyric.str.charCodeAt(i) % VOWELS.length] as string;
    return after(
      (i + 1) * beat,
      voice(pitch, beat, { vowels, throat, attack: 0.04, vibrato: 0.02, room: 0.3 }),
      string(2 * pitch, 2 * beat, { volume: 0.3 }),
    );
  });
  return effect(0.4, string(2 * keyHz, 2 * beat, { volume: 0.5 }), ...notes);
}

export const sounds = soundBank({
  ...Object.fromEntries(SONG.map((verse) => [verse.lyric.str, sung(verse)])),
  喝彩: effects.applause,
});
