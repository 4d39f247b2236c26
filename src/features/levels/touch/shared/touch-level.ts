import { Ending, type Node, type Script, type Waitable } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import { Level } from '../../shared';

/** The frame of the touch puzzles: reactions count steps, and the last step wins. */
export abstract class TouchLevel extends Level {
  /** The number of steps that wins. A level without one is judged by its own reactions. */
  goal = Number.POSITIVE_INFINITY;
  /** The steps that have been counted. */
  curSchedule = 0;
  /** The steps that have been counted, and those whose line or animation still plays. */
  #moves = 0;
  /** What was done, and the number of each step where it was counted. */
  readonly #course: string[] = [];

  /** A reaction that no number follows has counted nothing. */
  override standing(): string {
    const goal = Number.isFinite(this.goal) ? ` of ${this.goal}` : '';
    return `(${this.#moves}${goal} steps: ${this.#course.join(' ')})`;
  }

  override react(node: Node): void {
    this.#course.push(node.name);
    super.react(node);
  }

  /**
   * Call it at the move. The step is counted `after` some seconds or a line, as in
   * `this.count(this.say(7))`; but the last move stops the countdown at once.
   */
  count(after: Waitable | number = 0): Waitable {
    this.#course.push(`(${++this.#moves})`);
    if (this.#moves === this.goal) this.decide('won');
    const counted = new Ending();
    this.run(this.#countAfter(after, counted));
    return counted.wait;
  }

  /** What plays once the last step is counted. It ends with `win`. */
  *ending(): Script {
    yield this.endSeconds;
    this.win(0);
  }

  /** Refuses a move: the item and its target are there again, for another try. */
  putBack(node: Node): void {
    show(node, node.checkNode);
  }

  *#countAfter(after: Waitable | number, counted: Ending): Script {
    if (after !== 0) yield after;
    this.curSchedule++;
    counted.reach();
    if (this.curSchedule === this.goal && this.result === 'won') yield* this.ending();
  }
}
