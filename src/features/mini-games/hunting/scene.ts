import { Common5 } from '../../../core/common5';
import { glide, Node, type Script, stopTweens, tween } from '../../../engine';
import { HERO } from '../../../people/family';
import { fixedTo, held, wearing } from '../../../people/look';
import { laugh } from '../../../people/movements/basics';
import { sigh } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { boots } from '../../../people/wardrobe/accessories';
import { belt } from '../../../people/wardrobe/basics';
import { jacket } from '../../../people/wardrobe/modern';
import { dog } from '../../../props/animals/dog';
import { smoke } from '../../../props/effects/clouds';
import { dizziness, impact } from '../../../props/effects/stars';
import { snow } from '../../../props/effects/water';
import { sceneSet } from '../../../props/set';
import { group, picture } from '../../../ui/build';
import { goodIcon } from '../../../ui/good-icon';
import { cord, placeIn } from '../shared/cord';
import { stow } from '../shared/haul';
import backdrops from './forest.pictures';
import { GEAR, type Gear } from './gear';
import { lurk } from './movements';
import art from './pictures';
import { whirl } from './sounds';
import { Thicket } from './thicket';
import type { ShouLieProp, Tool } from './tools';

const HUNTER = wearing(
  HERO,
  jacket('#c8503c', '#fff0d8'),
  belt('#6a4630'),
  boots('#6a4630'),
  fixedTo('head', art.furHat, 'head'),
);

/** Points of the backdrop's drawing. The first animal is hit at the first mark, and so on. */
const MARKS = [
  [615, 770],
  [530, 680],
  [700, 880],
  [730, 720],
  [630, 640],
] as const;
const OVERHEAD = [300, 486] as const;
const BASKET = [722, 978] as const;
/** The catch lands before his feet, in the last so many seconds before the reward. */
const HAUL_SECONDS = 0.3;
const ANIMAL_SIZE = 140;
const ROPE_COLOUR = 0xa8733a;

/** A clearing beneath the snowy mountain, in winter, and the hunt in it. */
export class HuntingGround {
  readonly set = sceneSet('forest', backdrops.forest);
  readonly #thicket = new Thicket(this.set);
  readonly #hero = person('男主', HUNTER, { scale: 1.12 }).mood('determined').loop(lurk);
  readonly #dog = dog('猎狗', {}, { scale: 0.8 }).loop('sit');
  readonly #hand = new Node('hand');
  readonly #muzzle = new Node('muzzle').set({ x: 140, y: 14 });
  #caught: Node[] = [];

