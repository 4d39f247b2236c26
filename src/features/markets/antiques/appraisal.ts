import { getProbabilityResultIndex, getRandomNum } from '../../../core/common5/chance';
import { FIELDS, User } from '../../../core/save';
import type { Node } from '../../../engine';
import { BagManager, caiPuConfigs, type GoodsRecord, UserManager } from '../../../rules';
import { type AntiqueRecord, RECIPE_BOOK } from './antique-table';

/** Appraisals that a day or a video gives. Each step takes one. */
export const FREE_APPRAISALS = FIELDS.appraisalIndex.initial();
export const STEPS = 3;

export interface Verdict {
  kind: 'genuine' | 'fake' | 'recipe';
  name: string;
  goodId: number;
  price: number;
}

/** A piece on the appraiser's table. It is not in the save: who walks away leaves it there. */
export class Appraisal {
  /** Steps that were begun. */
  jiandingChishu = 0;
  /** In gold. */
  price: number;
  verdict: Verdict | undefined;
  #isGone = false;

  constructor(readonly piece: AntiqueRecord) {
    this.price = piece.buyPrice;
  }

  /** Uses up one of the day's appraisals, and returns whether there was a step to take. */
  beginStep(): boolean {
    const left = User.getAppraisalIndex();
    if (left <= 0 || this.verdict || this.jiandingChishu >= STEPS) return false;
    User.setAppraisalIndex(left - 1);
    this.jiandingChishu++;
    return true;
  }

  /** Ends a step: sets the new price and, after the last step, the verdict. */
  endStep(): void {
    const { piece, jiandingChishu: step } = this;
    if (piece === RECIPE_BOOK) this.verdict = drawRecipe();
    else if (step === STEPS) this.verdict = judge(piece);
    this.price = this.verdict?.price ?? (piece.salePrices[step - 1] as number);
  }

  /** Sells for so many times the price, and returns whether the piece was still there. */
  sell(times: number, coinsFrom?: Node): boolean {
    if (!this.#giveAway()) return false;
    UserManager.addMoney(this.price * times, coinsFrom);
    return true;
  }

  putInBag(): void {
    if (!this.verdict || !this.#giveAway()) return;
    BagManager.addBagList({ goodId: this.verdict.goodId, goodNum: 1 });
  }

  /** True only once: a video may end after the piece has gone into the bag. */
  #giveAway(): boolean {
    if (this.#isGone) return false;
    this.#isGone = true;
    return true;
  }
}

function judge(piece: AntiqueRecord): Verdict {
  const { goodName, realTingProbability: percent } = piece;
  return getProbabilityResultIndex([percent, 100 - percent]) === 0
    ? { kind: 'genuine', name: goodName, goodId: piece.zhenGoodId, price: piece.salePrices[2] }
    : { kind: 'fake', name: `假${goodName}`, goodId: piece.jiaGoodId, price: piece.jiahuoPrice };
}

function drawRecipe(): Verdict {
  const recipe = caiPuConfigs[getRandomNum(0, caiPuConfigs.length)] as GoodsRecord;
  return { kind: 'recipe', name: recipe.goodName, goodId: recipe.goodId, price: recipe.priceNum };
}
