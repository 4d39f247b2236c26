import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { posed } from '../art/people/still';
import { person } from '../src/people/figure';
import type { Look } from '../src/people/look';
import { MOVEMENTS } from '../src/people/movements';

const OUT = '/tmp/people';
mkdirSync(OUT, { recursive: true });

async function sheet(name: string, cells: string[], columns: number, w: number, h: number) {
  const rows = Math.ceil(cells.length / columns);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${columns * w}" height="${rows * h}"><rect width="100%" height="100%" fill="#f2e3c6"/>${cells
    .map(
      (cell, i) =>
        `<g transform="translate(${((i % columns) + 0.5) * w} ${(Math.floor(i / columns) + 1) * h - 24})">${cell}</g>`,
    )
    .join('')}</svg>`;
  await sharp(Buffer.from(svg)).png().toFile(`${OUT}/${name}.png`);
}
const LOOKS: Look[] = [
  {},
  { hair: 'slick', top: 'suit', topColor: '#2f3654', mood: 'smug' },
  { hair: 'bun', hairColor: '#a0a0a0', top: 'dress', topColor: '#8d2f4d', mood: 'angry' },
  { hair: 'long', top: 'dress', topColor: '#f2a5b8', mood: 'crying' },
  { hair: 'curly', top: 'dress', topColor: '#8d2f4d', mood: 'cross' },
  { hair: 'ponytail', top: 'apron', topColor: '#7fb87f', mood: 'happy', woman: true },
  { hair: 'old', hairColor: '#b0b0b0', mood: 'shocked' },
  { hair: 'short', top: 'rags', mood: 'hurt' },
];
await sheet(
  'looks',
  LOOKS.map((look) => posed(person(look))),
  8,
  190,
  390,
);
const only = process.argv.slice(2);
for (const [name, { length }] of Object.entries(MOVEMENTS)) {
  if (only.length > 0 && !only.includes(name)) continue;
  await sheet(
    `clip-${name}`,
    Array.from({ length: 8 }, (_, i) => posed(person({}), name, (length * i) / 7)),
    8,
    190,
    390,
  );
}
