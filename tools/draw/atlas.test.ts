/*
 * Draws small pictures for real and looks at the pixels, places and files that come out.
 * `makeAtlas` is tested in memory, while `drawSet` writes to a temporary folder, which the tests
 * remove at the end. Drafts work in two steps: `draftOf` lays the pages out and gives their
 * addresses, then `draftPage` draws the page that an address asks for. `red` has clear borders and
 * `tile` has none, and most cases rest on that difference.
 */
import { mkdtemp, readdir, rm, stat } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { afterAll, describe, expect, it } from 'vitest';
import { combine, type Drawing } from '../../art/drawing';
import { thing } from '../../art/emoji';
import { across } from '../../art/paint';
import { box } from '../../art/shapes';
import { makeAtlas } from './atlas';
import { draftOf, draftPage } from './draft';
import { drawSet, folderOf } from './draw-set';
import type { DrawingRunner } from './drawing-runner';

/**
 * At two pixels a unit the picture is 120 × 80 pixels, and its box 40 × 20, starting at pixel (24,
 * 16).
 */
const red = { ...combine(60, 40, box(12, 8, 20, 10, 0, '#f00')), scale: 2 };
const tile = { ...combine(30, 30, box(0, 0, 30, 30, 0, '#00f')), scale: 1 };

/** Draws pictures of one tile each. */
async function drawn(pictures: Record<string, Drawing>) {
  const { tiles, pages } = await makeAtlas(pictures);
  // A picture can be cut into several tiles; the small ones here have one, so the first is enough.
  const frames = Object.fromEntries(Object.entries(tiles).map(([name, [first]]) => [name, first]));
  return { frames, pages };
}

describe('makeAtlas', () => {
  it('cuts off clear borders and says where the rest belongs', async () => {
    const { frames } = await drawn({ red });
    // The size is in pixels of the page, but `left` and `top` are in the units of the drawing.
    expect(frames.red).toMatchObject({ w: 40, h: 20, scale: 2 });
    expect(frames.red).toMatchObject({ left: 12, top: 8 });
  });

  it('keeps pictures with nine-slice borders whole', async () => {
    const { frames } = await drawn({ red: { ...red, slice: [9, 9, 9, 9] } });
    // Borders are measured from the picture's edge, so cutting off the clear part would shift
    // them.
    expect(frames.red).toMatchObject({ w: 120, h: 80 });
    expect(frames.red?.left).toBeUndefined();
  });

  it('stores the same pixels once', async () => {
    // Another canvas and another place, but once trimmed the same 40 × 20 red pixels. Both names
    // then point to one spot on the page, and `left` still tells them apart.
    const moved = { ...combine(80, 80, box(50, 50, 20, 10, 0, '#f00')), scale: 2 };
    const { frames, pages } = await drawn({ red, moved, tile });
    expect(pages).toHaveLength(1);
    expect(frames.moved).toMatchObject({ x: frames.red?.x, y: frames.red?.y, left: 50 });
    expect(frames.tile).not.toMatchObject({ x: frames.red?.x, y: frames.red?.y });
  });

  it('draws a border on into the gap where a picture fills its box, so that tiles join', async () => {
    const { frames, pages } = await drawn({ red, tile });
    const page = await sharp(pages[0]?.file)
      .ensureAlpha()
      .raw()
      .toBuffer({ resolveWithObject: true });
    // Four bytes a pixel: red, green, blue and alpha.
    const at = (x: number, y: number) => {
      const start = (y * page.info.width + x) * 4;
      return [...page.data.subarray(start, start + 4)];
    };
    const { x = 0, y = 0, w = 0, h = 0 } = frames.tile ?? {};
    // One point just outside each side of the tile, where its blue must go on.
    for (const [px, py] of [
      [x - 1, y],
      [x + w, y + 3],
      [x + 3, y - 1],
      [x + 3, y + h],
    ] as const) {
      expect(at(px, py)).toEqual([0, 0, 255, 255]);
    }
    // The red box doesn't reach the edge of its own drawing, so the gap beside it stays clear.
    expect(at((frames.red?.x ?? 0) - 1, frames.red?.y ?? 0)[3]).toBe(0);
  });

  it('cuts a drawing that no page can hold into tiles that cover it', async () => {
    const street = combine(5000, 100, box(100, 0, 4900, 100, 0, across('#f00', '#00f')));
    const { tiles, pages } = await makeAtlas({ street });
    // Without its clear 100 pixels the street is 4900 wide. Two tiles would be 2450 each, too wide
    // for a page of 2048, so there are three: 1634 + 1634 + 1632. Each `left` is where the tile
    // before it ends.
    expect(tiles.street?.map(({ left, w, h }) => [left, w, h])).toEqual([
      [100, 1634, 100],
      [1734, 1634, 100],
      [3368, 1632, 100],
    ]);
    for (const { width } of pages) expect(width).toBeLessThanOrEqual(2048);
  });

  it('keeps the pages of a set that loads on demand below 40 KB', async () => {
    const names =
      'sake teapot dragon peacock ring crown lobster bento-box cityscape bouquet rooster';
    const icons = Object.fromEntries(
      names.split(' ').map((name) => [name, thing(name, { size: 100 })]),
    );
    const { pages } = await makeAtlas(icons, 'png', { onDemand: true });
    // If everything fitted on one page, the limit would not have been put to the test.
    expect(pages.length).toBeGreaterThan(1);
    for (const { file } of pages) expect(file.length).toBeLessThan(40 * 1024);
  });

  it('names the picture whose markup is broken', async () => {
    await expect(makeAtlas({ red, bad: combine(9, 9, '<g>') })).rejects.toThrow('bad');
  });
});

