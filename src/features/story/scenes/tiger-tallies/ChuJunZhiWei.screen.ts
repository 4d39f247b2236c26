import { Taken, User } from '../../../../core/save';
import type { Script } from '../../../../engine';
import { MainTaskIdEnum } from '../../../../rules';
import { dialogue, soundBank } from '../../../../sound';
import { showTaskResult } from '../../result';
import { SpotScene, spotScreen } from '../spot-scene';
import { BUNDLE, HINT, LINES, RESULT } from './lines';
import { yard } from './yard';

/** She will open her brother's door, for all five tallies. */
class ChuJunZhiWei extends SpotScene {
  readonly task = MainTaskIdEnum.GiveTallies;
  readonly title = '和老婆交换条件对付林邪';
  readonly hint = HINT;
  readonly stage = yard();
  override music = '';

  *ending(): Script {
    this.run(this.stage.handOver());
    yield 4;
    showTaskResult(this, (result) =>
      result.initView1(RESULT, true, () => {
        User.setXiaoYanZhanChangStatus(Taken.PrincesPalace);
        this.finish();
      }),
    );
  }
}

const sounds = soundBank(dialogue(['man', 'woman'], Object.values(LINES)));

export default spotScreen(BUNDLE, ChuJunZhiWei, sounds);
