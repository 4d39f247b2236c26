import { combine, pictures } from '../../../../art/drawing';
import { thingAt } from '../../../../art/emoji';
import { inked, rod } from '../../../../art/map';
import { label } from '../../../../art/shapes';
import { LIN, QIN } from '../../../people/houses';

export default pictures({
  banners: combine(
    440,
    190,
    rod('M170 184L126 8M270 184L314 8', '#8a5a34', 8),
    inked('M126 12Q70 0 8 30L40 72L26 124Q90 96 150 110Z', QIN.cloth) +
      label('秦', 88, 82, 56, QIN.letter),
    inked('M314 12Q370 0 432 30L400 72L414 124Q350 96 290 110Z', LIN.cloth) +
      label('林', 352, 82, 56, LIN.letter),
    thingAt('crossed-swords', 156, 40, 128),
  ),
});
