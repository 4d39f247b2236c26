/*
 * Draws the things that lie about the map, each under the name by which it is looked up. Pictures
 * made with combine are measured from their top left corner, those made with centred from their
 * middle, so coordinates cannot be copied from one kind to the other. Within a picture, later
 * pieces cover earlier ones. Shapes needed more than once, such as the kite and the chicken, are
 * built first and then placed, turned or coloured for each use.
 */
import { centred, combine, pictures } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { at, inked, rod, slab, spot } from '../../../../../art/map';
import { moved } from '../../../../../art/people/part';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import type { Colour } from '../../../../people/colour';

const [INK, CREAM, RED, WOOD] = ['#4a2c1a', '#fff3da', '#c8483c', '#c8945c'];
/**
 * SHEET colours both the bed and its lifted sheet, which have to look like the same cloth when one
 * replaces the other.
 */
const [FRIDGE, SHEET, GOLD, STEEL] = ['#a8d8ec', '#88b8e8', '#f4c454', '#8c98a8'];

/**
 * Raw and roast differ in colour alone, so the swap in the oven does not change the outline. The
 * bones are drawn first and the body hides their inner ends. They reach 42 to the right, which
 * with half their thickness of 8 makes 46, inside the half width of 52.
 */
const chicken = (colour: Colour) =>
  centred(
    104,
    80,
    rod('M16-4l26-20M20 12l26-10', '#fff3da', 8),
    inked('M-46 10Q-46-26-4-26Q30-26 30 6Q30 32-8 32Q-46 32-46 10Z', colour),
    stroke('M-18 4q16-18 38-6', '#00000030', 3),
  );

/**
 * Plain pieces rather than a finished picture, so that each use can turn and scale them: flat
 * under the bed, tilted when found, and 2.2 times as large in the sky. The body goes from -50 to
 * 60 and the tail on to 128, so its middle is not that of the whole drawing. The tail is painted
 * first and the face last.
 */
const kite = [
  stroke('M0 58q-20 20 0 34t-8 36', RED, 3),
  inked('M-12 78l24 10v-14l-24 16ZM-12 108l24 10v-14l-24 16Z', GOLD),
  inked('M0-50L44-8L0 60L-44-8Z', '#f0584c'),
  shape('M0-48L42-8H0ZM0 58L-42-8H0Z', '#ffd860'),
  spot(0, -6, 17, '#fff') + disc(-6, -10, 2.4, INK) + disc(6, -10, 2.4, INK),
  stroke('M-7-2q7 8 14 0', INK, 2),
].join('');

/**
 * Takes its place as arguments because a pair is made of two calls, the second lower, further left
 * and in front. Its wheels then end at 12 + 25 + 10 = 47, within the 52 that half the picture's
 * height allows.
 */
const skate = (x: number, y: number) =>
  at(
    x,
    y,
    1,
    inked('M-30-40H2V-14Q32-12 32 10H-32Z', '#48a0e8'),
    slab(-33, -46, 38, 11, '#fff', 5) + slab(-34, 8, 68, 8, '#fff', 4),
    stroke('M-10-28H0M-10-19H0M0-8l6-5', '#fff', 3),
    spot(-19, 25, 10, GOLD) + spot(18, 25, 10, GOLD),
  );

/**
 * Drawn upright and turned by 10 degrees where it is used. Its 92 by 56 then needs about 101 by
 * 72, which fits the 104 by 76 given there; a larger ticket needs a larger picture.
 */
const ticket =
  slab(-46, -28, 92, 56, '#ffd0dc', 5) +
  label('游乐园', 0, 4, 27, RED) +
  stroke('M-36 16H36', '#f890a8', 3);

/**
 * The banner is painted after the board and starts at 78, two units above the board's lower edge
 * at 80, so no gap shows between them. Its text is centred on 256, halfway between 116 and 396.
 */
const desk = combine(
  440,
  230,
  rod('M30 90V222M410 90V222', '#a86c44', 18),
  inked('M30 4H410L438 62H2Z', '#e8bc80') + slab(2, 62, 436, 18, WOOD, 4),
  // A banner hangs from its edge.
  inked('M116 78H396V156H116Z', RED) + label('别人家孩子', 256, 112, 31, '#ffe9a0'),
  label('早就写完了', 256, 146, 31, '#ffe9a0'),
  inked('M136 16q30-10 58 0q28-10 58 0l8 36q-34-8-66 0q-32-8-66 0Z', '#fff'),
  stroke('M194 16v36M146 26h38M142 38h42M204 26h38', '#b8c0d0', 2) +
    stroke('M216 38l6 6l16-12', RED, 3),
);

