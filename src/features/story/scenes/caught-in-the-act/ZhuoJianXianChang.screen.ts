/*
 * Gives the shared spot scene its task, title, hint and set, and ends it by exposing the pair and
 * opening the result.
 */
import type { Script } from '../../../../engine';
import { MainTaskIdEnum } from '../../../../rules';
import { dialogue, music, soundBank } from '../../../../sound';
import { showTaskResult } from '../../result';
import { SpotScene, spotScreen } from '../spot-scene';
import { BUNDLE, HINT, LINES, RESULT } from './lines';
import { tryst } from './tryst';

/** The wall's flawless general has one flaw: the crown prince's wife. */
class ZhuoJianXianChang extends SpotScene {
  readonly task = MainTaskIdEnum.ExposeGeneral;
  readonly title = '揭秘将军和储君夫人的关系';
  readonly hint = HINT;
  readonly stage = tryst();
  override music = '王室秘闻背景音';

  *ending(): Script {
    // Runs beside this script and is not waited for: the result comes after 4 seconds, however
    // long the exposure takes.
    this.run(this.stage.expose());
    yield 4;
    showTaskResult(this, (result) => result.initView1(RESULT, true, this.finish));
  }
}

const sounds = soundBank({
  王室秘闻背景音: music('romantic'),
  ...dialogue(['man', 'woman', 'man'], Object.values(LINES)),
});

export default spotScreen(BUNDLE, ZhuoJianXianChang, sounds);
