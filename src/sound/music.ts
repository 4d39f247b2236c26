import { seeded } from '../engine/random';
import { BAND, DRUMS, type Drum, type Player } from './instruments';
import { MOODS, type Mood, type MoodStyle } from './moods';
import { Scale } from './scale';
import type { Note, Score } from './score';
import { EIGHTHS_PER_BAR, makeTune } from './tune';

const MIDDLE_C_HZ = 261.6;
/** Between the strokes of a sustained plucked note. */
const TREMOLO_SECONDS = 0.11;
/** Of the four phrases of a piece, 0 to 1. */
const PHRASE_VOLUMES = [0.85, 0.95, 0.9, 1];

/**
 * Plays the nth phrase of an endless piece. The tune repeats after four phrases, with other
 * instruments, other ornaments and a new third phrase.
 */
export function playPhrase(mood: Mood, piece: number, phrase: number): Score {
  const round = phrase >> 2;
  const part = phrase % 4;
  const style: MoodStyle = MOODS[mood];
  const { leads } = style;
  const scale = new Scale(style.scale);
  const random = seeded(phrase);
  const key = style.key + ((piece * 5) % 7);
  const eighth = 30 / style.tempo;
  const notes: Note[] = [];

  const play = (player: Player, step: number, at: number, length: number, volume: number) => {
    const instrument = BAND[player];
    const pitch = MIDDLE_C_HZ * 2 ** ((key + scale.height(step)) / 12);
    notes.push({
      // Timing and volume vary slightly, as with human players.
      at: Math.max(0, at * eighth + (random() - 0.5) * 0.014),
      volume:
        volume * instrument.volume * (PHRASE_VOLUMES[part] as number) * (0.85 + random() * 0.15),
      tone: instrument.tone(pitch, length * eighth),
    });
  };

  const sing = (player: Player, step: number, at: number, length: number, volume: number) => {
    play(player, step, at, length, volume);
    // A grace note, which the first note of a phrase has no time for.
    if (at && length > 2 && random() < 0.3) play(player, step - 1, at - 0.3, 0.3, volume * 0.5);
    if (player === 'lute' && length > 2) {
      const strokes = Math.round((length * eighth) / TREMOLO_SECONDS);
      for (let n = 1; n < strokes; n++) {
        play(player, step, at + (n * length) / strokes, 1, volume * (0.3 + (0.3 * n) / strokes));
      }
    }
  };

  const lead = leads[(round + (part === 2 ? 1 : 0)) % leads.length] as Player;
  const second = leads[(round + 1) % leads.length] as Player;
  const bars = makeTune(style.theme, piece, round).slice(part * 4, part * 4 + 4);
  bars.forEach((bar, index) => {
    const start = index * EIGHTHS_PER_BAR;
    let at = start;
    for (const { step, length, rest } of bar) {
      if (!rest) {
        sing(lead, step, at, length, 0.13);
        // Near the end a second instrument doubles the notes on the beats.
        if (part === 3 && at % 2 === 0) play(second, step - 5, at, length, 0.06);
      }
      at += length;
    }
    const chord = scale.harmonise(bar, index === 0 || index === 3);
    const tone = (n: number) => chord[n] as number;
    follow(style.pattern, start, (n, at) => play(style.chords, tone(n) - 5, at, 1, 0.06));
    follow(style.bass, start, (n, at) => play('bass', tone(n) - 10, at, 2, 0.09));
    // The drums come in only after the tune has been introduced.
    if (phrase > 0) {
      for (const [drum, pattern] of Object.entries(style.drums)) {
        follow(pattern, start, (n, at) => {
          notes.push({ at: at * eighth, volume: n / 75, tone: DRUMS[drum as Drum] });
        });
      }
    }
  });
  notes.sort((a, b) => a.at - b.at);
  return { notes, seconds: 4 * EIGHTHS_PER_BAR * eighth };
}

/** Calls for each digit of a bar's pattern, however finely it is divided. */
function follow(pattern: string, start: number, hit: (digit: number, at: number) => void): void {
  for (let i = 0; i < pattern.length; i++) {
    if (pattern[i] !== '.') hit(Number(pattern[i]), start + (i * EIGHTHS_PER_BAR) / pattern.length);
  }
}
