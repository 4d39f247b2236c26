/*
 * Puts both strips on a real stage and drives them as the game does, with clue events for one and
 * finger drags for the other. Time is advanced by hand through play, so each check comes after the
 * cells are built or a movement has ended.
 */
import { beforeEach, expect, it } from 'vitest';
import { box, finger, heard, play } from '../../../tests/kit-fixture';
import { kpd_Event } from '../../core/events/event-enum';
import { EventMgr } from '../../core/events/event-mgr';
import { type Node, ScrollView, stage } from '../../engine';
import { ChaDianListScript2 } from '../../kit/clues/clue-strip';
import { HeadNodeList2 } from '../../kit/clues/head-list';
import { clueStrip, headStrip } from './strips';

// The stage is shared, so nodes of the last case would otherwise stay on it.
beforeEach(() => stage.clear());

// Three cells need 3 × 125, two gaps of 10 and padding of 5 at both ends: 405, which fits and
// can't scroll. Seven need 945, so the width stops at 600, and finding index 6 scrolls by 6/7 of
// the range.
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
  // One past the last clue: it must neither uncover anything nor move the strip.
  EventMgr.emitEvent_custom(kpd_Event.touchChaDianCheck, { touchIndex: count });
  play(0.4);
  const scrollView = strip.child('scrollView');
  const scroll = scrollView.get(ScrollView) as ScrollView;
  expect(scrollView.width).toBe(width);
  expect(scroll.scrollX).toBeCloseTo(share * scroll.range.x);
  const covered = scroll.content.children.map((cell) => cell.child('fugaiNode').active);
  // Just the last clue was found, so it alone has lost its cover.
  expect(covered).toEqual(clues.map((_, index) => index < count - 1));
});

it('gives each head a silhouette of its own', () => {
  const silhouettes = box('silhouettes', 0, 300);
  const figures = ['first', 'second'].map((name, index) => {
    // The silhouettes stand at x -200 and 200, both at height 300.
    box(`${name} silhouette`, 400 * index - 200, 0, silhouettes);
    return box(name, 0, 500).set({ active: false });
  });
  const strip = stage.root.addChild(headStrip(0).set({ active: true }));
  const heads = figures.map(({ name }) => ({ bandleName: '', name, url: '' }));
  strip.get(HeadNodeList2)?.setHeadData(heads, silhouettes, figures);
  play(0.05);
  const placed = heard(kpd_Event.touchMoveCheck);
  const [head] = strip.child('content').children.map((cell) => cell.child('icon')) as [Node];
  const home = head.toWorld();

  // Dropped on the second silhouette, the first head is refused: no event is sent, and it is back
  // home within 0.15 seconds.
  finger([home.x, home.y], [200, 300]);
  play(0.15);
  expect([placed.length, head.active, head.toWorld()]).toEqual([0, true, home]);
  // 90 to the right of its own silhouette's middle, which is near enough to count.
  finger([home.x, home.y], [-110, 300]);
  expect(placed).toEqual([{ targetNode: figures[0] }]);
  // A match hides the head and its silhouette, and the next check sees the figure appear in their
  // place.
  expect([head.active, silhouettes.children[0]?.active]).toEqual([false, false]);
  expect(figures.map(({ active }) => active)).toEqual([true, false]);
});
