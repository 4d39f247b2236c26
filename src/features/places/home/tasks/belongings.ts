import { Common5 } from '../../../../core/common5';
import { GuideStage, HomeStage, User } from '../../../../core/save';
import { GameType, PrefabManage } from '../../../../core/screens';
import { Button, Node, type Script } from '../../../../engine';
import { give } from '../../../../people/movements/basics';
import { bobbing } from '../../../../props/idling';
import { BagManager, BELONGINGS, MainTaskIdEnum, TaskManager } from '../../../../rules';
import { passGuideStep } from '../../../../rules/story/progress';
import { effects } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { goodIcon } from '../../../../ui/good-icon';
import art from './pictures';
import { RoomTask } from './room-task';

/** Task SellBelongings: the wife gives up what she wears. It ends at the street stall. */
export class Belongings extends RoomTask {
  readonly area = new Node('girlTouchArea').set({ width: 190, height: 540 });

  override onLoad(): void {
    const offers = BELONGINGS.map((goodId, index) => {
      const tag = picture('offer', art.tag, { x: index * 96 - 48, y: 232 });
      return bobbing(tag, 8).addChildren(goodIcon(goodId, 70));
    });
    this.area.with(Button, { pressedScale: 1, handler: () => this.#touched() });
    this.node.addChild(this.area.set(this.room.hut.set.at(680, 868))).addChildren(...offers);
  }

  /** She offers them again if the game was closed before they were taken. */
  check(): void {
    const isUntaken =
      User.getRoomGoodStatus() === HomeStage.Mended && !BELONGINGS.some(BagManager.holds);
    this.area.active =
      TaskManager.isCurrentTask(MainTaskIdEnum.SellBelongings) &&
      (User.getFirstStepIndex() === GuideStage.Coat || isUntaken);
  }

  #touched(): void {
    passGuideStep(GuideStage.Coat);
    this.area.active = false;
    if (BELONGINGS.some(BagManager.holds)) return;
    const goods = BELONGINGS.map((goodId) => ({ goodId, goodNum: 1 }));
    const taken = () =>
      this.room.perform(() => User.setRoomGoodStatus(HomeStage.CoatGiven), this.#handOver());
    const opening = { owner: this, whenMissed: () => this.check() };
    PrefabManage.open(GameType.OpenShenShangGood, opening, (box) => box.initView(goods, taken));
  }

  *#handOver(): Script {
    const { hero, wife } = this.room.hut;
    wife.takeOff('over').play(give);
    hero.mood('sad').play(give);
    yield wife.moment('handOver');
    wife.takeOff('hand');
    Common5.playRecipe(effects.wind);
    yield 0.5;
  }
}
