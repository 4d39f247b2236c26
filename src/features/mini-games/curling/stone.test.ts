/*
 * Checks the rules of a stone without any scene, by sliding it in steps of a sixtieth of a second.
 * Angle and slowing are passed in wherever a stone is played to its end, so chance has no part in
 * those results.
 */
import { expect, it } from 'vitest';
import { RINK, SPOTS } from './layout';
import { Stone } from './stone';

const FRAME = 1 / 60;

function played(stone: Stone) {
  const contacts = [];
  let seconds = 0;
  // A frame without a contact adds an empty list, which flat() then removes, so only real contacts
  // remain.
  for (; !stone.isAtRest; seconds += FRAME) contacts.push(stone.slide(FRAME) ?? []);
  return { contacts: contacts.flat(), seconds };
}

it('slides straight up and down at a right angle, and loses no speed at the walls', () => {
  const { contacts, seconds } = played(new Stone(90, 500));
  // Speed 4000 falls by 500 each second, so the stone stops after 8.
  expect(seconds).toBeCloseTo(8, 1);
  expect(contacts.slice(0, 3).map(({ y }) => y)).toEqual([500, -500, 500]);
  expect(contacts.every(({ x }) => Math.abs(x) < 0.01)).toBe(true);
});

it('turns at the side wall first in a corner, and at the far wall a frame later', () => {
  const stone = Object.assign(new Stone(135, 500), { x: -310, y: 450 });
  // Both walls are within reach in this frame, but slide reports only one. The y axis is left
  // untouched until the next call, which then turns it.
  expect(stone.slide(FRAME)?.x).toBe(-RINK.width / 2);
  expect(stone.slide(FRAME)?.y).toBe(RINK.height / 2);
  expect([stone.heading.x > 0, stone.heading.y < 0]).toEqual([true, true]);
});

it('counts within two radii of a spot', () => {
  // Spot 6 lies at x 0, so x is the distance itself. Two radii are 88, and exactly 88 no longer
  // counts.
  const beside = (gap: number) => Object.assign(new Stone(), { ...SPOTS[6], x: gap }).spot;
  expect([beside(87), beside(88)]).toEqual([6, -1]);
});

it('comes to rest on a spot about four times in ten', () => {
  // A fixed grid of 160 angles, from 10 to 169 degrees, with 8 rates of slowing, from 400 to 575;
  // i >> 3 is i divided by 8, rounded down.
  const stones = Array.from(
    { length: 160 * 8 },
    (_, i) => new Stone(10 + (i >> 3), 400 + (i % 8) * 25),
  );
  for (const stone of stones) played(stone);
  const share = stones.filter(({ spot }) => spot >= 0).length / stones.length;
  // One digit of precision allows a difference of up to 0.05, so changes to the spots or the rink
  // can fail here.
  expect(share).toBeCloseTo(0.43, 1);
});
