import { User } from '../../../core/save/user';
import { Common, HintKind } from '../../../kit/level';

/** What the player may read about a step. A hint of a numbered list is `Answer` or nothing. */
export enum Help {
  None,
  Tip,
  Answer,
}

/** The hints of one play of a level: which are open for good, and which it has earned itself. */
export class HintBook {
  /** The steps of a numbered list that were done in this play, in that order. */
  readonly finishSub: number[] = [];
  /** The flags of a level without a number, which end with the play. */
  readonly #unsaved: Help[] = [];

  constructor(private readonly level: number | undefined) {}

  get #tips(): readonly string[] {
    return Common.GameSubTipConfigs ?? [];
  }

  helpFor(step: number): Help {
    const flags =
      this.level === undefined ? this.#unsaved : User.getUnlockWordgameAnswer(this.level) || [];
    return flags[step] ?? Help.None;
  }

  /** What was bought or earned is never taken back. Returns whether the help is new. */
  unlock(step: number, help: Help): boolean {
    if (help <= this.helpFor(step)) return false;
    if (this.level === undefined) this.#unsaved[step] = help;
    else User.unlockWordgameAnswer(this.level, step, help);
    return true;
  }

  earn(step: number): void {
    if (!this.#tips[step]) console.error(new Error(`There is no hint ${step}`));
    this.unlock(step, Help.Answer);
    this.finishSub.push(step);
  }

  /** The first hint of a numbered list that can't be read yet, or -1. */
  firstLocked(tips = this.#tips): number {
    return tips.findIndex((_, step) => this.helpFor(step) !== Help.Answer);
  }

  /** The first hint of a numbered list that wasn't done in this play, or else the last. */
  featured(): number {
    const step = this.#tips.findIndex((_, step) => !this.finishSub.includes(step));
    return step < 0 ? this.#tips.length - 1 : step;
  }

  /**
   * Orders what a hint video brings during that step. Call the answer when it was watched, also if
   * another level is running by then: it returns the step whose hint it has opened, or nothing if there
   * was none left to open.
   */
  order(step = this.current()): () => number | undefined {
    const [{ Type }, tips] = [Common, this.#tips];
    return () => {
      const bought = Type === HintKind.List ? this.firstLocked(tips) : step;
      const isWhole = Type === HintKind.List || Type === HintKind.Rule;
      const isNew = bought >= 0 && this.unlock(bought, isWhole ? Help.Answer : Help.Tip);
      return isNew ? bought : undefined;
    };
  }

  /** The step that the player needs help with. */
  current(): number {
    return Common.Type === HintKind.List ? this.featured() : Common.subLevel;
  }

  /** What the hint button offers now. With `None` it offers a video. */
  offer(): Help {
    if (Common.Type !== HintKind.List) return this.helpFor(Common.subLevel);
    const isNews = (step: number) =>
      this.helpFor(step) === Help.Answer && !this.finishSub.includes(step);
    return this.firstLocked() < 0 || this.#tips.some((_, step) => isNews(step))
      ? Help.Tip
      : Help.None;
  }
}
