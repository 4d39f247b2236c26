import { room } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { paper, plaque } from '../../../../../art/notices';
import { body } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { shoes, tee, trousers } from '../../../../people/wardrobe/basics';
import { pigtails } from '../../../../people/wardrobe/hair';

const GINGER = '#f4a850';

export default pictures({
  dormitory: room(
    { wall: '#f0ecd8', floor: '#b8b8a8', boards: 'checks', wainscot: '#98c4a8', line: 740 },
    slab(470, 230, 180, 190, '#ffffff', 4) +
      box(482, 242, 156, 166, 0, '#303c70') +
      disc(610, 274, 16, '#f8f0c0'),
    plaque('文明宿舍', 320, 256, 34, '#c8483c'),
    place(paper('#ffffff', '今晚', '查寝'), 680, 270),
  ),
  猫: centred(
    130,
    104,
    rod('M36 36Q66 30 52-6', GINGER, 11),
    inked('M-34 46Q-44 0 4 2T42 46Z', GINGER),
    inked('M-52-18L-52-46L-30-32H-14L8-46L8-18Q16 20-22 20T-52-18Z', GINGER),
    oval(-22, 6, 15, 10, '#fff6e8') + disc(-22, 0, 3, '#d85868'),
    disc(-36, -10, 4.5, '#2c2428') + disc(-8, -10, 4.5, '#2c2428'),
    stroke('M-22-30v9M18 8l-4 12M30 16l-6 10M-42 2l-16-2M-2 2l16-2', '#a85c20', 3),
    slab(-34, 34, 20, 13, '#fff6e8', 6) + slab(-10, 34, 20, 13, '#fff6e8', 6),
  ),
  电火锅: centred(
    130,
    96,
    slab(-50, 20, 100, 24, '#54505c', 6),
    inked('M-58-18Q-54 26 0 26T58-18Z', '#c4ccd8'),
    oval(0, -18, 56, 16, '#f8ecc8'),
    inked('M0-34A56 16 0 0 0 0-2Z', '#e03c1c'),
  ),
  插排: centred(
    150,
    84,
    stroke(
      repeat(5, (i) => `M${-50 + i * 25} 0q${(i - 2) * 10}-30 ${(i - 2) * 12}-38`),
      '#3c3848',
      4,
    ),
    slab(-68, 4, 136, 32, '#ffffff', 8),
    repeat(5, (i) => slab(-59 + i * 25, -6, 18, 22, '#54505c', 4)),
  ),
  火星: thing('high-voltage', { size: 54 }),
  臭袜子: thing('socks', { size: 86, tint: '#b8a858' }),
  蜡烛: thing('candle', { size: 86 }),
  替身: centred(
    170,
    84,
    slab(-80, -32, 160, 64, '#5ca058', 32),
    disc(-50, -8, 4, '#2c2428') + disc(-26, -8, 4, '#2c2428'),
    stroke('M-50 8q12 10 24 0M10-24v48M40-22v44', '#2c5c30', 3),
  ),
  被子: centred(
    210,
    100,
    inked('M-98 44Q-104-40-50-40Q-10-46 30-36Q90-34 100 44Z', '#8fb9e0'),
    shape('M-96 42Q-102-36-56-39Q-78-10-72 42Z', '#d4e6f6'),
    stroke('M-20-24q-12 26-4 56M36-18q14 20 12 50', '#6c98c4', 3),
  ),
  麻将: combine(
    110,
    70,
    thingAt('mahjong-red-dragon', 0, 0, 68),
    thingAt('mahjong-red-dragon', 42, 0, 68),
  ),
  外校同学: combine(
    240,
    320,
    place(
      body({
        woman: true,
        mood: 'shocked',
        wears: [pigtails(), tee('#88b8f0'), trousers('#d85878'), shoes()],
      }),
      0,
      0,
      { width: 240 },
    ),
  ),
  垃圾: combine(
    190,
    90,
    thingAt('takeout-box', 0, 14, 74),
    thingAt('cup-with-straw', 120, 14, 70),
    thingAt('takeout-box', 54, 0, 86),
  ),
  吊篮: combine(
    110,
    170,
    stroke('M55 0V90', '#f0dcb0', 4),
    thingAt('hamburger', 26, 74, 58),
    thingAt('basket', 6, 72, 98),
  ),
  扫把: centred(
    96,
    210,
    rod('M0-98V26', '#b8844c', 8),
    inked('M-12 18H12Q34 46 44 100Q0 106-44 100Q-34 46-12 18Z', '#ecc868'),
    stroke(
      repeat(5, (i) => `M${(i - 2) * 7} 48L${(i - 2) * 15} 100`),
      '#b8903c',
      2.5,
    ),
    rod('M-20 40H20', '#d8584c', 6),
  ),
  通报: centred(
    400,
    170,
    slab(-194, -78, 388, 156, '#fff6ec', 10),
    label('通报批评', 0, 30, 84, '#d82c2c'),
    spot(0, -70, 10, '#e8403c'),
  ),
});
