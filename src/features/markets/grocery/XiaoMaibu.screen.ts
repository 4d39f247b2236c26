/*
 * Runs the grocery's screen: it shows today's shelf, opens the popup for a tapped good and carries
 * out the purchase. The shelf itself is read anew from `todaysShelf` whenever it is needed; the
 * screen keeps only the chosen slot and whether a round through the whole shelf is on. During such
 * a round both buying and closing end in `#goOn`, which offers the next good. The two video
 * buttons restock the shelf or start that round.
 */
import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import { type DailyGood, User } from '../../../core/save';
import { GameBase, offerVideo, PrefabManage, screen, type VideoOffer } from '../../../core/screens';
import { Blocker, Fasten, HEIGHT, Node } from '../../../engine';
import { effects } from '../../../sound';
import { videoButton } from '../../../ui/buttons';
import { currencyBar } from '../../../ui/currency-bar';
import { exitButton } from '../../../ui/place-screen';
import { AboveBubbles } from '../../../ui/speech-bubble';
import { shoppingList, wishListButton } from '../../goods';
import { type BuyPopup, buyPopup } from './buy-popup';
import { TIPS, tourOf } from './lines';
import { buy, lacksTaskGood, stockShelf, todaysShelf } from './rules';
import { Shop } from './scene';
import { sounds } from './sounds';

/** The grocery: nine goods a day, and nine more for each video. */
export class XiaoMaibu extends GameBase {
  shop!: Shop;
  tankuang!: BuyPopup;
  /**
   * The slot the popup is open for. A purchase uses it, and a round goes on from the slot after
   * it.
   */
  #selected = 0;
  /** The whole shelf is offered: whether a good is bought or not, the next one follows. */
  #isOpenAll = false;

  override start(): void {
    User.setkuaiDiMangHeFirstIn(true);
    this.refrehView();
    this.shop.keeper.react(lacksTaskGood() ? 'missing' : 'greeting');
  }

  override onDestroy(): void {
    super.onDestroy();
    // Sent on leaving, so that whoever listens can catch up with what was bought here.
    EventMgr.emitEvent_custom(kpd_Event.RefreshJuQingDuiHua);
  }

  refrehView(): void {
    const shelf = todaysShelf();
    for (const [index, view] of this.shop.slots.entries()) {
      const good = shelf[index];
      // Slots are matched to goods by position. A slot beyond the end of the shelf is hidden,
      // while a sold out good is still passed to its view.
      view.node.active = good !== undefined;
      if (good) view.show(good);
    }
  }

  /** A slot that is sold out takes no tap. */
  showTanKuang(index: number, tour?: string): void {
    const good = todaysShelf()[index];
    // Also covers an index of -1, with which `#offerFrom` comes when nothing is left: the popup
    // then simply stays closed.
    if (!good || good.saveNum <= 0) return;
    this.reportKey(() => ZaVuDurizo.BtnsReport('物品兑换'));
    this.#selected = index;
    this.shop.keeper.hush();
    Common5.playRecipe(effects.pick);
    this.tankuang.show(good, tour);
  }

