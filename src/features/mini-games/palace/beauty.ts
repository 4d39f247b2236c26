import { Common5 } from '../../../core/common5';
import { glide, type Node, stopTweens } from '../../../engine';
import { type Person, person } from '../../../people/person';
import { effects } from '../../../sound';
import { group, picture } from '../../../ui/build';
import type { BeautyRow } from './beauties';
import { demure, unveil } from './movements';
import art from './pictures';

/** The opening of the stage, through which one page is seen. */
export const PAGE = { width: 540, height: 640 };
/** Above the head, in the doll's units: out of sight behind the valance. */
const VEIL_FLOWN = { x: -60, y: 330, angle: 40 };
const VEIL_WORN = { x: 0, y: 0, angle: 0 };

/** A page of the stage: a view, and a veiled performer before it. */
export class Beauty {
  readonly page: Node;
  readonly spine: Person<'遮脸待机' | '掀开'>;
  /** How often her tablet has been turned. */
  turns = 0;
  readonly #veil = picture('veil', art.veil);

  constructor(
    readonly row: BeautyRow,
    index: number,
  ) {
    const place = { y: -286, scale: 1.42 };
    this.spine = person('spine', row.look, place, { 遮脸待机: demure, 掀开: unveil });
    this.spine.loop('遮脸待机').skeleton.attach(this.#veil, 'head');
    this.page = group(`page_${index}`, PAGE, [picture('view', row.view), this.spine]);
  }

  /** She reaches for her veil; her act follows by itself. */
  takeHem(): void {
    this.spine.loop(this.row.act).play('掀开');
  }

  unveil(): void {
    const { spine, row } = this;
    Common5.playRecipe(effects.swoosh);
    this.#moveVeil(VEIL_FLOWN, 'quadIn');
    spine.mood('happy');
    if (row.instrument) spine.wear(row.instrument);
  }

  veil(): void {
    const { spine, row } = this;
    if (row.instrument) spine.takeOff(row.instrument);
    spine.mood('shy').loop('遮脸待机');
    this.#moveVeil(VEIL_WORN, 'quadOut');
  }

  #moveVeil(to: typeof VEIL_WORN, easing: 'quadIn' | 'quadOut'): void {
    stopTweens(this.#veil);
    glide(this.#veil, 0.4, to, easing);
  }
}
