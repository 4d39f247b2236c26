import { type Beginning, justStart, type PlayThrough } from '../../tests/player/beginning';
import { PHONE } from '../../tests/player/driver';
import { Player } from '../../tests/player/player';
import { playThroughs } from '../../tests/player/without-runner';
import { Camera, type View } from './camera';
import { type Cell, contactSheets } from './contact-sheet';
import { difference, layoutOf } from './layout';

const VIEW: View = { window: PHONE, scale: 1, touch: false };
/** The same on its side. */
const LYING = { width: PHONE.height, height: PHONE.width };
/** Until a screen has sprung open. */
const SETTLE_SECONDS = 1;
const TURN_SECONDS = 0.3;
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
 * Sheets of some screens and levels. Each is opened on a phone that lies on its side, and seen when that
 * was turned up. Then it has to look as if opened upright, and the other way round.
 */
export async function shootScreens(
  starts: Beginning[],
  sightings: Sighting[],
): Promise<Outcome<string>> {
  const problems: string[] = [];
  const cells: Cell[] = [];
  for (const direct of starts.map(justStart)) {
    const name = direct.title;
    const seen = sightings.filter((sighting) => sighting.name === name);
    const [upright, lying] = await openLasting(direct, seen);
    const expected = { upright: shownBy(upright), lying: shownBy(lying) };
    upright.turn(LYING);
    lying.turn(PHONE);
    const wrong =
      difference(shownBy(lying), expected.upright) ?? difference(shownBy(upright), expected.lying);
    if (wrong) problems.push(`${name}: when the phone was turned, ${wrong}`);
    // Bubbles look for a place in the new window.
    await lying.play(TURN_SECONDS);
    cells.push({ caption: name, picture: await lying.picture() });
    problems.push(...lying.errors.map((error) => `${name}: ${error}`));
  }
  return { results: contactSheets(cells), problems };
}

const shownBy = ({ game }: Camera) => layoutOf(game.engine.stage.root);

/**
 * Opens a screen as in the first of its sightings in which it has neither left nor been covered by the
 * time of its picture. Levels, and what no play-through reaches, are started directly.
 */
async function openLasting(direct: PlayThrough, sightings: Sighting[]) {
  for (const { name, play, step } of sightings) {
    const phones = await openOnBoth(playAt(play), step);
    if (phones.every((phone) => subjectOf(phone, step) === name)) return phones;
  }
  return openOnBoth(direct, 0);
}

/** On an upright phone and on one that lies on its side. */
async function openOnBoth(play: PlayThrough, step: number): Promise<[Camera, Camera]> {
  const open = async (window: View['window']) => {
    const camera = new Camera(window, VIEW);
    await camera.follow(play, (done) => done === step);
    if (step === 0) await new Player(camera).loaded();
    await camera.play(SETTLE_SECONDS);
    return camera;
  };
  return [await open(PHONE), await open(LYING)];
}

const playAt = (index: number) => playThroughs[index] as PlayThrough;

/** The screen on top, or the one that the step opened: a floating tip leaves no screen behind. */
const subjectOf = ({ steps, game }: Camera, step: number): string | undefined =>
  steps[step]?.match(/^open (\w+)$/)?.[1] ?? game.shownScreens().at(-1)?.name;
