/*
 * Builds the fair booth and gives the dealer and the two onlookers their moods and movements as a
 * round goes on. Touches go straight from the two rows to the callbacks given to the constructor,
 * so the booth decides nothing itself and only shows what it is told. A round is laid out as
 * throwIn, then shuffle, then open, each a script to be run to its end before the next. reset
 * brings back the state from which a round starts, including the dishes that shuffle hides.
 */
import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import type { Script } from '../../../engine';
import { HERO_IN_VEST } from '../../../people/cast';
import type { Look } from '../../../people/look';
import { idle, laugh } from '../../../people/movements/basics';
import { clap, fidget, sigh, startle, think } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { goldChain, sunglasses } from '../../../people/wardrobe/accessories';
import { perm, slickHair, trousers } from '../../../people/wardrobe/basics';
import { moustache } from '../../../people/wardrobe/hair';
import { jacket, pyjamas } from '../../../people/wardrobe/modern';
import { swaying } from '../../../props/idling';
import { sceneSet } from '../../../props/set';
import { effects } from '../../../sound';
import { OUTLINED, picture, text, write } from '../../../ui/build';
import backdrops from './booth.pictures';
import { CupRow } from './cup-row';
import { SLOGANS } from './lines';
import { present, whirl } from './movements';
import art from './pictures';
import type { Ball, Opening } from './rules';
import { StakeRow } from './stake-row';

const DEALER: Look = {
  body: 'fat',
  wears: [
    slickHair(),
    moustache(),
    sunglasses(),
    trousers('#44384c'),
    jacket('#6a48a8', '#ffe08c'),
    goldChain(),
  ],
};
const AUNT: Look = {
  woman: true,
  wears: [perm('#a85838'), pyjamas('#48a890', '#ffe8a0')],
};

/** The cups begin to rise for so long before it is clear what lies beneath. */
const SUSPENSE_SECONDS = 0.25;

/** The dealer's booth at the fair, and those who stand around it. */
export class Booth {
  readonly set = sceneSet('booth', backdrops.booth);
  readonly #dealer = person('庄家', DEALER, { scale: 1.45 });
  readonly #hero = person('男主', HERO_IN_VEST, { scale: 1 });
  readonly #aunt = person('大婶', AUNT, { scale: 0.96 }).face('left');
  readonly #cups: CupRow;
  readonly #stakes: StakeRow;
  readonly #stake = text('stake', '', {}, { ...OUTLINED, size: 26, color: 0xffe45c });
  readonly #tag = picture('tag', ui.plate, { width: 220, height: 44 }).addChildren(this.#stake);

  constructor(choose: (ball: Ball) => void, pick: (cup: number) => void) {
    const { set } = this;
    // The last argument differs for each lantern (1.2, 1.4, 1.6), so that the three do not swing
    // in step.
    for (const [i, x] of [110, 750, 900].entries()) {
      set.put(swaying(picture('lantern', art.lantern, { anchorY: 1 }), 4, 1.2 + i / 5), x, 186);
    }
    // The fallback covers an index for which there is no slogan; the sign is then blank.
    const slogan = SLOGANS[Common5.getRandomNum(0, SLOGANS.length)] ?? '';
    set.put(text('menkanLab', slogan, {}, { size: 36, bold: true, color: 0xb02c24 }), 500, 282);
    set.put(this.#hero, 292, 812);
    set.put(this.#aunt, 710, 808);
    set.put(this.#dealer, 496, 884);
    // Kept in a variable because the cups, the dishes and the stake's tag are all put with
    // reference to it, so it has to exist before them.
    const table = set.put(
      picture('table', backdrops.table, { anchorY: 1 }),
      500,
      730,
      this.#dealer,
    );
    this.#cups = new CupRow(pick);
    this.#stakes = new StakeRow(choose);
    set.put(this.#cups.node, 500, 888, table);
    set.put(this.#stakes.node, 500, 1080, table);
    set.put(this.#tag, 664, 944, table);
    // Has to come last, as it uses both rows and all three people. A new booth and a replayed one
    // thus begin alike.
    this.reset();
  }

  reset(): void {
    this.#cups.reset();
    this.#stakes.show();
    this.#tag.active = false;
    this.#dealer.mood('sly').loop(present);
    this.#hero.mood('neutral').loop(think);
    this.#aunt.mood('happy').loop(idle);
  }

  /** The chosen ball flies from its dish onto the table. */
  *throwIn(ball: Ball): Script {
    // Hides the amount from an earlier choice; it comes back only through showStake.
    this.#tag.active = false;
    this.#hero.mood('determined').loop(idle);
    // take runs before receive is called, so the dish is already empty when the flight starts from
    // the point where the ball lay.
    yield* this.#cups.receive(ball, this.#stakes.take(ball));
  }

  showStake(gold: number): void {
    this.#tag.active = true;
    write(this.#stake, `投入 ${Common5.getNumberChangeHanzi(gold)}`);
  }

  *shuffle(): Script {
    // Only reset shows the dishes again, through StakeRow.show.
    this.#stakes.node.active = false;
    this.#dealer.mood('smug').loop(whirl);
    this.#hero.mood('dizzy').loop(idle);
    this.#aunt.mood('shocked').play(startle);
    // The moods set above last as long as the cups move; those below begin only once that script
    // has ended.
    yield* this.#cups.shuffle();
    this.#dealer.mood('sly').loop(present);
    this.#hero.mood('worried').loop(fidget);
    this.#aunt.mood('neutral').loop(think);
  }

  /**
   * Lifts the cups and shows who is pleased. `seconds` is the length of the whole script, suspense
   * included: with 2 it waits 0.25, reacts, and waits another 1.75. It should therefore not be
   * less than SUSPENSE_SECONDS.
   */
  *open(opening: Opening, seconds: number): Script {
    const { isWin } = opening;
    // Not waited for, so the suspense is counted from the moment the lift begins.
    this.#cups.lift(opening);
    yield SUSPENSE_SECONDS;
    Common5.playRecipe(isWin ? effects.success : effects.failure);
    this.#dealer.mood(isWin ? 'shocked' : 'laughing').loop(isWin ? idle : laugh);
    this.#hero.mood(isWin ? 'laughing' : 'crying').loop(isWin ? clap : sigh);
    this.#aunt.mood(isWin ? 'happy' : 'sly').loop(isWin ? clap : idle);
    yield seconds - SUSPENSE_SECONDS;
  }
}
