/*
 * Runs one dig on a mountain: it shows the name and fee, starts the digging and hands over the ore
 * in a reward popup. The opener must call initView first, which sets the mountain and the buttons.
 * From the dig until the popup opens, the tons are kept both in a field here and as a debt in
 * Dues, so that they aren't lost if the view closes early. A video can refill the day's digs.
 */
import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { things, ui } from '../../../core/pictures';
import { User } from '../../../core/save';
import { GameType, offerVideo, PrefabManage, screen } from '../../../core/screens';
import { Component, type Label, type Node } from '../../../engine';
import { Dues, Good } from '../../../rules';
import { group, labelOf, OUTLINED, picture, text, textButton, write } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { placeScreen } from '../../../ui/place-screen';
import type { Mountain } from './mountains';
import { DIG_SECONDS, Quarry } from './quarry';
import { DAILY_DIGS, describeOre, KaiKuangDataManage } from './rules';
import { tellTooPoor } from './tips';

/** One dig on the chosen mountain. */
export class KaiKuangMainView extends Component {
  quarry!: Quarry;
  title!: Label;
  price!: Label;
  /** The price and both buttons, which go with the dig. */
  controls!: Node;
  btn_kanTan!: Node;
  btn_kanTanAd!: Node;
  /**
   * Unset until initView; a dig before that ends in the tip about too little gold.
   */
  #mountain: Mountain | undefined;
  /** Tons that are paid for, and that no reward popup holds yet. */
  #oreOwed = 0;

  initView(mountain: Mountain): void {
    this.#mountain = mountain;
    this.title.text = mountain.mountingName;
    this.price.text = `开采费：${Common5.getNumberChangeHanzi(mountain.mountingPrice)}`;
    this.quarry.show(mountain);
    this.#showButtons();
  }

  /** A player who leaves before the reward popup opens still gets his ore. */
  override onDestroy(): void {
    // Zero means that there was no dig, or that the popup has taken over the ore.
    if (this.#oreOwed === 0) return;
    Dues.pay(Good.GoldOre, this.#oreOwed);
    PrefabManage.showTextTips('物品已放入背包');
  }

  onKanTanBtnClick(): void {
    const tons = this.#mountain && KaiKuangDataManage.dig(this.#mountain);
    // Compared with undefined and not just tested for truth, so that a result of 0 tons would
    // still count as a dig.
    if (tons === undefined) {
      tellTooPoor();
      return;
    }
    this.#oreOwed = tons;
    // Noted before the animation starts, since the view may be closed at any moment after it.
    Dues.owe(Good.GoldOre, tons);
    EventMgr.emitEvent_custom(kpd_Event.Event_hideMounting);
    Common5.ReportDY('inLevel', '富豪俱乐部-开采按钮');
    // Hides the price and both buttons, so that no second dig can start and overwrite the tons
    // still owed. Nothing in this class switches them on again.
    this.controls.active = false;
    this.run(this.quarry.dig());
    this.scheduleOnce(this.#handOverOre, DIG_SECONDS);
  }

  onKanTanADBtnClick(): void {
    offerVideo({
      tag: '开矿-AD-增加开采次数',
      reward: (keep) => {
        // With the count already full the video would bring nothing, so keep is called instead.
        // Otherwise the count is set to the full number and not raised by it.
        if (User.getKaiKuangFreeNum() === DAILY_DIGS) return keep();
        User.setKaiKuangFreeNum(DAILY_DIGS);
        if (!this.destroyed) this.#showButtons();
      },
    });
  }

  /**
   * Runs when the digging time is over. The debt in the field is cleared only once the popup is
   * there, so closing the view before that still pays through onDestroy.
   */
  #handOverOre(): void {
    this.quarry.strikeGold();
    PrefabManage.open(GameType.GetAward, { owner: this, mustCome: true }, (award) => {
      const tons = this.#oreOwed;
      this.#oreOwed = 0;
      award.initView([{ goodId: Good.GoldOre, goodNum: tons }], null, describeOre(tons));
    });
  }

  /**
   * Just one of the two buttons shows, as they share the same place: digging while digs are left,
   * the video when there are none.
   */
  #showButtons(): void {
    const digs = User.getKaiKuangFreeNum();
    this.btn_kanTan.active = digs > 0;
    this.btn_kanTanAd.active = digs <= 0;
    write(this.btn_kanTan.child('caption'), `开采(${digs}/${DAILY_DIGS})`);
  }
}

/**
 * The caption of the dig button starts empty, because #showButtons writes the count into it.
 */
function kaiKuangMainView(): Node {
  const quarry = new Quarry();
  const title = text('title', '', { y: 6 }, { ...OUTLINED, size: 40, outlineColor: 0x8c231d });
  const price = text('price', '', { x: 20 }, { ...OUTLINED, size: 28 });
  const at = { y: -600, width: 360 };
  const btn_kanTan = textButton('btn_kanTan', '', 'green', () => script.onKanTanBtnClick(), at);
  const btn_kanTanAd = videoButton(
    'btn_kanTanAd',
    '增加开采次数',
    'orange',
    () => script.onKanTanADBtnClick(),
    at,
  );
  const controls = group('controls', {}, [
    picture('priceTag', ui.plate, { y: -522, width: 300, height: 50 }).addChildren(
      picture('coin', things.coin, { x: -120, width: 42, height: 42 }),
      price,
    ),
    btn_kanTan,
    btn_kanTanAd,
  ]);
  const ribbon = picture('ribbon', ui.ribbon, { y: 500, width: 380 }).addChildren(title);
  const root = placeScreen('KaiKuangMainView', quarry.set, ribbon, controls);
  const script = root.add(KaiKuangMainView, {
    quarry,
    title: labelOf(title),
    price: labelOf(price),
    controls,
    btn_kanTan,
    btn_kanTanAd,
  });
  return root;
}

export default screen({ build: kaiKuangMainView, script: KaiKuangMainView });
