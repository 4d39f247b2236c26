import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Script } from '../../../../engine';
import type { Garment } from '../../../../people/look';
import { handPrint } from '../../../../people/wardrobe/basics';
import { impact } from '../../../../props/effects/stars';
import { picture } from '../../../../ui/build';
import type { ZhaoCha } from '../shared';
import { slapped } from './cast';
import type { Name } from './record';
import type { Showroom } from './scene';

const SLAP_SECONDS = 0.5;
/** A heap holds so many pieces, each this many units from its middle at most. */
const HEAP = { pieces: 10, reach: 80 };
/** In a slot, so that each new print takes the place of the last. */
const HAND_PRINT: Garment = { ...handPrint(), slot: 'face' };

/** The swatter on the tycoon's cheeks: each slap knocks a piece of small change out of him. */
export class Slaps {
  #isSlapping = false;

  constructor(
    private readonly map: Pick<ZhaoCha<Name>, 'voice' | 'unlock'>,
    private readonly stage: Showroom,
  ) {}

  /** Slaps if the swatter is on a cheek, and the last slap is over. */
  *test(): Script {
    const { swatter, youlianArea, zuolianArea, laoban, heaps } = this.stage;
    const cheek = [youlianArea, zuolianArea].find((area) =>
      Common5.checkIntersectsBox(area, swatter),
    );
    if (!cheek || this.#isSlapping) return;
    const isRight = cheek === youlianArea;
    this.#isSlapping = true;
    this.map.voice('抽打');
    impact(cheek, { silent: true, scale: 0.6 });
    laoban.wear(HAND_PRINT).play(slapped(isRight ? -1 : 1));
    yield SLAP_SECONDS;
    this.#isSlapping = false;
    if (isRight) this.#drop(Common5.getRandomNum(0, 2) ? heaps.ones : heaps.lighters, cheek);
    else this.#drop(heaps.fives, cheek);
  }

  #drop({ name, piece, node }: Showroom['heaps']['ones'], cheek: Node): void {
    const scattered = () => Common5.getRandomNum(-HEAP.reach, HEAP.reach);
    const from = cheek.toWorld();
    node.children[HEAP.pieces - 1]?.destroy();
    this.map.unlock(name);
    const coin = node.addChild(picture('change', piece, node.fromWorld(from.x, from.y)));
    glide(coin, 0.4, { x: scattered(), y: scattered(), angle: 360 + scattered() }, 'sineIn');
  }
}
