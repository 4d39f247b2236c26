/*
 * Runs `Glyphs` with a fake pen, so that drawing can be counted without a real canvas. The tests
 * cover reuse of letters, the drawing of digits, and which pages are given up as frames go by;
 * time passes only through `beginFrame`.
 */
import { describe, expect, it, vi } from 'vitest';
import type { Host } from '../../hosts/host';
import { type Glyph, Glyphs } from './glyphs';

function open() {
  const fillText = vi.fn();
  // The one pen is handed out for every request, so `fillText` counts the drawing on all pages
  // together.
  const pen = { canvas: {}, measureText: () => ({ width: 100 }), fillText };
  const glyphs = new Glyphs({ createPen: () => pen } as unknown as Host);
  /** Signs that are all different. */
  const write = (count: number, from = 0x4e00) => {
    const face = glyphs.face(100, false);
    return Array.from({ length: count }, (_, i) =>
      glyphs.find(face, String.fromCharCode(from + i)),
    );
  };
  return { glyphs, write, fillText };
}

describe('letters', () => {
  it('are drawn once, each in a place of its own', () => {
    const { write, fillText } = open();
    const letters = write(200);
    expect(write(200)).toEqual(letters);
    expect(fillText).toHaveBeenCalledTimes(200);
    for (const [i, one] of letters.entries()) {
      for (const other of letters.slice(i + 1)) {
        // Two places may touch but not overlap, hence `<=`; on different pages they can't collide.
        const apart =
          one.page !== other.page ||
          one.u1 <= other.u0 ||
          other.u1 <= one.u0 ||
          one.v1 <= other.v0 ||
          other.v1 <= one.v0;
        expect(apart).toBe(true);
      }
    }
  });

  it('of a counting number come all at once', () => {
    const { glyphs, fillText } = open();
    const face = glyphs.face(100, false);
    const drawn = [0, 1, 2, 3].map((second) => {
      glyphs.beginFrame(second);
      for (const sign of String(59 - second)) glyphs.find(face, sign);
      return fillText.mock.calls.length;
    });
    // 59 draws two digits. 58 lacks the 8, and the count jumps to ten instead of three, so 57 and
    // 56 find theirs already drawn.
    expect(drawn).toEqual([2, 10, 10, 10]);
  });

  it('make room when nobody needs them, but never on a shown or a covered screen', () => {
    const { glyphs, write } = open();
    // One destroyed page is enough to count as dropped, so false means that all pages of the batch
    // are still there.
    const dropped = (letters: Glyph[]) => letters.some(({ page }) => page.destroyed);
    glyphs.beginFrame(1);
    const covered = write(250);
    glyphs.keepCovered = () => {
      for (const { page } of covered) glyphs.show(page);
    };
    glyphs.beginFrame(2);
    // The three batches start far enough apart that no sign occurs in two of them.
    const closed = write(250, 0x5a00);
    glyphs.free();
    glyphs.beginFrame(3);
    const shown = write(250, 0x6800);
    glyphs.free();
    expect([covered, closed, shown].map(dropped)).toEqual([false, true, false]);
    // Nothing marks the covered pages as shown any more, so after a long pause every page can go.
    glyphs.keepCovered = () => {};
    glyphs.beginFrame(30);
    glyphs.free();
    expect(glyphs.pages).toEqual([]);
  });
});
