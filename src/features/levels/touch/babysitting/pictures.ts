/*
 * Draws the parts of the level that move, appear or get swapped, while the fixed yard is drawn
 * elsewhere. Pictures made with centred() are drawn around (0, 0), and those made with combine()
 * from their top left corner. Parts that belong together share a frame size, so they line up when
 * placed at the same point: blanket with face, and tub back with tub front. The scene looks
 * pictures up by their keys, so renaming a key means changing its users too.
 */
import { centred, combine, pictures } from '../../../../../art/drawing';
import { inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { moved, SKIN, solid } from '../../../../../art/people/part';
import { box, disc, faint, label, oval, repeat, stroke } from '../../../../../art/shapes';

const INK = '#5c3830';
const WOOD = '#b8804c';
/**
 * The same yellow as the kindergarten wall in the yard drawing, so the strip under the sill blends
 * in with it.
 */
const SCHOOL = '#ffe08c';
const FUR = '#9c909c';
/**
 * Shared by the drips of the crack and the jet that follows it, so both read as the same water.
 */
const WATER = '#78c8f8';

/**
 * Gives each baby the same head and cheeks, then draws the given features on top. The frame must
 * stay 92 by 132 like the blanket's, because the cover places both with one x, y and width. The
 * head is an oval around (0, -26), reaching from y -55 to 3, which is where the features have to
 * fall.
 */
const face = (...features: string[]) =>
  centred(
    92,
    132,
    solid(
      'M-31-26a31 29 0 1 0 62 0a31 29 0 1 0-62 0Z',
      { ...SKIN, fill: '#ffdcc0', shade: '#f8c8a8' },
      3,
    ),
    stroke('M-2-54q10 6 0 12', INK, 3),
    oval(-20, -17, 6, 4, '#f8a098') + oval(20, -17, 6, 4, '#f8a098'),
    ...features,
  );

/**
 * Several shapes are computed. The staves of the tub run from i - 3 = -3 to 3: the middle one
 * spans y 22 to 86, the outermost 4 to 68, since 3 squared times 2 lifts them by 18 to follow the
 * curved rim. The rainbow's bands shrink by 13 on each side, exactly their stroke width, so they
 * touch without gaps and all stay centred on x = 160. The hammer is tilted so that its handle ends
 * at the lower right, the corner the level swings it from.
 */
export default pictures({
  blanket: centred(
    92,
    132,
    solid('M0-63Q42-60 41-20Q44 62 0 63Q-44 62-41-20Q-42-60 0-63Z'),
    stroke('M-39 0Q0 14 32 42M39 0Q20 10 2 19', '#9c8a94', 2),
  ),
  crying: face(
    stroke('M-20-34l11 4l-11 4M20-34l-11 4l11 4', INK, 3),
    stroke('M-21-23v16M21-23v16', '#58b8f8', 5),
    oval(0, -12, 10, 10, '#a83038') + oval(0, -7, 6, 4, '#f88888'),
  ),
  asleep: face(
    stroke('M-21-29q7 7 14 0M21-29q-7 7-14 0', INK, 3),
    spot(0, -12, 7, '#68c0f0'),
    disc(0, -12, 3, '#fff'),
  ),
  tubBack: centred(
    440,
    200,
    shadow(0, 84, 200, 14),
    oval(0, -30, 212, 52, '#c89058'),
    oval(0, -30, 198, 42, '#7c5034'),
  ),
  tubFront: centred(
    440,
    200,
    inked('M-212-30A212 52 0 0 0 212-30L180 62Q0 116-180 62Z', '#d89c5c'),
    stroke(
      repeat(
        7,
        (i) => `M${(i - 3) * 54} ${22 - (i - 3) ** 2 * 2}L${(i - 3) * 48} ${86 - (i - 3) ** 2 * 2}`,
      ),
      WOOD,
      3,
    ),
    rod('M-208-26A208 50 0 0 0 208-26', '#ecbc80', 9) + rod('M-186 42Q0 98 186 42', '#8c98a8', 7),
    inked('M0 22L38 56L0 90L-38 56Z', '#d8443c') + label('福', 0, 68, 32, '#ffe9a0'),
  ),
  工具箱: centred(
    130,
    110,
    shadow(0, 44, 62, 8) + rod('M-22-20v-16h44v16', '#54485a', 6),
    slab(-56, -20, 112, 64, '#48908c', 7) + slab(-59, -24, 118, 20, '#68b0a8', 6),
  ),
  厕所牌: combine(
    220,
    56,
    slab(3, 3, 214, 50, '#4c88a8', 8),
    label('厕所·爸爸专用', 110, 39, 29, '#fff'),
  ),
  窗台: combine(
    320,
    116,
    box(0, 8, 320, 108, 0, SCHOOL),
    ['#f88878', '#ffb858', '#88d078', '#78b8f0']
      .map((colour, i) =>
        stroke(
          `M${60 + i * 13} 108a${100 - i * 13} ${74 - i * 13} 0 0 1 ${200 - i * 26} 0`,
          colour,
          13,
        ),
      )
      .join(''),
    slab(10, 2, 300, 18, '#fff', 5),
  ),
  窗户: combine(
    256,
    220,
    slab(2, 2, 252, 216, '#fff', 4),
    box(12, 12, 232, 196, 0, '#c4e4f0'),
    faint(0.3, disc(128, 104, 54, '#303848'), box(70, 160, 116, 48, 20, '#303848')),
    stroke('M30 70l40-40M34 104l72-72', '#fff', 6),
    slab(16, 92, 12, 50, '#f0a040', 5),
  ),
  裂纹: centred(
    130,
    130,
    stroke('M0-50L-12-20L10 0L-6 24L8 54M10 0L44-14L58 6M-12-20L-48-12M-6 24L-40 40', '#2c2838', 6),
    inked('M24 10q20 28 0 32q-20-4 0-32ZM-20 36q14 20 0 23q-14-3 0-23Z', WATER),
  ),
  缺口: centred(
    130,
    130,
    inked('M-52-6L-34-40L12-48L50-24L54 20L20 46L-34 36Z', '#54403c'),
    rod('M0-46V-34M0 36V6', '#98a8b8', 16),
  ),
  水柱: combine(
    150,
    190,
    inked(
      'M66 188Q62 90 52 52Q26 40 8 70Q0 14 50 16Q75-6 100 16Q150 14 142 70Q124 40 98 52Q88 90 84 188Z',
      WATER,
    ),
    stroke('M75 170V50M40 30q-14 2-20 14M110 30q14 2 20 14', '#e4f6ff', 5),
  ),
  木马: combine(
    230,
    210,
    rod('M76 130L56 188M154 130L174 188', '#f8e8c8', 14),
    rod('M12 172Q115 232 218 172', '#e85048', 12),
    rod('M178 100q30-4 28 36', WOOD, 12),
    slab(56, 88, 126, 54, '#f8e8c8', 26),
    rod('M66 14Q98 30 98 84', WOOD, 16),
    inked('M60 108L56 66L24 76Q4 68 12 52L44 18L50 2L62 16Q90 36 94 96Z', '#f8e8c8'),
    disc(46, 40, 4, INK),
    slab(106, 84, 52, 32, '#48a8d8', 10),
  ),
  // It sits up, ready to lift something.
  老鼠: centred(
    130,
    110,
    rod('M20 46q42 4 34-24t6-26', '#f0a8a8', 4) + rod('M-18 16L-38-8M18 16L38-8', FUR, 8),
    inked('M-26 50Q-32 0 0 0T26 50Z', FUR) + oval(0, 32, 14, 16, '#fff3da'),
    spot(-22, -34, 16, FUR) +
      spot(22, -34, 16, FUR) +
      disc(-22, -34, 9, '#f8b8b8') +
      disc(22, -34, 9, '#f8b8b8'),
    spot(0, -12, 24, FUR) + disc(-9, -16, 3.5, INK) + disc(9, -16, 3.5, INK),
    slab(-4, -2, 8, 8, '#fff') +
      disc(0, -6, 5, '#f07888') +
      stroke('M-12-5l-18-3M12-5l18-3M-12-1l-16 5M12-1l16 5', INK, 1.4),
    oval(-16, 50, 12, 5, '#f0a8a8') + oval(16, 50, 12, 5, '#f0a8a8'),
  ),
  锤子: centred(
    110,
    110,
    moved(
      'rotate(-38)',
      rod('M0-20V52', '#e8b468', 13),
      rod('M0 22V52', '#e85048', 15),
      slab(-34, -46, 68, 32, '#a8b4c4', 6),
      stroke('M-26-38H26', '#e4ecf4', 4),
    ),
  ),
  蛛丝: combine(6, 90, box(1, 0, 4, 90, 0, '#fff')),
});
