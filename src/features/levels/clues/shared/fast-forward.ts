import { Component, Fasten, type Node, stage } from '../../../../engine';
import { group } from '../../../../ui/build';
import { beckoning } from '../../../../ui/buttons';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { Game } from '../../shell/game';
import { captioned, ROUND } from '../../shell/parts';
import art from '../../shell/pictures';

/** How many times as fast the story runs. */
const SPEED = 6;
/** From one head or clue to the next, in seconds of the story. */
const SOLVING_SECONDS = 1;

/** The button's place, in units from the window's edges: the log panel is read. */
const BELOW_LOG = { right: 18, top: 266 };

/**
 * Spares a player who has lost from solving everything again: a button winds the story on to the step
 * at which he failed. A step is a layer, a choice, or whatever else waits for him.
 */
export class FastForward extends Component {
  /** Does the next thing that the story waits for. */
  solve!: () => void;
  readonly #lessons = Game.ins.play.lessons;
  /** The step at which the furthest of the earlier tries ended. */
  readonly #goal = this.#lessons.steps;
  #step = 0;
  #answer: string | undefined;
  #isOn = false;
  #waitsForPlayer = false;
  #isOver = false;
  #button: Node | undefined;

  override onLoad(): void {
    if (this.#goal < 2) return;
    const button = captioned('快进', art.windOn, '快进', () => this.#toggle());
    this.#button = group('windOn', ROUND, [beckoning(button.set({ scale: 1.2 }))])
      .with(Fasten, BELOW_LOG)
      .with(AboveBubbles);
    this.node.addChild(this.#button);
  }

  override onDestroy(): void {
    stage.hurry(this.node, 1);
  }

  /** The next step begins. Some of them only the player can take. */
  begin(waitsForPlayer = false): void {
    if (this.#isOver) return;
    this.#step++;
    this.#lessons.steps = Math.max(this.#lessons.steps, this.#step);
    this.#waitsForPlayer = waitsForPlayer;
    this.#answer = undefined;
    this.#refresh();
  }

  answered(index: number): void {
    this.#answer = this.#nameOf(index);
    this.#waitsForPlayer = false;
    this.#refresh();
  }

  /** Whether that answer to the current choice has lost before. */
  isWrong(index: number): boolean {
    return this.#lessons.wrongAnswers.has(this.#nameOf(index));
  }

  /** The level is decided. */
  end(isLost: boolean): void {
    if (isLost && this.#answer) this.#lessons.wrongAnswers.add(this.#answer);
    this.#isOver = true;
    this.#refresh();
  }

  #nameOf(index: number): string {
    return `${this.#step}/${index}`;
  }

  #toggle(): void {
    this.#isOn = !this.#isOn;
    this.#refresh();
  }

  #refresh(): void {
    const isKnown = this.#step < this.#goal && !this.#isOver;
    const isRunning = this.#isOn && isKnown && !this.#waitsForPlayer;
    this.#button?.set({ active: isKnown && !this.#waitsForPlayer });
    stage.hurry(this.node, isRunning ? SPEED : 1);
    if (isRunning) this.schedule(this.solve, SOLVING_SECONDS);
    else this.unschedule(this.solve);
  }
}
