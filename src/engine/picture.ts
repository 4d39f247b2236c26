/** A picture of the game. Code gets it from the `pictures.ts` that draws it: `art.phone`. */
export interface Picture extends PictureSize {
  /** "set/picture", for messages and tests. */
  readonly name: string;
  readonly atlas: Atlas;
  /** Where its pixels lie. Only a picture that is too large for one page has several tiles. */
  readonly tiles: readonly Tile[];
}

export interface PictureSize {
  /** In design units, transparent borders included. */
  readonly width: number;
  readonly height: number;
  /** Nine-slice borders in design units: left, top, right, bottom. */
  readonly slice?: readonly [number, number, number, number];
  /** Where words are on a backdrop. */
  readonly words?: readonly Words[];
}

/** A rectangle from the picture's top left corner, in design units. */
export type Words = readonly [x: number, y: number, width: number, height: number];

/** The pictures that one file draws, by their names. */
export type PictureSet = { readonly [name: string]: Picture };

/** A rectangle of an atlas page that holds a picture, or a part of one. */
export interface Tile {
  /** Index of the page in its atlas. */
  page: number;
  /** The rectangle on the page, in pixels. */
  x: number;
  y: number;
  w: number;
  h: number;
  /** Pixels per design unit: the rectangle is w / scale units wide. */
  scale: number;
  /** Left and top of the rectangle inside the full picture, in design units. */
  left?: number;
  top?: number;
}

/** The picture files of one set. Headless tests have none. */
export interface Atlas {
  pages: readonly AtlasPage[];
  /** Each page is fetched only when it is shown. Other atlases are fetched with their code. */
  onDemand?: boolean;
}

export interface AtlasPage {
  address: string;
  /** In pixels. */
  width: number;
  height: number;
}

/**
 * Smaller pages share a texture while the game runs, so they have a clear margin. A picture of this
 * size gets a page, and with it 256 colours, of its own.
 */
export const SMALL_PAGE_PIXELS = 400_000;

/** Atlases whose code has arrived, but not yet their files. The next load waits for them. */
export const unfetchedAtlases = new Set<Atlas>();

/** The build puts a call of this in the place of every `pictures.ts`. */
export function drawnSet(
  setName: string,
  atlas: Atlas,
  drawn: Record<string, PictureSize & { tiles?: Tile[] }>,
): PictureSet {
  if (atlas.pages.length > 0 && !atlas.onDemand) unfetchedAtlases.add(atlas);
  const set: Record<string, Picture> = {};
  for (const [name, picture] of Object.entries(drawn)) {
    set[name] = { name: `${setName}/${name}`, atlas, tiles: [], ...picture };
  }
  return set;
}

/** Finds a picture whose name is only known while the game runs. A missing one is an error. */
export function pictureNamed(set: PictureSet, name: string): Picture | undefined {
  const picture = set[name];
  if (!picture) console.error(`No picture "${name}"`);
  return picture;
}
