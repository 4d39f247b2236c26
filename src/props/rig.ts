import type { Box, Clip, ClipTime, PartSink, Picture, Rig } from '../engine';
import { type DrawnPoint, Joint, type Part } from './joint';
import { CHANNELS, PartMotion, type PropClip } from './keys';

export interface PropSpec<Name extends string = string, Parts extends string = string> {
  /** Of the drawing; by default that of the first part's picture. */
  size?: readonly [width: number, height: number];
  /** The point that stands at the node's position; by default the middle of the lower edge. */
  origin?: DrawnPoint;
  /** From back to front. */
  parts: Record<Parts, Part<NoInfer<Parts>>>;
  clips?: Record<Name, PropClip<NoInfer<Parts>>>;
  /** Other pictures for some parts, whatever plays. */
  skins?: Record<string, Partial<Record<NoInfer<Parts>, Picture | null>>>;
  /** Seconds in which the parts glide from one clip into the next; by default they jump. */
  glideSeconds?: number;
  /** The part whose picture is a face, and half the face's width. */
  face?: readonly [part: NoInfer<Parts>, radius: number];
}

const depthOf = (joint: Joint): number => (joint.parent ? depthOf(joint.parent) + 1 : 0);

/** Pictures on joints, moved by key frames. Every part is also a bone. */
export class PropRig<Name extends string = string> implements Rig<Name> {
  readonly size: readonly [width: number, height: number];
  readonly origin: DrawnPoint;
  /** From back to front. */
  readonly #joints: Joint[];
  readonly #parentsFirst: Joint[];
  readonly #motions = new Map<Clip, PartMotion[]>();
  #lastClip: Clip | undefined;
  #gliding = false;
  /** What the joints were last placed for. */
  #latest:
    | {
        clip: Clip | undefined;
        time: number;
        skin: string;
        second: Clip | undefined;
        secondTime: number | undefined;
      }
    | undefined;

  constructor(private readonly spec: PropSpec<Name>) {
    const first = Object.values(spec.parts).find(({ picture }) => picture)?.picture;
    this.size = spec.size ?? [first?.width ?? 0, first?.height ?? 0];
    const [width, height] = this.size;
    this.origin = spec.origin ?? [width / 2, height];
    this.#joints = Object.entries(spec.parts).map(([name, part]) => {
      const at = part.at ?? [width / 2, height / 2];
      return new Joint(name, part, at, part.joint ?? at);
    });
    for (const joint of this.#joints) joint.parent = this.#find(joint.part.on);
    this.#parentsFirst = [...this.#joints].sort((a, b) => depthOf(a) - depthOf(b));
  }

  clip(name: Name): PropClip | undefined {
    return this.spec.clips?.[name];
  }

  hasSkin(name: string): boolean {
    return this.spec.skins?.[name] !== undefined;
  }

  copy(): PropRig<Name> {
    return new PropRig(this.spec);
  }

  pose(
    clip: Clip | undefined,
    time: number,
    skin: string,
    put: PartSink,
    overlay?: ClipTime,
  ): void {
    this.#move(clip, time, skin, overlay);
    for (const joint of this.#joints) joint.paint(put);
  }

  bone(name: string, clip: Clip | undefined, time: number, skin: string, overlay?: ClipTime) {
    this.#move(clip, time, skin, overlay);
    return this.#find(name)?.matrix;
  }

  faces(clip: Clip | undefined, time: number, skin: string, overlay?: ClipTime): Box[] {
    const [name, radius = 0] = this.spec.face ?? [];
    const joint = this.#find(name);
    if (!joint) return [];
    this.#move(clip, time, skin, overlay);
    const { tx: x, ty: y } = joint.middle;
    return [{ x: x - radius, y: y - radius, width: 2 * radius, height: 2 * radius }];
  }

  #find(name: string | undefined): Joint | undefined {
    return this.#joints.find((joint) => joint.name === name);
  }

  #move(clip: Clip | undefined, time: number, skin: string, overlay?: ClipTime): void {
    if (this.#liesAs(clip, time, skin, overlay)) return;
    this.#latest = { clip, time, skin, second: overlay?.clip, secondTime: overlay?.time };
    const share = this.#shareOfFormerPose(clip, time);
    const main = this.#motionsOf(clip);
    const second = this.#motionsOf(overlay?.clip);
    const pictures = this.spec.skins?.[skin];
    for (let i = 0; i < this.#parentsFirst.length; i++) {
      const joint = this.#parentsFirst[i] as Joint;
      const { pose, before } = joint;
      joint.relax();
      const ofSkin = pictures?.[joint.name];
      joint.picture = ofSkin === undefined ? joint.part.picture : ofSkin;
      main?.[i]?.apply(time, joint);
      second?.[i]?.apply(overlay?.time ?? 0, joint);
      if (share > 0) for (const key of CHANNELS) pose[key] += (before[key] - pose[key]) * share;
      joint.place(this.origin);
    }
  }

  /** Most things stand still, and an effect that follows a face asks for the pose that is drawn next. */
  #liesAs(clip: Clip | undefined, time: number, skin: string, overlay?: ClipTime): boolean {
    const latest = this.#latest;
    return (
      latest !== undefined &&
      latest.clip === clip &&
      latest.time === time &&
      latest.skin === skin &&
      latest.second === overlay?.clip &&
      latest.secondTime === overlay?.time
    );
  }

  #shareOfFormerPose(clip: Clip | undefined, time: number): number {
    if (clip !== this.#lastClip) {
      for (const { before, pose } of this.#joints) Object.assign(before, pose);
      this.#gliding = clip !== undefined && this.#lastClip !== undefined;
      this.#lastClip = clip;
    }
    const { glideSeconds = 0 } = this.spec;
    // A loop's time starts again at 0, which must not start the glide again.
    this.#gliding &&= time < glideSeconds;
    return this.#gliding ? (1 - time / glideSeconds) ** 2 : 0;
  }

  #motionsOf(clip: Clip | undefined): PartMotion[] | undefined {
    if (clip && !this.#motions.has(clip)) {
      const motion = ({ name, rest }: Joint) => new PartMotion(clip as PropClip, name, rest);
      this.#motions.set(clip, this.#parentsFirst.map(motion));
    }
    return clip && this.#motions.get(clip);
  }
}
