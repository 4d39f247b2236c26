/*
 * Draws the things of the siege: camp, flags, battlefield, war engines and an army caught in ice.
 * Colours of the attackers come from the house of Qin, so cloth and metal follow its definition.
 * The engines go through one helper that gives them the same canvas, which lets one be exchanged
 * for another without moving its foot.
 */
import { darker } from '../../../../art/colour';
import { combine, pictures } from '../../../../art/drawing';
import { at, inked, lantern, rod, shadow, slab, spot, sweptRoof } from '../../../../art/map';
import { posed } from '../../../../art/people/still';
import { disc, faint, label, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { type House, LIN, QIN, QIN_SOLDIER } from '../../../people/houses';

/**
 * Frames of the engines use it as it is; wheels, braces and the ram's beam use darker shades of
 * it.
 */
const WOOD = '#b07844';

/**
 * Both flags share the outline and differ in the character and the house's three colours. In the
 * path, `t` mirrors the previous curve, so the cloth's edge rises in one half and dips in the
 * other.
 */
const flag = (name: string, { cloth, metal, letter }: House) =>
  combine(
    56,
    46,
    inked('M1 3q14-4 26 0t26 0l-5 10l5 10l-5 9l5 10q-14 4-26 0t-26 0Z', cloth),
    stroke('M4 7q12-4 23 0t19 1M4 38q12-4 23 0t19 1', metal, 1.6),
    label(name, 25, 32, 25, letter),
  );

const wheel = (x: number, y: number) =>
  spot(x, y, 9, darker(WOOD, 0.25)) + disc(x, y, 3, '#e8d0a0');
/**
 * (x, y) is where the shaft meets the ground. It rises 15 and drifts sideways by `lean`: from (22,
 * 98) with -5 it ends at (17, 83), where the white feathers start.
 */
const arrow = (x: number, y: number, lean: number) =>
  stroke(`M${x} ${y}l${lean} -15`, '#5a3c2c', 1.8) + stroke(`M${x + lean} ${y - 15}v-3`, '#fff', 4);
/** What the attackers bring along; it stands on the middle of the lower edge. */
const engine = (...parts: string[]) => combine(90, 110, ...parts);

/**
 * (x, y) is the middle of the tent's foot. The roof is drawn last, to cover the top of the walls
 * and of the doorway.
 */
const tent = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    shadow(2, 0, 40, 6),
    rod('M0-52V-68', '#8a5634', 1.4) + inked('M1-69l16 5l-16 5Z', QIN.cloth),
    inked('M-34 0l3-26H31l3 26Z', '#fff4dc') + inked('M-10 0L0-24L10 0Z', '#6c4038'),
    inked('M-38-24Q-12-36 0-54Q12-36 38-24q-38 8-76 0Z', QIN.cloth),
  );

/**
 * Lanterns follow the sag of their rope: the middle one hangs at 37, its neighbours at 34.8 and
 * the outer two at 28.2. The camp's rear tent is drawn first, since the nearer two overlap it.
 * Soldiers of the frozen army stand between a solid block of ice and a sheet of 0.55 opacity,
 * which makes them look enclosed.
 */
export default pictures({
  camp: combine(200, 84, tent(100, 70, 0.85), tent(40, 78, 0.95), tent(160, 76, 0.9)),
  lanterns: combine(
    220,
    64,
    rod('M4 62V6M216 62V6', QIN.cloth, 3),
    stroke('M4 8Q110 44 216 8', '#6a4a38', 1.6),
    repeat(5, (i) => lantern(38 + i * 36, 37 - (i - 2) ** 2 * 2.2)),
  ),
  pole: combine(12, 72, rod('M6 70V8', '#8a5634', 2.6), spot(6, 6, 4, QIN.metal)),
  linFlag: flag('林', LIN),
  qinFlag: flag('秦', QIN),
  field: combine(
    200,
    112,
    inked('M4 88q6-22 46-24q50-10 100 0q42 2 46 24q-8 22-96 22T4 88Z', '#b89068'),
    oval(104, 88, 66, 13, '#9c7858') + oval(150, 98, 16, 5, '#6c5448'),
    arrow(22, 98, -5) + arrow(176, 98, 6) + arrow(186, 90, 4),
  ),
  stakes: engine(
    rod('M8 92H82', darker(WOOD, 0.2), 4),
    repeat(3, (i) => rod(`M${10 + i * 26} 106l20-36m0 36l-20-36`, WOOD, 3.4)),
  ),
  ladder: engine(
    rod(
      `M30 100L66 6M48 100L82 10${repeat(6, (i) => `M${36 + i * 5.4} ${86 - i * 14}l16 2`)}`,
      WOOD,
      3,
    ),
    slab(8, 88, 60, 10, WOOD) + wheel(18, 99) + wheel(58, 99),
  ),
  drum: engine(
    rod('M22 106L38 60M68 106L52 60M28 92H62', WOOD, 4),
    spot(45, 38, 30, QIN.cloth) + spot(45, 38, 22, '#fff0d0') + label('战', 45, 47, 25, QIN.cloth),
  ),
  catapult: engine(
    rod('M26 92L46 48L66 92', WOOD, 4) + rod('M70 72L20 26', WOOD, 4),
    spot(18, 18, 11, '#8c8890') + slab(60, 64, 20, 17, '#6c6878'),
    slab(8, 88, 74, 10, WOOD) + wheel(20, 99) + wheel(70, 99),
  ),
  tower: engine(
    inked('M18 98L26 24H64L72 98Z', WOOD) + slab(34, 32, 22, 16, '#4c3430'),
    stroke('M24 54H66L20 96M24 54L70 96', darker(WOOD, 0.3), 2.4),
    sweptRoof(10, 26, 70, 16, QIN.cloth) + wheel(24, 99) + wheel(66, 99),
  ),
  ram: engine(
    rod('M16 94V30M64 94V30M28 32V52M52 32V52', WOOD, 3) + sweptRoof(2, 32, 78, 16, QIN.metal),
    slab(4, 46, 68, 16, darker(WOOD, 0.2), 6) + inked('M66 42h12l10 12l-10 12H66Z', QIN.metal),
    slab(8, 88, 64, 10, WOOD) + wheel(18, 99) + wheel(62, 99),
  ),
  frozenArmy: combine(
    110,
    100,
    inked('M4 94L8 30L30 8L52 22L78 4L102 28L106 94q-50 10-102 0Z', '#a8dcf4'),
    repeat(3, (i) => at(26 + i * 29, 90 + (i % 2) * 4, 0.19, posed(QIN_SOLDIER, {}, false))),
    faint(0.55, shape('M5 93L9 30L30 9L52 23L78 5L101 28L105 93q-50 10-100 0Z', '#b8e8ff')),
    stroke('M16 34L30 18M66 22L78 12M94 40l2 30', '#fff', 3),
  ),
});
