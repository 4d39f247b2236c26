/*
 * Runs the dressing game as a chain of choices. `begin` leads to the first pair of racks; each
 * handler then either pleases the king through `#delight` and makes the next offer, or ends in
 * `#fail`. A handler finishes once it has made its offer, and the callback given to `choose`
 * starts the next one. Both evening buttons lose, so the win comes only from the reaction that
 * lifts the robe off.
 */
import type { Script } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { foldArms } from '../../../../people/movements/basics';
import { clap, dance, fidget, shiver, sigh } from '../../../../people/movements/feelings';
import type { Effect } from '../../../../props/effects/effect';
import { hearts, notes } from '../../../../props/effects/signs';
import { sweat } from '../../../../props/effects/water';
import { sparkle } from '../../../../ui/sparkle';
import { ClueLevel, type Line, level, type Reactions } from '../shared';
import type { Outfit } from './colours';
import { CHOICES, HELP, LINES } from './lines';
import { DRESSED, foxHead, NINE_TAILED } from './looks';
import { Palace } from './palace';
import { sounds } from './sounds';

/** 纣王的快乐: the king picks his consort's outfits. What she wants most is to be rid of the last. */
class ZhouWangDeKuaiLe extends ClueLevel {
  /**
   * Must stay above `layers`, whose initialiser reads it.
   */
  readonly palace = new Palace();
  readonly layers = [
    this.layer(this.palace.set, { ...HELP, speakers: [this.palace.consort, this.palace.king] }),
  ];
  override music = 'sound/背景音暧昧';
  override endSeconds = 3;
  override choiceY = -644;
  /**
   * Set once the phoenix robe is on and kept because the effect is lasting: the win has to stop
   * it.
   */
  #sweat: Effect | undefined;

  override reactions: Reactions<this> = {
    *脱衣服() {
      this.decide('won');
      // The evening choice is still open at this point; left there, its buttons could start
      // `#unmask` during the win.
      this.withdrawChoice();
      this.#sweat?.stop();
      this.sound('掀起');
      this.palace.consort.mood('shy');
      // Not yielded, so the robe flies off while she speaks.
      this.run(this.palace.liftRobe());
      yield this.say(LINES.relieved);
      this.win();
    },
  };

  override *begin(): Script {
    yield* this.search();
    yield this.say(LINES.greeting);
    yield this.say(LINES.game);
    this.palace.consort.mood('shy').loop(fidget);
    yield this.say(LINES.blossoms);
    this.#offer(['quilted', 'peach'], (side) => this.#forBlossoms(side));
  }

  /**
   * The button number follows the order of `outfits`: with quilted and peach, 0 is quilted and 1
   * is peach. The racks are cleared before the handler starts, so the dressing scene never plays
   * behind them.
   */
  #offer(outfits: Outfit[], react: (button: number) => Script, choice = CHOICES.side): void {
    this.palace.consort.mood('shy').loop(fidget);
    this.palace.showRacks(outfits);
    this.choose(choice, (button) => {
      this.palace.hideRacks();
      return react(button);
    });
  }

  *#forBlossoms(side: number): Script {
    // The losing side changes between rounds: 0 here, 1 in `#forMoon`.
    if (side === 0) return yield* this.#embarrass('quilted');
    yield* this.#delight('peach', LINES.moon);
    this.#offer(['moon', 'hen'], (side) => this.#forMoon(side));
  }

  *#forMoon(side: number): Script {
    if (side === 1) return yield* this.#embarrass('hen');
    yield* this.#delight('moon', LINES.newRobe);
    // A single rack leaves no sides to pick, so this offer brings its own choice in place of the
    // default.
    this.#offer(['phoenix'], (button) => this.#phoenixRobe(button), CHOICES.robe);
  }

  *#phoenixRobe(button: number): Script {
    const { consort, swipe } = this.palace;
    // Button 1 refuses the robe, which offends her and loses without any change of clothes.
    if (button === 1) {
      consort.mood('cross').loop(foldArms);
      return yield* this.#fail(LINES.offended, '出丑');
    }
    yield* this.#delight('phoenix', LINES.heavy);
    this.#sweat = sweat(consort.mood('tired').loop(sigh), { lasting: true, silent: true });
    // Shown together with the evening choice and hidden first thing in `#unmask`, so it goes away
    // as soon as a button is picked.
    show(swipe);
    this.choose(CHOICES.evening, (button) => this.#unmask(button));
  }

  /** Whether she dozes or dances in that robe, the fox comes out. */
  *#unmask(button: number): Script {
    const { palace } = this;
    hide(palace.swipe);
    if (button === 0) {
      palace.change(DRESSED.phoenix);
      // Hair, headwear and earrings come off first to make room for the fox head.
      palace.consort.takeOff('hair', 'head', 'ears').wear(foxHead).loop(shiver);
    } else {
      notes(palace.consort.mood('happy').loop(dance));
      // The tails appear after one second of dancing. The timer runs beside `#fail`, which has
      // already begun, so the reveal falls during the closing line.
      this.scheduleOnce(() => {
        palace.change(NINE_TAILED);
        palace.consort.mood('shocked').loop(fidget);
      }, 1);
    }
    yield* this.#fail(button === 0 ? LINES.foxHead : LINES.tails, '现形');
  }

  /**
   * Dresses her, starts both reactions and ends after the line, so the caller's next offer does
   * not cut into it.
   */
  *#delight(outfit: Outfit, line: Line): Script {
    const { consort, king } = this.palace;
    this.palace.change(DRESSED[outfit]);
    this.sound('换装');
    sparkle(consort.mood('happy').loop(dance));
    hearts(king.mood('love'), { silent: true });
    king.play(clap);
    yield this.say(line);
  }

  *#embarrass(outfit: Outfit): Script {
    this.palace.change(DRESSED[outfit]);
    this.palace.consort.mood('disgusted').loop(sigh);
    yield* this.#fail(LINES.badTaste, '出丑');
  }

  /**
   * The shared ending for every wrong turn. The outcome is decided before the line is spoken, and
   * `lose` follows only after it.
   */
  *#fail(line: Line, sound: string): Script {
    this.decide('lost');
    this.sound(sound);
    this.palace.king.mood('scared').loop(shiver);
    yield this.say(line);
    this.lose();
  }
}

export default level({ script: ZhouWangDeKuaiLe, sounds });
