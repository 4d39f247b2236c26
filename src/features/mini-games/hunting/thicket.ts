import { Common5 } from '../../../core/common5';
import { soft } from '../../../core/pictures';
import { glide, type Node, type Picture, type Script, tween } from '../../../engine';
import type { SceneSet } from '../../../props/set';
import { group, picture } from '../../../ui/build';
import art from './pictures';
import { rustle } from './sounds';

/** Where the bushes stand in the backdrop's drawing, and their scale. */
const BUSHES = [
  [742, 668, 1],
  [470, 612, 0.8],
  [770, 850, 1.05],
] as const;
/** These show themselves between the shots. */
const WILDLIFE = [art.deer, art.hare, art.rooster, art.squirrel];

/** The bushes of the clearing, and what lives in them. */
export class Thicket {
  readonly #bushes: Node[];

  constructor(private readonly set: SceneSet) {
    this.#bushes = BUSHES.map(([x, y, scale], i) => {
      const bush = picture('bush', i % 2 ? art.redBush : art.greenBush, { anchorY: 0.06, scale });
      return set.put(bush.addChildren(blinkingEyes(1.7 + i * 0.6)), x, y);
    });
  }

  /** An animal bounds out of the n-th bush to a point of the drawing. */
  flush(body: Node, n: number, [x, y]: readonly [number, number], seconds: number): Node {
    const [fromX, fromY] = BUSHES[n % BUSHES.length] ?? BUSHES[0];
    body.y = body.height * 0.42;
    const shadow = picture('shadow', soft.shadow, { width: 110, height: 30 });
    const animal = group('animal', { scale: 0.4 }, [shadow, body]);
    this.set.stand(animal, fromX, fromY - 4);
    this.#shake(n);
    tween(body).jumpTo(0.36, { x: 0, y: body.y }, 46).repeat().start();
    glide(animal, 0.25, { scale: 1 });
    glide(animal, seconds, this.set.at(x, y));
    return animal;
  }

  /** The n-th passer-by crosses the clearing from one bush to another. */
  *cross(n: number): Script {
    const [x, y] = BUSHES[(n + 1) % 2] ?? BUSHES[0];
    const body = picture('icon', WILDLIFE[n % WILDLIFE.length] as Picture, {
      scaleX: n % 2 ? -1 : 1,
    });
    const animal = this.flush(body, n % 2, [x, y - 4], 1.8);
    yield 1.6;
    this.#shake((n + 1) % 2);
    yield glide(animal, 0.2, { scale: 0.3 });
    animal.destroy();
  }

  #shake(n: number): void {
    const bush = this.#bushes[n % BUSHES.length] as Node;
    tween(bush).to(0.06, { angle: 5 }).to(0.1, { angle: -4 }).to(0.1, { angle: 0 }).start();
    Common5.playRecipe(rustle);
  }
}

function blinkingEyes(everySeconds: number): Node {
  const eyes = picture('eyes', art.eyes, { x: -14, y: 62 });
  tween(eyes).delay(everySeconds).to(0.08, { scaleY: 0.1 }).to(0.1, { scaleY: 1 }).repeat().start();
  return eyes;
}
