import { Node } from '../../../engine';
import { Person } from '../../../people/person';
import { type Speaker, SpeechBubble, speechBubble } from '../../../ui/speech-bubble';
import type { Line } from './lines';

/** The bubbles of a level: one for each speaker, made when he first speaks. */
export class Bubbles {
  readonly node = new Node('qiPao');
  readonly #bubbles = new Map<Speaker, SpeechBubble>();

  /** Shows the line, and lets a person act it. A later line of the same speaker drops `whenGone`. */
  show(
    speaker: Speaker,
    { str, qiPaoPos, mood, gesture }: Line,
    seconds: number,
    shrinkSeconds: number,
    whenGone: () => void,
  ): void {
    if (speaker instanceof Person) {
      if (mood) speaker.mood(mood);
      if (gesture) speaker.play(gesture);
    }
    const bubble =
      this.#bubbles.get(speaker) ??
      (this.node.addChild(speechBubble(qiPaoPos, speaker)).get(SpeechBubble) as SpeechBubble);
    this.#bubbles.set(speaker, bubble);
    bubble.shrinkSeconds = shrinkSeconds;
    bubble.say(str, seconds, whenGone);
  }

  hide(spared?: Speaker): void {
    for (const [speaker, bubble] of this.#bubbles) if (speaker !== spared) bubble.hide();
  }
}
