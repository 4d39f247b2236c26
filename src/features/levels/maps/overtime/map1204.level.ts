import { Common5 } from '../../../../core/common5';
import { type Script, tween } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import { cheer, sigh, startle } from '../../../../people/movements/feelings';
import { dialogue, effects, soundBank } from '../../../../sound';
import {
  type Areas,
  type CounterRule,
  level,
  linesOf,
  mapHints,
  VERSION_2,
  ZhaoCha,
} from '../shared';
import { type Name, OPENING, RECORD } from './record';
import { nightOffice } from './scene';

const CAP_SECONDS = 1;
/** From a complaint until the boss has got over his own excuse. */
const EXCUSED_SECONDS = 6.4;

const TIP =
  '冰箱里藏着老板画的饼。\n掀开员工的帽子看看。\n其余的理由就在桌上、墙上和地上，直接点。';

/** Ten grievances argue a hundred hours of overtime away. */
class Overtime extends ZhaoCha<Name> {
  readonly profile = VERSION_2;
  readonly gameInfo = RECORD;
  readonly stage = nightOffice();
  readonly hints = mapHints(TIP, nightOffice, (stage) => {
    show(stage.flatbreads);
    stage.yuangongSpine.takeOff('head');
  });
  override title = '找出不加班的理由';
  override speakers = [this.stage.laobanSpine, this.stage.yuangongSpine];
  override counter: CounterRule = { title: '加班时长：', direction: -1, unit: 'h' };
  override gapSeconds = 3.4;

  override begin(): void {
    this.talk(...OPENING);
  }

  override areas: Areas<this> = {
    bingXiangGuan() {
      this.stage.cooler.door.open();
      show(this.stage.flatbreads);
      this.unlock('BingXiangDaBing');
    },
    *maoZiTouchArea() {
      const { set, yuangongSpine, looseCap } = this.stage;
      Common5.playRecipe(effects.swoosh);
      yuangongSpine.takeOff('head').play(startle);
      tween(looseCap.set({ active: true }))
        .jumpTo(0.8, set.at(410, 1190), 300)
        .start();
      yield CAP_SECONDS;
      this.unlock('DiZhongHai');
    },
  };

  override found(): void {
    this.stage.laobanSpine.mood('sly');
    this.runOn(this.node, this.#getOverIt());
  }

  override ending(): void {
    this.stage.yuangongSpine.mood('laughing').loop(cheer);
    this.stage.laobanSpine.mood('sad').loop(sigh);
    this.celebrate();
  }

  *#getOverIt(): Script {
    yield EXCUSED_SECONDS;
    if (!this.result) this.stage.laobanSpine.mood('sly');
  }
}

const sounds = soundBank(dialogue(['villain', 'man'], [...OPENING, ...linesOf(RECORD)]));

export default level({ script: Overtime, sounds });
