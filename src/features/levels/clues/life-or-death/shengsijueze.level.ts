import type { Script } from '../../../../engine';
import { type ClueAct, ClueLevel, level } from '../shared';
import { type Cellar, cellar } from './cellar';
import { dropTrap, lowerTrap, release, showHands } from './game';
import { AT_HOME, IN_THE_CELLAR, THE_GAME } from './lines';
import art from './pictures';
import { blackout, quarrel } from './quarrel';
import { sounds } from './sounds';

const CHOICE_SECONDS = 10;
const BAR_STEPS = 10;

/** The husband's hands. Only a tie with her scissors wins. */
const HANDS = [
  { name: '剪刀', shown: art.scissors, line: THE_GAME.afterScissors, wins: true },
  { name: '布', shown: art.paper, line: THE_GAME.afterPaper, wins: false },
  { name: '石头', shown: art.rock, line: THE_GAME.afterRock, wins: false },
] as const;

/** 生死抉择: only the winner may leave, and each of the two wants to lose. */
class ShengSiJueZe extends ClueLevel {
  readonly cellar: Cellar = cellar(this);
  readonly layers: ClueAct[] = [quarrel(this), this.cellar.act];
  override music = '';
  override closesLogOnTap = false;
  override choiceY = -644;

  override *begin(): Script {
    yield* this.openLayer();
    this.say(AT_HOME.opening);
    this.voice('进入场景一最开始播一次');
    yield* this.#findClues();
    yield* blackout(this.act);
    yield* this.nextLayer();

    yield* this.openLayer();
    yield* this.cellar.wakeUp();
    this.say(IN_THE_CELLAR.opening);
    yield* this.#findClues();
    yield* this.#announce();
    this.#offerHands();
  }

  /** The last clue counts when its line has been spoken. */
  *#findClues(): Script {
    yield this.act.findClues();
    yield this.holdSeconds;
    this.hideStrip();
  }

  *#announce(): Script {
    yield this.say(THE_GAME.alarm);
    this.cellar.tv.play('on');
    yield 0.5;
    yield this.say(THE_GAME.rule);
    yield this.say(THE_GAME.proposal);
  }

  #offerHands(): void {
    this.choose(
      { btnArray: HANDS.map(({ name }) => name) },
      (index) => this.#play(HANDS[index] ?? HANDS[2]),
      HANDS.map(({ shown }) => shown),
    );
    this.limitChoice(CHOICE_SECONDS, BAR_STEPS, () => this.#fail());
    lowerTrap(this.cellar, CHOICE_SECONDS);
  }

  *#play({ shown, line, wins }: (typeof HANDS)[number]): Script {
    this.decide(wins ? 'won' : 'lost');
    const hands = showHands(this.cellar, shown);
    if (wins) this.run(release(this.cellar, hands));
    yield this.say(line);
    if (wins) this.win();
    else this.#fail();
  }

  #fail(): void {
    dropTrap(this.cellar);
    this.lose();
  }
}

export default level({ script: ShengSiJueZe, sounds });
