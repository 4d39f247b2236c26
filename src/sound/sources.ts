import { seeded } from '../engine/random';
import type { Tone } from './tone';

/** Samples per second: enough for small loudspeakers, and cheap. Douyin takes only this and twice as many. */
export const RATE = 22_050;

/** Writes the samples from one index to another, at a pitch. */
type Source = (hz: number, from: number, to: number) => void;

/** The oscillators. */
export const SOURCES: Record<Tone['source'], (tone: Tone, out: Float32Array) => Source> = {
  /** A delay line of one period, low-pass filtered on every pass. */
  string({ pitch, colour = 0.5 }, out) {
    const turn = Math.round(RATE / pitch);
    // The string is plucked at a seventh of its length.
    const finger = Math.round(turn / 7);
    const dull = 0.02 + 0.4 * (1 - colour) ** 2;
    let soft = 0;
    return (hz, from, to) => {
      const period = RATE / hz;
      const whole = Math.round(period);
      const rest = period - whole;
      const smooth = dull + rest * rest;
      const before = (smooth - rest) / 2;
      const after = (smooth + rest) / 2;
      for (let i = from; i < to; i++) {
        const pull = i < 2 ? 0 : i < finger + 2 ? 1 : i < turn + 2 ? finger / (finger - turn) : 0;
        soft += (pull - soft) * (0.2 + 0.8 * colour);
        const at = i - whole;
        out[i] =
          soft +
          (at > 0
            ? before * (out[at + 1] as number) +
              (1 - smooth) * (out[at] as number) +
              after * (out[at - 1] as number)
            : 0);
      }
    };
  },

  bell({ colour = 1, ratio = 1 }, out) {
    let phase = 0;
    return (hz, from, to) => {
      const harsh = (colour / 2 / Math.PI) * (1 - from / out.length) ** 2;
      for (let i = from; i < to; i++) {
        phase += hz / RATE;
        out[i] = sine(phase + harsh * sine(phase * ratio));
      }
    };
  },

  voice({ pitch, to: end = pitch, vowels = 'a', throat = 1, seconds }, out) {
    const mouth = vowels.length > 1 ? vowels : vowels + vowels;
    const last = mouth.length - 1;
    // Each vowel's wave is built for the pitch at its time, so the formants don't slide with it.
    const waves = Array.from(mouth, (vowel, i) =>
      throatWave(MOUTHS[vowel] ?? [], throat, pitch * (end / pitch) ** (i / last)),
    );
    let phase = 0;
    return (hz, from, to) => {
      const place = (from / RATE / seconds) * last;
      const wave = waves[Math.floor(place)] as Float32Array;
      const next = waves[Math.ceil(place)] as Float32Array;
      const share = place % 1;
      for (let i = from; i < to; i++) {
        phase += (hz / RATE) * WAVE_SAMPLES;
        if (phase >= WAVE_SAMPLES) phase -= WAVE_SAMPLES;
        const at = phase | 0;
        const a = (wave[at] as number) * (1 - share) + (next[at] as number) * share;
        const b = (wave[at + 1] as number) * (1 - share) + (next[at + 1] as number) * share;
        out[i] = a + (b - a) * (phase - at);
      }
    };
  },

  /** White noise through a band-pass filter that follows the pitch. */
  noise({ colour = 1, pitch }, out) {
    const random = seeded(pitch);
    let low = 0;
    let band = 0;
    return (hz, from, to) => {
      const g = Math.tan((Math.PI * Math.min(hz, RATE * 0.45)) / RATE);
      const k = 1 / colour;
      const a = 1 / (1 + g * (g + k));
      for (let i = from; i < to; i++) {
        const v = a * (band + g * (random() * 2 - 1 - low));
        const l = low + g * v;
        band = 2 * v - band;
        low = 2 * l - low;
        out[i] = v;
      }
    };
  },
};

/** Formants in Hz: the frequencies that a mouth or a hollow body amplifies. */
const MOUTHS: Record<string, number[]> = {
  a: [850, 1250, 2700],
  o: [520, 900, 2600],
  e: [500, 1400, 2500],
  i: [300, 2300, 3100],
  u: [330, 750, 2400],
  m: [250, 1100],
  /** A fiddle's box. */
  f: [450, 800, 1200, 2600, 1800, 3600],
  /** A shawm's horn. */
  s: [1100, 700, 2100, 1500, 3300, 2700],
};

/** The length of the wave table: one period. */
const WAVE_SAMPLES = 512;
/** Higher frequencies are left to the sibilants. */
const HIGHEST_HARMONIC_HZ = 5000;

/** One period of a voice, summed from its harmonics so that it is band-limited. */
function throatWave(formants: number[], throat: number, pitch: number): Float32Array {
  const wave = new Float32Array(WAVE_SAMPLES + 1);
  for (let n = 1; n * pitch < HIGHEST_HARMONIC_HZ; n++) {
    const hz = n * pitch * throat;
    let loud = 0.02;
    formants.forEach((formant, i) => {
      loud += 1 / (i + 1) / (1 + ((hz - formant) / (60 + formant * 0.08)) ** 2);
    });
    loud /= n ** 0.5;
    for (let i = 0; i <= WAVE_SAMPLES; i++) {
      (wave[i] as number) += loud * (SINE[(n * i + n * n * 31) % WAVE_SAMPLES] as number);
    }
  }
  return wave;
}

const SINE = Float32Array.from({ length: WAVE_SAMPLES + 1 }, (_, i) =>
  Math.sin((i / WAVE_SAMPLES) * 2 * Math.PI),
);

/** A fast approximation of the sine; the angle is in full turns. */
function sine(turns: number): number {
  const place = (turns - Math.floor(turns)) * WAVE_SAMPLES;
  const at = place | 0;
  const low = SINE[at] as number;
  return low + ((SINE[at + 1] as number) - low) * (place - at);
}
