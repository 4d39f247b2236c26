/*
 * Runs the real TextPainter, Glyphs and Brush against a fake pen and a fake receiver of quads, and
 * reads the outcome from what reaches these two. The views cached on the labels carry state from
 * one paint to the next, so the order of the calls matters.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Label, Node } from '../../engine';
import type { Host } from '../../hosts/host';
import { Brush, PIXELS } from '../brush';
import type { Quads } from '../quads';
import { GlyphPage } from './glyph-page';
import { Glyphs } from './glyphs';
import { TextPainter } from './text-painter';

afterEach(() => vi.restoreAllMocks());

it('draws what can be seen at once, and the rest of a long list bit by bit', () => {
  const fillText = vi.fn();
  const pen = { canvas: {}, measureText: () => ({ width: 100 }), fillText };
  const glyphs = new Glyphs({ createPen: () => pen } as unknown as Host);
  const painter = new TextPainter(glyphs);
  const brush = new Brush({ ink() {}, add() {} } as unknown as Quads);
  Object.assign(brush, { width: 600, height: 2000 });
  // Twenty rows of ten different letters; the window shows ten.
  const rows = Array.from({ length: 20 }, (_, row) => {
    const letters = Array.from({ length: 10 }, (_, i) => 0x4e00 + row * 10 + i);
    return new Node().with(Label, { text: String.fromCharCode(...letters) });
  });
  const drawnAfter = (frame: number) => {
    glyphs.beginFrame(frame);
    for (const [row, node] of rows.entries()) {
      // Set anew for each row, since `paint` leaves its own matrix on the brush. Row 9 lies at 100
      // + 9 * 200 = 1900, row 10 at 2100, below the window.
      brush.matrix = { ...PIXELS, d: -1, tx: 100, ty: 100 + row * 200 };
      painter.paint(node.get(Label) as Label, node, brush);
    }
    return fillText.mock.calls.length;
  };
  const [first = 0, second = 0] = [drawnAfter(1), drawnAfter(2)];
  expect(first).toBe(100);
  expect(second).toBeGreaterThan(first);
  // Rows 10 and 11 bring 20 letters, which passes the limit of 16, so the other eight rows wait:
  // 120 in all.
  expect(second).toBeLessThan(200);
  for (let frame = 3; frame < 10; frame++) drawnAfter(frame);
  expect(drawnAfter(10)).toBe(200);
});

it('keeps its letters at a new scale until the GPU has the new ones', () => {
  const pen = { canvas: {}, measureText: () => ({ width: 100 }), fillText() {} };
  const glyphs = new Glyphs({ createPen: () => pen } as unknown as Host);
  const painter = new TextPainter(glyphs);
  /** Where the letter lies on its page. */
  let place = 0;
  const add = (corners: number[]) => {
    place = corners[3] as number;
  };
  const brush = new Brush({ ink() {}, add } as unknown as Quads);
  Object.assign(brush, { width: 600, height: 600 });
  const node = new Node().with(Label, { text: '字' });
  const placeAt = (scale: number) => {
    brush.matrix = { ...PIXELS, a: scale, d: -scale, tx: 300, ty: 300 };
    painter.paint(node.get(Label) as Label, node, brush);
    return place;
  };
  const isFresh = vi.spyOn(GlyphPage.prototype, 'isFresh', 'get').mockReturnValue(true);
  const first = placeAt(1);
  // The first call only stretches the old letters, as the scale has just changed. The second finds
  // it settled and draws new ones, which wait in `next` while their page is fresh.
  expect([placeAt(2), placeAt(2), placeAt(2)]).toEqual([first, first, first]);
  isFresh.mockReturnValue(false);
  expect(placeAt(2)).toBeGreaterThan(first);
});
