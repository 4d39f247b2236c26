/*
 * Runs the food street's screen: it builds the stalls that are open or for rent, shows the income
 * and the common pile, and opens the popups that belong to them. The figures come from
 * `IndustryManager` and are read anew each second and after events, so the script keeps no copy of
 * them. Opening a stall goes from its recipe popup to `IndustryManager.open`; the `updateIndustry`
 * event leads to the reward popup, which is given the walk to the next stall as its callback.
 */
import { layer } from '../../../core/base/layers';
import { Common5 } from '../../../core/common5';
import { DateUtils } from '../../../core/common5/date-utils';
import { EventMgr, kpd_Event } from '../../../core/events';
import { GameBase, GameType, PrefabManage, screen } from '../../../core/screens';
import { Node } from '../../../engine';
import { IndustryManager, MeiNvZhaoMuManager, ZhaoMuGameType } from '../../../rules';
import { stallStep } from '../shared/level-step';
import { buildStreet, type Controls, type StreetScene } from './scene';
import { MeiShiJieItemScript, reportButton } from './stall';

/** The stalls are built in two goes, so that no frame has to build all of them. */
const FIRST_SLOTS = 13;
const BUILD_SECONDS = { first: 0.1, rest: 0.5 };
const PILE_AWAY_SECONDS = 3;
/** From a stall that has opened to the next that is for rent. */
const WALK_SECONDS = 0.5;

/** The food street: a stall for each recipe, and one pile for what they all earn. */
export class MeiShiJieScript extends GameBase implements Controls {
  scene!: StreetScene;
  readonly jianzhuArray: MeiShiJieItemScript[] = [];

  override start(): void {
    IndustryManager.enter();
    this.#buildStalls();
    this.scene.levelUp.text = `${stallStep.levels()}`;
    this.#showFigures();
    this.shouYiAni();
    this.schedule(this.#showFigures, 1);
    EventMgr.onEvent_custom(kpd_Event.updateIndustryLevelUp, this.#showFigures, this);
    EventMgr.onEvent_custom(kpd_Event.updateIndustry, this.#opened, this);
  }

  shouYiAni(): void {
    this.scene.pile.active = IndustryManager.allIndustryMoney() > 0;
  }

  /**
   * Collects first, so that the figures shown next are those after the payout. The pile stays away
   * for three seconds and returns only if the stalls earn something.
   */
  onClickShouYi(): void {
    IndustryManager.collect();
    PrefabManage.showMoneyFlyEffect(this.scene.pile);
    this.scene.pile.active = false;
    this.#showFigures();
    this.scheduleOnce(this.shouYiAni, PILE_AWAY_SECONDS);
  }

  levelUpClickEvent(): void {
    this.scene.levelUp.text = `${stallStep.next()}`;
  }

  zhaomuClickEvent(): void {
    PrefabManage.open(GameType.MeiNvZhaoMu, { owner: this }, (recruits) =>
      recruits.initView(ZhaoMuGameType.KuaiDi),
    );
  }

  btnZhiShangTiSheng(): void {
    PrefabManage.open(GameType.ZhiShangTiSheng, { owner: this }, (popup) =>
      popup.initView('MeiShiJie'),
    );
  }

  /** Builds what is open or for rent, and begins at a stall that is for rent if there is one. */
  #buildStalls(): void {
    const { map } = this.scene;
    // The index is noted before filtering because it also picks the slot on the map. If record 1
    // is dropped, record 2 still belongs in slot 2.
    const standing = IndustryManager.records()
      .map(({ IndustryId: id, isLock }, index) => ({ id, isLock, index }))
      .filter(({ id, isLock }) => !isLock || !IndustryManager.getIndustyLookTiaoJian(id));
    for (const { id, index } of standing) {
      // Slots 0 to 12 are built after 0.1 seconds, the later ones after 0.5.
      const seconds = index < FIRST_SLOTS ? BUILD_SECONDS.first : BUILD_SECONDS.rest;
      this.scheduleOnce(() => this.#build(id, index), seconds);
    }
    // A locked stall that passed the filter is one for rent. Without one the view begins at the
    // first stall that stands, and if none stands it isn't moved.
    const first = standing.find(({ isLock }) => isLock) ?? standing[0];
    if (first) map.goTo(map.meishijieArray[first.index] as Node);
  }

  #build(id: number, index: number): void {
    const slot = this.scene.map.meishijieArray[index] as Node;
    const stall = new MeiShiJieItemScript(id, index, () => this.#askForRecipe(id));
    slot.addChild(stall.node);
    this.jianzhuArray.push(stall);
  }

  #askForRecipe(id: number): void {
    reportButton(`开业${IndustryManager.rowOf(id).gameTarget}`);
    PrefabManage.open(GameType.MeiShiJieCaidan, { owner: this }, (popup) =>
      popup.setCaidanView(IndustryManager.kaiyeCaidanGoodId(id), () => IndustryManager.open(id)),
    );
  }

  /**
   * An arrow function in a field, like the two below, so `this` stays bound when it is handed over
   * as a callback.
   */
  #opened = ({ IndustryId }: { IndustryId: number }): void => {
    PrefabManage.open(GameType.KaiYe, { parent: layer('popLayer'), mustCome: true }, (reward) =>
      reward.setData(IndustryId, this.#goToNext),
    );
    this.#showFigures();
    this.shouYiAni();
  };

  /** To a stall that is for rent, if there is one. */
  #goToNext = (): void => {
    const isForRent = (id: number) => !IndustryManager.getIndustyLookTiaoJian(id);
    const next = IndustryManager.records().findIndex(({ IndustryId }) => isForRent(IndustryId));
    const { map } = this.scene;
    if (next >= 0) map.goTo(map.meishijieArray[next] as Node, WALK_SECONDS);
  };

  #showFigures = (): void => {
    const { zhuanqianLab, zongEStr, timeStr } = this.scene;
    const income = IndustryManager.allIndustryMoney() * IndustryManager.multiplier();
    const staffed = MeiNvZhaoMuManager.getMeiNvZhaoMuData().map(({ zhaoMuTime }) => zhaoMuTime);
    // With nobody in the list this is -Infinity, which fails the test for more than 0 and leaves
    // the time empty, as 0 does.
    const seconds = Math.max(...staffed);
    zhuanqianLab.text = `收益:${Common5.getNumberChangeHanzi(income)}/秒`;
    zongEStr.text = Common5.getNumberChangeHanzi(IndustryManager.pile());
    timeStr.text = seconds > 0 ? DateUtils.formatTime_custom(seconds) : '';
    // Holds just the stalls built so far, so a call before the delayed building is harmless.
    for (const stall of this.jianzhuArray) stall.refreshItemView();
  };
}

function foodStreet(): Node {
  const root = new Node('MeiShiJie');
  const script = root.add(MeiShiJieScript);
  // The scene needs the script for its controls and the script needs the scene, so it is filled in
  // after `add`. `start` reads it and must not run earlier.
  script.scene = buildStreet(root, script);
  return root;
}

export default screen({ build: foodStreet, script: MeiShiJieScript });
