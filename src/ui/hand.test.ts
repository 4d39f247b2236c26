/*
 * Sets a hand at the edge of four targets and checks that the target's middle stays free while the
 * fingertip still lies on it.
 */
import { beforeEach, expect, it } from 'vitest';
import { type Box, contains, HEIGHT, Node, overlap, stage } from '../engine';
import { handAtEdge } from './hand';

beforeEach(() => stage.clear());

const grown = ({ x, y, width, height }: Box, by: number): Box => ({
  x: x - by,
  y: y - by,
  width: width + 2 * by,
  height: height + 2 * by,
});

it.each([
  ['a sign in the middle', { x: 0, y: 0, width: 300, height: 90 }],
  ['a bubble at the right edge', { x: 190, y: 200, width: 200, height: 140 }],
  ['a button in the bottom row', { x: 0, y: -596, width: 110, height: 130 }],
  ['the last button of that row', { x: 240, y: -596, width: 110, height: 130 }],
])('touches %s without covering it, and stays on the screen', (_, place) => {
  stage.visibleWidth = 600;
  const target = new Node('target').set(place);
  const hand = handAtEdge('hand', { target });
  stage.root.addChildren(target, hand);
  stage.step(1 / 60);

  const [shown, box] = [hand.worldBox(), target.worldBox()];
  // A negative amount shrinks the box: of the sign, 300 by 90, a middle part of 230 by 20 has to
  // stay free.
  expect(overlap(shown, grown(box, -35))).toBe(false);
  // Who taps where he sees the fingertip, touches it.
  const finger = hand.child('finger');
  const { x, y, height } = finger.localBox();
  // The fingertip is 12 below the picture's top, whereas `y` is the box's lower edge.
  const tip = finger.toWorld(x + 26, y + height - 12);
  // At least 5 units inside the edge; `REACH` gives 8.
  expect(contains(grown(box, -5), tip.x, tip.y)).toBe(true);
  expect([Math.abs(shown.x), Math.abs(shown.x + shown.width)].every((x) => x <= 300)).toBe(true);
  expect(shown.y).toBeGreaterThanOrEqual(-HEIGHT / 2);
});
