import { clock } from '../../engine/clock';
import { type Box, type Matrix, mapBox, multiply } from '../../engine/geometry';
import type { Clip, ClipTime, PartSink, Rig } from '../../engine/rig';
import { type Garment, type Look, type Mood, wearing } from '../look';
import type { Movement, Stance } from '../movement';
import { carried, carrying, idle } from '../movements/basics';
import { Bones } from './bones';
import { set } from './joints';
import { type Outfit, outfitOf } from './outfit';
import { type Moment, paint } from './painter';
import { blend, move, type Posture, postureOf, switchedOver, take } from './posture';

const BREATH_SECONDS = 3.2;
/** From the brows to the chin, around the middle of the head. */
const FACE: Box = { x: -42, y: -55, width: 102, height: 85 };
/** Units from the hips of a carrier to those of who is in his arms; a baby lies further ahead. */
const LOAD = { x: 20, y: 22, aheadIfTiny: 46 };

/** A hand that holds something shows it, unless the movement needs the arm. */
const holdingNear: Movement = { length: 1, keys: { 0: { near: [30, -62], twist: 6, tilt: 16 } } };
const holdingFar: Movement = { length: 1, keys: { 0: { far: [66, -72] } } };

const faceOf = ({ place, bones }: Moment) => mapBox(multiply(place, bones.middle.head), FACE);

/** One person as a rig: how he looks, how he holds himself, and what he is called to play. */
export class Doll implements Rig {
  /** Until when the mouth moves, by the clock. */
  speaksUntil = 0;
  load: Doll | undefined;
  #look: Look;
  #mood: Mood | undefined;
  /** The scene has set a mood since the movement began: its face replaces the movement's. */
  #moodIsNewer = false;
  #stance = postureOf();
  #before: { posture: Posture; at: number } | undefined;
  readonly #named: Map<string, Movement>;
  /** By the skin, and by what the movement puts into the hand. */
  readonly #outfits = new Map<string, Map<Garment | undefined, Outfit>>();
  readonly #posture = postureOf();
  readonly #bones = new Bones();
  readonly #place: Matrix = { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 };

  constructor(look: Look, named: Readonly<Record<string, Movement>> = {}) {
    this.#look = look;
    this.#named = new Map(Object.entries(named));
  }

  get look(): Look {
    return this.#look;
  }

  set look(look: Look) {
    this.#look = look;
    this.#outfits.clear();
  }

  set mood(mood: Mood) {
    this.#mood = mood;
    this.#moodIsNewer = true;
  }

  /** Takes a stance at once. */
  set stance(stance: Stance) {
    this.#stance = postureOf(stance, this.#stance.level);
  }

  /** The name under which a skeleton plays the movement. */
  nameOf(movement: Movement): string {
    for (const [name, known] of this.#named) if (known === movement) return name;
    const name = `movement ${this.#named.size}`;
    this.#named.set(name, movement);
    return name;
  }

  clip(name: string): Movement | undefined {
    return this.#named.get(name);
  }

  hasSkin(name: string): boolean {
    return this.#look.skins?.[name] !== undefined;
  }

  begin(clip: Clip | undefined, before: ClipTime): void {
    // The first movement has no earlier pose to glide from.
    if (before.clip && before.time > 0) {
      this.at(before.clip, before.time);
      this.#before = { posture: { ...this.#posture }, at: clock.time };
    }
    const { stance } = (clip ?? idle) as Movement;
    if (stance) this.stance = stance;
    this.#moodIsNewer = false;
  }

  pose(
    clip: Clip | undefined,
    time: number,
    skin: string,
    put: PartSink,
    overlay?: ClipTime,
  ): void {
    paint(this.at(clip, time, skin, overlay), put);
  }

  /** 'head', 'chest', 'hand', 'farHand', 'foot' and 'farFoot'. */
  bone(name: string, clip: Clip | undefined, time: number, skin: string, overlay?: ClipTime) {
    const { place, bones } = this.at(clip, time, skin, overlay);
    const { near, far, middle } = bones;
    const bone = {
      head: middle.head,
      chest: middle.chest,
      hand: near.grip,
      farHand: far.grip,
      foot: near.foot,
      farFoot: far.foot,
    }[name];
    return bone && multiply(place, bone);
  }

  faces(
    clip: Clip | undefined,
    time: number,
    skin = '',
    overlay?: ClipTime,
    isSettled = false,
  ): Box[] {
    const before = this.#before;
    if (isSettled) this.#before = undefined;
    const moment = this.at(clip, time, skin, overlay);
    this.#before = before;
    return moment.load ? [faceOf(moment), faceOf(moment.load)] : [faceOf(moment)];
  }

  copy(): Doll {
    const copy = new Doll(this.#look, Object.fromEntries(this.#named));
    copy.#mood = this.#mood;
    copy.#stance = this.#stance;
    return copy;
  }

  /** The doll at a moment of a movement. Its bones hold until the next call. */
  at(clip: Clip | undefined, time: number, skin = '', overlay?: ClipTime): Moment {
    const movement = (clip ?? idle) as Movement;
    const posture = take(this.#posture, this.#stance);
    const outfit = this.#outfit(skin, movement.holds);
    if (outfit.near.grip && !movement.holds) move(posture, holdingNear, 0);
    if (outfit.far.grip) move(posture, holdingFar, 0);
    let switches = move(posture, movement, time);
    if (overlay?.clip) {
      const gesture = move(posture, overlay.clip as Movement, overlay.time);
      switches = switchedOver(switches, gesture);
    }
    if (this.load) switches = move(posture, carrying, 0);
    if (this.#before) blend(posture, this.#before.posture, movement, clock.time - this.#before.at);

    const { size } = outfit.build;
    // People of different colours breathe and blink out of step.
    const seconds = clock.time + ((outfit.brows ^ (outfit.middle.trunk?.[0]?.tint ?? 0)) % 29) / 10;
    this.#bones.arrange(posture, outfit.build, Math.sin((seconds / BREATH_SECONDS) * 2 * Math.PI));
    return {
      outfit,
      bones: this.#bones,
      place: set(this.#place, 0, 0, 0, size, size),
      switches,
      mood:
        (this.#moodIsNewer ? this.#mood : (switches.mood ?? this.#mood)) ??
        outfit.look.mood ??
        'neutral',
      speaks: switches.speaks || clock.time < this.speaksUntil,
      seconds,
      load: this.load && this.#carry(this.load, size),
    };
  }

  #carry(load: Doll, size: number): Moment {
    const { hipX, hipY, level } = this.#posture;
    const moment = load.at(carried, 0);
    const { seat } = moment.bones.middle;
    // The head lies ahead, and looks back at the carrier.
    moment.place.a *= -1;
    const ahead = LOAD.x + (1 - moment.place.d) * LOAD.aheadIfTiny;
    moment.place.tx = (hipX + ahead) * size - seat.tx * moment.place.a;
    moment.place.ty = (hipY + LOAD.y) * size + level - seat.ty * moment.place.d;
    return moment;
  }

  #outfit(skin: string, holds: Garment | undefined): Outfit {
    const outfits = this.#outfits.get(skin) ?? new Map<Garment | undefined, Outfit>();
    const known = outfits.get(holds);
    if (known) return known;
    const { wears = [], ...changes } = this.#look.skins?.[skin] ?? {};
    const look = wearing({ ...this.#look, ...changes }, ...wears);
    const outfit = outfitOf(holds ? { ...look, wears: [holds, ...look.wears] } : look);
    this.#outfits.set(skin, outfits.set(holds, outfit));
    return outfit;
  }
}
