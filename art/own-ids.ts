import { createHash } from 'node:crypto';

/**
 * Marks the ids inside a piece of markup by its content. Of two parts with the same id a drawing
 * knows only the first, so the same thing in other colours needs other ids. The names of gradients
 * (see `paint.ts`) say all about them already.
 */
export function ownIds(svg: string): string {
  if (!svg.includes(' id="')) return svg;
  const mark = createHash('md5').update(svg).digest('hex').slice(0, 8);
  return svg.replace(/ id="|href="#|url\(#(?!(?:down|across|glow)-)/g, `$&${mark}-`);
}
