/*
 * Builds a table of layered vector pictures of ancient objects, among them a bronze vessel, stone
 * armour, clay and golden figures, a robe and a bundle of written slips. Layers within an entry
 * run from back to front, so moving one changes what it covers. Symmetrical objects are drawn as
 * one half and passed to `mirrored` with the axis to reflect about, and repeated pieces get their
 * positions from a loop index or a list of coordinates. Figures reuse the shared gown, head and
 * armour-plate helpers. The module keeps no state beyond this table, which is filled once at load.
 */
import { box, disc, label, mirrored, oval, repeat, shape, stroke } from '../shapes';
import { gown, head, plates, soldierHead, stern } from './figures';
import { berries, fan, put, stem } from './flora';
import {
  at,
  BLACK,
  BROWN,
  dots,
  each,
  emoji,
  GOLD,
  type Icons,
  INK,
  JADE,
  ORANGE,
  PAPER,
  parts,
  patterned,
  RED,
  ring,
  treasure,
  tuft,
  turned,
  WHITE,
  WOOD,
} from './kit';
import { BRONZE, COBALT, fret, mouth, thrown, VERDIGRIS } from './vessels';

/**
 * The slips of 云梦秦简 read one 20-character string, four characters to a slip: slip 2, row 1 takes
 * index 9, 关, at x 38.5 and y 50, the middle of a slip that starts at 32 and is 13 wide. Changing
 * either loop count means changing the string and the factor 4. In 12金人, `96 - size * 46` keeps
 * figures of different sizes on one ground line: 0.62 is placed at 67.48 and 0.98 at 50.92, with
 * the largest last, in front. 杜虎符 mirrors its face about 23, the centre of the head oval, so move
 * both together.
 */
