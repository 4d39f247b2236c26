import type { Game } from '../game';

// Ways to drive the shell that no level and no popup uses, and that no player downloads.

/** The steps that were done in this play, in that order. */
export const finishSub = (shell: Game): readonly number[] => shell.hints.finishSub;

/** Gives up, as the time has run out. */
export const clickBackTimeOut = (shell: Game): void => shell.showFail();

/** There is nothing to do: the hint button follows the hints by itself. */
export function toolTip(_shell: Game): void {}
export function setAnswerHide(_shell: Game): void {}
