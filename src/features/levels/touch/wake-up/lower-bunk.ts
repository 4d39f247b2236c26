/*
 * Plays the lower girl's fits and what she does between them. A script changes her looks or adds
 * an effect, then hands its movement to #have, which repeats it for the given time and puts her
 * back to rest. Rest means dozing with a snore until wake is called, and sitting up cross after
 * that. The field #fit tells overlapping scripts which of them still has her.
 */
import { type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { COMPLEXION, held } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { perm } from '../../../../people/wardrobe/basics';
import { stink } from '../../../../props/effects/clouds';
import type { Effect } from '../../../../props/effects/effect';
import { hearts, notes, sleep } from '../../../../props/effects/signs';
import { impact } from '../../../../props/effects/stars';
import { sweat } from '../../../../props/effects/water';
import { picture } from '../../../../ui/build';
import * as girls from './girls';
import art from './pictures';
import type { Dormitory } from './scene';

/** What the girl in the lower bunk does. Each of her scripts takes the seconds that it is given. */
export class LowerBunk {
  readonly #snore: Effect;
  #isAwake = false;
  /** The movement that she repeats at present; the next one replaces it. */
  #fit: Movement | undefined;

  constructor(private readonly scene: Dormitory) {
    this.#snore = sleep(scene.fan, { lasting: true, scale: 0.6, x: -80, y: 96 });
  }

  uncover(): void {
    const { quilt } = this.scene.bed.lower;
    hide(this.scene.turnedUpCorner);
    quilt.set({ order: -1 }).play('rumple');
    tween(quilt).by(0.3, { y: 40 }, 'backOut').start();
  }

  *admireStockings(seconds: number): Script {
    hearts(this.scene.fan.wear(girls.STOCKINGS));
    yield* this.#have(girls.showLegs, seconds);
  }

  *choke(seconds: number): Script {
    const { fan, bugOnIdol } = this.scene;
    // A lasting cloud doesn't end with the script, so it is stopped below, when her colour is put
    // back as well.
    const cloud = stink(fan.become({ complexion: '#e4efb4' }), {
      lasting: true,
      x: 40,
      y: 40,
      scale: 1.3,
    });
    yield* this.#have(girls.twitch, seconds);
    cloud.stop();
    fan.become({ complexion: COMPLEXION });
    show(bugOnIdol);
  }

  *stampOnFly(seconds: number): Script {
    const { root, bed, footprint } = this.scene;
    const fly = root.put(picture('苍蝇', art.fly), 520, 770, bed);
    // Runs beside the kick: of 2 seconds the fly hops for 1.4, and the footprint shows for the
    // last 0.6. That picture has the squashed fly in it, so the hopping one is destroyed first.
    tween(fly)
      .jumpTo(seconds * 0.7, footprint, 60, 4)
      .call(() => {
        fly.destroy();
        show(footprint);
        impact(footprint);
      })
      .start();
    yield* this.#have(girls.kick, seconds);
  }

  *sufferMusic(seconds: number): Script {
    const { root, fan } = this.scene;
    const blare = notes(root, { ...root.at(500, 880), lasting: true, scale: 1.5 });
    fan.mood('scared').wear(perm(girls.FAN_HAIR));
    yield* this.#have(girls.coverEars, seconds);
    blare.stop();
  }

  /** From now on she sits up between her fits. */
  wake(): void {
    this.#isAwake = true;
    this.#snore.stop();
    // During a fit she is left alone, since #have settles her at its end and finds #isAwake set by
    // then.
    if (!this.#fit) this.#settle();
  }

  *runOff(seconds: number): Script {
    const { root, fan } = this.scene;
    // Set without #have, so that an older fit that runs out now doesn't settle her, and neither
    // does this one.
    this.#fit = girls.stare;
    sweat(fan.hold(held(art.smallPhoto)).loop(girls.stare), { lasting: true });
    yield seconds * 0.4;
    const { x, y } = root.at(-150, 1130);
    // She leaves the bed, which is drawn at scale 1.2, so she takes that scale herself to keep her
    // size. Of 2 seconds she stares for 0.8 and runs for 1.2, past the left edge.
    root.stand(fan.set({ scale: 1.2 }), 640, 1030).runTo(x, y);
    yield seconds * 0.6;
  }

  *#have(fit: Movement, seconds: number): Script {
    this.#fit = fit;
    this.#snore.node.active = false;
    this.scene.fan.loop(fit);
    yield seconds;
    // A newer fit has taken over and will settle her itself. The stockings don't block other
    // things: if the bug lands 1 second after them, their script ends at 2.4 and stops here, and
    // the bug's settles her at 3.
    if (this.#fit !== fit) return;
    this.#fit = undefined;
    this.#settle();
  }

  #settle(): void {
    const { fan } = this.scene;
    this.#snore.node.active = !this.#isAwake;
    if (this.#isAwake) fan.mood('cross').loop(girls.sitUpCross);
    else fan.mood('sleeping').loop(girls.doze);
  }
}
