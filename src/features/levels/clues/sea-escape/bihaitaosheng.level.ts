import { Common5 } from '../../../../core/common5';
import type { Script } from '../../../../engine';
import { type ClueAct, ClueLevel, level, type Reactions } from '../shared';
import { clifftop } from './clifftop';
import { deck } from './deck';
import { island } from './island';
import { ledge } from './ledge';
import { ABOARD, CHOICE } from './lines';
import { sounds } from './sounds';

const CHOICE_SECONDS = 10;
const BAR_STEPS = 100;

/** 碧海逃生: one step back for a better selfie, and a long way home. */
class BiHaiTaoShengScript extends ClueLevel {
  readonly #clifftop = clifftop(this);
  readonly #ledge = ledge(this);
  readonly #island = island(this);
  readonly layers: ClueAct[] = [this.#clifftop.act, this.#ledge.act, this.#island.act, deck(this)];
  override music = 'sound/场景一场景二';
  override endSeconds = 3;
  override choiceY = -644;

  override reactions: Reactions<this> = {
    *跳崖() {
      this.withdrawChoice();
      this.run(this.#ledge.dive());
      yield 2;
      yield* this.nextLayer();
      this.changeMusic('sound/场景三背景音');
      yield* this.#lookAround();
      this.voice('船出现');
      this.#island.bringBoat();
    },
    *枪() {
      this.voice('信号枪');
      this.run(this.#island.fireFlare());
      yield 2;
      yield* this.nextLayer();
      yield* this.openLayer();
      for (const line of ABOARD) yield this.say(line);
      this.win();
    },
  };

  override *begin(): Script {
    yield* this.#lookAround();
    this.voice('下滑');
    this.run(this.#clifftop.slide());
    yield 0.5;
    this.voice('女惨叫');
    yield 1.5;
    yield* this.nextLayer();
    // The same piece, from its beginning.
    Common5.stopMusic();
    this.changeMusic(this.music);
    yield* this.#lookAround();
    yield 1;
    const { wait, climb, showJump } = this.#ledge;
    this.choose(CHOICE, (index) => this.#fall(index === 0 ? wait : climb));
    this.limitChoice(CHOICE_SECONDS, BAR_STEPS, () => this.#fall(wait));
    showJump();
  }

  /** Ends when the last clue has been heard. */
  *#lookAround(): Script {
    yield* this.search();
    yield 3;
    this.hideStrip();
  }

  *#fall(mishap: () => Script): Script {
    this.run(mishap());
    yield 1;
    this.voice('女惨叫');
    yield 1;
    this.lose();
  }
}

export default level({ script: BiHaiTaoShengScript, sounds });
