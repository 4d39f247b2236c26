import { clamp, type Node, type Point, type ScrollView } from '../../../engine';
import { group, labelOf, picture, text } from '../../../ui/build';
import { PopIn } from '../../../ui/pop-in';
import { scrollView } from '../../../ui/scrolling';
import art from './pictures';

const WINDOW = { width: 336, height: 192 };
/** With so many strips in the window, the last is cut, which shows that more follow. */
const MOST_STRIPS = 5.5;
const WIDEST_PITCH = 60;
const OPEN = { size: 28, bold: true, color: 0xffe9b0 };
const FOUND = { color: 0x000000, outlineWidth: 3, outlineColor: 0xffffff };

/** The scroll on the wall, with the lines of the level in strips of two. */
export class PoemScroll {
  readonly node: Node;
  readonly #view: ScrollView;
  readonly #lines = new Map<string, Node>();
  /** The height of a strip. */
  readonly #pitch: number;

  constructor(private readonly result: readonly string[]) {
    const count = result.length / 2;
    this.#pitch = Math.min(WINDOW.height / Math.min(count, MOST_STRIPS), WIDEST_PITCH);
    const padding = Math.max((WINDOW.height - count * this.#pitch) / 2, 0);
    const strips = Array.from({ length: count }, (_, strip) =>
      group(
        'strip',
        { width: WINDOW.width - 2 * padding, height: this.#pitch },
        result.slice(2 * strip, 2 * strip + 2).map((line, side) => this.#write(line, side)),
      ),
    );
    this.#view = scrollView('allTxtNode', WINDOW, strips, { padding });
    this.node = picture('scroll', art.scroll, { y: 462 }).addChildren(this.#view.node);
  }

  /** Where a line is in the world; for one that is scrolled away, the nearest edge of the window. */
  placeOf(line: string): Point {
    const { x, y } = (this.#lines.get(line) as Node).toWorld();
    const middle = this.node.toWorld().y;
    const reach = WINDOW.height / 2;
    return { x, y: clamp(y, middle - reach, middle + reach) };
  }

  markFound(line: string): void {
    const node = this.#lines.get(line) as Node;
    node.child('paper').active = true;
    Object.assign(labelOf(node.child('words')), FOUND);
  }

  /** Brings a line to the top of the window. */
  rollTo(line: string | undefined): void {
    const range = this.#view.range.y;
    if (!line || range <= 0) return;
    const above = Math.floor(this.result.indexOf(line) / 2) * this.#pitch;
    this.#view.scrollTo({ y: Math.min(above / range, 1) }, 0.5);
  }

  #write(line: string, side: number): Node {
    const node = group('line', { x: (side - 0.5) * 166 }, [
      picture('paper', art.paper, { active: false }).with(PopIn),
      text('words', line, {}, OPEN),
    ]);
    this.#lines.set(line, node);
    return node;
  }
}
