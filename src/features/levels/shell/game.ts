import { GameType } from '../../../core/base/game-type';
import { layer } from '../../../core/base/layers';
import { Common5 } from '../../../core/common5';
import { kpd_Event } from '../../../core/events/event-enum';
import { EventMgr } from '../../../core/events/event-mgr';
import { TTAPI } from '../../../core/platform/tt-api';
import { PrefabManage } from '../../../core/screens/prefab-manage';
import type { ScriptOf } from '../../../core/screens/screen';
import { after, Component, type Label, Node, stage } from '../../../engine';
import { Common } from '../../../kit/level';
import { LEVEL_ORDER, LevelProgress, levelName, recordOf } from '../../../rules';
import { askedName, preloadLevel } from './catalogue';
import type { Countdown } from './countdown';
import { Help, HintBook } from './hint-book';
import type { Play } from './play';
import { rulePanel } from './rule-panel';
import { running } from './running';
import { startLevel } from './start';
import { offerLevelVideo } from './videos';

const SILENCE_SECONDS = 0.1;
/** After a level, unless another one has begun by then. */
const resumeTownMusic = () => after(SILENCE_SECONDS, () => Game.running || Common5.playMusic('bg'));

/**
 * The shell around one play of a level: title, countdown, hints, and the result. Its popups are its
 * children, and go with it.
 */
export class Game extends Component {
  /** Holds the level. */
  prefabNode!: Node;
  titleLabel!: Label;
  titleBar!: Node;
  countdown!: Countdown;
  guizeBtnNode!: Node;
  /** The hint button has a face for each help. */
  hintFaces!: Record<Help, Node>;
  /** The level's own. It stops when the time is up, until the play goes on. */
  playMusic = () => {};

  play!: Play;
  hints!: HintBook;
  /** The deciding move was made. Its ending may still play. */
  #isDecided = false;
  /** The first success or failure stands, until a revive. */
  #hasResult = false;
  /** One popup at a time: it owns its load, and is closed by the next. */
  #popup: Node | undefined;
  /** Holds 时间到, from the end of the time until the player has chosen. */
  #timeOut: Node | undefined;
  #rules = '';

  static get running(): Game | undefined {
    return running.shell;
  }

  /** The running shell, for its level and its popups. */
  static get ins(): Game {
    return running.shell as Game;
  }

  get isDecided(): boolean {
    return this.#isDecided;
  }

  /** Whether the level is over, also because the player gave up when the time had run out. */
  get hasResult(): boolean {
    return this.#hasResult;
  }

  /** Whether a result, or the end of the time, has put an end to the play and its music. */
  get isHalted(): boolean {
    return this.#hasResult || this.#timeOut?.destroyed === false;
  }

  override onDestroy(): void {
    if (running.shell === this) running.shell = undefined;
    stage.resume(this.prefabNode);
  }

