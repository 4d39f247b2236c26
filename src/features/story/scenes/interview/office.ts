import { glide, type Node, tween } from '../../../../engine';
import { ASSISTANT, HERO_IN_VEST } from '../../../../people/cast';
import { held } from '../../../../people/look';
import { foldArms, idle, laugh, sitOn } from '../../../../people/movements/basics';
import { clap, sigh, stamp } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { bowTie, sunglasses } from '../../../../people/wardrobe/accessories';
import { sceneSet } from '../../../../props/set';
import { group, picture, redraw } from '../../../../ui/build';
import art from './pictures';

const TREASURES = [art.trophy, art.radio, art.vase, art.teapot, art.clock, art.ham];
const SHELF_PITCH = 100;
/** From the shelf to above the screen. */
const HOIST = 520;

/** The hut as a head office. While the applicant charms him, her accomplice fishes the shelf empty. */
export class Office {
  readonly set = sceneSet('gameNode', art.office, { far: [950, 1.36], near: [1130, 1.6] });
  readonly people = person('启兰', ASSISTANT);
  readonly hero = person('男主', HERO_IN_VEST, { scale: 1.6 }).wear(bowTie()).starts(sitOn());
  readonly #safe = this.set.put(picture('保险柜', art.safe, { anchorY: 0, scale: 0.92 }), 516, 948);
  readonly #shelf = this.set.put(group('家当', {}), 500, 432);
  /** What is still on the shelf. */
  #treasures: Node[] = [];

  constructor() {
    const { set } = this;
    const chair = set.put(picture('老板椅', art.bossChair, { anchorY: 0 }), 306, 1010);
    set.put(this.hero, 326, 1090, chair);
    set.put(picture('办公桌', art.desk, { anchorY: 0 }), 374, 1170);
  }

  reset(): void {
    this.set.stand(this.people, 680, 1122).face('left').mood('happy').loop(idle);
    this.hero.mood('happy').loop(idle);
    this.#shelf.destroyChildren();
    this.#treasures = TREASURES.map((treasure, i) => {
      const x = (i - (TREASURES.length - 1) / 2) * SHELF_PITCH;
      return this.#shelf.addChild(picture('宝贝', treasure, { x }));
    });
  }

  /** While he applauds, she sets to work. */
  hire(): void {
    const { people } = this;
    const { x, y } = this.set.at(676, 966);
    this.hero.mood('laughing').loop(clap);
    people.mood('love').walkTo(x, y)(() => {
      redraw(this.#safe, art.openSafe);
      people.face('left').mood('sly').wear(sunglasses()).hold(held(art.loot)).loop(idle);
    });
  }

  refuse(): void {
    this.people.mood('disgusted').face('right').loop(foldArms);
    this.hero.mood('sad').loop(sigh);
  }

  /** How she takes an answer. */
  react(isPleased: boolean): void {
    this.people.mood(isPleased ? 'sly' : 'cross').play(isPleased ? clap : stamp);
    this.hero.mood(isPleased ? 'smug' : 'worried');
    if (!isPleased) return;
    this.hero.play(laugh);
    this.#fish();
  }

  #fish(): void {
    const treasure = this.#treasures.pop();
    if (!treasure) return;
    const hook = treasure.addChild(picture('鱼钩', art.hook, { anchorY: 0, y: HOIST }));
    glide(hook, 0.5, { y: 20 }, 'quadOut');
    tween(treasure)
      .delay(0.7)
      .to(1.1, { y: HOIST }, 'quadIn')
      .call(() => treasure.destroy())
      .start();
  }
}
