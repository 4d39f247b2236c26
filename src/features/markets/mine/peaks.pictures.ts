/** The fifteen mountains, 300 × 230, each standing on the lower edge. */
import { darker, lighter } from '../../../../art/colour';
import { combine, type Drawing, pictures, place } from '../../../../art/drawing';
import { thing, thingAt } from '../../../../art/emoji';
import { fan } from '../../../../art/goods/flora';
import { sparkle, tuft } from '../../../../art/goods/kit';
import { at, bush, inked, pine, rod, slab, sweptRoof, tree } from '../../../../art/map';
import { inside } from '../../../../art/people/part';
import { disc, oval, repeat, shape, stroke } from '../../../../art/shapes';

const BASE = 226;

/** A mass of rock with marks painted onto it. */
const mass = (path: string, colour: string, ...marks: string[]) =>
  inked(path, colour) + inside(path, ...marks) + stroke(path, darker(colour, 0.7), 2);

/** A pointed peak with its tip at (x, y) and its right side in shade; `cap` is the colour of its top. */
function peak(x: number, y: number, half: number, colour: string, cap?: string): string {
  const h = BASE - y;
  const to = (across: number, down: number) => `L${x + across * half} ${y + down * h}`;
  const outline = `M${x} ${y}${to(0.3, 0.3)}${to(0.42, 0.34)}${to(0.72, 0.72)}${to(1, 1)}${to(-1, 1)}${to(-0.66, 0.6)}${to(-0.5, 0.54)}${to(-0.26, 0.2)}Z`;
  const top = `M${x} ${y - 9}${to(1, 0.3)}${to(0.36, 0.5)}${to(0.2, 0.36)}${to(0, 0.54)}${to(-0.16, 0.36)}${to(-0.34, 0.48)}${to(-1, 0.3)}Z`;
  const shade = `M${x} ${y}${to(-0.04, 0.3)}${to(0.16, 0.52)}${to(0.06, 0.72)}${to(0.3, 1)}${to(1.2, 1)}${to(1, 0)}Z`;
  const ledges = `M${x - half * 0.5} ${y + h * 0.74}l${half * 0.16} -10l${half * 0.12} 14M${x + half * 0.4} ${y + h * 0.8}l${half * 0.12} -8l${half * 0.14} 14`;
  return mass(
    outline,
    colour,
    cap ? shape(top, cap) : '',
    shape(shade, '#2c1c4830'),
    stroke(ledges, darker(colour, 0.35), 2),
  );
}

const range = (colour: string, cap?: string) =>
  peak(74, 84, 70, darker(colour, 0.1), cap) +
  peak(228, 66, 68, darker(colour, 0.1), cap) +
  peak(148, 8, 116, colour, cap);

/** A crystal that grows from the ground at x, leaning by so many degrees. */
const crystal = (x: number, height: number, half: number, lean: number, colour: string) => {
  const tip = `${x + lean} ${BASE - height}`;
  const [shoulder, top] = [x + lean * 0.8, BASE - height + half * 1.2];
  return mass(
    `M${x - half} ${BASE}L${shoulder - half} ${top}L${tip}L${shoulder + half} ${top}L${x + half} ${BASE}Z`,
    colour,
    shape(
      `M${tip}L${shoulder + half * 0.3} ${top + 8}L${x + half * 0.3} ${BASE}h90V0Z`,
      darker(colour, 0.2),
    ),
    stroke(
      `M${shoulder - half * 0.55} ${top + 14}L${x + lean * 0.3 - half * 0.55} ${BASE - height * 0.3}`,
      lighter(colour, 0.7),
      5,
    ),
  );
};

const cluster = (colour: string) =>
  crystal(96, 150, 30, -30, colour) +
  crystal(206, 166, 30, 26, colour) +
  crystal(150, 218, 40, 0, lighter(colour, 0.15)) +
  crystal(52, 76, 22, -22, lighter(colour, 0.2)) +
  crystal(248, 84, 22, 22, lighter(colour, 0.2));

