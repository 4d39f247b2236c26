import { glide, type Node, tween } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import { person } from '../../../../people/person';
import { picture } from '../../../../ui/build';
import { pinTo } from '../shared';
import { GROOM } from './cast';
import art from './pictures';

/** The young man, whose jaw hangs lower with all that he learns. */
export class Groom {
  readonly node = person('man', GROOM).face('left');
  readonly #eyes: Node;
  readonly #jaw: Node;
  #length = art.jaw.height;

  constructor() {
    this.#jaw = pinTo(
      this.node,
      'head',
      picture('下巴', art.jaw, { x: 16, y: -28, anchorY: 1, active: false }),
    );
    this.#eyes = pinTo(
      this.node,
      'head',
      picture('男主惊讶', art.poppingEyes, { x: 14, y: -2, active: false }),
    );
  }

  dropJaw(units: number): void {
    this.#length += units;
    this.node.mood('shocked');
    show(this.#eyes, this.#jaw);
    glide(this.#jaw, 0.4, { height: this.#length }, 'backOut');
    tween(this.#eyes).to(0.12, { scale: 1.5 }).to(0.3, { scale: 1 }).start();
  }
}
