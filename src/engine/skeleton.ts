import { after, clock } from './clock';
import { Component } from './component';
import { type Box, type Matrix, mapBox, unite } from './geometry';
import { guard } from './guard';
import { Node } from './node';
import type { Clip, ClipTime, Rig } from './rig';
import type { Waitable } from './script';
import { stage } from './stage';
import { Track } from './track';

/** When a turn of a clip is looked at for the room that a figure needs. */
const SHARES_OF_TURN = [0, 0.25, 0.5, 0.75, 1];

/** Plays the named animations of a rig. */
export class Skeleton extends Component {
  rig!: Rig;
  /** Shows only the shape, in the colour of the node's `tint`. */
  silhouette = false;
  /** Speed of both tracks: 2 is twice as fast, 0 pauses. */
  timeScale = 1;
  /** Called at the end of every turn of the main track. */
  onTurn?: () => void;
  // Not # fields: a copy of a figure takes them over.
  private main = new Track();
  private second = new Track();
  private skinName = '';
  private animationName = '';
  private loops = true;
  private playsOnLoad = false;
  #whenDone: (() => void) | undefined;
  #onClock = false;

  /** Another look of the same figure; '' is the usual one. */
  get skin(): string {
    return this.skinName;
  }

  set skin(name: string) {
    this.skinName = name;
    if (this.life !== 'new') this.#checkSkin();
  }

  /** What plays on the main track. Setting it plays: at once, or when the figure first shows. */
  get animation(): string {
    return this.animationName;
  }

  set animation(name: string) {
    if (name === '') this.rest();
    else if (this.life !== 'new') this.play(name, this.loops);
    else {
      this.animationName = name;
      this.playsOnLoad = true;
    }
  }

  /** Whether setting `animation` loops. `play` neither reads nor changes it. */
  get loop(): boolean {
    return this.loops;
  }

  set loop(value: boolean) {
    this.loops = value;
    this.main.loop = value;
  }

  get clip(): Clip | undefined {
    return this.main.clip;
  }

  /** Seconds into the clip; "once" holds the last moment. */
  get time(): number {
    return this.main.time;
  }

  /** What the second track plays, if anything. */
  get overlay(): ClipTime | undefined {
    return this.second.clip && this.second;
  }

  override copied(): void {
    this.rig = this.rig?.copy?.() ?? this.rig;
    this.main = this.main.copy();
    this.second = this.second.copy();
  }

  override onLoad(): void {
    this.#checkSkin();
    if (this.playsOnLoad) this.play(this.animationName, this.loops);
    else this.#joinClock();
  }

  /**
   * Starts an animation; a script can `yield` the result. The end comes once and later, never
   * inside the call; for a loop, after its first turn. If another animation cuts this one off, the end
   * comes with that one's. Every waiting script goes on, but a new `whenDone` replaces the old one.
   */
  play(name: string, loop = false, whenDone?: () => void): Waitable {
    this.animationName = name;
    this.playsOnLoad = false;
    if (whenDone) this.#whenDone = whenDone;
    return this.#start(this.main, name, loop);
  }

  /** Waits for a named moment of what plays, such as the impact of a blow, or else for its end. */
  moment(name: string): Waitable {
    const seconds = this.clip?.moments?.[name];
    if (seconds === undefined)
      console.error(`No moment "${name}" in "${this.animationName}" on "${this.node.path()}"`);
    return this.main.reaching(seconds ?? 0).wait;
  }

  /** Plays on the second track, over the main one: a wave during a walk. It lets go at its end. */
  playOver(name: string, loop = false): Waitable {
    return this.#start(this.second, name, loop);
  }

  stopOver(): void {
    this.second.running = false;
    this.second.clip = undefined;
    this.second.endTurn();
  }

  /** Freezes the figure as it is. Whoever waits for the animation goes on. */
  stop(): void {
    this.playsOnLoad = false;
    for (const track of [this.main, this.second]) {
      track.running = false;
      track.endTurn();
    }
    const whenDone = this.#takeWhenDone();
    if (whenDone) after(0, whenDone, this);
  }

  /** Shows the last moment of an animation at once, and stays there. */
  hold(name: string): void {
    this.play(name);
    this.main.time = this.clip?.length ?? 0;
    this.stop();
  }

  /** Stops both tracks and goes back to the rest pose. */
  rest(): void {
    this.stop();
    this.animationName = '';
    this.main.clip = undefined;
    this.main.time = 0;
    this.second.clip = undefined;
  }

  /** Where the figure's faces are now, in world units. */
  faces(): Box[] {
    const faces = this.rig.faces?.(this.clip, this.time, this.skin, this.overlay) ?? [];
    return faces.map((face) => mapBox(this.node.worldMatrix(), face));
  }

