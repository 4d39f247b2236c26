import { type AnswerPicture, HintKind } from '../../../kit/level';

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

/** A tip, and for a second video the scene with its solutions marked. */
export const pictureHints = (tip: string, picture: AnswerPicture): Hints => ({
  kind: HintKind.Picture,
  tips: [tip],
  picture,
});
