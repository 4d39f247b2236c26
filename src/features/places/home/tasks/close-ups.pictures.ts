import { combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { box, label, repeat, shape } from '../../../../../art/shapes';
import { edged } from '../../../../../art/tones';
import { INK, RED } from '../../../../../art/ui';

export const DRUG = '#8a5cc8';

const letter = () =>
  combine(
    270,
    240,
    `<g transform="rotate(-4 135 120)">`,
    edged(box(14, 16, 242, 208, 6, '#fffaf0')),
    label('孩子我们抱走了', 135, 68, 30, INK),
    label('两块钱是辛苦费', 135, 112, 30, INK),
    label('不用找了', 90, 156, 30, INK),
    box(184, 152, 54, 54, 8, RED) + label('林', 211, 193, 38, '#fff'),
    '</g>',
  );

const drug = () =>
  combine(
    220,
    240,
    `<g transform="rotate(5 110 120)">`,
    edged(shape(`M24 44${repeat(6, () => 'l14-16 14 8')}V226H24Z`, DRUG)),
    box(36, 54, 144, 58, 10, '#fff3a8') + label('晕的快', 108, 98, 42, '#5a2c98'),
    place(thing('face-with-spiral-eyes', { size: 92 }), 62, 122),
    '</g>',
  );

// Only one task shows them, and every player who comes back waits for his room.
export default pictures({ letter: letter(), drug: drug() }, { onDemand: true });
