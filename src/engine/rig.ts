import type { Box, Matrix } from './geometry';
import type { Picture } from './picture';

/** One named animation of a rig. */
export interface Clip {
  /** Length of one turn in seconds. */
  readonly length: number;
  /** Named moments that a script can wait for, in seconds into the clip. */
  readonly moments?: Readonly<Record<string, number>> | undefined;
}

/** A moment of a clip. No clip means the rest pose. */
export interface ClipTime {
  readonly clip: Clip | undefined;
  /** Seconds into the clip. */
  readonly time: number;
}

/**
 * Receives the parts of a posed figure, back to front. `matrix` maps the part's own space, with y
 * up and the origin in the middle of its picture, into the space of the node. It holds only during
 * the call: a rig reuses it, so that a frame allocates nothing.
 */
export type PartSink = (
  picture: Picture,
  tint: number,
  matrix: Readonly<Matrix>,
  /** 0 to 1 */
  alpha: number,
) => void;

/**
 * What a `Skeleton` component plays; `Name` is the names of its clips. The engine needs only the
 * lengths of the clips; the renderer asks for a pose when it draws one.
 */
export interface Rig<Name extends string = string> {
  /** The clip of that name, or nothing when the rig has none. */
  clip(name: Name): Clip | undefined;
  /**
   * Hands out the parts as they lie `time` seconds into the clip (no clip: at rest). What the clip
   * of `overlay` moves follows that one instead.
   */
  pose(clip: Clip | undefined, time: number, skin: string, put: PartSink, overlay?: ClipTime): void;
  /** Where a bone lies at that moment, in the space of the node; nothing for an unknown bone. */
  bone?(
    name: string,
    clip: Clip | undefined,
    time: number,
    skin: string,
    overlay?: ClipTime,
  ): Readonly<Matrix> | undefined;
  /** Called as a clip starts on the main track, so that a figure can glide out of its pose before. */
  begin?(clip: Clip | undefined, before: ClipTime): void;
  /**
   * The boxes of its faces at that moment, in the space of the node. `isSettled` leaves out the pose
   * from which the figure still glides into the clip.
   */
  faces?(
    clip: Clip | undefined,
    time: number,
    skin: string,
    overlay?: ClipTime,
    isSettled?: boolean,
  ): Box[];
  /** Lets a mistyped skin be reported. Without it every name is accepted. */
  hasSkin?(name: string): boolean;
  /** The same figure for another node. A rig that keeps nothing between two poses needs none. */
  copy?(): Rig<Name>;
}
