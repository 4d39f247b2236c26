import { after, bell, effect, noise, type Recipe, repeat, scatter, string, voice } from './recipe';
import type { Note } from './score';

/** A run of notes on one instrument: semitones above the first. */
function run(gap: number, steps: number[], play: (pitch: number) => Note, base: number): Note[] {
  return steps.flatMap((step, n) => after(n * gap, play(base * 2 ** (step / 12))));
}

const chime = (pitch: number) =>
  bell(pitch, 0.7, { volume: 0.4, ratio: 3, colour: 0.5, room: 0.4 });
const pluck = (pitch: number) => string(pitch, 0.9, { volume: 0.5, colour: 0.7, room: 0.4 });
const thump = (volume = 0.7) => bell(170, 0.16, { to: 55, volume, colour: 3 });
const crack = (pitch: number, seconds = 0.05, volume = 0.6) =>
  noise(pitch, seconds, { volume, fall: 3 });
const blast = [
  thump(0.4),
  noise(900, 1.1, { to: 160, volume: 1, room: 0.3 }),
  bell(90, 0.7, { to: 40, volume: 0.3, colour: 2 }),
];

/** The game's effects, for every bundle to use. */
export const effects = {
  // Buttons and messages
  click: effect(0.4, bell(760, 0.07, { to: 520, colour: 0.5, fall: 3 }), crack(3800, 0.012, 0.2)),
  pick: effect(0.42, bell(520, 0.1, { to: 880, colour: 0.3 })),
  drop: effect(
    0.74,
    bell(520, 0.12, { to: 260, volume: 0.5, colour: 0.5 }),
    after(0.05, crack(700)),
  ),
  right: effect(0.5, run(0.09, [0, 4, 7], chime, 784)),
  wrong: effect(0.41, repeat(2, 0.14, voice(165, 0.13, { to: 150, vowels: 'o' }))),
  coin: effect(
    0.2,
    run(0.07, [0, 5], (p) => bell(p, 0.5, { ratio: 2.76 }), 1976),
  ),
  message: effect(0.44, run(0.11, [0, 7, 12], chime, 880)),
  open: effect(
    0.43,
    noise(500, 0.18, { to: 2400, volume: 0.25, attack: 0.08 }),
    after(0.08, chime(1047)),
  ),
  close: effect(0.28, noise(2200, 0.16, { to: 500, attack: 0.04 })),
  swoosh: effect(0.61, noise(600, 0.35, { to: 3600, attack: 0.16, colour: 2 })),
  sparkle: effect(0.27, run(0.055, [0, 4, 7, 12, 16, 19, 24], chime, 1047)),
  success: effect(
    0.45,
    run(0.13, [0, 2, 4, 7], pluck, 523),
    after(0.52, pluck(1047), pluck(659), chime(1568)),
    after(0.52, thump(0.4)),
  ),
  failure: effect(
    0.47,
    run(0.22, [0, -2, -5, -9], pluck, 440),
    after(0.66, bell(110, 1, { ratio: 1.38 })),
  ),
  tick: effect(
    0.43,
    bell(1900, 0.03, { ratio: 1.5 }),
    after(0.5, bell(1500, 0.03, { ratio: 1.5 })),
  ),
  scan: effect(0.21, bell(1760, 0.14, { fall: 0.3 })),

  // Hands and tools
  slap: effect(0.63, crack(1500, 0.14, 0.8), crack(4200, 0.04, 0.5), thump(0.3)),
  hit: effect(0.75, thump(), crack(900, 0.08)),
  scissors: effect(
    1.2,
    repeat(
      3,
      0.19,
      crack(4800, 0.07, 0.4),
      after(0.07, bell(3100, 0.05, { volume: 0.3, ratio: 1.7 })),
    ),
  ),
  tear: effect(
    0.3,
    noise(2200, 0.5, { to: 4200, attack: 0.06, fall: 0.4 }),
    scatter(20, 0.6, crack(3000, 0.03)),
  ),
  write: effect(0.23, repeat(5, 0.13, noise(3300, 0.11, { to: 4600, attack: 0.04, colour: 2 }))),
  rope: effect(
    1.4,
    repeat(6, 0.08, voice(95, 0.08, { to: 130, vowels: 'e', volume: 0.3 })),
    noise(900, 0.5, { volume: 0.2 }),
  ),
  hammer: effect(
    0.66,
    repeat(3, 0.32, thump(), bell(980, 0.25, { ratio: 1.7, volume: 0.4, room: 0.2 })),
  ),
  drill: effect(
    0.61,
    voice(95, 1, { to: 125, vowels: 'si', volume: 0.4, fall: 0.1 }),
    noise(3000, 1, { volume: 0.25, fall: 0.2 }),
  ),
  screw: effect(0.29, repeat(5, 0.08, bell(1450, 0.04, { ratio: 1.7 }))),
  lighter: effect(
    1.2,
    repeat(2, 0.16, crack(5200, 0.05)),
    after(0.32, noise(700, 0.5, { attack: 0.08, volume: 0.3 })),
  ),
  spray: effect(0.36, repeat(2, 0.3, noise(6500, 0.24, { attack: 0.03, fall: 1 }))),
  machine: effect(
    0.75,
    repeat(4, 0.2, thump(0.4), after(0.1, bell(620, 0.08, { ratio: 1.7, volume: 0.3 }))),
    after(0.85, chime(1568)),
  ),

  // Things
  door: effect(
    0.66,
    voice(170, 0.45, { to: 290, vowels: 'ei', volume: 0.5, vibrato: 0.08 }),
    after(0.45, thump(0.5), crack(600)),
  ),
  shatter: effect(
    0.48,
    crack(5500, 0.25),
    [2100, 2900, 3700].flatMap((pitch) =>
      scatter(3, 0.4, bell(pitch, 0.25, { ratio: 2.3, volume: 0.25 })),
    ),
  ),
  snap: effect(0.88, crack(1400, 0.06, 0.8), after(0.06, crack(900, 0.12)), after(0.15, thump())),
  gunshot: effect(
    0.5,
    crack(2600, 0.08, 0.7),
    noise(1300, 0.8, { to: 300, fall: 2.5, room: 0.5 }),
    thump(0.3),
  ),
  crossbow: effect(
    0.56,
    string(130, 0.3, { colour: 0.9 }),
    noise(2800, 0.3, { to: 900, volume: 0.35 }),
    after(0.34, thump(), crack(1100)),
  ),
  explosion: effect(0.52, blast),
  fireworks: effect(
    0.52,
    bell(700, 0.7, { to: 2100, volume: 0.2, fall: 0.3, attack: 0.2, vibrato: 0.02 }),
    after(0.75, blast),
    after(1, scatter(25, 1.5, crack(5200, 0.04, 0.3))),
  ),
  thunder: effect(
    0.6,
    crack(2200, 0.1, 0.8),
    noise(260, 2.2, { to: 70, fall: 1.6, volume: 0.9, room: 0.4 }),
  ),
  splash: effect(
    0.89,
    noise(900, 0.5, { to: 2600, volume: 0.6 }),
    after(
      0.12,
      run(0.07, [0, 5, 3, 9], (p) => bell(p, 0.08, { to: p * 1.6, volume: 0.3 }), 480),
    ),
  ),
  bubbles: effect(
    0.53,
    run(0.09, [0, 7, 3, 10, 5, 12, 8, 15], (p) => bell(p, 0.08, { to: p * 1.9 }), 260),
  ),
  fry: effect(
    0.5,
    noise(5200, 1.6, { attack: 0.1, fall: 0.6, volume: 0.35 }),
    scatter(20, 1.6, crack(3400, 0.02, 0.3)),
  ),
  alarm: effect(
    0.71,
    repeat(
      3,
      0.5,
      voice(620, 0.25, { vowels: 'o', volume: 0.4 }),
      after(0.25, voice(830, 0.25, { vowels: 'o', volume: 0.4 })),
    ),
  ),
  ring: effect(0.13, repeat(12, 0.06, bell(2350, 0.16, { ratio: 1.5 }))),
  toll: effect(0.38, bell(196, 2.6, { ratio: 1.41, colour: 1.6, room: 0.5 })),
  gong: effect(
    0.39,
    repeat(3, 0.75, bell(185, 1.3, { to: 172, ratio: 1.42, colour: 2.4, room: 0.4 })),
  ),
  drums: effect(
    0.92,
    repeat(4, 0.24, thump()),
    after(0.12, thump(0.4)),
    after(0.84, repeat(3, 0.08, thump())),
  ),
  engine: effect(
    0.71,
    noise(300, 1.8, { to: 2200, attack: 0.7, fall: 0.5, volume: 0.5 }),
    voice(70, 1.8, { to: 210, attack: 0.5, volume: 0.35 }),
  ),
  horn: effect(
    0.39,
    repeat(2, 0.8, voice(116, 0.7, { vowels: 'o', attack: 0.08, fall: 0.2, room: 0.5 })),
  ),
  brakes: effect(
    0.65,
    voice(1250, 0.9, { to: 900, vowels: 'i', volume: 0.3, vibrato: 0.02 }),
    noise(2600, 0.9, { volume: 0.3, colour: 3 }),
  ),
  fall: effect(
    0.56,
    bell(1300, 0.8, { to: 260, fall: 0.5, volume: 0.4, vibrato: 0.02 }),
    after(0.8, thump(), crack(700)),
  ),
  stones: effect(
    0.45,
    bell(620, 0.14, { ratio: 1.5, colour: 1.6 }),
    bell(1480, 0.07, { volume: 0.4, ratio: 1.3 }),
    thump(0.4),
  ),
  wind: effect(0.37, noise(420, 1.5, { to: 900, attack: 0.6, fall: 0.6, colour: 4 })),

  // People and animals
  applause: effect(
    0.45,
    [1000, 1300, 1700].flatMap((pitch, n) => scatter(24 + n, 2, crack(pitch, 0.14))),
  ),
  scream: effect(
    0.25,
    voice(720, 0.9, { to: 980, slide: 0.2, vowels: 'a', throat: 0.7, vibrato: 0.03 }),
  ),
  snore: effect(
    0.37,
    repeat(
      2,
      1,
      voice(62, 0.7, { vowels: 'eo', vibrato: 0.1, attack: 0.3 }),
      after(0.7, noise(1500, 0.28, { attack: 0.1, volume: 0.15 })),
    ),
  ),
  dizzy: effect(
    0.27,
    repeat(3, 0.32, bell(640, 0.32, { to: 900, vibrato: 0.15, fall: 0.5, attack: 0.08 })),
  ),
  fart: effect(0.32, voice(105, 0.55, { to: 62, vowels: 'oue', vibrato: 0.2, fall: 0.3 })),
  eat: effect(1.2, repeat(3, 0.24, crack(1500, 0.06, 0.5), after(0.07, crack(900, 0.05)))),
  blow: effect(0.56, noise(1100, 0.45, { to: 700, attack: 0.12 })),
  heart: effect(1, repeat(2, 0.8, thump(), after(0.2, thump(0.5)))),
  cat: effect(
    0.28,
    voice(560, 0.3, { to: 760, vowels: 'mia', throat: 0.6, attack: 0.08, fall: 0.1 }),
    after(0.27, voice(760, 0.42, { to: 480, vowels: 'au', throat: 0.6 })),
  ),
  dog: effect(
    0.42,
    repeat(
      2,
      0.28,
      voice(430, 0.16, { to: 230, vowels: 'au', throat: 0.8 }),
      crack(1200, 0.05, 0.3),
    ),
  ),
  hen: effect(
    0.43,
    repeat(3, 0.2, voice(480, 0.1, { vowels: 'o', throat: 0.6 })),
    after(0.6, voice(520, 0.4, { to: 850, vowels: 'oa', throat: 0.6 })),
  ),
} satisfies Record<string, Recipe>;

export type EffectName = keyof typeof effects;
