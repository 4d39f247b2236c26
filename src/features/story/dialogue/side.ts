import { soft } from '../../../core/pictures';
import { type Node, stopTweens, textWidth, tween } from '../../../engine';
import type { Look, Mood } from '../../../people/look';
import { idle } from '../../../people/movements/basics';
import { type Person, person } from '../../../people/person';
import { group, picture, text } from '../../../ui/build';
import { HeadPicture, headPicture } from '../../../ui/head-button';
import { PopIn } from '../../../ui/pop-in';
import { gestureOf, isSingle } from './acting';
import art from './pictures';

/** The upper edge of the box, behind which the two stand from the thighs up. */
export const BOX_TOP = -270;

const SPEAKING = { scale: 1, tint: 0xffffff };
const LISTENING = { scale: 0.9, tint: 0xa59aa8 };
const DOLL = { scale: 2.05, y: -130 };
/** From the middle of the screen: where they stand, and where they come from. */
const STANDS_AT = 158;
const OFF_STAGE = 640;
const NAME = { size: 30, bold: true, color: 0xffffff };

/** One of the two who talk, with the name plate on the box. */
export class Side {
  readonly avatar: Node;
  readonly plate: Node;
  readonly #doll: Person;
  readonly #light: Node;
  /** -1 on the left, 1 on the right. */
  readonly #sign: number;

  constructor(side: 'left' | 'right', name: string, look: Look) {
    const sign = side === 'left' ? -1 : 1;
    this.#sign = sign;
    this.#doll = person(name, look, DOLL)
      .face(side === 'left' ? 'right' : 'left')
      .mood('neutral');
    this.#light = picture('light', soft.glow, { y: 360, width: 760, height: 860, opacity: 0 });
    const wings = { x: sign * OFF_STAGE, y: BOX_TOP, scale: LISTENING.scale };
    this.avatar = group(`${side}Avatar`, wings, [this.#light, this.#doll]);
    this.plate = namePlate(side, name);
  }

  enter(): void {
    tween(this.avatar)
      .to(0.4, { x: this.#sign * STANDS_AT }, 'backOut')
      .start();
  }

  /** Steps into the light and acts a line. */
  speak(mood: Mood, seconds: number, colour: number): void {
    this.#turnTo(SPEAKING, 170);
    this.plate.set({ active: true, tint: colour });
    const gesture = gestureOf(mood);
    const doll = this.#doll.mood(mood).speak(seconds);
    if (isSingle(gesture)) doll.loop(idle).play(gesture);
    else doll.loop(gesture);
    tween(doll)
      .delay(seconds)
      .call(() => isSingle(gesture) || doll.loop(idle))
      .start();
  }

  /** Steps back, and keeps the face of the last line. */
  listen(): void {
    this.#turnTo(LISTENING, 0);
    this.plate.active = false;
    this.#doll.speak(0).loop(idle);
  }

  #turnTo({ scale, tint }: typeof SPEAKING, light: number): void {
    stopTweens(this.#doll);
    this.avatar.order = light ? -1 : -2;
    tween(this.avatar).to(0.2, { scale }, 'quadOut').start();
    tween(this.#doll).to(0.2, { tint }).start();
    tween(this.#light).to(0.2, { opacity: light }).start();
  }
}

function namePlate(side: 'left' | 'right', name: string): Node {
  const isPlayer = side === 'right';
  const width = isPlayer ? 156 : textWidth(name, NAME.size, true) + 64;
  const x = (isPlayer ? 1 : -1) * (268 - width / 2);
  const label = text(`${side}PersonNameStr`, name, { x: isPlayer ? -28 : 0, y: 1 }, NAME);
  const head = { x: 44, width: 56, height: 56 };
  return picture(`${side}Name`, art.namePlate, { x, y: BOX_TOP - 4, width, active: false })
    .with(PopIn, { from: 0.8 })
    .addChildren(
      label,
      isPlayer ? picture('头像', headPicture(''), head).with(HeadPicture) : undefined,
    );
}
