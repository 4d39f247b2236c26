import { Common as used } from '../level';

/** What the level tells the shell, with the list of rules, which nothing fills or reads yet. */
export const Common = Object.assign(used, { GameguizeArray: null as readonly string[] | null });
