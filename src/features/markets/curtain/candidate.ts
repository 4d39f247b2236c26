import { Component, type Node } from '../../../engine';
import type { Movement } from '../../../people/movement';
import { type Person, person } from '../../../people/person';
import { group, picture, text } from '../../../ui/build';
import { TEASES } from './movements';
import art from './pictures';
import { PAID_STAKES } from './rules';
import type { CandidateConfig, CurtainSetting } from './setting';

const FIGURE_SCALE = 1.95;
/** Units between the hem of the closed curtain and the soles. */
const SOLES = 34;

/** A page of the stage: a candidate, the name plate, and the stakes that stand on it. */
export class Candidate extends Component {
  config!: CandidateConfig;
  figure!: Person;
  /** The figure's shadow on the curtain, which copies its movements. */
  shadow!: Person;
  stars!: Node[];
  /** How many stakes were placed: up to three for money, and a fourth for a video. */
  touziIndex = 0;

  /** How high the curtain hangs for the stakes, in the units of the tables. */
  get curtainHeight(): number {
    return this.config.lianziPosiY[this.touziIndex] as number;
  }

  reset(): void {
    this.touziIndex = 0;
    const { look } = this.config;
    this.figure.become(look).mood(look.mood ?? 'happy');
    this.shadow.become(look);
    this.#showStakes();
    this.#settle();
  }

  raise(isSlowMotion: boolean): void {
    const seconds = this.config.delayRen[++this.touziIndex] as number;
    this.#showStakes();
    for (const doll of [this.figure, this.shadow]) {
      doll.skeleton.timeScale = isSlowMotion ? 1 / (2 * seconds) : 1;
      doll.play(TEASES[this.touziIndex] as Movement);
    }
    this.scheduleOnce(this.#settle, seconds);
  }

  #settle(): void {
    const isOpen = this.touziIndex > PAID_STAKES;
    for (const doll of [this.figure, this.shadow]) {
      doll.skeleton.timeScale = 1;
      doll.loop(isOpen ? this.config.act : (TEASES[this.touziIndex] as Movement));
    }
    if (isOpen) this.config.unmask?.(this.figure);
  }

  #showStakes(): void {
    for (const [index, star] of this.stars.entries()) star.active = index < this.touziIndex;
  }
}

/** Its origin is the hem of the closed curtain. */
export function candidate(config: CandidateConfig, page: number, { shadowTint }: CurtainSetting) {
  const figure = person('renwu', config.look, { y: SOLES, scale: FIGURE_SCALE });
  const shadow = figure.silhouette('shadow', shadowTint);
  const starsOf = (name: 'star' | 'noStar') =>
    [-1.5, -0.5, 0.5, 1.5].map((n) => picture(name, art[name], { x: n * 48, y: -22 }));
  const stars = starsOf('star');
  const plate = picture('plate', art.plate, { y: -70 }).addChildren(
    text('title', `${page + 1}号 ${config.title}`, { y: 24 }, { size: 30, bold: true }),
    ...starsOf('noStar'),
    ...stars,
  );
  return group(`page_${page + 1}`, {}, [figure, plate]).add(Candidate, {
    config,
    figure,
    shadow,
    stars,
  });
}
