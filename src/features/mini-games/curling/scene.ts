/*
 * Shows the curling rink, its people and the stones. The stones own their positions; the rink
 * keeps a node for each in #balls, and follow copies place, streak and lit spots from the stones
 * to the nodes. For each throw lineUp has to come first, as it fills that map; shove goes with
 * each stone, follow and bounce with the frames in which stones slide, and react with the result.
 * Points of the rink reach the screen through inView and then the set's own conversion.
 */
import { Common5 } from '../../../core/common5';
import { type Node, type Point, tween } from '../../../engine';
import { HERO } from '../../../people/family';
import { type Look, wearing } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { crouch, idle, stand, wave } from '../../../people/movements/basics';
import { cheer, clap, fidget, sigh } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { boots, cap, scarf } from '../../../people/wardrobe/accessories';
import { shortHair, trousers } from '../../../people/wardrobe/basics';
import { pigtails } from '../../../people/wardrobe/hair';
import { coat, gloves, jumper } from '../../../people/wardrobe/modern';
import { snow } from '../../../props/effects/water';
import { bobbing, swaying } from '../../../props/idling';
import { sceneSet } from '../../../props/set';
import { effects } from '../../../sound';
import { group, picture } from '../../../ui/build';
import { inView, SPOTS, START } from './layout';
import art from './pictures';
import backdrops from './rink.pictures';
import { START_SPEED, type Stone } from './stone';

/**
 * Also the look on the panel for a throw without a prize, so a change of clothes shows in both.
 */
export const CURLER = wearing(HERO, jumper('#e8584c'), scarf('#ffd05a'), gloves('#fff'), boots());
const GIRL: Look = {
  woman: true,
  age: 'child',
  wears: [pigtails(), trousers('#fff'), coat('#f2789c'), scarf('#fff'), boots()],
};
const BOY: Look = {
  age: 'child',
  wears: [shortHair(), trousers('#54608a'), coat('#f8b040'), cap('#40a878'), boots()],
};

/** He swings back, and lunges after the stone. */
const deliver: Movement = {
  length: 0.75,
  glide: 0.05,
  keys: {
    0: { near: [-60, -60], far: [30, -70], lean: -4, hip: [-8, 0] },
    0.2: { near: [84, -30], twist: 26, lean: 18, head: -16, hip: [22, 0], nearHand: 'open' },
    0.5: { near: [86, -18], lean: 16, hip: [22, 0] },
  },
};

/**
 * One for each stone of the longest throw, by its place in the line; an index past the end falls
 * back to red.
 */
const STONES = [art.red, art.yellow, art.blue, art.green, art.purple];
/** The length of the streak behind a stone at full speed, in units. */
const STREAK = 260;

/** The rink before the ice palace. It shows the stones where their rules have put them. */
export class IceRink {
  readonly set = sceneSet('boxNode', backdrops.rink);
  readonly #hero = person('男主', CURLER, { scale: 0.7 });
  /**
   * The order matters: the constructor takes index 0 for the waving girl on the left and 1 for the
   * boy on the right.
   */
  readonly #crowd = [person('女孩', GIRL, { scale: 0.74 }), person('男孩', BOY, { scale: 0.74 })];
  /**
   * At the same point as the group of stones, since #onIce gives places for the children of both.
   */
  readonly #marks = this.set.put(group('pengZhuangParentNode', {}), 500, 667);
  /**
   * In the order of SPOTS, because follow looks up a light by the number that Stone.spot gives.
   */
  readonly #lights = SPOTS.map((spot, i) => this.#spot(spot, i));
  readonly #balls = new Map<Stone, Node>();
  readonly #stones = this.set.put(group('balls', {}), 500, 667);

