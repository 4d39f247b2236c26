import { FlyingBy } from '../../../../core/base/sight';
import { Mask, Node } from '../../../../engine';
import type { Mood } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { shiver } from '../../../../people/movements/feelings';
import { type Person, person } from '../../../../people/person';
import { type HidingPlace, numbersIn } from './hiding-spots';
import { boyfriend } from './looks';

// In a doll's units.
const STATURE = 350;
const HEAD_WIDTH = 124;
const ROW_GAP = 126;

const CAUGHT: readonly Mood[] = ['shy', 'shocked', 'happy', 'worried', 'scared'];

/** The men of one hiding place: the spot that is tapped, and that flies to its slot. */
export class Hiders extends Node {
  readonly men: Person[];

  constructor(
    readonly place: HidingPlace,
    width: number,
    height: number,
  ) {
    super(place);
    this.set({ width, height, active: false });
    this.men = numbersIn(place).map((n) =>
      this.addChild(person('男友', boyfriend(n)).mood(CAUGHT[n % CAUGHT.length] as Mood)),
    );
  }

  /** Head by head, in rows from the top. What reaches beyond the spot is still in hiding. */
  packed(scale: number, columns = 1): this {
    this.men.forEach((man, index) => {
      const row = Math.floor(index / columns);
      const inRow = Math.min(columns, this.men.length - row * columns);
      const x = ((index % columns) - (inRow - 1) / 2) * HEAD_WIDTH * scale;
      man.set({ x, y: this.height / 2 - (STATURE + row * ROW_GAP) * scale, scale });
      if (x > 0) man.face('left');
    });
    return this.with(Mask);
  }

  /** One man who shows whole, on the spot's lower edge. */
  posed(scale: number, pose: Movement, x = 0): this {
    this.men[0]
      ?.set({ x, y: -this.height / 2, scale })
      .starts(pose)
      .loop(pose);
    return this;
  }

  /** Out in the open, from head to foot, to fly to their slot. */
  comeOut(): void {
    const mask = this.get(Mask);
    if (mask) mask.enabled = false;
    for (const man of this.men) man.loop(shiver).mood('shocked').add(FlyingBy);
  }
}
