import { Common5 } from '../../core/common5';
import { Component, Ending, Node, type Point, Skeleton, type Waitable } from '../../engine';
import type { Recipe } from '../../sound/recipe';
import { type Swarm, SwarmRig } from './swarm';

export interface EffectOptions extends Partial<Point> {
  /**
   * Goes on until `stop()`, or until its node is gone. Started while its scene is being
   * built, it is in full flow when the scene opens.
   */
  lasting?: boolean;
  scale?: number;
  silent?: boolean;
}

export interface Kind {
  name: string;
  swarms: Swarm[];
  sound?: Recipe;
  /** Where on its node it starts when no point is given. "head" is the top of a face that moves. */
  from: 'middle' | 'top' | 'head';
}

/** Above the orders that the parts of furniture have. */
const IN_FRONT = 3;
/** The top of a head, in heights of its face above the chin. */
const CROWN = 1.35;

/** A running effect. It removes its node when its last speck is gone. */
export class Effect extends Component {
  skeleton!: Skeleton;
  rig!: SwarmRig;
  /** The figure whose head it stays with. */
  wearer: Skeleton | undefined;
  readonly #ending = new Ending();

  /** For a script to wait for. */
  get over(): Waitable {
    return this.#ending.wait;
  }

  /** No more specks are born; those in the air live to their end. */
  stop(): void {
    this.rig.until = Math.min(this.rig.until, this.skeleton.time);
    this.finishLater();
  }

  finishLater(): void {
    this.scheduleOnce(this.#finish, this.rig.end - this.skeleton.time);
  }

  override update(): void {
    const { rig, clip, time, skin, overlay } = this.wearer ?? {};
    const face = rig?.faces?.(clip, time ?? 0, skin ?? '', overlay)[0];
    if (face) this.node.set({ x: face.x + face.width / 2, y: face.y + face.height * CROWN });
  }

  override onDestroy(): void {
    this.#ending.reach();
  }

  #finish(): void {
    this.#ending.reach();
    this.node.destroy();
  }
}

/** Starts an effect as a child of the node, in front of all else in it. */
export function startEffect(node: Node, options: EffectOptions, kind: Kind): Effect {
  const { lasting, silent, scale = 1 } = options;
  const box = node.localBox();
  const x = options.x ?? box.x + box.width / 2;
  const y = options.y ?? box.y + box.height * (kind.from === 'middle' ? 0.5 : 1);
  const atHead = kind.from === 'head' && options.x === undefined && options.y === undefined;
  const own = node.addChild(new Node(kind.name).set({ x, y, scale, order: IN_FRONT }));
  const rig = new SwarmRig(
    kind.swarms,
    lasting ? Number.POSITIVE_INFINITY : 1,
    !!lasting && !node.shown,
  );
  const skeleton = own.add(Skeleton, { rig });
  skeleton.play(kind.name);
  const effect = own.add(Effect, {
    skeleton,
    rig,
    wearer: atHead ? node.get(Skeleton) : undefined,
  });
  effect.update();
  if (!lasting) effect.finishLater();
  if (kind.sound && !silent && node.shown) Common5.playRecipe(kind.sound);
  return effect;
}
