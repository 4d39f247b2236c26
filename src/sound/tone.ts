import { seeded } from '../engine/random';

/** Samples per second: enough for small loudspeakers, and cheap. */
export const RATE = 24_000;

/** One note or noise, from which all sounds are put together. */
export interface Tone {
  /** What swings: a plucked string, struck metal or wood, a throat, or rushing air. */
  source: 'string' | 'bell' | 'voice' | 'noise';
  /** In Hz; of a noise, the middle of its band. */
  pitch: number;
  /** The pitch it slides to. */
  to?: number;
  /** Seconds that the slide takes; the whole tone when missing. */
  slide?: number;
  seconds: number;
  /** Seconds until it is loudest. */
  attack?: number;
  /** How it dies away: 0 holds to the end, 1 falls evenly, 3 sounds struck. */
  fall?: number;
  /** A string's brightness, a bell's harshness, a noise's narrowness. */
  colour?: number;
  /** A bell's second swing as a multiple of its pitch: whole numbers ring clean, others clang. */
  ratio?: number;
  /** What a throat sings, from vowel to vowel: letters of `THROATS`. */
  vowels?: string;
  /** A throat's size: 1 is a man's, smaller ones sound younger. */
  throat?: number;
  /** Share of the pitch by which it trembles. */
  vibrato?: number;
  /** Share of echo from the walls. */
  room?: number;
}

export type Samples = Float32Array<ArrayBuffer>;
/** Ends with the samples. */
export type ToneWork = Generator<undefined, Samples, undefined>;

/** Writes the samples between two places at a pitch. */
type Source = (hz: number, from: number, to: number) => void;

/** Pitch is set anew after so many samples. */
const STEP = 32;
/** Samples between two steps of the work. */
const PAUSE = 256 * STEP;
/** Seconds that the echo outlasts the tone. */
const ECHO = 0.7;

/** Makes the samples of a tone at once; the loudest is 1. */
export function makeTone(tone: Tone): Samples {
  const work = toneWork(tone);
  for (;;) {
    const { done, value } = work.next();
    if (done) return value;
  }
}

/** Makes the samples of a tone in small steps, so that the work can be spread over frames. */
export function* toneWork(tone: Tone): ToneWork {
  const { pitch, to = pitch, seconds, slide = seconds, vibrato = 0, room = 0 } = tone;
  const length = Math.ceil(seconds * RATE);
  const samples = new Float32Array(length + (room ? ECHO * RATE : 0));
  const source = SOURCES[tone.source](tone, samples);
  for (let from = 0; from < length; from += STEP) {
    const time = from / RATE;
    const tremble = vibrato * Math.min(time * 4, 1) * Math.sin(time * 34);
    const hz = pitch * (to / pitch) ** Math.min(time / slide, 1) * (1 + tremble);
    source(hz, from, Math.min(from + STEP, length));
    if (from % PAUSE === 0) yield;
  }
  shape(samples, length, tone);
  if (room) yield* addRoom(samples, room);
  yield;
  let peak = 1e-9;
  for (let i = 0; i < samples.length; i++) {
    const size = Math.abs(samples[i] as number);
    if (size > peak) peak = size;
  }
  const gain = 1 / peak;
  for (let i = 0; i < samples.length; i++) (samples[i] as number) *= gain;
  return samples;
}

/** Loudness over time; the ends are soft, so that nothing clicks. */
function shape(samples: Float32Array, length: number, { attack = 0.003, fall = 2 }: Tone): void {
  const rise = attack * RATE;
  const release = Math.min(length * 0.3, 0.05 * RATE);
  let level = 0;
  for (let from = 0; from < length; from += STEP) {
    const end = Math.min(from + STEP, length);
    const next = Math.min(1, end / rise, (length - end) / release) * (1 - end / length) ** fall;
    const slope = (next - level) / (end - from);
    for (let i = from; i < end; i++) {
      level += slope;
      (samples[i] as number) *= level;
    }
  }
}

