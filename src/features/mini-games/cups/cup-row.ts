/*
 * Moves three cups and a ball through a round: the ball lands, the middle cup covers it, the cups
 * swap places and the chosen ones are lifted. The array of cups is reordered with each swap, so an
 * index always means a place on the table, not a certain cup. The ball isn't tracked while the
 * cups whirl; it is hidden, and lifting puts it where the opening says. Draw order decides whether
 * the ball and the cups pass in front of or behind each other.
 */
import { Common5 } from '../../../core/common5';
import { soft } from '../../../core/pictures';
import { glide, type Node, type Point, type Script, stopTweens, tween } from '../../../engine';
import { smoke } from '../../../props/effects/clouds';
import { bell, effect, effects, noise } from '../../../sound';
import { group, picture, redraw } from '../../../ui/build';
import { sparkle } from '../../../ui/sparkle';
import art from './pictures';
import { type Ball, CUPS, type Opening } from './rules';
import { BALL_PICTURES } from './stake-row';

// In units, from the foot of the middle cup.
const PITCH = 186;
const BALL_START = { x: 0, y: -42 };
const UNDER_CUP_Y = 30;
const LIFT = 78;
/** How far two cups swerve to get around each other. */
const SWERVE = 40;

const FLIGHT_SECONDS = 0.2;
const COVER_SECONDS = 0.5;
/** The swaps get faster and faster; they take 2.2 seconds in all. */
const SWAP_SECONDS = [0.3, 0.26, 0.22, 0.19, 0.16, 0.14, 0.12, 0.11, 0.1, 0.1, 0.1, 0.1, 0.1, 0.2];

const knock = effect(0.5, bell(340, 0.09, { ratio: 2.3 }), noise(1200, 0.04, { volume: 0.4 }));
const swish = effect(0.3, noise(900, 0.12, { to: 2800, attack: 0.05 }));

/**
 * Places 0, 1 and 2 lie at x -186, 0 and 186.
 */
const placeOf = (cup: number): Point => ({ x: (cup - 1) * PITCH, y: 0 });

