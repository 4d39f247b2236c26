/*
 * Checks what a touch level tells a developer: an error for a reaction whose name no node has, and
 * an outline that lists the touched items with a number after those that counted a step.
 */
import { expect, it, vi } from 'vitest';
import { box, finger, play } from '../../../../../tests/kit-fixture';
import { clearStage } from '../../../../../tests/map-fixture';
import { outline } from '../../../../dev/inspect';
import { Node, stage } from '../../../../engine';
import { hintList, type Reactions, TouchLevel, tappable } from '.';

class Kitchen extends TouchLevel {
  readonly scene = { root: new Node('kitchen') };
  readonly hints = hintList([]);
  /**
   * One more than the single step that gets counted, so the level is still undecided when the
   * outline is read.
   */
  override goal = 2;
  override reactions: Reactions<this> = {
    lid: () => {},
    pot() {
      this.count();
    },
    // No box has this name. The third one is `pan`, so its tap is listed without a number.
    pann() {
      this.count();
    },
  };
}

it('tells who reads its failure what has no node, and what has counted nothing', () => {
  clearStage();
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const kitchen = new Node('level').add(Kitchen);
  for (const [i, name] of ['lid', 'pot', 'pan'].entries()) {
    tappable(box(name, i * 200, 0, kitchen.scene.root));
  }
  stage.root.addChild(kitchen.node);
  play(0.1);
  const told = error.mock.calls.map(([text]) => text);
  error.mockRestore();
  expect(told).toEqual([expect.stringContaining('"pann"')]);
  for (const x of [0, 200, 400]) finger([x, 0]);
  expect(outline()).toContain('level (1 of 2 steps: lid pot (1) pan)');
});
