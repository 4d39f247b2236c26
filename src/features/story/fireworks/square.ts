/*
 * Sets up the family, the neighbours and the box of rockets in the yard, and lets them act out
 * each volley. The screen's script runs fire for a volley, which launches the rockets, waits for
 * them to burst and then lights the snow and writes the words. Only after that does the script
 * call for a reaction of the people, so they answer to what is already in the sky. Positions are
 * given in the backdrop's drawing and converted by the set.
 */
import { soft } from '../../../core/pictures';
import { glide, type Node, type Picture, type Script, tween } from '../../../engine';
import { HERO_IN_VEST, MERCHANTS_SISTER, VILLAGE_HEAD, WIFE } from '../../../people/cast';
import { rgb } from '../../../people/colour';
import type { Garment } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { cheer, clap, startle } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { smoke } from '../../../props/effects/clouds';
import { hearts } from '../../../props/effects/signs';
import { sceneSet } from '../../../props/set';
import { group, picture, text } from '../../../ui/build';
import art from './pictures';
import type { Volley } from './programme';
import { launch, RISE_SECONDS } from './shell';
import yard from './yard.pictures';

// In the backdrop's drawing.
const BATTERY = { x: 730, y: 1226, mouth: 1102 };
/**
 * The same point as the first shell of each volley that has words, so the writing opens in the
 * middle of its burst. Move them together.
 */
const WORDS = { x: 500, y: 290 };
const LETTERS = { bold: true, color: 0xfff3c0, outlineWidth: 6, outlineColor: 0xc8402f };

/**
 * Played once for each number. Its 1.5 seconds fit into the 2 seconds between two numbers.
 */
const pointUp: Movement = {
  length: 1.5,
  keys: {
    0: { far: [80, 40], farHand: 'point', head: -12, lean: -5, look: [0.4, 1], speaks: true },
    0.75: { far: [76, 54], head: -15 },
  },
};

/**
 * Worn on the chest like a garment, so that the baby follows his mother's body as she rocks.
 */
const baby = (shown: Picture): Garment => ({ slot: 'neck', pieces: [['chest', shown]] });

/** Both arms under the baby, rocking him. */
const cradle: Movement = {
  length: 1.8,
  keys: {
    0: {
      near: [22, -82],
      far: [74, -68],
      farInFront: true,
      twist: 6,
      lean: -4,
      head: -8,
      look: [0.5, 0.8],
    },
    0.9: { lean: 0, head: -4 },
  },
};

/** The family in their yard under the fireworks, and the neighbours at the fence. */
export class Square {
  readonly set = sceneSet('spineNode', yard.night);
  readonly #wife = person('林珊', WIFE, { scale: 1.42 })
    .mood('happy')
    .wear(baby(art.babyAmazed))
    .loop(cradle);
  readonly #hero = person('男主', HERO_IN_VEST, { scale: 1.42 }).mood('happy').face('left');
  readonly #neighbours = [VILLAGE_HEAD, MERCHANTS_SISTER].map((look) =>
    person('邻居', look, { scale: 0.66 }).mood('shocked').face('left'),
  );
  /**
   * The anchor lies 0.08 × 150 = 12 units above the lower edge of the picture, which is the foot
   * of the box at 138. The squash in fire therefore presses the box onto the ground.
   */
  readonly #battery = picture('battery', art.battery, { anchorY: 0.08 });
  readonly #sky = group('sky', {});
  /** Each volley throws its colour on the snow. */
  readonly #glare = picture('glare', soft.glow, { width: 1500, height: 900, opacity: 0 });
  #words: Node | undefined;

  constructor() {
    const { set } = this;
    // In the middle of the set, because fire uses the same converted points for rockets in the sky
    // and for smoke in the set.
    set.put(this.#sky, 500, set.height / 2);
    set.put(this.#glare, 560, 900);
    // They stand at x = 756 and 876. Their feet at 1046 are farther back than the foot of the
    // fence at 1094, which covers their legs.
    for (const [i, neighbour] of this.#neighbours.entries())
      set.stand(neighbour, 756 + i * 120, 1046);
    set.stand(picture('fence', yard.fence, { anchorY: 0 }), 700, 1094);
    set.stand(this.#battery, BATTERY.x, BATTERY.y);
    set.stand(this.#wife, 312, 1300);
    set.stand(this.#hero, 576, 1296);
  }

  /** Ends when the rockets burst. */
  *fire({ shells, words }: Volley): Script {
    const { set } = this;
    const mouth = set.at(BATTERY.x, BATTERY.mouth);
    // The converted point has to be spread last, or the shell's own x and y would win and the
    // rocket would fly to a place in the drawing's coordinates.
    for (const shell of shells) launch(this.#sky, mouth, { ...shell, ...set.at(shell.x, shell.y) });
    smoke(set, { ...mouth, scale: 0.5, silent: true });
    tween(this.#battery).to(0.06, { scaleY: 0.86 }).to(0.25, { scaleY: 1 }, 'backOut').start();
    // The rockets' tweens last just as long, so the glare and the words come with the burst.
    yield RISE_SECONDS;
    // One glare serves the whole volley and takes the colour of its first shell: gold for the
    // greeting, although red and blue burst with it.
    this.#glare.set({ tint: rgb(shells[0]?.colour ?? '#fff'), opacity: 130 });
    glide(this.#glare, 1.1, { opacity: 0 });
    // A volley without words leaves the last ones standing, so the greeting stays in the sky until
    // the show ends.
    if (words) this.#write(words);
  }

  countAlong(): void {
    this.#hero.play(pointUp);
    for (const neighbour of this.#neighbours) neighbour.play(startle);
  }

  /**
   * Starts loops and lasting hearts that nothing here stops. They go on through the remaining
   * volleys, so one call is enough.
   */
  rejoice(): void {
    this.#hero.mood('laughing').loop(clap);
    this.#wife.wear(baby(art.babyLaughing));
    for (const neighbour of this.#neighbours) neighbour.loop(cheer);
    hearts(this.#wife.mood('love'), { lasting: true, silent: true });
  }

  /** The city has seen it, too. */
  showLostBet(): void {
    const photo = this.set.put(
      picture('林邪', art.lostBet, { angle: -6, scale: 0 }),
      660,
      584,
      this.#sky,
    );
    glide(photo, 0.35, { scale: 1 }, 'backOut');
  }

  #write(words: string): void {
    const size = words.length === 1 ? 200 : 84;
    // Without this, a 2 would be written over the 3.
    this.#words?.destroy();
    this.#words = text('words', words, { scale: 0 }, { ...LETTERS, size, lineHeight: size * 1.2 });
    glide(this.set.put(this.#words, WORDS.x, WORDS.y, this.#sky), 0.35, { scale: 1 }, 'backOut');
  }
}
