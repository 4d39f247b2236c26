import { ui } from '../../../core/pictures';
import { glide, stopTweens, tween } from '../../../engine';
import { stink } from '../../../props/effects/clouds';
import { splash } from '../../../props/effects/water';
import { bobbing, swaying, twinkling } from '../../../props/idling';
import type { SceneSet } from '../../../props/set';
import { picture } from '../../../ui/build';
import art from './pictures';

/** In the backdrop's drawing: the middle of the manhole, and the floor of the tunnel beneath it. */
export const MANHOLE = { x: 480, y: 730, floor: 1000 };
export const SLUDGE = '#8cb850';
const RAT = [730, MANHOLE.floor - 2] as const;
/** The clog's scale, the size of the water, and how far the duck has drifted on it. */
const BLOCKED = { clog: { scaleX: 1, scaleY: 1 }, water: { width: 470, height: 96 }, duckX: 270 };
const FREE = { clog: { scaleX: 1.3, scaleY: 0 }, water: { width: 1000, height: 26 }, duckX: 620 };

/** The tunnel beneath the street: a clog, the water that it holds back, and a rat. */
export class Drain {
  readonly #clog = picture('clog', art.clog, { anchorY: 0.04 });
  readonly #water = picture('water', ui.white, {
    anchorX: 0,
    anchorY: 0,
    tint: 0x9cd058,
    opacity: 225,
  });
  readonly #duck = picture('duck', art.duck, { anchorY: 0.36 });
  readonly #rat = picture('rat', art.rat, { anchorY: 0.05 });
  readonly #geyser = picture('geyser', art.geyser, { anchorY: 0, scaleY: 0 });

  constructor(private readonly set: SceneSet) {
    const { x, floor } = MANHOLE;
    set.put(this.#water.set(BLOCKED.water), 0, floor);
    swaying(set.put(this.#duck, BLOCKED.duckX, floor - BLOCKED.water.height), 8, 0.9);
    set.put(this.#clog, x + 10, floor + 2);
    set.put(this.#geyser, x, floor - 20, this.#clog).order += 2;
    swaying(set.put(this.#rat, ...RAT), 3, 0.5);
    for (const [i, aside] of [-70, 24, 84].entries()) {
      const glint = picture('glint', art.glint, { x: aside, y: 50 + (i % 2) * 44 });
      bobbing(twinkling(this.#clog.addChild(glint), 0.5 + i * 0.2), 4, 1);
    }
    stink(set, { ...set.at(x + 70, MANHOLE.y), lasting: true, scale: 0.6 });
  }

  /** The drawing order of a tool, whose head sticks in the clog. */
  get behindClog(): number {
    return this.#clog.order - 1;
  }

  /** The n-th stroke squeezes the clog, and knocks a piece off it. */
  takeStroke(n: number): void {
    const { set } = this;
    tween(this.#clog)
      .to(0.08, { scaleX: 1.1, scaleY: 0.8 })
      .to(0.17, { scaleX: 1, scaleY: 1 })
      .start();
    splash(this.#clog, { x: 0, y: 110, colour: SLUDGE, scale: 0.7, silent: true });
    const piece = picture('litter', n % 2 ? art.tin : art.sock);
    set.put(piece, MANHOLE.x, MANHOLE.floor - 100, this.#clog);
    tween(piece).by(0.5, { angle: -400 }).start();
    tween(piece)
      .jumpTo(0.5, set.at(n % 2 ? 660 : 320, MANHOLE.floor - 20), 70)
      .to(0.6, { opacity: 0 })
      .call(() => piece.destroy())
      .start();
    if (n % 2) this.#scareRat(30);
  }

  /** The clog gives way: the water runs off, and shoots up through the manhole. */
  burst(): void {
    this.#settle(FREE);
    glide(this.#geyser, 0.3, { scaleY: 1 }, 'backOut');
    tween(this.#geyser).to(0.12, { scaleX: 1.1 }).to(0.12, { scaleX: 0.94 }).repeat().start();
    this.#scareRat(70);
  }

  /** The town has more where that came from. */
  clogUp(): void {
    stopTweens(this.#geyser);
    glide(this.#geyser, 0.3, { scaleY: 0 }, 'quadIn');
    this.#settle(BLOCKED);
  }

  #settle({ clog, water, duckX }: typeof FREE): void {
    glide(this.#clog, 0.3, clog);
    glide(this.#water, 0.6, water);
    glide(this.#duck, 0.6, this.set.at(duckX, MANHOLE.floor - water.height));
  }

  #scareRat(height: number): void {
    tween(this.#rat)
      .jumpTo(0.3, this.set.at(...RAT), height)
      .start();
  }
}
