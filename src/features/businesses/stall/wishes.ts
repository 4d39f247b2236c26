import { clamp } from '../../../engine';

// In units of the street, whose middle is 0: right of the hero's face, and within the narrowest screen.
const ROOM = { from: -38, to: 250 };
/** From the middle of one bubble to the next. */
const GAP = 95;

/** Moves each place so far on that it keeps its distance to the one before. */
function pushOn(places: readonly number[], gap: number): number[] {
  let next = Number.NEGATIVE_INFINITY;
  return places.map((place) => {
    const x = Math.max(place, next);
    next = x + gap;
    return x;
  });
}

/**
 * Where the bubbles belong of customers who stand at these places, from left to right: above their
 * heads, but side by side, and smaller where there are more than fit.
 */
export function placeWishes(heads: readonly number[]): { places: number[]; scale: number } {
  const last = heads.length - 1;
  const gap = Math.min(GAP, (ROOM.to - ROOM.from) / Math.max(last, 1));
  const toRight = pushOn(heads, gap);
  const mirrored = heads.map((x) => -x).reverse();
  const toLeft = pushOn(mirrored, gap).reverse();
  // Neighbours share the way that they have to make.
  const places = toRight.map((x, index) =>
    clamp(
      (x - (toLeft[index] as number)) / 2,
      ROOM.from + index * gap,
      ROOM.to - (last - index) * gap,
    ),
  );
  return { places, scale: gap / GAP };
}
