import type { SceneSet } from '../../../props/set';
import { type Passer, putPassers, stepsOf } from '../shared/map';
import art from './life.pictures';

/** Along a street, from beyond one edge of the widest screen to beyond the other. */
const eastward = (y: number): Passer['route'] => [
  [-80, y],
  [1080, y],
];
const westward = (y: number) => [...eastward(y)].reverse();

// biome-ignore format: one row for each
const PASSERS: Passer[] = [
  { frames: [art.taxi], speed: 95, headStart: 0.3, isOneWay: true, route: eastward(504) },
  { frames: [art.whiteCar], speed: 80, headStart: 0.2, isOneWay: true, route: westward(486) },
  { frames: [art.bus], speed: 55, headStart: 0.35, isOneWay: true, route: westward(722) },
  { frames: [art.redCar], speed: 120, headStart: 0.05, isOneWay: true, route: eastward(738) },
  { frames: [art.taxi], speed: 85, headStart: 0.15, isOneWay: true, route: westward(952) },
  { frames: [art.whiteCar], speed: 70, headStart: 0.33, isOneWay: true, route: eastward(970) },
  { frames: stepsOf(art, 'clerk'), speed: 22, headStart: 0.1, route: [[540, 1010], [640, 996], [830, 1006]] },
  { frames: stepsOf(art, 'lady'), speed: 12, headStart: 0.3, route: [[556, 1120], [620, 1120]] },
];

/** The traffic, and people in the park. */
export const bringToLife = (set: SceneSet): void => putPassers(set, PASSERS);
