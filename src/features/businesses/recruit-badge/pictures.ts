import { combine, pictures } from '../../../../art/drawing';
import { rod, slab } from '../../../../art/map';
import { box, label } from '../../../../art/shapes';
import { CREAM, RED } from '../../../../art/ui';

const sign = (words: string) =>
  combine(
    120,
    120,
    rod('M60 70V116', '#b98450', 9),
    slab(6, 8, 108, 72, RED, 10) + box(13, 15, 94, 58, 6, CREAM),
    label(words, 60, 58, 38, RED),
  );

export default pictures({
  vacancy: sign('招募'),
  upgrade: sign('升级'),
  tag: combine(140, 44, slab(2, 2, 136, 40, '#f2688c', 20), box(16, 6, 108, 8, 4, '#ffffff50')),
});
