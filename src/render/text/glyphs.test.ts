import { describe, expect, it, vi } from 'vitest';
import type { Host } from '../../hosts/host';
import { Glyphs } from './glyphs';

function open() {
  const fillText = vi.fn();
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

  it('make room when nobody reads them, but never in the frame that shows them', () => {
    const { glyphs, write } = open();
    glyphs.beginFrame(1);
    const first = write(250);
    glyphs.beginFrame(2);
    const second = write(400, 0x6000);
    expect(first.some(({ page }) => page.destroyed)).toBe(true);
    expect(second.some(({ page }) => page.destroyed)).toBe(false);
  });
});
