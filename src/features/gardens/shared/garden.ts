import { Common5 } from '../../../core/common5';
import type { DailyGood } from '../../../core/save';
import { GameBase, GameType, offerVideo, PrefabManage } from '../../../core/screens';
import type { Node, Script } from '../../../engine';
import { effects } from '../../../sound';
import { videoButton } from '../../../ui/buttons';
import { sparkle } from '../../../ui/sparkle';
import type { DailyPlots } from './daily-plots';
import type { PlotView } from './plot';

/** The y of a garden's row of buttons. */
export const BUTTONS_Y = -596;

/** Plots of one kind, and a view for each. */
export interface Field {
  plots: Pick<DailyPlots, Exclude<keyof DailyPlots, 'kind'>>;
  views: PlotView[];
}

/** A place whose plots are picked through the reward popup, and replanted for a video. */
export abstract class Garden extends GameBase {
  fields!: Field[];

  /** The tag of the replanting in the analytics. */
  protected abstract readonly replantTag: string;

  override start(): void {
    this.refrehView();
  }

  refrehView(): void {
    for (const { plots, views } of this.fields) {
      const today = plots.today();
      for (const [index, view] of views.entries()) {
        const plot = today[index];
        view.node.active = plot !== undefined;
        if (plot && plot !== view.picking) view.show(plot);
      }
    }
  }

  caiZhaiBtnClick({ plots, views }: Field, index: number): void {
    const view = views[index] as PlotView;
    const plot = plots.today()[index];
    if (!plot || plot.saveNum <= 0 || plot === view.picking) return;
    view.picking = plot;
    this.run(this.#pick(plots, plot, view));
  }

  refreshBtnClick(): void {
    offerVideo({
      tag: this.replantTag,
      reward: () => {
        for (const { plots } of this.fields) plots.replant(true);
        if (this.destroyed) return;
        this.refrehView();
        for (const [n, view] of this.fields.flatMap(({ views }) => views).entries()) view.grow(n);
      },
    });
  }

  /** Lets the people of the place see that something was picked. */
  protected abstract rejoice(): void;

  *#pick(plots: Field['plots'], plot: DailyGood, view: PlotView): Script {
    yield* view.harvest();
    const taken = () => {
      plots.markPicked(plot);
      if (this.destroyed) return;
      this.refrehView();
      Common5.playRecipe(effects.pick);
      sparkle(view.node);
      this.rejoice();
    };
    const opening = {
      owner: view.node,
      whenOver: () => (view.picking = undefined),
      whenMissed: () => this.refrehView(),
    };
    PrefabManage.open(GameType.GetAward, opening, (award) =>
      award.initView([{ goodId: plot.goodId, goodNum: 1 }], taken),
    );
  }
}

/** The button that replants for a video. */
export const replantButton = (caption: string, x: number, handler: () => void): Node =>
  videoButton('btnRefresh', caption, 'orange', handler, { x, y: BUTTONS_Y, width: 280 });
