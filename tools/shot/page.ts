// What the commands ask of the camera's page.
import type { PlayThrough } from '../../tests/player/beginning';
import { Player } from '../../tests/player/player';
import { Camera, type View } from './camera';
import { type Cell, contactSheet, png } from './contact-sheet';
import { playThroughs } from './in-place-of-tests';
import { type Moment, momentsOf } from './moments';

/** Pictures side by side; more would be too small to judge when a sheet is seen whole. */
const COLUMNS = 5;
const PER_SHEET = 10;

export interface Order extends View {
  /** A part of the title of the play-through; without one, the first is taken. */
  title: string;
  /** See `momentsOf`. */
  steps: string;
  /** A file for each picture, in place of sheets. */
  single: boolean;
}

export interface Result {
  title: string;
  otherTitles: string[];
  steps: string[];
  /** Why it would fail as a test. */
  problems: string[];
  /** PNG in base64. */
  files: string[];
}

export async function shoot(order: Order): Promise<Result> {
  const titles = playThroughs.map(({ title }) => title);
  const play = playThroughs.find(({ title }) => title.includes(order.title));
  if (!play) throw new Error(`No play-through "${order.title}" among: ${titles.join('; ')}`);
  // A rehearsal tells which steps there are.
  const rehearsal = new Camera(order.window);
  await rehearsal.follow(play);
  const { steps, failure, errors } = rehearsal;
  const moments = momentsOf(order.steps, steps);
  const last = steps.length - 1;
  if (failure && !moments.some(({ step }) => step === last)) {
    moments.push({ step: last, seconds: 0 });
  }
  const cells = await photograph(play, moments, order, errors);
  return {
    title: play.title,
    otherTitles: titles.filter((title) => title !== play.title),
    steps,
    problems: [...new Set(errors), ...(failure ? [failure] : [])],
    files: order.single ? cells.map(({ picture }) => png(picture)) : sheetsOf(cells),
  };
}

/** Waiting changes what follows, so the play is repeated for each step that is waited after. */
async function photograph(play: PlayThrough, moments: Moment[], view: View, errors: string[]) {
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
        await camera.play(moment.seconds - waited);
        waited = moment.seconds;
        const caption = `${step}${waited ? `+${waited}` : ''}  ${camera.steps[step]}`;
        cells.set(moment, { caption, picture: await camera.picture() });
      }
      const hasWaited = waited > 0 || (step === 0 && due.length > 0);
      return hasWaited || left.length === 0 ? 'stop' : undefined;
    });
    await camera.close();
    errors.push(...camera.errors);
    if (left.length === before) throw new Error(`It went otherwise when drawn: ${camera.failure}`);
  }
  return moments.map((moment) => cells.get(moment) as Cell);
}

function sheetsOf(cells: Cell[]): string[] {
  return Array.from({ length: Math.ceil(cells.length / PER_SHEET) }, (_, index) =>
    contactSheet(cells.slice(index * PER_SHEET, (index + 1) * PER_SHEET), COLUMNS),
  );
}
