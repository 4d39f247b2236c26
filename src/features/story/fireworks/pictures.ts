/*
 * Draws the loose pictures of the birthday show, which the square and the shells place over the
 * yard. Finished drawings keep their own colours, while the sparks are white because each shell
 * tints them. The baby comes from one function that takes a mood, so his faces share a single
 * drawing.
 */
import { centred, combine, jointed, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { PEONIES } from '../../../../art/fabrics';
import { shadow, slab } from '../../../../art/map';
import { moved, part, round, solid } from '../../../../art/people/part';
import { body, face } from '../../../../art/people/still';
import { box, disc, faint, label, mirrored, repeat, shape, stroke } from '../../../../art/shapes';
import { BABY } from '../../../people/cast';
import { BROTHER } from '../../../people/family';
import type { Mood } from '../../../people/look';

/**
 * Shared by the hood, its ears and its brim, which have to match to look like one piece.
 */
const TIGER = '#f8a830';

/** The baby in a flowered quilt and a tiger's hood, as he lies against his mother's chest. */
const bundle = (mood: Mood) => ({
  ...part(
    150,
    solid(
      'M40-84Q-4-56-12-24Q-12 2 18-2Q70-12 94-54Z',
      '#dc3c38',
      5,
      PEONIES,
      stroke('M14-64L56-8', '#f6c445', 8),
    ),
    moved(
      'translate(72 -82) rotate(14) scale(.82)',
      mirrored(0, solid(round(-34, -42, 15), TIGER, 0) + disc(-34, -43, 7, '#fff0d8')),
      solid(round(0, -4, 50, 48), TIGER, 4),
      place(face({ ...BABY, mood }), -88, -96),
      solid('M-46-14Q-42-52 0-52T46-14Q0-36-46-14Z', TIGER, 0),
      label('王', 0, -30, 20, '#6a3420'),
    ),
  ),
  scale: 2,
});

/**
 * Five tubes, blue and gold in turn, start at x = 18 and follow every 23 units, so the last ends
 * at 132, inside the box that ends at 138. They are painted before the box, which hides them from
 * y = 48 down.
 */
const battery = combine(
  150,
  150,
  shadow(75, 138, 72, 10),
  repeat(5, (i) => slab(18 + i * 23, 22, 22, 40, i % 2 ? '#f6c445' : '#5aa8e0', 4)),
  slab(12, 48, 126, 90, '#e0443a', 6) + stroke('M20 58H130M20 128H130', '#f6c445', 4),
  label('好运', 75, 109, 44, '#ffe9a0'),
);

/** 林邪 has lost his bet: he drinks his soup standing on his head. */
const lostBet = centred(
  250,
  330,
  slab(-120, -160, 240, 320, '#fff8e8', 10) + box(-110, -150, 220, 256, 4, '#e8c890'),
  box(-110, 72, 220, 34, 0, '#a8503c'),
  place(body({ ...BROTHER, mood: 'crying' }), -128, -158, { width: 198, turn: 180 }),
  stroke('M-22 4Q50 -30 66 62', '#38a0e0', 6),
  place(thing('steaming-bowl', { size: 70 }), 34, 30),
  label('省城 · 倒立喝汤', 0, 143, 28, '#4a2c1a'),
);

/**
 * The spark has its tail at x = -26 and its round head at the right, so it points along the x axis
 * and a rocket can take the angle of its flight unchanged.
 */
export default pictures({
  babyAmazed: bundle('shocked'),
  babyLaughing: bundle('laughing'),
  battery,
  lostBet,
  // White, to be tinted.
  spark: jointed(30, shape('M-26 0L14 -5a5 5 0 0 1 0 10Z', '#fff')),
  ember: jointed(10, faint(0.35, disc(0, 0, 9, '#fff')), disc(0, 0, 4.5, '#fff')),
});
