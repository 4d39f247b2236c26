import type { Script } from '../../../../engine';
import { idle } from '../../../../people/movements/basics';
import { hearts } from '../../../../props/effects/signs';
import { dizziness } from '../../../../props/effects/stars';
import { sweat } from '../../../../props/effects/water';
import { group, picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { ChoiceLevel, level, pinTo, posing, type Result, textHints } from '../shared';
import { RED_LIPS, RUNNY_MAKE_UP } from './cast';
import {
  ANSWER,
  BIRTHDAY,
  CHAPTERS,
  type Chapter,
  FACES,
  REJECTION,
  type Thing,
  TIP,
} from './lines';
import art from './pictures';
import { badReview, MEETINGS, type Meeting, shownTheDoor, wedding } from './scene';
import { sounds } from './sounds';

/** What she takes from his hand. Anything else in the first three scenes is held against him. */
const WELCOME: Thing[] = ['鲜花', '口红', '高脚杯'];
/** The scene that only he gets to see who has done nothing wrong. */
const LAST_SCENE = 3;
/** From a pick until the story goes on. */
const ANSWER_SECONDS = 3.5;
/** A picture stays so long before it fades. */
const LINGER_SECONDS = 1;
/** The narration stays until its scene is over. */
const NARRATION_SECONDS = 9999;

const holdingOut = posing({ near: [62, -46], twist: 20, nearHand: 'open' });
const holdingClose = posing({ near: [40, -64], twist: 12, nearHand: 'open' });

type Item = Chapter['chooseIconList'][number];

const gift = (name: Thing) => picture('gift', art[name], { scale: 0.7, y: 26, x: 12 }).with(PopIn);

/** A delivery man courts a rich woman, with what he has in his box. */
class NiXiRenShengScript extends ChoiceLevel {
  #meeting = (MEETINGS[0] as () => Meeting)();
  readonly scene = { root: group('layerNode', {}, [this.#meeting.set]) };
  readonly hints = textHints([TIP], [ANSWER]);
  override title = '帮外卖小哥逆袭';
  override music = '背景';
  override logY = 470;
  override endSeconds = 3;

  override *begin(): Script {
    let item: Item | undefined;
    let isWelcome = true;
    for (const [index, chapter] of CHAPTERS.entries()) {
      if (index === LAST_SCENE && !isWelcome) return yield* this.#rejected();
      if (index > 0) yield* this.#goTo((MEETINGS[index] as () => Meeting)());
      if (index === LAST_SCENE && item) this.#take(item.name);
      yield* this.#ask(chapter);
      item = chapter.chooseIconList[this.choices.lastPick] as Item;
      this.run(this.#present(item.name));
      if (!item.answer) return yield* this.#birthday();
      this.#showFace(item);
      if (WELCOME.includes(item.name)) hearts(this.#meeting.she);
      else isWelcome = false;
      this.say(item.answer);
      yield ANSWER_SECONDS;
    }
    yield* this.#end('lost');
  }

  /** The cards are seen during the opening lines, and rise when they can be tapped. */
  *#ask({ chooseLog, chooseSays, chooseIconList }: Chapter): Script {
    this.speakers = [this.#meeting.she, this.#meeting.he];
    this.log.setDailogShow(chooseLog, NARRATION_SECONDS);
    const picked = this.choices.offer(
      chooseIconList.map(({ name }) => ({ name, icon: art[name] })),
    );
    this.choices.rest();
    this.block();
    for (const line of chooseSays) yield this.say(line);
    this.unblock();
    this.choices.wake();
    yield picked;
  }

  /** He holds the thing out, and she takes what she likes. */
  *#present(name: Thing): Script {
    const { set, he } = this.#meeting;
    he.loop(holdingOut);
    yield this.choices.handTo(he);
    const thing = pinTo(he, 'hand', gift(name));
    if (name === '扳手') set.child('leak').destroy();
    if (name === '蛋糕') return;
    if (!WELCOME.includes(name)) {
      sweat(he.mood('scared'));
      return;
    }
    yield 0.7;
    he.mood('happy').loop(idle);
    this.#take(name, thing);
  }

  /** She also has it in her hand when he brings her home from dinner. */
  #take(name: Thing, thing = gift(name)): void {
    const { she } = this.#meeting;
    pinTo(she.loop(holdingClose), 'hand', thing);
    if (name === '口红') she.takeOff(RUNNY_MAKE_UP).wear(RED_LIPS);
  }

  #showFace(item: Item): void {
    const { she } = this.#meeting;
    if (!item.expression) return;
    she.mood(FACES[item.expression]);
    if (item.expression === '晕') dizziness(she, { lasting: true, silent: true });
  }

  *#birthday(): Script {
    hearts(this.#meeting.she.mood('love'), { lasting: true });
    yield this.say(BIRTHDAY);
    yield* this.#end('won');
  }

  *#rejected(): Script {
    yield* this.#goTo(shownTheDoor());
    yield this.say(REJECTION, { by: this.#meeting.she });
    yield* this.#end('lost');
  }

  *#goTo(next: Meeting): Script {
    this.hush();
    yield LINGER_SECONDS;
    yield* this.changeScene(this.#meeting.set, next.set);
    this.#meeting = next;
  }

  *#end(result: Result): Script {
    this.decide(result);
    this.hush();
    yield LINGER_SECONDS;
    const isWon = result === 'won';
    yield* this.changeScene(this.#meeting.set, isWon ? wedding() : badReview());
    this.sound(isWon ? '礼成' : '打雷');
    if (isWon) this.win();
    else this.lose();
  }
}

export default level({ script: NiXiRenShengScript, sounds });
