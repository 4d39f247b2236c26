import type { PictureRef } from '../engine/picture';
import type { PartSink } from '../engine/rig';
import { FACES, type Outfit, picture } from './look';
import { AT, type State } from './motion';

// Lengths of the body in design units.
const HIP = 106.5;
const TORSO = 100;
const UPPER_ARM = 44;
const FOREARM = 41;
const THIGH = 48;
const SHIN = 46;
/** From the hips up to the waist, where a skirt hangs. */
const WAIST = 40;
/** From the neck to the middle of the head. */
const HEAD = 58;

const WHITE = 0xffffff;
const DEGREE = Math.PI / 180;

const SHADOW = picture('shadow');
const SKIRT = picture('skirt');
const NECK = picture('neck');
const SKULL = picture('head');
const BROW = picture('face/brow');
const BLUSH = picture('face/blush');
const LASHES = picture('face/lashes');
const TALK = picture('face/mouth-talk');
const ARM = picture('arm');
const FOREARM_PICTURE = picture('forearm');
const SLEEVE = picture('sleeve');
const CUFF = picture('cuff');
const THIGH_PICTURE = picture('thigh');
const TROUSER = picture('shin');
const CALF = picture('calf');
const SHOE = picture('shoe');

/** The two sides of the body: place of the joints, channels of the pose, index of the tint. */
const NEAR = {
  shoulder: -25,
  hip: -12,
  rise: 0,
  hand: AT.near,
  foot: AT.nearFoot,
  toe: AT.nearToe,
  tint: 0,
} as const;
const FAR = {
  shoulder: 19,
  hip: 12,
  rise: 3,
  hand: AT.far,
  foot: AT.farFoot,
  toe: AT.farToe,
  tint: 1,
} as const;
type Side = typeof NEAR | typeof FAR;

/** Draws people. What a frame needs in between is kept in fields, so that it allocates nothing. */
export class Doll {
  #put!: PartSink;
  #x = 0;
  #y = 0;
  #across = 1;
  #up = 1;

  #outfit!: Outfit;
  #pose!: Float32Array;
  #state!: State;
  #hipX = 0;
  #hipY = 0;
  #neckY = 0;
  #cos = 1;
  #sin = 0;
  /** Where both thighs point together: the skirt follows. */
  #lapX = 0;
  #lapY = 0;

  // Result of the last `#bend`: the elbow or knee, and the end that was reached.
  #midX = 0;
  #midY = 0;
  #endX = 0;
  #endY = 0;

  /** Where the next person stands, how large, and whether facing the other way (-1). */
  place(put: PartSink, x: number, y: number, scale: number, flip: number): void {
    this.#put = put;
    this.#x = x;
    this.#y = y;
    this.#across = scale * flip;
    this.#up = scale;
  }

