import type { Picture } from '../../../../engine';
import type { Clue, Head } from '../../../../kit/clues/act';
import { type Reaction, spotOver } from '../../../../kit/clues/spots';
import type { Look } from '../../../../people/look';
import { type Person, person } from '../../../../people/person';
import type { SceneSet } from '../../../../props/set';
import type { Line } from '../../shared';

/** The people of a level whose layers share them. `faces` has an icon under each name. */
export class Cast<Name extends string> {
  constructor(
    private readonly looks: Record<Name, Look>,
    private readonly faces: Record<NoInfer<Name>, Picture>,
  ) {}

  /** Somebody on the floor of a set, turned towards its middle. */
  enter(set: SceneSet, name: Name, x: number, y: number): Person {
    return set.stand(person(name, this.looks[name]), x, y).face(x > 500 ? 'left' : 'right');
  }

  heads(...figures: Person[]): Head[] {
    return figures.map((figure) => ({ name: figure.name, icon: this.#faceOf(figure), figure }));
  }

  faceClue(name: string, who: Person, line: Line, after?: Reaction): Clue {
    const spot = spotOver(who, name);
    return { name, icon: this.#faceOf(who), spot, line, ...(after && { after }) };
  }

  #faceOf({ name }: Person): Picture {
    return this.faces[name as Name];
  }
}
