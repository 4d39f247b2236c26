/*
 * Runs a visit to the street stall and ties its parts together: Stall keeps goods and prices,
 * Trade says who passes and which boosts are on, and Crowd and the scene show it. On each frame
 * `update` lets time pass in the trade, brings in new walkers and lets the salesperson serve. Taps
 * arrive through the Controls methods and end in a sale, a dialog or a video. Whatever changes the
 * goods is followed by refreshKuangList, so that the boxes show the new state.
 */
import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import {
  GameBase,
  GameType,
  offerVideo,
  PrefabManage,
  screen,
  type VideoOffer,
} from '../../../core/screens';
import { Node, type Script } from '../../../engine';
import { effects } from '../../../sound';
import { AtEdge } from '../../../ui/hand';
import { sparkle } from '../../../ui/sparkle';
import type { BoxView } from './box';
import type { Cry } from './crew';
import { Crowd } from './crowd';
import { type Customer, prowl } from './customer';
import { dingjiaDialog } from './panels';
import { buildStall, type Controls, type StallScene } from './scene';
import { checkIsFinishMainTask503, DiTanManage, NO_GOOD, Stall, type StallBox } from './stall';
import { BOOSTS, type Boost, Trade } from './trade';

const SECONDS_BETWEEN_CRIES = 7;
/** The names of the boosts' videos in the reports. */
const BOOST_VIDEOS = {
  yaohe: { name: '地摊吆喝', tag: '地摊-AD-吆喝' },
  shouhuoyuan: { name: '地摊自动售卖', tag: '地摊-AD-售货员' },
  zhibo: { name: '地摊路过必买', tag: '地摊-AD-主播' },
};

/** The street stall: goods from the bag go onto the cloth, and passers-by buy them piece by piece. */
export class DiTan extends GameBase implements Controls {
  readonly stall = new Stall();
  readonly trade = new Trade();
  scene!: StallScene;
  #crowd!: Crowd;
  /** The box that the picker is open for. */
  #stocking: StallBox | undefined;
  /**
   * Kept for this visit only, so the hand may point again when the stall is opened anew.
   */
  #wasHintShown = false;

