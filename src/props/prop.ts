import { Common5 } from '../core/common5';
import { addSkeleton, type Waitable } from '../engine';
import { Actor } from '../people/actor';
import type { Place } from '../ui/build';
import { PropRig, type PropSpec } from './rig';

/** A thing that acts, with the calls of a person. `Name` is the names of its clips. */
export class Prop<Name extends string = string> extends Actor {
  private looping: Name | undefined;

  /** Plays once. Then it goes back to its loop; without one it stays as the clip left it. */
  play(name: Name): Waitable {
    this.#sound(name);
    const { skeleton } = this;
    return skeleton.play(name, false, () => {
      if (this.looping && skeleton.animation === name) skeleton.play(this.looping, true);
    });
  }

  /** Repeats the clip from now on. */
  loop(name: Name): this {
    this.#sound(name);
    this.looping = name;
    this.skeleton.play(name, true);
    return this;
  }

  /** Ends its loop and goes back to the rest pose. */
  rest(): this {
    this.looping = undefined;
    this.skeleton.rest();
    return this;
  }

  /** Jumps to the end of a clip, without a sound: for how a scene begins. */
  startAs(name: Name): this {
    this.skeleton.hold(name);
    return this;
  }

  /** Gives the node its figure, and the size and origin of the drawing. */
  build<Parts extends string>(spec: PropSpec<Name, Parts>, place: Place = {}): this {
    const rig = new PropRig(spec as PropSpec<Name>);
    const [width, height] = rig.size;
    const [x, y] = rig.origin;
    this.skeleton = addSkeleton(this, rig);
    return this.set({ width, height, anchorX: x / width, anchorY: 1 - y / height, ...place });
  }

  #sound(name: Name): void {
    const sound = (this.skeleton.rig as PropRig).clip(name)?.sound;
    if (sound && this.shown) Common5.playRecipe(sound);
  }
}

export function prop<Parts extends string, Name extends string = never>(
  name: string,
  spec: PropSpec<Name, Parts>,
  place?: Place,
): Prop<Name> {
  return new Prop<Name>(name).build(spec, place);
}
