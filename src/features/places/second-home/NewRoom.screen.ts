import { GameType } from '../../../core/base/game-type';
import { PrefabManage } from '../../../core/screens/prefab-manage';
import { screen } from '../../../core/screens/screen';
import type { Node } from '../../../engine';
import { BagManager, DISGUISE, MainTaskIdEnum, TaskManager } from '../../../rules';
import { group } from '../../../ui/build';
import { Area, area } from '../shared/area';
import { controls, newsButton } from '../shared/controls';
import { handInBubble } from '../shared/hand-in-bubble';
import { KeptScreen } from '../shared/kept-screen';
import { startButton } from '../shared/start-button';
import { storyBubble } from '../shared/story-bubble';
import { outButton } from '../shared/ways';
import { currentLook, type LookName, showFamily, showLook } from './looks';
import { buildParlour } from './parlour';

const SNOW_LOTUS = 1723;
const START_PLACE = { y: -446 };

/** The family's mansion, the player's home from the comeback on. */
class NewRoom extends Area {
  readonly parlour = buildParlour();
  readonly task558parentNode = group('task558parentNode', {});
  readonly start558 = startButton(
    'startBtnTask558',
    '开始易容',
    () => this.#onStart558(),
    START_PLACE,
  );
  readonly start562 = startButton(
    'startBtnTask562',
    '储君之位',
    () => this.#onStart562(),
    START_PLACE,
  );
  readonly #disguise = new KeptScreen(GameType.KaiShiYiRong, this.task558parentNode);
  #look: LookName | undefined;
  #isStartTask558 = false;
  #isStartTask562 = false;

  override start(): void {
    super.start();
    if (TaskManager.isCurrentTask(MainTaskIdEnum.MainTask_534)) {
      PrefabManage.open(GameType.ZhaoChuYuPei, { owner: this });
    }
  }

  protected refresh(): void {
    const look = currentLook();
    showFamily(this.parlour);
    if (look !== this.#look) showLook(this.parlour, look, this.#look);
    this.#look = look;
    this.#checkDisguise();
    this.start562.active =
      TaskManager.isCurrentTask(MainTaskIdEnum.MainTask_562) && !this.#isStartTask562;
  }

  /** The scene shows what has been bought during task 557, and is played in task 558. */
  #checkDisguise(): void {
    const isDue = TaskManager.isCurrentTask(MainTaskIdEnum.MainTask_558);
    this.#isStartTask558 &&= isDue;
    this.start558.active = isDue && !this.#isStartTask558;
    this.setCommonBtnShow(!this.#isStartTask558);
    if (!isDue && !TaskManager.isCurrentTask(MainTaskIdEnum.MainTask_557)) {
      this.#disguise.hide();
      return;
    }
    this.#disguise.show((scene) => {
      scene.initView(() => this.setCommonBtnShow(true));
      scene.showGoods(this.#isStartTask558);
      if (isDue) scene.showAdvice();
    });
  }

  /** The buttons make way only once the scene is there, so that the player is never shut in. */
  #onStart558(): void {
    if (!DISGUISE.every(BagManager.holds)) {
      PrefabManage.showTextTips('请先去小卖部购买所需物品');
      return;
    }
    this.#disguise.show(() => {
      this.#isStartTask558 = true;
      this.#checkDisguise();
    });
  }

  #onStart562(): void {
    PrefabManage.open(GameType.ChuJunZhiWei, { owner: this }, () => {
      this.#isStartTask562 = true;
      this.start562.active = false;
    });
  }
}

function newRoom(): Node {
  const stage = group('stage', {});
  const root = area('NewRoom', {
    scene: [stage],
    controls: controls({ ways: [outButton()], extras: [newsButton()] }),
    above: [storyBubble('DH_LinShan', ['DH_13', 'DH_14', 'DH_15'])],
  });
  const { parlour, task558parentNode, start558, start562 } = root.add(NewRoom);
  const wish = handInBubble([SNOW_LOTUS], parlour.set.at(590, 580), -60);
  stage.addChildren(parlour.set, wish, task558parentNode, start558, start562);
  return root;
}

export default screen({ build: newRoom, script: NewRoom });
