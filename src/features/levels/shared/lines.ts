import type { Mood } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import type { DialogueLine } from '../../../ui/speech-bubble';

/** A line of a level, and how a person acts it. */
export interface Line extends DialogueLine {
  /** Stays after the line. */
  mood?: Mood;
  /** Played once; it cuts off what the speaker is doing. */
  gesture?: Movement;
}

/** In place of a speaker's number: the line goes to the log panel. */
export const NARRATOR = -1;

/** A voiced line of the speaker with that number. `dialogue(voices, LINES)` makes the sounds. */
export function line(qiPaoPos: number, str: string, how: Partial<Line> = {}): Line {
  return { str, qiPaoPos, effectUrl: `sound/${str}`, ...how };
}

/** A voiced line for the log panel. */
export const narration = (str: string): Line => line(NARRATOR, str);

/** A line without a voice, which would cut off the sounds that are playing. */
export const written = (qiPaoPos: number, str: string): Line => ({ str, qiPaoPos });

export const caption = (str: string): Line => written(NARRATOR, str);