/** The three cups and the ball on the table. */
export class CupRow {
  /** From left to right, as they stand now. */
  readonly #cups = CUPS.map((cup) =>
    group('cup', placeOf(cup), [
      picture('shadow', art.shadow, { y: 14 }),
      picture('body', art.cup, { anchorY: 0, y: -10 }),
    ]),
  );
  readonly #ball = picture('ball', art.ball_100);
  readonly #glow = picture('glow', soft.glow, { width: 280, height: 240, order: -2 });
  readonly node: Node;

  constructor(pick: (cup: number) => void) {
    const areas = CUPS.map((cup) => {
      // The touch areas stay put while the cups move, so a tap names a place, which is also the
      // index in the reordered array.
      const area = group(`touchArea${cup + 1}`, {
        ...placeOf(cup),
        y: 80,
        width: 176,
        height: 220,
      });
      area.onTouch('start', () => pick(cup));
      return area;
    });
    const parts = [this.#glow, this.#ball, ...this.#cups, ...areas];
    this.node = group('cups', {}, parts);
  }

  reset(): void {
    for (const node of [this.#ball, this.#glow]) node.active = false;
    for (const cup of CUPS) this.#tilt(cup, false);
  }

  /** `from` is a point of the world. */
  *receive(ball: Ball, from: Point): Script {
    const node = this.#ball;
    stopTweens(node);
    redraw(node, BALL_PICTURES[ball]);
    // The starting point is converted into this row's own coordinates, and order 2 keeps the
    // flying ball in front of the cups.
    node.set({ ...this.node.fromWorld(from.x, from.y), active: true, order: 2 });
    tween(node).jumpTo(FLIGHT_SECONDS, BALL_START, 70).jumpTo(0.16, BALL_START, 14).start();
    // The script goes on at the landing, while the small bounce of 0.16 seconds is still running.
    yield FLIGHT_SECONDS;
    Common5.playRecipe(effects.drop);
  }

  /** The middle cup swallows the ball; then all three whirl, and hop to a halt one after the other. */
  *shuffle(): Script {
    this.#tilt(1, true);
    // A quick start can come during the bounce, which would pull the ball away from the cup.
    stopTweens(this.#ball);
    glide(this.#ball, 0.28, { x: 0, y: UNDER_CUP_Y }, 'quadOut');
    // These 0.3 seconds outlast the ball's glide of 0.28, so it is in place before it drops behind
    // the cup and the cup comes down.
    yield COVER_SECONDS * 0.6;
    this.#ball.order = -1;
    this.#tilt(1, false);
    yield COVER_SECONDS * 0.4;
    Common5.playRecipe(knock);
    this.#ball.active = false;
    let resting = 0;
    for (const seconds of SWAP_SECONDS) {
      // This is the place that sits out the swap. If it is 0, places 1 and 2 change; if it is 1,
      // places 2 and 0 do.
      resting = (resting + Common5.getRandomNum(1, 3)) % 3;
      this.#swap((resting + 1) % 3, (resting + 2) % 3, seconds);
      yield seconds;
    }
    Common5.playRecipe(knock);
    // The hops run from left to right as the cups stand now. They go on after the script ends, for
    // up to 0.48 seconds.
    for (const [i, cup] of this.#cups.entries()) {
      tween(cup.child('body'))
        .delay(i * 0.12)
        .by(0.1, { y: 16 }, 'quadOut')
        .by(0.14, { y: -16 }, 'quadIn')
        .start();
    }
  }

  lift({ opened, ballUnder, isWin }: Opening): void {
    Common5.playRecipe(effects.pick);
    for (const cup of opened) {
      this.#tilt(cup, true);
      const puff = {
        ...placeOf(cup),
        y: UNDER_CUP_Y,
        scale: 0.35,
        colour: '#fff',
        silent: true,
      } as const;
      // Smoke rises only from lifted cups that are empty.
      if (cup !== ballUnder) smoke(this.node, puff);
    }
    // A lost single round leaves the ball hidden. After two wrong cups it is put at the closed
    // one, still behind it, as its order is -1 since the shuffle.
    if (ballUnder === undefined) return;
    const place = { ...placeOf(ballUnder), y: UNDER_CUP_Y };
    this.#ball.set({ ...place, active: true });
    this.#glow.set({ ...place, active: isWin });
    if (!isWin) return;
    sparkle(this.#ball);
    // Once the cup is up, the ball comes out of its shadow.
    tween(this.#ball).delay(0.12).to(0, { order: 1 }).start();
  }

  #tilt(cup: number, isUp: boolean): void {
    const node = this.#cups[cup] as Node;
    const body = node.set({ order: 0 }).child('body');
    // A cup may be picked while it still hops. The glide goes to fixed values, so nothing of the
    // broken-off hop remains.
    stopTweens(body);
    glide(body, 0.2, { y: isUp ? LIFT : -10, angle: isUp ? -9 : 0 }, isUp ? 'backOut' : 'quadIn');
  }

  /** One goes round in front, the other behind. */
  #swap(front: number, back: number, seconds: number): void {
    const [near, far] = [this.#cups[front], this.#cups[back]] as [Node, Node];
    // The array changes before the motion starts, so the indices are already right for the next
    // swap.
    [this.#cups[front], this.#cups[back]] = [far, near];
    for (const cup of this.#cups) cup.order = cup === near ? 1 : cup === far ? -1 : 0;
    for (const [cup, to, side] of [
      [near, back, -1],
      [far, front, 1],
    ] as const) {
      stopTweens(cup);
      // Only the body leans, by the direction of travel, and is upright again at the end. The
      // shadow belongs to the outer node and stays level.
      const lean = Math.sign(placeOf(to).x - cup.x) * 9;
      tween(cup)
        .jumpTo(seconds, placeOf(to), side * SWERVE)
        .start();
      tween(cup.child('body'))
        .to(seconds / 2, { angle: lean })
        .to(seconds / 2, { angle: 0 })
        .start();
    }
    Common5.playRecipe(swish);
  }
}
