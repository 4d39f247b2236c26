import { Common5 } from '../../../core/common5';
import { Component, type Node } from '../../../engine';
import { held, type Look, type Mood } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { foldArms, give, point, shakeHead, talk, wave } from '../../../people/movements/basics';
import { wipe } from '../../../people/movements/chores';
import { clap } from '../../../people/movements/feelings';
import { type Person, person } from '../../../people/person';
import { earrings, perm, trousers } from '../../../people/wardrobe/basics';
import { apron, pyjamas } from '../../../people/wardrobe/modern';
import { SpeechBubble, speechBubbles } from '../../../ui/speech-bubble';
import { KEEPER, type Occasion } from './lines';
import art from './shop.pictures';

const AUNTIE: Look = {
  woman: true,
  body: 'fat',
  mood: 'happy',
  wears: [
    perm('#54434a'),
    pyjamas('#e8584a', '#ffe9a8'),
    apron('#5aa8e0'),
    trousers('#54485a'),
    earrings(),
  ],
};

const ACTING: Record<Occasion, [Mood, Movement]> = {
  greeting: ['happy', wave],
  wanted: ['happy', talk],
  restock: ['happy', point],
  restocked: ['laughing', clap],
  sold: ['love', give],
  complete: ['laughing', wave],
  poor: ['cross', shakeHead],
  empty: ['shocked', foldArms],
};

const polish: Movement = { ...wipe, holds: held(art.cloth) };

const LINE_SECONDS = 2.6;
/** When nothing has happened for so long, she polishes the till. */
const BORED_SECONDS = 6;

/** 胖婶, who keeps the shop and has a word for everything that the player does. */
export class Keeper extends Component {
  doll!: Person;
  bubbles!: Node;

  react(occasion: Occasion): void {
    const [mood, movement] = ACTING[occasion];
    const line = KEEPER[occasion];
    this.doll.mood(mood).loop(foldArms).play(movement);
    Common5.playEffectCustom('xiaomaibu', `sound/${line}`);
    this.#bubble.say(line, LINE_SECONDS);
    this.scheduleOnce(this.#polish, BORED_SECONDS);
  }

  hush(): void {
    this.#bubble.hide();
  }

  get #bubble(): SpeechBubble {
    return this.bubbles.child('qiPao_0').get(SpeechBubble) as SpeechBubble;
  }

  #polish(): void {
    this.doll.mood('happy').loop(polish);
  }
}

export function keeper(): Keeper {
  const doll = person('胖婶', AUNTIE, { scale: 1.25 }).face('left');
  return doll.add(Keeper, { doll, bubbles: speechBubbles(doll) });
}
