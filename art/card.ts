import type { Drawing } from './drawing';

/**
 * Stands in for a picture that nobody has drawn yet: an item cell with the name on it. The build
 * lists all cards in build/art/cards.txt.
 */
export function card(name: string, width: number, height: number): Drawing {
  const rim = 3;
  const letters = [...name];
  // As many lines as give the largest letters.
  const letterSize = (lines: number) =>
    Math.min((width * 0.84) / Math.ceil(letters.length / lines), (height * 0.8) / lines / 1.2, 40);
  const lines = [1, 2, 3, 4].reduce((best, n) => (letterSize(n) > letterSize(best) ? n : best));
  const size = letterSize(lines);
  const perLine = Math.ceil(letters.length / lines);
  const text = Array.from({ length: lines }, (_, i) => {
    const y = height / 2 + (i - (lines - 1) / 2) * size * 1.2 + size * 0.36;
    return `<text x="${width / 2}" y="${y}">${safe(letters.slice(i * perLine, (i + 1) * perLine).join(''))}</text>`;
  });
  return {
    width,
    height,
    svg:
      `<rect x="${rim / 2}" y="${rim / 2}" width="${width - rim}" height="${height - rim}" ` +
      `rx="${Math.min(14, width / 6, height / 6)}" fill="#f0d3a2" stroke="#c68a49" stroke-width="${rim}"/>` +
      `<g data-card="${safe(name)}" font-family="Noto Sans CJK SC, sans-serif" font-weight="bold" ` +
      `font-size="${size}" fill="#7a4420" text-anchor="middle">${text.join('')}</g>`,
  };
}

/** The names of all cards that a drawing contains. */
export const cardsIn = (drawing: Drawing): string[] =>
  [...drawing.svg.matchAll(/data-card="([^"]*)"/g)].map(([, name]) => name as string);

const safe = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