  draw(
    outfit: Outfit,
    pose: Float32Array,
    state: State,
    time: number,
    sway: number,
    blink: boolean,
  ): void {
    this.#outfit = outfit;
    this.#pose = pose;
    this.#state = state;
    const hipX = (this.#hipX = pose[AT.hip] as number);
    const hipY = (this.#hipY = HIP + (pose[AT.hip + 1] as number));
    const lean = -(pose[AT.lean] as number) * DEGREE;
    const cos = (this.#cos = Math.cos(lean));
    const sin = (this.#sin = Math.sin(lean));
    const swell = 1 + (pose[AT.breath] as number) / 100;
    const neckY = (this.#neckY = TORSO * swell);
    const neckX = hipX - sin * neckY;
    const throat = hipY + cos * neckY;
    const turn = lean - (pose[AT.head] as number) * DEGREE;
    const { nearArm = 1, farArm = 0, lap } = state;

    this.#part(SHADOW, WHITE, hipX, 0);
    if (outfit.back) {
      const hang = turn * 0.7 + sway;
      this.#part(
        outfit.back,
        outfit.hair,
        neckX - Math.sin(turn) * HEAD,
        throat + Math.cos(turn) * HEAD,
        Math.cos(hang),
        Math.sin(hang),
      );
    }
    if (farArm === 0) this.#arm(FAR);
    if (nearArm === 0) this.#arm(NEAR);
    if (!lap) this.#legs();
    this.#part(outfit.torso, outfit.top[0], hipX, hipY, cos, sin, 1, swell);
    this.#part(NECK, outfit.skin[0], neckX, throat, cos, sin);
    if (outfit.over) this.#part(outfit.over, outfit.overColor, hipX, hipY, cos, sin, 1, swell);
    if (lap) this.#legs();
    if (farArm === 1) this.#arm(FAR);
    if (nearArm === 1) this.#arm(NEAR);
    this.#head(neckX, throat, turn, time, blink);
    if (farArm === 2) this.#arm(FAR);
    if (nearArm === 2) this.#arm(NEAR);
  }

  #head(neckX: number, neckY: number, turn: number, time: number, blink: boolean): void {
    const outfit = this.#outfit;
    const pose = this.#pose;
    const cos = Math.cos(turn);
    const sin = Math.sin(turn);
    const x = neckX - sin * HEAD;
    const y = neckY + cos * HEAD;
    // The face slides over the skull to where it looks.
    const lookX = (pose[AT.look] as number) * 7;
    const lookY = (pose[AT.look + 1] as number) * 5;
    const faceX = x + cos * lookX - sin * lookY;
    const faceY = y + sin * lookX + cos * lookY;
    const face = FACES[this.#state.mood ?? outfit.mood];
    const talks = this.#state.speak && Math.sin(time * 19) + Math.sin(time * 12) > 0;

    this.#part(SKULL, outfit.skin[0], x, y, cos, sin);
    if (outfit.woman) this.#part(BLUSH, WHITE, faceX, faceY, cos, sin);
    this.#part(talks ? TALK : face.mouth, WHITE, faceX, faceY, cos, sin);
    this.#part(blink ? FACES.sleeping.eyes : face.eyes, WHITE, faceX, faceY, cos, sin);
    if (outfit.woman) this.#part(LASHES, WHITE, faceX, faceY, cos, sin);
    for (let side = -1; side < 2; side += 2) {
      const browX = 24 * side;
      const browY = 15 + face.lift;
      const tilt = turn + face.tilt * side;
      this.#part(
        BROW,
        outfit.hair,
        faceX + cos * browX - sin * browY,
        faceY + sin * browX + cos * browY,
        Math.cos(tilt),
        Math.sin(tilt),
        side,
      );
    }
    if (face.extra) this.#part(face.extra, WHITE, faceX, faceY, cos, sin);
    if (outfit.front) this.#part(outfit.front, outfit.hair, x, y, cos, sin);
  }

  #arm(side: Side): void {
    const outfit = this.#outfit;
    const state = this.#state;
    const near = side === NEAR;
    const cos = this.#cos;
    const sin = this.#sin;
    const shoulder = this.#neckY - 14;
    const x = this.#hipX + cos * side.shoulder - sin * shoulder;
    const y = this.#hipY + sin * side.shoulder + cos * shoulder;
    const toX = this.#pose[side.hand] as number;
    const toY = this.#neckY + (this.#pose[side.hand + 1] as number);
    this.#bend(
      x,
      y,
      this.#hipX + cos * toX - sin * toY,
      this.#hipY + sin * toX + cos * toY,
      UPPER_ARM,
      FOREARM,
      (near ? state.nearElbow : state.farElbow) ?? 1,
    );
    const midX = this.#midX;
    const midY = this.#midY;
    const endX = this.#endX;
    const endY = this.#endY;

    const hold = near ? (state.hold ?? outfit.hold) : '';
    if (hold) {
      const wrist = -(this.#pose[AT.wrist] as number) * DEGREE;
      this.#part(
        hold.includes('/') ? hold : (HELD[hold] ?? (HELD[hold] = picture(`held/${hold}`))),
        WHITE,
        endX,
        endY,
        Math.cos(wrist),
        Math.sin(wrist),
      );
    }
    const hand = (near ? state.nearHand : state.farHand) ?? 'hand';
    this.#bone(
      HANDS[hand],
      outfit.skin[side.tint],
      endX,
      endY,
      endX * 2 - midX,
      endY * 2 - midY,
      near ? 1 : -1,
    );
    this.#bone(FOREARM_PICTURE, outfit.arms[side.tint], midX, midY, endX, endY);
    if (outfit.cuffs) this.#bone(CUFF, WHITE, endX, endY, endX * 2 - midX, endY * 2 - midY);
    this.#bone(ARM, outfit.arms[side.tint], x, y, midX, midY);
    if (outfit.shortSleeves) this.#bone(SLEEVE, outfit.top[side.tint], x, y, midX, midY);
  }

