/*
 * Each round plays the script from its start on a new camera, draws the moments that are due after
 * each step and strikes them from the list that the rounds share. Rounds go on until that list is
 * empty.
 */
import type { PlayThrough } from '../../tests/player/beginning';
import { Player } from '../../tests/player/player';
import { Camera, type View } from './camera';
import type { Cell } from './contact-sheet';
import type { Moment } from './moments';

/**
 * Draws some moments of a play-through, and adds the console's errors to `errors`. Waiting changes
 * what follows, so the play is repeated for each step that is waited after.
 */
export async function photograph(
  play: PlayThrough,
  moments: Moment[],
  view: View,
  errors: string[],
) {
  const cells = new Map<Moment, Cell>();
  let left = [...moments].sort((a, b) => a.step - b.step || a.seconds - b.seconds);
  while (left.length > 0) {
    const camera = new Camera(view.window, view);
    const before = left.length;
    await camera.follow(play, async (step) => {
      const due = left.filter((moment) => moment.step === step);
      left = left.filter((moment) => moment.step !== step);
      if (step === 0 && due.length > 0) await new Player(camera).loaded();
      let waited = 0;
      for (const moment of due) {
        // Seconds count from the step and ascend thanks to the sort: for 0.5 and 2 it plays 0.5,
        // then 1.5.
        await camera.play(moment.seconds - waited);
        waited = moment.seconds;
        const caption = `${step}${waited ? `+${waited}` : ''}  ${camera.steps[step]}`;
        cells.set(moment, { caption, picture: await camera.picture() });
      }
      const hasWaited = waited > 0 || (step === 0 && due.length > 0);
      return hasWaited || left.length === 0;
    });
    errors.push(...camera.errors);
    // A round that draws nothing would repeat forever, as when the play fails before the next step
    // due.
    if (left.length === before) throw new Error(`It went otherwise when drawn: ${camera.failure}`);
  }
  // Back in the order asked for, not the sorted one.
  return moments.map((moment) => cells.get(moment) as Cell);
}
