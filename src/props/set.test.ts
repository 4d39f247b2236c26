/*
 * Builds one small room and checks where things land, in which order they are drawn and how large
 * they are, then moves a figure and steps the stage so that its floor component recomputes both.
 */
import { expect, it } from 'vitest';
import { ui } from '../core/pictures';
import { Node, stage } from '../engine';
import { sceneSet } from './set';

it('draws what stands nearer in front and larger, also after it has moved', () => {
  stage.clear();
  const set = stage.root.addChild(
    sceneSet('room', ui.white, { far: [800, 0.8], near: [1200, 1.2] }),
  );
  set.backdrop.set({ width: 1000, height: 1334 });
  set.area('touch', 0, 0, 100, 100);
  const man = set.stand(new Node('man').set({ scaleX: -1 }), 600, 800);
  // The table must stand first: the cup takes the table's order plus 1, not one from its own y of
  // 700.
  set.put(new Node('cup'), 300, 700, set.stand(new Node('table'), 300, 1000));
  set.put(new Node('clock'), 500, 200);
  const backToFront = () =>
    [...set.children].sort((a, b) => a.order - b.order).map(({ name }) => name);
  expect(backToFront()).toEqual(['backdrop', 'clock', 'man', 'table', 'cup', 'touch']);
  expect([man.x, man.y, man.scaleX]).toEqual([100, -133, -0.8]);

  man.set(set.at(600, 1300));
  stage.step(0.05);
  expect(backToFront()).toEqual(['backdrop', 'clock', 'table', 'cup', 'man', 'touch']);
  // 1300 lies beyond the near line, so the scale stops at 1.2; the factor 1.2 / 0.8 turns -0.8
  // into -1.2 and keeps him mirrored.
  expect([man.scaleX, man.scaleY]).toEqual([expect.closeTo(-1.2), expect.closeTo(1.2)]);
});
