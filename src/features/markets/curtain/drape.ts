import { Component, Mask, type Node, type Picture } from '../../../engine';
import { group, picture } from '../../../ui/build';
import art from './pictures';

/** The opening of the stage. */
export const OPENING = { width: 560, height: 780 };
/** The height in the tables at which the curtain is out of sight. */
const OPEN = 1300;

/** The curtain, lit from behind: the candidates' shadows show on as much of it as is still down. */
export class Drape extends Component {
  /** Cuts off cloth and shadows at the hem. */
  window!: Node;
  cloth!: Node;
  fringe!: Node;
  shadows!: Node;
  /** The shadows are moved sideways together with these. */
  pages!: Node;
  lift = 1;

  /** Units between the floor and the hem. */
  get hem(): number {
    return this.fringe.y;
  }

  set hem(units: number) {
    this.fringe.y = units;
    this.cloth.y = units - OPENING.height;
    this.window.height = OPENING.height - units;
  }

  /** Where the hem hangs at a height of the tables. */
  hemAt(height: number): number {
    return height >= OPEN ? OPENING.height : height * this.lift;
  }

  override update(): void {
    this.shadows.x = this.pages.x;
  }
}

/** Its origin is the hem of the closed curtain. */
export function drape(fabric: Picture, lift: number, pages: Node, figures: Node[]): Drape {
  const { width, height } = OPENING;
  const cloth = picture('cloth', fabric, { ...OPENING, anchorY: 0 });
  const light = picture('light', art.spotlight, { y: 440 - height, width: 540, height: 680 });
  const lined = figures.map((figure, page) => figure.set({ x: (page + 0.5) * width }));
  const shadows = group('shadows', { y: -height }, lined);
  const window = group('window', { ...OPENING, y: height, anchorY: 1 }, [
    cloth,
    light,
    shadows,
  ]).with(Mask);
  const fringe = picture('fringe', art.fringe);
  return group('lianzi', {}, [window, fringe]).add(Drape, {
    window,
    cloth,
    fringe,
    shadows,
    pages,
    lift,
  });
}
