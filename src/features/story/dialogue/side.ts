import { User } from '../../../core/save/user';
import { type Node, stopTweens, textWidth, tween } from '../../../engine';
import type { Look, Mood } from '../../../people/look';
import { idle } from '../../../people/movements/basics';
import { type Person, person } from '../../../people/person';
import { group, picture, text } from '../../../ui/build';
import { HeadPicture, headPicture } from '../../../ui/head-button';
import { PopIn } from '../../../ui/pop-in';
import { gestureOf, isSingle, listeningMood } from './acting';
import art from './pictures';

/** The upper edge of the box, behind which the two stand from the thighs up. */
export const BOX_TOP = -290;

const SPEAKING = { scale: 1, tint: 0xffffff, order: -1 };
const LISTENING = { scale: 0.92, tint: 0xc6b8bc, order: -2 };
const DOLL = { scale: 1.82, y: -96 };
/** From the middle of the screen: where they stand, and where they come from. */
const STANDS_AT = 152;
const OFF_STAGE = 640;
const NAME = { size: 30, bold: true, color: 0xffffff };

/** One of the two who talk, with the name plate on the box. */
export class Side {
  readonly avatar: Node;
  readonly plate: Node;
  readonly #doll: Person;
  /** -1 on the left, 1 on the right. */
  readonly #sign: number;
  #mood: Mood = 'neutral';

  constructor(side: 'left' | 'right', name: string, look: Look) {
    const sign = side === 'left' ? -1 : 1;
    this.#sign = sign;
    this.#doll = person(name, look, DOLL)
      .face(side === 'left' ? 'right' : 'left')
      .mood('neutral');
    const wings = { x: sign * OFF_STAGE, y: BOX_TOP, scale: LISTENING.scale };
    this.avatar = group(`${side}Avatar`, wings, [this.#doll]);
    this.plate = namePlate(side, name);
  }

  enter(): void {
    tween(this.avatar)
      .to(0.4, { x: this.#sign * STANDS_AT }, 'backOut')
      .start();
  }

  /** Steps into the light and acts a line. */
  speak(mood: Mood, seconds: number, colour: number): void {
    this.#turnTo(SPEAKING);
    this.#mood = mood;
    this.plate.set({ active: true, tint: colour });
    const gesture = gestureOf(mood);
    // A mouth that moves under tears seems to laugh.
    const doll = this.#doll.mood(mood).speak(mood === 'crying' ? 0 : seconds);
    if (isSingle(gesture)) doll.loop(idle).play(gesture);
    else doll.loop(gesture);
    tween(doll)
      .delay(seconds)
      .call(() => isSingle(gesture) || doll.loop(idle))
      .start();
  }

  /** Steps back, and hears a line in that mood. */
  listen(heard: Mood): void {
    this.#turnTo(LISTENING);
    this.plate.active = false;
    this.#doll.speak(0).mood(listeningMood(this.#mood, heard)).loop(idle);
  }

  #turnTo({ scale, tint, order }: typeof SPEAKING): void {
    stopTweens(this.#doll);
    this.avatar.order = order;
    tween(this.avatar).to(0.2, { scale }, 'quadOut').start();
    tween(this.#doll).to(0.2, { tint }).start();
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
      isPlayer
        ? picture('头像', headPicture(User.getHeadImg()), head).with(HeadPicture)
        : undefined,
    );
}
