import { Common5 } from '../../../../core/common5';
import type { Script } from '../../../../engine';
import { MainTaskIdEnum, UserManager } from '../../../../rules';
import { dialogue, music, soundBank } from '../../../../sound';
import { showTaskResult } from '../../result';
import { SpotScene, spotScreen } from '../spot-scene';
import { BUNDLE, HINT, LINES, RESULT } from './lines';
import { teaField } from './tea-field';

/** What an attack without a plan costs, in yuanbao. */
const RASH_ATTACK_LOSS = 100_000;

/** The village head has missed a meal. His daughter reads the traces, and wants to attack at once. */
class XunZhaoChuFeng extends SpotScene {
  readonly task = MainTaskIdEnum.SearchForVillageHead;
  readonly title = '寻找楚峰';
  readonly hint = HINT;
  readonly stage = teaField();
  override music = '寻找楚峰背景音';

  *ending(): Script {
    this.run(this.stage.holdHerBack());
    yield 5;
    showTaskResult(this, (result) =>
      result.initView2(RESULT, false, this.finish, this.#takeLoss, this.#makeGood),
    );
  }

  #takeLoss = (): void => {
    UserManager.subYuanBao(RASH_ATTACK_LOSS);
    this.finish();
  };

  #makeGood = (): void => {
    Common5.ReportDY('inLevel', '寻找楚峰-AD-挽回损失');
    this.finish();
  };
}

const sounds = soundBank({
  寻找楚峰背景音: music('sad'),
  ...dialogue(['man', 'woman'], Object.values(LINES)),
});

export default spotScreen(BUNDLE, XunZhaoChuFeng, sounds);
