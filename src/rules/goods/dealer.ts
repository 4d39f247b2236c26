import { getRandomNum } from '../../core/common5/chance';
import { EventMgr, kpd_Event } from '../../core/events';
import { GuideStage, User } from '../../core/save';
import { passGuideStep } from '../story/progress';
import { wallet } from '../wallet';
import { areaNamed, DEALER_AREAS, type DealerArea } from './areas';
import { BagManager } from './bag-manager';
import { describeGood } from './catalogue';
import { FIRST_PERCENT, orderOf } from './order';
import type { GoodsRecord } from './record';

/** What a raise adds to the surcharge, in percent. */
const PERCENT_STEP = 80;
const TOP_PERCENT = 410;
/** Between two deliveries. */
const MOST_REFRESHES = 3;
/** This area and the later ones are paid in yuanbao. */
const FIRST_YUANBAO_AREA = DEALER_AREAS.indexOf('秦氏部落');

/** A line of the order, as the player sees it. */
export interface OrderRow {
  good: GoodsRecord;
  held: number;
  needed: number;
  /** For one piece, with the surcharge. */
  price: number;
}

/** The order at this moment. It has no rows while the dealer is away. */
export interface Order {
  rows: OrderRow[];
  /** The position in `DEALER_AREAS`. */
  areaIndex: number;
  buyPercent: number;
  allPriceNum: number;
  isYuanBaoJieSuan: boolean;
  /** The bag holds all of it. */
  isCanJiaohuo: boolean;
}

/** Gives the dealer the order of an area, in place of any other. */
export function setDaoyeList(area: DealerArea): void {
  User.setDaoyeGoodList(orderOf(area));
  User.setDaoyeJiaoHuo(false);
}

/**
 * The rules of the dealer's screen. A raise and a refresh are what a video pays for: tell them the order
 * that it was watched for, which may have been delivered before the video came.
 */
export const Dealer = {
  /** Call when the screen opens. */
  open(): void {
    passGuideStep(GuideStage.FirstOrder);
    passGuideStep(GuideStage.SecondOrder);
  },

  order(): Order {
    const lines = User.getDaoyeGoodList();
    const buyPercent = lines[0]?.buyPercent || FIRST_PERCENT;
    const areaIndex = DEALER_AREAS.indexOf(areaNamed(lines[0]?.gameType ?? '') ?? DEALER_AREAS[0]);
    const rows = lines.map(({ goodId, buyNum }) => {
      const good = describeGood(goodId);
      const held = BagManager.getBagGoodNums(goodId);
      return { good, held, needed: buyNum, price: priceOf(good, buyPercent) };
    });
    return {
      rows,
      areaIndex,
      buyPercent,
      allPriceNum: rows.reduce((sum, { price, needed }) => sum + price * needed, 0),
      isYuanBaoJieSuan: areaIndex >= FIRST_YUANBAO_AREA,
      isCanJiaohuo: rows.length > 0 && rows.every(({ held, needed }) => held >= needed),
    };
  },

  /** The tip to show in place of the video, when the price can't be raised. */
  whyNoRaise: (): string | undefined =>
    Dealer.order().buyPercent >= TOP_PERCENT ? '已经是最大议价' : undefined,

  raise: (asked: Order = Dealer.order()): void => addSurcharge(1, asked),

  /** The tip to show in place of the video, when the order can't be refreshed. */
  whyNoRefresh: (): string | undefined =>
    User.getDaoyeShuaXin() >= MOST_REFRESHES
      ? '已达最大刷新次数，提交订单可以重置刷新次数'
      : Dealer.whyNoRaise(),

  /** The goods stay; the surcharge rises by none, one or two steps. Returns by how many. */
  refresh(asked: Order = Dealer.order()): number {
    const steps = getRandomNum(0, 3);
    // A delivery has started the count anew.
    if (User.getDaoyeGoodList().length > 0) User.setDaoyeShuaXin(User.getDaoyeShuaXin() + 1);
    addSurcharge(steps, asked);
    return steps;
  },

  /** The tip to show when the bag lacks something. */
  whyNoDelivery: (): string | undefined =>
    Dealer.order().isCanJiaohuo ? undefined : '数量不够交货',

  /** Gives her the whole order unpaid, and answers it; nothing when the bag lacks something. */
  handOver(): Order | undefined {
    const order = Dealer.order();
    if (!order.isCanJiaohuo) return undefined;
    for (const { good, needed } of order.rows) BagManager.subBagList(good.goodId, needed);
    User.setDaoyeGoodList([]);
    User.setDaoyeJiaoHuo(true);
    User.setDaoyeShuaXin(0);
    return order;
  },

  /** The same for its price. */
  deliver(): Order | undefined {
    const order = Dealer.handOver();
    if (!order) return undefined;
    pay(order, order.allPriceNum);
    EventMgr.emitEvent_custom(kpd_Event.updateDaoYe);
    return order;
  },
};

/** For one piece. */
const priceOf = ({ priceNum }: GoodsRecord, percent: number) =>
  Math.floor((priceNum * percent) / 100 + priceNum);

function pay({ isYuanBaoJieSuan }: Order, amount: number): void {
  if (isYuanBaoJieSuan) wallet.addYuanBao(amount);
  else wallet.addMoney(amount);
}

/** Raises the price of her order or, if she has none any more, pays the difference for the last one. */
function addSurcharge(steps: number, asked: Order): void {
  const lines = User.getDaoyeGoodList();
  const isDelivered = lines.length === 0;
  const { buyPercent: former } = isDelivered ? asked : Dealer.order();
  const buyPercent = Math.min(former + steps * PERCENT_STEP, TOP_PERCENT);
  if (!isDelivered) {
    User.setDaoyeGoodList(lines.map((line) => ({ ...line, buyPercent })));
    return;
  }
  const prices = asked.rows.map(({ good, needed }) => needed * priceOf(good, buyPercent));
  pay(asked, prices.reduce((sum, price) => sum + price, 0) - asked.allPriceNum);
}
