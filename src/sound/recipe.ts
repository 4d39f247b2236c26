import { seeded } from '../engine/random';
import type { Mood } from './moods';
import type { Note } from './score';
import type { Speaker } from './speech';
import type { Tone } from './tone';

/** Says in a few words how a sound is made. */
export type Recipe =
  | { readonly kind: 'music'; readonly mood: Mood; readonly piece: number }
  | { readonly kind: 'effect'; readonly notes: readonly Note[] }
  | { readonly kind: 'speech'; readonly text: string; readonly speaker: Speaker };

/** Endless music. Pieces of the same mood have tunes and keys of their own. */
export function music(mood: Mood, piece = 0): Recipe {
  return { kind: 'music', mood, piece };
}

/** Tones that begin together, unless `after` moves them; the volume is that of the whole. */
export function effect(volume: number, ...notes: (Note | Note[])[]): Recipe {
  const all = notes.flat().map((note) => ({ ...note, volume: note.volume * volume }));
  return { kind: 'effect', notes: all.sort((a, b) => a.at - b.at) };
}

/** A spoken line: babble in the speaker's voice, as long as the text. */
export function speech(text: string, speaker: Speaker): Recipe {
  return { kind: 'speech', text, speaker };
}

type Details = Partial<Tone> & { volume?: number };

function layer(source: Tone['source'], fall: number) {
  return (pitch: number, seconds: number, { volume = 1, ...details }: Details = {}): Note => ({
    at: 0,
    volume,
    tone: { source, pitch, seconds, fall, ...details },
  });
}

/** Struck metal, wood or skin. */
export const bell = layer('bell', 2.5);
/** A plucked string. */
export const string = layer('string', 2);
/** Rushing air, from 200 Hz (a rumble) to 8000 Hz (a hiss). */
export const noise = layer('noise', 2);
/** A person's or an animal's cry. */
export const voice = layer('voice', 0.5);

/** The same a little later. */
export function after(seconds: number, ...notes: (Note | Note[])[]): Note[] {
  return notes.flat().map((note) => ({ ...note, at: note.at + seconds }));
}

/** The same several times, so many seconds apart. */
export function repeat(times: number, gap: number, ...notes: (Note | Note[])[]): Note[] {
  return Array.from({ length: times }, (_, n) => after(n * gap, ...notes)).flat();
}

/** The same many times, here and there within some seconds, fewer towards the end. */
export function scatter(times: number, seconds: number, ...notes: Note[]): Note[] {
  const random = seeded(times);
  return Array.from({ length: times }, () => after(seconds * random() ** 1.5, ...notes)).flat();
}
