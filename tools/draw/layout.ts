import { SMALL_PAGE_PIXELS, type Tile } from '../../src/engine/picture.ts';
import { type Box, pack, type Size } from './pack.ts';

/** Clear pixels between two pictures; with fewer, neighbours show through in small windows. */
const GAP = 4;
/** The longest side of a page in pixels: every phone takes textures of this size. */
const PAGE_SIDE = 2048;
/** Pixels on a page of a set that loads on demand: eight icons, some 25 KB. */
const ON_DEMAND_PIXELS = 112_000;

/** A rectangle of a picture's pixels that lies on a page. */
export interface Piece extends Size {
  /** The name of the picture. */
  path: string;
  /** Pixels per design unit. */
  scale: number;
  /** Its corner in the whole picture, in pixels. */
  left: number;
  top: number;
}

export interface PageLayout<P extends Piece> extends Size {
  content: { piece: P; box: Box }[];
}

/** Divides a rectangle into equal tiles that fit on a page. Most need only one. */
export function tileBoxes({ w, h }: Size): Box[] {
  const lanes = (size: number) => {
    const count = Math.ceil(size / (PAGE_SIDE - 2 * GAP));
    const step = Math.ceil(size / count);
    return Array.from({ length: count }, (_, i) => [i * step, Math.min(step, size - i * step)]);
  };
  return lanes(h).flatMap(([y = 0, h = 0]) => lanes(w).map(([x = 0, w = 0]) => ({ x, y, w, h })));
}

/**
 * Packs pieces into pages. A large piece gets its own. Those of one folder ('heads/…') share pages,
 * for they also share colours, and a page has only 256.
 */
export function layOut<P extends Piece>(pieces: P[], onDemand = false): PageLayout<P>[] {
  const groups = new Map<string | P, P[]>();
  for (const piece of pieces) {
    const group = isSmall(piece) ? piece.path.slice(0, piece.path.indexOf('/') + 1) : piece;
    groups.set(group, [...(groups.get(group) ?? []), piece]);
  }
  return [...groups.values()]
    .flatMap((group) => (onDemand ? portions(group) : [group]))
    .flatMap((group) =>
      pack(group, group.every(isSmall) ? GAP : 0, PAGE_SIDE).map(({ w, h, places }) => ({
        w,
        h,
        content: [...places].map(([i, box]) => ({ piece: group[i] as P, box })),
      })),
    );
}

/** The tiles of each picture. `stored` finds the piece that holds the pixels of another one. */
export function tilesOf<P extends Piece>(
  pieces: P[],
  pages: PageLayout<P>[],
  stored = (piece: P) => piece,
): Record<string, Tile[]> {
  const places = new Map(
    pages.flatMap(({ content }, page) =>
      content.map(({ piece, box }) => [piece, { page, ...box }]),
    ),
  );
  const tiles: Record<string, Tile[]> = {};
  for (const piece of pieces) {
    const { path, scale, left, top } = piece;
    tiles[path] ??= [];
    tiles[path].push({
      ...(places.get(stored(piece)) as Box & { page: number }),
      scale,
      ...(left && { left: round(left / scale) }),
      ...(top && { top: round(top / scale) }),
    });
  }
  return tiles;
}

const isSmall = ({ w, h }: Size) => w * h < SMALL_PAGE_PIXELS;
const round = (units: number) => Math.round(units * 1000) / 1000;

/** Neighbours stay together: they are likely to be shown together. */
function portions<P extends Piece>(pieces: P[]): P[][] {
  const all: P[][] = [];
  let room = 0;
  for (const piece of pieces) {
    if (piece.w * piece.h > room) {
      all.push([]);
      room = ON_DEMAND_PIXELS;
    }
    all.at(-1)?.push(piece);
    room -= piece.w * piece.h;
  }
  return all;
}
