import { combine, type Drawing } from './drawing';
import { escaped, label } from './shapes';
import { cellOf } from './ui';

/**
 * Stands in for a picture that nobody has drawn yet: an item cell with the name on it.
 * `tools/draw/main.ts` lists all cards.
 */
export function card(name: string, width: number, height: number): Drawing {
  const letters = [...name];
  // As many lines as give the largest letters.
  const letterSize = (lines: number) =>
    Math.min((width - 20) / Math.ceil(letters.length / lines), (height - 16) / lines / 1.2, 40);
  const lines = [1, 2, 3, 4].reduce((best, n) => (letterSize(n) > letterSize(best) ? n : best));
  const size = letterSize(lines);
  const perLine = Math.ceil(letters.length / lines);
  const text = Array.from({ length: lines }, (_, i) => {
    const y = height / 2 + (i - (lines - 1) / 2) * size * 1.2 + size * 0.36;
    const part = letters.slice(i * perLine, (i + 1) * perLine).join('');
    return label(part, width / 2, y, size, '#7a4420');
  });
  return combine(
    width,
    height,
    cellOf(width, height).svg,
    `<g data-card="${escaped(name)}">${text.join('')}</g>`,
  );
}

/** The names of all cards that a drawing contains. */
export const cardsIn = (drawing: Drawing): string[] =>
  [...drawing.svg.matchAll(/data-card="([^"]*)"/g)].map(([, name = '']) =>
    name.replace(/&#(\d+);/g, (_, code) => String.fromCharCode(code)),
  );
