import { Common5 } from '../../../core/common5';
import { kpd_Event } from '../../../core/events/event-enum';
import { EventMgr } from '../../../core/events/event-mgr';
import { after, Blocker, Ending, Node, type Script, type Waitable } from '../../../engine';
import { Common, DaDianScript, WordGameBaseComptent } from '../../../kit/level';
import type { logPrefabScript } from '../../../kit/log-bubble';
import type { Speaker } from '../../../ui/speech-bubble';
import { Game } from '../shell/game';
import type { Hints } from './hints';
import { type Line, NARRATOR } from './lines';
import { logPanel } from './log-panel';
import { lookUp, lookUpSpeakers } from './look-up';
import { Bubbles } from './speech';

/** What a reaction returns: a script, or nothing if it is done at once. */
// biome-ignore lint/suspicious/noConfusingVoidType: a function without a return answers void
export type Act = Script | void;

/** What happens when a node of that name was dropped, tapped or swiped. `this` is the level. */
export type Reactions<Own> = Record<string, (node: Node) => Act> & ThisType<Own>;

export type Result = 'won' | 'lost';

/** What differs for one line from the level's usual way. */
export interface Saying {
  by?: Speaker;
  seconds?: number;
}

const GESTURES = [
  kpd_Event.NormalTouchMoveCheck,
  kpd_Event.NormalTouchEndCheck,
  kpd_Event.DirectTouchMoveCheck,
] as const;

/** The base of all levels. A level, or a frame for many, overrides the fields that differ. */
export abstract class Level extends WordGameBaseComptent {
  /** Its `root` fills the window; the rest are the nodes that the reactions need. */
  abstract readonly scene: { root: Node };
  abstract readonly hints: Hints;
  reactions: Reactions<this> = {};
  /** Takes the place of the record's title. */
  title: string | undefined;
  /** The name of the level's own music. Without one the shell's plays; with '' none. */
  music: string | undefined;

  /** The lines that `say` knows by their numbers. */
  lines: readonly Line[] = [];
  /** Who speaks, by the numbers in the lines. May change during the play. */
  speakers: readonly Speaker[] = [];
  /** The number of the line that is spoken first, while touches are blocked. */
  opening: number | undefined;
  /** How long a line without a time of its own is held. */
  holdSeconds = 3;
  /** In which a bubble shrinks when its time is up; without them it is gone at once. */
  shrinkSeconds = 0;
  /** Whether the wait for a line lasts until its bubble is gone. The speaker's next line then drops the wait. */
  waitsForBubble = false;
  /** Where the bubbles lie if not above the scene: on a map, with which they pan. */
  bubbleParent: Node | undefined;
  /** The middle of the log panel. */
  logY = -560;

  /** From `win` or `lose` until the result opens. */
  endSeconds = 0;
  /** Whether the scene takes no more touches once the level is decided. */
  blocksAtEnd = true;
  /** Whether the first entry is reported. That is saved, so it takes a level with a number. */
  reportsEntry = true;
  /** Whether the time spent in the level is reported. */
  reportsStay = true;

  // Taken at once: when the level ends, another may be selected.
  readonly shell = Game.ins;
  readonly record = this.shell.play.record;
  /** The bundle with the level's sounds, and with the pictures that the kit asks for by a path. */
  readonly bundle = this.shell.play.name;
  log!: logPrefabScript;

  readonly #bubbles = new Bubbles();
  readonly #inputBlock = new Node('inputBlock').set({ active: false }).with(Blocker);
  #blocks = 0;
  #result: Result | undefined;
  #hasEnded = false;

  /** Runs at the start, after the opening line if there is one. */
  begin?(): Act;
  /** With this, the fail screen offers a video to go on: take the scene back to the failed step. */
  revive?(): Act;