const hill = (x: number, y: number, half: number, colour: string, ...marks: string[]) =>
  mass(
    `M${x - half} ${BASE}C${x - half * 0.6} ${y + 40} ${x - half * 0.4} ${y} ${x} ${y}S${x + half * 0.6} ${y + 40} ${x + half} ${BASE}Z`,
    colour,
    shape(
      `M${x + 6} ${y}q${half * 0.4} 60 ${half * 0.2} ${BASE - y}h200V${y}Z`,
      darker(colour, 0.14),
    ),
    ...marks,
  );

const pillar = (x: number, y: number, half: number) =>
  mass(
    `M${x - half - 12} ${BASE}L${x - half} ${y + 30}Q${x - half} ${y} ${x} ${y}T${x + half} ${y + 30}L${x + half + 12} ${BASE}Z`,
    '#a49cd0',
    shape(`M${x + half * 0.4} ${y}V${BASE}h60V${y}Z`, '#8880b8'),
    stroke(`M${x - half * 0.5} ${y + 50}v34M${x} ${y + 84}v40`, '#7c74ac', 2),
    tuft(x, y + 8, half + 12, 28, '#5cbc84', 10),
  );

const boulder = (x: number, y: number, scale: number, colour: string) =>
  at(
    x,
    y,
    scale,
    mass(
      'M-50 0L-56-36L-30-68L18-74L52-44L56 0Z',
      colour,
      shape('M18-74L10-36L26 0H60V-74Z', darker(colour, 0.16)),
      stroke('M-34-40l14 8l-4 14', darker(colour, 0.4), 2),
    ),
  );

const bamboo = (x: number, y: number, height: number) =>
  rod(`M${x} ${y}v${-height}`, '#a4d858', 6) +
  stroke(
    repeat(4, (i) => `M${x - 4} ${y - (height * (i + 0.6)) / 4.4}h8`),
    '#4c7c2c',
    2,
  ) +
  fan(x, y - height + 6, 32, 4, 170, '#3c9448', 0.26);

const junk = (name: string, x: number, y: number, turn: number) =>
  place(thing(name, { size: 72 }), x, y, { turn });

const sack = (x: number, y: number, colour: string) =>
  at(x, y, 1, inked('M-20 0Q-32-26-5-36L-11-46H11L5-36Q32-26 20 0Z', colour));

const cloud = (x: number, y: number, half: number) => tuft(x, y, half, 14, '#fff', 9);
const glints = sparkle(96, 70, 14) + sparkle(206, 124, 11) + sparkle(130, 168, 9);

