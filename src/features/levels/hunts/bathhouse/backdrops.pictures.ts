import { room } from '../../../../../art/backdrops';
import { pictures } from '../../../../../art/drawing';
import { round, slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { box, disc, label, repeat, stroke } from '../../../../../art/shapes';

const sign = (words: string, x: number, y: number, colour: string) =>
  solid(slab(x - words.length * 24 - 20, y, words.length * 48 + 40, 70), colour, 0) +
  label(words, x, y + 52, 46, '#fff');

const locker = (i: number) => {
  const [x, y] = [60 + (i % 4) * 124, 380 + Math.floor(i / 4) * 200];
  return (
    solid(slab(x, y, 120, 196), '#e8a860', 6) +
    label(`${i + 1}`, x + 60, y + 54, 34, '#8a5a34') +
    disc(x + 100, y + 110, 7, '#8a5a34')
  );
};

const pipe = (path: string) => stroke(path, '#5c6478', 40) + stroke(path, '#9ca8bc', 32);

export default pictures({
  hall: room(
    { wall: '#c8ecf0', paper: 'tiles', floor: '#f0f0e4', boards: 'checks', line: 600 },
    sign('大众浴池', 500, 300, '#e2574c') +
      item('hot-springs', 300, 336, 90) +
      item('hot-springs', 700, 336, 90),
    solid('M120 560H880L940 700H60Z', '#ffffff', 0) +
      solid('M140 574H860L904 686H96Z', '#6cc8e8', 0),
    solid(
      slab(60, 700, 880, 70),
      '#8cc4dc',
      0,
      stroke(
        repeat(14, (i) => `M${100 + i * 60} 700v70`),
        '#fff',
        3,
      ),
    ),
    item('duck', 330, 620, 70) + stroke('M440 640q20-12 40 0t40 0M220 664q20-12 40 0', '#fff', 4),
  ),
  lockers: room(
    { wall: '#f8ecd0', floor: '#d8c4a4', boards: 'checks', line: 780 },
    sign('更衣室', 310, 290, '#4c9ce0'),
    repeat(8, locker),
    item('mantelpiece-clock', 680, 330, 120) + solid(slab(606, 384, 148, 14), '#a8743c', 0),
    solid(slab(560, 600, 236, 18), '#a8743c', 0) + stroke('M590 620v30M764 620v30', '#8a5a34', 8),
  ),
  vanity: room(
    { wall: '#e8d4ec', paper: 'stripes', floor: '#b8a0c4', boards: 'checks', line: 780 },
    sign('梳妆间', 370, 200, '#b0609c'),
    solid(round(370, 470, 140, 160), '#f6c860', 0) + solid(round(370, 470, 126, 146), '#d4f0f8', 0),
    stroke('M300 430l60-70M320 460l80-90', '#fff', 9),
    solid(slab(160, 660, 400, 130), '#fff6f0', 8) +
      item('lipstick', 230, 626, 70) +
      item('lotion-bottle', 520, 620, 80),
    repeat(2, (i) => solid(slab(556 + i * 204, 1010, 18, 80), '#8a5a34', 0)) +
      solid(slab(536, 984, 260, 36), '#c8945c', 4),
  ),
  boiler: room(
    { wall: '#c8947c', paper: 'bricks', floor: '#9c9ca4', line: 800 },
    pipe('M330 400V320H1000M470 640H1000M860 640V800'),
    solid('M170 460Q170 380 320 380T470 460V820H170Z', '#5c9c94', 16),
    solid(round(320, 500, 46), '#ffffff', 0) + stroke('M320 500l24-24', '#e2403c', 6),
    sign('锅炉房', 650, 390, '#55607c'),
    solid(round(640, 900, 120, 22), '#9cd0e8', 0) + item('droplet', 580, 700, 34),
  ),
  showers: room(
    { wall: '#d0e8dc', paper: 'tiles', floor: '#e4ecec', boards: 'checks', line: 780 },
    repeat(
      3,
      (i) =>
        box(208 + i * 200, 350, 184, 430, 0, '#9cccc4') + item('shower', 330 + i * 200, 410, 80),
    ),
    sign('淋浴间', 500, 240, '#3ca088'),
    repeat(4, (i) => solid(slab(192 + i * 200, 340, 16, 470), '#ffffff', 0)),
    stroke('M180 344H820', '#8c9cb4', 10),
  ),
});
