import { Button } from '../../../engine';
import { TouchAnswers } from '../../../kit/answers/touch-answers';
import type { Line, Speech } from '../../../kit/clues/speech';
import type { Person } from '../../../people/person';
import type { SceneSet } from '../../../props/set';

/**
 * Who is tapped at home says the next of his or her lines, and things answer, too. `speech` has the
 * people's bubbles in the same order, and `linesNow` what there is to say at the moment.
 * While they may not joke, things only rock.
 */
export function smallTalk(
  set: SceneSet,
  speech: Speech,
  people: readonly Person[],
  linesNow: () => readonly Line[],
  mayJoke = () => true,
): void {
  let said = 0;
  for (const [bubble, who] of people.entries()) {
    const handler = () => {
      const lines = linesNow().filter(({ qiPaoPos }) => qiPaoPos === bubble);
      const line = lines[said++ % lines.length];
      if (line) speech.say(line);
    };
    who.with(Button, { sound: '', pressedScale: 1, handler });
  }
  set.add(TouchAnswers, {
    say: (line) => mayJoke() && speech.say(line),
    spokenLine: () => speech.spokenLine,
  });
}
