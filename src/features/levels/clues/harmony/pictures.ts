import { room } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
import { portrait } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, stroke } from '../../../../../art/shapes';
import { tee } from '../../../../people/wardrobe/basics';
import { pigtails } from '../../../../people/wardrobe/hair';

export default pictures({
  dormitory: room(
    { wall: '#f0ecd8', floor: '#b8b8a8', boards: 'checks', wainscot: '#98c4a8', line: 740 },
    slab(470, 230, 180, 190, '#ffffff', 4) +
      box(482, 242, 156, 166, 0, '#303c70') +
      disc(610, 274, 16, '#f8f0c0'),
    plaque('文明宿舍', 320, 256, 34, '#c8483c'),
  ),
  猫: thing('cat', { size: 110 }),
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
  麻将: combine(
    110,
    70,
    thingAt('mahjong-red-dragon', 0, 0, 68),
    thingAt('mahjong-red-dragon', 42, 0, 68),
  ),
  外校同学: combine(
    150,
    162,
    place(portrait({ woman: true, mood: 'shocked', wears: [pigtails(), tee('#88b8f0')] }), 0, 0, {
      width: 150,
    }),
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
  扫把: centred(80, 210, rod('M0-98V36', '#d8584c', 8), inked('M-30 36H30L36 100H-36Z', '#58a8e0')),
  通报: centred(
    400,
    170,
    slab(-194, -78, 388, 156, '#fff6ec', 10),
    label('通报批评', 0, 30, 84, '#d82c2c'),
    spot(0, -70, 10, '#e8403c'),
  ),
});
