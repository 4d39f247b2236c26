import { Common5 } from '../../../core/common5';
import { GameBase, screen } from '../../../core/screens';
import { Node, type Script } from '../../../engine';
import { effects, music, soundBank } from '../../../sound';
import { placeScreen } from '../../../ui/place-screen';
import { Field } from './field';
import { resultPanel } from './result-panel';
import { Duel, finishBattleTask } from './rules';
import { beat } from './sounds';
import { type BattleRow, battleRow } from './table';

const BUNDLE = 'XiaoYanZhanChang';
/** A beat of the drum hurries the exchanges that begin within so many seconds. */
const FAST_SECONDS = 1;
/** The generals clash, and their blows are felt, so long after an exchange has begun. In seconds. */
const CLASH_AT = 0.1;
const BLOW_AT = 1 / 3;
/** The speed of the movements, and the factor of the waits. */
const PACES = { slow: { speed: 1, wait: 1 }, fast: { speed: 3, wait: 0.33 } };

/** The generals fight by themselves; the player beats the drum. */
class XiaoYanZhanChang extends GameBase {
  readonly stage = new Node('mainNode');
  isJiaSu = false;
  isStartGame = false;
  #row!: BattleRow;
  #duel!: Duel;
  #field!: Field;

  initView(gameId: number): void {
    this.#row = battleRow(gameId);
    this.#duel = new Duel(this.#row);
    this.#field = new Field(gameId, this.#duel, () => this.onBtnJiGu());
    this.stage.addChild(this.#field.set);
  }

  override start(): void {
    // Opened from the address bar, it has not been told its battle.
    if (!this.#field) this.initView(0);
    Common5.playMusicCustom(BUNDLE, 'sound/硝烟战场背景');
  }

  override onDestroy(): void {
    super.onDestroy();
    Common5.playMusic('sound/背景音');
  }

  onBtnJiGu(): void {
    Common5.playEffectCustom(BUNDLE, 'sound/鼓声');
    this.#field.drum.beat();
    this.isJiaSu = true;
    this.scheduleOnce(this.#slowDown, FAST_SECONDS);
    if (this.isStartGame) return;
    this.isStartGame = true;
    this.run(this.#fight());
  }

  onBtnClose(): void {
    this.node.destroy();
  }

  showResult(isWon: boolean): void {
    const { successStr, failStr } = this.#row;
    finishBattleTask();
    this.#field.showEnd(isWon);
    Common5.playRecipe(isWon ? effects.success : effects.failure);
    this.stage.addChild(resultPanel(isWon, isWon ? successStr : failStr, () => this.onBtnClose()));
  }

  *#fight(): Script {
    const [duel, field] = [this.#duel, this.#field];
    for (;;) {
      const { speed, wait } = this.isJiaSu ? PACES.fast : PACES.slow;
      field.playAction(speed);
      yield CLASH_AT * wait;
      field.clash(speed);
      yield (BLOW_AT - CLASH_AT) * wait;
      const beaten = duel.exchange();
      field.showBlows(beaten);
      yield wait;
      if (beaten?.changePerson()) field.bringForward(beaten);
      else if (beaten) return this.showResult(beaten === duel.shang);
    }
  }

  #slowDown(): void {
    this.isJiaSu = false;
  }
}

function build(): Node {
  const root = placeScreen('xiaoYanZhanChang');
  root.addChild(root.add(XiaoYanZhanChang).stage.set({ order: -1 }));
  return root;
}

const sounds = soundBank({ 硝烟战场背景: music('battle'), 鼓声: beat });

export default screen({ build, script: XiaoYanZhanChang, sounds });
