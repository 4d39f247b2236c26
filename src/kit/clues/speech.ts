import { Common5 } from '../../core/common5';
import type { Node, Waitable } from '../../engine';
import type { Mood } from '../../people/look';
import { Person } from '../../people/person';
import {
  type DialogueLine,
  type Speaker,
  SpeechBubble,
  speechBubbles,
} from '../../ui/speech-bubble';

export interface Line extends DialogueLine {
  /** The speaker's face from this line on. */
  mood?: Mood;
}

/** A line for the bubble of that number. Its voice is named after it. */
export const line = (qiPaoPos: number, str: string, more: Partial<Line> = {}): Line => ({
  str,
  qiPaoPos,
  effectUrl: `sound/${str}`,
  ...more,
});

/** How the lines of a scene are spoken. */
export interface Manner {
  /** The bundle of the voices. */
  bundle: string;
  /** Seconds that a bubble stays; 3 unless told. */
  hold?: number;
  /** False shows each line whole at once. */
  isTyped?: boolean;
}

const HOLD_SECONDS = 3;

/** The bubbles of some speakers, numbered in their order, and their voices. */
export class Speech {
  /** Belongs above the people. */
  readonly node: Node;
  readonly #bubbles: SpeechBubble[];

  constructor(
    speakers: readonly Speaker[],
    private readonly manner: Manner,
  ) {
    this.node = speechBubbles(...speakers);
    this.#bubbles = this.node.children.flatMap((child) => child.get(SpeechBubble) ?? []);
    for (const bubble of this.#bubbles) bubble.isTyped = manner.isTyped ?? true;
  }

  /** The voice cuts off the one before. A script can wait until the line is gone. */
  say({ str, qiPaoPos, effectUrl, delayTime, mood }: Line): Waitable {
    const { bundle, hold = HOLD_SECONDS } = this.manner;
    if (effectUrl) Common5.playEffectCustom(bundle, effectUrl);
    const bubble = this.#bubbles[qiPaoPos];
    if (!bubble) throw new Error(`No speaker ${qiPaoPos} for "${str}"`);
    if (mood && bubble.speaker instanceof Person) bubble.speaker.mood(mood);
    return bubble.say(str, delayTime || hold);
  }
}
