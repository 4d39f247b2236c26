/*
 * Places the tomb's six chests and animates them. Each chest holds an open and a shut drawing, of
 * which one is active; `burst` and `shut` swap them and let the one now shown bounce in a puff of
 * dust. Both change only the view, so whoever calls them keeps the save record in step.
 */
import { Common5 } from '../../../core/common5';
import { things } from '../../../core/pictures';
import { glide, type Node, tween } from '../../../engine';
import { smoke } from '../../../props/effects/clouds';
import { twinkling } from '../../../props/idling';
import type { SceneSet } from '../../../props/set';
import { group, picture } from '../../../ui/build';
import art from './pictures';
import { creak } from './sounds';

/** Each chest's foot and where the hero stands to open it, in the backdrop's drawing. */
export const CHESTS = [
  { foot: [500, 668], beside: [384, 744], scale: 1.08 },
  { foot: [296, 912], beside: [440, 922], scale: 0.94 },
  { foot: [704, 912], beside: [560, 922], scale: 0.94 },
  { foot: [298, 1140], beside: [424, 1090], scale: 1 },
  { foot: [500, 1160], beside: [390, 1100], scale: 1 },
  { foot: [702, 1140], beside: [576, 1090], scale: 1 },
] as const;

/** The first is the king's own. */
const ROYAL = { name: '宝箱2', shut: art.royal, open: art.royalOpen, closeUp: art.royalClose };
const BRONZE = { name: '宝箱1', shut: art.bronze, open: art.bronzeOpen, closeUp: art.bronzeClose };
/**
 * Two puffs rise for each bounce, twelve when the whole vault shuts, so they stay silent beside
 * the creak and the slam.
 */
const DUST = { y: 30, colour: '#b8c4bc', scale: 0.4, silent: true } as const;

/** One of the six. */
export class Chest {
  readonly node: Node;
  readonly beside: readonly [x: number, y: number];
  readonly #kind: typeof ROYAL;
  readonly #kai: Node;
  readonly #guan: Node;

  constructor(
    set: SceneSet,
    readonly index: number,
    isOpen: boolean,
  ) {
    // The index must lie within `CHESTS`; the cast hides a missing entry from the type checker,
    // and taking it apart would throw.
    const { foot, beside, scale } = CHESTS[index] as (typeof CHESTS)[number];
    this.beside = beside;
    this.#kind = index === 0 ? ROYAL : BRONZE;
    const glint = picture('glint', things.sparkle, { x: 56, y: 122, scale: 0.45 });
    // Both drawings are anchored at their lower edge, so the taller open one stands on the same
    // foot and the bounce squashes towards the ground.
    this.#kai = picture('kai', this.#kind.open, { anchorY: 0 });
    this.#guan = picture('guan', this.#kind.shut, { anchorY: 0 });
    // The glint belongs to the shut drawing and vanishes with it. Its number runs from 0.7 for the
    // first chest to 1.35 for the sixth, so that they don't twinkle in step.
    this.#guan.addChild(twinkling(glint, 0.7 + index * 0.13));
    const place = { width: 180, height: 150, anchorY: 0, scale };
    this.node = set.put(group(`node_${index}`, place, [this.#kai, this.#guan]), foot[0], foot[1]);
    this.#show(isOpen);
  }

  closeUp(): Node {
    return picture(this.#kind.name, this.#kind.closeUp);
  }

  /** The lid flies up before a shaft of light. */
  burst(): void {
    Common5.playRecipe(creak);
    this.#show(true);
    this.#bounce(this.#kai);
    // Starts flat at the chest's mouth, shoots up in 0.2 seconds, stands for 1 and fades in 0.5.
    // It must be destroyed then, or a chest opened again and again would gather unseen nodes.
    const light = picture('light', art['soft/shaft'], { y: 92, anchorY: 0, scaleY: 0 });
    tween(this.node.addChild(light))
      .to(0.2, { scaleY: 1 }, 'quadOut')
      .delay(1)
      .to(0.5, { opacity: 0 })
      .call(() => light.destroy())
      .start();
  }

  /**
   * Makes no sound itself, as the vault plays one slam for all six. A chest that is shut already
   * bounces as well.
   */
  shut(): void {
    this.#show(false);
    this.#bounce(this.#guan);
  }

  #show(isOpen: boolean): void {
    this.#kai.active = isOpen;
    this.#guan.active = !isOpen;
  }

  #bounce(shown: Node): void {
    // Sets the squashed shape at once and glides back from it; `backOut` overshoots a little
    // before it settles.
    glide(shown.set({ scaleX: 1.14, scaleY: 0.76 }), 0.3, { scaleX: 1, scaleY: 1 }, 'backOut');
    for (const x of [-80, 80]) smoke(this.node, { ...DUST, x });
  }
}
