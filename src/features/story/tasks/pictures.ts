import { darker } from '../../../../art/colour';
import { combine, type Drawing, pictures, place } from '../../../../art/drawing';
import { face } from '../../../../art/people/still';
import { box, disc, shape, stroke } from '../../../../art/shapes';
import { CREAM, GOLD, RED, RIM, RIM_SHADE } from '../../../../art/ui';
import { HERO } from '../../../people/family';

/** A note on a clipboard, with a tab for the task's number and a snapshot of the hero. */
const clipboard = (): Drawing => ({
  ...combine(
    577,
    270,
    box(0, 26, 577, 244, 24, RIM_SHADE),
    box(0, 18, 577, 244, 24, RIM),
    box(12, 34, 553, 220, 14, darker(CREAM, 0.2)),
    box(12, 30, 553, 220, 14, CREAM),
    stroke('M160 96H490', darker(CREAM, 0.15), 3),
    disc(86, 132, 62, GOLD) + disc(86, 132, 56, '#ffe9b0'),
    place(face({ ...HERO, mood: 'determined' }), 22, 60, { width: 128 }),
    shape('M14 18l10 -18v18Z', darker(RED, 0.5)),
    shape('M24 0h132v62l-66 -8l-66 8Z', RED),
  ),
  scale: 1.5,
});

export default pictures({ clipboard: clipboard() });
