import { type AnswerPicture, HintKind } from '../../../kit/level';
import { numbered } from '../../../ui/numbered';

/** How a level helps its players. The texts must be true of the scene. */
export interface Hints {
  kind: HintKind;
  tips: readonly string[];
  answers?: readonly string[];
  picture?: AnswerPicture;
}

/** A numbered list. The level earns entry n with `this.hint(n)`; a video buys the next. */
export const hintList = (tips: readonly string[]): Hints => ({ kind: HintKind.List, tips });

/** A tip and an answer for each step, a video each. `this.showStep(n)` moves on. */
export const textHints = (tips: readonly string[], answers: readonly string[]): Hints => ({
  kind: HintKind.Text,
  tips,
  answers,
});

/** One of several things that may be done in any order. */
export interface Trick {
  tip: string;
  answer: string;
}

/** The tip names two of the tricks, the `favourites` if there are any; the answer lists all. */
export function trickHints<Name extends string>(
  tricks: Readonly<Record<Name, Trick>>,
  favourites: readonly NoInfer<Name>[] = Object.keys(tricks) as Name[],
): Hints {
  const tip = favourites.slice(0, 2).map((name) => tricks[name].tip);
  const answer = Object.values<Trick>(tricks).map((trick) => trick.answer);
  return textHints([tip.join('\n')], [numbered(answer)]);
}

/** A tip, and for a second video the scene with its solutions marked. */
export const pictureHints = (tip: string, picture: AnswerPicture): Hints => ({
  kind: HintKind.Picture,
  tips: [tip],
  picture,
});
