import { room } from '../../../../../art/backdrops';
import { combine, pictures, place } from '../../../../../art/drawing';
import { note } from '../../../../../art/notices';
import { moved, round, solid } from '../../../../../art/people/part';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const FLOOR_LINE = 820;

const bareBricks = (x: number, y: number) =>
  moved(
    `translate(${x} ${y})`,
    solid(
      'M0 20L30 0L96 8L116 44L90 84L24 78Z',
      '#b87860',
      0,
      stroke('M0 28H120M0 56H120M40 0V28M84 28V56M50 56V90', '#8c5848', 3),
    ),
  );

const hovel = room(
  { wall: '#b8b49c', floor: '#8c8884', line: FLOOR_LINE, skirting: '#74806c' },
  bareBricks(490, 400) + bareBricks(350, 660) + bareBricks(60, 300) + bareBricks(830, 560),
  shape('M560 0q-20 120 30 170t70 10t90 30t60-210Z', '#a4a488'),
  stroke(
    'M500 170l20 50l-22 30l26 50M300 920l60 20l-10 30l70 26M600 1150l60-16l40 26l70-8',
    '#6c6860',
    4,
  ),
  stroke('M540 0V270', '#484048', 4) + solid(round(540, 290, 17, 22), '#fff0a8', 3),
  note(660, 220, 6, '再不交租', '就搬走'),
  oval(380, 1120, 90, 20, '#7c98a4') + oval(360, 1116, 40, 6, '#a4c0c8'),
);

const studio = room(
  {
    wall: '#ffc0dc',
    paper: 'stripes',
    wainscot: '#fff0f6',
    floor: '#f8ecf4',
    boards: 'checks',
    line: FLOOR_LINE,
  },
  stroke(
    repeat(5, (i) => `M${i * 200} 150q100 70 200 0`),
    '#c86898',
    3,
  ),
  repeat(20, (i) =>
    disc(i * 50 + 25, i % 4 === 0 || i % 4 === 3 ? 174 : 192, 10, i % 2 ? '#fff6a0' : '#a0f0ff'),
  ),
  box(500, 224, 270, 96, 26, '#fff') + box(508, 232, 254, 80, 20, '#78309c'),
  label('直播一姐', 635, 292, 54, '#ffe0f8'),
  stroke('M540 500c-90-60-40-120 0-76c40-44 90 16 0 76Z', '#fff', 14),
  stroke('M540 500c-90-60-40-120 0-76c40-44 90 16 0 76Z', '#ff5898', 6),
  oval(510, 1090, 230, 64, '#ff9cc8') + faint(0.6, stroke(round(510, 1090, 204, 50), '#fff', 6)),
);

export default pictures({
  hovel,
  wall: combine(1000, FLOOR_LINE, place(studio, 0, 0)),
  floor: combine(1000, studio.height - FLOOR_LINE, place(studio, 0, -FLOOR_LINE)),
});
