import { Common5 } from '../../../core/common5';
import { type Node, tween } from '../../../engine';
import { cat } from '../../../props/animals/cat';
import { sceneSet } from '../../../props/set';
import { group, picture } from '../../../ui/build';
import { goodIcon } from '../../../ui/good-icon';
import { sparkle } from '../../../ui/sparkle';
import { AboveBubbles } from '../../../ui/speech-bubble';
import { keeper } from './keeper';
import { SLOTS } from './rules';
import art from './shop.pictures';
import { SLOT, type Slot, slot } from './slot';
import { till } from './sounds';

const COLUMNS = 3;
// In the backdrop's drawing.
const COUNTER = { x: 500, top: 440, surface: 548 };
const SHELF_MIDDLE = 884;
/** No more pieces than these fly for one purchase. */
const MOST_FLYING = 5;

/** The village shop: the keeper behind her counter, whose front is the shelf. */
export class Shop {
  readonly set = sceneSet('shop', art.shop);
  readonly keeper = keeper();
  readonly slots: Slot[];
  readonly till = picture('till', art.till, { anchorY: 0 });
  readonly #cat = cat('店猫', { fur: '#8c8490', marks: '#5c5464' }, { scale: 0.62 }).loop('sleep');

  constructor(onSlot: (index: number) => void) {
    const { set } = this;
    this.slots = Array.from({ length: SLOTS }, (_, index) => slot(() => onSlot(index)));
    const views = this.slots.map(({ node }, index) =>
      node.set({
        x: ((index % COLUMNS) - 1) * SLOT.width,
        y: (1 - Math.floor(index / COLUMNS)) * SLOT.height,
      }),
    );
    const doll = set.put(this.keeper.doll, 650, 664);
    const counter = set.put(
      picture('counter', art.counter, { anchorY: 1 }),
      COUNTER.x,
      COUNTER.top,
      doll,
    );
    set.put(this.#cat, 410, COUNTER.surface + 4, counter);
    set.put(this.till, 524, COUNTER.surface + 6, counter);
    set.put(group('huojia', {}, views), COUNTER.x, SHELF_MIDDLE, counter);
    // Her bubble keeps off her hands and the goods.
    set.area('noBubbles', 190, COUNTER.top, 620, 740).add(AboveBubbles);
    set.addChild(this.keeper.bubbles);
  }

  /** The till rings, and what was bought hops from its board to the player. */
  handOver(index: number, goodId: number, count: number): void {
    const from = (this.slots[index] as Slot).node;
    Common5.playRecipe(till);
    sparkle(from);
    tween(this.till)
      .jumpTo(0.3, this.set.at(524, COUNTER.surface + 6), 14, 2)
      .start();
    for (let n = 0; n < Math.min(count, MOST_FLYING); n++) {
      this.#fly(goodIcon(goodId, 116, Common5.getRelativePosition(from, this.set)), n * 0.1);
    }
  }

  /** New goods drop onto the boards, which wakes the cat. */
  deliver(): void {
    for (const [index, view] of this.slots.entries()) view.arrive(index);
    this.#cat.play('startle');
  }

  #fly(piece: Node, delay: number): void {
    this.set.addChild(piece);
    tween(piece).delay(delay).to(0.5, { scale: 1.7, angle: 25 }).to(0.2, { opacity: 0 }).start();
    tween(piece)
      .delay(delay)
      .jumpTo(0.7, this.set.at(500, 1090), 300)
      .call(() => piece.destroy())
      .start();
  }
}
