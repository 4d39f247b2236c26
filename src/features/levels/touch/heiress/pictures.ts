/*
 * Draws the things on offer, the pieces people wear and the larger scenery of the story, from
 * emoji and from hand-written shapes. The first ten keys are the names of the things in the story,
 * so the script finds an icon by the picked name. Shapes written later in a drawing are painted
 * over earlier ones.
 */
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { plaque } from '../../../../../art/notices';
import { facePart, head, part, round, slab, solid } from '../../../../../art/people/part';
import { box, faint, label, oval, repeat, stroke } from '../../../../../art/shapes';

const icon = (name: string) => thing(name, { size: 116 });

export default pictures({
  纸巾: icon('roll-of-paper'),
  鲜花: icon('bouquet'),
  扫把: icon('broom'),
  马桶抽: icon('plunger'),
  扳手: icon('wrench'),
  口红: icon('lipstick'),
  爱心: icon('red-heart'),
  高脚杯: icon('wine-glass'),
  蛋糕: icon('birthday-cake'),
  相机: icon('camera'),
  deliveryBox: part(
    112,
    solid(slab(-88, -104, 66, 74), '#ffb23c', 5, box(-90, -88, 70, 6, 0, '#fff')),
    thingAt('steaming-bowl', -78, -78, 38),
  ),
  runnyMakeUp: facePart(
    faint(0.6, stroke('M-20 22q-3 10 0 20M-9 23v12M36 23v17M46 22q3 6 0 12', '#4a3a5a', 4)),
  ),
  partyHat: head(
    solid(
      'M-28-60L-6-116L24-62Q0-52-28-60Z',
      '#6cc4f0',
      4,
      stroke('M-30-70L20-84M-24-90L14-102', '#fff', 6),
    ),
    solid(round(-6, -118, 8), '#ffd05a', 2),
  ),
  redLips: facePart(faint(0.75, oval(17, 40, 10, 5, '#e8304a'))),
  scooter: combine(
    300,
    300,
    faint(0.18, oval(150, 286, 140, 12, '#000')),
    place(thing('motor-scooter', { size: 290, flip: true }), 5, 10),
    solid(slab(14, 70, 92, 78), '#ffb23c', 6),
    label('外卖', 60, 122, 34, '#fff'),
  ),
  leak: combine(
    200,
    620,
    faint(
      0.8,
      stroke(
        'M80 44Q20-20 14 130M90 44Q150-30 186 120M84 50Q60 200 70 590M92 50Q130 200 124 600',
        '#6cc4f0',
        14,
      ),
    ),
    stroke('M84 60Q66 200 72 420M96 70Q128 200 124 500', '#fff', 4),
  ),
  review: centred(
    500,
    210,
    box(-248, -100, 496, 204, 26, '#39405c') + box(-242, -96, 484, 190, 22, '#fff'),
    label('您收到一条新差评', 0, -38, 42, '#39405c'),
    repeat(5, (i) => label('★', -160 + i * 80, 58, 76, i ? '#d4d6e0' : '#ffb23c')),
  ),
  banner: combine(560, 130, plaque('外卖小哥逆袭成功', 280, 10, 58, '#d8354a')),
  weddingArch: combine(
    620,
    900,
    solid('M190 590H430L560 900H60Z', '#d8354a', 0),
    stroke('M50 640V290A260 260 0 0 1 570 290V640', '#fff', 26),
    repeat(17, (i) => {
      // Hearts 3 to 13 go round the half circle, from 0 to pi; the clamp holds the three before
      // and the three after at its ends.
      const turn = (Math.min(Math.max(i - 3, 0), 10) / 10) * Math.PI;
      // Those outer hearts hang 100 apart down the legs: 3 - i for the left, i - 13 for the right,
      // 0 on the curve.
      const drop = Math.max(3 - i, i - 13, 0) * 100;
      // Heart 0 lands at (50, 600), heart 8 at the top (310, 40) and heart 16 at (570, 600), along
      // the white arch.
      const [x, y] = [310 - 260 * Math.cos(turn), 300 - 260 * Math.sin(turn) + drop];
      return solid(
        `M${x} ${y + 34}c-70 -44 -26 -88 0 -54c26 -34 70 10 0 54Z`,
        i % 2 ? '#ffb4c8' : '#f2688c',
      );
    }),
  ),
});
