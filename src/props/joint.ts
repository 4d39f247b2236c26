import type { Matrix, PartSink, Picture } from '../engine';
import { type Colour, rgb } from '../people/colour';
import { shift } from '../people/doll/joints';
import { AS_DRAWN, CHANNELS, type Key, numbersOf, type Pose } from './keys';

/** In the coordinates of the prop's drawing: from its top left corner, y downward. */
export type DrawnPoint = readonly [x: number, y: number];

/** A piece of a prop, with its rest pose. One without a picture is only a joint. */
export interface Part<Name extends string = string> extends Key {
  /** Where the middle of its picture lies. By default the picture is a layer of the drawing. */
  at?: DrawnPoint;
  /** What it turns about; by default the middle of its picture. */
  joint?: DrawnPoint;
  /** The part that carries it. */
  on?: Name;
  /** Multiplies the colours of its picture. */
  colour?: Colour;
  /** What shows when it has swung round; by default the same picture. */
  back?: Picture | null;
}

/** Things are seen from a little above: a point one unit nearer is drawn this much lower. */
const DIP = 0.16;
const RADIANS = Math.PI / 180;
const UNMOVED: Readonly<Matrix> = { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 };

/** A part as it lies at the moment. */
export class Joint {
  readonly rest: Readonly<Pose>;
  readonly pose: Pose;
  /** The pose that it glides out of. */
  readonly before: Pose;
  readonly tint: number;
  parent: Joint | undefined;
  picture: Picture | null | undefined;
  /** From the joint's own space into the node's, y up. */
  readonly matrix: Matrix = { ...UNMOVED };
  /** The same from the middle of its picture. */
  readonly middle: Matrix = { ...UNMOVED };
  alpha = 1;
  showsBack = false;

  constructor(
    readonly name: string,
    readonly part: Part,
    readonly at: DrawnPoint,
    readonly joint: DrawnPoint,
  ) {
    const rest = { ...AS_DRAWN };
    const numbers = numbersOf(part);
    // Only these: objects with the same fields are read many times faster than a mixture.
    for (const channel of CHANNELS) rest[channel] = numbers[channel] ?? rest[channel];
    this.rest = rest;
    this.pose = { ...this.rest };
    this.before = { ...this.rest };
    this.tint = rgb(part.colour ?? '#fff');
  }

  /** Takes the rest pose. Runs in every frame: a loop over the channels takes far longer. */
  relax(): void {
    const { pose, rest } = this;
    pose.x = rest.x;
    pose.y = rest.y;
    pose.turn = rest.turn;
    pose.swing = rest.swing;
    pose.scaleX = rest.scaleX;
    pose.scaleY = rest.scaleY;
    pose.opacity = rest.opacity;
  }

  /** Works the matrix out from the pose, after that of the parent. */
  place(origin: DrawnPoint): void {
    const { pose, parent, matrix: m } = this;
    const from = parent?.joint ?? origin;
    const cos = Math.cos(pose.turn * RADIANS);
    const sin = -Math.sin(pose.turn * RADIANS);
    const facing = Math.cos(pose.swing * RADIANS);
    const across = facing * pose.scaleX;
    const down = Math.sin(pose.swing * RADIANS) * pose.scaleX * DIP;
    const a = cos * across + sin * down;
    const b = sin * across - cos * down;
    const c = -sin * pose.scaleY;
    const d = cos * pose.scaleY;
    const x = this.joint[0] + pose.x - from[0];
    const y = from[1] - this.joint[1] - pose.y;
    const p = parent?.matrix ?? UNMOVED;
    m.a = p.a * a + p.c * b;
    m.b = p.b * a + p.d * b;
    m.c = p.a * c + p.c * d;
    m.d = p.b * c + p.d * d;
    m.tx = p.a * x + p.c * y + p.tx;
    m.ty = p.b * x + p.d * y + p.ty;
    shift(this.middle, m, this.at[0] - this.joint[0], this.joint[1] - this.at[1]);
    this.alpha = pose.opacity * (parent?.alpha ?? 1);
    this.showsBack = facing < 0 !== (parent?.showsBack ?? false);
  }

  paint(put: PartSink): void {
    const { back } = this.part;
    const picture = this.showsBack && back !== undefined ? back : this.picture;
    if (!picture || this.alpha <= 0) return;
    put(picture, this.tint, this.middle, this.alpha);
  }
}
