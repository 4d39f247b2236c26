/*
 * Runs the level as scripts: begin opens the cellar, and once its clues are found the tool bar
 * offers three tools. The knife leads on to the store, where the choice ends in an explosion and
 * tapping the bomb wins; the hammer and the lighter lose at once. One countdown runs through both
 * rooms from update, and a result, once there, stops the clock and keeps the scripts from offering
 * more.
 */
import type { Script } from '../../../../engine';
import { type ClueAct, ClueLevel, type Line, level, type Reactions } from '../shared';
import { cellar } from './cellar';
import { Countdown } from './countdown';
import { BLOWN_UP, CHOICE, DEFUSED, IN_THE_CELLAR, IN_THE_STORE } from './lines';
import { sounds } from './sounds';
import { store } from './store';
import { singedWedding, wedding } from './wedding';

/** 极限逃生: three minutes to get out of the ropes, and his bride off a bomb. */
class JiXianTaoSheng extends ClueLevel {
  /**
   * Must stay above the two rooms: fields are initialised in order, and both rooms hang a display
   * of this one clock on their walls.
   */
  readonly #countdown = new Countdown();
  readonly #cellar = cellar(this, this.#countdown);
  readonly #store = store(this, this.#countdown);
  readonly layers: ClueAct[] = [this.#cellar.act, this.#store.act];
  override music = 'sound/关卡背景，需要在关卡里循环播放';
  override closesLogOnTap = false;
  override choiceY = -644;

  override reactions: Reactions<this> = {
    *刀() {
      this.voice('小刀割绳子');
      this.run(this.#cellar.cutRope());
      yield* this.nextLayer();
      // The time may have run out on the way.
      if (this.result) return;
      yield* this.#lookAround(IN_THE_STORE.opening, () => {
        // The callback takes no button, so neither answer is told apart from the other.
        this.choose(CHOICE, () => this.#explode());
        this.#store.offerBomb();
      });
    },
    *铁锤() {
      yield* this.#backfire(this.#cellar.swingHammer(), 0.5);
    },
    *打火机() {
      this.voice('打火机');
      yield* this.#backfire(this.#cellar.lightUp(), 1);
    },
    *拆除炸弹() {
      this.decide('won');
      this.withdrawChoice();
      this.run(this.#store.cutWire());
      yield* this.curtain(DEFUSED, wedding());
      this.win(4);
    },
  };

  override *begin(): Script {
    yield* this.#lookAround(IN_THE_CELLAR.opening, this.#cellar.offerTools);
  }

  override update(seconds: number): void {
    if (this.result) return;
    this.#countdown.pass(seconds);
    if (this.#countdown.timer <= 0) this.lose();
  }

  /** Offers the ways out when the last clue's line is over, unless the time is up by then. */
  *#lookAround(opening: Line, offerWaysOut: () => void): Script {
    yield* this.openLayer();
    this.say(opening);
    yield this.act.findClues();
    yield this.holdSeconds;
    if (this.result) return;
    this.hideStrip();
    offerWaysOut();
  }

  /**
   * The loss is declared before the mishap plays, and the scream is timed to it: the hammer comes
   * down after 0.25 + 0.25 = 0.5 seconds, and the lighter's fires start at 0.7, shortly before the
   * scream at 1.
   */
  *#backfire(mishap: Script, secondsToScream: number): Script {
    this.lose(3);
    this.run(mishap);
    yield secondsToScream;
    this.voice('打火机,锤子惨叫');
  }

  *#explode(): Script {
    this.decide('lost');
    this.voice('炸弹爆炸');
    this.run(this.#store.explode());
    yield 2;
    yield* this.curtain(BLOWN_UP, singedWedding());
    this.lose(3);
  }
}

export default level({ script: JiXianTaoSheng, sounds });
