import { type Node, pictureNamed } from '../../../engine';
import { group, type Place, picture, redraw } from '../../../ui/build';
import type { AntiqueRecord } from './antique-table';
import earth from './earth.pictures';
import pieces from './pieces.pictures';

const SIDE = 300;
/** The earth that is left before each step, and the dust that dulls the piece. */
const CRUSTS = [
  { crust: earth.jiandingqian, dust: 0xe4d4bc },
  { crust: earth.diyici, dust: 0xece0cc },
  { crust: earth.dierci, dust: 0xf2eadc },
];

/** An antique as it came out of the ground. It stands on its node's place. */
export class PieceView {
  readonly node: Node;
  readonly body = picture('piece', earth.shadow, { width: SIDE, height: SIDE, y: SIDE / 2 - 14 });
  readonly #crust = picture('crust', earth.jiandingqian, { anchorY: 0, y: -20 });

  constructor(name: string, place: Place) {
    const shadow = picture('shadow', earth.shadow, { anchorY: 0, y: -20 });
    this.node = group(name, place, [shadow, this.body, this.#crust]);
  }

  show({ goodName }: AntiqueRecord): void {
    redraw(this.body, pictureNamed(pieces, goodName));
    this.cleanTo(0);
  }

  /** As it looks after so many steps of the appraisal. */
  cleanTo(step: number): void {
    const { crust, dust = 0xffffff } = CRUSTS[step] ?? {};
    this.body.tint = dust;
    this.#crust.active = crust !== undefined;
    if (crust) redraw(this.#crust, crust);
  }
}
