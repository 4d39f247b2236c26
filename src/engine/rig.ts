import type { PictureRef } from './picture';

/** One named animation of a rig. */
export interface Clip {
  /** Length of one turn in seconds. */
  readonly length: number;
}

/**
 * Receives the parts of a posed figure, back to front. (a, b, c, d, x, y) maps the part's own
 * space, with y up and the origin in the middle of its picture, into the space of the node.
 */
export type PartSink = (
  picture: PictureRef,
  tint: number,
  a: number,
  b: number,
  c: number,
  d: number,
  x: number,
  y: number,
  /** 0 to 1 */
  alpha: number,
) => void;

/**
 * What a `Skeleton` component plays. The engine needs only the lengths of the clips; the renderer
 * asks for a pose when it draws one, so headless runs never compute any.
 */
export interface Rig {
  /** The clip of that name, or nothing when the rig has none. */
  clip(name: string): Clip | undefined;
  /** Hands out the parts as they lie `time` seconds into the clip (no clip: at rest). */
  pose(clip: Clip | undefined, time: number, skin: string, put: PartSink): void;
  /** The same figure for another node. A rig that keeps nothing between two poses needs none. */
  copy?(): Rig;
}
