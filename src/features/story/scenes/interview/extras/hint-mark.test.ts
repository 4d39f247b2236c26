import { afterEach, expect, it } from 'vitest';
import { box, play } from '../../../../../../tests/kit-fixture';
import { stage } from '../../../../../engine';
import { LV10042Tips } from './hint-mark';

afterEach(() => stage.clear());

it.each([
  ['dialog1', [-1, 0]],
  ['goods1', [0, 1]],
  ['other', [0, 0]],
])('a mark on "%s" first moves towards %j, and comes back', (owner, way) => {
  const mark = box('tips', 40, 20, box(owner)).with(LV10042Tips);
  play(0.62);
  expect([Math.sign(mark.x - 40), Math.sign(mark.y - 20)]).toEqual(way);
  play(0.35);
  expect([mark.x, mark.y]).toEqual([40, 20]);
});