  constructor() {
    const { set } = this;
    snow(set.put(group('air', { width: 1000, height: 420 }), 500, 210), { lasting: true });
    for (const [i, child] of this.#crowd.entries()) {
      set.put(child.mood('happy').loop(i ? idle : wave), i ? 630 : 370, 516);
    }
    this.#crowd[1]?.face('left');
    set.put(swaying(picture('penguin', art.penguin, { anchorY: 0 }), 5, 0.5), 500, 476);
    set.put(picture('fence', backdrops.fence, { anchorY: 0 }), 500, 526);
    set.put(this.#hero.starts(crouch).mood('determined'), 366, 1150);
    // Read after the hero has been put into the set, and one less than his, so that stones pass
    // beneath him.
    this.#stones.order = this.#hero.order - 1;
    // A stone to look at before the first throw. It is not in #balls, so follow leaves it alone,
    // and lineUp destroys it with the rest.
    this.#addBall(0);
  }

  /** Clears the ice, and puts the stones at the start. */
  lineUp(stones: Stone[]): void {
    this.#marks.destroyChildren();
    this.#stones.destroyChildren();
    // Goes together with destroying the nodes; otherwise follow would go on moving balls that are
    // gone.
    this.#balls.clear();
    for (const [i, stone] of stones.entries()) this.#balls.set(stone, this.#addBall(i));
    for (const child of this.#crowd) child.mood('shocked').loop(fidget);
    this.#hero.starts(crouch).mood('determined').loop(idle);
    this.follow();
  }

  shove(): void {
    Common5.playRecipe(effects.swoosh);
    this.#hero.play(deliver);
  }

  /** Draws the stones where they are now, and lights the spots that they touch. */
  follow(): void {
    // All lights go out first and are lit again below, so a spot goes dark once no stone touches
    // it, and two stones on one spot do not disturb each other.
    for (const light of this.#lights) light.active = false;
    for (const [stone, ball] of this.#balls) {
      const { heading, speed } = stone;
      // The nearer stone covers the further one: at y -450 the order is 450, at y 370 it is -370.
      ball.set({ ...this.#onIce(stone), order: -stone.y });
      // The streak ends at the stone and trails against its heading. Its length follows the speed,
      // but never exceeds the way covered since the last wall, so it does not stick out through
      // the boards: at speed 2000 it would be 130, yet 40 units after a bounce it is 40. In the
      // frame of the bounce it is hidden.
      ball.child('streak').set({
        active: stone.sinceBounce > 0 && !stone.isAtRest,
        angle: (Math.atan2(heading.y, heading.x) * 180) / Math.PI,
        width: Math.min((STREAK * speed) / START_SPEED, stone.sinceBounce),
      });
      // Off every spot the number is -1, which finds no light and is skipped.
      this.#lights[stone.spot]?.set({ active: true });
    }
  }

  /** Splinters fly, and a patch of frost stays on the boards. */
  bounce(contact: Point): void {
    Common5.playEffect('sound/冰壶碰撞');
    // The angle merely varies the marks from place to place: a hit at (360, 100) gives 460
    // degrees, which looks like 100.
    const place = { ...this.#onIce(contact), angle: contact.x + contact.y };
    const burst = picture('pengzhuang', art.burst, { ...place, scale: 0.2 });
    // Swells for 0.1 seconds, then shrinks to a faint patch. The node is not destroyed here; it
    // stays until the next lineUp.
    tween(burst)
      .to(0.1, { scale: place.scale * 0.9 }, 'quadOut')
      .to(0.25, { scale: place.scale * 0.3, opacity: 120 })
      .start();
    this.#marks.addChild(burst);
  }

  react(isLucky: boolean): void {
    Common5.playRecipe(isLucky ? effects.applause : effects.failure);
    const hero = this.#hero.starts(stand).mood(isLucky ? 'happy' : 'sad');
    hero.loop(isLucky ? cheer : sigh);
    for (const child of this.#crowd)
      child.mood(isLucky ? 'happy' : 'sly').loop(isLucky ? clap : idle);
  }

  #onIce(point: Point) {
    const { x, y, scale } = inView(point);
    return { ...this.set.at(x, y), scale };
  }

  /**
   * Starts every ball at START with its streak hidden; follow takes over for those that lineUp has
   * entered in #balls.
   */
  #addBall(index: number): Node {
    const ball = group(`ball_${index}`, this.#onIce(START), [
      picture('streak', art.streak, { anchorX: 1, active: false }),
      picture('stone', STONES[index] ?? art.red, { y: 10 }),
    ]);
    // Beneath those that are thrown before it.
    return this.#stones.addChild(ball, 0);
  }

  /** Puts a present on a spot, and returns the light beneath it. */
  #spot(spot: Point, index: number): Node {
    const { x, y, scale } = inView(spot);
    const light = picture('light', art.light, { active: false });
    const present = picture('present', index % 2 ? art.present : art.bluePresent, { y: 16 });
    // The present bobs on its own above a light that stays still. Its last value runs through 0.7,
    // 0.85 and 1, so neighbours do not move in step.
    const parts = [light, bobbing(present, 6, 0.7 + (index % 3) * 0.15)];
    this.set.put(group(`award_${index}`, { scale }, parts), x, y);
    return light;
  }
}
