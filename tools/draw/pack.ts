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

/** Tries widths about that of a square: the smallest page that takes all, else the fullest. */
function tightest(sizes: Size[], order: number[], gap: number, limit: number): Page {
  const all = order.map((index) => sizes[index] as Size);
  const widest = Math.max(...all.map(({ w }) => w + 2 * gap));
  const square = Math.sqrt(all.reduce((sum, { w, h }) => sum + (w + gap) * (h + gap), 0));
  const pages = Array.from({ length: 20 }, (_, i) => {
    const width = Math.max(widest, Math.ceil(square * (0.8 + i / 16)));
    return fill(sizes, order, Math.min(limit, width), limit, gap);
  });
  pages.sort((a, b) => b.places.size - a.places.size || area(a) - area(b));
  return pages[0] as Page;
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
  const [right, bottom] = [taken.x + taken.w, taken.y + taken.h];
  const isHit = (f: Box) =>
    taken.x < f.x + f.w && right > f.x && taken.y < f.y + f.h && bottom > f.y;
  const rest = free.filter((f) => !isHit(f));
  const pieces = free
    .filter(isHit)
    .flatMap((f) => [
      { ...f, w: taken.x - f.x },
      { ...f, x: right, w: f.x + f.w - right },
      { ...f, h: taken.y - f.y },
      { ...f, y: bottom, h: f.y + f.h - bottom },
    ])
    .filter((piece) => piece.w > 0 && piece.h > 0);
  // Of two equal pieces the first stays.
  const isSpare = (piece: Box, i: number) =>
    rest.some((f) => covers(f, piece)) ||
    pieces.some((p, j) => i !== j && covers(p, piece) && (j < i || !covers(piece, p)));
  return [...rest, ...pieces.filter((piece, i) => !isSpare(piece, i))];
}

const covers = (a: Box, b: Box) =>
  a.x <= b.x && a.y <= b.y && a.x + a.w >= b.x + b.w && a.y + a.h >= b.y + b.h;
const area = (size?: Size) => (size ? size.w * size.h : 0);
const longSide = (size?: Size) => (size ? Math.max(size.w, size.h) : 0);
