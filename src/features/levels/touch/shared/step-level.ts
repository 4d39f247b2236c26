import type { Node } from '../../../../engine';
import { type Hints, hintList, type Line, line } from '../../shared';
import { lookUp } from '../../shared/look-up';
import type { ProgressBar } from '../../shared/progress-bar';
import { TouchLevel } from './touch-level';

export interface Step {
  hint: string;
  line: Line;
}

/** `says` are the arguments of `line`. */
export const step = (hint: string, ...says: Parameters<typeof line>): Step => ({
  hint,
  line: line(...says),
});

/** By the names of their nodes, in the order of the hints. */
export type Steps = Readonly<Record<string, Step>>;

export const hintsOf = (steps: Steps): Hints =>
  hintList(Object.values(steps).map(({ hint }) => hint));

export const linesOf = (steps: Steps): Line[] => Object.values(steps).map(({ line }) => line);

/**
 * A level of equal steps: each earns its hint at once, speaks its line, and is counted after it.
 * The reactions only change the picture.
 */
export abstract class StepLevel extends TouchLevel {
  abstract readonly steps: Steps;
  override music = '';
  /** Set it to have a bar under the countdown. */
  progressBar: ProgressBar | undefined;

  /** Runs when a step has been counted. */
  counted?(): void;

  override onLoad(): void {
    this.goal = Object.keys(this.steps).length;
    super.onLoad();
    lookUp(Object.keys(this.steps), [this.scene.root], `${this.bundle} has a step`);
    if (this.progressBar) this.node.addChild(this.progressBar.node);
  }

  override react(node: Node): void {
    const index = Object.keys(this.steps).indexOf(node.name);
    const step = Object.values(this.steps)[index];
    if (step) {
      this.hint(index);
      this.count(this.say(step.line))(() => {
        this.progressBar?.show(this.curSchedule, this.goal);
        this.counted?.();
      });
    }
    super.react(node);
  }
}
