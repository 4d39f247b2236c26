import type { Tone } from './tone';

/** An instrument that plays notes. */
interface Instrument {
  /** 0 to 1, so that all sound equally loud. */
  volume: number;
  /** Plucked instruments sustain a long note by tremolo; blown and bowed ones hold it. */
  plucked?: boolean;
  tone(pitch: number, seconds: number): Tone;
}

/** The band that plays the music. */
export const BAND = {
  /** A long zither that rings on. */
  zither: {
    volume: 1,
    tone: (pitch) => ({
      source: 'string',
      pitch,
      seconds: 1.8,
      fall: 1.5,
      colour: 0.62,
      room: 0.5,
    }),
  },
  /** A short-necked lute, brighter and drier. */
  lute: {
    volume: 1,
    plucked: true,
    tone: (pitch) => ({ source: 'string', pitch, seconds: 0.9, colour: 0.8, room: 0.3 }),
  },
  bass: {
    volume: 1,
    tone: (pitch) => ({
      source: 'string',
      // A phone can't play deeper notes.
      pitch: pitch < 80 ? pitch * 2 : pitch,
      seconds: 1.4,
      fall: 1.5,
      colour: 0.25,
    }),
  },
  /** A bamboo flute. */
  flute: {
    volume: 0.5,
    tone: (pitch, seconds) => ({
      source: 'bell',
      pitch: pitch * 0.98,
      to: pitch,
      slide: 0.06,
      seconds: seconds + 0.1,
      attack: 0.07,
      fall: 0.25,
      colour: 1,
      vibrato: 0.007,
      room: 0.4,
    }),
  },
  /** A fiddle of two strings, which slides into its notes. */
  fiddle: {
    volume: 0.6,
    tone: (pitch, seconds) => ({
      source: 'voice',
      vowels: 'f',
      pitch: pitch * 0.965,
      to: pitch,
      slide: 0.06,
      seconds: seconds + 0.12,
      attack: 0.06,
      fall: 0.2,
      vibrato: 0.011,
      room: 0.4,
    }),
  },
  /** A loud village shawm. */
  shawm: {
    volume: 0.5,
    tone: (pitch, seconds) => ({
      source: 'voice',
      vowels: 's',
      pitch: pitch * 0.96,
      to: pitch,
      slide: 0.04,
      seconds: seconds + 0.05,
      attack: 0.03,
      fall: 0.2,
      vibrato: 0.009,
      room: 0.4,
    }),
  },
  chime: {
    volume: 0.5,
    tone: (pitch) => ({
      source: 'bell',
      pitch,
      seconds: 1.8,
      fall: 3,
      colour: 1.2,
      ratio: 3.5,
      room: 0.6,
    }),
  },
} satisfies Record<string, Instrument>;

export type Player = keyof typeof BAND;

/** The percussion. */
export const DRUMS = {
  drum: {
    source: 'bell',
    pitch: 150,
    to: 62,
    slide: 0.08,
    seconds: 0.5,
    fall: 2.5,
    colour: 2,
    ratio: 1.6,
    room: 0.2,
  },
  rim: { source: 'bell', pitch: 420, to: 300, seconds: 0.12, colour: 2, ratio: 1.6, room: 0.2 },
  block: { source: 'bell', pitch: 920, seconds: 0.09, fall: 3, ratio: 1.5, room: 0.3 },
  shaker: { source: 'noise', pitch: 6500, seconds: 0.07, attack: 0.012 },
  cymbal: { source: 'noise', pitch: 5200, to: 3800, seconds: 0.9, fall: 3.5, room: 0.2 },
  gong: {
    source: 'bell',
    pitch: 92,
    to: 86,
    seconds: 3,
    attack: 0.02,
    fall: 2.5,
    colour: 2.4,
    ratio: 1.42,
    room: 0.5,
  },
} satisfies Record<string, Tone>;

export type Drum = keyof typeof DRUMS;