/**
 * Things that change have a picture for each state, and the script shows one and hides the other.
 * The bed's hem is eight scallops of 30.25, which add up to the 242 between its sides at 246 and
 * 4; another number of scallops needs another width. The tail painted before the bed peeps out
 * below it. In 飞起的风筝 the string starts at the kite's own centre, (130, 130), and is drawn first,
 * so the kite covers that end, while the other ends near the lower right corner, at (456, 756).
 */
export default pictures({
  桌子: desk,
  椅子: combine(
    150,
    250,
    rod('M22 20V244M128 170V244', '#a86c44', 13),
    slab(8, 4, 30, 130, '#f878a0', 13),
    slab(8, 156, 134, 20, '#f878a0', 9),
  ),
  铅笔: centred(30, 110, rod('M0 16V-40', GOLD, 8), rod('M0-42v-4', '#f878a0', 8)),
  冰箱: combine(
    176,
    256,
    slab(3, 3, 170, 250, FRIDGE, 14) + box(12, 12, 10, 230, 5, '#d0ecf8'),
    stroke('M4 116H172', '#5c8498', 3) + rod('M154 60v36M154 134v50', '#fff', 7),
    slab(36, 24, 98, 72, CREAM) +
      label('小孩', 85, 56, 27, RED) +
      label('勿动', 85, 86, 27, RED) +
      spot(85, 24, 7, RED),
    spot(56, 160, 12, GOLD) + slab(84, 176, 26, 26, '#68b888', 6),
  ),
  冰箱打开: combine(
    250,
    280,
    slab(40, 15, 170, 250, FRIDGE, 14),
    slab(52, 27, 146, 102, '#f4fcff', 6) + slab(52, 138, 146, 114, '#fff8dc', 6),
    oval(125, 234, 62, 11, '#d8dce4'),
    inked('M42 18L6 2V278L42 262Z', '#d0ecf8') + stroke('M8 126L42 130M8 200L42 196', '#5c8498', 3),
  ),
  冰淇淋: centred(
    76,
    100,
    inked('M-20 0L0 47L20 0Z', '#e8b468') + stroke('M-14 10L8 26M14 10L-8 26', '#b8804c', 2),
    spot(-13, -8, 16, '#f890b4') +
      spot(13, -8, 16, '#98dcb0') +
      spot(0, -26, 16, CREAM) +
      spot(2, -43, 5, RED),
  ),
  烤鸡冰箱: chicken('#f8d0c4'),
  烤鸡生: chicken('#f8d0c4'),
  烤鸡熟: chicken('#d8883c'),
  烤箱: combine(
    170,
    104,
    slab(2, 2, 166, 100, '#e8584c', 10) + box(42, 12, 118, 80, 6, '#3c3038'),
    stroke('M52 20h98', '#f89040', 4) + spot(22, 30, 10, CREAM) + spot(22, 68, 10, CREAM),
  ),
  烤箱门关闭: combine(
    124,
    88,
    slab(2, 2, 120, 84, '#7c8ca0', 8) + box(28, 12, 84, 64, 4, '#4c5468'),
    stroke('M44 50l26-26M60 58l34-34', '#8c9cb4', 5) + rod('M15 20V68', CREAM, 6),
  ),
  烤箱门打开: combine(
    84,
    112,
    inked('M2 14L80 2V110L2 98Z', '#7c8ca0'),
    label('关', 40, 52, 32, '#fff') + label('门', 40, 86, 32, '#fff'),
  ),
  动画片: combine(
    164,
    108,
    box(0, 0, 164, 108, 6, '#b4e8fc') +
      box(0, 78, 164, 30, 6, '#90d070') +
      disc(24, 24, 14, '#ffe078'),
    moved('rotate(16 90 56)', thingAt('teddy-bear', 44, 8, 94)),
  ),
  电视柜抽屉打开: combine(
    190,
    86,
    inked('M14 2H176L186 50H4Z', '#6c4430') +
      slab(3, 48, 184, 36, '#dcac74', 4) +
      slab(72, 60, 46, 12, GOLD, 6),
  ),
  钥匙: centred(
    96,
    76,
    rod('M-10 0H40M26 0v14M39 0v14', GOLD, 8),
    spot(-26, 0, 19, GOLD),
    spot(-28, 0, 7, '#6c4430'),
  ),
  溜冰鞋: centred(120, 104, skate(18, -2), skate(-20, 12)),
  锁: centred(
    160,
    200,
    rod(
      `M-68 50V-20a68 62 0 0 1 136 0V50${repeat(4, (i) => `M${-41 + i * 27.3} 50V-20Q${-41 + i * 27.3}-70 0-82`)}`,
      '#c8d0dc',
      2,
    ),
    slab(-74, 46, 148, 10, STEEL, 4) +
      slab(-38, -98, 76, 40, CREAM, 4) +
      label('没收', 0, -67, 30, RED),
    rod('M42 24v-10a12 12 0 0 1 24 0v10', '#d8dce4', 5) + slab(32, 22, 44, 36, GOLD, 6),
    disc(54, 36, 5, INK) + stroke('M54 38v10', INK, 4),
  ),
  招生广告: centred(
    150,
    104,
    moved(
      'rotate(4)',
      slab(-66, -42, 132, 86, '#ffe070'),
      label('兴趣班', 0, -2, 34, RED),
      label('火热招生', 0, 30, 27, INK),
      spot(0, -42, 6, RED),
    ),
  ),
  纸飞机: centred(
    130,
    70,
    inked('M-62 0L60-30L30 4L56 30Z', '#ffe070'),
    stroke('M-62 0L30 4', '#c8a030', 2),
  ),
  小提琴阴影: centred(
    110,
    210,
    rod('M38 96L46-70', '#e8c890', 3),
    inked(
      'M0-34C34-34 38-8 24 6q-8 12 4 22C48 52 38 96 0 96S-48 52-28 28q12-10 4-22C-38-8-34-34 0-34Z',
      '#c86c30',
    ),
    stroke('M-17 22q-8 14 0 30M17 22q8 14 0 30', INK, 3),
    rod('M0 14V-82', '#44302c', 9) + rod('M-13-80h26', '#44302c', 3) + spot(0, -93, 9, '#c86c30'),
    shape('M-9 58H9L4 90H-4Z', '#44302c') + stroke('M-2-78V60M2-78V60M-9 40H9', CREAM, 1.4),
  ),
  学习计划: combine(
    112,
    130,
    inked('M90 10L110 124H80Z', '#b8c0d0') + inked('M12 8H100L94 128H3Z', '#fff'),
    label('计划表', 54, 46, 27, RED),
    repeat(
      4,
      (i) => stroke(`M32 ${64 + i * 16}h50`, '#8c98a8', 3) + box(16, 59 + i * 16, 9, 9, 2, RED),
    ),
    stroke(
      repeat(5, (i) => `M${24 + i * 16} 3v11`),
      INK,
      3,
    ),
  ),
  垃圾桶: centred(
    100,
    104,
    inked('M-44-40H44L34 48H-34Z', '#68b888'),
    stroke('M-22-24l4 58M0-24v58M22-24l-4 58', '#48946c', 4),
    slab(-48, -48, 96, 13, '#88d0a4', 6),
  ),
  垃圾桶装满碎纸: centred(
    110,
    70,
    repeat(6, (i) => slab(-46 + i * 14, -20 + (i % 3) * 10, 24, 20, '#ffffff')),
  ),
  手提包: centred(
    130,
    124,
    inked('M-48-14H48L60 50q0 8-10 8H-50q-10 0-10-8Z', '#d8486c'),
    rod('M-28 4q0 44 28 44t28-44', '#a02c4c', 5) + spot(-28, 2, 5, GOLD) + spot(28, 2, 5, GOLD),
  ),
  门票: centred(104, 76, moved('rotate(-10)', ticket)),
  手机: centred(
    84,
    104,
    inked('M-26 50L-16 30H16L26 50Z', STEEL) + slab(-27, -46, 54, 88, '#4a5060', 9),
    box(-21, -38, 42, 70, 3, '#c8f0d0') +
      label('中', 0, 10, 32, RED) +
      spot(24, -40, 10, '#e8403c'),
  ),
  // The end of the kite's tail gives it away.
  床: combine(
    250,
    104,
    stroke('M170 80q10 22 40 14t30 4', RED, 4) + inked('M196 86l24 14v-16l-24 18Z', GOLD),
    inked(`M4 2H246V76${repeat(8, () => 'q-15 14-30.25 0')}Z`, SHEET),
    repeat(5, (i) => label('+−×÷='[i] as string, 34 + i * 46, 52, 36, '#fff')),
  ),
  床单掀起: combine(250, 40, inked('M4 4H246V36Q125 2 4 36Z', SHEET)),
  风筝床底下: centred(190, 90, moved('translate(-36 0) rotate(-86) scale(.86 1)', kite)),
  风筝: centred(110, 110, moved('translate(-6 -8) rotate(-35) scale(.9)', kite)),
  飞起的风筝: combine(
    460,
    760,
    stroke('M130 130Q200 600 456 756', '#fff', 3),
    moved('translate(130 130) rotate(-20) scale(2.2)', kite),
  ),
  线轴: centred(50, 50, spot(0, 0, 20, '#e8584c'), disc(0, 0, 8, '#fff')),
});
