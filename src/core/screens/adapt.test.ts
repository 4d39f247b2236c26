/*
 * Checks that panels shrink with a narrow window but don't grow with a wide one, while a
 * background takes the window's width.
 */
import { afterEach, expect, it } from 'vitest';
import { Node, stage } from '../../engine';
import { Adapt, WidthAdaptor } from './adapt';

afterEach(() => stage.clear());

it('fits panels and backgrounds to the window', () => {
  const panel = stage.root.addChild(new Node().set({ scaleX: -1 }).with(WidthAdaptor));
  const small = stage.root.addChild(new Node().with(WidthAdaptor, { width: 640 }));
  const ground = stage.root.addChild(new Node().with(Adapt));
  const looks = [600, 900, 675].map((width) => {
    stage.resize(width, 1334);
    return [panel.scaleX, panel.scaleY, small.scale, ground.width];
  });
  // 600 / 750 = 0.8 and 600 / 640 = 0.9375, while 900 is capped at 1. The 0.9 of the last row
  // starts from the scale at loading, not from the row before.
  expect(looks).toEqual([
    [-0.8, 0.8, 0.9375, 600],
    [-1, 1, 1, 900],
    [-0.9, 0.9, 1, 675],
  ]);
});
