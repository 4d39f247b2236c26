import { justStart, type PlayThrough } from '../../tests/player/beginning';
import { PHONE } from '../../tests/player/driver';
import { playThroughs } from '../../tests/player/without-runner';
import { Camera, type View } from './camera';
import { type Cell, contactSheets } from './contact-sheet';
import { photograph } from './photograph';

const VIEW: View = { window: PHONE, scale: 1, touch: false };
/** Until a screen has sprung open and its bubbles have typed their lines. */
const SETTLE_SECONDS = 1.6;

interface Sighting {
  play: PlayThrough;
  step: number;
  /** How many texts can be read on the screen. */
  texts: number;
}

/**
 * Sheets of everything that is built. A screen is shown at the step of a play-through at which it
 * has the most to read; what no play-through reaches is started directly.
 */
export async function shootScreens(): Promise<{ files: string[]; problems: string[] }> {
  const problems: string[] = [];
  const sightings = new Map<string, Sighting>();
  const scout = new Camera(PHONE);
  await scout.follow(justStart({}));
  for (const start of scout.game.directStarts()) {
    const play = justStart(start);
    sightings.set(play.title, { play, step: 0, texts: -1 });
  }
  for (const play of playThroughs) {
    const camera = new Camera(PHONE);
    await camera.follow(play, (step) => {
      const top = camera.game.shownScreens().at(-1);
      if (!top) return;
      const texts = camera.game.inspect.outline(top.node).match(/"\n/g)?.length ?? 0;
      const best = sightings.get(top.name)?.texts ?? -1;
      if (texts > best) sightings.set(top.name, { play, step, texts });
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
