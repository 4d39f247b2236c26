/*
 * Runs the tavern screen: it keeps the total of uncollected gold and the storeys up to date, and
 * opens the popups for recipes, hiring and IQ. `build` enters the tavern in the rules first, then
 * adds the script, and only then sets its scene, since the scene's controls call back into the
 * script. From `start` on, a refresh each second redraws everything, while `update` hides storeys
 * that are off the screen.
 */
import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { User } from '../../../core/save';
import { GameBase, GameType, PrefabManage, screen } from '../../../core/screens';
import { HEIGHT, Node } from '../../../engine';
import { FengWeiManager, TaskManager } from '../../../rules';
import { buildTavern, type Controls, type TavernScene } from './scene';
import { STOREY_HEIGHT } from './storey';

const GUIDE_SECONDS = 4;
const COLLECT_ALL_PAUSE_SECONDS = 5;

/** The tavern: nine restaurants, one above the other. Each storey looks after itself. */
export class FengWeiHotel extends GameBase implements Controls {
  scene!: TavernScene;
  #isCollectingLocked = false;

  override start(): void {
    const { view, hand } = this.scene;
    view.scrollTo({ y: 1 });
    // The flag is cleared before the hand appears, so leaving early doesn't bring the guide back.
    if (User.getIsNeedJiuGuanGuide()) {
      User.setIsNeedJiuGuanGuide(false);
      hand.active = true;
      this.scheduleOnce(() => hand.set({ active: false }), GUIDE_SECONDS);
    }
    this.#refresh();
    this.schedule(this.#refresh, 1);
  }

  /**
   * A storey shows while any part of it lies between the screen's edges. Only `inside` is
   * switched; `node` stays active and keeps giving the position. With a screen of 1000 and storeys
   * of 400, a floor at -600 shows, and one at -900 doesn't.
   */
  override update(): void {
    for (const { node, inside } of this.scene.storeys) {
      const floor = node.toWorld().y;
      inside.active = floor < HEIGHT / 2 && floor + STOREY_HEIGHT > -HEIGHT / 2;
    }
  }

  override onDestroy(): void {
    super.onDestroy();
    TaskManager.checkIsMainTask520Finish();
  }

  /**
   * A tap at second 0 collects, one at second 3 gets only the tip, and after 5 seconds it works
   * again. The lock belongs to this screen, so reopening the tavern starts without it.
   */
  clickYiJianEvent(): void {
    if (this.#isCollectingLocked) {
      PrefabManage.showTextTips('您的操作太频繁了请稍后再试');
      return;
    }
    this.#isCollectingLocked = true;
    this.scheduleOnce(() => {
      this.#isCollectingLocked = false;
    }, COLLECT_ALL_PAUSE_SECONDS);
    // Collecting is left to whoever listens. The refresh comes afterwards, so that the total
    // needn't wait for the next second.
    EventMgr.emitEvent_custom(kpd_Event.yiJianShouYiEvent);
    this.#refresh();
  }

  caipuLevelClickEvent(): void {
    PrefabManage.open(GameType.FengWeiCaiPu, { owner: this });
  }

  zhaoPinClickEvent(): void {
    PrefabManage.open(GameType.FengWeiZhaoPin, { owner: this });
  }

  btnZhiShangTiSheng(): void {
    PrefabManage.open(GameType.ZhiShangTiSheng, { owner: this }, (popup) =>
      popup.initView('JiuGuan'),
    );
  }

  /** Redraws the storeys too: the IQ and the cashier change on screens that open above this one. */
  #refresh(): void {
    this.scene.zongEStr.text = Common5.getNumberChangeHanzi(FengWeiManager.allKeptMoney());
    for (const storey of this.scene.storeys) storey.setDataView();
  }
}

function build(): Node {
  FengWeiManager.enter();
  const root = new Node('FengWeiHotel');
  const script = root.add(FengWeiHotel);
  script.scene = buildTavern(root, script);
  return root;
}

export default screen({ build, script: FengWeiHotel });
