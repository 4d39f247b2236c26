import { Common5 } from '../../../core/common5';
import type { DailyGood } from '../../../core/save';
import {
  BagGoodsConfig,
  BagManager,
  type DealerArea,
  InterfaceManager,
  POOLS,
} from '../../../rules';

/** What sets one kind of plots apart. */
export interface PlotKind<Plot extends DailyGood> {
  key: 'ChaChang' | 'BaiCaoJi' | 'GuShu';
  count: number;
  /** While the dealer's order is for this area, its free goods are planted first. */
  area: DealerArea;
  /** The list in the save, which a new day empties. */
  read(): Plot[];
  write(plots: Plot[]): void;
  /** Adds to freshly planted goods what else a plot remembers. */
  dress(goods: DailyGood[]): Plot[];
  /** Called when a good has come into the bag. */
  whenPicked?(): void;
}

/** Plots that hold one good each, to be picked once a day: tea bushes, flower beds, old trees. */
export class DailyPlots<Plot extends DailyGood = DailyGood> {
  constructor(readonly kind: PlotKind<Plot>) {}

  /** The plots as the player left them, or planted anew on a new day. */
  today(): Plot[] {
    if (this.kind.read().length === 0) this.replant(false);
    return this.kind.read();
  }

  /** Replaces all plots, picked or not. */
  replant(isVideo: boolean): void {
    const { key, count, dress, write } = this.kind;
    const ordered = this.#missingOfOrder().reverse();
    const drawn = InterfaceManager.getMangheGoodsListByType(key, count, isVideo);
    // The dealer's goods replace the first ones of the draw, except those that the task needs.
    const ids = drawn.map(({ goodId }) => goodId);
    const spared = ids.slice(0, ordered.length).filter((goodId) => this.#isForTask(goodId));
    const planted = [...ordered, ...spared, ...ids.slice(ordered.length)].slice(0, count);
    write(Common5.shuffle(dress(planted.map((goodId) => ({ goodId, saveNum: 1 })))));
  }

  /** Called when the player has taken the plot's good. The plot may have been replanted meanwhile. */
  markPicked(picked: DailyGood): void {
    const { read, write, whenPicked } = this.kind;
    write(read().map((plot) => (plot === picked ? { ...plot, saveNum: 0 } : plot)));
    whenPicked?.();
  }

  #isForTask(goodId: number): boolean {
    return POOLS[this.kind.key].taskGoods().includes(goodId) && !BagManager.holds(goodId);
  }

  #missingOfOrder(): number[] {
    const { area } = this.kind;
    if (InterfaceManager.getDaoyeList()[0]?.gameType !== area) return [];
    return BagGoodsConfig.filter((good) => good.gameType === area && good.isCanFreeOut)
      .map(({ goodId }) => goodId)
      .filter((goodId) => !BagManager.holds(goodId));
  }
}
