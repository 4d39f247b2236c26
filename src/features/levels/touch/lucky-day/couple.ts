import { glide, type Node, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import type { Movement } from '../../../../people/movement';
import { kneel, stand, walk } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { hearts } from '../../../../props/effects/signs';
import { impact } from '../../../../props/effects/stars';
import { group, picture } from '../../../../ui/build';
import { BRIDE, GROOM } from './cast';
import art from './pictures';

/** Standing, first bow; turned to the parents, second bow; turned to each other, third bow. */
export type Pose = 'daiji' | 'yibai' | 'erbaidaiji' | 'erbai' | 'duibaidaiji' | 'duibai';

/** How far each stands from the middle of the carpet. */
export const APART = 104;

const BENT = { lean: 20, head: 4, hip: [-14, -2] } as const;
/** With the hands joined, and no deeper than hat and crown allow. */
const stiffBow: Movement = {
  length: 2,
  keys: {
    0: { near: [40, -44], far: [48, -42], twist: 12, farInFront: true },
    0.5: BENT,
    1.4: BENT,
  },
};

/** Bride and groom, who are turned and bow as one. */
export class Couple {
  readonly #groom = person('新郎', GROOM, { x: -APART }).face('left');
  readonly #bride = person('新娘', BRIDE, { x: APART }).face('left');
  readonly #backs = [
    picture('新郎背影', art.groomsBack, { x: -APART, anchorY: 0, active: false }),
    picture('新娘背影', art.bridesBack, { x: APART, anchorY: 0, active: false }),
  ];
  readonly node: Node = group('xinlang', { width: 360, height: 340, anchorY: 0, active: false }, [
    this.#groom,
    this.#bride,
    ...this.#backs,
  ]);
  #pose: Pose = 'daiji';

  get pose(): Pose {
    return this.#pose;
  }

  take(pose: Pose): void {
    this.#pose = pose;
    const both = [this.#groom, this.#bride];
    const isTurned = pose === 'erbaidaiji' || pose === 'erbai';
    hide(...(isTurned ? both : this.#backs));
    show(...(isTurned ? this.#backs : both));
    if (pose === 'yibai') for (const one of both) one.play(stiffBow);
    if (pose === 'erbai') {
      for (const back of this.#backs) {
        tween(back)
          .to(0.6, { scaleY: 0.66 }, 'sineInOut')
          .delay(0.8)
          .to(0.6, { scaleY: 1 }, 'sineInOut')
          .start();
      }
    }
    if (pose === 'duibaidaiji') {
      this.#groom.face('right');
      for (const one of both) one.starts(kneel).play(stand);
    }
    if (pose === 'duibai') this.#bumpHeads();
  }

  /** They close up and walk on the spot, while the level moves their node. */
  leave(): void {
    for (const one of [this.#groom, this.#bride]) {
      glide(one.face('right').loop(walk), 1, { x: one.x * 0.45 });
    }
  }

  /** They stand a little too close for it. */
  #bumpHeads(): void {
    const both = [this.#groom, this.#bride];
    for (const one of both) one.play(stiffBow);
    tween(this.node)
      .delay(0.5)
      .call(() => {
        impact(this.node, { x: 0, y: 260, scale: 0.7 });
        for (const one of both) one.mood('dizzy');
      })
      .delay(1.2)
      .call(() => {
        for (const one of both) one.mood('love');
        hearts(this.node, { x: 0, y: 260, lasting: true });
      })
      .start();
  }
}