  /** The room that each face takes during a turn of what plays, in world units. */
  facesInTurn(): Box[] {
    const { clip, skin, rig } = this;
    const boxes: Box[] = [];
    for (const share of SHARES_OF_TURN) {
      const faces = rig.faces?.(clip, share * (clip?.length ?? 0), skin, undefined, true) ?? [];
      faces.forEach((face, index) => {
        boxes[index] = unite(boxes[index], mapBox(this.node.worldMatrix(), face));
      });
    }
    return boxes;
  }

  /** Where a bone lies now, in the space of the node; nothing for an unknown bone. */
  bone(name: string): Readonly<Matrix> | undefined {
    return this.rig.bone?.(name, this.clip, this.time, this.skin, this.overlay);
  }

  /** Makes a node follow a bone; its own position is then counted from there. */
  attach<N extends Node>(node: N, bone: string): N {
    const name = `bone:${bone}`;
    let holder = this.node.find(name);
    if (!holder) {
      holder = this.node.addChild(new Node(name));
      if (!holder.add(BoneFollower, { skeleton: this, bone }).update())
        console.error(`No bone "${bone}" on "${this.node.path()}"`);
    }
    return holder.addChild(node);
  }

  #start(track: Track, name: string, loop: boolean): Waitable {
    const clip = this.rig.clip(name);
    if (!clip) console.error(`No animation "${name}" on "${this.node.path()}"`);
    if (track === this.main) this.rig.begin?.(clip, track);
    track.start(clip, loop);
    this.#joinClock();
    return track.turn.wait;
  }

  #joinClock(): void {
    if (this.#onClock) return;
    this.#onClock = true;
    // Without an owner, so that it can still release the scripts of others when the figure is gone.
    clock.add({ place: this, step: (seconds) => this.#step(seconds * this.timeScale) });
  }

  #step(seconds: number): boolean {
    if (this.destroyed) this.stop();
    if (this.second.advance(seconds) > 0) {
      if (this.second.running) this.second.endTurn();
      else this.stopOver();
    }
    const turns = this.main.advance(seconds);
    const pauses = this.life === 'new' && this.#isSetAside(turns);
    for (let turn = 0; turn < turns && !this.destroyed; turn++) {
      const whenDone = this.#takeWhenDone();
      this.main.endTurn();
      guard(this.onTurn, this);
      guard(whenDone, this);
    }
    this.#onClock = !pauses && (this.main.running || this.second.running);
    return this.#onClock;
  }

  /**
   * A figure that was built ahead may never come on stage, and nobody destroys it then. So what it
   * would play for ever pauses until it loads, a loop after a turn: else the clock would keep it.
   */
  #isSetAside(turns: number): boolean {
    const { loop, clip } = this.main;
    const isEndless = (loop && turns > 0) || clip?.length === Number.POSITIVE_INFINITY;
    const isAwaited = this.second.running || this.#whenDone !== undefined;
    return isEndless && !isAwaited && !this.node.isInside(stage.root);
  }

  #takeWhenDone(): (() => void) | undefined {
    const whenDone = this.#whenDone;
    this.#whenDone = undefined;
    return whenDone;
  }

  #checkSkin(): void {
    if (this.skinName && this.rig.hasSkin?.(this.skinName) === false)
      console.error(`No skin "${this.skinName}" on "${this.node.path()}"`);
  }
}

/** A skeleton that knows its rig's names, so that the compiler finds a mistyped animation. */
export interface SkeletonOf<Name extends string> extends Skeleton {
  animation: Name | '';
  play(name: Name, loop?: boolean, whenDone?: () => void): Waitable;
  playOver(name: Name, loop?: boolean): Waitable;
}

/** Gives the node a skeleton with a figure of its own. */
export function addSkeleton<Name extends string>(
  node: Node,
  rig: Rig<Name>,
  values: Partial<SkeletonOf<NoInfer<Name>>> = {},
): SkeletonOf<Name> {
  return node.add(Skeleton, { rig: rig.copy?.() ?? rig, ...values }) as SkeletonOf<Name>;
}

/** Keeps its node where a bone of the parent's figure is. */
class BoneFollower extends Component {
  skeleton!: Skeleton;
  bone = '';

  /** Moves the node, and returns whether the figure has that bone. */
  override update(): boolean {
    const bone = this.skeleton.bone(this.bone);
    if (!bone) return false;
    const { a, b, c, d, tx, ty } = bone;
    const { node } = this;
    node.x = tx;
    node.y = ty;
    node.scaleY = Math.hypot(c, d);
    node.scaleX = node.scaleY && (a * d - b * c) / node.scaleY;
    node.angle = (Math.atan2(-c, d) * 180) / Math.PI;
    return true;
  }
}
