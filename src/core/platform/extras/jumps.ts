/*
 * Adds a jump to other mini games to the QQ, vivo and OPPO adapters. `Object.assign` changes the
 * shared adapters in place, so each export is the very object that the core uses and can be
 * compared with the current platform by identity.
 */
import type { Answers } from '../../../hosts/platform-api';
import type { MiniGame } from '../mini-game';
import { OPPOAPI as oppo } from '../oppo-api';
import { QQMiniGameAPI as qq } from '../qq-api';
import { VIVOAPI as vivo } from '../vivo-api';

type JumpAnswers = [
  success?: Answers['success'],
  fail?: Answers['fail'],
  complete?: Answers['complete'],
];

/** Opens another mini game of the same platform. */
export const jumpFrom =
  (game: MiniGame) =>
  (appId: string, path: string, ...[success, fail, complete]: JumpAnswers): void =>
    game.ask('navigateToMiniProgram', { appId, path }, { success, fail, complete });

export const QQMiniGameAPI = Object.assign(qq, { navigateToMiniProgram_custom: jumpFrom(qq) });

export const VIVOAPI = Object.assign(vivo, { navigateToMiniProgram_custom: jumpFrom(vivo) });

/**
 * Takes a title between id and path, which the other adapters do not, and drops it before the
 * jump.
 */
export const OPPOAPI = Object.assign(oppo, {
  navigateToMiniProgram_custom: (
    appId: string,
    _title: string,
    path: string,
    ...answers: JumpAnswers
  ): void => jumpFrom(oppo)(appId, path, ...answers),
});
