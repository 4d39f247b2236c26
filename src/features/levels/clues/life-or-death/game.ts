import { glide, type Node, type Picture, type Script, stopTweens } from '../../../../engine';
import type { Movement } from '../../../../people/movement';
import { crouch, idle } from '../../../../people/movements/basics';
import { hearts } from '../../../../props/effects/signs';
import { picture, redraw } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { sparkle } from '../../../../ui/sparkle';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import type { Cellar } from './cellar';
import art from './pictures';

/** Where the middle of the trap is when its spikes touch their hair. */
const TRAP_AT_HEADS_Y = 436;

/** Enough to see that it is a tie. */
const HANDS_SECONDS = 0.9;

const showHand: Movement = {
  length: 1.6,
  keys: { 0: { far: [92, -30], near: [-26, -70], lean: 2 }, 0.8: { far: [94, -26], head: -2 } },
};

export function lowerTrap({ trap }: Cellar, seconds: number): void {
  glide(trap, seconds, { y: TRAP_AT_HEADS_Y });
}

/** The trap drops the rest of its way, and the two duck. */
export function dropTrap({ trap, wife, husband }: Cellar): void {
  stopTweens(trap);
  glide(trap, 0.3, { y: TRAP_AT_HEADS_Y - 60 }, 'quadIn');
  for (const victim of [wife, husband]) victim.mood('scared').loop(idle).play(crouch);
}

/** Whatever she has promised, she shows scissors. */
export function showHands({ set, trap, wife, husband }: Cellar, his: Picture): Node[] {
  stopTweens(trap);
  wife.loop(showHand);
  husband.mood('shocked').loop(showHand);
  return [
    set.put(picture('她的手', art.scissors).with(PopIn), 438, 700, trap),
    set.put(picture('他的手', his).with(PopIn), 562, 700, trap),
  ];
}

/** A tie: the captor takes off her mask, and the hands make way for the door that opens behind them. */
export function* release(cellar: Cellar, hands: readonly Node[]): Script {
  const { set, door, trap, chain, programme, husband } = cellar;
  trap.active = false;
  glide(chain, 0.5, { opacity: 0 });
  redraw(programme, art.mother);
  sparkle(programme);
  husband.mood('love');
  set.area('noBubbles', 415, 443, 170, 350).add(AboveBubbles);
  yield HANDS_SECONDS;
  for (const hand of hands) glide(hand, 0.25, { scale: 0 }, 'backIn');
  glide(door, 0.6, { x: door.x - 72, scaleX: 0.15 });
  hearts(set, { ...set.at(500, 610), lasting: true });
}