  override onLoad(): void {
    const { kind, tips, answers, picture } = this.hints;
    Common.Type = kind;
    Common.subLevel = 0;
    Common.GameSubTipConfigs = tips;
    Common.GameSubAnswerConfigs = answers ?? null;
    Common.answerPicture = picture ?? null;
    if (this.title !== undefined) this.shell.setGameTitle(this.title);
    this.log = logPanel(this.logY);
    this.node.addChildren(this.scene.root, this.#bubbles.node, this.log.node, this.#inputBlock);
    for (const gesture of GESTURES) {
      EventMgr.onEvent_custom(gesture, ({ targetNode }) => this.react(targetNode), this);
    }
    EventMgr.onEvent_custom(kpd_Event.WordGameRevive, this.#revived, this);
    this.shell.playMusic = () => this.#playMusic();
  }

  override start(): void {
    super.start();
    lookUp(Object.keys(this.reactions), this.reacting, `${this.bundle} reacts to`);
    lookUpSpeakers(this.lines, this.speakers, this.bundle);
    if (this.reportsEntry && this.shell.play.number !== undefined) DaDianScript.userEnterDaDian();
    this.#playMusic();
    this.run(this.#open());
  }

  /** Where the nodes of the reactions are: on the stage, unless the level keeps some for later. */
  protected get reacting(): readonly Node[] {
    return [this.node];
  }

  override onDestroy(): void {
    if (this.reportsStay) super.onDestroy();
  }

  /** Runs the reaction of the node's name, if there is one. Override it to put a guard in front. */
  react(node: Node): void {
    if (Object.keys(this.reactions).includes(node.name)) {
      this.#perform(this.reactions[node.name]?.call(this, node));
    }
  }

  /**
   * Speaks a line in its speaker's bubble or the log panel. Its voice cuts off all sounds. The answer ends
   * after the line's time, also if a later line has taken its place.
   */
  say(which: number | Line, { by, seconds }: Saying = {}): Waitable {
    const line = typeof which === 'number' ? this.lines[which] : which;
    if (!line) throw new Error(`"${this.bundle}" has no line ${which}`);
    const hold = seconds ?? (line.delayTime || this.holdSeconds);
    if (line.effectUrl) Common5.playEffectCustom(this.bundle, line.effectUrl);
    if (!by && line.qiPaoPos === NARRATOR) {
      this.log.setDailogShow(line.str, hold);
      return this.#wait(hold);
    }
    const speaker = by ?? this.speakers[line.qiPaoPos];
    if (!speaker) throw new Error(`"${this.bundle}" has no speaker ${line.qiPaoPos}`);
    const { node } = this.#bubbles;
    if (this.bubbleParent && node.parent !== this.bubbleParent) this.bubbleParent.addChild(node);
    const gone = new Ending();
    this.#bubbles.show(speaker, line, hold, this.shrinkSeconds, () => gone.reach());
    return this.waitsForBubble ? gone.wait : this.#wait(hold);
  }

  /** Hides all bubbles, but for that of one speaker, and the log panel. */
  hush(spared?: Speaker): void {
    this.#bubbles.hide(spared);
    this.log.duihuaNode.active = false;
  }

  /** Plays a sound of the level in place of all that are playing, such as a line that has begun earlier. */
  voice(name: string): void {
    Common5.playEffectCustom(this.bundle, `sound/${name}`);
  }

  /** Plays a sound of the level, or a common one, beside those that are playing. */
  sound(name: string): void {
    if (Common5.isMute || Common5.isNoEffect) return;
    Common5.getSoundFromBundle_custom(this.bundle, name);
  }

  /**
   * Goes on with another music of the level, which also returns after a pause or a revive. While time is
   * up, it waits for the player to go on.
   */
  changeMusic(music: string): void {
    this.music = music;
    if (!this.shell.isHalted) this.#playMusic();
  }

  /** Earns an entry of the numbered list of hints. */
  hint(step: number): void {
    this.shell.tipUnlock(step);
  }

  /** Turns tip and answer to a step; past the last one they stay there. */
  showStep(step: number): void {
    Common.subLevel = Math.min(step, this.hints.tips.length - 1);
    this.shell.updateTishiBtn();
  }

  /** Keeps touches from the scene until a matching `unblock`. The shell's buttons still work. */
  block(): void {
    this.#blocks++;
    this.#refreshBlocker();
  }

  unblock(): void {
    this.#blocks = Math.max(this.#blocks - 1, 0);
    this.#refreshBlocker();
  }

  /** Blocks touches for as long as something lasts: `yield this.blocking(girl.play(sweep))`. */
  blocking(what: Waitable | number): Waitable {
    const over = new Ending();
    this.block();
    (typeof what === 'number' ? this.#wait(what) : what)(() => {
      this.unblock();
      over.reach();
    });
    return over.wait;
  }

  /** Undefined until the level is decided. */
  get result(): Result | undefined {
    return this.#result;
  }

  /**
   * Call it at the deciding move, before the ending plays: the countdown stops. The first decision
   * stands; returns whether this was it.
   */
  decide(result: Result): boolean {
    if (this.#result) return false;
    this.#result = result;
    this.shell.decide();
    this.#refreshBlocker();
    return true;
  }

  /** Decides, if that is still open, and has the success screen follow. Nothing in a lost level. */
  win(seconds = this.endSeconds): void {
    this.#end('won', seconds, () => this.shell.showSuccess());
  }

  lose(seconds = this.endSeconds, mayRevive = this.revive !== undefined): void {
    const { shell } = this;
    this.#end('lost', seconds, () => (mayRevive ? shell.showFailFuHuo() : shell.showFail()));
  }

  #end(result: Result, seconds: number, show: () => void): void {
    this.decide(result);
    if (this.#result !== result || this.#hasEnded) return;
    this.#hasEnded = true;
    if (seconds > 0) after(seconds, show, this);
    else show();
  }

  *#open(): Script {
    if (this.opening !== undefined) yield this.blocking(this.say(this.opening));
    this.#perform(this.begin?.());
  }

  #revived(): void {
    this.#result = undefined;
    this.#hasEnded = false;
    this.#blocks = 0;
    this.#refreshBlocker();
    this.#playMusic();
    this.#perform(this.revive?.());
  }

  #playMusic(): void {
    if (this.music === undefined) Common5.playMusic('bg');
    else if (this.music) Common5.playMusicCustom(this.bundle, this.music);
  }

  #refreshBlocker(): void {
    this.#inputBlock.active = this.#blocks > 0 || (this.blocksAtEnd && !!this.#result);
  }

  #perform(script: Act): void {
    if (script) this.run(script);
  }

  #wait(seconds: number): Waitable {
    const over = new Ending();
    after(seconds, () => over.reach(), this);
    return over.wait;
  }
}
