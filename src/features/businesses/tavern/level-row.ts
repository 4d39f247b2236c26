/*
 * Shows one restaurant as a row with its dish, level, income and next price, and sells levels from
 * it. The constructor lays the row out with empty labels, and `setDate` fills them from the
 * record. The number of levels to buy is not kept here: drawing and buying both ask
 * `restaurantStep` for it.
 */
import { Common5 } from '../../../core/common5';
import { things, ui } from '../../../core/pictures';
import { PrefabManage } from '../../../core/screens';
import { Button, type Node } from '../../../engine';
import { FengWeiManager } from '../../../rules';
import { picture, text, textButton, write } from '../../../ui/build';
import { sparkle } from '../../../ui/sparkle';
import { restaurantStep } from '../shared/level-step';
import { dishOf, reportButton } from './common';

export const ROW_HEIGHT = 136;

/**
 * The left end is fixed at -146, so longer text grows to the right. Sizes above 26 are bold, which
 * here means the name alone.
 */
const line = (name: string, y: number, size = 26) =>
  text(name, '', { x: -146, y, anchorX: 0 }, { size, bold: size > 26 });

/** A restaurant in the level-up list. */
export class HotelLevelItem {
  readonly node: Node;
  readonly #icon: Node;
  readonly #caimingLab = line('caimingLab', 38, 32);
  readonly #levelLab = line('levelLab', -2);
  readonly #shouyiLab = line('shouyiLab', -38);
  readonly #spendMoneyLab = text(
    'spendMoneyLab',
    '',
    { x: 188, y: -42, width: 140, height: 36 },
    { size: 26, bold: true, color: 0xb8461c },
  );
  readonly #button = textButton('levelUpBtn', '', 'green', () => this.levelUpClickEvent(), {
    x: 172,
    y: 18,
    width: 200,
    scale: 0.86,
  });

  constructor(private readonly id: number) {
    // The coins sound in place of the click.
    (this.#button.get(Button) as Button).sound = '';
    this.#icon = picture('iconSpr', dishOf(id), { x: -208 });
    this.node = picture(`row${id}`, ui.cell, { width: 536, height: ROW_HEIGHT }).addChildren(
      this.#icon,
      this.#caimingLab,
      this.#levelLab,
      this.#shouyiLab,
      this.#button,
      picture('coin', things.coin, { x: 116, y: -42, scale: 0.36 }),
      this.#spendMoneyLab,
    );
  }

  /**
   * Has to be called before the row is first shown and again after a change of level or step,
   * since buying does not redraw the row by itself.
   */
  setDate(): void {
    const { levelNum, earnMoney } = FengWeiManager.recordOf(this.id);
    const levels = restaurantStep.levels();
    const price = FengWeiManager.LevelUpSpendMoney(this.id, levels);
    write(this.#caimingLab, this.#name);
    write(this.#levelLab, `等级：${levelNum}`);
    // `earnMoney` is an amount per second: 74 is shown as 4440/分.
    write(this.#shouyiLab, `收益：${Common5.getNumberChangeHanzi(60 * earnMoney)}/分`);
    write(this.#button.child('caption'), `升级x${levels}`);
    write(this.#spendMoneyLab, Common5.getNumberChangeHanzi(price));
  }

  levelUpClickEvent(): void {
    Common5.playEffect('sound/钱币入账');
    reportButton(`${this.#name}升级`);
    // The levels are read again at the tap, so the step in force now is what is bought. A failed
    // purchase ends in the message, without the coin effect.
    if (!FengWeiManager.buyLevels(this.id, restaurantStep.levels())) {
      PrefabManage.showTextTips('余额不足，请去地摊或者商人处换钱再来！');
      return;
    }
    PrefabManage.spendMoneyEffect(this.#button);
    sparkle(this.#icon);
  }

  get #name(): string {
    return FengWeiManager.rowOf(this.id).IndustryName;
  }
}
