export interface Size {
  w: number;
  h: number;
}
export interface Box extends Size {
  x: number;
  y: number;
}
export interface Page extends Size {
  /** Where each picture lies, by its index in the list that was packed. */
  places: Map<number, Box>;
}

/**
 * Packs rectangles into as few and as small pages as it finds, `gap` pixels apart and `gap` pixels
 * from the edges.
 */
export function pack(sizes: Size[], gap: number, limit = 2048): Page[] {
  const order = sizes
    .map((_, index) => index)
    .sort((a, b) => longSide(sizes[b]) - longSide(sizes[a]) || area(sizes[b]) - area(sizes[a]));
  const pages: Page[] = [];
  for (let rest = order; rest.length > 0; ) {
    const page = tightest(sizes, rest, gap, limit);
    if (!page.places.size) throw new Error(`A picture is larger than a page of ${limit} pixels`);
    pages.push(page);
    rest = rest.filter((index) => !page.places.has(index));
  }
  return pages;
}

/** Tries pages of many widths: the smallest that takes all, else the one that takes most. */
function tightest(sizes: Size[], order: number[], gap: number, limit: number): Page {
  let best: Page | undefined;
  for (let width = limit; width >= 64; width -= Math.max(16, width >> 4)) {
    const page = fill(sizes, order, width, limit, gap);
    const better =
      !best ||
      page.places.size > best.places.size ||
      (page.places.size === best.places.size && area(page) < area(best));
    if (better) best = page;
    else if (page.places.size < order.length) break;
  }
  return best as Page;
}

/** One page, filled by the rule "where the shorter side that is left over is shortest". */
function fill(sizes: Size[], order: number[], width: number, height: number, gap: number): Page {
  const places = new Map<number, Box>();
  let free: Box[] = [{ x: gap, y: gap, w: width - gap, h: height - gap }];
  for (const index of order) {
    const { w, h } = sizes[index] as Size;
    // The gap belongs to the picture, at its right and bottom.
    const [fw, fh] = [w + gap, h + gap];
    let spot: Box | undefined;
    let least = Number.POSITIVE_INFINITY;
    for (const f of free) {
      if (f.w < fw || f.h < fh) continue;
      // Low pages first: without the second term one column of pictures grows to the bottom.
      const waste = Math.min(f.w - fw, f.h - fh) + f.y;
      if (waste < least) [spot, least] = [f, waste];
    }
    if (!spot) continue;
    const taken = { x: spot.x, y: spot.y, w: fw, h: fh };
    places.set(index, { ...taken, w, h });
    free = without(free, taken);
  }
  const boxes = [...places.values()];
  return {
    places,
    w: Math.max(0, ...boxes.map((box) => box.x + box.w + gap)),
    h: Math.max(0, ...boxes.map((box) => box.y + box.h + gap)),
  };
}

/** The largest free rectangles that are left when one is taken (they may overlap). */
function without(free: Box[], taken: Box): Box[] {
  const pieces = free.flatMap((f) => {
    const right = f.x + f.w;
    const bottom = f.y + f.h;
    const takenRight = taken.x + taken.w;
    const takenBottom = taken.y + taken.h;
    if (taken.x >= right || takenRight <= f.x || taken.y >= bottom || takenBottom <= f.y)
      return [f];
    return [
      { ...f, w: taken.x - f.x },
      { ...f, x: takenRight, w: right - takenRight },
      { ...f, h: taken.y - f.y },
      { ...f, y: takenBottom, h: bottom - takenBottom },
    ].filter((piece) => piece.w > 0 && piece.h > 0);
  });
  return pieces.filter(
    (a, i) => !pieces.some((b, j) => i !== j && covers(b, a) && (j < i || !covers(a, b))),
  );
}

const covers = (a: Box, b: Box) =>
  a.x <= b.x && a.y <= b.y && a.x + a.w >= b.x + b.w && a.y + a.h >= b.y + b.h;
const area = (size?: Size) => (size ? size.w * size.h : 0);
const longSide = (size?: Size) => (size ? Math.max(size.w, size.h) : 0);
