/*
 * Throws 74 pieces of confetti from the middle of a node, in one swarm for each colour. The
 * colour's index staggers the swarms: the first has 17 pieces for 3 seconds, the fourth 20 pieces
 * for 3.9 seconds after a delay of 0.24.
 */
import type { Node } from '../../../engine';
import type { Colour } from '../../../people/colour';
import { startEffect } from '../../../props/effects/effect';
import { type Swarm, slowing, swell, wave } from '../../../props/effects/swarm';
import art from './results.pictures';

const COLOURS: Colour[] = ['#ffd84a', '#ff6f8a', '#5fd0ff', '#7be08a'];

/** Shot up from the middle, it then flutters down over the whole screen. */
const shower = (colour: Colour, index: number): Swarm => ({
  picture: art.confetti,
  colour,
  count: 17 + index,
  seconds: 3 + index * 0.3,
  delay: index * 0.08,
  together: true,
  pose: ({ age, share, a, b }) => {
    // The burst is complete at age 0.25; from then on only the sway and the fall, which grows with
    // the square of age, move a piece.
    const burst = slowing(Math.min(age * 4, 1));
    return {
      x: (share - 0.47) * 760 * burst + wave(age * 2 + a) * 22,
      y: (430 + wave(a + index / 4) * 260) * burst - age * age * 800,
      turn: (age * 2 + b) * 360,
      squeeze: wave(age * 5 + b),
      alpha: swell(age, 0.02, 0.2),
    };
  },
});

export function confetti(node: Node): void {
  startEffect(
    node,
    { x: 0, y: 0 },
    { name: 'confetti', from: 'middle', swarms: COLOURS.map(shower) },
  );
}
