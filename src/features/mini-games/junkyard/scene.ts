import { Common5 } from '../../../core/common5';
import { glide, type Script, stopTweens, tween } from '../../../engine';
import { HERO_IN_VEST } from '../../../people/cast';
import { stand } from '../../../people/movements/basics';
import { cheer, shiver, sigh } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { dirt } from '../../../people/wardrobe/accessories';
import { smoke, stink } from '../../../props/effects/clouds';
import { snow } from '../../../props/effects/water';
import { sceneSet } from '../../../props/set';
import { group } from '../../../ui/build';
import { prize } from '../shared/haul';
import { BIN, Bin } from './bin';
import { burrow, showOff } from './movements';
import { Regulars } from './regulars';
import { rummaging, surfacing } from './sounds';
import backdrops from './yard.pictures';

const HERO_SCALE = 1.2;
/** He turns about his hips, which are so far above his feet. */
const HIPS = 106 * HERO_SCALE;
/** Where his hips are, in the backdrop's drawing. */
const BESIDE = [312, 1116 - HIPS] as const;
const HEAD_FIRST = [BIN.x - 6, BIN.rim - 100] as const;
const UPRIGHT = [BIN.x, BIN.rim + 50] as const;
const LEAP_SECONDS = 0.2;
/** Before the reward covers him, he is seen with his find for so long. */
const SURFACE_SECONDS = 0.2;
const DUST = { y: 300, colour: '#e8dcc8', scale: 0.45, silent: true } as const;

/** The back alley on a winter evening, and what happens in it. */
export class Junkyard {
  readonly set = sceneSet('yard', backdrops.yard);
  readonly regulars = new Regulars(this.set);
  readonly #bin = new Bin(this.set);
  readonly #hero = person('男主', HERO_IN_VEST, { y: -HIPS, scale: HERO_SCALE });
  readonly #find = group('find', { y: 350 });
  readonly #hips = this.set.put(group('hips', {}, [this.#hero, this.#find]), ...BESIDE);

  constructor() {
    this.#hips.order = this.#bin.inside;
    this.#hero.mood('determined').loop(shiver);
    stink(this.#bin.leSeSpine, { lasting: true, x: 110, y: 330, scale: 0.6 });
    // It snows behind the people, so that no flake lies on a face.
    snow(this.set.put(group('air', { width: 1000, height: 660 }), 500, 330), { lasting: true });
    this.set.addChild(this.regulars.bubbles.set({ order: 10 }));
  }

  /** He dives in, throws out so many pieces of rubbish, and comes up again. */
  *rummage(seconds: number, pieces: number): Script {
    const [bin, hips] = [this.#bin, this.#hips];
    Common5.playRecipe(rummaging);
    this.#find.destroyChildren();
    this.#hero.mood('determined').loop(burrow);
    this.#leap(HEAD_FIRST, -172, 150);
    yield LEAP_SECONDS;
    bin.rock();
    this.regulars.takeFright();
    for (const x of [-140, 140]) smoke(bin.leSeSpine, { ...DUST, x });
    for (let piece = 0; piece < pieces; piece++) {
      bin.spill();
      yield (seconds - LEAP_SECONDS - SURFACE_SECONDS) / pieces;
    }
    Common5.playRecipe(surfacing);
    this.#hero.wear(dirt()).mood('happy').loop(showOff);
    stopTweens(hips);
    hips.set({ ...this.set.at(BIN.x, BIN.y - HIPS), angle: 0 });
    glide(hips, SURFACE_SECONDS, this.set.at(...UPRIGHT), 'backOut');
    yield SURFACE_SECONDS;
    bin.settle();
  }

  /** The best of the haul shines above his head, until he has climbed out with it. */
  holdUp(goodId: number): void {
    const find = this.#find;
    stopTweens(find);
    find.set({ scale: 0 }).addChildren(prize(goodId, 120));
    glide(find, 0.25, { scale: 1 }, 'backOut');
  }

  /** Back on the street, he shows what he thinks of it. */
  climbOut(isLucky: boolean): void {
    this.#leap(BESIDE, 0, 130, 0.4);
    tween(this.#find).delay(1.3).to(0.2, { scale: 0 }, 'backIn').start();
    this.#hero.mood(isLucky ? 'happy' : 'disgusted').loop(shiver);
    this.#hero.starts(stand).play(isLucky ? cheer : sigh);
  }

  #leap([x, y]: readonly [number, number], angle: number, height: number, seconds = LEAP_SECONDS) {
    const hips = this.#hips;
    stopTweens(hips);
    glide(hips, seconds, { angle });
    tween(hips).jumpTo(seconds, this.set.at(x, y), height).start();
  }
}
