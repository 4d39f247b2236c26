/*
 * Describes the seven ways to wake the princess as data and plays them on her and the girl on the
 * ladder. For one attack the level calls attack, then wake, then doze, and does the waiting in
 * between, so the delays inside a strike have to fit the times that rouse is given. The seventh
 * attack ends in stayUp instead of doze. What she puts on against an attack stays with her for the
 * next ones.
 */
import { after, type Node, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { type Garment, held } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { scarf } from '../../../../people/wardrobe/accessories';
import { spray, stink } from '../../../../props/effects/clouds';
import { notes, sleep } from '../../../../props/effects/signs';
import { pour, sweat } from '../../../../props/effects/water';
import * as girls from './girls';
import art from './pictures';
import type { Dormitory } from './scene';

/** One way to wake the princess. */
export interface Attack {
  sound: string;
  /** What the girl on the ladder holds out. */
  tool?: Garment;
  /**
   * Runs when the attack begins, while she is still asleep. The torch does without one.
   */
  strike?(scene: Dormitory): void;
  reaction: Movement;
  /** What the princess puts on to sleep on. */
  defence?: Garment;
}

export const ATTACKS = {
  cold: {
    sound: '空调',
    strike({ airConditioner, frost }) {
      show(frost);
      // Lasting, and nothing keeps a handle to stop it, so the cold air blows on after this step.
      spray(airConditioner, {
        lasting: true,
        silent: true,
        angle: 205,
        x: -70,
        y: -30,
        scale: 1.3,
      });
    },
    reaction: girls.chatter,
    defence: scarf(),
  },
  quilt: {
    sound: '掀开',
    strike({ root, bed, hangingCorner }) {
      hide(hangingCorner);
      // Taken out of the bed and set back at once to the height of the bunk, so that the jump
      // starts there. It lands after 0.5 seconds, just when rouse wakes her for this attack.
      const quilt = root.stand(bed.upper.quilt, 580, 1010).set(root.at(580, 500));
      quilt.play('rumple');
      tween(quilt).jumpTo(0.5, root.at(630, 1160), 120).start();
    },
    reaction: girls.rage,
  },
  sock: {
    sound: '掀开',
    tool: held(art.sockOnPole),
    strike: ({ root }) => stink(root, { ...root.at(400, 400), scale: 0.9 }),
    reaction: girls.recoil,
    defence: girls.PEG,
  },
  clock: {
    sound: '闹钟音效',
    tool: held(art.clock),
    strike: ({ root }) => notes(root, root.at(580, 440)),
    reaction: girls.plead,
    defence: girls.EARMUFFS,
  },
  water: {
    sound: '泼水',
    strike({ root, areas, pouring, puddle, princess }) {
      // Worked out before the basin tips. Let go right over the middle of her face, it hangs 100
      // above, and its rim is 50 to the left: the water then has a reach of 50 and a drop of 100.
      const rim = { x: pouring.x - 50, y: pouring.y - 30 };
      const water = pour(root, {
        ...rim,
        reach: areas.face.x - rim.x,
        drop: pouring.y - areas.face.y,
        lasting: true,
        silent: true,
      });
      // Tipping and holding take 0.25 + 0.75 = 1 second, the time after which rouse wakes her, so
      // the water stops as she sits up.
      tween(pouring)
        .to(0.25, { angle: 60 }, 'backOut')
        .delay(0.75)
        .call(() => {
          water.stop();
          sweat(princess);
          show(puddle);
        })
        // She knocks it out of her face.
        .by(0.25, { x: -70, y: 10, angle: 40 }, 'backOut')
        .start();
    },
    reaction: girls.rage,
    defence: girls.SWIM_RING,
  },
  pepper: {
    sound: '喷香水',
    tool: held(art.spray),
    strike({ root, princess, tissues }) {
      const mist = spray(root, {
        ...root.at(570, 450),
        angle: 176,
        colour: '#ff9a70',
        scale: 1.2,
        lasting: true,
        silent: true,
      });
      // She wakes after 1 second and lies down after 3, so the red nose and the tissues come 0.6
      // seconds into her sneezing.
      after(
        1.6,
        () => {
          mist.stop();
          princess.wear(girls.RED_NOSE);
          show(tissues);
        },
        root,
      );
    },
    reaction: girls.sneeze,
    defence: girls.RED_NOSE,
  },
  torch: {
    sound: '开关',
    tool: held(art.litTorch),
    reaction: girls.recoil,
    defence: girls.MASK_DOWN,
  },
} satisfies Record<string, Attack>;

/** In degrees: at the face of who lies, and of who sits. */
const AIM = { low: -9, high: -32 };

/** What the princess and the girl on the ladder do. */
export class UpperBunk {
  readonly #snore: Node;
  /**
   * Once true it stays true: from then on the mask goes up when she wakes and down when she
   * sleeps, whatever the attack.
   */
  #hasMask = false;
  #isUp = false;

  constructor(private readonly scene: Dormitory) {
    this.#snore = sleep(scene.princess, { lasting: true, scale: 0.6, x: -70, y: 96 }).node;
  }

  attack({ tool, strike }: Attack): void {
    // Aimed low at her while she lies; wake lifts it to where her face is when she sits.
    if (tool) this.scene.earlyBird.hold(tool).loop(girls.holdOut(AIM.low));
    strike?.(this.scene);
  }

  wake({ tool, reaction }: Attack): void {
    const { princess, earlyBird } = this.scene;
    this.#snore.active = false;
    princess.loop(reaction);
    if (this.#hasMask) princess.wear(girls.MASK_UP);
    if (tool) earlyBird.loop(girls.holdOut(AIM.high));
  }

  doze({ defence }: Attack): void {
    const { princess, earlyBird } = this.scene;
    this.#snore.active = true;
    // Compares with the very object in ATTACKS, so a copy of the garment would not be noticed.
    this.#hasMask ||= defence === girls.MASK_DOWN;
    if (defence) princess.wear(defence);
    princess.mood('sleeping').speak(0).loop(girls.doze);
    // Needed after later attacks too, since wake has pushed the mask up and their own defence is
    // something else.
    if (this.#hasMask) princess.wear(girls.MASK_DOWN);
    earlyBird.takeOff('hand').loop(girls.nag);
  }

  stayUp(): void {
    // The level calls this at the seventh step and at the steps after it; a second run would
    // restart her movement.
    if (this.#isUp) return;
    this.#isUp = true;
    const { princess, earlyBird, pouring } = this.scene;
    pouring.active = false;
    // The tool is normally put away in doze, which doesn't run after the seventh attack.
    earlyBird.takeOff('hand').mood('smug').loop(girls.nag);
    // Her last reaction plays on for the 2 seconds that she speaks.
    after(2, () => princess.mood('tired').loop(girls.sulk), princess);
  }
}
