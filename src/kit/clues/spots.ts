import { EventMgr, kpd_Event } from '../../core/events';
import { all, type Box, Component, Ending, Node, type Script, type Waitable } from '../../engine';
import type { Actor } from '../../people/actor';
import type { Place } from '../../ui/build';
import { ANodeClickScript } from '../tap/tap';
import { Touchable } from '../touchable';

/** What a touch brings about: a plain function, or a generator where it takes time. */
// biome-ignore lint/suspicious/noConfusingVoidType: a function without a result must fit
export type Reaction = () => Script | void;

/** An invisible area that moves with a bone. Without a size it covers a face. */
export const spotOn = (actor: Actor, bone: string, name: string, place: Place = {}): Node =>
  actor.skeleton.attach(new Node(name).set({ width: 120, height: 120, ...place }), bone);

class SpotOver extends Node {
  thing!: Node;
  others: readonly Node[] = [];

  override isAt(x: number, y: number): boolean {
    return [this.thing, ...this.others].some((part) => part.shown && part.isAt(x, y));
  }

  override worldBox(): Box {
    return this.thing.worldBox();
  }
}

/**
 * An invisible area wherever a thing is drawn, of somebody also hands and hair. `others` are what a player
 * takes for the same clue.
 */
export const spotOver = (thing: Node, name: string, ...others: Node[]): Node =>
  thing.addChild(Object.assign(new SpotOver(name), { thing, others }));

/** Hears the kit's taps, drops and swipes, and runs the reaction of each spot once. */
export class Spots extends Component {
  readonly #spots = new Map<Node, { react: Reaction | undefined; touched: Ending }>();
  readonly #used = new Set<Node>();

  override onLoad(): void {
    EventMgr.onEvent_custom(kpd_Event.NormalTouchEndCheck, this.#heard, this);
    EventMgr.onEvent_custom(kpd_Event.NormalTouchMoveCheck, this.#heard, this);
    EventMgr.onEvent_custom(kpd_Event.DirectTouchMoveCheck, this.#heard, this);
  }

  /** A spot without a component of the touch kit is tapped, and then hides. */
  on(spot: Node, react?: Reaction): void {
    if (!spot.get(Touchable)) spot.add(ANodeClickScript, { isEmitTargetHide: true });
    this.#spots.set(spot, { react, touched: new Ending() });
  }

  /** Waits until all of them were touched, not for their reactions. */
  touched(...spots: Node[]): Waitable {
    return all(
      ...spots.map((spot) => {
        const known = this.#spots.get(spot);
        if (!known) throw new Error(`"${spot.name}" is no spot`);
        return known.touched.wait;
      }),
    );
  }

  wasTouched(spot: Node): boolean {
    return this.#used.has(spot);
  }

  /** No spot reacts any more. */
  close(): void {
    for (const spot of this.#spots.keys()) spot.get(Touchable)?.cancelTouchEvent();
  }

  #heard = ({ targetNode }: { targetNode: Node }): void => {
    const spot = this.#spots.get(targetNode);
    if (!spot || this.#used.has(targetNode)) return;
    this.#used.add(targetNode);
    spot.touched.reach();
    this.run(scriptOf(spot.react));
  };
}

export function* scriptOf(reaction: Reaction | undefined): Script {
  const script = reaction?.();
  if (script) yield* script;
}
