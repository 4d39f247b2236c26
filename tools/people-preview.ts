/**
 * Contact sheets of the people, in build/sheets/people-….png: `npx tsx tools/people-preview.ts`
 * draws all of them, `… cast moods` only those.
 */
import { mkdir } from 'node:fs/promises';
import sharp from 'sharp';
import { drawingOf, place } from '../art/drawing';
import { gradients } from '../art/paint';
import { markup, portrait, posed } from '../art/people/still';
import { label } from '../art/shapes';
import * as cast from '../src/people/cast';
import { Doll } from '../src/people/doll/doll';
import { FACES } from '../src/people/doll/faces';
import { type Garment, type Look, type Mood, wearing } from '../src/people/look';
import type { Movement } from '../src/people/movement';
import * as basics from '../src/people/movements/basics';
import * as chores from '../src/people/movements/chores';
import * as feelings from '../src/people/movements/feelings';
import * as quarrels from '../src/people/movements/quarrels';
import portraits from '../src/people/portraits.pictures';
import * as accessories from '../src/people/wardrobe/accessories';
import * as ancient from '../src/people/wardrobe/ancient';
import * as clothes from '../src/people/wardrobe/basics';
import * as hair from '../src/people/wardrobe/hair';
import * as modern from '../src/people/wardrobe/modern';
import * as things from '../src/people/wardrobe/things';

/**
 * Relative, so the sheets land below the folder from which the tool is started.
 */
const FOLDER = 'build/sheets';
/**
 * The width of each sheet, whatever its units: a row of five cells of 180×410 is 900 units wide
 * and becomes 2000×911 pixels.
 */
const SHEET_PIXELS = 2000;
const { HERO, WIFE, MOTHER, BROTHER, ANCIENT } = cast;

/** A caption, and markup whose origin is the middle of the ground. */
type Cell = [caption: string, svg: string];

/**
 * Draws one sheet, unless the command line names others. The caller has built the cells by then,
 * so leaving a sheet out saves its rendering but not the posing of its figures.
 */
async function sheet(
  name: string,
  cells: Cell[],
  columns: number,
  w = 200,
  h = 410,
): Promise<void> {
  const chosen = process.argv.slice(2);
  if (chosen.length > 0 && !chosen.includes(name)) return;
  const [width, height] = [columns * w, Math.ceil(cells.length / columns) * h];
  const content = cells
    .map(([caption, svg], i) => {
      // The origin of a cell is the middle of its column, 36 units above its lower edge, which
      // leaves room for the caption 30 units below the ground. With 12 columns of 200×410, cell 13
      // has its origin at 300 784.
      const at = `${((i % columns) + 0.5) * w} ${(Math.floor(i / columns) + 1) * h - 36}`;
      return `<g transform="translate(${at})">${svg}${label(caption, 0, 30, 18, '#7a4a28')}</g>`;
    })
    .join('');
  const size = `width="${SHEET_PIXELS}" height="${Math.round((SHEET_PIXELS * height) / width)}"`;
  // The cells are joined before this, because gradients() needs the finished markup to fill the
  // `defs`.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" ${size} viewBox="0 0 ${width} ${height}"><defs>${gradients(content)}</defs><rect width="100%" height="100%" fill="#f2e3c6"/>${content}</svg>`;
  // A whole sheet of figures is one long piece of SVG, so the parser's limits on size are lifted.
  await sharp(Buffer.from(svg), { unlimited: true }).png().toFile(`${FOLDER}/people-${name}.png`);
  console.log(`${FOLDER}/people-${name}.png`);
}

/**
 * Entries without `wears` are skipped, so a module can be handed over whole, with exports that
 * aren't looks.
 */
const people = (looks: object): Cell[] =>
  Object.entries(looks).flatMap(([name, look]) => (look.wears ? [[name, posed(look)]] : []));

/** Every garment of the modules, on somebody plain. */
function wardrobe(...modules: object[]): Cell[] {
  const plain: Look = { wears: [clothes.shortHair(), clothes.tee('#ddd'), clothes.shorts('#bbb')] };
  // The index runs on through all the modules and also counts exports that are skipped below; it
  // only picks the colour.
  return modules.flatMap(Object.entries).flatMap(([name, make], i): Cell[] => {
    if (typeof make !== 'function') return [];
    // `length` counts the parameters before the first one with a default. Makers that need
    // something get a colour, the fourth entry the first colour again (3 % 3 = 0); the others are
    // called with nothing.
    const garment: Garment = make.length ? make(['#e2685c', '#5a9fdc', '#68b684'][i % 3]) : make();
    // What has neither pieces nor dyes would change nothing on the figure, so it gets no cell.
    return garment.pieces || garment.dyes ? [[name, posed(wearing(plain, garment))]] : [];
  });
}

