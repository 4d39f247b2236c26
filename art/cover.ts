import { combine, type Drawing, pictures, place } from './drawing';

/** The size of a level's picture in the list. */
export const COVER = { width: 250, height: 190 };

/**
 * The default export of a level's `cover.pictures.ts`, from pieces of markup, back to front. The list
 * fetches it when it shows that page.
 */
export const cover = (...parts: string[]) =>
  pictures({ cover: combine(COVER.width, COVER.height, ...parts) }, { onDemand: true });

/** A detail of a larger drawing that fills the cover: `width` units of it, from (x, y) on. */
export function detail(drawing: Drawing, x: number, y: number, width: number): string {
  const scale = COVER.width / width;
  return place(drawing, -x * scale, -y * scale, { width: drawing.width * scale });
}
