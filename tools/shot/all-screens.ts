import { type Beginning, justStart, type PlayThrough } from '../../tests/player/beginning';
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

/** The step of a play-through in which a screen has its content. */
export interface Sighting {
  name: string;
  /** Its index among the play-throughs. */
  play: number;
  step: number;
  /** How many letters can be read. */
  letters: number;
}

/** What a tab has found or drawn, and what went wrong on the way. */
export interface Outcome<T> {
  results: T[];
  problems: string[];
}

/** How many play-throughs there are, and a direct start for each screen and level. */
export async function survey(): Promise<{ plays: number; starts: Beginning[] }> {
  const camera = scout();
  await camera.follow(justStart({}));
  return { plays: playThroughs.length, starts: camera.game.directStarts() };
}

/** For each screen that a play-through comes to, the first step in which it has its content. */
export async function sightingsIn(play: number): Promise<Outcome<Sighting>> {
  const sightings = new Map<string, Sighting>();
  const camera = scout();
  await camera.follow(playAt(play), (step) => {
    const name = subjectOf(camera, step);
    if (!name || step === 0) return;
    const letters = camera.game.inspect.texts().join('').length;
    if (letters > FULLER * (sightings.get(name)?.letters ?? -1))
      sightings.set(name, { name, play, step, letters });
  });
  const problems = camera.failure ? [`${playAt(play).title}: ${camera.failure}`] : [];
  return { results: [...sightings.values()], problems };
}

/**
 * Sheets of some screens and levels. A screen is shown as in the first of its sightings in which it
 * stays on top; levels, and what no play-through reaches, are started directly.
 */
export async function shootScreens(
  starts: Beginning[],
  sightings: Sighting[],
): Promise<Outcome<string>> {
  const problems: string[] = [];
  const cells: Cell[] = [];
  for (const direct of starts.map(justStart)) {
    const sighting = await firstLasting(sightings.filter(({ name }) => name === direct.title));
    const play = sighting ? playAt(sighting.play) : direct;
    const moment = { step: sighting?.step ?? 0, seconds: SETTLE_SECONDS };
    const errors: string[] = [];
    const [cell] = await photograph(play, [moment], VIEW, errors);
    problems.push(...errors.map((error) => `${direct.title}: ${error}`));
    if (cell) cells.push({ ...cell, caption: direct.title });
  }
  return { results: contactSheets(cells), problems };
}

/** The first in which the screen has neither left nor been covered by the time of its picture. */
async function firstLasting(sightings: Sighting[]): Promise<Sighting | undefined> {
  for (const sighting of sightings) {
    const { name, play, step } = sighting;
    const camera = scout();
    await camera.follow(playAt(play), (done) => done === step);
    await camera.play(SETTLE_SECONDS);
    if (subjectOf(camera, step) === name) return sighting;
  }
  return undefined;
}

const playAt = (index: number) => playThroughs[index] as PlayThrough;

/** The screen on top, or the one that the step opened: a floating tip leaves no screen behind. */
const subjectOf = ({ steps, game }: Camera, step: number): string | undefined =>
  steps[step]?.match(/^open (\w+)$/)?.[1] ?? game.shownScreens().at(-1)?.name;
