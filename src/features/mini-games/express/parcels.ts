import { glide, type Node, type Picture, type Point, Sprite } from '../../../engine';
import type { SceneSet } from '../../../props/set';
import { group, picture, text } from '../../../ui/build';
import art from './pictures';
import { labelOf, PARCELS } from './requests';

/** The first parcel's foot and the steps to the others, in the backdrop's drawing. */
const SHELF = { x: 266, y: 464, across: 96, down: 112, columns: 4 };
const WRAPPINGS = [art.carton, art.blueBag, art.tallCarton, art.foamBox, art.pinkBag];

const UNCLAIMED = {
  kuaiDiXiang: { small: art.oldBox, closeUp: art.oldBoxClose, opened: art.oldBoxOpen },
  kuaiDiDia: { small: art.oldBag, closeUp: art.oldBagClose, opened: art.oldBagOpen },
};
/** The heap of the unclaimed, from back to front: kind, foot and tilt. */
const HEAP = [
  ['kuaiDiDia', 322, 1184, 5],
  ['kuaiDiXiang', 424, 1180, -4],
  ['kuaiDiDia', 522, 1186, -7],
  ['kuaiDiXiang', 272, 1256, 0],
  ['kuaiDiDia', 378, 1258, 0],
  ['kuaiDiXiang', 484, 1256, 0],
] as const;

const kindOf = ({ name }: Node) => UNCLAIMED[name as keyof typeof UNCLAIMED];
export const closeUpOf = (parcel: Node): Picture => kindOf(parcel).closeUp;
export const openedOf = (parcel: Node): Picture => kindOf(parcel).opened;
export const wrappingOf = (parcel: Node) => parcel.get(Sprite)?.picture as Picture;

/** The numbered parcels on the shelf and the heap of those that nobody has claimed. */
export class Parcels {
  readonly numbered: ReadonlyMap<number, Node>;
  readonly unclaimed: readonly Node[];

  constructor(set: SceneSet) {
    this.numbered = new Map(
      PARCELS.map((number, i) => {
        const [row, column] = [Math.floor(i / SHELF.columns), i % SHELF.columns];
        const foot = set.at(SHELF.x + column * SHELF.across, SHELF.y + row * SHELF.down);
        return [number, numberedParcel(number, WRAPPINGS[(i * 2) % 5] as Picture, foot)];
      }),
    );
    this.unclaimed = HEAP.map(([kind, x, y, angle]) =>
      picture(kind, UNCLAIMED[kind].small, { ...set.at(x, y), anchorY: 0, angle }),
    );
    set.put(group('bianHaoKuaiDi', {}, [...this.numbered.values()]), 500, 0).set({ y: 0 });
    set.put(group('wuBianHaoKuaiDi', {}, [...this.unclaimed]), 500, 1256).set({ y: 0 });
  }

  /** Those that are gone spring up again in their places. */
  refill(): void {
    for (const parcel of [...this.numbered.values(), ...this.unclaimed]) {
      parcel.set({ scale: parcel.active ? 0.9 : 0.7, active: true });
      glide(parcel, 0.3, { scale: 1 }, 'backOut');
    }
  }
}

function numberedParcel(number: number, wrapping: Picture, foot: Point): Node {
  return picture(`kuaiDi${number}`, wrapping, { ...foot, anchorY: 0 }).addChildren(
    text('number', labelOf(number), { y: 30 }, { size: 28, bold: true, color: 0x2c2434 }),
  );
}
