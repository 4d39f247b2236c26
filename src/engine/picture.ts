/**
 * Pictures are named by text references, "Bundle/path" (for instance "CommonRes/ui/panel"). The
 * engine only carries the references; the renderer finds the frame in the bundle's atlas.
 */
export type PictureRef = string;

/** Where a picture lies in its atlas, and how large it is in the game. */
export interface Frame {
  /** Index of the atlas page. */
  page: number;
  /** The rectangle on the page, in pixels. */
  x: number;
  y: number;
  w: number;
  h: number;
  /** The full picture in design units, transparent borders included. */
  width: number;
  height: number;
  /** Pixels per design unit: the stored rectangle is w / scale units wide. */
  scale: number;
  /** Left and top of the stored rectangle inside the full picture, in design units. */
  left?: number;
  top?: number;
  /** Nine-slice borders in design units: left, top, right, bottom. */
  slice?: [number, number, number, number];
}

/** All pictures of one bundle. */
export interface Atlas {
  /** Addresses of the pages, as the build wrote them. */
  pages: string[];
  frames: Record<string, Frame>;
}
