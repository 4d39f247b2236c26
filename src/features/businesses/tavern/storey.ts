/*
 * Runs one storey of the tavern through its three states. The record in `FengWeiManager` decides
 * which state holds; `setDataView` reads it and switches the parts of the storey to match, so
 * nothing here keeps a second copy of the state. Taps change the record through the manager, and
 * events about this restaurant lead back to a redraw. `build` has to run before an event or a tap
 * arrives, because it sets the id and creates the bills and the opening button. The dining room is
 * created later, when the restaurant first operates.
 */
import { layer } from '../../../core/base/layers';
import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { things, ui } from '../../../core/pictures';
import { GameType, offerVideo, PrefabManage } from '../../../core/screens';
import { Component, Node, type Picture, pictureNamed } from '../../../engine';
import { FengWeiManager } from '../../../rules';
import { effects } from '../../../sound';
import { group, OUTLINED, picture, text, textButton, write } from '../../../ui/build';
import { sparkle } from '../../../ui/sparkle';
import { Bills } from './bills';
import { PLACE } from './common';
import { DiningRoom } from './dining-room';
import house from './house.pictures';
import art from './pictures';
import { Renovation } from './renovation';

/**
 * The same as the height of the storey pictures, so that the rooms join without a gap.
 */
export const STOREY_HEIGHT = 320;
/** The signs hang on the eaves above the room. */
const SIGNS_Y = 288;

