/*
 * Runs the dealer's screen on top of the rules in `Dealer`, which hold the order; the screen reads
 * it afresh whenever it shows it. Each button first asks the rules for a reason to refuse, and
 * `#refuses` shows that reason and lets the dealer react. A delivery then settles the order and
 * closes the screen, while a raise or a refresh goes through `#haggle`, which books the change
 * once the video gives its reward.
 */
import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import {
  GameBase,
  offerVideo,
  PrefabManage,
  screen,
  type VideoOffer,
  WidthAdaptor,
} from '../../../core/screens';
import { Blocker, HEIGHT, Node } from '../../../engine';
import { Dealer, type Order } from '../../../rules';
import { group, picture, text, textButton } from '../../../ui/build';
import { currencyBar } from '../../../ui/currency-bar';
import { exitButton } from '../../../ui/place-screen';
import { type Cart, cart } from './cart';
import type { Occasion } from './lines';
import { type OrderSheet, orderSheet } from './order-sheet';
import art from './pictures';
import { abacus, sounds } from './sounds';

const FIRST_HINT_SECONDS = 0.1;

/** The dealer's order: the player haggles over it with videos, and delivers it as a whole. */
export class DaoYeShouGou extends GameBase {
  cart!: Cart;
  sheet!: OrderSheet;
  /** The buttons that raise the price. */
  haggling!: Node;
  /** An order for a task has no prices and isn't paid. No task has one yet. */
  isTask = false;

  /**
   * The cart is set up before it reacts, because `setUp` chooses the lines that `react` speaks.
   */
  override start(): void {
    Dealer.open();
    const order = Dealer.order();
    this.haggling.active = !this.isTask;
    this.cart.setUp(order);
    this.cart.react(order.isCanJiaohuo ? 'ready' : 'greeting');
    this.refreshView();
    this.#hintAtFirst();
  }

  refreshView(): void {
    this.sheet.show(Dealer.order(), !this.isTask);
  }

  /**
   * `Dealer.deliver()` does its work inside the condition, and its result picks gold or money for
   * the effect. The effect starts from the purse, so it comes before the node is destroyed.
   */
  tihuoClickEvent(): void {
    if (this.#refuses(Dealer.whyNoDelivery(), 'lacking')) return;
    if (this.isTask) Dealer.handOver();
    else if (Dealer.deliver()?.isYuanBaoJieSuan) PrefabManage.showGoldFlyEffect(this.cart.purse);
    else PrefabManage.showMoneyFlyEffect(this.cart.purse);
    this.node.destroy();
  }

  /**
   * The limit is checked before the video is offered, so nobody watches one for a raise that can't
   * be had.
   */
  yijiaClickEvent(): void {
    if (this.#refuses(Dealer.whyNoRaise(), 'atTop')) return;
    this.#haggle({ tag: '倒爷-AD-加价出售', name: '加价出售' }, (order) => {
      Dealer.raise(order);
      return 'raised';
    });
  }

  /**
   * A result above zero counts as better; otherwise the dealer is smug and the prices don't flash.
   */
  refreshShouGouList(): void {
    if (this.#refuses(Dealer.whyNoRefresh(), 'atTop')) return;
    this.#haggle({ tag: '倒爷-AD-刷新收购单', name: '倒爷刷新收购单' }, (order) =>
      Dealer.refresh(order) > 0 ? 'better' : 'same',
    );
  }

  #hintAtFirst(): void {
    // The order is read when the timer fires, not when it is set.
    this.scheduleOnce(() => this.sheet.showFirst(Dealer.order()), FIRST_HINT_SECONDS);
  }

  /**
   * True means that the caller must stop. No tip means that the rules allow the action.
   */
  #refuses(tip: string | undefined, occasion: Occasion): boolean {
    if (!tip) return false;
    PrefabManage.showTextTips(tip);
    this.cart.react(occasion);
    return true;
  }

  /** `book` changes the order, also when the screen was closed during the video. */
  #haggle(names: Pick<VideoOffer, 'tag' | 'name'>, book: (order: Order) => Occasion): void {
    // Taken before the video, so that the reward is booked on the order the player was haggling
    // over.
    const order = Dealer.order();
    offerVideo({
      ...names,
      place: this.GameScene,
      reward: (keep) => {
        // A late video may find the price at its top.
        if (Dealer.whyNoRaise()) return keep();
        const occasion = book(order);
        // All that follows touches nodes of this screen, so it must not run once they are gone.
        // The booking above has already been made.
        if (this.destroyed) return;
        this.refreshView();
        // A refresh can change which lines deserve the hint, while a raise keeps the goods as they
        // are.
        if (occasion !== 'raised') this.#hintAtFirst();
        this.cart.react(occasion);
        Common5.playRecipe(abacus);
        if (occasion !== 'same') this.sheet.flashPrices();
      },
    });
  }
}

function daoYeShouGou(): Node {
  // The side decides the colour: the button at -142 is blue, the one at 142 orange.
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
  // Half the ledger's height above the bottom edge, so that the ledger stands on it.
  const sheet = orderSheet({ y: -HEIGHT / 2 + art.ledger.height / 2 });
  const deliver = { x: 182, y: -138, width: 190 };
  sheet.node.addChildren(
    haggling,
    textButton('交货', '交 货', 'green', () => script.tihuoClickEvent(), deliver),
  );
  const scene = cart();
  const root = new Node('DaoYeShouGou')
    .set({ width: 1000, height: HEIGHT, opaque: true })
    .with(Blocker)
    .addChildren(
      // Seen until the picture of the cart has loaded.
      picture('ground', ui.white, { width: 1000, height: HEIGHT, tint: 0xdbe6f4 }),
      scene.node,
      sheet.node.with(WidthAdaptor, { width: art.ledger.width }),
      currencyBar(),
      exitButton('exitBtn'),
    );
  // Added last, because it needs the finished parts. The button handlers above read `script` only
  // when they are tapped.
  const script = root.add(DaoYeShouGou, { cart: scene, sheet, haggling });
  return root;
}

export default screen({ build: daoYeShouGou, script: DaoYeShouGou, sounds });
