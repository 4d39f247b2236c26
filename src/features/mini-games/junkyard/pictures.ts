import { darker, lighter } from '../../../../art/colour';
import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { inked, rod, shadow, slab, spot } from '../../../../art/map';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { edged } from '../../../../art/tones';

const GREEN = '#3fa66a';
const BLUE = '#5490d0';
const STEEL = '#a8b0c0';

/** The layers of the big bin. Its rim lies at y = 170. */
const binLayer = (...parts: string[]) => combine(360, 470, ...parts);

const lid = binLayer(
  inked('M44 152L58 34q2-14 16-14H286q14 0 16 14l14 118Z', darker(GREEN, 0.12)),
  inked('M68 140L78 44H282l10 96Z', lighter(GREEN, 0.42)),
  stroke('M130 50l-4 86M180 50v86M230 50l4 86', lighter(GREEN, 0.22), 6),
  shape(
    'M60 24q10-20 50-14q40-12 80-2q60-12 108 12q-30 14-70 6q-50 12-90 0q-50 10-78-2Z',
    '#f4f3fc',
  ),
);

const hollow = binLayer(shadow(180, 450, 172, 19), inked('M16 178L42 146H318l26 32Z', '#24402f'));

const heap = binLayer(
  inked('M30 184c-4-44 50-60 78-30c20-14 44-4 48 30Z', '#545068'),
  stroke('M50 162q8-14 24-14', '#8480a0', 4),
  edged(place(thing('rolled-up-newspaper', { size: 76, turn: -30 }), 128, 122)),
  inked('M196 184l6-40 62 8-2 32Z', '#d8a868'),
  inked('M250 184c-2-46 70-56 82 0Z', '#f0a8b8'),
  rod('M246 170l14-38', '#7cd0a0', 15) + rod('M260 132l5-14', '#7cd0a0', 6),
);

const wheel = (x: number) => spot(x, 436, 22, '#403a4c') + spot(x, 436, 8, STEEL);

const front = binLayer(
  wheel(76) + wheel(284),
  inked('M24 190H336L318 418q-2 12-14 12H56q-12 0-14-12Z', GREEN),
  shape('M26 192H334L316 418q-2 10-12 10H284l14-206H28Z', darker(GREEN, 0.16)),
  stroke('M62 240l10 164M92 240l7 164', lighter(GREEN, 0.22), 8),
  slab(10, 172, 340, 32, lighter(GREEN, 0.14), 10) + box(24, 178, 250, 6, 3, lighter(GREEN, 0.5)),
  disc(190, 290, 50, '#f2fbf0'),
  place(thing('recycling-symbol', { size: 72 }), 154, 252),
  label('垃圾桶', 190, 392, 40, '#f2fbf0'),
  shape('M262 204h26v26q-2 12-8 0q-2 30-9 26q-6-4-4-34Z', '#b8c45c'),
  edged(place(thing('banana', { size: 62, turn: 110 }), 36, 156)),
);

const smallBin = combine(
  170,
  170,
  shadow(85, 156, 78, 12),
  inked('M12 20H158L146 152q-60 16-122 0Z', BLUE),
  stroke('M44 46l4 98M72 48l1 100M100 48l-1 100M128 46l-4 98', darker(BLUE, 0.18), 6),
  slab(4, 8, 162, 22, lighter(BLUE, 0.2), 10),
);

const brazier = combine(
  100,
  120,
  shadow(50, 108, 48, 10),
  slab(10, 6, 80, 104, '#a85c40', 8),
  rod('M10 40H90M10 78H90', '#c47a54', 4),
  repeat(3, (i) => oval(30 + i * 20, 59, 5, 8, '#ffd05a')),
  slab(6, 2, 88, 11, '#5c4040', 5),
);

const BONES = `M14 35H56${repeat(3, (i) => `M${22 + i * 10} ${22 - i * 2}q6 ${13 + i * 2} 0 ${26 + i * 4}`)}`;
const fishBones = combine(
  80,
  70,
  rod(BONES, '#fff6e6', 4),
  inked('M16 35L3 22v26Z', '#fff6e6') + inked('M52 18q20 2 25 17q-5 15-25 17Z', '#fff6e6'),
  stroke('M60 28l6 6m0-6l-6 6', '#4a2c24', 2),
);

const litter = (name: string) => combine(70, 70, edged(place(thing(name, { size: 60 }), 5, 5)));

const brokenWindow = combine(
  480,
  270,
  box(0, 0, 480, 270, 18, '#8e94b8') +
    box(0, 226, 480, 44, 18, '#7a6a78') +
    box(0, 226, 480, 20, 0, '#7a6a78'),
  slab(36, 30, 180, 160, '#9a6238', 6) + slab(48, 42, 156, 136, '#b4d4ec'),
  shape('M70 60l40 14 30-22 8 30 42 8-28 26 18 40-44-16-30 28-10-38-36-8 24-22Z', '#2c3464'),
  repeat(7, (i) => disc(96 + ((i * 37) % 66), 80 + ((i * 23) % 60), 3.5, '#fff')),
  stroke('M160 96q50-20 100 0M170 126q44-14 84 6M150 152q50-8 110 14', '#eef6ff', 5),
);

export default pictures({
  lid,
  hollow,
  heap,
  front,
  smallBin,
  smallLid: combine(
    170,
    60,
    rod('M68 22q0-16 17-16t17 16', STEEL, 5),
    inked('M8 46q10-28 77-28t77 28Z', BLUE) + slab(3, 42, 164, 13, lighter(BLUE, 0.2), 6),
  ),
  brazier,
  fly: combine(
    22,
    18,
    oval(7, 5, 6, 4, '#e8f4ff') + oval(15, 5, 6, 4, '#e8f4ff'),
    oval(11, 11, 6, 5, '#2c2434'),
  ),
  fishBones,
  peel: litter('banana'),
  tin: litter('canned-food'),
  paper: litter('newspaper'),
  socks: litter('socks'),
  boot: litter('hiking-boot'),
  cup: litter('cup-with-straw'),
  bone: litter('bone'),
  brokenWindow,
});
