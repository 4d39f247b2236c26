/*
 * Builds the window for a lost level, with the pupil kneeling before he cries in a loop and the
 * tutor scolding him. The level that opens it passes the restart and exit actions to the Result
 * script through initView, so nothing is decided here.
 */
import { screen } from '../../../core/screens';
import type { Node } from '../../../engine';
import { cry, kneel } from '../../../people/movements/basics';
import { scold } from '../../../people/movements/quarrels';
import { person } from '../../../people/person';
import { swaying } from '../../../props/idling';
import { picture } from '../../../ui/build';
import { PUPIL, TUTOR } from './cast';
import { Result, resultWindow } from './result';
import art from './result.pictures';

function resultFail(): Node {
  const pupil = person('男主', PUPIL, { x: -128, y: -172, scale: 0.84 });
  const tutor = person('太傅', TUTOR, { x: 132, y: -172, scale: 0.84 }).face(pupil);
  return resultWindow('result_fail', '挑战失败', '别灰心~哪有那么简单\n重新挑战-再接再厉', [
    swaying(picture('mark', art.bottom, { y: 130, anchorY: 1 }), 3, 1.2),
    pupil.starts(kneel).loop(cry),
    tutor.mood('cross').loop(scold),
  ]);
}

export default screen({ build: resultFail, script: Result });
