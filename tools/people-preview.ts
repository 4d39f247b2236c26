/**
 * Contact sheets of the people: `npx tsx tools/people-preview.ts` draws all looks, moods and
 * movements to build/sheets/people-….png; with names it draws only the film strips of those.
 */
import { mkdir } from 'node:fs/promises';
import sharp from 'sharp';
import type { Drawing } from '../art/drawing';
import { place } from '../art/drawing';
import { gradients } from '../art/paint';
import { face, portrait, posed, silhouette } from '../art/people/still';
import * as family from '../src/people/family';
import { person } from '../src/people/figure';
import { FACES, HAIR, type Look, type Mood, TOPS } from '../src/people/look';
import { MOVEMENTS } from '../src/people/movements';

const FOLDER = 'build/sheets';
const W = 200;
const H = 372;

const namesOf = <T extends object>(table: T) => Object.keys(table) as (keyof T)[];

/** Each row is a list of markups whose origin is the middle of the ground. */
async function sheet(name: string, rows: string[][], zoom = 1): Promise<void> {
  const width = Math.max(...rows.map((row) => row.length)) * W;
  const height = rows.length * H;
  const cells = rows.flatMap((row, y) =>
    row.map(
      (svg, x) => `<g transform="translate(${(x + 0.5) * W} ${(y + 1) * H - 22})">${svg}</g>`,
    ),
  );
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width * zoom}" height="${height * zoom}" viewBox="0 0 ${width} ${height}"><defs>${gradients(cells.join(''))}</defs><rect width="100%" height="100%" fill="#f2e3c6"/>${cells.join('')}</svg>`;
  await sharp(Buffer.from(svg)).png().toFile(`${FOLDER}/people-${name}.png`);
  console.log(`${FOLDER}/people-${name}.png`);
}

const still = (look: Look) => posed(person(look));
const standing = (drawing: Drawing) => place(drawing, -drawing.width / 2, -drawing.height);
const film = (name: string, look: Look, frames = 8) => {
  const rig = person(look);
  const length = rig.clip(name)?.length ?? 0;
  return Array.from({ length: frames }, (_, i) => posed(rig, name, (length * i) / frames));
};

await mkdir(FOLDER, { recursive: true });
const chosen = process.argv.slice(2);
const people = Object.values(family);
if (chosen.length > 0) {
  await sheet(
    'chosen',
    chosen.map((name, i) => film(name, people[i % people.length] as Look)),
  );
} else {
  const others: Look[] = [
    {
      hair: 'old',
      hairColor: '#c9c9c9',
      beard: true,
      glasses: true,
      top: 'shirt',
      topColor: '#8a93a8',
    },
    {
      hair: 'bun',
      hairColor: '#c4c4c4',
      top: 'dress',
      topColor: '#7b6a9c',
      glasses: true,
      build: 1.15,
    },
    { hair: 'pigtails', top: 'dress', topColor: '#ffb74a', size: 0.66 },
    { hair: 'short', topColor: '#e2574c', size: 0.6, mood: 'crying' },
    { hair: 'slick', top: 'suit', topColor: '#5a4a44', build: 1.25, mood: 'smug' },
    { hair: 'topknot', beard: true, top: 'robe', topColor: '#b03a3a' },
    { hair: 'bun', top: 'robe', topColor: '#7fb8c9', woman: true },
    { hair: 'messy', skin: '#a9c48f', top: 'rags', topColor: '#8c8578', mood: 'shocked' },
  ];
  await sheet('others', [others.map(still)], 1.5);
  await sheet('family', [people.map(still)], 2);
  await sheet('stills', [
    people.map((look) => standing(portrait(look))),
    people.map((look) => standing(face(look))),
    people.map((look) => standing(silhouette(look))),
  ]);
  const colors = ['#4f8fd6', '#7fb87f', '#d98b3f', '#8d6bb5', '#c9575f'];
  await sheet(
    'hair',
    [
      namesOf(HAIR).map((hair, i) =>
        still({ hair, topColor: colors[i % 5], woman: i > 2 && i < 8 }),
      ),
    ],
    1.5,
  );
  await sheet('tops', [namesOf(TOPS).map((top) => still({ top }))], 1.5);
  await sheet('moods', [
    (Object.keys(FACES) as Mood[]).map((mood) => still({ mood })),
    (Object.keys(FACES) as Mood[]).map((mood) =>
      still({ mood, hair: 'long', top: 'dress', topColor: '#f2a0b6' }),
    ),
  ]);
  const names = namesOf(MOVEMENTS);
  for (let i = 0; i < names.length; i += 6) {
    await sheet(
      `film-${i / 6 + 1}`,
      names.slice(i, i + 6).map((name, j) => film(name, people[(i + j) % people.length] as Look)),
    );
  }
}
