import { DateUtils } from '../../../core/common5/date-utils';
import { ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import { GameBase, offerVideo, PrefabManage } from '../../../core/screens';
import { type Employer, Recruits } from '../../../rules';
import type { Candidate, RecruitSetting } from './setting';
import { RecruitView } from './view';

/** Hires staff for a business, one page for each video. Its three screens differ in a setting. */
export class Recruit extends GameBase {
  #setting!: RecruitSetting;
  #view!: RecruitView;
  #employer: Employer | undefined;
  /** The pages that showed somebody hired during this visit. */
  readonly #seenHired = new Set<number>();

  build(setting: RecruitSetting): this {
    this.#setting = setting;
    this.#view = new RecruitView(this.node, setting, {
      hire: (page) => this.onBtnZhaoMuADClick(page),
      turned: () => this.socrllPageEvent(),
    });
    return this;
  }

  override start(): void {
    this.schedule(this.socrllPageEvent, 1);
  }

  /** Shows the candidates of a business, one for each of its pages. */
  serve(employer: Employer, candidates: Candidate[]): void {
    this.#employer = employer;
    this.#seenHired.clear();
    this.#view.setPages(candidates);
    this.#drawFigures(employer);
    this.socrllPageEvent();
  }

  /** Redraws the buttons and the clock. */
  socrllPageEvent(): void {
    if (this.#employer === undefined) return;
    const { unLockTab, zhaoMuTime } = Recruits.of(this.#employer);
    const view = this.#view;
    const isHired = unLockTab.includes(view.page);
    if (isHired && this.#setting.oncePerVisit) this.#seenHired.add(view.page);
    view.pages.forEach((page, n) => {
      page.offer(!unLockTab.includes(n) && !this.#seenHired.has(n));
    });
    view.showTime(isHired ? `${DateUtils.formatTime_custom(zhaoMuTime)}后刷新` : '');
    view.showHires(unLockTab.length);
  }

  onBtnZhaoMuADClick(page: number): void {
    const employer = this.#employer;
    if (employer === undefined) return;
    const { tag, reportsVideos } = this.#setting;
    offerVideo({
      tag,
      whenOver: (outcome) => {
        if (!reportsVideos || outcome === 'failed') return;
        this.reportKey(() => ZaVuDurizo.ADReport(`招募${page}`, outcome === 'watched' ? 1 : 0));
      },
      reward: () => {
        PrefabManage.showTextTips(`收益已提升至${Recruits.hire(employer, page)}倍`);
        if (this.destroyed) return;
        this.#drawFigures(employer);
        this.#view.pages[page]?.celebrate();
        this.socrllPageEvent();
      },
    });
  }

  #drawFigures(employer: Employer): void {
    const { unLockTab } = Recruits.of(employer);
    this.#view.pages.forEach((page, n) => {
      page.reveal(unLockTab.includes(n) || this.#seenHired.has(n));
    });
  }
}
