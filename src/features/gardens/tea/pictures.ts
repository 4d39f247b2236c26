import { darker, lighter } from '../../../../art/colour';
import { centred, combine, pictures } from '../../../../art/drawing';
import { leaf } from '../../../../art/goods/flora';
import { tuft } from '../../../../art/goods/kit';
import { inked, rod, scatter, slab, spot } from '../../../../art/map';
import { chest } from '../../../../art/people/part';
import { box, disc, label, repeat, stroke } from '../../../../art/shapes';

/** Two leaves and a bud: what a picker takes. */
const shoot = (x: number, y: number, colour: string) =>
  leaf(x, y, 24, -42, colour, 0.5) + leaf(x, y, 24, 42, colour, 0.5);

const bush = (leaves: string, shoots: string) => ({
  ...combine(
    284,
    150,
    tuft(142, 96, 146, 58, darker(leaves, 0.6), 22),
    tuft(142, 95, 143, 55, darker(leaves, 0.2), 22),
    tuft(138, 80, 128, 44, leaves, 20),
    repeat(16, (i) => {
      const x = 26 + (i % 8) * 31 + (i > 7 ? 14 : 0);
      return leaf(
        x,
        (i > 7 ? 128 : 104) + scatter(i, 1) * 8,
        22,
        scatter(i, 2) * 90 - 45,
        lighter(leaves, 0.12),
        0.5,
      );
    }),
    repeat(9, (i) => shoot(26 + i * 29, 44 + (i - 4) ** 2 * 2.2, shoots)),
    repeat(6, (i) => shoot(58 + i * 34, 76 + (i - 2.5) ** 2 * 2, shoots)),
  ),
  scale: 1.2,
});

export default pictures({
  bush0: bush('#3c9a48', '#b4ec64'),
  bush1: bush('#23785c', '#8ce4b4'),
  bush2: bush('#7ca830', '#fce45c'),
  bush3: bush('#3c8444', '#ff9cb4'),
  bush4: bush('#5c7c3c', '#f08444'),
  bush5: bush('#347468', '#d4acf4'),
  leaf: centred(30, 30, leaf(0, 14, 28, 0, '#b4ec64', 0.55)),
  tray: centred(112, 112, spot(0, 0, 54, '#d8a458'), disc(0, 0, 47, '#fff3da')),
  pick: combine(
    112,
    60,
    slab(2, 4, 108, 54, '#c8700c', 24),
    box(3, 3, 106, 48, 23, '#f99c22'),
    box(18, 8, 76, 9, 4, '#ffc864'),
  ),
  basket: chest(
    tuft(-58, -98, 32, 16, '#6cc04c', 9),
    inked('M-92-96H-24L-30-14H-84Z', '#d8a458'),
    stroke('M-89-74H-27M-87-54H-28M-86-34H-29M-70-94V-16M-46-94V-16', '#a87430', 2.5),
    rod('M-93-96H-23', '#ecc47c', 6),
  ),
  flag: combine(
    96,
    76,
    inked('M2 2H92L76 38L92 74H2Z', '#d8382c'),
    label('秦', 40, 56, 48, '#ffe9a0'),
  ),
});
