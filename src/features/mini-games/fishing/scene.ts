import { Common5 } from '../../../core/common5';
import { glide, type Node, type Picture, type Script, stopTweens, tween } from '../../../engine';
import { Speech } from '../../../kit/clues/speech';
import { HERO } from '../../../people/family';
import { wearing } from '../../../people/look';
import { person } from '../../../people/person';
import { boots, cap, scarf } from '../../../people/wardrobe/accessories';
import { coat } from '../../../people/wardrobe/modern';
import { cat } from '../../../props/animals/cat';
import { hearts } from '../../../props/effects/signs';
import { splash, sweat } from '../../../props/effects/water';
import { swaying } from '../../../props/idling';
import { sceneSet } from '../../../props/set';
import { picture } from '../../../ui/build';
import { placeIn } from '../shared/cord';
import { prize, stow } from '../shared/haul';
import backdrops from './bank.pictures';
import { castOut, holdRod, raiseRod, tug, watchFloat } from './movements';
import art from './pictures';
import { bringRiverToLife, WATERLINE } from './river';
import { casting, nibble, reeling } from './sounds';
import { Rod, type Tackle, tackle } from './tackle';

const ANGLER = wearing(HERO, coat('#3c8c7c'), boots('#f0b838'), cap('#8a5a3c'), scarf());

/** In the backdrop's drawing: where the first float lands, and the mouth of the bucket. */
const SPOT = [622, WATERLINE - 6] as const;
const BUCKET = [440, 654] as const;
const LINE_GAP = 52;
/** Where the five lines lie, beside the first. */
const ASIDE = [0, -1, 1, -2, 2].map((n) => n * LINE_GAP);
const HOOK_DEPTH = 60;
/** With five lines out, fish and splashes are smaller, so that each can be told from the next. */
const CROWDED_SCALE = 0.62;
/** The line leaves the rod so many seconds into the cast. */
const RELEASE_SECONDS = 0.6;

/** The ways in which a fish drags the float about, in units from where it lay: off, down, and in leaps. */
export const FIGHTS = [
  [
    [70, -40],
    [-60, -60],
    [80, -30],
    [0, -50],
  ],
  [
    [10, -90],
    [-20, -30],
    [20, -100],
    [0, -50],
  ],
  [
    [-70, -50],
    [-20, 110],
    [50, -60],
    [0, -50],
  ],
] as const;

/** Every other line hangs lower, so that what is on the hooks has room. */
const stagger = ({ aside }: Tackle) => Math.abs(aside % (2 * LINE_GAP));

