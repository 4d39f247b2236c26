import { justStart, type PlayThrough } from '../../tests/player/beginning';
import { PHONE } from '../../tests/player/driver';
import { playThroughs } from '../../tests/player/without-runner';
import { Camera, type View } from './camera';
import { type Cell, contactSheets } from './contact-sheet';
import { photograph } from './photograph';

const VIEW: View = { window: PHONE, scale: 1, touch: false };
/** Until a screen has sprung open. */
const SETTLE_SECONDS = 1;
/** A later step is preferred with so many times the letters: a tip or a popup adds fewer. */
const FULLER = 2.5;

/** Plays without drawing, and leaves it to the tests to judge the staging. */
const scout = () => Object.assign(new Camera(PHONE), { isJudged: false });

interface Sighting {
  play: PlayThrough;
  step: number;
  /** How many letters can be read. */
  letters: number;
}

/**
 * Sheets of everything that is built. A screen is shown as in the first play-through in which it
 * stays on top; levels, and what no play-through reaches, are started directly.
 */
export async function shootScreens(): Promise<{ files: string[]; problems: string[] }> {
  const problems: string[] = [];
  const chosen = new Map<string, Sighting>();
  for (const play of playThroughs) {
    for (const [name, sighting] of await sightingsIn(play, problems)) {
      if (!chosen.has(name) && (await lasts(name, sighting))) chosen.set(name, sighting);
    }
  }
  const first = scout();
  await first.follow(justStart({}));
  const cells: Cell[] = [];
  for (const direct of first.game.directStarts().map(justStart)) {
    const { play, step } = chosen.get(direct.title) ?? { play: direct, step: 0 };
    const errors: string[] = [];
    const [cell] = await photograph(play, [{ step, seconds: SETTLE_SECONDS }], VIEW, errors);
    problems.push(...errors.map((error) => `${direct.title}: ${error}`));
    if (cell) cells.push({ ...cell, caption: direct.title });
  }
  return { files: contactSheets(cells), problems: [...new Set(problems)] };
}

/** For each screen that a play-through comes to, the first step in which it has its content. */
async function sightingsIn(play: PlayThrough, problems: string[]) {
  const sightings = new Map<string, Sighting>();
  const camera = scout();
  await camera.follow(play, (step) => {
    const name = subjectOf(camera, step);
    const letters = camera.game.inspect.texts().join('').length;
    if (!name || step === 0) return;
    if (letters > FULLER * (sightings.get(name)?.letters ?? -1))
      sightings.set(name, { play, step, letters });
  });
  if (camera.failure) problems.push(`${play.title}: ${camera.failure}`);
  return sightings;
}

/** Whether the screen has neither left nor been covered by the time of its picture. */
async function lasts(name: string, { play, step }: Sighting): Promise<boolean> {
  const camera = scout();
  await camera.follow(play, (done) => done === step);
  await camera.play(SETTLE_SECONDS);
  return subjectOf(camera, step) === name;
}

/** The screen on top, or the one that the step opened: a floating tip leaves no screen behind. */
const subjectOf = ({ steps, game }: Camera, step: number): string | undefined =>
  steps[step]?.match(/^open (\w+)$/)?.[1] ?? game.shownScreens().at(-1)?.name;
