/*
 * Runs a dressing game in which pairs of cards are offered one after the other and the boyfriend
 * puts on each pick at once. The outfit grows in #look from step to step, while the choices helper
 * keeps the picked sides. Nothing is judged until the pairs run out. Then the picks are compared
 * with APPROVED, the finished look is carried into a second set, and the mother's line comes
 * before the win or the loss.
 */
import type { Script } from '../../../../engine';
import { idle } from '../../../../people/movements/basics';
import { group } from '../../../../ui/build';
import { ChoiceLevel, level, posing, textHints } from '../shared';
import cards from './cards.pictures';
import { ANSWER, LINES, REFUSAL, TIP, WELCOME } from './lines';
import { APPROVED, dressed, JUST_OUT_OF_BED, PAIRS, type Piece } from './outfit';
import { dressingRoom, visit } from './scene';
import { sounds } from './sounds';

/** To the left card, and to the right one. */
const POINTING = [
  posing({ near: [-84, -50], nearHand: 'point', lean: -4 }),
  posing({ far: [92, -46], farHand: 'point', lean: 4 }),
] as const;

/** Seven choices dress the boyfriend; her mother judges them all at once. */
class DaiNanYouBaiNian extends ChoiceLevel {
  readonly #room = dressingRoom();
  readonly scene = { root: group('layerNode', {}, [this.#room.set]) };
  readonly hints = textHints([TIP], [ANSWER]);
  override title = '带男友拜年';
  override music = '背景音';
  override lines = LINES;
  override speakers = [this.#room.girl, this.#room.boy];
  override endSeconds = 3;
  #look = JUST_OUT_OF_BED;

  override *begin(): Script {
    for (const [step, pair] of PAIRS.entries()) {
      this.say(step === 0 ? 0 : 1);
      yield this.choices.offer(pair.map(({ name }) => ({ name, icon: cards[name] })));
      const side = this.choices.lastPick === 0 ? 0 : 1;
      yield* this.#putOn(pair[side], side);
    }
    // One wrong side is enough to lose. The comparison goes by index, so picks has to hold one
    // entry per step in the order of PAIRS.
    yield* this.#meetTheParents(APPROVED.every((side, step) => this.choices.picks[step] === side));
  }

  *#putOn(piece: Piece, side: 0 | 1): Script {
    const { girl, boy, puff } = this.#room;
    boy.mood('happy').loop(POINTING[side]);
    // LINES[2] is his reply for the left card and LINES[3] the one for the right, so the side is
    // added to 2.
    yield this.say(2 + side);
    boy.loop(idle);
    this.choices.handTo(boy);
    this.sound('雾气');
    puff();
    // The fog is fully opaque from 0.3 to 0.6 seconds after puff starts, so changing his clothes
    // at 0.5 keeps the swap out of sight. A change to the fog's timing has to be matched here.
    yield 0.5;
    this.#look = dressed(this.#look, piece);
    boy.become(this.#look).mood('smug');
    // The same face for every piece: only her mother tells.
    girl.mood('neutral');
    yield 1;
  }

  *#meetTheParents(isWelcome: boolean): Script {
    const { set, mother } = visit(this.#look, isWelcome);
    yield* this.changeScene(this.#room.set, set);
    this.changeMusic('结局背景音');
    yield this.say(isWelcome ? WELCOME : REFUSAL, { by: mother });
    if (isWelcome) this.win();
    else this.lose();
  }
}

export default level({ script: DaiNanYouBaiNian, sounds });
