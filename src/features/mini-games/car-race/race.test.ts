/*
 * Tests the rules of the race without a screen, by setting cars and dragons directly and stepping
 * frame by frame. The seed makes the dragons' random speeds the same in each test.
 */
import { beforeEach, expect, it } from 'vitest';
import { seedRandom } from '../../../engine';
import { Race, ROAD } from './race';

const FRAME = 1 / 60;

beforeEach(() => seedRandom(1));

/** A run with cars at these heights, in which the middle pair of dragons is about to meet. */
function raceWith(heights: number[], passCarNum = 0): Race {
  const race = new Race();
  // Starting clears the road, so cars and gap must be set afterwards.
  race.start(passCarNum);
  race.cars = heights.map((y) => ({ y }));
  Object.assign(race.barriers[1] ?? {}, { gap: 20 });
  return race;
}

// A frame moves a car by 1600 / 60, about 27 units. From -460 it passes the end at -465 and is
// caught; from 0 or 10 it hits the closed pair at -20. In the last case 7 + 1 reaches the target
// of 8, so the third car is not counted.
it.each([
  ['goes on past open dragons', [210, -460], 0, undefined, 1],
  ['is lost once, however many cars crash', [0, 10], 3, 'lost', 3],
  ['still counts a packet in the frame of a crash', [0, -460], 3, 'lost', 4],
  ['is won although a car crashes in that frame', [0, -460, -460], 7, 'won', 8],
])('a run %s', (_, heights, before, end, after) => {
  const race = raceWith(heights, before);
  expect([race.step(FRAME).end, race.passCarNum]).toEqual([end, after]);
  expect(race.step(FRAME).end).toBeUndefined();
});

it('takes a hitch for an ordinary frame', () => {
  const race = raceWith([ROAD.start]);
  race.step(0.6);
  expect(race.cars[0]?.y).toBeCloseTo(ROAD.start - 1600 / 60);
});

it('lets a player who watches the dragons reach the highest target', () => {
  const race = new Race();
  race.target = { hongBaoNum: 188, awardNum: 188000 };
  race.start();
  // Gives up after 30 minutes of play, so a failure cannot loop forever.
  for (let frame = 0; race.isRunning && frame < 60 * 1800; frame++) {
    // While a car passes, the fastest dragons come 220 units nearer.
    const isClear = race.barriers.every(({ gap, isClosing }) => gap > (isClosing ? 280 : 120));
    if (isClear && frame % 12 === 0) race.sendCar();
    race.step(FRAME);
  }
  expect(race.passCarNum).toBe(188);
});