/** One storey of the tavern: locked, being renovated, or full of guests. */
export class FengWeiItem extends Component {
  #id = 0;
  #bills!: Bills;
  /**
   * Undefined until the restaurant operates; `#showRenovation` relies on this to tell a first
   * opening from a later redraw.
   */
  #room: DiningRoom | undefined;
  #kaiyeBtn!: Node;
  /** Holds the dining room. It is hidden outside the window, where nobody would see it move. */
  readonly inside = new Node('inside');
  readonly #renovation = new Renovation(() => this.soonFinishZXClickEvent());
  readonly #junk = picture('junk', art.junk, { y: 14, anchorY: 0 });
  readonly #mengban = picture('mengban', ui.white, {
    width: 576,
    height: 268,
    anchorY: 0,
    tint: 0x1c1430,
    opacity: 150,
  });
  readonly #shouyiLab = text(
    'shouyiLab',
    '',
    { x: 18, width: 150, height: 40 },
    { ...OUTLINED, size: 26, color: 0xffe45c },
  );
  readonly #income = picture('收益', ui.plate, { x: 186, y: SIGNS_Y, width: 204, height: 46 });

  /** Builds the storey of the restaurant with that `IndustryId`; its floor is at the node's place. */
  build(id: number): this {
    this.#id = id;
    this.#bills = new Bills(id, () => this.collect());
    // A restaurant that needs a certificate shows no price, and its button says just 开业.
    const price = FengWeiManager.needsCertificate(id)
      ? ''
      : Common5.getNumberChangeHanzi(FengWeiManager.getChanYeKaiYeMoney(id));
    this.#kaiyeBtn = textButton(
      'KaiyeBtn',
      `${price}开业`,
      'orange',
      () => this.kaiyeClickEvent(),
      { y: 120, width: 270 },
    );
    // The order is the order of drawing. The shade lies over the junk and the dining room, while
    // the renovation, the button, the sign and the bills come after it and stay bright.
    this.node.addChildren(
      picture('room', pictureNamed(house, `storey${id}`) as Picture, { anchorY: 0 }),
      this.#junk,
      this.inside,
      this.#mengban,
      this.#renovation.node,
      this.#kaiyeBtn,
      picture('sign', art.sign, { y: SIGNS_Y, x: -60 }).addChildren(
        text(
          'name',
          `${id + 1}楼 ${this.#name}`,
          { y: 1 },
          { size: 28, bold: true, color: 0xffe9a0 },
        ),
      ),
      this.#bills.node,
      this.#income.addChildren(
        picture('coin', things.coin, { x: -78, scale: 0.5 }),
        this.#shouyiLab,
      ),
    );
    this.setDataView();
    return this;
  }

  override onLoad(): void {
    // Every storey hears these events, so each one lets through those with its own id. The id is
    // read when the event comes, not when the listener is made.
    const own = (react: () => void) => (about: { IndustryId: number }) => {
      if (about.IndustryId === this.#id) react();
    };
    const renovate = own(() => this.#showRenovation());
    EventMgr.onEvent_custom(kpd_Event.updateHotelZhuangXiu, renovate, this);
    EventMgr.onEvent_custom(kpd_Event.soonFinishZhuangXiu, renovate, this);
    EventMgr.onEvent_custom(
      kpd_Event.updateIndustryLevelUp,
      own(() => this.setDataView()),
      this,
    );
    EventMgr.onEvent_custom(
      kpd_Event.updateIndustryEarnMoneyTimePart,
      own(() => this.#bills.show()),
      this,
    );
    // Collecting everything has no id to compare: each storey answers for itself.
    EventMgr.onEvent_custom(kpd_Event.yiJianShouYiEvent, this.collect, this);
  }

  /** Draws the storey as its record has it. */
  setDataView(): void {
    const id = this.#id;
    const { isLock, zhuangxiuTime, earnMoney } = FengWeiManager.recordOf(id);
    // A locked storey may have no renovation time left either, so the lock has to be checked as
    // well.
    const isOperating = !isLock && zhuangxiuTime <= 0;
    this.#kaiyeBtn.active = isLock;
    this.#junk.active = isLock;
    // A renovation darkens the room until its first second has passed.
    if (isLock || isOperating) this.#mengban.active = isLock;
    this.#renovation.node.active = !isLock && !isOperating;
    this.#renovation.draw(zhuangxiuTime, FengWeiManager.getDaoJiShiProgress(id));
    this.#income.active = isOperating;
    if (!isOperating) return;

    const income = Common5.getNumberChangeHanzi(earnMoney * FengWeiManager.multiplier());
    write(this.#shouyiLab, `${income}/秒`);
    // Furnished once and then kept, with the guests already seated. Later redraws leave them
    // undisturbed.
    this.#room ??= this.inside.addChild(new Node('diningRoom')).add(DiningRoom).furnish(id);
    // The cash desk on the ground floor is the one that gets a cashier.
    if (id === 0) this.#room.showCashier(FengWeiManager.getZhaopinLevel());
  }

  kaiyeClickEvent(): void {
    const id = this.#id;
    const refusal = FengWeiManager.whyNoOpening(id);
    if (refusal) PrefabManage.showTextTips(refusal);
    // A refusal above is shown but does not end the method; the result of `open` decides whether
    // the popup and the hammering follow.
    if (!FengWeiManager.open(id)) return;
    PrefabManage.open(GameType.KaiYe, { parent: layer('popLayer'), mustCome: true }, (popup) =>
      popup.setFengweiData(id),
    );
    Common5.playRecipe(effects.hammer);
    // The record is no longer locked, so this brings up the builder. The shade stays on until the
    // first renovation event.
    this.setDataView();
  }

  soonFinishZXClickEvent(): void {
    offerVideo({
      name: `林氏酒楼装修立即完成-${this.#name}`,
      place: PLACE,
      tag: '林氏酒楼-AD-装修立即完成',
      // The renovation may run out while the video plays. Then there is nothing left to finish,
      // and `keep` is called instead.
      reward: (keep) => {
        if (FengWeiManager.recordOf(this.#id).zhuangxiuTime <= 0) keep();
        else FengWeiManager.soonFinishZX(this.#id);
      },
    });
  }

  /**
   * Reached from the storey's own bills and from the event that collects everything.
   */
  collect(): void {
    FengWeiManager.collect(this.#id);
    this.#bills.flyAway();
  }

  #showRenovation(): void {
    // Has to be read before `setDataView`, which may create the room.
    const wasEmpty = !this.#room;
    // `setDataView` leaves the shade alone during a renovation, so it is taken off here.
    this.#mengban.active = false;
    this.setDataView();
    // Guests are welcomed only if this very call created the room. While work goes on there is no
    // room yet, and if a second event reports the same end, the room is already there.
    if (!wasEmpty || !this.#room) return;
    this.#room.welcome();
    sparkle(this.node);
    Common5.playRecipe(effects.gong);
  }

  get #name(): string {
    return FengWeiManager.rowOf(this.#id).IndustryName;
  }
}

/**
 * Storey 2, for example, stands at 2 * 320 = 640 above the ground floor.
 */
export function storey(id: number): FengWeiItem {
  const place = { y: id * STOREY_HEIGHT, width: 600, height: STOREY_HEIGHT, anchorY: 0 };
  return group(`storey${id}`, place).add(FengWeiItem).build(id);
}
