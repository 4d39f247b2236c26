import { Common5 } from '../../../core/common5';
import { User } from '../../../core/save';
import { screen } from '../../../core/screens';
import { WIFE } from '../../../people/family';
import { walk } from '../../../people/movements/basics';
import { person } from '../../../people/person';
import { handbag } from '../../../people/wardrobe/things';
import { effects } from '../../../sound';
import { unasked } from '../../../ui/popup';
import { LastChance, lastChancePopup, weepingHero } from '../last-chance';

const EXTRA_SECONDS = 3600;

/** The time for the hero's comeback is over. */
class CFHMFailNode extends LastChance {
  readonly videoTag = '重返豪门失败-AD-加时1小时';

  override start(): void {
    Common5.playRecipe(effects.failure);
  }

  protected extend(): void {
    User.setChongFanHaoMenTimes(EXTRA_SECONDS);
  }

  protected override givenUp(): void {
    Common5.ReportDY('inLevel', '玩家重置数据-AD-重返豪门失败');
  }
}

const build = () =>
  unasked(
    lastChancePopup('cfhmFailNode', CFHMFailNode, {
      title: '重返豪门失败',
      message: '重返豪门时间太久，老婆受不了跑了！',
      offer: { name: 'btnAD', caption: '加1小时' },
      scene: [
        weepingHero(-130),
        person('老婆', WIFE, { x: 140, scale: 0.85 }).mood('cross').hold(handbag()).loop(walk),
      ],
    }),
  );

export default screen({ build, script: CFHMFailNode });
