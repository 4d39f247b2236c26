import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import { all, Button, glide, type Node, type Script, stopTweens, tween } from '../../../engine';
import type { SceneSet } from '../../../props/set';
import type { Merge } from '../../../rules';
import { group, picture } from '../../../ui/build';
import { sparkle } from '../../../ui/sparkle';
import { TRAY_PLACES, traySpot } from './layout';
import art from './pictures';
import { LIFT, type LuoSi, luoSi, TURN_SECONDS } from './screw';
import { clack, playSound } from './sounds';

const FLIGHT_SECONDS = 0.2;
const SLIDE_SECONDS = 0.1;
/** The drawing order of a screw in the tray, and in the air. */
const ORDER = { resting: 1, flying: 2 };

/** The tray: its screws, largest first, and the marks on the places that aren't open. */
export class Tray {
  readonly #screws: LuoSi[];
  readonly #videoMark: Node;

  /** `videoPlace` is the first place that isn't open by itself; those after it are locked. */
  constructor(
    private readonly set: SceneSet,
    numbers: number[],
    private readonly videoPlace: number,
    unlock: () => void,
  ) {
    const sign = picture('video', ui.video, { y: 4 });
    this.#videoMark = group('孔洞视频标', { width: 70, height: 90 }, [sign]);
    set.put(this.#videoMark.with(Button, { handler: unlock }), ...traySpot(videoPlace));
    for (let place = videoPlace + 1; place < TRAY_PLACES; place++) {
      set.put(picture('孔洞不可点击', art.lock, { anchorY: 0.45 }), ...traySpot(place));
    }
    this.#screws = numbers.map((number, place) => {
      const screw = luoSi(number, LIFT.up);
      set.addChild(screw.node.set({ ...this.#at(place), order: ORDER.resting }));
      return screw;
    });
  }

  showSlots(slots: number): void {
    this.#videoMark.active = slots <= this.videoPlace;
  }

  get size(): number {
    return this.#screws.length;
  }

  /** The screw flies to its place and turns up there, while the smaller ones make room. */
  *receive(screw: LuoSi, place: number): Script {
    const { node } = screw;
    this.#screws.splice(place, 0, screw);
    this.closeUp(place + 1);
    stopTweens(node);
    node.set({ name: 'luosi', order: ORDER.flying, opacity: 255, scale: 1.15 });
    yield tween(node).jumpTo(FLIGHT_SECONDS, this.#at(place), 70).play();
    Common5.playRecipe(clack);
    screw.turnTo(LIFT.up);
    node.set({ order: ORDER.resting, scaleY: 0.8 });
    glide(node, 0.15, { scale: 1 }, 'backOut');
  }

  /** The second and the third screw jump onto the first, which takes the next number. */
  *merge({ samePosTab: [first], heChengNumber }: Merge): Script {
    const kept = this.#screws[first] as LuoSi;
    playSound('合成螺丝');
    const others = this.#screws.splice(first + 1, 2);
    const jumps = others.map((screw, n) => {
      screw.turnTo(LIFT.down);
      return tween(screw.node.set({ order: ORDER.flying }))
        .delay(TURN_SECONDS)
        .jumpTo(0.2 + n * 0.1, { x: kept.node.x, y: kept.node.y + LIFT.up }, 30)
        .to(0, { opacity: 0 })
        .play();
    });
    yield all(...jumps, this.closeUp(first + 1));
    for (const { node } of others) node.destroy();
    kept.numIndex = heChengNumber;
    sparkle(kept.head);
    glide(kept.head.set({ scale: 1.4 }), 0.25, { scale: 1 }, 'backOut');
  }

  /** A target screw is the largest, so it stands first. */
  takeFirst(): LuoSi {
    const screw = this.#screws.shift() as LuoSi;
    screw.node.order = ORDER.flying;
    return screw;
  }

  /** From that place on, each screw ducks, slides to where it now belongs and turns up again. */
  closeUp(from = 0) {
    const slides = this.#screws.slice(from).map((screw, n) => {
      screw.turnTo(LIFT.down);
      return tween(screw.node)
        .delay(TURN_SECONDS)
        .to(SLIDE_SECONDS, this.#at(from + n))
        .call(() => screw.turnTo(LIFT.up))
        .play();
    });
    return all(...slides);
  }

  /** The tray is full. */
  rattle(): void {
    for (const { head } of this.#screws) {
      tween(head)
        .to(0.05, { angle: 12 })
        .to(0.1, { angle: -12 })
        .to(0.05, { angle: 0 })
        .repeat(4)
        .start();
    }
  }

  #at(place: number) {
    return this.set.at(...traySpot(place));
  }
}
