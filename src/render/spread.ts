import type { PictureSize, Sprite, Tile } from '../engine';

/** A tile, with the size of the picture that it belongs to. */
export type Frame = Tile & PictureSize;

/** Along one axis: from, to in the node's box; from, to on the atlas page. Four numbers a piece. */
type Pieces = number[];

export type How = Pick<Sprite, 'mode' | 'fill' | 'fillFrom'>;

/** More tiles than this are drawn as one stretched picture. */
const MAX_TILES = 2000;

/**
 * Lays a picture out over a box of the given size. Returns eight numbers for each piece: left, top,
 * right, bottom in the box, in design units from its top left corner; then the same on the atlas
 * page, in pixels.
 */
export function spread(frame: Frame, width: number, height: number, how: How): number[] {
  const { mode, fillFrom } = how;
  const [left, top, right, bottom] = frame.slice ?? [0, 0, 0, 0];
  const tiles = Math.ceil(width / frame.width) * Math.ceil(height / frame.height);
  const tiled = mode === 'tiled' && tiles <= MAX_TILES;
  const sliced = mode === 'sliced' || mode === 'filled';

  const place = (size: number, length: number, before: number, after: number): Pieces => {
    if (tiled) return tile(size, length);
    if (sliced) return slice(size, length, before, after);
    return [0, length, 0, size];
  };
  const { scale } = frame;
  let across = place(frame.width, width, left, right);
  let down = place(frame.height, height, top, bottom);
  across = stored(across, frame.left ?? 0, frame.w / scale, frame.x, scale);
  down = stored(down, frame.top ?? 0, frame.h / scale, frame.y, scale);
  const fill = mode === 'filled' ? Math.min(Math.max(how.fill, 0), 1) : 1;
  const [fullX, fullY] = [width * fill, height * fill];
  across = keep(
    across,
    fillFrom === 'right' ? width - fullX : 0,
    fillFrom === 'left' ? fullX : width,
  );
  down = keep(
    down,
    fillFrom === 'bottom' ? height - fullY : 0,
    fillFrom === 'top' ? fullY : height,
  );

  const pieces: number[] = [];
  for (let y = 0; y < down.length; y += 4) {
    for (let x = 0; x < across.length; x += 4) {
      pieces.push(
        across[x] as number,
        down[y] as number,
        across[x + 1] as number,
        down[y + 1] as number,
        across[x + 2] as number,
        down[y + 2] as number,
        across[x + 3] as number,
        down[y + 3] as number,
      );
    }
  }
  return pieces;
}

/** Whole pictures one after the other, the last one cut. */
function tile(size: number, length: number): Pieces {
  const pieces: Pieces = [];
  for (let from = 0; from < length; from += size) {
    const rest = Math.min(size, length - from);
    pieces.push(from, from + rest, 0, rest);
  }
  return pieces;
}

/** The borders keep their size, unless the box is too small for them. */
function slice(size: number, length: number, before: number, after: number): Pieces {
  const shrink = Math.min(1, length / (before + after || 1));
  const start = before * shrink;
  const end = length - after * shrink;
  return [0, start, 0, before, start, end, before, size - after, end, length, size - after, size];
}

/**
 * Trims the pieces to what the atlas stores, which is the picture without its transparent borders,
 * and converts their source from design units into pixels of the page.
 */
function stored(pieces: Pieces, start: number, size: number, page: number, scale: number): Pieces {
  // `keep` clips by the first pair of numbers, so swap the pairs to clip by the source.
  const kept = keep(swap(pieces), start, start + size);
  return swap(kept).map((value, index) => (index % 4 < 2 ? value : page + (value - start) * scale));
}

/** Clips the pieces to a range of the box. */
function keep(pieces: Pieces, from: number, to: number): Pieces {
  const kept: Pieces = [];
  for (let i = 0; i < pieces.length; i += 4) {
    const [start, end, sourceStart, sourceEnd] = pieces.slice(i, i + 4) as [
      number,
      number,
      number,
      number,
    ];
    const low = Math.max(start, from);
    const high = Math.min(end, to);
    if (high - low <= 1e-6) continue;
    const step = (sourceEnd - sourceStart) / (end - start);
    kept.push(low, high, sourceStart + (low - start) * step, sourceStart + (high - start) * step);
  }
  return kept;
}

const swap = (pieces: Pieces): Pieces => pieces.map((_, index) => pieces[index ^ 2] as number);