const SOURCES: Record<Tone['source'], (tone: Tone, out: Float32Array) => Source> = {
  /** A loop as long as one swing, which grows duller with every turn. */
  string({ pitch, colour = 0.5 }, out) {
    const turn = Math.round(RATE / pitch);
    // The finger lifts the string at a seventh of its length.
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
    // Built for the pitch of its moment: the mouth stays as large as it is when the pitch slides.
    const waves = Array.from(mouth, (vowel, i) =>
      throatWave(THROATS[vowel] ?? [], throat, pitch * (end / pitch) ** (i / last)),
    );
    let phase = 0;
    return (hz, from, to) => {
      const place = (from / RATE / seconds) * last;
      const wave = waves[Math.floor(place)] as Float32Array;
      const next = waves[Math.ceil(place)] as Float32Array;
      const share = place % 1;
      for (let i = from; i < to; i++) {
        phase += (hz / RATE) * WAVE;
        if (phase >= WAVE) phase -= WAVE;
        const at = phase | 0;
        const a = (wave[at] as number) * (1 - share) + (next[at] as number) * share;
        const b = (wave[at + 1] as number) * (1 - share) + (next[at + 1] as number) * share;
        out[i] = a + (b - a) * (phase - at);
      }
    };
  },

  /** White noise through a band that slides with the pitch. */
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

/** The frequencies in Hz that a mouth or a hollow body makes louder. */
const THROATS: Record<string, number[]> = {
  a: [850, 1250, 2700],
  o: [520, 900, 2600],
  e: [500, 1400, 2500],
  i: [300, 2300, 3100],
  u: [330, 750, 2400],
  m: [250, 1100],
  /** A fiddle's box. */
  f: [450, 1200, 2600, 3600],
  /** A shawm's horn. */
  s: [1100, 2100, 3300],
};

/** Samples of one swing. */
const WAVE = 512;
/** What lies above is left to the sibilants. */
const HIGHEST = 5000;

/** One swing of a throat, built from its harmonics so that nothing lies above the highest. */
function throatWave(formants: number[], throat: number, pitch: number): Float32Array {
  const wave = new Float32Array(WAVE + 1);
  for (let n = 1; n * pitch < HIGHEST; n++) {
    const hz = n * pitch * throat;
    let loud = 0.02;
    formants.forEach((formant, i) => {
      loud += 1 / (i + 1) / (1 + ((hz - formant) / (60 + formant * 0.08)) ** 2);
    });
    loud /= n ** 0.5;
    for (let i = 0; i <= WAVE; i++) {
      (wave[i] as number) += loud * (SINE[(n * i + n * n * 31) % WAVE] as number);
    }
  }
  return wave;
}

const SINE = Float32Array.from({ length: WAVE + 1 }, (_, i) => Math.sin((i / WAVE) * 2 * Math.PI));

/** The sine of a number of full turns, many times faster than the exact one. */
function sine(turns: number): number {
  const place = (turns - Math.floor(turns)) * WAVE;
  const at = place | 0;
  const low = SINE[at] as number;
  return low + ((SINE[at + 1] as number) - low) * (place - at);
}

/** Seconds between the echoes of a small hall. */
const WALLS = [0.0297, 0.0371, 0.0411, 0.0437];

function* addRoom(samples: Float32Array, share: number): Generator<undefined> {
  const dry = samples.slice();
  for (const wall of WALLS) {
    const delay = Math.round(wall * RATE);
    const echo = new Float32Array(samples.length);
    const loud = share / WALLS.length;
    let soft = 0;
    for (let i = delay; i < samples.length; i++) {
      soft += ((echo[i - delay] as number) - soft) * 0.6;
      const back = (dry[i - delay] as number) + soft * 0.8;
      echo[i] = back;
      (samples[i] as number) += back * loud;
    }
    yield;
  }
}
