import { type BagEntry, User } from '../../../core/save';
import { DataManageUtil } from '../../../core/save/data-manage-util';
import type { Node } from '../../../engine';
import {
  BagManager,
  BELONGINGS,
  describeGood,
  InterfaceManager,
  MainTaskIdEnum,
  TaskManager,
  UserManager,
} from '../../../rules';

export const BOX_NUMBERS = [1, 2, 3, 4, 5, 6];
/** The others are unlocked by a video each. */
const FREE_BOXES = 3;
/** What a video adds to the prices of this visit, as a share of the guide price. */
const PRICE_BOOST = 0.5;
/** The thief takes one piece in so many. */
const STOLEN_ONE_IN = 5;
export const NO_GOOD = -1;

/** What the stall may show, and all that is saved of it: which boxes are unlocked. */
export const DiTanManage = {
  getDiTanList: (): BagEntry[] => BagManager.getBagGoodsCanRentOut(),
  getGoodsPropertyById: describeGood,
  getDitanData: User.getDitanData,

  /** Adds the record of a box when it is first asked for: the cloud text depends on their order. */
  getStatusById(box: number): boolean {
    if (box <= FREE_BOXES) return true;
    const isOpen = DataManageUtil.getDataByDataCol(DiTanManage.getDitanData(), `unlock_${box}`);
    if (isOpen === null) storeStatus(box, false);
    return !!isOpen;
  },

  setStatusById(box: number): void {
    if (box > FREE_BOXES) storeStatus(box, true);
  },
};

function storeStatus(box: number, isOpen: boolean): void {
  const records = DiTanManage.getDitanData();
  User.setDitanData(DataManageUtil.setDataByDataCol(records, `unlock_${box}`, isOpen));
}

/** A place on the cloth. It keeps no stock: it shows one good of the bag, with its whole count. */
export interface StallBox {
  readonly index: number;
  goodId: number;
  /** Gold for one piece, before the price boosts. */
  priceNum: number;
  num: number;
}

const EMPTY = { goodId: NO_GOOD, priceNum: -1, num: -1 };

/** The boxes and prices of one visit, and every way in which goods leave them. */
export class Stall {
  readonly kuangList: StallBox[] = BOX_NUMBERS.map((index) => ({ index, ...EMPTY }));
  shouJiaTiShengTimes = 0;

  getCurBeiShu(): number {
    return 1 + PRICE_BOOST * this.shouJiaTiShengTimes;
  }

  priceOf(box: StallBox): number {
    return box.priceNum * this.getCurBeiShu();
  }

  /** The boxes that hold a good. */
  get stocked(): StallBox[] {
    return this.kuangList.filter(({ goodId }) => goodId !== NO_GOOD);
  }

  /** What may be shown and is on no box yet. */
  get inStore(): BagEntry[] {
    return DiTanManage.getDiTanList().filter(({ goodId }) => !this.boxOf(goodId));
  }

  boxOf(goodId: number): StallBox | undefined {
    return this.stocked.find((box) => box.goodId === goodId);
  }

  stock(box: StallBox, goodId: number): void {
    if (this.boxOf(goodId)) return;
    Object.assign(box, { goodId, priceNum: DiTanManage.getGoodsPropertyById(goodId).priceNum });
    this.recount();
  }

  /** Follows the bag. A good that is gone, or that the dealer now wants, leaves its box. */
  recount(): void {
    const showable = DiTanManage.getDiTanList();
    for (const box of this.stocked) {
      box.num = showable.find(({ goodId }) => goodId === box.goodId)?.goodNum ?? 0;
      if (box.num < 1) Object.assign(box, EMPTY);
    }
  }

  /** Sells one piece, and returns the box that it lay on; nothing if there is none left. */
  sellOne(goodId: number, coinsFrom?: Node): StallBox | undefined {
    this.recount();
    const box = this.boxOf(goodId);
    if (!box) return undefined;
    BagManager.subBagDitanList(goodId);
    this.#book(this.priceOf(box), coinsFrom);
    return box;
  }

  /** Sells all that is on the boxes; with `wholeStore` the rest too, at its guide price. */
  sellOut(wholeStore: boolean, coinsFrom?: Node): number {
    this.recount();
    const stored = (wholeStore ? this.inStore : []).map(({ goodId, goodNum }) => ({
      goodId,
      num: goodNum,
      price: DiTanManage.getGoodsPropertyById(goodId).priceNum,
    }));
    const shown = this.stocked.map((box) => ({ ...box, price: this.priceOf(box) }));
    let gold = 0;
    for (const { goodId, num, price } of [...stored, ...shown]) {
      BagManager.subBagDitanList(goodId, num);
      gold += price * num;
    }
    this.#book(gold, gold > 0 ? coinsFrom : undefined);
    return gold;
  }

  /** What the thief gets away with. */
  xiaotouEvent(): void {
    this.recount();
    for (const { goodId, num } of this.stocked) {
      const stolen = Math.floor(num / STOLEN_ONE_IN);
      if (stolen > 0) BagManager.subBagDitanList(goodId, stolen);
    }
    this.recount();
    checkIsFinishMainTask503();
  }

  #book(gold: number, coinsFrom?: Node): void {
    UserManager.addMoney(gold, coinsFrom);
    InterfaceManager.DiTanSaleGoods(gold);
    this.recount();
    checkIsFinishMainTask503();
  }
}

export function checkIsFinishMainTask503(): void {
  if (!BELONGINGS.some(BagManager.holds))
    TaskManager.finishIfCurrent(MainTaskIdEnum.SellBelongings);
}
