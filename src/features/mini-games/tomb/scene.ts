/*
 * Stages the burial chamber: it stands the hero, the chests and the two guards on the backdrop,
 * lights the bowls, and moves them all when the screen asks. After `greet`, a chest goes through
 * `approach`, `breakOpen` and `rejoice`, and `shutAll` starts over. Each line of the guards passes
 * through `#say`, which hushes both before one speaks. Nothing is saved here; the open flags come
 * in from the caller.
 */
import { Common5 } from '../../../core/common5';
import type { Script } from '../../../engine';
import { ANCIENT } from '../../../people/cast';
import { held, inFarHand } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { cheer, startle } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { spear } from '../../../people/wardrobe/things';
import { fire } from '../../../props/effects/fire';
import { twinkling } from '../../../props/idling';
import { sceneSet } from '../../../props/set';
import { MainTaskIdEnum, TaskManager } from '../../../rules';
import { speech } from '../../../sound';
import { group, picture } from '../../../ui/build';
import { SpeechBubble, speechBubbles } from '../../../ui/speech-bubble';
import { Chest } from './chest';
import { GUARDS } from './lines';
import { CLAY_WARRIOR } from './looks';
import art from './pictures';
import { slam } from './sounds';
import backdrops from './vault.pictures';

/** Where the hero waits, clear of all chests, in the backdrop's drawing. */
const MIDDLE = [490, 990] as const;
const LINE_SECONDS = 2.6;

/** He holds the lantern out, and peers into the dark. */
const peer: Movement = {
  length: 3,
  keys: {
    0: { far: [84, -14], near: [-20, -70], lean: 5, look: [0.4, 0] },
    1.5: { far: [88, -4], lean: 8, head: -4, look: [0, 0.5] },
  },
};

/** The burial chamber, with two clay guards who are less lifeless than they pretend. */
export class Vault {
  readonly set = sceneSet('vault', backdrops.vault, { far: [700, 0.8], near: [1050, 0.92] });
  readonly chests: readonly Chest[];
  readonly #hero = person('男主', ANCIENT.HERO).mood('sly').loop(peer);
  readonly #guards = [0, 1].map(() =>
    person('兵马俑', CLAY_WARRIOR, { scale: 0.86 }).hold(spear()),
  );
  /**
   * The bubbles follow the order of the guards, and `#say` relies on it when it picks guard and
   * bubble by the same index.
   */
  readonly #bubbles = speechBubbles(...this.#guards);
  #remarks = 0;

  constructor(openFlags: readonly boolean[]) {
    const { set } = this;
    this.chests = openFlags.map((isOpen, index) => new Chest(set, index, isOpen));
    set.stand(this.#hero.hold(inFarHand(held(art.lantern))), ...MIDDLE);
    this.#guards.forEach((guard, side) => {
      // Side 0 is the left guard at 270 and side 1 the right one at 730, each facing the middle.
      // The fires at 364 and 636 sit in the lamps painted on the backdrop, so both must move
      // together.
      set.put(guard, side ? 730 : 270, 704).face(side ? 'left' : 'right');
      const bowl = set.put(group('flame', {}), side ? 636 : 364, 378);
      fire(bowl, { lasting: true, scale: 0.5 });
    });
    twinkling(set.put(picture('stars', art.stars), 500, 180), 1.6);
    set.addChild(this.#bubbles.set({ order: 10 }));
  }

  greet(): void {
    const isFirstTask = TaskManager.isCurrentTask(MainTaskIdEnum.FindQilinTally);
    this.#say(isFirstTask ? GUARDS.greeting : GUARDS.greetingAgain);
  }

  /**
   * Turns the place from the backdrop's coordinates into the scene's. Nobody waits for the run, so
   * the offer comes up while he is on his way.
   */
  approach({ beside }: Chest): void {
    const { x, y } = this.set.at(...beside);
    this.#hero.mood('determined').runTo(x, y);
  }

  breakOpen(chest: Chest): void {
    // Comes first because it puts both guards to sleep, and would otherwise wipe out their shock.
    this.#hush();
    chest.burst();
    this.#hero.mood('love');
    for (const guard of this.#guards) guard.mood('shocked').play(startle);
  }

  /** He has the good, and steps back so that he hides no chest. */
  *rejoice(areAllOpen: boolean): Script {
    const { afterChest, allOpen } = GUARDS;
    this.#say(areAllOpen ? allOpen : (afterChest[this.#remarks % afterChest.length] as string));
    const { x, y } = this.set.at(...MIDDLE);
    yield this.#hero.mood('happy').runTo(x, y);
    // He may have been sent to another chest during the run, and then he must not cheer. Comparing
    // the height is enough, as no chest has its standing place at the height of `MIDDLE`.
    if (this.#hero.y === y) this.#hero.play(cheer);
  }

  shutAll(): void {
    Common5.playRecipe(slam);
    for (const chest of this.chests) chest.shut();
    this.#hero.mood('sly').play(startle);
    this.#say(GUARDS.refreshed);
  }

  /** The guards take turns; whoever isn't speaking plays dead. */
  #say(line: string): void {
    this.#hush();
    // Takes the count before raising it: 0 is the left guard, 1 the right, 2 the left again.
    const side = this.#remarks++ % 2;
    const guard = this.#guards[side]?.mood('sly');
    const bubble = this.#bubbles.children[side]?.get(SpeechBubble);
    Common5.playRecipe(speech(line, side ? 'old-man' : 'villain'));
    // When the line has had its 2.6 seconds the speaker plays dead again. A line cut short needs
    // no such end, since `#hush` closes his eyes itself.
    bubble?.say(line, LINE_SECONDS, () => guard?.mood('sleeping'));
  }

  #hush(): void {
    for (const guard of this.#guards) guard.mood('sleeping');
    for (const bubble of this.#bubbles.children) bubble.get(SpeechBubble)?.hide();
  }
}
