/*
 * Draws the scene's pictures from shared art and exports them under the names that the acts use.
 * The whole photo, the close-up and the scraps all come from one `print`, so a change to it shows
 * in each of them. The head icons take their looks from the cast, and the reaching boy his pose
 * from `reachUp`.
 */
import { centred, combine, type Drawing, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { excavator } from '../../../../../art/excavator';
import { GOLD, GOLD_SHADE } from '../../../../../art/furniture/gold';
import { doorPlate, mansionDoor, mansionHall } from '../../../../../art/halls';
import { cutOut, icon } from '../../../../../art/icons';
import { jade } from '../../../../../art/jade';
import { slab } from '../../../../../art/map';
import { couple } from '../../../../../art/people/couple';
import { inside, moved } from '../../../../../art/people/part';
import { face, posed } from '../../../../../art/people/still';
import { box, disc, label, repeat, shape, stroke } from '../../../../../art/shapes';
import { FATHER, MOTHER, SON } from '../../../../people/cast';
import { reachUp } from './movements';

const IRON = '#3c3848';

/**
 * A white border of 9 runs all round: 192 + 18 makes 210, and 138 + 18 makes 156.
 */
const print = box(0, 0, 210, 156, 4, '#fff') + place(couple, 9, 9, { width: 192, height: 138 });

/** The tear runs between the two. */
const TEAR = 'M108 0l-10 34l14 28l-14 38l10 56';
/**
 * `TEAR` runs from (108, 0) down to (108, 156). Going on to `edge` and back up closes the outline
 * round his side for 0, or hers for 210.
 */
const half = (edge: 0 | 210) =>
  inside(`${TEAR}H${edge}V0Z`, print) +
  stroke(TEAR, '#fff', 6) +
  stroke(`${TEAR}H${edge}V0Z`, '#6a5048', 2);
/**
 * The shift brings either half to the left edge before scaling. Her half starts at x = 98 and ends
 * at 210, which gives 3 to 115, and times 0.6 about 2 to 69, within the width of 70.
 */
const halfPhoto = (edge: 0 | 210): Drawing =>
  combine(70, 96, moved(`scale(.6) translate(${edge ? -95 : 2} 2)`, half(edge)));

/**
 * Both halves turn about the middle of the bottom edge, by -6 and 7 degrees, so the gap widens
 * towards the top.
 */
const tornPhoto = centred(
  330,
  240,
  moved('scale(1.25) translate(-117 -72) rotate(-6 105 156)', half(0)),
  moved('scale(1.25) translate(-98 -84) rotate(7 105 156)', half(210)),
);

/** Shuts the drive to whoever has no business here. */
const railings = combine(
  1000,
  330,
  stroke(`M0 90H1000M0 300H1000${repeat(21, (i) => `M${i * 50} 40V326`)}`, IRON, 9),
  repeat(21, (i) => shape(`M${i * 50} 4l12 30l-12 12l-12-12Z`, GOLD)),
  slab(372, 70, 256, 62, '#fff6e6', 6) + label('赘婿不得入内', 500, 114, 36, '#b8322f'),
);

export default pictures({
  door: mansionDoor('summerDay', '顾府'),
  hall: mansionHall('顾府', '#f08c6c'),
  plate: doorPlate('林府'),
  railings,
  jade: { ...combine(84, 84, place(jade(), 0, 0, { width: 84 })), scale: 1.6 },
  excavator: combine(100, 72, place(excavator, 0, 0, { width: 100 })),
  /** Hangs from the middle of the picture. */
  birdcage: centred(
    100,
    250,
    place(thing('bird', { size: 54, tint: '#ffd04a' }), -27, 54),
    stroke('M0 0V24M-40 110V62Q0-12 40 62V110M-16 110V62Q0-12 16 62V110', GOLD_SHADE, 4),
    disc(0, 24, 6, GOLD) + slab(-45, 106, 90, 13, '#8a4a3c', 5),
  ),
  photo: combine(
    116,
    88,
    slab(1, 1, 114, 86, '#fff', 3),
    moved('translate(3 3) scale(.525)', print),
  ),
  tornPhoto,
  hisHalf: halfPhoto(0),
  herHalf: halfPhoto(210),

  son: icon(face({ ...SON, mood: 'happy' })),
  reachingSon: cutOut(16, -140, 200, posed({ ...SON, mood: 'happy' }, { play: reachUp })),
  cryingSon: icon(face({ ...SON, mood: 'crying' })),
  father: icon(face(FATHER)),
  mother: icon(face({ ...MOTHER, mood: 'sly' })),
});
