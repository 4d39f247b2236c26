import { hall } from './hall';
import { RATE, SOURCES } from './sources';

/** One note or noise, from which all sounds are put together. */
export interface Tone {
  /** The oscillator: a plucked string, struck metal or wood, a voice, or noise. */
  source: 'string' | 'bell' | 'voice' | 'noise';
  /** In Hz; of a noise, the middle of its band. */
  pitch: number;
  /** The pitch it slides to. */
  to?: number;
  /** Seconds that the slide takes; the whole tone when missing. */
  slide?: number;
  seconds: number;
  /** Attack time in seconds. */
  attack?: number;
  /** How it dies away: 0 holds to the end, 1 falls evenly, 3 sounds struck. */
  fall?: number;
  /** A string's brightness, a bell's harshness, a noise's narrowness. */
  colour?: number;
  /** A bell's modulator as a multiple of its pitch: whole numbers ring clean, others clang. */
  ratio?: number;
  /** What a throat sings, from vowel to vowel: letters of `MOUTHS`. */
  vowels?: string;
  /** A throat's size: 1 is a man's, smaller ones sound younger. */
  throat?: number;
  /** Vibrato depth, as a share of the pitch. */
  vibrato?: number;
  /** Share of reverb. */
  room?: number;
}

export type Samples = Float32Array<ArrayBuffer>;
/** A generator that returns the samples. */
export type ToneWork = Generator<undefined, Samples, undefined>;

/** Pitch and loudness are updated at this interval. */
const CONTROL_SAMPLES = 32;
/** The generator yields at this interval. */
const YIELD_SAMPLES = 16 * CONTROL_SAMPLES;
/** How long the reverb outlasts the tone. */
const REVERB_SECONDS = 0.7;
/** The fade at the end of a tone, which avoids a click. */
const RELEASE_SECONDS = 0.05;
/** Reverb below this share of the peak can't be heard, and isn't made. */
const SILENCE = 0.002;

/** Renders a tone in one go, normalised to a peak of 1. */
export function makeTone(tone: Tone): Samples {
  const work = toneWork(tone);
  for (;;) {
    const { done, value } = work.next();
    if (done) return value;
  }
}

/** Renders a tone, yielding often so that the work can be spread over frames. */
export function* toneWork(tone: Tone): ToneWork {
  const { seconds, room = 0 } = tone;
  const length = Math.ceil(seconds * RATE);
  const dry = new Float32Array(length);
  let samples = new Float32Array(length + (room ? REVERB_SECONDS * RATE : 0));
  const source = SOURCES[tone.source](tone, dry);
  const echo = room ? hall(room) : undefined;
  let level = 0;
  let peak = 1e-9;
  for (let start = 0; start < samples.length; start += YIELD_SAMPLES) {
    const end = Math.min(start + YIELD_SAMPLES, samples.length);
    for (let from = start; from < Math.min(end, length); from += CONTROL_SAMPLES) {
      const to = Math.min(from + CONTROL_SAMPLES, length);
      source(pitchAt(tone, from / RATE), from, to);
      const slope = (loudnessAt(tone, to / RATE) - level) / (to - from);
      for (let i = from; i < to; i++) {
        level += slope;
        samples[i] = (dry[i] as number) * level;
      }
    }
    echo?.(samples, start, end);
    let loudest = 0;
    for (let i = start; i < end; i++) loudest = Math.max(loudest, Math.abs(samples[i] as number));
    peak = Math.max(peak, loudest);
    if (start >= length && loudest < peak * SILENCE) samples = samples.subarray(0, end);
    yield;
  }
  const gain = 1 / peak;
  for (let i = 0; i < samples.length; i++) {
    (samples[i] as number) *= gain;
    if (i % (YIELD_SAMPLES * 16) === 0) yield;
  }
  return samples;
}

/** The pitch at a time, in Hz. */
function pitchAt({ pitch, to = pitch, seconds, slide = seconds, vibrato = 0 }: Tone, time: number) {
  const tremble = vibrato * Math.min(time * 4, 1) * Math.sin(time * 34);
  return pitch * (to / pitch) ** Math.min(time / slide, 1) * (1 + tremble);
}

/** The loudness at a time, from 0 to 1. */
function loudnessAt({ seconds, attack = 0.003, fall = 2 }: Tone, time: number): number {
  const left = Math.max(0, seconds - time);
  const release = Math.min(seconds * 0.3, RELEASE_SECONDS);
  return Math.min(1, time / attack, left / release) * (left / seconds) ** fall;
}
