import type { Script } from '../../../../engine';
import { MainTaskIdEnum } from '../../../../rules';
import { dialogue, soundBank } from '../../../../sound';
import { SpotScene, spotScreen } from '../spot-scene';
import { gate } from './gate';
import { BUNDLE, HINT, LINES } from './lines';

/** For as long as the incense burns, the hero may see his son through the palace gate. */
class FuZiJiaoLiu extends SpotScene {
  readonly task = MainTaskIdEnum.VisitSon;
  readonly title = '完成父子情感上的隔空交流';
  readonly hint = HINT;
  readonly stage = gate();

  *ending(): Script {
    this.run(this.stage.rejoice());
    yield 4;
    this.finish();
  }
}

const sounds = soundBank(dialogue(['man', 'child'], Object.values(LINES)));

export default spotScreen(BUNDLE, FuZiJiaoLiu, sounds);
