import { Node, type Waitable } from '../../../engine';
import { Person } from '../../../people/person';
import { type Speaker, SpeechBubble, speechBubble } from '../../../ui/speech-bubble';
import type { Line } from './lines';

/** How long a mouth moves for each letter; about the speed of the voices. */
const LETTER_SECONDS = 0.17;

/** The bubbles of a level: one for each speaker, made when he first speaks. */
export class Bubbles {
  readonly node = new Node('qiPao');
  readonly #bubbles = new Map<Speaker, SpeechBubble>();

  /** Shows the line, and lets a person act it. The answer ends when the bubble goes. */
  show(speaker: Speaker, { str, qiPaoPos, mood, gesture }: Line, seconds: number): Waitable {
    if (speaker instanceof Person) {
      speaker.speak(Math.min(str.length * LETTER_SECONDS, seconds));
      if (mood) speaker.mood(mood);
      if (gesture) speaker.play(gesture);
    }
    const bubble =
      this.#bubbles.get(speaker) ??
      (this.node.addChild(speechBubble(qiPaoPos, speaker)).get(SpeechBubble) as SpeechBubble);
    this.#bubbles.set(speaker, bubble);
    return bubble.say(str, seconds);
  }

  hide(): void {
    for (const [speaker, bubble] of this.#bubbles) {
      bubble.hide();
      if (speaker instanceof Person) speaker.speak(0);
    }
  }
}
