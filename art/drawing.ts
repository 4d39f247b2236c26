/** A picture as SVG, before the build turns it into a piece of an atlas. */
export interface Drawing {
  /** Size in design units (the screen is 750 × 1334). */
  width: number;
  height: number;
  /** Markup inside the <svg> element; the origin is the top left corner, y grows downward. */
  svg: string;
  /** Pixels per design unit in the atlas; by default 1.5 for things, backdrops need less. */
  scale?: number;
  /** Nine-slice borders in design units: left, top, right, bottom. */
  slice?: [number, number, number, number];
}

/** The pictures of one bundle (or a part of them), by the path under which the game asks. */
export interface PictureSet {
  bundle: string;
  pictures: Record<string, Drawing>;
}