export const qinRelics: Icons = {
  杜虎符: treasure(
    stem('M86 52C104 44 98 18 86 26', '#485058', 6),
    [
      shape('M24 40Q40 42 58 40Q92 32 92 58L96 82H74L76 72L66 68H46L40 82H16L26 68Z', '#485058'),
      stroke('M52 42l2 8M64 40l2 9M76 39l1 9', GOLD, 3),
      label('兵符', 64, 66, 16, GOLD),
    ],
    berries('8 24 38 24', 7, '#485058'),
    [
      oval(23, 42, 23, 21, '#586068'),
      label('王', 23, 36, 13, GOLD),
      mirrored(
        23,
        shape('M9 38L20 42Q12 47 9 38Z', GOLD) + stroke('M23 49q-2 8 -8 5M2 48h6', GOLD, 2),
      ),
    ],
  ),
  青铜鼎: treasure(
    mirrored(
      50,
      stem('M22 26V8H36V26', BRONZE, 6) +
        stem('M36 68V88', VERDIGRIS, 8) +
        stem('M22 68V94', BRONZE, 11),
    ),
    [
      shape('M10 26H90L86 72H14Z', BRONZE),
      fret(16, 36, 6, VERDIGRIS),
      mirrored(50, ring(36, 58, 5, GOLD, 3) + stroke('M50 50V68M26 54q-8 4 -2 10', VERDIGRIS, 2.5)),
    ],
    [box(6, 22, 88, 8, 2, BRONZE)],
  ),
  石铠甲: treasure(
    [patterned(shape('M28 64H72L84 90Q50 106 16 90Z', '#90949c'), plates(12.5, '#54545c', PAPER))],
    [
      patterned(
        shape('M24 12L38 6Q50 30 62 6L76 12L70 70H30Z', '#b4b8bc'),
        plates(12.5, '#54545c', '#b85830'),
      ),
    ],
    mirrored(
      50,
      repeat(3, (i) =>
        parts([
          put(
            12 + i * 4,
            42 - i * 12,
            20,
            box(-13, -8, 26, 16, 5, '#90949c'),
            dots('-6 2 6 2', 1.8, PAPER),
          ),
        ]),
      ),
    ),
    [box(26, 62, 48, 8, 3, '#a03828')],
  ),
  朱雀衔环杯: treasure(
    [oval(50, 93, 30, 6, '#b88c3c')],
    mirrored(
      50,
      at(
        18,
        64,
        0.5,
        [thrown('34 10 36 56 6 70 6 96 24 104', '#d8a848'), dots('34 38 50 44 66 38', 6, JADE)],
        mouth(10, 34, '#d8a848', RED),
      ),
    ),
    fan(50, 62, 46, 4, 130, '#d8a848', 0.3),
    stem('M46 74V90M54 74V90', GOLD, 3),
    [oval(50, 62, 13, 17, GOLD), stroke('M50 52Q60 30 50 16', GOLD, 9)],
    fan(52, 14, 16, 3, 70, RED),
    [disc(49, 17, 8, GOLD), shape('M44 12L30 19L44 22Z', GOLD), disc(48, 15, 1.8, INK)],
    [ring(32, 28, 7, WHITE, 4)],
  ),
  兵马俑: treasure(
    [box(14, 90, 72, 9, 2, '#74685c')],
    stem('M42 72L26 72L26 86M58 74L62 86H80', '#94887c', 13),
    [patterned(box(32, 40, 36, 36, 7, '#84786c'), plates(9, BLACK, RED))],
    stem('M32 46L22 60L40 64M68 46L78 58L56 66', '#94887c', 10),
    at(50, 22, 0.48, soldierHead('#a89c8c')),
    stem('M39 43Q50 49 61 43', RED, 4),
  ),
  '12金人': treasure(
    each('20 0.62 80 0.62 50 0.98', (x, size) =>
      at(
        x,
        96 - size * 46,
        size,
        gown(GOLD, '#c07c14'),
        [box(42, 6, 16, 14, 3, '#e09c1c')],
        head(GOLD),
        stern(50, 31),
      ),
    ),
    [disc(78, 82, 16, RED), label('12', 78, 90, 21, WHITE)],
  ),
  秦量: treasure(
    turned(
      -10,
      [box(66, 42, 36, 13, 4, '#7c8c58')],
      [shape('M0 40H76Q76 82 38 82T0 40Z', '#7c8c58'), label('廿六年', 38, 70, 16, '#f0e8b0')],
      [oval(38, 40, 38, 11, '#a8b880')],
      [tuft(38, 34, 31, 14, '#f8d060', 18), dots('24 34 36 28 48 32 38 39 56 37', 1.6, WOOD)],
    ),
  ),
  五爪金龙袍: treasure(
    [
      shape(
        'M38 6H62Q84 10 101 24L98 66Q80 68 70 48L82 98H18L30 48Q20 68 2 66L-1 24Q16 10 38 6Z',
        '#ffd028',
      ),
      stroke('M3 25L6 63M97 25L94 63', '#b82820', 7),
      stroke('M39 8L49 19M61 8L40 28', '#b82820', 5),
      dots('20 34 80 34', 7, ORANGE),
    ],
    [
      patterned(
        shape('M21 84q7 -10 14 0q8 -10 15 0q8 -10 15 0q7 -10 14 0L82 98H18Z', COBALT),
        mirrored(50, stroke('M22 99l10 -12M32 99l10 -12M42 99l8 -10', JADE, 3)),
      ),
    ],
    [disc(50, 52, 21, '#b82820')],
    emoji('dragon', 50, 52, 34, { tint: GOLD }),
  ),
  云梦秦简: treasure(
    turned(
      -8,
      repeat(5, (i) =>
        parts([
          box(4 + i * 14, 8 + (i % 2) * 3, 13, 82, 3, '#dcb46c'),
          repeat(4, (j) =>
            label(
              '秦律十八种田仓金布关市工程均效司空置吏传'[i * 4 + j] ?? '',
              10.5 + i * 14,
              38 + j * 12,
              11,
              INK,
            ),
          ),
        ]),
      ),
      [box(72, 6, 24, 88, 8, '#c09048'), stroke('M80 8V92M88 8V92', BROWN, 1.5)],
      stroke('M4 22H96M4 82H96', '#903820', 2.5),
    ),
  ),
};
