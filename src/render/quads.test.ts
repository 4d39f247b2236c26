/*
 * Draws one frame of `Quads` on a faked GPU and checks which draw calls reach it.
 */
import { DOMAdapter, type TextureSource } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import type { Gpu } from './gpu';
import { Quads } from './quads';

test('textures whose quads all lie outside of the screen cost no draw call', () => {
  const draw = vi.fn();
  const gpu = {
    shader: { bind() {} },
    state: { set() {} },
    texture: { bindSource() {} },
    geometry: { bind() {}, draw },
  } as unknown as Gpu;
  // PixiJS asks a canvas what the device can do.
  DOMAdapter.set({ ...DOMAdapter.get(), createCanvas: () => ({ getContext() {} }) as never });
  const quads = new Quads(8);
  quads.begin(100, 100);
  quads.ink({} as TextureSource, 0xffffff, 1);
  quads.add(new Array(16).fill(0));
  // More than one draw call can hold.
  for (let i = 0; i < 10; i++) quads.ink({} as TextureSource, 0xffffff, 1);
  // Eight of the eleven textures fill the first call, and three open a second. That one starts at
  // quad 1, where the count ends, so it is skipped.
  expect(quads.draw(gpu, {} as never)).toBe(1);
  expect(draw.mock.calls).toEqual([['triangle-list', 6, 0]]);
});
