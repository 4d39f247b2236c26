import { User } from '../../../core/save';
import { glide, type Node, stopTweens, textWidth, tween } from '../../../engine';
import type { Look, Mood } from '../../../people/look';
import { idle } from '../../../people/movements/basics';
import { type Person, person } from '../../../people/person';
import { group, picture, text } from '../../../ui/build';
import { HeadPicture, headPicture } from '../../../ui/head-button';
import { PopIn } from '../../../ui/pop-in';
import { gestureOf, isSingle } from './acting';
import art from './pictures';

/** The upper edge of the box, behind which the two stand from the thighs up. */
export const BOX_TOP = -290;

const DOLL = { scale: 1.82, y: -96 };
/** From the middle of the screen: where somebody stands, and where he steps in from. */
export const STANDS_AT = 95;
const STEPS_IN_FROM = 260;
const NAME = { size: 30, bold: true, color: 0xffffff };

/** Whoever speaks, with the name plate on the box. */
export class Side {
  readonly avatar: Node;
  readonly plate: Node;
  readonly #doll: Person;

  constructor(
    readonly side: 'left' | 'right',
    name: string,
    look: Look,
  ) {
    const sign = side === 'left' ? -1 : 1;
    this.#doll = person(name, look, DOLL).face(side === 'left' ? 'right' : 'left');
    const place = { x: sign * STEPS_IN_FROM, y: BOX_TOP, order: -1 };
    this.avatar = group(`${side}Avatar`, place, [this.#doll]);
    this.plate = namePlate(side, name);
    glide(this.avatar, 0.25, { x: sign * STANDS_AT }, 'backOut');
  }

  /** Acts a line. */
  speak(mood: Mood, seconds: number, colour: number): void {
    this.plate.tint = colour;
    const gesture = gestureOf(mood);
    // A mouth that moves under tears seems to laugh.
    const doll = this.#doll.mood(mood).speak(mood === 'crying' ? 0 : seconds);
    stopTweens(doll);
    if (isSingle(gesture)) doll.loop(idle).play(gesture);
    else doll.loop(gesture);
    tween(doll)
      .delay(seconds)
      .call(() => isSingle(gesture) || doll.loop(idle))
      .start();
  }

  leave(): void {
    this.avatar.destroy();
    this.plate.destroy();
  }
}

function namePlate(side: 'left' | 'right', name: string): Node {
  const isPlayer = side === 'right';
  const width = isPlayer ? 156 : textWidth(name, NAME.size, true) + 64;
  const x = (isPlayer ? 1 : -1) * (268 - width / 2);
  const label = text(`${side}PersonNameStr`, name, { x: isPlayer ? -28 : 0, y: 1 }, NAME);
  const head = { x: 44, width: 56, height: 56 };
  return picture(`${side}Name`, art.namePlate, { x, y: BOX_TOP - 4, width })
    .with(PopIn, { from: 0.8 })
    .addChildren(
      label,
      isPlayer
        ? picture('头像', headPicture(User.getHeadImg()), head).with(HeadPicture)
        : undefined,
    );
}
