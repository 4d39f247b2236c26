import { type Node, type Script, tween } from '../../../engine';
import { BABY, HERO_IN_VEST, WIFE } from '../../../people/cast';
import type { Movement } from '../../../people/movement';
import { cheer } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { smoke } from '../../../props/effects/clouds';
import { hearts } from '../../../props/effects/signs';
import { sceneSet } from '../../../props/set';
import { group, picture, text } from '../../../ui/build';
import art from './pictures';
import type { Volley } from './programme';
import { launch, RISE_SECONDS } from './shell';

// In the backdrop's drawing.
const BATTERY = { x: 730, y: 1170, mouth: 1046 };
const WORDS = { x: 500, y: 380 };
const LETTERS = { bold: true, color: 0xfff3c0, outlineWidth: 6, outlineColor: 0xc8402f };

const pointUp: Movement = {
  length: 1.5,
  keys: {
    0: { far: [84, 26], farHand: 'point', head: -12, lean: -5, look: [0.4, 1], speaks: true },
    0.75: { far: [80, 42], head: -15 },
  },
};

/** The family in the snow, under the fireworks. */
export class Square {
  readonly set = sceneSet('spineNode', art.night);
  readonly #baby = person('卫卫', BABY).mood('shocked');
  readonly #wife = person('林珊', WIFE, { scale: 1.1 }).mood('happy').carry(this.#baby);
  readonly #hero = person('男主', HERO_IN_VEST, { scale: 1.1 }).mood('happy');
  readonly #battery = picture('battery', art.battery, { anchorY: 0.08 });
  readonly #sky = group('sky', {});
  #words: Node | undefined;

  constructor() {
    const { set } = this;
    set.put(this.#sky, 500, set.height / 2);
    set.stand(this.#battery, BATTERY.x, BATTERY.y);
    set.stand(this.#baby, 320, 1270);
    set.stand(this.#wife, 320, 1270);
    set.stand(this.#hero, 572, 1290);
  }

  /** Ends when the rockets burst. */
  *fire({ shells, words }: Volley): Script {
    const { set } = this;
    const mouth = set.at(BATTERY.x, BATTERY.mouth);
    for (const shell of shells) launch(this.#sky, mouth, { ...shell, ...set.at(shell.x, shell.y) });
    smoke(set, { ...mouth, scale: 0.5, silent: true });
    tween(this.#battery).to(0.06, { scaleY: 0.86 }).to(0.25, { scaleY: 1 }, 'backOut').start();
    yield RISE_SECONDS;
    if (words) this.#write(words);
  }

  countAlong(): void {
    this.#hero.play(pointUp);
  }

  rejoice(): void {
    this.#hero.mood('laughing').face(this.#wife).loop(cheer);
    this.#baby.mood('laughing');
    hearts(this.#wife.mood('love'), { lasting: true, silent: true });
  }

  /** The city has seen it, too. */
  showLostBet(): void {
    const photo = this.set.put(picture('林邪', art.lostBet, { angle: -6, scale: 0 }), 654, 690);
    tween(photo).to(0.35, { scale: 1 }, 'backOut').start();
  }

  #write(words: string): void {
    const size = words.length === 1 ? 200 : 84;
    this.#words?.destroy();
    this.#words = text('words', words, { scale: 0 }, { ...LETTERS, size, lineHeight: size * 1.2 });
    tween(this.set.put(this.#words, WORDS.x, WORDS.y, this.#sky))
      .to(0.35, { scale: 1 }, 'backOut')
      .start();
  }
}
