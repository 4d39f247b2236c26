/*
 * Runs the scene in which the hero finds four spots in the garden and brings two fallen generals
 * home. The garden supplies the stage and its clues, while this class supplies the task, the texts
 * and the ending.
 */
import type { Script } from '../../../../engine';
import { MainTaskIdEnum } from '../../../../rules';
import { dialogue, music, soundBank } from '../../../../sound';
import { showTaskResult } from '../../result';
import { SpotScene, spotScreen } from '../spot-scene';
import { garden } from './garden';
import { BUNDLE, HINT, LINES, RESULT } from './lines';

/** Two generals have held the garden's gate until the last of the others was out. He fetches them. */
class ZhongHunGuiXiang extends SpotScene {
  readonly task = MainTaskIdEnum.BringFallenHome;
  readonly title = '夺回女将/冼英，红玉的遗体';
  readonly hint = HINT;
  readonly stage = garden();
  override music = '寻找楚峰背景音';

  /**
   * The mourning is started, not waited for: the result opens four seconds later, whatever point
   * it has reached.
   */
  *ending(): Script {
    this.run(this.stage.mourn());
    yield 4;
    showTaskResult(this, (result) => result.initView1(RESULT, true, this.finish));
  }
}

const sounds = soundBank({
  寻找楚峰背景音: music('sad'),
  ...dialogue(['man', 'woman'], Object.values(LINES)),
});

export default spotScreen(BUNDLE, ZhongHunGuiXiang, sounds);
