/*
 * Checks with simulated taps that the guide lets only its present target be touched, follows it,
 * skips a hidden one and switches itself off after the last.
 */
import { beforeEach, expect, it } from 'vitest';
import { Node, stage } from '../engine';
import { guideMask, NewGuideScript } from './guide-mask';

beforeEach(() => stage.clear());

const touched: string[] = [];

function target(name: string, x: number): Node {
  const node = stage.root.addChild(new Node(name).set({ x, width: 100, height: 40 }));
  node.onTouch('end', () => touched.push(name));
  return node;
}

function tap(x: number): void {
  stage.touches.start(1, x, 0);
  stage.step(1 / 60);
  stage.touches.end(1, x, 0);
}

it('lets nothing be touched but its targets, one after the other', () => {
  const [first, second, gone] = [target('first', 0), target('second', 200), target('gone', -200)];
  const mask = stage.root.addChild(guideMask());
  const guide = mask.get(NewGuideScript) as NewGuideScript;
  touched.length = 0;
  guide.setBindNode(first, [gone, second]);
  // The window is 50 larger than the target each way: 100 + 50 and 40 + 50. It reaches to x = 75
  // but the target only to 50, so a tap at 60 falls between.
  expect(guide.maskNode).toMatchObject({ x: 0, width: 150, height: 90 });

  tap(200);
  // The margin of the window doesn't count.
  tap(60);
  expect(touched).toEqual([]);

  first.x = 300;
  stage.step(1 / 60);
  expect(guide.maskNode.x).toBe(300);
  tap(300);
  // The guide moves on when the touch starts, yet the end still reaches `first`.
  expect([touched, guide.registNode]).toEqual([['first'], gone]);

  gone.active = false;
  stage.step(1 / 60);
  expect([guide.registNode, mask.active]).toEqual([second, true]);
  tap(200);
  expect([touched, mask.active]).toEqual([['first', 'second'], false]);
});
