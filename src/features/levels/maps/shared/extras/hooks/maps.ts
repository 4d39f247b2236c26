/*
 * Holds what sets single maps apart from the common rules, as overrides of the hooks that the base
 * class calls on touches, taps, drops and finds. Hooks written as generators are scripts: each
 * `yield` waits for seconds or for an animation, so their order is the order on the screen. Nodes
 * are looked up by path when needed, so a level must use the names given here.
 */
import { Common5 } from '../../../../../../core/common5';
import {
  clock,
  contains,
  Node,
  type Point,
  type Script,
  Sprite,
  type Touch,
  tween,
} from '../../../../../../engine';
import { playFigure } from '../../../../../../kit/figure';
import { hide, show } from '../../../../../../kit/visibility';
import type { Reactions } from '../../../../shared';
import { encircle } from '../../../../shared/finds/map-set';
import type { Props } from '../../zhao-cha';
import { endingAfter, HookedMap } from './hooked-map';

const LONG_PRESS_SECONDS = 1;
const VOICE_DELAY_SECONDS = 0.5;
/** Under the home button. */
const ICON_PLACE = { x: -240, y: 480 };

const holds = (node: Node, { x, y }: Point) => contains(node.worldBox(), x, y);

/** A stone door opens to a long press; leaves and a tablecloth give way to swipes. */
export abstract class Map515 extends HookedMap {
  /**
   * Game time of the latest touch on the set, wherever it began.
   */
  #pressedAt = 0;

  /**
   * Keyed by the name of the swiped node. The cloth's item unlocks only when its animation is
   * over, the one behind the leaves at once.
   */
  override reactions: Reactions<this> = {
    shuYeTouchArea() {
      this.unlock('MangSheJing');
      tween(this.at('feiChaDianNode/shuYe')).by(0.2, { x: 150 }).start();
    },
    *ZhuoBuTouchNode() {
      yield playFigure(this.at('feiChaDianNode/ZhuoBuSpine'), 'zhuobu');
      this.unlock('HongHaiEr');
    },
  };

  override onLoad(): void {
    super.onLoad();
    const { set } = this.stage;
    set.onTouch('start', () => {
      this.#pressedAt = clock.time;
    });
    // A cancelled touch counts as a release too.
    for (const kind of ['end', 'cancel'] as const) {
      set.onTouch(kind, (touch) => this.run(this.#lifted(touch)));
    }
  }

  *#lifted(touch: Touch): Script {
    const door = this.at('feiChaDianNode/ShiMenTouchNode');
    const isLong = clock.time - this.#pressedAt > LONG_PRESS_SECONDS;
    // The release must lie on the door after more than 1 s. Hiding the door next makes this happen
    // once, as a later press finds it inactive.
    if (!isLong || !door.active || !holds(door, touch)) return;
    hide(door);
    this.voice('shitou1000');
    yield playFigure(this.at('feiChaDianNode/ShiMenSpine'), 'shimen');
    this.unlock('ZhuBaJie');
    this.voice('zhu2000');
  }
}

/** Each find has up to two voices; the parrot speaks first itself. */
export abstract class Map557 extends HookedMap {
  override readonly profile = endingAfter(5);

  /** Its props keep their place in the order. */
  override raise(): void {}

  /**
   * With `time` 1 and `time1` 2 the first voice starts at 0.5 s, the second at 1.5 s, and a find
   * of the parrot ends at 3.5 s. Without `sound` nothing happens, even if there is a `sound1`.
   */
  override *found(name: string): Script {
    const { sound, time = 0, sound1, time1 = 0 } = this.voices[name] ?? {};
    const isParrot = name === 'yingwu';
    if (!sound) return;
    yield VOICE_DELAY_SECONDS;
    if (name === 'butiao') this.loop('dxgz', 'animation');
    else if (!isParrot) this.loop('dxdl', 'shuohua1');
    this.sharedVoice(`sound/${sound}`);
    yield time;
    // The man talks during the second voice only if he answers the parrot; otherwise the first was
    // his and he rests.
    this.loop('dxdl', isParrot && sound1 ? 'shuohua1' : 'daiji');
    if (!sound1) return;
    this.sharedVoice(`sound/${sound1}`);
    yield time1;
    if (isParrot) this.loop('dxdl', 'daiji');
  }
}

/** The red cloth is no use on the wolf's head. */
export abstract class Map559 extends HookedMap {
  /**
   * Laid over the level's own rule for the prop, so this `missed` replaces one given there.
   */
  protected override propHooks: Props<this, string> = {
    hongbu: {
      missed() {
        if (!Common5.checkContainsNode(this.at('langtou'), this.at('hongbu'))) return;
        this.sharedVoice('8你不认识我了吗');
      },
    },
  };
}

/** Spot the difference: each item has a twin under "chaDianCopyNode", and either finds it. */
export abstract class Map560 extends HookedMap {
  override tapped(point: Point): void {
    // Each twin must bear the name of its item, whose state decides for both: locked or found
    // items are passed over.
    const twin = this.at('chaDianCopyNode').children.find((twin) => {
      const { isCanTouch, isFindOut } = this.item(twin.name);
      return isCanTouch && !isFindOut && holds(twin, point);
    });
    if (twin) this.findOnChaDian(twin.name);
  }

  /**
   * Runs whichever of the two was tapped, so the twin gets its ring in either case.
   */
  override found(name: string): void {
    encircle(this.at('chaDianCopyNode').child(name));
  }
}

/** The monkey king watches, and mocks a tap that finds nothing. */
export abstract class Map561 extends HookedMap {
  #findsAtLastTap = 0;

  override begin(): void {
    // Hung on the scene's root and not in the set, so it is no part of the map's picture.
    const icon = this.scene.root.addChild(new Node('iconNode').set(ICON_PLACE));
    Common5.getSpriteFrameFromBundle(this.bundle, 'texture/wukong', icon.add(Sprite));
  }

  override tapped(): void {
    // The finds must be counted before this runs: a rise from 0 to 1 since the last tap is a hit,
    // and an unchanged number is a miss.
    if (this.findTimes === this.#findsAtLastTap) this.voice('miss');
    this.#findsAtLastTap = this.findTimes;
  }

  override found(name: string): void {
    show(this.item(name).child('cd'));
  }
}
