import { Button, glide, type Node, stopTweens, tween } from '../../../engine';
import { group, OUTLINED, picture, text } from '../../../ui/build';
import { pointingHand } from '../../../ui/hand';
import art from './pictures';

/** A stick at rest and on the skin, in degrees. */
const STICK = { raised: 28, down: 66 };

/** The war drum, seen as its drummer sees it. */
export class Drum {
  readonly node: Node;
  readonly #body = picture('鼓', art.drum);
  readonly #sticks = [-1, 1].map((side) =>
    picture('鼓槌', art.drumstick, {
      x: side * 190,
      y: -70,
      anchorY: 0.1,
      angle: side * STICK.raised,
    }),
  );
  readonly #hand = pointingHand('手指箭头', { x: 66, y: 38 });
  #beats = 0;

  constructor(handler: () => void) {
    this.node = group('jiGuSpine', { width: 420, height: 250 }, [
      this.#body,
      ...this.#sticks,
      text('hint', '敲击鼓面可以加速战斗', { y: -112 }, { ...OUTLINED, size: 30 }),
      this.#hand,
    ]).with(Button, { handler, sound: '', pressedScale: 1 });
  }

  /** Left and right in turn. */
  beat(): void {
    this.#hand.active = false;
    const stick = this.#sticks[this.#beats++ % 2] as Node;
    const side = Math.sign(stick.x);
    stopTweens(stick);
    glide(stick.set({ angle: side * STICK.down }), 0.25, { angle: side * STICK.raised }, 'backOut');
    stopTweens(this.#body);
    glide(this.#body.set({ scaleX: 1.06, scaleY: 0.92 }), 0.3, { scaleX: 1, scaleY: 1 }, 'backOut');
    const ring = this.#body.addChild(picture('声浪', art.ring, { y: 36, scale: 0.4 }));
    tween(ring)
      .to(0.45, { scale: 1.5, opacity: 0 }, 'quadOut')
      .call(() => ring.destroy())
      .start();
  }
}
