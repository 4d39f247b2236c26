import { Common5 } from '../../../../core/common5';
import {
  Blocker,
  Button,
  glide,
  HEIGHT,
  type Node,
  type Script,
  stopTweens,
  tween,
} from '../../../../engine';
import { bobbing } from '../../../../props/idling';
import { effects } from '../../../../sound/effects';
import { group, picture } from '../../../../ui/build';
import art from './portal.pictures';
import { nameSign } from './signs';
import signs from './signs.pictures';

const STEP_SECONDS = 1;
const ZOOM_SECONDS = 1.2;
/** The middle of the risen ring above the dais, and of the jade before it rises. */
const RING_Y = 104;
const JADE_Y = 46;
/** At this scale the light of the passage covers the screen from anywhere on the map. */
const FLOOD_SCALE = 30;

/**
 * The gate between the two ages: a stone dais with a slot for the jade, out of which a ring rises.
 * Put `node` on the map's set, and `cover` first among what lies above the controls.
 */
export class Portal {
  readonly slot: Node;
  readonly jade = picture('玉佩', art.jade, { y: JADE_Y, active: false });
  /** Says that something waits on the other side. */
  readonly mark = bobbing(picture('感叹号', signs.mark, { x: 44, y: 84, active: false }));
  readonly node: Node;
  /** Takes all touches while the gate moves. */
  readonly cover = group('guWanSpineMask', { width: 1000, height: HEIGHT, active: false });
  #isAtRest = true;
  readonly #swirl = picture('swirl', art.swirl);
  readonly #ring = group('ring', { scaleY: 0, y: 22 }, [
    group('light', { y: RING_Y - 22 }, [this.#swirl]),
    picture('stones', art.ring, { anchorY: 0 }),
  ]);

  /** `isSlotShown` is asked whenever the gate comes to rest. */
  constructor(
    whenTapped: () => void,
    private readonly isSlotShown: () => boolean = () => true,
  ) {
    const glow = picture('glow', art.slot);
    tween(glow)
      .to(0.8, { scale: 1.12 }, 'sineInOut')
      .to(0.8, { scale: 1 }, 'sineInOut')
      .repeat()
      .start();
    tween(this.#swirl).by(2.4, { angle: -360 }).repeat().start();
    this.slot = group(
      '玉佩卡槽',
      { y: JADE_Y, width: 130, height: 130, anchorY: 0.6, active: false },
      [glow, nameSign('玉佩卡槽', 'open', { y: -58 })],
    );
    this.slot.add(Button, { handler: whenTapped });
    this.cover.add(Blocker);
    this.node = group('古玩市场spine', {}, [
      picture('dais', art.dais, { anchorY: 0 }),
      this.#ring,
      this.slot,
      this.jade,
      this.mark,
    ]);
  }

  /** For the map's refresh, which must not interrupt the gate. */
  showSlot(): void {
    if (this.#isAtRest) this.slot.active = this.isSlotShown();
  }

  /** Kind 0 raises the ring (2 s); kind 1 also draws the player through it (3.2 s). Then `rest`. */
  *playGuWanSpine(kind: 0 | 1): Script {
    this.#isAtRest = false;
    this.cover.active = true;
    this.slot.active = false;
    for (const part of [this.jade, this.#ring]) stopTweens(part);
    this.jade.set({ active: true, y: JADE_Y + 90, scale: 1.5, angle: 0 });
    Common5.playRecipe(effects.sparkle);
    glide(this.jade, STEP_SECONDS, { y: JADE_Y, scale: 1, angle: -360 }, 'quadOut');
    yield STEP_SECONDS;
    this.jade.active = false;
    Common5.playRecipe(effects.stones);
    this.#swirl.scale = 0;
    tween(this.#swirl).delay(0.4).to(0.6, { scale: 1 }, 'backOut').start();
    glide(this.#ring, STEP_SECONDS, { scaleY: 1 }, 'backOut');
    yield STEP_SECONDS;
    if (kind === 1) yield* this.#drawIn();
  }

  /** Sinks the ring and gives the map back to the player. */
  rest(): void {
    this.#isAtRest = true;
    this.cover.active = false;
    this.jade.active = false;
    this.showSlot();
    tween(this.#ring).delay(0.3).to(0.4, { scaleY: 0 }, 'quadIn').start();
  }

  *#drawIn(): Script {
    const { x, y } = this.#swirl.toWorld();
    const screen = this.cover.parent as Node;
    const flood = screen.addChild(picture('flood', art.swirl, screen.fromWorld(x, y)));
    Common5.playRecipe(effects.wind);
    tween(flood)
      .to(ZOOM_SECONDS, { scale: FLOOD_SCALE, angle: -300 }, 'quadIn')
      .to(0.5, { opacity: 0 })
      .call(() => flood.destroy())
      .start();
    yield ZOOM_SECONDS;
  }
}
