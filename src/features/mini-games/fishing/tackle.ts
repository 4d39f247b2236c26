import { Component, Node, type Picture, type Point } from '../../../engine';
import { group, picture, redraw } from '../../../ui/build';
import { type Cord, cord, placeIn } from '../shared/cord';
import art from './pictures';

const SECTIONS = 6;
const SECTION_LENGTH = 34;
const LINE_COLOUR = 0xfffdf4;
/** Out of the water: from the rod's tip down to the float, and from there to the hook. */
const DANGLING = { float: 70, hook: 56 };
/** How fast what hangs catches up with what holds it, in shares of the gap a second. */
const FOLLOWING = 9;

/** A rod to fix to a hand. It is a chain of sections, so that it can bend. */
export class Rod extends Node {
  readonly tip = new Node('tip').set({ x: SECTION_LENGTH });
  readonly #sections: Node[] = [];
  #bend = 0;

  constructor() {
    super('diaoYuSp');
    let end = this.addChild(picture('handle', art.handle));
    for (let i = 0; i < SECTIONS; i++) {
      const place = { x: SECTION_LENGTH, anchorX: 0.05, height: 12 - i * 1.2 };
      end = end.addChild(picture('section', art.section, place));
      this.#sections.push(end);
    }
    end.addChild(this.tip);
  }

  /** Degrees by which the tip points lower than the handle. The thin sections bend most. */
  get bend(): number {
    return this.#bend;
  }

  set bend(degrees: number) {
    this.#bend = degrees;
    const shares = (SECTIONS * (SECTIONS + 1)) / 2;
    for (const [i, section] of this.#sections.entries())
      section.angle = (-degrees * (i + 1)) / shares;
  }
}

/** A line with its float and hook. Whoever moves the float moves all of it. */
export class Tackle extends Component {
  tip!: Node;
  float!: Node;
  hook!: Node;
  bait!: Node;
  line!: Cord;
  /** How far beside the first line this one lies, in units. */
  aside = 0;
  /** The float hangs from the rod, rather than flying or swimming. */
  isDangling = true;
  /** How far the hook hangs beneath the float. */
  depth = DANGLING.hook;

  /** Back to the rod. */
  reelIn(): void {
    this.isDangling = true;
    this.depth = DANGLING.hook;
    this.line.slack = 0;
  }

  baitWith(shown: Picture): void {
    redraw(this.bait, shown);
  }

  override start(): void {
    this.update(1);
  }

  override update(seconds: number): void {
    const share = Math.min(seconds * FOLLOWING, 1);
    if (this.isDangling) {
      const { x, y } = placeIn(this.node, this.tip);
      approach(this.float, { x: x + this.aside, y: y - DANGLING.float }, share);
    }
    approach(this.hook, { x: this.float.x, y: this.float.y - this.depth }, share);
  }
}

function approach(node: Node, { x, y }: Point, share: number): void {
  node.set({ x: node.x + (x - node.x) * share, y: node.y + (y - node.y) * share });
}

export function tackle(tip: Node, aside: number): Tackle {
  const float = picture('float', art.float);
  const bait = picture('bait', art.putongyugou, { anchorY: 0.94, scale: 0.75 });
  const hook = group('hook', {}, [bait]);
  const line = cord(tip, float, 2.5, LINE_COLOUR);
  const leader = cord(float, hook, 2.5, LINE_COLOUR);
  const node = group('tackle', {}, [line.node, leader.node, float, hook]);
  return node.add(Tackle, { tip, float, hook, bait, line, aside });
}
