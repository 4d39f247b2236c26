/*
 * Sets up the office with the chairman and his secretary, and acts out each turn of the signing.
 * The screen script calls one method whenever the paper on the desk changes or the pen starts. The
 * class keeps no record of the current scene: a loop or mood goes on until another method replaces
 * it, so a method must reset whatever an earlier one may have left behind.
 */
import { Common5 } from '../../../core/common5';
import type { Node } from '../../../engine';
import { HERO } from '../../../people/family';
import { held, type Look, wearing } from '../../../people/look';
import { give, idle, nod, shakeHead } from '../../../people/movements/basics';
import { drink, typeAway } from '../../../people/movements/chores';
import { cheer, clap, fidget, startle, think } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { earrings, pumps, suit } from '../../../people/wardrobe/basics';
import { bob } from '../../../people/wardrobe/hair';
import { narrowSkirt } from '../../../people/wardrobe/modern';
import { sweat } from '../../../props/effects/water';
import { sceneSet } from '../../../props/set';
import { speech } from '../../../sound';
import { picture } from '../../../ui/build';
import { SpeechBubble, speechBubble } from '../../../ui/speech-bubble';
import art from './pictures';

const SECRETARY: Look = {
  woman: true,
  mood: 'happy',
  wears: [
    bob('#8a5a44'),
    earrings(),
    suit('#f4e4d0', '#e0607e'),
    narrowSkirt('#54485a'),
    pumps('#54485a'),
  ],
};

/**
 * A copy of the typing movement with a pen in the hand; the shared movement itself stays
 * unchanged.
 */
const write = { ...typeAway, holds: held(art.heldPen) };

const LINES = {
  welcome: '顾总，合作案都在桌上，请您过目。',
  gain: '赚了！顾总好眼光！',
  loss: '顾总……您先深呼吸。',
  done: '都批完了，顾总喝口茶吧。',
};

/** The chairman at his desk, and his secretary. */
export class Office {
  readonly set = sceneSet('office', art.office);
  readonly #hero = person('男主', wearing(HERO, suit('#3c4468', '#f0b040')), { scale: 1.25 });
  readonly #secretary = person('秘书', SECRETARY, { scale: 1.25 }).face('left');
  readonly #bubble: Node = speechBubble(0, this.#secretary);

  constructor() {
    // The armchair in the backdrop reaches from x = 290 to 520, so 404 seats him in its middle.
    // Moving one means moving the other.
    this.set.put(this.#hero.mood('smug'), 404, 836);
    this.set.put(this.#secretary, 676, 790);
    this.set.put(picture('desk', art.desk), 500, 1004);
    this.set.addChild(this.#bubble);
  }

  welcome(): void {
    this.#secretary.play(give);
    this.#say(LINES.welcome);
  }

  /**
   * Also follows the news of the last contract, so it replaces the moods and loops of both people,
   * whether they were cheering or in despair.
   */
  ponder(): void {
    this.#hero.mood('neutral').loop(think);
    this.#secretary.mood('happy').loop(idle).play(give);
  }

  /**
   * Sets no loop, because the screen has already laid the next paper: the head shake comes on top
   * of what ponder() or rest() has just started.
   */
  refuse(): void {
    this.#hero.play(shakeHead);
  }

  sign(): void {
    this.#hero.mood('determined').loop(write);
    this.#secretary.play(nod);
  }

  rejoice(): void {
    this.#hero.mood('laughing').loop(cheer);
    this.#secretary.mood('laughing').loop(clap);
    this.#say(LINES.gain);
  }

  despair(): void {
    this.#hero.mood('crying').loop(fidget).play(startle);
    this.#secretary.mood('worried').loop(fidget);
    sweat(this.#secretary);
    this.#say(LINES.loss);
  }

  rest(): void {
    this.#hero.mood('happy').loop(drink);
    this.#secretary.mood('happy').loop(idle);
    this.#say(LINES.done);
  }

  /**
   * The bubble belongs to the secretary, so all lines are hers and are spoken in a woman's voice.
   */
  #say(line: string): void {
    this.#bubble.get(SpeechBubble)?.say(line);
    Common5.playRecipe(speech(line, 'woman'));
  }
}
