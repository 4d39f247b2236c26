/*
 * Paints one sprite twice with the same painter, before and after its picture is put in the map,
 * and expects the brush to be used only the second time.
 */
import { expect, test, vi } from 'vitest';
import { Node, Sprite } from '../engine';
import type { Brush } from './brush';
import type { Picture, Pictures } from './picture-pages';
import { SpritePainter } from './sprite-painter';

test('a picture appears as soon as its bundle is there', () => {
  const frame = { page: 0, x: 0, y: 0, w: 8, h: 8, width: 8, height: 8, scale: 1 };
  const loaded = new Map<string, Picture>();
  const painter = new SpritePainter({
    find: (ref: string) => loaded.get(ref),
    show: () => ({}),
  } as unknown as Pictures);
  const node = new Node();
  const sprite = node.add(Sprite, { picture: 'Town/coin' });
  const paint = vi.fn();
  const brush = { dip() {}, paint } as unknown as Brush;
  painter.paint(sprite, node, brush);
  expect(paint).not.toHaveBeenCalled();
  loaded.set('Town/coin', { frame, page: { width: 8, height: 8 } } as Picture);
  painter.paint(sprite, node, brush);
  // The spy is not reset in between, so one call in total covers both paints.
  expect(paint).toHaveBeenCalledOnce();
});
