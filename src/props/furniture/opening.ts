import type { Node, Picture, Waitable } from '../../engine';
import type { Colour } from '../../people/colour';
import type { Recipe } from '../../sound/recipe';
import type { Place } from '../../ui/build';
import type { Part } from '../joint';
import type { Key } from '../keys';
import { Prop } from '../prop';
import { CREAK, THUD } from './sounds';

/** A door, a drawer or a flap. What is inside is neither seen nor touched while it is shut. */
export class Opening extends Prop<'open' | 'shut'> {
  isOpen = false;
  private hidden: Node[] = [];

  open(): Waitable {
    if (this.isOpen) return (done) => done();
    this.#setOpen(true);
    const opening = this.play('open');
    opening(() => this.#settle());
    return opening;
  }

  shut(): Waitable {
    if (!this.isOpen) return (done) => done();
    this.#setOpen(false);
    const shutting = this.play('shut');
    shutting(() => this.#settle());
    return shutting;
  }

  /** Open from the beginning of the scene. */
  startOpen(): this {
    this.#setOpen(true);
    this.#settle();
    return this.startAs('open');
  }

  /** Names the nodes that it hides. */
  hides(...nodes: Node[]): this {
    this.hidden = nodes;
    this.#settle();
    return this;
  }

  #setOpen(isOpen: boolean): void {
    this.isOpen = isOpen;
    this.order = 1;
    for (const node of this.hidden) node.set({ active: true, order: 0 });
  }

  /** Its rectangle stays over the gap, so what lies open has to come first for the finger. */
  #settle(): void {
    this.order = this.isOpen ? 1 : 0;
    for (const node of this.hidden) node.set({ active: this.isOpen, order: 2 });
  }
}

export interface DoorLook {
  /** Takes the colour. Drawn with its hinge at the left. */
  face: Picture;
  /** Handles and glass. */
  trim: Picture;
  /** The inner side, and what is on it. */
  back?: Picture;
  backTrim?: Picture;
  colour: Colour;
  /** With "both" there are two leaves, which meet in the middle. */
  hinge: 'left' | 'right' | 'both';
  openSound?: Recipe;
}

const WIDE_OPEN_DEGREES = 122;

/** A door that swings toward the viewer. Its position is the middle of its lower edge. */
export function hinged(name: string, look: DoorLook, place: Place): Opening {
  const { face, trim, back = face, backTrim = null, colour, hinge, openSound = CREAK } = look;
  const { width, height } = face;
  const span = hinge === 'both' ? 2 * width : width;
  const parts: Record<string, Part> = {};
  for (const side of hinge === 'both' ? ['left', 'right'] : [hinge]) {
    const x = side === 'left' ? 0 : span;
    const at = [x + width / 2, height / 2] as const;
    parts[`${side}Hinge`] = { at: [x, 0], scaleX: side === 'left' ? 1 : -1 };
    parts[side] = { picture: face, back, colour, on: `${side}Hinge`, at, joint: [x, 0] };
    parts[`${side}Trim`] = { picture: trim, back: backTrim, on: side, at };
  }
  const swung = (swing: number): Record<string, Key> => ({ left: { swing }, right: { swing } });
  return new Opening(name).build(
    {
      size: [span, height],
      parts,
      clips: {
        open: {
          length: 0.55,
          sound: openSound,
          keys: { 0.38: swung(WIDE_OPEN_DEGREES + 9), 0.55: swung(WIDE_OPEN_DEGREES) },
        },
        shut: {
          length: 0.42,
          sound: THUD,
          keys: { 0: swung(WIDE_OPEN_DEGREES), 0.28: swung(0), 0.35: swung(12), 0.42: swung(0) },
        },
      },
    },
    place,
  );
}
