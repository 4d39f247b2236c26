import { Blocker, glide, type Node, stopTweens, tween } from '../../../engine';
import type { SceneSet } from '../../../props/set';
import { picture } from '../../../ui/build';
import { GLASS, ROWS_IN_VIEW, rackSpot } from './layout';
import art from './pictures';
import { LIFT, type LuoSi, luoSi } from './screw';
import { playSound } from './sounds';

const SLIDE_SECONDS = 0.1;
/** Each row further back is smaller by this share. */
const SHRINK = 0.018;

/** The eight columns under their glass cover. A screw's node is named "luosi<column>_<position>". */
export class Rack {
  /** Called when a screw was taken from under the cover, which is back. */
  whenCovered = () => {};
  readonly #columns: LuoSi[][];
  readonly #glass = picture('zhaoziNode', art.glass).with(Blocker);

  constructor(
    private readonly set: SceneSet,
    columns: number[][],
    whenTouched: (screw: LuoSi) => void,
  ) {
    this.#columns = columns.map((numbers, column) =>
      numbers.map((number, position) => {
        const screw = luoSi(number, LIFT.down);
        set.addChild(screw.node.set(this.#assign(screw.node, column, position)));
        screw.node.onTouch('start', () => {
          playSound('点击螺丝');
          whenTouched(screw);
        });
        return screw;
      }),
    );
    set.addChild(this.#glass.set(set.at(...GLASS)));
  }

  fronts(): Node[] {
    return this.#columns.flatMap(([front]) => front?.node ?? []);
  }

  /** Nothing for a screw that has left its column. */
  addressOf(screw: LuoSi): { column: number; position: number } | undefined {
    const column = this.#columns.findIndex((screws) => screws.includes(screw));
    const position = this.#columns[column]?.indexOf(screw);
    return position === undefined ? undefined : { column, position };
  }

  /** The screws behind the taken one slide forward. One taken from under the cover brings it back. */
  take(column: number, position: number): void {
    const screws = this.#columns[column] as LuoSi[];
    screws.splice(position, 1);
    screws.slice(0, ROWS_IN_VIEW).forEach(({ node }, index) => {
      const place = this.#assign(node, column, index);
      glide(node, SLIDE_SECONDS, place);
    });
    if (position === 0) return;
    this.#closeCover();
    this.whenCovered();
  }

  /** Whether the cover is off, and every screw in reach. */
  get isOpen(): boolean {
    return !(this.#glass.get(Blocker) as Blocker).enabled;
  }

  liftCover(): void {
    const glass = this.#glass;
    stopTweens(glass);
    (glass.get(Blocker) as Blocker).enabled = false;
    tween(glass)
      .to(0.25, { y: this.set.at(...GLASS).y + 140, opacity: 0 }, 'quadOut')
      .call(() => glass.set({ active: false }))
      .start();
  }

  #closeCover(): void {
    const glass = this.#glass.set({ active: true });
    stopTweens(glass);
    (glass.get(Blocker) as Blocker).enabled = true;
    glide(glass, 0.15, { ...this.set.at(...GLASS), opacity: 255 });
  }

  /** Gives a screw's node that place in a column, and returns how it has to look there. */
  #assign(node: Node, column: number, position: number) {
    const active = position < ROWS_IN_VIEW;
    node.set({ name: `luosi${column}_${position}`, order: -1 - position, active });
    const scale = 1 - SHRINK * Math.min(position, ROWS_IN_VIEW);
    return { ...this.set.at(...rackSpot(column, position)), scale, opacity: active ? 255 : 0 };
  }
}