  constructor() {
    const { set } = this;
    set.put(this.#hero, 340, 976);
    set.put(this.#dog, 556, 980);
    set.put(picture('basket', art.basket, { anchorY: 0.06 }), ...BASKET);
    this.#hero.skeleton.attach(this.#hand.addChildren(this.#muzzle), 'hand');
    snow(set.put(group('air', { width: 1000, height: 620 }), 500, 600), {
      lasting: true,
      silent: true,
    });
  }

  takeUp(tool: ShouLieProp): void {
    this.#hero.hold(held(GEAR[tool].held)).mood('determined');
  }

  /** Animals cross the clearing for as long as the screen is open, but not during a hunt. */
  *wildlife(): Script {
    for (let n = 0; ; n++) {
      if (this.#caught.length === 0) yield* this.#thicket.cross(n);
      yield 1;
    }
  }

  /** The goods break cover, are hit, and land before him. */
  *hunt({ propType, seconds, sound }: Tool, goods: number[]): Script {
    const gear = GEAR[propType];
    const hero = this.#hero.mood('determined').loop(gear.windUp);
    const shots = goods.map((goodId, n) => {
      const mark = MARKS[n] ?? MARKS[0];
      const animal = this.#thicket.flush(
        goodIcon(goodId, ANIMAL_SIZE),
        n,
        mark,
        seconds.aim + gear.flightSeconds,
      );
      return { animal, mark, missile: this.#load(gear) };
    });
    this.#caught = shots.map(({ animal }) => animal);
    this.#dog.loop('stand').play('bark');
    if (gear.isThrown) Common5.playRecipe(whirl);
    yield seconds.aim;

    Common5.playEffect(sound);
    hero.loop(lurk).play(gear.release);
    if (propType === 'LieQiang') this.#flash();
    for (const { missile, mark } of shots) this.#launch(missile, gear, mark);
    yield gear.flightSeconds;

    for (const [n, { animal, missile }] of shots.entries()) this.#strike(animal, missile, n > 0);
    hero.mood('happy');
    yield seconds.catch - gear.flightSeconds - HAUL_SECONDS;

    this.#caught.forEach((animal, n) => {
      const landing = this.set.at(640 + (n % 2) * 60, 880 - n * 40);
      tween(animal).jumpTo(HAUL_SECONDS, landing, 70).start();
    });
    yield HAUL_SECONDS;
    for (const rope of this.set.children.filter(({ name }) => name === 'cord')) rope.destroy();
  }

  /** The catch goes into the basket, and he shows what he thinks of it. */
  packUp(isLucky: boolean): void {
    stow(this.#caught.splice(0), this.set.at(BASKET[0], BASKET[1] - 80));
    this.#hero.mood(isLucky ? 'happy' : 'tired').play(isLucky ? laugh : sigh);
    this.#dog.loop('sit').play(isLucky ? 'jump' : 'bark');
  }

  /** What is shot sits on the tool, and what is thrown circles above him. */
  #load({ missile: shown, isThrown }: Gear): Node {
    const missile = picture('missile', shown);
    if (!isThrown) return this.#muzzle.addChild(missile);
    const rope = cord(this.#hand, missile, 5, ROPE_COLOUR).node;
    this.set.addChild(rope.set({ order: this.#hero.order - 1 }));
    tween(missile.set({ ...this.set.at(...OVERHEAD), scaleX: 0.8, scaleY: 0.6 }))
      .by(0.18, { x: 70, angle: -16 }, 'sineInOut')
      .by(0.18, { x: -70, angle: 16 }, 'sineInOut')
      .repeat()
      .start();
    return this.set.addChild(missile);
  }

  #launch(missile: Node, gear: Gear, [x, y]: readonly [number, number]): void {
    stopTweens(missile);
    this.set.addChild(
      missile.set({ ...placeIn(this.set, missile), angle: gear.isThrown ? 0 : 20 }),
    );
    glide(missile, gear.flightSeconds, { scaleX: 1, scaleY: 1 });
    tween(missile)
      .jumpTo(gear.flightSeconds, this.set.at(x, y - ANIMAL_SIZE / 2), gear.arc)
      .start();
  }

  #flash(): void {
    const flash = this.#muzzle.addChild(picture('flash', art.flash, { anchorX: 0.1 }));
    tween(flash)
      .to(0.2, { scale: 1.4, opacity: 0 }, 'quadIn')
      .call(() => flash.destroy())
      .start();
    smoke(this.#muzzle, { x: 30, y: 0, colour: '#fff', scale: 0.4, silent: true });
  }

  /** The animal tips over and sees stars, and the missile stays on it. */
  #strike(animal: Node, missile: Node, silent: boolean): void {
    const body = animal.child('icon');
    for (const node of [body, missile]) stopTweens(node);
    glide(body, 0.15, { y: ANIMAL_SIZE * 0.42, angle: -22 }, 'backOut');
    animal.addChild(missile.set({ x: 0, y: ANIMAL_SIZE / 2 }));
    impact(animal, { x: 0, y: ANIMAL_SIZE / 2, scale: 0.7, silent });
    dizziness(animal, { x: 0, y: ANIMAL_SIZE, scale: 0.7, silent: true, lasting: true });
  }
}
