import { ui } from '../../../../core/pictures';
import { Blocker, HEIGHT, Node, type Picture, tween } from '../../../../engine';
import { fitted } from '../../../../kit/clues/tray';
import { group, OUTLINED, picture, text } from '../../../../ui/build';
import { scrollView } from '../../../../ui/scrolling';
import finds from '../../shared/finds/pictures';

/** The row takes so many units at the lower edge. */
export const ROW_HEIGHT = 190;
/** What the narrowest phone shows, in units. */
const SAFE_WIDTH = 606;
const WIDEST_PITCH = 150;
const SCROLLING_PITCH = 130;
const LETTERS = { size: 24, lineHeight: 27, bold: true, color: 0xffffff };

const badge = (count: number): Node =>
  text('lab', `${count}`, { x: 44, y: -4 }, { ...OUTLINED, size: 38, color: 0xffe066 });

/** One place in the row. It shows a question mark until something is found. */
export class Slot extends Node {
  readonly frame = this.addChild(new Node('茬点框').set({ y: 30 }));
  readonly #plate = this.frame.addChild(picture('plate', finds.slot, { opacity: 70 }));
  readonly #unknown = this.frame.addChild(
    text('unknown', '?', { opacity: 130 }, { ...LETTERS, size: 44, lineHeight: 50 }),
  );

  constructor(pitch: number) {
    super('slot');
    this.set({ width: pitch, height: ROW_HEIGHT });
    const side = Math.min(pitch - 6, 112);
    this.#plate.set({ width: side, height: side * 0.92 });
  }

  /** Words stand under the picture, a number at its corner. */
  fill(icon: Picture, caption: string | number): void {
    this.#unknown.active = false;
    this.#plate.opacity = 255;
    this.frame.addChild(fitted('icon', icon, this.#plate.height - 12));
    this.addChild(typeof caption === 'number' ? badge(caption) : this.#label(caption));
    tween(this.frame).to(0.2, { scale: 1.2 }).to(0.2, { scale: 1 }).start();
  }

  /** A caption that is wider than the slot takes two lines of about equal length. */
  #label(caption: string): Node {
    const half = Math.ceil(caption.length / 2);
    const isWide = caption.length * LETTERS.size > this.width - 4;
    const words = isWide ? `${caption.slice(0, half)}\n${caption.slice(half)}` : caption;
    return text('lab', words, { y: -56 }, { ...LETTERS, align: 'center' });
  }
}

/** The slots at the lower edge, which are filled in the order of the finds. */
export class ClueRow {
  readonly #content = new Node('chadianContent');
  readonly node = group('chadianNodeList', { y: (ROW_HEIGHT - HEIGHT) / 2 }, [
    picture('board', ui.white, { width: 1000, height: ROW_HEIGHT, tint: 0x3a2432 }).with(Blocker),
    picture('rim', ui.white, { y: ROW_HEIGHT / 2 - 3, width: 1000, height: 6, tint: 0xe0a85a }),
    this.#content,
  ]);

  /** Empty slots in place of the old ones, all in view. */
  lay(count: number): Slot[] {
    const pitch = Math.min(SAFE_WIDTH / count, WIDEST_PITCH);
    this.#content.destroyChildren();
    this.node.active = true;
    return Array.from({ length: count }, (_, index) =>
      this.#content.addChild(new Slot(pitch).set({ x: (index - (count - 1) / 2) * pitch })),
    );
  }

  /**
   * Lays out more slots than fit, with room for a line above them. Returns a function that scrolls a
   * slot into the middle, and returns that slot.
   */
  layScrolling(count: number): (index: number) => Slot {
    const slots = Array.from({ length: count }, () => new Slot(SCROLLING_PITCH));
    const size = { y: -40, width: 1000, height: ROW_HEIGHT };
    const margin = () => group('margin', { width: (size.width - SCROLLING_PITCH) / 2 });
    const view = scrollView('my_scrollView', size, [margin(), ...slots, margin()], {
      kind: 'row',
    });
    this.#content.addChild(view.node);
    return (index) => {
      view.scrollTo({ x: index / (count - 1) });
      return slots[index] as Slot;
    };
  }
}
