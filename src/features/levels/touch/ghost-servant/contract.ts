/*
 * Lays a contract over the room and holds the player there until the handprint is touched. `sign`
 * is a script for the caller to run: it waits for the touch, brings up the red print, calls
 * `announce`, and burns the paper.
 */
import { Blocker, Ending, glide, HEIGHT, type Script, tween } from '../../../../engine';
import { fire } from '../../../../props/effects/fire';
import { group, picture } from '../../../../ui/build';
import { curtain } from '../../../../ui/popup';
import art from './pictures';

const HAND = { y: -190, opacity: 0 };

/** The paper that makes the player a servant. One touch of the handprint seals it. */
export class Contract {
  readonly #outline = picture('shouYin1', art.handprint, { ...HAND, tint: 0xc8a890 });
  readonly #print = picture('shouYin2', art.handprint, { ...HAND, tint: 0xd82c2c });
  readonly #area = group('shouYinTouchArea', { y: HAND.y, width: 220, height: 220 });
  readonly #paper = picture('qiYueSprite', art.contract).addChildren(
    this.#outline,
    this.#print,
    this.#area,
  );
  readonly node = group('qiYueNode', { width: 1000, height: HEIGHT }, [
    curtain(220),
    this.#paper,
  ]).with(Blocker);

  /** Ends when the paper has burnt. */
  *sign(announce: () => void): Script {
    const touched = new Ending();
    // The listener is set before the outline appears, so an early touch counts as well.
    this.#area.onTouch('start', () => touched.reach());
    // Not yielded, so the outline fades in while the script already waits for the touch.
    tween(this.#outline).delay(2).to(0.5, { opacity: 255 }).start();
    yield touched.wait;
    yield 1.5;
    // Here the delay follows the fade, which leaves the finished print in view for a second before
    // the announcement.
    yield tween(this.#print).to(0.5, { opacity: 255 }).delay(1).play();
    announce();
    for (const x of [-180, -60, 60, 180]) fire(this.#paper, { x, y: -320, scale: 1.6 });
    yield glide(this.#paper, 1, { tint: 0x302020, opacity: 0 }, 'quadIn');
    // Switching the node off also takes its blocker away, and the room can be touched.
    this.node.active = false;
  }
}