/** Three moments of every movement of the module. */
function films(module: object): Cell[] {
  // The modules also export stances and functions; only values with `keys` are taken as movements.
  const movements = Object.entries(module).filter(([, value]) => value.keys) as [
    string,
    Movement,
  ][];
  return movements.flatMap(([name, play], i) => {
    // Chosen once per movement, so its three pictures show the same person; the sixth movement
    // begins again with HERO.
    const look = [HERO, WIFE, BROTHER, MOTHER, ANCIENT.HERO][i % 5] as Look;
    // The first named moment counts as the peak, or else the middle: a movement of 2 seconds
    // without moments is shown at 0, 0.7 and 1.
    const peak = Object.values(play.moments ?? {})[0] ?? play.length / 2;
    return [0, peak * 0.7, peak].map((time): Cell => [name, posed(look, { play, time })]);
  });
}

/**
 * Laid over each outfit, so the empty one shows the outfit's own body. The ten entries match the
 * ten columns of the sheet, which gives every outfit a row: change both together.
 */
const BODIES: Partial<Look>[] = [
  {},
  { body: 'thin' },
  { body: 'fat' },
  { body: 'muscular' },
  { woman: true },
  { woman: true, body: 'pregnant' },
  { woman: true, body: 'fat' },
  { age: 'old' },
  { age: 'child' },
  { age: 'baby' },
];
const OUTFITS = [
  { wears: [clothes.shortHair()] },
  wearing(HERO, modern.apron('#fff3d8')),
  wearing(HERO, modern.coat('#b8483f')),
  ANCIENT.HERO,
];

/**
 * Seven cells for each look, as many as the sheet has columns, so that each person has a row.
 */
function stances(look: Look): Cell[] {
  const { kneel, crouch, sitOn, lieOn, sitUp } = basics;
  const inBed = wearing(look, accessories.blanket());
  // HERO carries in every row; the look in question is the load, with the stance that belongs to
  // being carried.
  const carrier = new Doll(HERO);
  carrier.load = new Doll(look);
  carrier.load.stance = basics.carried.stance ?? {};
  return [
    ['kneel', posed(look, { stance: kneel })],
    ['crouch', posed(look, { stance: crouch })],
    ['sitOn', posed(look, { stance: sitOn(60) })],
    ['lieOn', posed(look, { stance: lieOn() })],
    ['blanket', posed(inBed, { stance: lieOn(), play: feelings.sleep })],
    ['sitUp', posed(inBed, { stance: sitUp })],
    [
      'carry',
      `<g transform="translate(-50 0)">${markup((put) => carrier.pose(undefined, 0, '', put))}</g>`,
    ],
  ];
}

// Has to come first, since sharp doesn't create folders when it writes a file.
await mkdir(FOLDER, { recursive: true });
// The sheets are drawn side by side, and one that fails makes the whole run fail. The first
// argument of each is the name to give on the command line; the last four are named after their
// modules of movements.
await Promise.all([
  sheet('family', people({ HERO, WIFE, MOTHER, BROTHER, SISTER: cast.SISTER }), 5, 180),
  sheet('cast', [cast, ANCIENT, cast.GENERALS].flatMap(people), 11, 200, 430),
  sheet(
    'portraits',
    Object.entries(portraits).map(([name, picture]) => [
      name,
      place(drawingOf(picture), -100, -216),
    ]),
    8,
    220,
    260,
  ),
  sheet(
    'bodies',
    OUTFITS.flatMap((look) =>
      BODIES.map(
        (body): Cell => [
          [body.body, body.age, body.woman && 'woman'].filter(Boolean).join(' '),
          posed({ ...look, ...body }),
        ],
      ),
    ),
    10,
  ),
  sheet(
    'moods',
    [HERO, WIFE].flatMap((look) =>
      (Object.keys(FACES) as Mood[]).map(
        (mood): Cell => [mood, place(portrait({ ...look, mood }), -100, -216)],
      ),
    ),
    10,
    180,
    250,
  ),
  sheet('wardrobe', wardrobe(clothes, modern, ancient), 12),
  sheet('accessories', wardrobe(hair, accessories, things), 12),
  sheet(
    'stances',
    [HERO, WIFE, ANCIENT.MOTHER, { ...HERO, age: 'child' } as Look].flatMap(stances),
    7,
    340,
  ),
  ...Object.entries({ basics, quarrels, feelings, chores }).map(([name, module]) =>
    sheet(name, films(module), 12, 240),
  ),
]);
