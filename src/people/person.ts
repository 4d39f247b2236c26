import { addSkeleton, clock, type Node, type NodeValues, type Waitable } from '../engine';
import { Actor } from './actor';
import { Doll } from './doll/doll';
import { isOn } from './doll/girth';
import { type Garment, type Look, type Mood, type Slot, wearing } from './look';
import type { Movement } from './movement';
import { carried, idle, run, stand, walk } from './movements/basics';

/** A standing grown-up, in design units. */
const PERSON_SIZE = { width: 150, height: 340 };
/** Design units a second. */
const WALKING_SPEED = 210;
const RUNNING_SPEED = 480;
const SILHOUETTE_TINT = 0x4a3340;

type Place = Partial<Omit<NodeValues, 'name'>>;

/** Somebody on the stage, with the feet at the node's place. `Name` is the scene's own animations. */
export class Person<Name extends string = never> extends Actor {
  /** What the person does whenever nothing else plays. */
  private habit: Movement = idle;
  private load: Person<string> | undefined;

  private get doll(): Doll {
    return this.skeleton.rig as Doll;
  }

  /** Plays once, and then goes back to what was looping. */
  play(movement: Movement | Name): Waitable {
    this.halt();
    const name = this.#nameOf(movement);
    // A looping movement with its own stance, such as running, can't go on in another stance.
    if (this.doll.clip(name)?.stance && this.habit.stance) this.habit = idle;
    return this.skeleton.play(name, false, () => this.#repeat(this.habit));
  }

  /** Plays over whatever the person is doing, which goes on: a shake of the head, a glance. */
  playOver(movement: Movement): Waitable {
    return this.skeleton.playOver(this.#nameOf(movement));
  }

  /** Plays again and again, also after other movements have come in between. */
  loop(movement: Movement | Name): this {
    this.halt();
    const name = this.#nameOf(movement);
    this.habit = this.doll.clip(name) ?? idle;
    this.#repeat(movement);
    return this;
  }

  /** Is in the stance of that movement from the start, as in `.starts(kneel)`. */
  starts({ stance }: Movement): this {
    if (stance) this.doll.stance = stance;
    return this;
  }

  /** Stands up if need be, and walks to a place in the parent's space. */
  walkTo(x: number, y = this.y): Waitable {
    return this.#goTo(x, y, walk, WALKING_SPEED);
  }

  runTo(x: number, y = this.y): Waitable {
    return this.#goTo(x, y, run, RUNNING_SPEED);
  }

  /** Walks until `gap` units before another node, and turns to it. A slap reaches over 150. */
  walkUpTo(other: Node, gap = 150): Waitable {
    const world = other.toWorld();
    const { x, y } = this.parent?.fromWorld(world.x, world.y) ?? world;
    const aside = gap * this.scaleY * (this.x < x ? -1 : 1);
    return this.#goTo(x + aside, y, walk, WALKING_SPEED, other);
  }

  mood(mood: Mood): this {
    this.doll.mood = mood;
    return this;
  }

  /** Moves the mouth for so many seconds; 0 stops it. */
  speak(seconds: number): this {
    this.doll.speaksUntil = clock.time + seconds;
    return this;
  }

  /** Puts garments on. Each replaces what was worn in the same slot. */
  wear(...garments: Garment[]): this {
    return this.become(wearing(this.doll.look, ...garments));
  }

  /** A thing is worn in the hand: `takeOff('hand')` puts it away. */
  hold(thing: Garment): this {
    return this.wear(thing);
  }

  takeOff(...what: (Slot | Garment)[]): this {
    const { wears } = this.doll.look;
    return this.become({
      wears: wears.filter((worn) => !what.some((it) => it === worn || it === worn.slot)),
    });
  }

  /** Changes the body, the age, or the whole look. */
  become(changes: Partial<Look>): this {
    this.doll.look = { ...this.doll.look, ...changes };
    return this;
  }

  /** Takes another into the arms, whose own node hides meanwhile. Mood and clothes can still change. */
  carry(other: Person<string>): this {
    this.putDown();
    other.starts(carried).active = false;
    this.load = other;
    this.doll.load = other.doll;
    return this;
  }

  /** Stands who is carried on the floor, a step ahead. Both need the same parent. */
  putDown(): this {
    this.load
      ?.starts(stand)
      .set({ x: this.x + 130 * this.scaleX, y: this.y, active: true })
      .face(this);
    this.load = undefined;
    this.doll.load = undefined;
    return this;
  }

  /** A dark shape of the person, in the same place and movement. */
  silhouette(name: string, tint = SILHOUETTE_TINT): Person<Name> {
    const shape = (this.clone() as Person<Name>).set({ name, tint, active: true });
    shape.skeleton.silhouette = true;
    return shape;
  }

  /** Where the person is drawn now, with hands and hair: the box is only that of one who stands still. */
  override isAt(x: number, y: number): boolean {
    const point = this.fromWorld(x, y);
    const { clip, time, skin, overlay } = this.skeleton;
    return isOn(this.doll.at(clip, time, skin, overlay), point.x, point.y);
  }

  #goTo(x: number, y: number, gait: Movement, speed: number, partner?: Node): Waitable {
    if (this.habit.stance) this.habit = idle;
    this.#repeat(gait);
    return this.travel(x, y, speed * this.scaleY, () => {
      if (partner) this.face(partner);
      this.#repeat(this.habit);
    });
  }

  #repeat(movement: Movement | Name): void {
    // The empty callback replaces that of a movement which this one cuts off.
    this.skeleton.play(this.#nameOf(movement), true, () => {});
  }

  #nameOf(movement: Movement | Name): string {
    return typeof movement === 'string' ? movement : this.doll.nameOf(movement);
  }
}

/**
 * `named` gives movements the names under which the touch kit, or the scene itself, plays them:
 * `person('女孩', GIRL, { x: 80 }, { 扫地: sweep })`.
 */
export function person<Name extends string = never>(
  name: string,
  look: Look,
  place: Place = {},
  named?: Record<Name, Movement>,
): Person<Name> {
  const height = { baby: 150, child: 235 }[look.age as string] ?? PERSON_SIZE.height;
  const node = new Person<Name>(name).set({ ...PERSON_SIZE, height, anchorY: 0, ...place });
  node.skeleton = addSkeleton<string>(node, new Doll(look, named));
  return node.loop(idle);
}
