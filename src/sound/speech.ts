import type { Note, Score } from './score';

interface Voice {
  /** In Hz. */
  pitch: number;
  /** Size of the throat; 1 is a man's. */
  throat: number;
  /** Syllables a second. */
  speed: number;
  /** How far the pitch moves, 1 being lively. */
  song: number;
  /** Share by which an old voice trembles. */
  vibrato?: number;
}

export const VOICES = {
  man: { pitch: 135, throat: 1, speed: 6, song: 1 },
  woman: { pitch: 235, throat: 0.86, speed: 6.4, song: 1.1 },
  'dry-woman': { pitch: 188, throat: 0.92, speed: 7.2, song: 0.35 },
  'loud-girl': { pitch: 285, throat: 0.9, speed: 6.8, song: 1.6 },
  'old-man': { pitch: 118, throat: 1.04, speed: 4.8, song: 1, vibrato: 0.03 },
  'old-woman': { pitch: 205, throat: 0.9, speed: 5, song: 1.2, vibrato: 0.035 },
  boy: { pitch: 270, throat: 0.78, speed: 6.6, song: 1.1 },
  child: { pitch: 340, throat: 0.7, speed: 5.8, song: 1.3 },
  villain: { pitch: 92, throat: 1.12, speed: 4.6, song: 0.8 },
  narrator: { pitch: 155, throat: 0.97, speed: 5.2, song: 0.5 },
} satisfies Record<string, Voice>;

export type Speaker = keyof typeof VOICES;

/** The vowel sequences of a syllable. */
const VOWELS = ['a', 'o', 'e', 'i', 'u', 'ua', 'ai', 'ao', 'ou', 'ia', 'ei', 'am', 'em', 'ie'];
/** What laughs, sobs and calls sound like in any voice. */
const CALLS: Partial<Record<string, string>> = {
  哈: 'a',
  啊: 'a',
  呜: 'u',
  哇: 'ua',
  呀: 'ia',
  哎: 'ai',
  嘿: 'ei',
  喂: 'ei',
  哦: 'o',
  哼: 'em',
  嗯: 'em',
};
/** The four tones: where the pitch of a syllable begins and ends. */
const TONES = [
  [1.14, 1.14],
  [0.96, 1.18],
  [0.88, 0.84],
  [1.24, 0.86],
] as const;

/** Babble with the length, rhythm and melody of the text: a syllable for each character. */
export function babble(text: string, speaker: Speaker): Score {
  const voice: Voice = VOICES[speaker];
  const notes: Note[] = [];
  let at = 0;
  for (const [, words = '', end = ''] of text.matchAll(/([^，。！？、；：…~,.!?;]+)(.?)/g)) {
    const syllables = words.match(/[\u3400-\u9fff]|\d|[aeiouü]+/giu) ?? [];
    const shouted = /[！!]/.test(end);
    const asked = /[？?]/.test(end);
    const loud = shouted ? 1 : end === '…' ? 0.6 : 0.8;
    syllables.forEach((syllable, i) => {
      const left = syllables.length - 1 - i;
      // The same character always sounds the same.
      const code = Math.imul(syllable.codePointAt(0) as number, 0x9e3779b1) >>> 12;
      // A question rises at its end, whatever tone its last syllable has.
      const risen = asked && left === 0;
      const [from, to] = TONES[risen ? 0 : (code >> 3) % 4] as readonly [number, number];
      const line = (shouted ? 1.15 : 1) * (1.06 - (0.12 * i) / syllables.length);
      const rise = risen ? 1.35 : 1;
      const bend = (factor: number) => voice.pitch * line * factor ** voice.song;
      const seconds = (left === 0 ? 1.5 : 1) / voice.speed;
      if (code % 3 === 0) notes.push(consonant(at, code, loud));
      notes.push({
        at: at + (code % 3 === 0 ? 0.03 : 0),
        volume: loud * 0.55,
        tone: {
          source: 'voice',
          vowels: CALLS[syllable] ?? (VOWELS[code % VOWELS.length] as string),
          throat: voice.throat,
          pitch: bend(from),
          to: bend(to) * rise,
          seconds: seconds * 1.05,
          attack: 0.02,
          fall: 0.35,
          vibrato: voice.vibrato ?? 0.008,
        },
      });
      at += seconds;
    });
    at += '，、'.includes(end) ? 0.12 : 0.3;
  }
  return { notes, seconds: at };
}

/** The hiss that opens some syllables. */
function consonant(at: number, code: number, loud: number): Note {
  const pitch = [2600, 3800, 5200][(code % 7) % 3] as number;
  return {
    at,
    volume: loud * 0.12,
    tone: { source: 'noise', pitch, seconds: 0.06, attack: 0.02, fall: 1, colour: 1.5 },
  };
}