/** A jetty on the river at sunrise, and the fishing from it. */
export class RiverBank {
  readonly set = sceneSet('bank', backdrops.bank);
  readonly #hero = person('男主', ANGLER, { scale: 0.98 }).loop(holdRod);
  readonly #cat = cat('馋猫', { fur: '#fff4e4' }, { scale: 0.6 }).loop('sit');
  readonly #rod = new Rod();
  readonly #tackles = ASIDE.map((aside) => tackle(this.#rod.tip, aside));
  readonly speech = new Speech([this.#hero], { bundle: 'diaoyu', isTyped: false });
  #caught: Node[] = [];

  constructor() {
    const { set } = this;
    bringRiverToLife(set);
    set.put(this.#hero, 340, 704);
    set.put(this.#cat, 244, 708);
    set.put(picture('bucket', art.bucket, { anchorY: 0.08 }), BUCKET[0], 708);
    this.#hero.skeleton.attach(this.#rod, 'hand');
    set.addChild(this.speech.node).order = 10_000;
    // The lines swing past behind his head.
    for (const { node } of this.#tackles) set.addChild(node).order = this.#hero.order - 1;
  }

  /** Hangs so many lines with that bait from the rod. */
  rig(bait: Picture, lines: number): void {
    for (const [i, each] of this.#tackles.entries()) {
      each.node.active = i < lines;
      each.bait.active = true;
      each.baitWith(bait);
    }
  }

  /** He swings back, and the floats fly out in an arc. */
  *cast(seconds: number): Script {
    this.#hero.mood('determined').loop(watchFloat).play(castOut);
    tween(this.#rod)
      .to(0.45, { bend: -10 })
      .to(0.12, { bend: -24 })
      .to(0.7, { bend: 6 }, 'elasticOut')
      .start();
    yield RELEASE_SECONDS;
    Common5.playRecipe(casting);
    for (const each of this.#out) {
      each.isDangling = false;
      each.line.slack = -0.12;
      tween(each.float)
        .jumpTo(seconds - RELEASE_SECONDS, this.#spotOf(each), 190 + each.aside / 3)
        .start();
    }
    yield seconds - RELEASE_SECONDS;
  }

  /** The baits sink, and a dark shape comes up to each. */
  *wait(seconds: number): Script {
    this.#hero.mood('neutral');
    for (const each of this.#out) {
      this.#splashAt(each, 0.6);
      each.line.slack = 0.3;
      glide(each, 0.5, { depth: HOOK_DEPTH + stagger(each) });
      tween(each.float).by(0.14, { y: -22 }).by(0.5, { y: 22 }, 'backOut').start();
      const shape = picture('biter', art.biter, { anchorX: 0.06, x: 220, y: -90, opacity: 0 });
      each.hook.addChild(shape.set({ scale: this.#scale }));
      glide(shape, seconds, { x: 14, y: -40, opacity: 255 }, 'sineOut');
    }
    yield seconds;
  }

  /** Two nibbles, and the float goes under. */
  *bite(seconds: number): Script {
    const beat = seconds / 4;
    for (const dip of [16, 26]) {
      Common5.playRecipe(nibble);
      for (const { float, hook } of this.#out) {
        tween(float).jumpTo(beat, { x: float.x, y: float.y }, -dip).start();
        tween(hook.child('biter')).to(0.08, { x: -4 }).to(0.15, { x: 14 }).start();
      }
      yield beat;
    }
    this.#hero.mood('shocked');
    this.#cat.play('startle');
    glide(this.#rod, 0.2, { bend: 40 });
    for (const each of this.#out) {
      this.#splashAt(each, 0.7);
      each.line.slack = 0;
      each.bait.active = false;
      swaying(each.hook.child('biter').set({ x: 0, y: 0, angle: -20 }), 16, 0.12);
      tween(each.float).by(0.18, { y: -56 }, 'quadOut').start();
    }
    yield 2 * beat;
  }

  *fight(seconds: number, way: number): Script {
    const pulls = FIGHTS[way] ?? FIGHTS[0];
    const beat = seconds / pulls.length;
    const drops = sweat(this.#hero.mood('angry').loop(tug), { lasting: true });
    for (const [x, y] of pulls) {
      Common5.playRecipe(reeling);
      tween(this.#rod)
        .to(beat / 2, { bend: 105 })
        .to(beat / 2, { bend: 65 })
        .start();
      for (const each of this.#out) {
        const spot = this.#spotOf(each);
        this.#splashAt(each, 0.5);
        glide(each.float, beat, { x: spot.x + x * 0.6, y: spot.y + y }, 'sineInOut');
      }
      yield beat;
    }
    drops.stop();
  }

  /** The catch bursts out of the water, and only then shows what it is. */
  *lift(seconds: number, goods: number[]): Script {
    const [rise, size] = [0.25, goods.length > 1 ? 96 : 150];
    this.#hero.loop(raiseRod);
    for (const each of this.#out) tween(each.float).by(rise, { y: 260 }, 'quadIn').start();
    yield rise;
    this.#hero.mood('happy');
    this.#cat.play('jump');
    const bend = goods.length > 1 ? 74 : 42;
    glide(this.#rod, 1, { bend }, 'elasticOut');
    this.#caught = this.#out.map((each, i) => {
      this.#splashAt(each, 1.3, i > 0);
      stopTweens(each.float);
      each.reelIn();
      each.depth += goods.length > 1 ? stagger(each) * 1.6 : 0;
      each.hook.child('biter').destroy();
      const good = prize(goods[i] as number, size).set({ y: -size * 0.35 });
      return swaying(each.hook.addChild(good), 12, 0.2);
    });
    yield seconds - rise;
  }

  /** The catch goes into the bucket, under the eyes of the cat. */
  packUp(isLucky: boolean): void {
    const caught = this.#caught.splice(0);
    for (const good of caught) this.set.addChild(good.set(placeIn(this.set, good)));
    stow(caught, this.set.at(...BUCKET));
    for (const each of this.#out) each.reelIn();
    glide(this.#rod, 0.6, { bend: 0 }, 'elasticOut');
    this.#hero.mood(isLucky ? 'happy' : 'tired').loop(holdRod);
    if (isLucky) hearts(this.#cat);
  }

  get #out(): Tackle[] {
    return this.#tackles.filter(({ node }) => node.active);
  }

  get #scale(): number {
    return this.#out.length > 1 ? CROWDED_SCALE : 1;
  }

  #spotOf({ aside }: Tackle) {
    return this.set.at(SPOT[0] + aside, SPOT[1]);
  }

  #splashAt({ float }: Tackle, size: number, silent = true): void {
    const scale = size * this.#scale;
    splash(this.set, { x: float.x, y: this.set.at(...SPOT).y, scale, silent, colour: '#e4f8ff' });
  }
}