const DRAWINGS: Record<string, string> = {
  雪山: range('#7c9cd0', '#fff') + pine(40, BASE, 0.7, true) + pine(262, BASE, 0.8, true),
  火山:
    tuft(176, 22, 44, 20, '#8c8088', 9) +
    shape('M126 64L112 24L138 42L150 8L162 42L188 28L174 64Z', '#ffc43c') +
    mass(
      `M4 ${BASE}Q92 160 114 60H186Q208 160 296 ${BASE}Z`,
      '#74484c',
      shape(`M168 60Q176 160 214 ${BASE}H300V60Z`, '#5c3840'),
      stroke('M128 66Q124 120 92 168M152 66Q146 130 160 196M174 66Q184 120 208 150', '#f45428', 14),
      stroke('M128 66Q124 120 98 158M152 66Q146 130 157 182M174 66Q184 116 202 142', '#ffc43c', 4),
      oval(150, 62, 44, 14, '#ff8c2c'),
    ),
  仙山:
    pillar(72, 104, 30) +
    pillar(230, 84, 30) +
    pillar(150, 50, 42) +
    slab(134, 28, 32, 24, '#e05848') +
    sweptRoof(120, 30, 60, 18, '#f4c44c') +
    pine(232, 88, 0.6) +
    cloud(54, 176, 50) +
    cloud(236, 150, 54),
  黑山:
    range('#484460', '#34304c') +
    stroke('M140 96l-14 34l16 14l-12 44M226 150l10 24l-8 20M76 160l-10 30', '#b48cfc', 4),
  玉山:
    hill(76, 100, 72, '#48b488') +
    hill(226, 84, 70, '#48b488') +
    hill(
      150,
      14,
      100,
      '#74dcac',
      stroke(
        'M100 130q30-40 50-20t44-30M84 186q40-30 70-10t60-20M126 40q-14 14-20 44',
        '#dcfcec',
        6,
      ),
    ) +
    glints,
  冰山:
    oval(150, 216, 148, 13, '#4ca4e4') +
    range('#a4e0fc', '#f4fcff') +
    thingAt('penguin', 52, 168, 56),
  金山: disc(222, 52, 44, '#ff8c4c') + range('#f4b028', '#ffec8c') + glints,
  银山: range('#bcc4d4', '#eef2fa') + glints,
  镜山: cluster('#f49c8c') + glints,
  陨石山:
    at(156, 158, 1, inked('M-76-50a78 78 0 1 1 0 1Z', '#6c6078')) +
    oval(124, 72, 18, 14, '#4c4458') +
    oval(188, 98, 22, 18, '#4c4458') +
    oval(128, 124, 12, 10, '#4c4458') +
    stroke('M160 36l-6 34l10 20l-12 36l14 22', '#ff9c3c', 4) +
    mass(
      `M4 ${BASE}L56 140L84 162L116 150L150 172L190 152L216 164L246 138L296 ${BASE}Z`,
      '#b4805c',
      shape(`M216 164L230 ${BASE}H300V130Z`, '#98684c'),
    ),
  石头山:
    boulder(150, 96, 0.95, '#b4b0a8') +
    boulder(106, 164, 1.1, '#a09c98') +
    boulder(200, 166, 1.05, '#aca49c') +
    boulder(62, BASE, 1, '#aca49c') +
    boulder(240, BASE, 1, '#a09c98') +
    boulder(152, BASE, 1.05, '#bcb8b0'),
  沙丘:
    hill(206, 92, 92, '#e4b060') +
    hill(
      124,
      54,
      120,
      '#f8d484',
      stroke('M60 170q30-14 56 0M84 128q24-12 44 0M40 204q40-14 80 0', '#dcac5c', 3),
    ) +
    thingAt('cactus', 36, 150, 76),
  土堆山:
    hill(
      150,
      70,
      146,
      '#b47c48',
      tuft(150, 70, 80, 34, '#84bc54', 14),
      stroke('M90 150h24M170 176h30M70 196h26', '#8c5c34', 4),
    ) +
    tree(126, 80, 1.1) +
    thingAt('rooster', 164, 36, 48),
  垃圾:
    junk('toilet', 112, 14, -14) +
    junk('television', 56, 72, -28) +
    junk('oil-drum', 176, 70, 30) +
    hill(150, 70, 126, '#8c8c74') +
    junk('couch-and-lamp', 108, 96, 16) +
    junk('wheel', 34, 132, 0) +
    junk('running-shoe', 196, 128, -24) +
    repeat(7, (i) => sack(30 + i * 40, BASE - (i % 2) * 6, i % 3 ? '#4c5460' : '#5c8c64')),
  竹山:
    hill(150, 92, 146, '#6cb85c') +
    bamboo(150, 112, 78) +
    bamboo(108, 134, 84) +
    bamboo(194, 136, 88) +
    bamboo(62, 196, 92) +
    bamboo(240, 200, 96) +
    bamboo(132, 200, 60) +
    bush(190, BASE, 1.2),
};

/** At the size that they have in the mining view. */
const large = (svg: string): Drawing => ({ ...combine(660, 506, at(0, 0, 2.2, svg)), scale: 1 });

export default pictures(
  Object.fromEntries(Object.entries(DRAWINGS).map(([name, svg]) => [name, large(svg)])),
  { onDemand: true },
);
