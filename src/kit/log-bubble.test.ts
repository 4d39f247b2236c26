/*
 * Checks that a bubble goes when its latest line's time is over or a touch ends.
 */
import { beforeEach, expect, it } from 'vitest';
import { box, finger, play } from '../../tests/kit-fixture';
import { Label, Node, stage } from '../engine';
import { logPrefabScript } from './log-bubble';

beforeEach(() => stage.clear());

it('shows each line for its own time, or until a touch', () => {
  const duihuaNode = box('duihua', 0, 300);
  const tabLab = duihuaNode.add(Label);
  const bubble = stage.root.addChild(new Node()).add(logPrefabScript, { duihuaNode, tabLab });
  bubble.openTouchEvent(box('ground'));
  bubble.setDailogShow('first', 5);
  play(1);
  bubble.setDailogShow('second', 2);
  play(1.9);
  expect([tabLab.text, duihuaNode.active]).toEqual(['second', true]);
  // Now 3.1 s after the first line: its 5 s no longer count, only the second's 2 s.
  play(0.2);
  expect(duihuaNode.active).toBe(false);
  // No time passes before the touch, so only that can hide it.
  bubble.setDailogShow('third');
  finger([0, 0]);
  expect(duihuaNode.active).toBe(false);
});
