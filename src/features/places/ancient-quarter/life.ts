import { Taken } from '../../../core/save';
import type { SceneSet } from '../../../props/set';
import { isTaken } from '../../../rules/story/progress';
import { type Passer, putPassers, stepsOf } from '../shared/map';
import art from './life.pictures';

const WINGS = [art.craneUp, art.craneLevel, art.craneDown, art.craneDown, art.craneLevel];
const IN_THE_AIR = { isOneWay: true, flies: true };

/** On the wind, from the upper right to beyond the lower left. */
const leaf = (i: number): Passer => ({
  ...IN_THE_AIR,
  frames: [i % 2 ? art.mapleLeaf : art.ginkgoLeaf],
  speed: 50 + (i % 3) * 12,
  headStart: (i * 0.37) % 1,
  route: Array.from({ length: 12 }, (_, n) => [640 + i * 90 - n * 50 + (n % 2) * 70, n * 124 - 10]),
});

/** Behind the battlements, in the colours of whoever holds the wall. */
// biome-ignore format: one row for each
const sentries = (guard: 'linGuard' | 'qinGuard', when: () => boolean): Passer[] => [
  { frames: stepsOf(art, guard), speed: 16, headStart: 0.2, when, route: [[352, 852], [404, 852]] },
  { frames: stepsOf(art, guard), speed: 18, headStart: 0.1, when, route: [[780, 852], [930, 852]] },
];

// biome-ignore format: one row for each
const PASSERS: Passer[] = [
  { ...IN_THE_AIR, frames: WINGS, speed: 42, headStart: 0.62, route: [[-60, 250], [500, 150], [1060, 190]] },
  { ...IN_THE_AIR, frames: WINGS, speed: 42, headStart: 0.68, route: [[-60, 290], [500, 190], [1060, 230]] },
  ...Array.from({ length: 7 }, (_, i) => leaf(i)),
  ...sentries('linGuard', () => !isTaken(Taken.Wall)),
  ...sentries('qinGuard', () => isTaken(Taken.Wall)),
  { frames: stepsOf(art, 'maid'), speed: 17, headStart: 0.15, route: [[560, 500], [580, 600], [640, 636]] },
  { frames: stepsOf(art, 'official'), speed: 14, headStart: 0.3, route: [[376, 636], [428, 600], [450, 510]] },
  { frames: stepsOf(art, 'farmer'), speed: 14, headStart: 0.1, route: [[420, 1130], [470, 1120], [500, 1146]] },
  { frames: [art.boat], speed: 13, headStart: 0.08, route: [[590, 928], [1040, 928]] },
];

/** An autumn morning: cranes, falling leaves, the court on its errands. */
export const bringToLife = (set: SceneSet): void => putPassers(set, PASSERS);
