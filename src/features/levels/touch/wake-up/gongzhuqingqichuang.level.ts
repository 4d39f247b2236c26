/*
 * Runs the level in which two sleeping room-mates are pestered until both are up. A tap, swipe or
 * drop on a named node in the scene starts the reaction with that name; some reactions only
 * uncover things, the others play a numbered step. A step goes through rouse for the upper bunk
 * and mostly through disturbed for the lower one, and both end in step, which shows the face, line
 * and hint with that number. The two counters decide when a girl stays up, and isAction holds back
 * taps and drags in the meantime.
 */
import { type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { hintList, level, type Reactions, TouchLevel } from '../shared';
import { wrongDay } from './ending';
import { HINTS, LINES } from './lines';
import { LowerBunk } from './lower-bunk';
import { dormitory } from './scene';
import { sounds } from './sounds';
import { ATTACKS, type Attack, UpperBunk } from './upper-bunk';

const UPPER_STEPS = 7;
/**
 * Only the disturbances that may come in any order. The photo is the fifth step and stays out of
 * this count, because its drop area appears when these four are done.
 */
const LOWER_STEPS = 4;

/** Two room-mates won't get up: seven steps for the upper bunk, five for the lower. */
class GongZhuQingQiChuang extends TouchLevel {
  readonly scene = dormitory();
  readonly hints = hintList(HINTS);
  override title = '叫醒室友';
  override lines = LINES;
  override logY = -590;
  /**
   * Twelve, because a reaction that plays a line calls count once: seven through rouse and five in
   * the lower bunk.
   */
  override goal = LINES.length;
  override blocksAtEnd = false;

  /**
   * Fields are set in order of declaration, so scene has to stand above the two bunks that take
   * it.
   */
  readonly upper = new UpperBunk(this.scene);
  readonly lower = new LowerBunk(this.scene);
  shangPuFinishNum = 0;
  xiaPuFinishNum = 0;
  isClickKongTiao = false;

  override reactions: Reactions<this> = {
    // What has to be opened first
    *touchArea_zhenTou() {
      const { pillow, clock, drag, areas } = this.scene;
      this.isAction = true;
      this.sound('掀开');
      // It ends up hanging on the bedpost.
      yield tween(pillow).by(0.4, { x: -6, y: 100, angle: 38 }, 'backOut').play();
      // The clock can't be dragged until now, so it stays put while the pillow is on it.
      drag(clock, areas.hand);
      this.isAction = false;
    },
    touchArea_baoBao() {
      const { bag, openBag, spray } = this.scene;
      this.sound('掀开');
      hide(bag);
      show(openBag, spray);
    },
    touchArea_guiZi() {
      hide(this.scene.gleam);
      this.scene.cabinet.doors.open();
    },
    touchArea_xiaPuBeiZi() {
      const { areas, phone } = this.scene;
      this.lower.uncover();
      show(areas.feet, areas.body, phone);
    },
    床上手机() {
      show(this.scene.player);
    },

    // The upper bunk
    *空调node() {
      // The switch can be tapped again, and a second run would raise shangPuFinishNum twice for
      // one step.
      if (this.isClickKongTiao) return;
      this.isClickKongTiao = true;
      yield* this.rouse(0, ATTACKS.cold);
    },
    上铺盖上的被子: () => this.rouse(1, ATTACKS.quilt, 0.5),
    臭袜子: () => this.rouse(2, ATTACKS.sock),
    闹钟: () => this.rouse(3, ATTACKS.clock, 2),
    *水盆node({ x, y }) {
      const { pouring } = this.scene;
      // Over the place where it was let go.
      show(pouring.set({ x, y: y + 100 }));
      // The strike reads the position of pouring, so it has to be placed before this starts.
      yield* this.rouse(4, ATTACKS.water, 1, 1.5);
      hide(pouring);
    },
    防狼喷雾node: () => this.rouse(5, ATTACKS.pepper),
    手电筒1: () => this.rouse(6, ATTACKS.torch),

    // The lower bunk
    *丝袜() {
      this.count();
      this.disturbed(7);
      yield* this.lower.admireStockings(2.4);
    },
    *臭屁虫() {
      this.isAction = true;
      this.count();
      this.disturbed(8);
      yield* this.lower.choke(2);
      this.isAction = false;
    },
    *苍蝇node() {
      this.isAction = true;
      this.count();
      this.disturbed(9);
      this.sound('苍蝇');
      yield* this.lower.stampOnFly(2);
      this.isAction = false;
    },
    *音乐播放按钮() {
      this.isAction = true;
      hide(this.scene.player);
      this.voice('唢呐音效');
      this.count(2);
      // The music plays out first and the line follows, so here disturbed comes last; the other
      // disturbances speak at once.
      yield* this.lower.sufferMusic(2);
      this.isAction = false;
      this.disturbed(10);
    },
    *上铺相框() {
      this.isAction = true;
      this.count();
      this.step(11);
      yield* this.lower.runOff(2);
      this.isAction = false;
    },
  };

  /** While it is true, taps and drags are ignored. */
  set isAction(busy: boolean) {
    this.scene.free.active = !busy;
  }

  /** The princess sits up, complains and lies down again; the seventh time she stays up. */
  *rouse(step: number, attack: Attack, wakesAfter = 1, dozesAfter = 2): Script {
    this.isAction = true;
    this.voice(attack.sound);
    this.upper.attack(attack);
    yield this.count(wakesAfter);
    this.shangPuFinishNum++;
    this.upper.wake(attack);
    this.step(step);
    yield dozesAfter;
    // At the seventh step she must not lie down. The step has already set isAction to false, and a
    // lower-bunk reaction may have set it again since, so it is left alone here.
    if (this.shangPuFinishNum === UPPER_STEPS) return;
    this.upper.doze(attack);
    this.isAction = false;
  }

  disturbed(step: number): void {
    // The order doesn't matter: after fly, music and stockings, the bug makes four, and the photo
    // can then be dropped on her lap.
    if (++this.xiaPuFinishNum === LOWER_STEPS) {
      this.lower.wake();
      show(this.scene.areas.lap);
    }
    this.step(step);
  }

  step(step: number): void {
    const girl = step < UPPER_STEPS ? this.scene.princess : this.scene.fan;
    girl.mood(LINES[step]?.mood ?? 'neutral').speak(2);
    this.say(step);
    this.hint(step);
    // Relies on rouse raising the counter before it calls step; otherwise the seventh step would
    // not keep her up. Later lower-bunk steps pass here too, and stayUp ignores the repeats.
    if (this.shangPuFinishNum < UPPER_STEPS) return;
    this.upper.stayUp();
    this.isAction = false;
  }

  override *ending(): Script {
    // Not yielded, so the closing scene plays during these five seconds.
    this.win(5);
    yield* wrongDay(this.scene, this);
  }
}

export default level({ script: GongZhuQingQiChuang, sounds });
