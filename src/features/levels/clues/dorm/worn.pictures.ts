import { pictures } from '../../../../../art/drawing';
import { chest, head, limb, part, round, SKIN, slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { box, disc, faint, label, oval, repeat, stroke } from '../../../../../art/shapes';

export default pictures({
  woollyHat: head(
    solid(round(-6, -96, 17), '#ffffff', 4),
    solid(
      'M-64-26Q-66-86 0-86Q62-86 63-30Z',
      '#e2574c',
      7,
      stroke('M-60-58l15-10l15 10l15-10l15 10l15-10l15 10l15-10l15 10', '#fff', 5),
    ),
    solid('M-67-36Q0-52 66-38V-18Q0-32-67-14Z', '#fff3e8', 3),
  ),
  earmuffs: head(
    solid(round(63, 10, 12, 22), '#ff9a2c', 0),
    stroke('M-52 0Q-60-84 4-82Q68-80 64-6', '#ff9a2c', 9),
    solid(round(-52, 14, 21, 26), '#ff9a2c', 5, oval(-52, 14, 10, 14, '#ffd88c')),
  ),
  sleepMask: head(
    stroke('M-60-24L-20-42', '#4a2c70', 7),
    solid('M-28-56Q14-68 56-54Q64-30 42-26Q26-26 16-36Q2-24-14-26Q-36-30-28-56Z', '#7a4ab0', 3),
    stroke('M-16-46q10 9 20 0M26-46q9 9 18 0', '#ffd84a', 3),
  ),
  bareShin: limb(44, 14, 12.5, SKIN),
  bruise: part(50, oval(2, 24, 9, 11, '#6c6cc8'), solid(slab(-16, -8, 32, 15), '#9a6cd0', 2)),
  armband: part(40, solid(slab(-15, 14, 30, 18), '#e2322a', 0, box(-8, 21, 16, 4, 0, '#ffd84a'))),

  remote: part(
    80,
    solid('M-14-74H14Q22-74 22-66V4Q22 12 14 12H-14Q-22 12-22 4V-66Q-22-74-14-74Z', '#ffffff', 3),
    box(-18, -68, 36, 30, 4, '#2c78c8') + label('16', 0, -44, 26, '#fff'),
    disc(-8, -26, 6, '#f2483c') + disc(9, -26, 5, '#8c92a8'),
  ),
  book: part(
    60,
    solid('M-6-46L26-38L56-50V-2L26 10L-6 2Z', '#3f6ac0', 0),
    stroke('M-4-48L26-40L54-52', '#fff', 4) + stroke('M26-38V10', '#28407c', 3),
  ),
  wrench: part(
    110,
    solid(slab(-8, -62, 16, 76), '#ff9a2c', 3),
    solid('M-26-104L-11-98V-82H11V-98L26-104V-76L10-60H-10L-26-76Z', '#c8d4e4', 5),
  ),
  magnifier: part(
    90,
    stroke('M0 10V-30', '#6a4030', 8),
    faint(0.6, disc(0, -56, 26, '#c8f0ff')) + stroke(round(0, -56, 26), '#4a5474', 6),
    stroke('M-14-60q2-10 12-12', '#fff', 4),
  ),
  palmFan: part(
    130,
    stroke('M0 12V-40', '#a8741c', 7),
    solid(
      round(0, -74, 46, 50),
      '#f0d078',
      5,
      repeat(7, (i) => stroke(`M0-26L${i * 22 - 66}-126`, '#c8a048', 2)),
    ),
  ),
  humanCooler: chest(
    stroke('M-14-98L-26-76M18-98L34-76', '#8c6040', 2),
    solid(slab(-34, -78, 76, 62), '#fffaf0', 3),
    label('人工', 4, -50, 26, '#2c78c8') + label('空调', 4, -24, 26, '#2c78c8'),
  ),
  melon: part(60, item('watermelon', 6, -24, 66)),
  meltingIce: part(
    80,
    stroke('M0 10V-20', '#d8a860', 7),
    solid('M-18-54Q-18-72 0-72T18-54V-16q-4 16-9 0q-9-6-16 0q-6 24-11 0Z', '#5cd0f0', 4),
    oval(-16, 10, 4, 6, '#5cd0f0'),
  ),
  iceStick: part(80, stroke('M0 10V-34', '#d8a860', 7), oval(0, -36, 7, 6, '#5cd0f0')),
  drip: part(
    160,
    stroke('M-24 152L0 140L24 152M0 140V-94H26', '#8c92a8', 5),
    solid(
      'M14-88H42Q48-88 48-80V-42Q28-26 8-42V-80Q8-88 14-88Z',
      '#e4f6ff',
      0,
      box(0, -66, 60, 40, 0, '#8cd4f4'),
    ),
    stroke('M28-78v16M20-70h16', '#2cb070', 5) + stroke('M28-34Q34 14 4 4', '#5cb4e0', 3),
  ),
});
