import { dialogue, effects, music, soundBank } from '../../../../sound';
import { LINES, RECORD } from './record';

const finds = Object.values(RECORD.ChaNode).flatMap((item) => ('lines' in item ? item.lines : []));

export const sounds = soundBank({
  ...dialogue(
    ['old-man', 'old-woman', 'boy', 'man', 'loud-girl', 'villain', 'child', 'child'],
    [...Object.values(LINES), ...finds],
  ),
  掀: effects.swoosh,
  喵: effects.cat,
  鞭炮: effects.fireworks,
  喜乐: music('festive', 4),
});
