import { justStart, type PlayThrough } from '../../tests/player/beginning';
import { PHONE } from '../../tests/player/driver';
import { playThroughs } from '../../tests/player/without-runner';
import { Camera, type View } from './camera';
import { type Cell, contactSheets } from './contact-sheet';
import { photograph } from './photograph';

const VIEW: View = { window: PHONE, scale: 1, touch: false };
/** Until a screen has sprung open. */
const SETTLE_SECONDS = 1;

interface Sighting {
  play: PlayThrough;
  step: number;
}

/**
 * Sheets of everything that is built. A screen is shown as the first play-through finds it that
 * comes to it; levels, and what no play-through reaches, are started directly.
 */
export async function shootScreens(): Promise<{ files: string[]; problems: string[] }> {
  const problems: string[] = [];
  const sightings = new Map<string, Sighting>();
  const scout = new Camera(PHONE);
  await scout.follow(justStart({}));
  for (const start of scout.game.directStarts()) {
    const play = justStart(start);
    sightings.set(play.title, { play, step: 0 });
  }
  for (const play of playThroughs) {
    const camera = new Camera(PHONE);
    await camera.follow(play, (step) => {
      const top = camera.game.shownScreens().at(-1);
      if (top && !sightings.get(top.name)?.step) sightings.set(top.name, { play, step });
    });
    if (camera.failure) problems.push(`${play.title}: ${camera.failure}`);
  }
  const cells: Cell[] = [];
  for (const [caption, { play, step }] of sightings) {
    const [cell] = await photograph(play, [{ step, seconds: SETTLE_SECONDS }], VIEW, problems);
    if (cell) cells.push({ ...cell, caption });
  }
  return { files: contactSheets(cells), problems: [...new Set(problems)] };
}
