import { glide, type Node, type Picture } from '../../../../engine';
import type { SceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import type { Hunt } from '../shared';
import { Hiders } from './hiders';
import type { HidingPlace } from './hiding-spots';

/** What the three parts of the flat are furnished with. */
export class Flat {
  readonly spots: Hiders[] = [];
  /** What changes in a place when its men are found. */
  readonly whenFound: Partial<Record<HidingPlace, () => void>> = {};

  constructor(
    readonly level: Hunt,
    readonly set: SceneSet,
  ) {}

  /** A hidden spot over a rectangle of the drawing. */
  hide(place: HidingPlace, box: readonly [number, number, number, number], before?: Node): Hiders {
    const [x, y, width, height] = box;
    const spot = new Hiders(place, width, height);
    this.spots.push(spot);
    return this.set.put(spot, x + width / 2, y + height / 2, before);
  }

  /** A door or a curtain, by the middle of the edge that it folds to. */
  hang(name: string, shown: Picture, edge: 'left' | 'right', x: number, y: number): Node {
    return this.set.put(picture(name, shown, { anchorX: edge === 'left' ? 0 : 1 }), x, y);
  }
}

/** Folds a door or a curtain to its edge; below 0 it swings past its hinge. */
export const fold = (node: Node, scaleX: number) => glide(node, 0.4, { scaleX }, 'quadOut');

/** Shows a spot whose men rise into it. */
export function emerge(spot: Hiders, seconds = 0.35): void {
  spot.active = true;
  for (const man of spot.men) {
    const { y } = man;
    glide(man.set({ y: y - spot.height }), seconds, { y }, 'backOut');
  }
}