  /**
   * Needs `scene`, which `ditan` assigns after adding the component.
   */
  override onLoad(): void {
    super.onLoad();
    const { set, offer } = this.scene;
    this.#crowd = new Crowd({
      set,
      trade: this.trade,
      showOffer: (active) => offer.set({ active }),
      headQuanClickEvent: (customer) => this.headQuanClickEvent(customer),
    });
    this.refreshKuangList();
    this.#showBoosts();
  }

  override start(): void {
    // The event carries only the good; the box it is meant for was remembered in #stocking when
    // the picker opened.
    EventMgr.onEvent_custom(kpd_Event.ViewpPoperty, this.dingjiaDialogInit.bind(this), this);
    PrefabManage.preloadPrefabByType(GameType.DiTanGoods);
    // Skips its turn while a bubble is up, so a regular cry does not cut off the answer to a sale.
    const call = () => {
      if (!this.scene.crew.isCalling)
        this.scene.crew.cry(this.stall.stocked.length > 0 ? 'hawking' : 'empty');
    };
    call();
    this.schedule(call, SECONDS_BETWEEN_CRIES);
  }

  override update(seconds: number): void {
    const { trade } = this;
    // Read before trade.pass and compared after it, so the frame in which the calling ends is
    // noticed once and the background music comes back.
    const wasHawking = trade.isOn('yaohe');
    const onShow = this.stall.stocked.map(({ goodId }) => goodId);
    for (const walker of trade.pass(seconds, onShow)) this.#crowd.bring(walker);
    if (wasHawking && !trade.isOn('yaohe')) Common5.playMusic('sound/背景音');
    if (trade.isOn('shouhuoyuan')) {
      const till = this.node.parent ?? this.node;
      for (const buyer of trade.dueBuyers()) {
        // Asked anew for each buyer, because the one before him may have taken the last piece.
        if (this.stall.boxOf(buyer.goodId)) this.#sellTo(this.#crowd.of(buyer), till);
      }
      checkIsFinishMainTask503();
    }
    this.#showBoosts();
    this.setDianjiPosi();
  }

  override onDestroy(): void {
    super.onDestroy();
    // A visit can end while the hawking music still plays.
    Common5.playMusic('sound/背景音');
    EventMgr.emitEvent_custom(kpd_Event.RefreshJuQingDuiHua);
  }

  /**
   * The boxes draw what recount has found, so it has to come first.
   */
  refreshKuangList(): void {
    this.stall.recount();
    for (const view of this.scene.boxes) view.draw(this.stall.priceOf(view.box));
  }

  /**
   * A locked place offers the video, an empty one opens the picker, and one with a good sells to
   * somebody who waits for that good. If nobody does, the tap only hides the hand.
   */
  handleKuangClick(box: StallBox): void {
    this.scene.hand.active = false;
    if (!DiTanManage.getStatusById(box.index)) this.handleKuangSpClick(box);
    else if (box.goodId === NO_GOOD) this.handleKuangAddClick(box);
    else {
      const buyer = this.trade.buyerOf(box.goodId);
      if (buyer) this.#sellByHand(this.#crowd.of(buyer), '地摊卖出');
    }
  }

  headQuanClickEvent(customer: Customer): void {
    this.#sellByHand(customer, '卖出');
  }

  handleKuangSpClick(box: StallBox): void {
    this.#video({ name: '地摊解锁槽位', tag: '地摊-AD-解锁槽位' }, (keep) => {
      // The place may have been opened by the time the video ends; then the reward is not spent on
      // it again.
      if (DiTanManage.getStatusById(box.index)) return keep();
      DiTanManage.setStatusById(box.index);
      // Checked after the unlocking, so a player who has left the stall meanwhile still gets the
      // place; only the drawing is skipped.
      if (this.destroyed) return;
      this.refreshKuangList();
      sparkle(this.#viewOf(box).node);
    });
  }

  handleKuangAddClick(box: StallBox): void {
    this.#stocking = box;
    const opening = { owner: this, parent: this.scene.huocangNode };
    PrefabManage.open(GameType.DiTanGoods, opening, (picker) =>
      picker.setDataView(this.stall.inStore),
    );
  }

  dingjiaDialogInit(goodId: number): void {
    const confirm = () => this.handleDingjiaDialogOK(goodId);
    const dialog = dingjiaDialog(goodId, confirm, () => dialog.destroy());
    this.scene.huocangNode.addChild(dialog);
  }

  handleDingjiaDialogOK(goodId: number): void {
    const box = this.#stocking;
    // Closes the picker and the price dialog together, since both hang under huocangNode.
    this.scene.huocangNode.destroyChildren();
    if (!box) return;
    this.#report('上货');
    this.stall.stock(box, goodId);
    this.refreshKuangList();
    // Follows the refresh, which makes the good's picture visible and gives it its icon; the fall
    // would otherwise move a hidden picture.
    this.#viewOf(box).drop();
    Common5.playRecipe(effects.drop);
    this.scene.crew.cry('hawking');
  }

  handleBoostClick(boost: Boost): void {
    this.#video(BOOST_VIDEOS[boost], (keep) => {
      // A boost lives in this visit's Trade, so once the stall is gone there is nothing to switch
      // on. Unlocking a place differs: it is done even then.
      if (this.destroyed) return keep();
      this.trade.switchOn(boost);
      if (boost === 'yaohe') Common5.playMusic('sound/地摊吆喝');
    });
  }

  btnShouJiTiShengClick(): void {
    const reward = (keep: () => void) => {
      if (this.destroyed) return keep();
      // Raised before the refresh, which asks the stall for the prices again.
      this.stall.shouJiaTiShengTimes++;
      this.refreshKuangList();
      for (const box of this.stall.stocked) sparkle(this.#viewOf(box).node);
    };
    offerVideo({ tag: '地摊-AD-提价50%', tip: '', reward });
  }

  /** Sells what is on the cloth; to the rich man, the whole store. */
  handleQuanbaoDialogOK(wholeStore: boolean): void {
    // He is held before the video starts, or his waiting time could run out and he would walk off
    // during it. Afterwards `release` sends him away with the goods if it was watched, and
    // empty-handed if not.
    const richMan = this.#crowd.holdRichMan();
    const whenOver: VideoOffer['whenOver'] = (outcome) => {
      if (!this.destroyed) richMan?.release(outcome === 'watched');
    };
    const name = wholeStore ? '全包' : '一键售空';
    this.#video({ name, tag: '地摊-AD-全包', whenOver }, (keep) => {
      // Sells before the check for a destroyed stall, so the sale counts even if the player has
      // left. A result of 0 means that nothing was sold: the reward is kept and the hero makes the
      // cry for an empty cloth.
      const gold = this.stall.sellOut(wholeStore, this.node.parent ?? undefined);
      if (gold === 0) keep();
      if (this.destroyed) return;
      this.scene.hand.active = false;
      this.scene.offer.active = false;
      this.#crowd.hideWishes();
      this.#showSale(gold > 0 ? 'allSold' : 'empty');
    });
  }

  handleQuanbaoDialogCancel(): void {
    this.scene.offer.active = false;
    this.#report('全包取消');
  }

  /** Once in a visit, a hand points at the first good when somebody asks for it. */
  setDianjiPosi(): void {
    const [box] = this.stall.stocked;
    // Nothing is marked as shown until a buyer for the first good is there, so the hint waits
    // through the visit for its moment.
    if (this.#wasHintShown || !box || this.trade.isOn('shouhuoyuan')) return;
    if (!this.trade.buyerOf(box.goodId)) return;
    this.#wasHintShown = true;
    const { hand } = this.scene;
    (hand.get(AtEdge) as AtEdge).target = this.#viewOf(box).pic;
    hand.active = true;
  }

  /** The thief's visit, for `run`. No kind of customer brings her on so far. */
  *theft(): Script {
    yield* prowl(this.scene.set);
    this.stall.xiaotouEvent();
    this.refreshKuangList();
  }

  #sellByHand(customer: Customer, button: string): void {
    // While the salesperson serves, sales by hand are ignored, and `update` makes them instead.
    if (this.trade.isOn('shouhuoyuan')) return;
    this.scene.hand.active = false;
    this.#report(button);
    this.#sellTo(customer, customer.purse);
  }

  #sellTo(customer: Customer, coinsFrom: Node): void {
    // Without a box the good has run out since the customer asked: he is turned away, and no coins
    // are due from him.
    const box = this.stall.sellOne(customer.walker.goodId, coinsFrom);
    if (box) customer.receive(this.#viewOf(box).pic);
    else customer.turnAway();
    if (box) this.scene.crew.handOver();
    this.#showSale(box ? 'sold' : 'soldOut');
  }

  #showSale(cry: Cry): void {
    this.refreshKuangList();
    this.scene.crew.cry(cry);
  }

  #showBoosts(): void {
    const { trade, scene } = this;
    scene.crew.show((boost) => trade.isOn(boost));
    for (const boost of BOOSTS) scene.boosts[boost].showSeconds(trade.boosts[boost]);
  }

  #video(offer: Omit<VideoOffer, 'reward'>, reward: VideoOffer['reward']): void {
    offerVideo({ ...offer, place: this.GameScene, reward });
  }

  #viewOf(box: StallBox): BoxView {
    // Boxes count from 1 and the views from 0: box 1 is drawn by boxes[0].
    return this.scene.boxes[box.index - 1] as BoxView;
  }

  #report(button: string): void {
    this.reportKey(() => ZaVuDurizo.BtnsReport(button));
  }
}

function ditan(): Node {
  const root = new Node('DiTan');
  const script = root.add(DiTan);
  // The scene needs the script's boxes and its handlers, and the script needs the scene, so the
  // component is made first and the scene handed to it afterwards.
  script.scene = buildStall(root, script.stall.kuangList, script);
  return root;
}

export default screen({ build: ditan, script: DiTan });
