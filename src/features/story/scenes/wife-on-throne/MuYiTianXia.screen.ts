import type { Script } from '../../../../engine';
import { MainTaskIdEnum } from '../../../../rules';
import { dialogue, soundBank } from '../../../../sound';
import { showTaskResult } from '../../result';
import { SpotScene, spotScreen } from '../spot-scene';
import { BUNDLE, HINT, LINES, RESULT } from './lines';
import { stairs } from './stairs';

/** She has surrounded the palace, and claims the throne. Whatever he answers, she gets it. */
class MuYiTianXia extends SpotScene {
  readonly task = MainTaskIdEnum.FaceWife;
  readonly title = '完成王朝的交替';
  readonly hint = HINT;
  readonly stage = stairs();
  override music = '';

  *ending(): Script {
    this.run(this.stage.takeThrone());
    yield 3;
    showTaskResult(this, (result) => result.initView2(RESULT, false, this.finish, this.finish));
  }
}

const sounds = soundBank(dialogue(['man', 'woman'], Object.values(LINES)));

export default spotScreen(BUNDLE, MuYiTianXia, sounds);
