import { Common5 } from '../../../core/common5';
import { Component, type Node } from '../../../engine';
import type { Mood } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import type { Person } from '../../../people/person';
import { SpeechBubble, speechBubbles } from '../../../ui/speech-bubble';

const LINE_SECONDS = 2.6;
/** When nothing has happened for so long, the host turns to the pastime. */
const BORED_SECONDS = 6;

export interface Manner<Occasion extends string> {
  /** Holds the voice of each line. */
  bundle: string;
  lines: Record<Occasion, string>;
  acting: Record<Occasion, [Mood, Movement]>;
  /** Its line stands in the bubble whenever nothing else is said. */
  slogan?: NoInfer<Occasion>;
  /** Loops after a gesture, while the host attends to the player. */
  waiting: Movement;
  pastime: Movement;
}

/** Somebody who keeps a market, and has a word for everything that the player does. */
export class Host<Occasion extends string> extends Component {
  doll!: Person;
  /** Belongs above the people of the scene. */
  bubbles!: Node;
  manner!: Manner<Occasion>;

  react(occasion: Occasion): void {
    const { bundle, lines, acting, slogan, waiting } = this.manner;
    const [mood, movement] = acting[occasion];
    this.doll.mood(mood).loop(waiting).play(movement);
    Common5.playEffectCustom(bundle, `sound/${lines[occasion]}`);
    const repeat = () => slogan && this.#bubble.say(lines[slogan], Number.POSITIVE_INFINITY);
    if (occasion === slogan) repeat();
    else this.#bubble.say(lines[occasion], LINE_SECONDS, repeat);
    this.scheduleOnce(this.#passTime, BORED_SECONDS);
  }

  hush(): void {
    this.#bubble.hide();
  }

  get #bubble(): SpeechBubble {
    return this.bubbles.child('qiPao_0').get(SpeechBubble) as SpeechBubble;
  }

  #passTime(): void {
    this.doll.mood('happy').loop(this.manner.pastime);
  }
}

export function host<Occasion extends string>(doll: Person, manner: Manner<Occasion>) {
  return doll.add(Host<Occasion>, { doll, manner, bubbles: speechBubbles(doll) });
}
