/*
 * Shows the hero behind his cloth with his cries, and the salesperson and the host while their
 * boosts are on. `cry` picks a line, lets the hero act it and puts it into the bubble, and a timer
 * later hides the bubble and returns him to his habit. `show` sets that habit, hawking or
 * shivering, by the boosts. Both share #isHawking, which also decides whether a line is spoken
 * aloud.
 */
import { Common5 } from '../../../core/common5';
import { type Node, stopTweens, tween } from '../../../engine';
import { HERO_IN_VEST } from '../../../people/cast';
import type { Mood } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { give, kneel, nod, shakeHead, wave } from '../../../people/movements/basics';
import { cheer, shiver } from '../../../people/movements/feelings';
import { film } from '../../../people/movements/quarrels';
import { person } from '../../../people/person';
import { hearts } from '../../../props/effects/signs';
import type { SceneSet } from '../../../props/set';
import { speech } from '../../../sound';
import { bubbleParts } from '../../../ui/bubble-parts';
import { group, text, write } from '../../../ui/build';
import { PopIn } from '../../../ui/pop-in';
import { CRIES } from './lines';
import { HOST, hawk, SALESPERSON } from './looks';
import type { Boost } from './trade';

export type Cry = keyof typeof CRIES;

const CRY_SECONDS = 2.6;
/**
 * The movement for 'hawking' is looped while the bubble is up; the others are played once over the
 * hero's habit.
 */
const ACTING: Record<Cry, [Mood, Movement]> = {
  empty: ['determined', wave],
  hawking: ['happy', hawk],
  sold: ['laughing', nod],
  soldOut: ['worried', shakeHead],
  allSold: ['laughing', cheer],
};

/** The hero at his cloth, and the two whom videos bring to help him. */
export class Crew {
  readonly #hero = person('男主', HERO_IN_VEST, { scale: 1.34 }).loop(shiver);
  readonly #salesperson = person('售货员', SALESPERSON, { scale: 0.7 }).starts(kneel).loop(wave);
  readonly #host = person('主播', HOST, { scale: 0.7 }).starts(kneel).face('left').loop(film);
  readonly #words = text('words', '', { y: 82 }, { size: 28, lineHeight: 34, bold: true });
  /** It keeps its place above the passing heads, and out of the way of the customers' wishes. */
  readonly #bubble: Node;
  /**
   * Has to agree with the loop that the hero starts with: false goes with shivering.
   */
  #isHawking = false;

  constructor(set: SceneSet) {
    this.#bubble = group('cry', { ...set.at(298, 424), active: false }, [
      ...bubbleParts({ y: 80, width: 196, height: 104 }, { y: -18, scale: 0.7 }),
      this.#words,
    ]).with(PopIn);
    set.addChild(this.#bubble);
    set.put(this.#hero, 292, 880);
    set.put(this.#salesperson, 400, 890);
    set.put(this.#host, 752, 890);
    hearts(this.#host, { lasting: true, silent: true, scale: 0.6, x: 130, y: 120 });
  }

  /**
   * The bubble itself is the state: it is active from a cry until the timer hides it.
   */
  get isCalling(): boolean {
    return this.#bubble.active;
  }

  cry(cry: Cry): void {
    // The upper bound is excluded, so the length of the list is the right limit.
    const line = CRIES[cry][Common5.getRandomNum(0, CRIES[cry].length)] as string;
    const [mood, movement] = ACTING[cry];
    // The mouth moves for 1.3 of the 2.6 seconds that the bubble stays.
    const hero = this.#hero.mood(mood).speak(CRY_SECONDS / 2);
    if (cry === 'hawking') hero.loop(movement);
    else hero.loop(this.#habit).play(movement);
    // While he hawks, the music is his voice.
    if (!this.#isHawking) Common5.playRecipe(speech(line.replace('\n', ''), 'man'));
    write(this.#words, line);
    // Drops the timer of an earlier cry. Without this, a cry at 0 seconds would hide the bubble of
    // one at 2 seconds already at 2.6 instead of 4.6.
    stopTweens(this.#words);
    this.#bubble.active = true;
    tween(this.#words)
      .delay(CRY_SECONDS)
      .call(() => {
        this.#bubble.active = false;
        // The habit is looked up only now, so a boost that began or ended during the cry is
        // respected.
        hero.loop(this.#habit);
      })
      .start();
  }

  handOver(): void {
    this.#salesperson.play(give);
  }

  show(isOn: (boost: Boost) => boolean): void {
    this.#salesperson.active = isOn('shouhuoyuan');
    this.#host.active = isOn('zhibo');
    // The stall calls this on each frame; without the return the hero's loop would be set anew
    // each time and override the movement of a cry.
    if (isOn('yaohe') === this.#isHawking) return;
    this.#isHawking = isOn('yaohe');
    this.#hero.loop(this.#habit);
  }

  get #habit(): Movement {
    return this.#isHawking ? hawk : shiver;
  }
}
