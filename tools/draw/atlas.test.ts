import { mkdtemp, readFile, rm, stat } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { afterAll, describe, expect, it } from 'vitest';
import { combine } from '../../art/drawing';
import { box } from '../../art/shapes';
import type { Atlas } from '../../src/engine/picture';
import { makeAtlas } from './atlas';
import { drawBundle } from './draw-all';

const red = { ...combine(60, 40, box(12, 8, 20, 10, 0, '#f00')), scale: 2 };
const tile = { ...combine(30, 30, box(0, 0, 30, 30, 0, '#00f')), scale: 1 };

describe('makeAtlas', () => {
  it('cuts off clear borders and says where the rest belongs', async () => {
    const { frames } = await makeAtlas({ red });
    expect(frames.red).toMatchObject({ w: 40, h: 20, scale: 2, width: 60, height: 40 });
    expect(frames.red).toMatchObject({ left: 12, top: 8 });
  });

  it('keeps pictures with nine-slice borders whole', async () => {
    const { frames } = await makeAtlas({ red: { ...red, slice: [9, 9, 9, 9] } });
    expect(frames.red).toMatchObject({ w: 120, h: 80, slice: [9, 9, 9, 9] });
    expect(frames.red?.left).toBeUndefined();
  });

  it('stores the same pixels once', async () => {
    const moved = { ...combine(80, 80, box(50, 50, 20, 10, 0, '#f00')), scale: 2 };
    const { frames, pages } = await makeAtlas({ red, moved, tile });
    expect(pages).toHaveLength(1);
    expect(frames.moved).toMatchObject({ x: frames.red?.x, y: frames.red?.y, left: 50 });
    expect(frames.tile).not.toMatchObject({ x: frames.red?.x, y: frames.red?.y });
  });

  it('draws a border on into the gap where a picture fills its box, so that tiles join', async () => {
    const { frames, pages } = await makeAtlas({ red, tile });
    const page = await sharp(pages[0]).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
    const at = (x: number, y: number) => {
      const start = (y * page.info.width + x) * 4;
      return [...page.data.subarray(start, start + 4)];
    };
    const { x = 0, y = 0, w = 0, h = 0 } = frames.tile ?? {};
    for (const [px, py] of [
      [x - 1, y],
      [x + w, y + 3],
      [x + 3, y - 1],
      [x + 3, y + h],
    ] as const) {
      expect(at(px, py)).toEqual([0, 0, 255, 255]);
    }
    expect(at((frames.red?.x ?? 0) - 1, frames.red?.y ?? 0)[3]).toBe(0);
  });

  it('names the picture whose markup is broken', async () => {
    await expect(makeAtlas({ red, bad: combine(9, 9, '<g>') })).rejects.toThrow('bad');
  });
});

describe('drawBundle', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'atlas-'));
  afterAll(() => rm(folder, { recursive: true }));

  it('draws a bundle once, and again when a drawing or the kit changes', async () => {
    const draw = (pictures: Parameters<typeof drawBundle>[1], kit = '1') =>
      drawBundle('Test', pictures, folder, kit);
    expect(await draw({ red })).toBe(true);
    const { mtimeMs } = await stat(join(folder, 'page-0.png'));
    expect(await draw({ red: { ...red } })).toBe(false);
    expect((await stat(join(folder, 'page-0.png'))).mtimeMs).toBe(mtimeMs);

    expect(await draw({ red, tile })).toBe(true);
    const atlas: Atlas = JSON.parse(await readFile(join(folder, 'atlas.json'), 'utf8'));
    expect(atlas.pages).toEqual(['Test/page-0.png']);
    expect(Object.keys(atlas.frames)).toEqual(['red', 'tile']);
    expect(await draw({ red, tile }, '2')).toBe(true);
  });
});
