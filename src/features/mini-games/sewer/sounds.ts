import { after, bell, effect, noise, repeat, string, voice } from '../../../sound';

/** Iron drags over the street. */
export const scraping = effect(0.4, repeat(5, 0.38, noise(420, 0.36, { to: 700, attack: 0.1 })));

const squelch = [
  noise(500, 0.16, { to: 1500, volume: 0.6 }),
  bell(170, 0.16, { to: 420, colour: 2 }),
];

/** One stroke of each tool; it meets the clog half-way. */
export const STROKES = {
  gunzi: effect(0.4, after(0.22, squelch)),
  tanhuangguan: effect(0.4, after(0.2, string(130, 0.3, { to: 330 }), squelch)),
  xichengqi: effect(
    0.25,
    noise(900, 0.5, { to: 1700, attack: 0.15 }),
    voice(190, 0.5, { to: 240, vowels: 'u', volume: 0.3 }),
  ),
  jiuchidingpa: effect(0.4, after(0.2, bell(900, 0.25, { ratio: 2.76, volume: 0.5 }), squelch)),
};