describe('drawSet', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'atlas-'));
  afterAll(() => rm(folder, { recursive: true }));

  it('draws a set once, and again when a drawing changes', async () => {
    const draw = async (drawings: Record<string, Drawing>) => {
      const { pages, tiles } = await drawSet({ drawings, options: {} }, 'png', folder);
      const page = pages[0]?.address as string;
      return { page, names: Object.keys(tiles), time: (await stat(join(folder, page))).mtimeMs };
    };
    const first = await draw({ red });
    // The copy is a new object with the same content. An equal time of change shows that the
    // page's file wasn't written again.
    expect(await draw({ red: { ...red } })).toEqual(first);

    const second = await draw({ red, tile });
    expect(second.names).toEqual(['red', 'tile']);
    // The page of the earlier drawing must be gone, or old files would pile up.
    expect((await readdir(folder)).sort()).toEqual([second.page, 'atlas.json'].sort());
  });
});

describe('a draft', () => {
  const file = 'art/draft-test.pictures.ts';
  afterAll(() => rm(folderOf(file, 'draft'), { recursive: true }));
  const pagesOf = (drawings: Record<string, Drawing>) => draftOf(file, { drawings, options: {} });

  it('has its pixels where its layout said before anything was drawn', async () => {
    const drawings = { tile, red };
    const { pages, tiles } = pagesOf(drawings);
    const runner = { read: async () => ({ drawings, options: {} }) } as unknown as DrawingRunner;
    const query = new URLSearchParams(pages[0]?.address.split('?')[1]);
    const { x = 0, y = 0 } = tiles.red?.[0] ?? {};
    // A draft keeps clear borders, so the red starts 24 pixels into the tile. The two pixels taken
    // here are the last clear one and the first red one.
    const corner = { left: x + 23, top: y + 16, width: 2, height: 1 };
    const png = await draftPage(query, runner);
    // Skips the colour of the first pixel and keeps its alpha, then takes all four bytes of the
    // second.
    const [, , , before, ...first] = await sharp(png).extract(corner).raw().toBuffer();
    expect([before, first]).toEqual([0, [255, 0, 0, 255]]);

    // The runner would answer for this path, too, so it is `draftPage` that has to refuse it.
    query.set('file', '../secret/pictures.ts');
    await expect(draftPage(query, runner)).rejects.toThrow('No draft');
  });

  it('changes only the address of the page that an edit touches', () => {
    const [first, second] = pagesOf({ 'a/red': red, 'b/tile': tile }).pages;
    // The edit empties the drawing but keeps its size, so the layout stays the same and just the
    // content differs.
    const edited = pagesOf({ 'a/red': red, 'b/tile': { ...tile, svg: '' } }).pages;
    expect(edited[0]).toEqual(first);
    expect(edited[1]?.address).not.toBe(second?.address);
  });
});
