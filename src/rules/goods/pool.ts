import { User } from '../../core/save';
import type { DrawGameKey } from '../draw-game-key';
import { currentTask } from '../story/tasks';
import { areaNamed, type DealerArea } from './areas';
import { BagManager } from './bag-manager';
import { getIconValue, getJuQingGoodConfig } from './catalogue';
import type { GoodsRecord } from './record';
import { type DrawWeightTable, WEIGHTS } from './tables/weights';

/** What sets one place's pool apart. */
export interface PoolRecord {
  /** From cheap to dear. */
  rows: readonly GoodsRecord[];
  /** Every so many plain draws, one may force a wanted good. Every video's draw may. */
  forcesEvery: number;
  /** Missing goods of an order for one of these areas take the last places of the list. */
  areas?: readonly DealerArea[];
  /** So do the goods that the current task wants from here, held or not. */
  listsTaskGoods?: boolean;
  /** A draw takes no position twice. */
  isDistinct?: boolean;
}

/** The goods that one place yields, and the count of its draws. The count isn't saved. */
export class GoodsPool {
  #plainDraws = 0;
  #videoDraws = 0;

  constructor(
    readonly key: DrawGameKey,
    readonly record: PoolRecord,
  ) {}

  getManagerConfigs(): readonly GoodsRecord[] {
    return this.record.rows;
  }

  /** The goods that a draw picks from now. Those that the story wants replace the dearest ones. */
  getCurGoodList(): GoodsRecord[] {
    const { rows, listsTaskGoods } = this.record;
    const ids = [...this.#missingOfOrder(), ...(listsTaskGoods ? this.taskGoods() : [])];
    const wanted = ids.flatMap((goodId) => getJuQingGoodConfig(goodId) ?? []);
    return [...rows.slice(0, Math.max(rows.length - wanted.length, 0)), ...wanted];
  }

  /** The record of a good that a draw here has given. */
  getCurGoodByid(goodId: number): GoodsRecord | undefined {
    return getIconValue(this.getCurGoodList(), goodId) ?? getJuQingGoodConfig(goodId);
  }

  /** The goods that the current task wants from this place. */
  taskGoods(): readonly number[] {
    const task = currentTask();
    return task?.GMGameType === this.key ? (task.GMGoodIdArray ?? []) : [];
  }

  #missingOfOrder(): number[] {
    const { areas = [] } = this.record;
    return User.getDaoyeGoodList()
      .filter(({ gameType }) => areas.some((area) => area === areaNamed(gameType)))
      .map(({ goodId }) => goodId)
      .filter((goodId) => !BagManager.holds(goodId));
  }

  /** The weights of a draw. Undefined if a plain draw names no tool at a place with tools. */
  weightsFor(count: number, isVideo: boolean, tool: string): DrawWeightTable | undefined {
    const { several, video, tools, plain } = WEIGHTS[this.key];
    if (several && count !== 1) return several;
    if (video && isVideo) return video;
    return tools?.[tool] ?? plain;
  }

  countDraw(isVideo: boolean): void {
    if (isVideo) this.#videoDraws++;
    else this.#plainDraws++;
  }

  /** Whether this draw may force a wanted good. If so, the count starts again in any case. */
  takeForcingChance(): boolean {
    if (this.#videoDraws === 0 && this.#plainDraws < this.record.forcesEvery) return false;
    this.#plainDraws = 0;
    this.#videoDraws = 0;
    return true;
  }
}
