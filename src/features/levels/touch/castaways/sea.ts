import { Mask, Node, type Script, stopTweens, tween } from '../../../../engine';
import { fadeIn, hide } from '../../../../kit/visibility';
import { smoke, steam, stink } from '../../../../props/effects/clouds';
import { bobbing, swaying } from '../../../../props/idling';
import type { SceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import art from './sea.pictures';

const RUBBISH = [
  ['drum', 456, 1020],
  ['drum', 270, 700],
  ['fishBone', 300, 1042],
  ['boot', 740, 1034],
  ['bottle', 230, 850],
  ['fishBone', 740, 620],
] as const;
/** The tops of the backdrop's chimneys. */
const CHIMNEYS = [
  [220, 356],
  [730, 320],
  [800, 356],
] as const;
const LEAPERS = [
  ['dolphin', 450, 940, 0.3],
  ['fish', 480, 1040, 0.5],
  ['fish', 790, 1050, 1.6],
] as const;

/** A swimmer with a ring of foam; what lies below the node's place is under water. */
export function inWater(name: string, swimmer: Node, foamScale = 1): Node {
  const above = new Node('above').set({ width: 460, height: 400, anchorY: 0 }).with(Mask);
  const foam = picture('foam', art.foam, { scale: foamScale });
  return group(name, {}, [above.addChildren(swimmer), bobbing(foam, 3, 0.5)]);
}

/** The water, the sky and the beach: first polluted, then clean. */
export class Sea {
  readonly #clean: Node;
  readonly #rubbish: Node[];
  readonly #fumes;

  constructor(private readonly set: SceneSet) {
    const { order } = set.backdrop.set({ name: '污染背景' });
    this.#clean = set.addChild(picture('干净背景', art.clean, { order: order + 1, ...HIDDEN }));
    this.#rubbish = RUBBISH.map(([look, x, y], i) =>
      swaying(bobbing(set.put(picture('垃圾', art[look]), x, y), 6, 0.9 + i / 10), 6, 1.3),
    );
    this.#fumes = CHIMNEYS.map(([x, y]) =>
      steam(set.put(new Node('烟囱'), x, y), { lasting: true, colour: '#5a5666', scale: 0.8 }),
    );
    for (const thing of this.#rubbish.slice(0, 2)) stink(thing, { lasting: true, scale: 0.5 });
  }

  *cleanUp(): Script {
    for (const fume of this.#fumes) fume.node.destroy();
    for (const thing of this.#rubbish) {
      stopTweens(thing);
      smoke(this.set, { x: thing.x, y: thing.y, scale: 0.5, silent: true });
      tween(thing).by(0.5, { y: 160, angle: 360, scale: -1 }, 'quadOut').start();
    }
    yield fadeIn(this.#clean, 0.7);
    hide(this.set.backdrop, ...this.#rubbish);
    for (const [look, x, y, pause] of LEAPERS) this.#leap(picture('鱼', art[look]), x, y, pause);
  }

  /** Leaps to the left out of the water, again and again. */
  #leap(fish: Node, x: number, y: number, pauseSeconds: number): void {
    const from = { ...this.set.at(x, y), angle: -50, opacity: 0 };
    this.set.put(fish, x, y).set(from);
    tween(fish)
      .parallel(
        tween(fish).jumpTo(1.2, this.set.at(x - 170, y), 70),
        tween(fish).to(1.2, { angle: 50 }),
        tween(fish).to(0.15, { opacity: 255 }).delay(0.9).to(0.15, { opacity: 0 }),
      )
      .to(0, from)
      .delay(pauseSeconds)
      .repeat()
      .start();
  }
}
