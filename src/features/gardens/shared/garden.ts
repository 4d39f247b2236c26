import { GameType } from '../../../core/base/game-type';
import { Common5 } from '../../../core/common5';
import { GameBase } from '../../../core/screens/game-base';
import { PrefabManage } from '../../../core/screens/prefab-manage';
import { offerVideo } from '../../../core/screens/video-offer';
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
  /** From a tap on a plot until its popup covers the screen, nothing else is picked or replanted. */
  #isPicking = false;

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
        if (plot) view.show(plot);
      }
    }
  }

  caiZhaiBtnClick(field: Field, index: number): void {
    const goodId = field.plots.ripeGood(index);
    if (this.#isPicking || goodId === undefined) return;
    this.#isPicking = true;
    this.run(this.#pick(field, index, goodId));
  }

  refreshBtnClick(): void {
    if (this.#isPicking) return;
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

  *#pick({ plots, views }: Field, index: number, goodId: number): Script {
    const view = views[index] as PlotView;
    const planted = plots.today();
    yield* view.harvest();
    const taken = () => {
      // Late videos replant while the popup is open.
      if (plots.today() === planted) plots.markPicked(index);
      if (this.destroyed) return;
      this.refrehView();
      Common5.playRecipe(effects.pick);
      sparkle(view.node);
      this.rejoice();
    };
    const opening = {
      owner: this,
      whenOver: () => (this.#isPicking = false),
      whenMissed: () => this.refrehView(),
    };
    PrefabManage.open(GameType.GetAward, opening, (award) =>
      award.initView([{ goodId, goodNum: 1 }], taken),
    );
  }
}

/** The button that replants for a video. */
export const replantButton = (caption: string, x: number, handler: () => void): Node =>
  videoButton('btnRefresh', caption, 'orange', handler, { x, y: BUTTONS_Y, width: 280 });
