import { room } from '../../../../art/backdrops';
import { pictures, place } from '../../../../art/drawing';
import { thingAt } from '../../../../art/emoji';
import { curtains } from '../../../../art/furniture';
import { couplet } from '../../../../art/notices';
import { platform } from '../../../../art/platform';
import { disc, faint, mirrored, repeat, shape } from '../../../../art/shapes';

const rays = repeat(12, (i) => {
  const point = (turn: number) => `${500 + 900 * Math.cos(turn)} ${520 + 900 * Math.sin(turn)}`;
  return `M500 520L${point((i * Math.PI) / 6)}L${point(((i + 0.5) * Math.PI) / 6)}Z`;
});

export default pictures({
  /** The stage of a job fair. */
  stage: room(
    { wall: '#f8c878', floor: '#b8744a', boards: 'planks', line: 730, skirting: '#a8402f' },
    `<svg width="1000" height="700">${faint(0.45, shape(rays, '#fff0c0'))}</svg>`,
    disc(500, 490, 200, '#fff3d0'),
    place(curtains(1020, 690, '#c8383c'), -10, 60),
    couplet('高薪诚聘', 262, 250, 32, '#fff3da', '#c8402f'),
    couplet('包吃包住', 738, 250, 32, '#fff3da', '#c8402f'),
    mirrored(500, thingAt('potted-plant', 170, 640, 130)),
    platform('#d8453e', '#f5c04a'),
  ),
});
