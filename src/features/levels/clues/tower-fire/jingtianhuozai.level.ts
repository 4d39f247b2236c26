/*
 * Runs the level as two searches and a choice. The street is searched and its crane falls, the
 * roofs are searched, and then two options appear together with a phone button: either option
 * loses, and the button wins. The stage builders each hand over one layer and the functions that
 * move its figures, while the waits, the voices and the outcome are kept here.
 */
import type { Script } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { type ClueAct, ClueLevel, level, type Reactions } from '../shared';
import { CALL, CHOICE } from './lines';
import { rescue } from './rescue';
import { plankEnding, rooftops } from './rooftops';
import { sounds } from './sounds';
import { street } from './street';

/** 惊天火灾: a plank lies between mother and daughter, and neither should set foot on it. */
class JingTianHuoZaiScript extends ClueLevel {
  readonly #street = street(this);
  readonly #rooftops = rooftops(this);
  readonly #plank = plankEnding(this);
  /**
   * Listed in the order of play: begin moves on once to the roofs, and #cross once more to the
   * plank. Fields are initialised from top to bottom, so the three stages have to stand above this
   * line.
   */
  readonly layers: ClueAct[] = [this.#street.act, this.#rooftops.act, this.#plank.act];
  override music = 'sound/惊天火灾BGM';
  override endSeconds = 3;
  override choiceY = -644;

  override reactions: Reactions<this> = {
    *拨打电话() {
      // The outcome is settled and the options are withdrawn before the first yield, so neither
      // waits for the call to be spoken.
      this.decide('won');
      this.withdrawChoice();
      this.#rooftops.dial();
      yield this.say(CALL);
      this.showEnding(rescue());
      this.sound('消防车');
      this.win();
    },
  };

  override *begin(): Script {
    yield* this.search();
    yield 3;
    this.hideStrip();
    this.voice('塔吊砸下来音效');
    this.run(this.#street.topple());
    yield 2;
    yield* this.nextLayer();
    yield* this.search();
    yield 3;
    this.hideStrip();
    // Index 0 is 呼喊妈妈, which brings the mother over; the other option sends the daughter.
    this.choose(CHOICE, (index) => this.#cross(index === 0 ? 'mother' : 'daughter'));
    show(this.#rooftops.operation);
  }

  *#cross(walker: 'mother' | 'daughter'): Script {
    hide(this.#rooftops.operation);
    yield* this.nextLayer();
    yield* this.openLayer();
    this.run(this.#plank.cross(walker));
    // The plank's cross waits 0.8 + 1.2 + 0.5 seconds before it splits the plank, so 2.5 puts the
    // snap on the break. Change these waits together.
    yield 2.5;
    if (walker === 'mother') this.voice('木板断裂声');
    yield 0.5;
    this.voice(walker === 'mother' ? '妈妈掉下去时的尖叫' : '女儿掉下去时妈妈的叫声');
    yield 2;
    this.lose();
  }
}

export default level({ script: JingTianHuoZaiScript, sounds });
