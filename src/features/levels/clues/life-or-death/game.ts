import { type Picture, stopTweens, tween } from '../../../../engine';
import type { Movement } from '../../../../people/movement';
import { crouch, idle } from '../../../../people/movements/basics';
import { hearts } from '../../../../props/effects/signs';
import { picture, redraw } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { sparkle } from '../../../../ui/sparkle';
import type { Cellar } from './cellar';
import art from './pictures';

/** Where the middle of the trap is when its spikes touch their hair. */
const TRAP_AT_HEADS_Y = 436;

const showHand: Movement = {
  length: 1.6,
  keys: { 0: { far: [92, -30], near: [-26, -70], lean: 2 }, 0.8: { far: [94, -26], head: -2 } },
};

export function lowerTrap({ trap }: Cellar, seconds: number): void {
  tween(trap).to(seconds, { y: TRAP_AT_HEADS_Y }).start();
}

/** The trap drops the rest of its way, and the two duck. */
export function dropTrap({ trap, wife, husband }: Cellar): void {
  stopTweens(trap);
  tween(trap)
    .to(0.3, { y: TRAP_AT_HEADS_Y - 60 }, 'quadIn')
    .start();
  for (const victim of [wife, husband]) victim.mood('scared').loop(idle).play(crouch);
}

/** Whatever she has promised, she shows scissors. */
export function showHands({ set, trap, wife, husband }: Cellar, his: Picture): void {
  stopTweens(trap);
  wife.loop(showHand);
  husband.mood('shocked').loop(showHand);
  set.put(picture('她的手', art.scissors).with(PopIn), 438, 700, trap);
  set.put(picture('他的手', his).with(PopIn), 562, 700, trap);
}

/** A tie: the door opens, and the captor takes off her mask. */
export function release({ set, door, trap, chain, programme, husband }: Cellar): void {
  trap.active = false;
  tween(chain).to(0.5, { opacity: 0 }).start();
  tween(door)
    .to(0.6, { x: door.x - 72, scaleX: 0.15 })
    .start();
  redraw(programme, art.mother);
  sparkle(programme);
  husband.mood('love');
  hearts(set, { ...set.at(500, 610), lasting: true });
}
