/** Basic shapes as markup. A fill is a colour or a gradient of `paint.ts`. */

/** A rectangle with round corners; half its height as the radius makes a pill. */
export const box = (x: number, y: number, w: number, h: number, r: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}"/>`;

export const disc = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;

export const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;

/** A heart around (x, y), 18 units wide at size 1. */
export const heart = (x: number, y: number, size: number, fill: string) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M0 9C-16-2-7-14 0-5C7-14 16-2 0 9Z" fill="${fill}"/>`;

/** A line with round ends. */
export const stroke = (path: string, colour: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Text on a sign or a board; (x, y) is the middle of its base line. */
export const label = (text: string, x: number, y: number, size: number, fill: string) =>
  `<text x="${x}" y="${y}" font-family="Noto Sans CJK SC, sans-serif" font-weight="bold" ` +
  `font-size="${size}" text-anchor="middle" fill="${fill}">${escaped(text)}</text>`;

/** Text as markup has to write it, in attributes too. */
export const escaped = (text: string) =>
  text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** The same markup again, mirrored at the vertical line x = `axis`. */
export const mirrored = (axis: number, svg: string) =>
  `${svg}<g transform="translate(${axis * 2} 0) scale(-1 1)">${svg}</g>`;

export const faint = (opacity: number, ...svg: string[]) =>
  `<g opacity="${opacity}">${svg.join('')}</g>`;

/** Pieces of markup, or of one path, with the numbers 0 to n - 1. */
export const repeat = (n: number, piece: (i: number) => string) =>
  Array.from({ length: n }, (_, i) => piece(i)).join('');
