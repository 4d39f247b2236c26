import { Button } from '../../../engine';
import type { Line, Speech } from '../../../kit/clues/speech';
import type { Person } from '../../../people/person';

/**
 * Who is tapped at home says the next of his or her lines. `speech` has the people's bubbles in the same
 * order, and `linesNow` what there is to say at the moment.
 */
export function smallTalk(
  speech: Speech,
  people: readonly Person[],
  linesNow: () => readonly Line[],
): void {
  let said = 0;
  for (const [bubble, who] of people.entries()) {
    const handler = () => {
      const lines = linesNow().filter(({ qiPaoPos }) => qiPaoPos === bubble);
      const line = lines[said % lines.length];
      if (!line) return;
      said++;
      speech.say(line);
    };
    who.with(Button, { sound: '', pressedScale: 1, handler });
  }
}
