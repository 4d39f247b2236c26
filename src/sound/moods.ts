import type { Drum, Player } from './instruments';

/** How the pieces of one mood are made. */
export interface MoodStyle {
  /** Quarter notes a minute. */
  tempo: number;
  /** The lowest keynote of the tune, in semitones above middle C. */
  key: number;
  /** Semitones of the five steps above the keynote. */
  scale: readonly number[];
  /**
   * Four bars that open the tune: each letter is a step of the scale (a is the lowest keynote, f an
   * octave higher), each digit its length in eighths. A minus is a rest.
   */
  theme: string;
  /** The instruments that take turns at the tune. */
  leads: readonly Player[];
  /** The instrument that plays the chords. */
  chords: Player;
  /** A bar of the accompaniment: digits are tones of the chord, 0 is its root. */
  pattern: string;
  /** A bar of the bass, in the same way. */
  bass: string;
  /** A bar of each drum: 1 is soft, 9 loud. */
  drums: Partial<Record<Drum, string>>;
}

/** The pentatonic modes, named by the degree that is the keynote; the first is the brightest. */
const GONG = [0, 2, 4, 7, 9];
const ZHI = [0, 2, 5, 7, 9];
const SHANG = [0, 2, 5, 7, 10];
const YU = [0, 3, 5, 7, 10];

const styles = {
  /** At home. */
  calm: {
    tempo: 76,
    key: 2,
    scale: GONG,
    theme: 'd3e1f2g2 h4g2f2 e3f1d2c2 b6-2',
    leads: ['zither', 'flute'],
    chords: 'zither',
    pattern: '0.1.2.1.',
    bass: '0.......',
    drums: {},
  },
  /** Streets and markets. */
  bustle: {
    tempo: 112,
    key: 0,
    scale: GONG,
    theme: 'h1h1i1h1g2f2 g1g1h1g1f2d2 e1f1g1h1g2f2 e1f1e1d1g4',
    leads: ['lute', 'flute'],
    chords: 'lute',
    pattern: '.2.3.2.3',
    bass: '0...1...',
    drums: { block: '5.2.5.22', drum: '5...4...', shaker: '.4.4.4.4' },
  },
  /** Quarrels and humiliations. */
  tense: {
    tempo: 84,
    key: 0,
    scale: YU,
    theme: 'f3e1f2d2 d6-2 c3d1e2d2 b2c2e4',
    leads: ['fiddle', 'lute'],
    chords: 'zither',
    pattern: '0.0.1.0.',
    bass: '0..00...',
    drums: { drum: '7..5....', rim: '....2...' },
  },
  sad: {
    tempo: 60,
    key: 2,
    scale: YU,
    theme: 'f4g2h2 i5h1g2 f2g2e2d2 c6-2',
    leads: ['fiddle', 'flute'],
    chords: 'zither',
    pattern: '0.12.21.',
    bass: '0.......',
    drums: {},
  },
  /** Weddings, openings, the new year. */
  festive: {
    tempo: 126,
    key: 2,
    scale: GONG,
    theme: 'h1i1h1g1f2g2 h2i2j2i2 h1i1h1g1f2e2 d1e1f1e1g4',
    leads: ['shawm', 'lute', 'flute'],
    chords: 'lute',
    pattern: '.2.3.2.3',
    bass: '0.1.0.1.',
    drums: { drum: '8..58.5.', cymbal: '..3...3.', block: '.3.3.3.3' },
  },
  /** Clues, ghosts, secrets. */
  mystery: {
    tempo: 66,
    key: 2,
    scale: SHANG,
    theme: 'a2-2d4 -4c2d2 f3e1d4 c6-2',
    leads: ['chime', 'flute'],
    chords: 'zither',
    pattern: '0...3.1.',
    bass: '0.......',
    drums: { gong: '3.......', block: '......2.' },
  },
  battle: {
    tempo: 138,
    key: -3,
    scale: YU,
    theme: 'f1f1f1f1e1f1g2 f1f1f1f1e1d1c2 d1d1e1e1f1f1g1g1 h2g2f4',
    leads: ['lute', 'shawm'],
    chords: 'lute',
    pattern: '0.000.00',
    bass: '0.0.0.0.',
    drums: { drum: '9.469.66', rim: '..5...55', cymbal: '4.......' },
  },
  romantic: {
    tempo: 70,
    key: 5,
    scale: GONG,
    theme: 'f4h2g2 f2e2d4 e3f1g2f2 e6-2',
    leads: ['flute', 'fiddle'],
    chords: 'zither',
    pattern: '01232123',
    bass: '0.......',
    drums: {},
  },
  /** Fields, ponds, fishing. */
  country: {
    tempo: 88,
    key: 0,
    scale: ZHI,
    theme: 'f3e1f2g2 h3g1f4 e2f1g1f2e2 d6-2',
    leads: ['flute', 'zither'],
    chords: 'zither',
    pattern: '0.2.1.2.',
    bass: '0...1...',
    drums: { block: '....2..2' },
  },
  /** Stalking game in the woods. */
  hunt: {
    tempo: 108,
    key: -3,
    scale: ZHI,
    theme: 'f2f1g1h4 i2h1g1f4 h2i2j2i2 h2g2f2-2',
    leads: ['lute', 'flute'],
    chords: 'zither',
    pattern: '0..10.1.',
    bass: '0..00...',
    drums: { drum: '7..45.4.', block: '..3..3..' },
  },
  /** Snow and ice. */
  icy: {
    tempo: 96,
    key: 5,
    scale: GONG,
    theme: 'f1h1i1h1j2i2 h1i1j1i1h2f2 e1f1h1f1i2h2 g6-2',
    leads: ['chime', 'flute'],
    chords: 'zither',
    pattern: '0.2.3.2.',
    bass: '0...1...',
    drums: { shaker: '3.2.3.2.' },
  },
  /** Games and machines. */
  arcade: {
    tempo: 132,
    key: 0,
    scale: GONG,
    theme: 'f1h1-1h1i1h1f2 g1i1-1i1j1i1g2 h1j1i1h1g1f1e1d1 e2f2g4',
    leads: ['lute', 'chime'],
    chords: 'lute',
    pattern: '0.2.0.2.',
    bass: '0..0..1.',
    drums: { drum: '7...7...', rim: '..5...5.', shaker: '33333333' },
  },
} satisfies Record<string, MoodStyle>;

export type Mood = keyof typeof styles;
export const MOODS: Record<Mood, MoodStyle> = styles;