  override onLoad(): void {
    running.shell = this;
    this.countdown.whenOut = () => this.timeOut();
    const on = EventMgr.onEvent_custom;
    on(kpd_Event.tooltipClose, this.updateTishiBtn, this);
    on(kpd_Event.startTimeTick, this.resetTime, this);
    on(kpd_Event.stopTimeTick, this.stopTime, this);
    on(kpd_Event.game_continue, () => this.countdown.fill(this.play.record.timeInit), this);
    on(kpd_Event.WordGameRevive, this.#revive, this);
  }

  /** A shell that was opened without a level, from the address bar, fetches one. */
  override start(): void {
    if (this.play) return;
    const asked = Common5.askedLevel;
    this.node.active = false;
    startLevel(asked ? askedName(asked.level, asked.version) : (LEVEL_ORDER[0] as number));
  }

  /** Begins the play. */
  reset(play: Play): void {
    const { name, number, record, definition } = play;
    this.play = play;
    this.hints = new HintBook(number);
    TTAPI.startRecord_custom();
    Common.SpeTip = '';
    this.setGameTitle(record.gameTitle);
    this.guizeBtnNode.active = record.gameType === 'guize';
    this.countdown.node.active = record.isNeedTime;
    if (record.isNeedTime) this.countdown.fill(record.timeInit);
    this.resetTime();
    this.prefabNode.addChild(new Node(name).with(definition.script));
    this.updateTishiBtn();
    if (record.isTer) this.#show(GameType.WZ_TerrTip);
    this.#preload();
  }

  /** An empty text hides the title bar. */
  setGameTitle(text: string): void {
    this.setTitle(text);
    this.titleBar.active = text !== '';
  }

  setTitle(text: string): void {
    this.titleLabel.text = text;
  }

  /** What the rule button shows. */
  setGuizeText(text: string): void {
    this.#rules = text;
  }

  showGui(): void {
    EventMgr.emitEvent_custom(kpd_Event.openGuizeLayerEvent);
    if (!this.#rules || this.#hasResult) return;
    this.#newPopup().addChild(rulePanel(this.#rules, () => this.closeGuize()));
  }

  closeGuize(): void {
    this.#popup?.find('guizeNode')?.destroy();
  }

  /** For a level that needs the room under the title. */
  setTimeScale(scale: number): void {
    this.countdown.shrink(scale);
  }

  /** Ignored: the countdown has one place in all levels. */
  setTimePos(_x: number, _y: number): void {}

  /** Ignored: only videos change the time that is left. */
  addTick(_seconds: number): void {}

  stopTime(): void {
    this.countdown.stop();
  }

  /** Call it at the deciding move. A thing may have been in the player's hand as the time ran out. */
  decide(): void {
    this.#isDecided = true;
    this.stopTime();
    this.countdown.addtimeBtn.active = false;
    this.closeTimeOut();
  }

  /** Lets the countdown run, if the level has one. */
  resetTime(): void {
    if (this.play.record.isNeedTime && !this.#isDecided) this.countdown.resume();
  }

  /** A full countdown, for whoever has run out of time. Returns false when the level is over. */
  goOn(): boolean {
    if (this.destroyed || this.#isDecided) return false;
    EventMgr.emitEvent_custom(kpd_Event.game_continue);
    return true;
  }

  addtimeClick(): void {
    const { record } = this.play;
    offerLevelVideo(record, '加时', {
      tag: `${record.title2}-AD-加时`,
      button: '加时',
      reward: (keep) => {
        if (this.destroyed || this.#isDecided || this.isHalted) return keep();
        this.countdown.add(record.timeVideoAdd);
        EventMgr.emitEvent_custom(kpd_Event.addTimeSucc);
      },
    });
  }

  /** A step of a numbered list was done. */
  tipUnlock(step: number): void {
    this.hints.earn(step);
    this.updateTishiBtn();
  }

  updateTishiBtn(): void {
    const offered = this.hintFaces[this.hints.offer()] ?? this.hintFaces[Help.None];
    for (const face of Object.values(this.hintFaces)) face.active = face === offered;
  }

  tipAd(): void {
    const { record } = this.play;
    const asked = this.hints.order();
    offerLevelVideo(record, '提示', {
      tag: `${record.title2}-AD-提示`,
      button: '提示',
      reward: (keep) => {
        // After a late video he may need help with another step, or be in another level.
        const bought = (this.destroyed ? asked : this.hints.order())();
        if (bought === undefined) return keep();
        if (this.destroyed) return;
        this.updateTishiBtn();
        this.showTipAnswer(bought);
      },
    });
  }

  showTipAnswer(step = this.hints.current()): void {
    if (!this.isHalted) this.#show(GameType.WZ_tipPrefab, (panel) => panel.initView(step));
  }

  showSuccess(): void {
    if (!this.#takeResult()) return;
    const { number, record } = this.play;
    Common5.ReportDY('inLevel', `${record.title2}-成功通关`);
    const gain = number === undefined ? { iq: 0, gold: 0 } : LevelProgress.win(number);
    const next = this.chooseNext();
    this.#show(GameType.WZ_GameSuccessView, (view) => view.initView(gain, next));
  }

  showFail(): void {
    if (this.#takeResult()) this.#show(GameType.WZ_GameFailView);
  }

  /** Fails, and offers a video to go on from the step that failed. */
  showFailFuHuo(): void {
    if (this.#takeResult()) this.#show(GameType.WZ_GameFailView, (view) => view.setFuhuoActive());
  }

  /** This isn't a result yet: the player can go on, with or without buying more time. */
  timeOut(): void {
    EventMgr.emitEvent_custom(kpd_Event.finish_game);
    const parent = this.#newPopup();
    this.#timeOut = parent;
    // What the player opens before it has loaded doesn't take its place.
    this.#popup = undefined;
    PrefabManage.open(GameType.WZ_GameFailTimeOutView, { parent, mustCome: true });
  }

  closeTimeOut(): void {
    this.#timeOut?.destroy();
  }

  /** Unlocks the level to play after this one, and returns it. */
  chooseNext(): number | undefined {
    const { number } = this.play;
    const next = number === undefined ? undefined : LevelProgress.chooseNext(number);
    EventMgr.emitEvent_custom(kpd_Event.updateLevel);
    return next;
  }

  clickBack(): void {
    if (!this.#hasResult) this.#show(GameType.WZ_ExitTip);
  }

  onRestartCallFunc(): void {
    startLevel(this.play.name);
  }

  /** Back to the list. */
  exitGame(): void {
    if (this.destroyed) return;
    this.clearLastGameNode();
    Common5.selectGameNum = -1;
    Common5.selectGameInfo = null;
    Common5.stopMusic();
    resumeTownMusic();
    // A level from the address bar has no list beneath it.
    if (!layer('prefabLayer')?.children.length) PrefabManage.open(GameType.WZ_firstLevelSelectView);
  }

  clearLastGameNode(): void {
    this.node.destroy();
  }

  #takeResult(): boolean {
    if (this.#hasResult) return false;
    this.#hasResult = true;
    this.decide();
    EventMgr.emitEvent_custom(kpd_Event.finish_game);
    return true;
  }

  #revive(): void {
    this.#isDecided = this.#hasResult = false;
    this.countdown.addtimeBtn.active = true;
    this.resetTime();
  }

  #show<Type extends GameType>(type: Type, whenOpen?: (view: ScriptOf<Type>) => void): void {
    const parent = this.#newPopup();
    // A result without its screen would leave the player in a level that has ended.
    const whenMissed = () => this.#hasResult && this.exitGame();
    PrefabManage.open(type, { parent, whenMissed }, whenOpen);
  }

  #newPopup(): Node {
    this.#popup?.destroy();
    this.#popup = this.node.addChild(new Node('popup'));
    return this.#popup;
  }

  #preload(): void {
    for (const type of [GameType.WZ_GameSuccessView, GameType.WZ_GameFailView]) {
      PrefabManage.preloadPrefabByType(type);
    }
    const next = LevelProgress.after(this.play.number ?? -1);
    if (next !== undefined) preloadLevel(levelName(recordOf(next)));
  }
}
