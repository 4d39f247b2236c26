/*
 * Shows three dishes with a ball in each and reports the one that is touched. The ball nodes are
 * made once and shared: the dishes contain them, while show and take merely switch them on and
 * off. A touch does not empty a dish by itself; that happens when the owner answers the choice
 * with take.
 */
import { Common5 } from '../../../core/common5';
import type { Node, Point } from '../../../engine';
import { bobbing } from '../../../props/idling';
import { group, OUTLINED, picture, text } from '../../../ui/build';
import art from './pictures';
import { type Ball, STAKE_PERCENT } from './rules';

export const BALL_PICTURES = [art.ball_100, art.ball_50, art.ball_10] as const;
const BALLS = [0, 1, 2] as const;
const PITCH = 190;

/** The three balls in their dishes, each with the share of the gold that it stakes. */
export class StakeRow {
  /**
   * As a field it is filled before the constructor's body runs, which #dish relies on.
   */
  readonly #balls = BALLS.map((ball) =>
    bobbing(picture('ball', BALL_PICTURES[ball], { y: 24 }), 7, 0.6 + ball / 10),
  );
  readonly node: Node;

  constructor(choose: (ball: Ball) => void) {
    this.node = group(
      'moveball',
      {},
      BALLS.map((ball) => this.#dish(ball, choose)),
    );
  }

  show(): void {
    this.node.active = true;
    for (const ball of this.#balls) ball.active = true;
  }

  /** Empties that dish, fills the others, and returns where the ball lay, in world space. */
  take(taken: Ball): Point {
    // Sets all three balls, so a new choice puts the earlier one back: take(0) and then take(2)
    // leaves 0 and 1 showing.
    for (const [i, ball] of this.#balls.entries()) ball.active = i !== taken;
    return (this.#balls[taken] as Node).toWorld();
  }

  #dish(ball: Ball, choose: (ball: Ball) => void): Node {
    // Centres the row on ball 1: the dishes stand at x -190, 0 and 190.
    const dish = group(`stake${ball}`, { x: (ball - 1) * PITCH, width: 170, height: 150 }, [
      picture('dish', art.dish, { y: -6 }),
      this.#balls[ball],
      text('share', `资产${STAKE_PERCENT[ball]}%`, { y: -54 }, { ...OUTLINED, size: 30 }),
    ]);
    const release = () => {
      dish.scale = 1;
      choose(ball);
    };
    dish.onTouch('start', () => {
      Common5.playEffect('sound/按键点击');
      dish.scale = 1.05;
    });
    dish.onTouch('end', release);
    // A cancelled touch counts as a choice too, and the dish does not stay enlarged.
    dish.onTouch('cancel', release);
    return dish;
  }
}
