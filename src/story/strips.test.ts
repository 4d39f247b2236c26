import { beforeEach, expect, it } from 'vitest';
import { kpd_Event } from '../core/event-enum';
import { EventMgr } from '../core/event-mgr';
import { ScrollView, stage } from '../engine';
import { ChaDianListScript2 } from '../kit/clue-strip';
import { play } from '../kit/fixture';
import { clueStrip } from './strips';

beforeEach(() => stage.clear());

it.each([
  [3, 405, 0],
  [7, 600, 6 / 7],
])('a strip of %i clues is %i wide and scrolls to what was found', (count, width, share) => {
  const strip = clueStrip(0);
  strip.active = true;
  stage.root.addChild(strip);
  const clues = Array.from({ length: count }, (_, index) => `clue ${index}`);
  strip
    .get(ChaDianListScript2)
    ?.setChaDianData(clues.map((name) => ({ bandleName: '', name, url: '' })));
  play(0.05);
  EventMgr.emitEvent_custom(kpd_Event.touchChaDianCheck, { touchIndex: count - 1 });
  EventMgr.emitEvent_custom(kpd_Event.touchChaDianCheck, { touchIndex: count });
  play(0.4);
  const scrollView = strip.child('scrollView');
  const scroll = scrollView.get(ScrollView) as ScrollView;
  expect(scrollView.width).toBe(width);
  expect(scroll.scrollX).toBeCloseTo(share * scroll.range.x);
  const covered = scroll.content.children.map((cell) => cell.child('fugaiNode').active);
  expect(covered).toEqual(clues.map((_, index) => index < count - 1));
});
