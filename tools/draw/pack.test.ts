/*
 * Checks the packer by the rules its pages must keep, not by exact places, so another way of
 * packing may pass too. Repeatable lists of sizes go through `pack`, and each resulting page is
 * tested for its limit, its edges and the gaps between boxes. Further tests cover wasted room and
 * a picture that is too large.
 */
import { describe, expect, it } from 'vitest';
import { type Box, pack, type Size } from './pack';

/** Sizes that look random but are the same in each run. */
function sizes(count: number, largest: number): Size[] {
  // The seed starts afresh in each call, so equal arguments give equal lists. With a largest side
  // of 90 the first seed is 117649, and the first width 1 + 19 = 20.
  let seed = 7;
  const next = () => {
    seed = (seed * 16807) % 2147483647;
    return 1 + (seed % largest);
  };
  return Array.from({ length: count }, () => ({ w: next(), h: next() }));
}

const apart = (a: Box, b: Box, gap: number) =>
  a.x + a.w + gap <= b.x ||
  b.x + b.w + gap <= a.x ||
  a.y + a.h + gap <= b.y ||
  b.y + b.h + gap <= a.y;

describe('pack', () => {
  it.each([
    ['a few small pictures', sizes(12, 90), 2048, 1],
    [
      'a few long strips',
      [
        { w: 240, h: 4 },
        { w: 3, h: 240 },
        { w: 200, h: 4 },
      ],
      256,
      1,
    ],
    ['one picture as large as a page', [{ w: 252, h: 252 }], 256, 1],
    ['more than one page takes', sizes(120, 120), 512, 4],
  ])('%s: all inside a page, none over another', (_, list, limit, mostPages) => {
    const pages = pack(list, 2, limit);
    expect(pages.length).toBeLessThanOrEqual(mostPages);
    // Places are kept in the order of packing, hence the sort. Equality then shows that no picture
    // is missing or on two pages.
    expect(pages.flatMap((page) => [...page.places.keys()]).sort((a, b) => a - b)).toEqual(
      list.map((_, i) => i),
    );
    for (const page of pages) {
      expect(Math.max(page.w, page.h)).toBeLessThanOrEqual(limit);
      const boxes = [...page.places];
      boxes.forEach(([index, box], i) => {
        expect(box).toMatchObject(list[index] as Size);
        // Holds only if the nearest edge is at least 2 pixels away: a distance of 5 compares 5
        // with 5, but 1 compares 1 with 2.
        expect(Math.min(box.x, box.y, page.w - box.x - box.w, page.h - box.y - box.h)).toBe(
          Math.max(2, Math.min(box.x, box.y, page.w - box.x - box.w, page.h - box.y - box.h)),
        );
        for (const [, other] of boxes.slice(i + 1)) expect(apart(box, other, 2)).toBe(true);
      });
    }
  });

  it('loses little room', () => {
    const list = sizes(80, 150);
    const used = list.reduce((sum, { w, h }) => sum + w * h, 0);
    const [page] = pack(list, 2);
    // Gaps and edges count as lost room here, as `used` sums the bare pictures.
    expect(used / ((page?.w ?? 0) * (page?.h ?? 0))).toBeGreaterThan(0.85);
  });

  it('refuses a picture that no page can take', () => {
    expect(() => pack([{ w: 300, h: 20 }], 2, 256)).toThrow('larger than a page');
  });
});
