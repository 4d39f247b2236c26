import type { PictureRef } from '../engine/picture';
import type { PartSink } from '../engine/rig';
import { FACES, type Outfit, PICTURES } from './look';
import { AT, type State } from './motion';

const HIP = 106;
const TORSO = 100;
const SHOULDER = 25;
const UPPER_ARM = 42;
const FOREARM = 38;
const THIGH = 48;
const SHIN = 46;
/** From the neck to the middle of the head. */
const HEAD = 54;

const WHITE = 0xffffff;
const DEGREE = Math.PI / 180;

const P = Object.fromEntries(
  'shadow thigh shin shoe skirt torso neck head arm forearm sleeve hand'
    .split(' ')
    .map((name) => [name, PICTURES + name]),
) as Record<string, PictureRef>;

/** The colour in the shade: limbs on the far side. */
const shaded = (color: number) =>
  ((((color >> 16) * 0.88) | 0) << 16) |
  (((((color >> 8) & 255) * 0.86) | 0) << 8) |
  (((color & 255) * 0.86) | 0);

/**
 * Draws one person. The numbers in between are kept in fields, so that a frame allocates nothing.
 */
export class Doll {
  private put!: PartSink;
  private x = 0;
  private y = 0;
  private scale = 1;
  private flip = 1;
  // Result of the last `bend`: the joint in the middle and the end that was reached.
  private midX = 0;
  private midY = 0;
  private endX = 0;
  private endY = 0;

  /** Where and how large the next person stands. */
  place(put: PartSink, x: number, y: number, scale: number, flip: number): void {
    this.put = put;
    this.x = x;
    this.y = y;
    this.scale = scale;
    this.flip = flip;
  }

  /** Puts a picture with its joint at (x, y); (cos, sin) turns it. */
  private part(
    picture: PictureRef,
    tint: number,
    x: number,
    y: number,
    cos = 1,
    sin = 0,
    sx = 1,
    sy = 1,
  ): void {
    const across = this.scale * this.flip;
    this.put(
      picture,
      tint,
      cos * sx * across,
      sin * sx * this.scale,
      -sin * sy * across,
      cos * sy * this.scale,
      this.x + x * across,
      this.y + y * this.scale,
      1,
    );
  }

  /** Finds the elbow or knee between (x, y) and the target, which may lie out of reach. */
  private bend(
    x: number,
    y: number,
    toX: number,
    toY: number,
    upper: number,
    lower: number,
    side: number,
  ): void {
    let dx = toX - x;
    let dy = toY - y;
    const distance = Math.hypot(dx, dy) || 1;
    const reach = Math.min(Math.max(distance, Math.abs(upper - lower) + 6), upper + lower - 0.01);
    dx /= distance;
    dy /= distance;
    const along = (reach * reach + upper * upper - lower * lower) / (2 * reach);
    const aside = Math.sqrt(Math.max(0, upper * upper - along * along)) * side;
    this.midX = x + dx * along + dy * aside;
    this.midY = y + dy * along - dx * aside;
    this.endX = x + dx * reach;
    this.endY = y + dy * reach;
  }

  /** A piece of a limb that hangs from (x, y) to (toX, toY). */
  private bone(
    picture: PictureRef,
    tint: number,
    x: number,
    y: number,
    toX: number,
    toY: number,
  ): void {
    const length = Math.hypot(toX - x, toY - y) || 1;
    this.part(picture, tint, x, y, (y - toY) / length, (toX - x) / length);
  }