  /** Both legs, and the skirt over them. */
  #legs(): void {
    this.#lapX = 0;
    this.#lapY = 0;
    this.#leg(FAR);
    this.#leg(NEAR);
    if (this.#outfit.skirt !== undefined) this.#drape(this.#outfit.skirt);
  }

  /** The skirt hangs from the waist to between the knees, and gives way in its cloth. */
  #drape(tint: number): void {
    const cos = this.#cos;
    const sin = this.#sin;
    const dx = this.#lapX / 2 + sin * WAIST;
    const dy = this.#lapY / 2 - cos * WAIST;
    const length = Math.hypot(dx, dy);
    // The waistline goes halfway along with the turn of the legs.
    const wide = (cos - dy / length) / 2;
    const tall = (sin + dx / length) / 2;
    this.#place(
      SKIRT,
      tint,
      wide,
      tall,
      -dx / (WAIST + THIGH),
      -dy / (WAIST + THIGH),
      this.#hipX - sin * WAIST,
      this.#hipY + cos * WAIST,
    );
  }

  #leg(side: Side): void {
    const outfit = this.#outfit;
    const pose = this.#pose;
    const x = this.#hipX + side.hip;
    const y = this.#hipY + side.rise;
    this.#bend(x, y, pose[side.foot] as number, pose[side.foot + 1] as number, THIGH, SHIN, -1);
    const midX = this.#midX;
    const midY = this.#midY;
    const endX = this.#endX;
    const endY = this.#endY;
    const tint = outfit.legs[side.tint];
    const toe = -(pose[side.toe] as number) * DEGREE;
    this.#part(SHOE, outfit.shoes[side.tint], endX, endY, Math.cos(toe), Math.sin(toe));
    this.#bone(outfit.skirt === undefined ? TROUSER : CALF, tint, midX, midY, endX, endY);
    this.#bone(THIGH_PICTURE, outfit.thighs[side.tint], x, y, midX, midY);
    this.#lapX += midX - x;
    this.#lapY += midY - y;
  }

  /** Finds the elbow or knee between (x, y) and a target, which may lie out of reach. */
  #bend(
    x: number,
    y: number,
    toX: number,
    toY: number,
    upper: number,
    lower: number,
    side: number,
  ): void {
    const distance = Math.hypot(toX - x, toY - y) || 1;
    const dx = (toX - x) / distance;
    const dy = (toY - y) / distance;
    const reach = Math.min(Math.max(distance, 14), upper + lower - 0.01);
    const along = (reach * reach + upper * upper - lower * lower) / (2 * reach);
    const aside = Math.sqrt(Math.max(0, upper * upper - along * along)) * side;
    this.#midX = x + dx * along + dy * aside;
    this.#midY = y + dy * along - dx * aside;
    this.#endX = x + dx * reach;
    this.#endY = y + dy * reach;
  }

  /** A picture that hangs from (x, y) towards (toX, toY). */
  #bone(
    name: PictureRef,
    tint: number,
    x: number,
    y: number,
    toX: number,
    toY: number,
    sx = 1,
  ): void {
    const length = Math.hypot(toX - x, toY - y) || 1;
    this.#part(name, tint, x, y, (y - toY) / length, (toX - x) / length, sx);
  }

  /** A picture with its joint at (x, y), turned by the angle of this cosine and sine. */
  #part(
    name: PictureRef,
    tint: number,
    x: number,
    y: number,
    cos = 1,
    sin = 0,
    sx = 1,
    sy = 1,
  ): void {
    this.#place(name, tint, cos * sx, sin * sx, -sin * sy, cos * sy, x, y);
  }

  #place(
    name: PictureRef,
    tint: number,
    a: number,
    b: number,
    c: number,
    d: number,
    x: number,
    y: number,
  ): void {
    const across = this.#across;
    const up = this.#up;
    this.#put(
      name,
      tint,
      a * across,
      b * up,
      c * across,
      d * up,
      this.#x + x * across,
      this.#y + y * up,
      1,
    );
  }
}

const HANDS = { hand: picture('hand'), point: picture('point'), palm: picture('palm') };
/** References of the things that have been in a hand. */
const HELD: Record<string, PictureRef> = {};
