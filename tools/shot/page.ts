// What the commands ask of the camera's page.

import { playThroughs } from '../../tests/player/without-runner';
import { Camera, type View } from './camera';
import { contactSheets, png } from './contact-sheet';
import { momentsOf } from './moments';
import { photograph } from './photograph';

export { shootScreens, sightingsIn, survey } from './all-screens';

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
    files: order.single ? cells.map(({ picture }) => png(picture)) : contactSheets(cells),
  };
}