  draw(outfit: Outfit, pose: Float32Array, state: State, sway: number, blink: boolean): void {
    const at = (channel: number) => pose[channel]!;
    const hipX = at(AT.hip);
    const hipY = HIP + at(AT.hip + 1);
    const lean = -at(AT.lean) * DEGREE;
    const cos = Math.cos(lean);
    const sin = Math.sin(lean);
    const swell = 1 + at(AT.breath) / 100;
    const neckY = TORSO * swell;

    this.part(P.shadow!, WHITE, hipX, 0);

    const turn = lean - at(AT.head) * DEGREE;
    const headCos = Math.cos(turn);
    const headSin = Math.sin(turn);
    const headX = hipX - sin * neckY - headSin * HEAD;
    const headY = hipY + cos * neckY + headCos * HEAD;
    if (outfit.back) {
      const hang = turn * 0.6 + sway;
      this.part(outfit.back, outfit.hair, headX, headY, Math.cos(hang), Math.sin(hang));
    }

    const arm = (far: boolean) => {
      const side = far ? 1 : -1;
      const target = far ? AT.far : AT.near;
      const sx = SHOULDER * side;
      const sy = neckY - 14;
      const x = hipX + cos * sx - sin * sy;
      const y = hipY + sin * sx + cos * sy;
      const tx = at(target);
      const ty = neckY + at(target + 1);
      this.bend(
        x,
        y,
        hipX + cos * tx - sin * ty,
        hipY + sin * tx + cos * ty,
        UPPER_ARM,
        FOREARM,
        (far ? state.farElbow : state.nearElbow) ?? 1,
      );
      const { midX, midY, endX, endY } = this;
      const skin = far ? shaded(outfit.skin) : outfit.skin;
      const cloth = far ? shaded(outfit.top) : outfit.top;
      const long = outfit.sleeves > 1;
      const hold = far ? '' : (state.hold ?? outfit.hold);
      if (hold) {
        const wrist = lean - at(AT.wrist) * DEGREE;
        const thing = `${PICTURES}held/${hold}`;
        this.part(thing, WHITE, endX, endY, Math.cos(wrist), Math.sin(wrist));
      }
      this.bone(P.hand!, skin, endX, endY, endX + (endX - midX), endY + (endY - midY));
      this.bone(P.forearm!, long ? cloth : skin, midX, midY, endX, endY);
      this.bone(P.arm!, long ? cloth : skin, x, y, midX, midY);
      if (outfit.sleeves === 1) this.bone(P.sleeve!, cloth, x, y, midX, midY);
    };
    const leg = (far: boolean) => {
      const foot = far ? AT.farFoot : AT.nearFoot;
      const x = hipX + (far ? 12 : -12);
      this.bend(x, hipY, at(foot), at(foot + 1), THIGH, SHIN, -1);
      const tint = far ? shaded(outfit.legs) : outfit.legs;
      const toe = -at(far ? AT.farToe : AT.nearToe) * DEGREE;
      const { midX, midY, endX, endY } = this;
      this.part(P.shoe!, outfit.shoe, endX, endY, Math.cos(toe), Math.sin(toe));
      this.bone(P.shin!, tint, midX, midY, endX, endY);
      this.bone(P.thigh!, tint, x, hipY, midX, midY);
    };

    const nearArm = state.nearArm ?? 1;
    const farArm = state.farArm ?? 0;
    if (farArm === 0) arm(true);
    if (nearArm === 0) arm(false);
    if (!state.lap) {
      leg(true);
      leg(false);
    }
    if (outfit.skirt && !state.lap) this.part(P.skirt!, outfit.bottom, hipX, hipY, cos, sin);
    this.part(P.torso!, outfit.top, hipX, hipY, cos, sin, 1, swell);
    this.part(P.neck!, outfit.skin, hipX - sin * neckY, hipY + cos * neckY, cos, sin);
    if (outfit.over)
      this.part(
        outfit.over,
        outfit.over.endsWith('rags') ? 0xd9d4c6 : WHITE,
        hipX,
        hipY,
        cos,
        sin,
        1,
        swell,
      );
    if (state.lap) {
      leg(true);
      leg(false);
      if (outfit.skirt) this.part(P.skirt!, outfit.bottom, hipX, hipY, cos, sin);
    }
    if (farArm === 1) arm(true);
    if (nearArm === 1) arm(false);

    this.part(P.head!, outfit.skin, headX, headY, headCos, headSin);
    const face = FACES[state.mood ?? outfit.mood];
    const lookX = at(AT.look) * 6;
    const lookY = at(AT.look + 1) * 5;
    const faceX = headX + headCos * lookX - headSin * lookY;
    const faceY = headY + headSin * lookX + headCos * lookY;
    if (outfit.woman) this.part(`${PICTURES}face/blush`, WHITE, faceX, faceY, headCos, headSin);
    this.part(face.mouth, WHITE, faceX, faceY, headCos, headSin);
    this.part(blink ? FACES.sleeping.eyes : face.eyes, WHITE, faceX, faceY, headCos, headSin);
    for (const side of [-1, 1]) {
      const bx = 22 * side;
      const by = 14 + face.lift;
      const tilt = turn + face.tilt * side;
      this.part(
        `${PICTURES}face/brow`,
        outfit.hair,
        faceX + headCos * bx - headSin * by,
        faceY + headSin * bx + headCos * by,
        Math.cos(tilt),
        Math.sin(tilt),
        side,
      );
    }
    if (face.extra) this.part(face.extra, WHITE, faceX, faceY, headCos, headSin);
    if (outfit.front) this.part(outfit.front, outfit.hair, headX, headY, headCos, headSin);
    if (farArm === 2) arm(true);
    if (nearArm === 2) arm(false);
  }
}
