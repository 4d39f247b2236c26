/*
 * Drives drags with a simulated finger and checks which node each hit names and where things lie
 * afterwards. The boxes are 100 units wide unless scaled, so two of them overlap when their
 * middles are less than 100 apart.
 */
import { beforeEach, expect, it } from 'vitest';
import { box, finger, heard, play } from '../../../../tests/kit-fixture';
import { kpd_Event } from '../../../core/events/event-enum';
import { stage } from '../../../engine';
import { SceneSet } from '../../../props/set';
import { dragOnto, EXACT, spendOn } from './gestures';

// The tests share one stage, so nodes left over could take the next test's touches.
beforeEach(() => stage.clear());

it('spends each prop on the first shown target that holds it, and names the target', () => {
  const hits = heard(kpd_Event.NormalTouchMoveCheck);
  const targets = [box('hidden', 300).set({ active: false }), box('boat', 300), box('sea', 300)];
  const notes = [box('note'), box('note'), box('note')];
  spendOn(notes, targets);
  play(0.1);

  // The boxes overlap, but the anchor is outside.
  finger([0, 0], [230, 0]);
  // Outlasts the 0.2 s glide, so the note is back at 0 for the next drag.
  play(0.25);
  expect(hits).toEqual([]);
  // The first drag uses up the boat, the second the sea; the third finds no shown target and its
  // note returns.
  for (const _ of notes) finger([0, 0], [300, 0]);
  expect(hits.map(({ targetNode }) => targetNode.name)).toEqual(['boat', 'sea']);
  play(0.25);
  expect(notes.filter((note) => note.active)).toMatchObject([{ x: 0, y: 0 }]);
});

it('drops a thing on what it touches, unless its middle has to lie there', () => {
  const hits = heard(kpd_Event.NormalTouchMoveCheck);
  const [shoe, sock] = [box('shoe', 0, 200), box('sock')];
  dragOnto(shoe, [box('foot', 300, 200)]);
  dragOnto(sock, [box('nose', 300)], EXACT);
  play(0.1);
  finger([0, 200], [210, 200]);
  finger([0, 0], [210, 0]);
  // At 210 the shoe's box reaches 260 and overlaps the foot from 250 on. The sock's anchor stays
  // outside the nose, and without a glide it is back at once.
  expect([hits.map(({ targetNode }) => targetNode.name), sock.x]).toEqual([['shoe'], 0]);
});

it('carries an item out of its furniture in the same size, and puts it back after a miss', () => {
  const set = stage.root.addChild(new SceneSet('set'));
  // At half scale the torch's 20 counts as 10, so it lies at 110 on the stage, where the touch
  // starts.
  const cupboard = box('cupboard', 100, 0, set).set({ scale: 0.5 });
  const torch = dragOnto(box('torch', 20, 0, cupboard), [box('hand', 400)]);
  play(0.1);

  stage.touches.start(1, 110, 0);
  stage.touches.move(1, -200, 50);
  stage.touches.flush();
  expect(torch.parent).toBe(set);
  expect(torch.worldBox()).toEqual({ x: -225, y: 25, width: 50, height: 50 });

  stage.touches.end(1, -200, 50);
  play(0.15);
  expect(torch.parent).toBe(cupboard);
  expect(torch).toMatchObject({ x: 20, y: 0, scaleX: 1, order: 0 });
});
