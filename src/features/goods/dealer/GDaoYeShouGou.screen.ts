import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import { WidthAdaptor } from '../../../core/screens/adapt';
import { ExitRoom } from '../../../core/screens/exit-room';
import { GameBase } from '../../../core/screens/game-base';
import { PrefabManage } from '../../../core/screens/prefab-manage';
import { screen } from '../../../core/screens/screen';
import { offerVideo, type VideoOffer } from '../../../core/screens/video-offer';
import { Blocker, Fasten, HEIGHT, Node, type Script, tween } from '../../../engine';
import { Dealer, type Order } from '../../../rules';
import { effects } from '../../../sound';
import { group, picture, text, textButton } from '../../../ui/build';
import { currencyBar } from '../../../ui/currency-bar';
import { type Cart, cart } from './cart';
import type { Occasion } from './lines';
import { type OrderSheet, orderSheet } from './order-sheet';
import art from './pictures';
import { abacus, sounds } from './sounds';

const FIRST_HINT_SECONDS = 0.1;
/** For her goodbye to be written and read. */
const GOODBYE_SECONDS = 2.6;

/** The dealer's order: the player haggles over it with videos, and delivers it as a whole. */
export class DaoYeShouGou extends GameBase {
  cart!: Cart;
  sheet!: OrderSheet;
  /** The buttons that raise the price. */
  haggling!: Node;
  /** An order for a task has no prices and isn't paid. No task has one yet. */
  isTask = false;
  /** True while a video plays and once the deal is done: the buttons are off. */
  #isBusy = false;

  override start(): void {
    Dealer.open();
    const order = Dealer.order();
    this.haggling.active = !this.isTask;
    this.cart.setUp(order);
    this.cart.react(order.isCanJiaohuo ? 'ready' : 'greeting');
    this.refreshView();
  }

  refreshView(): void {
    const order = Dealer.order();
    this.sheet.show(order, !this.isTask);
    this.scheduleOnce(() => this.sheet.showFirst(order), FIRST_HINT_SECONDS);
  }

  tihuoClickEvent(): void {
    if (this.#isBusy || this.#refuses(Dealer.whyNoDelivery(), 'lacking')) return;
    const order = this.isTask ? Dealer.handOver() : Dealer.deliver();
    if (!order) return;
    this.#isBusy = true;
    this.run(this.#closeDeal(order));
  }

  yijiaClickEvent(): void {
    if (this.#isBusy || this.#refuses(Dealer.whyNoRaise(), 'atTop')) return;
    this.#haggle({ tag: '倒爷-AD-加价出售', name: '加价出售' }, () => {
      Dealer.raise();
      return 'raised';
    });
  }

  refreshShouGouList(): void {
    if (this.#isBusy || this.#refuses(Dealer.whyNoRefresh(), 'atTop')) return;
    this.#haggle({ tag: '倒爷-AD-刷新收购单', name: '倒爷刷新收购单' }, () =>
      Dealer.refresh() > 0 ? 'better' : 'same',
    );
  }

  #refuses(tip: string | undefined, occasion: Occasion): boolean {
    if (!tip) return false;
    PrefabManage.showTextTips(tip);
    this.cart.react(occasion);
    return true;
  }

  /** `book` changes the order, also when the screen was closed during the video. */
  #haggle(names: Pick<VideoOffer, 'tag' | 'name'>, book: () => Occasion): void {
    this.#isBusy = true;
    offerVideo({
      ...names,
      place: this.GameScene,
      whenOver: () => {
        this.#isBusy = false;
      },
      reward: () => {
        const occasion = book();
        if (this.destroyed) return;
        this.refreshView();
        this.cart.react(occasion);
        Common5.playRecipe(abacus);
        if (occasion !== 'same') this.sheet.flashPrices();
      },
    });
  }

  /** Only shows what is booked already. */
  *#closeDeal(order: Order): Script {
    const seal = picture('seal', art.seal, { x: 120, y: 110, angle: 14, scale: 2.4, opacity: 0 });
    this.sheet.node.addChild(seal);
    tween(seal).to(0.15, { scale: 1, opacity: 240 }, 'quadIn').start();
    this.cart.load(order, this.node);
    yield 0.15;
    Common5.playRecipe(effects.hit);
    yield 0.25;
    if (!this.isTask) this.#pay(order);
    yield GOODBYE_SECONDS;
    this.node.destroy();
  }

  #pay({ isYuanBaoJieSuan }: Order): void {
    this.cart.react('paid');
    Common5.playRecipe(effects.coin);
    if (isYuanBaoJieSuan) PrefabManage.showGoldFlyEffect(this.cart.purse);
    else PrefabManage.showMoneyFlyEffect(this.cart.purse);
  }
}

function daoYeShouGou(): Node {
  const videoButton = (caption: string, x: number, handler: () => void) =>
    textButton(caption, caption, x < 0 ? 'blue' : 'orange', handler, { x, width: 270 }).addChildren(
      picture('video', ui.video, { x: 112, y: 38, scale: 0.75 }),
    );
  const note = (content: string, x: number) =>
    text('note', content, { x, y: -64 }, { size: 24, color: 0x8a5a36 });
  const haggling = group('haggling', { y: -248 }, [
    videoButton('刷新收购单', -142, () => script.refreshShouGouList()),
    videoButton('加价出售', 142, () => script.yijiaClickEvent()),
    note('大概率增加收购单价值', -142),
    note('每次加价80%', 142),
  ]);
  const sheet = orderSheet({ y: -HEIGHT / 2 + art.ledger.height / 2 });
  const deliver = { x: 182, y: -138, width: 190 };
  sheet.node.addChildren(
    haggling,
    textButton('交货', '交 货', 'green', () => script.tihuoClickEvent(), deliver),
  );
  const scene = cart();
  const root = new Node('DaoYeShouGou')
    .set({ width: 1000, height: HEIGHT })
    .with(Blocker)
    .addChildren(
      scene.node,
      sheet.node.with(WidthAdaptor, { width: art.ledger.width }),
      currencyBar(),
      picture('exitBtn', ui.back).with(Fasten, { left: 14, top: 122 }).with(ExitRoom),
    );
  const script = root.add(DaoYeShouGou, { cart: scene, sheet, haggling });
  return root;
}

export default screen({ build: daoYeShouGou, script: DaoYeShouGou, sounds });