  onOpenBtnClick(): void {
    this.reportKey(() => ZaVuDurizo.BtnsReport('兑换'));
    const [index, { count }] = [this.#selected, this.tankuang];
    // The cast relies on `showTanKuang`, which opens the popup only for a slot that holds a good.
    const { goodId } = todaysShelf()[index] as DailyGood;
    // When the purchase is refused the popup stays open, so the player can lower the count and try
    // again. A round isn't moved on either.
    if (!buy(index, count)) {
      PrefabManage.showTextTips(TIPS.poor);
      this.shop.keeper.react('poor');
      return;
    }
    this.tankuang.node.active = false;
    this.refrehView();
    this.shop.keeper.react('sold');
    this.shop.handOver(index, goodId, count);
    PrefabManage.showTextTips(TIPS.bought);
    // Comes after the popup was hidden and the shelf redrawn, because in a round it opens the
    // popup again for the next good.
    this.#goOn();
  }

  onCloseTanKuangBtnClick(): void {
    this.tankuang.node.active = false;
    this.#goOn();
  }

  onChongXinJinHuoBtnClick(): void {
    this.#video('重新进货', () => {
      // Restocking comes before the check for a destroyed screen, so the player gets the goods
      // even if the screen has gone by the time the reward arrives.
      stockShelf(true);
      if (this.destroyed) return;
      // The round has to end before the popup is closed; otherwise closing would go on to the next
      // good.
      this.#isOpenAll = false;
      this.onCloseTanKuangBtnClick();
      this.refrehView();
      this.shop.keeper.react('restocked');
      this.shop.deliver();
    });
  }

  onYiJianQuanKaiBtnClick(): void {
    // A function and not a value, since it is asked twice: before the video is offered, and again
    // when its reward arrives, by when the shelf may have changed.
    const isEmpty = () => todaysShelf().every(({ saveNum }) => saveNum <= 0);
    if (isEmpty()) this.shop.keeper.react('empty');
    else
      this.#video('一键全开', (keep) => {
        // `keep` is called when the reward can't be used now: the screen has gone, a round is
        // already on, or there is nothing left to offer.
        if (this.destroyed || this.#isOpenAll || isEmpty()) keep();
        else this.#offerFrom(0);
      });
  }

  #goOn(): void {
    if (this.#isOpenAll) this.#offerFrom(this.#selected + 1);
  }

  #offerFrom(first: number): void {
    const shelf = todaysShelf();
    // Finds the first good in stock from `first` on and never turns back, so a good the player
    // declined isn't offered twice in a round. With stocks of 15, 0 and 2, going on from slot 0
    // skips slot 1 and gives 2.
    const next = shelf.findIndex(({ saveNum }, index) => index >= first && saveNum > 0);
    // Finding none gives -1, which ends the round. The slot counts from 0 but the tour from 1, so
    // slot 2 is shown as place 3.
    this.#isOpenAll = next >= 0;
    this.showTanKuang(next, tourOf(next + 1, shelf.length));
  }

  #video(action: string, reward: VideoOffer['reward']): void {
    offerVideo({
      tag: `杂货铺-AD-${action}`,
      name: `杂货铺${action}`,
      place: this.GameScene,
      reward,
    });
  }
}

function xiaoMaibu(): Node {
  // The callbacks here and below use `script` before the line that assigns it. They run only on
  // taps, after the screen is built.
  const shop = new Shop((index) => script.showTanKuang(index));
  const tankuang = buyPopup(
    () => script.onOpenBtnClick(),
    () => script.onCloseTanKuangBtnClick(),
  );
  const at = (x: number) => ({ x, y: -592, width: 270 });
  const restock = () => script.onChongXinJinHuoBtnClick();
  const list = shoppingList('XiaoMaibu').with(Fasten, { left: 14, top: 318 });
  const bar = currencyBar();
  const wishes = wishListButton().with(Fasten, { right: 14, top: 112 });
  const exit = exitButton('返回');
  // These three stay above the speech bubbles, so a talking shopkeeper doesn't cover them.
  for (const node of [bar, wishes, exit]) node.add(AboveBubbles);
  const root = new Node('XiaoMaibu')
    .set({ width: 1000, height: HEIGHT, opaque: true })
    .with(Blocker)
    .addChildren(
      shop.set,
      videoButton('restock', '重新进货', 'orange', restock, at(-146)),
      videoButton('openAll', '全部兑换', 'blue', () => script.onYiJianQuanKaiBtnClick(), at(146)),
      list,
      wishes,
      exit,
      tankuang.node,
      // Above the popup, where the player compares his gold with the price.
      bar,
    );
  const script = root.add(XiaoMaibu, { shop, tankuang });
  return root;
}

export default screen({ build: xiaoMaibu, script: XiaoMaibu, sounds });
