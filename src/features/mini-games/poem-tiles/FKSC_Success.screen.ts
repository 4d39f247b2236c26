/*
 * Builds the window for a won second level, the cheerful counterpart of the one for a loss: same
 * places and scales, other moods and movements. The level hands over the restart and exit actions
 * first and then the gain in IQ, both through the Result script.
 */
import { screen } from '../../../core/screens';
import type { Node } from '../../../engine';
import { cheer, salute } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { rosette } from '../../../people/wardrobe/accessories';
import { swaying } from '../../../props/idling';
import { picture } from '../../../ui/build';
import { PUPIL, TUTOR } from './cast';
import { Result, resultWindow } from './result';
import art from './result.pictures';

function resultSuccess(): Node {
  const pupil = person('男主', PUPIL, { x: -128, y: -172, scale: 0.84 });
  const tutor = person('太傅', TUTOR, { x: 132, y: -172, scale: 0.84 }).face(pupil);
  return resultWindow('result_success', '挑战成功', '我的天呐~\n才华横溢-举世无双', [
    swaying(picture('mark', art.top, { y: 130, anchorY: 1 }), 3, 1.2),
    pupil.wear(rosette()).mood('laughing').loop(cheer),
    tutor.mood('happy').loop(salute),
  ]);
}

export default screen({ build: resultSuccess, script: Result });
