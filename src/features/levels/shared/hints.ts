import { type AnswerPicture, HintKind } from '../../../kit/level';
import { pale } from '../../../ui/numbered';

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

/**
 * The tip names two tricks that are left, `favourites` before the others; the answer lists all, with
 * those pale that are `done`.
 */
export function trickHints<Name extends string>(
  tricks: Readonly<Record<Name, Trick>>,
  favourites: readonly NoInfer<Name>[] = [],
) {
  const names = Object.keys(tricks) as Name[];
  const used = new Set<Name>();
  const [tips, answers] = [[''], ['']];
  function tell(): void {
    tips[0] = [...new Set([...favourites, ...names])]
      .filter((name) => !used.has(name))
      .slice(0, 2)
      .map((name) => tricks[name].tip)
      .join('\n');
    answers[0] = names
      .map((name, i) => `${i + 1}.${tricks[name].answer}`)
      .map((row, i) => (used.has(names[i] as Name) ? pale(row) : row))
      .join('\n');
  }
  tell();
  const done = (name: Name): void => {
    used.add(name);
    tell();
  };
  return { ...textHints(tips, answers), done };
}

/** A tip, and for a second video the scene with its solutions marked. */
export const pictureHints = (tip: string, picture: AnswerPicture): Hints => ({
  kind: HintKind.Picture,
  tips: [tip],
  picture,
});
