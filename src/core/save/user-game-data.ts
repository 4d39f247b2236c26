import { now } from '../../engine';
import { state } from '../common5/state';
import type { Field, TextMap } from './field';
import { businesses } from './fields/businesses';
import { levels } from './fields/levels';
import { markets } from './fields/markets';
import { miniGames } from './fields/mini-games';
import { player } from './fields/player';
import { story } from './fields/story';

/** Every field of the save record. */
export const FIELDS = {
  ...player,
  ...story,
  ...levels,
  ...businesses,
  ...markets,
  ...miniGames,
};

type Fields = typeof FIELDS;

/** Everything that the game remembers of its player. */
export type UserGameData = { [Name in keyof Fields]: ReturnType<Fields[Name]['initial']> };

/** The one save record. It begins as that of a new game. */
export const gameData = {} as UserGameData;
change((field) => field.initial());

/** What belongs to the game that is being played, and ends with it or when the program is closed. */
export const unsaved = {
  /** The buttons whose next press is free, since their videos came too late to be of use. */
  vouchers: [] as string[],
};

/** The record as it was read. A newer version of the game may have written fields that this one lacks. */
let origin: object = {};

/** Replaces the value of every field. */
function change(next: (field: Field<unknown>, old: unknown, name: string) => unknown): void {
  const values = gameData as TextMap<unknown>;
  for (const [name, field] of Object.entries<Field<unknown>>(FIELDS as never)) {
    values[name] = next(field, values[name], name);
  }
}

/**
 * Fills the record from a stored one, or with defaults when there is none. Daily fields are reset
 * on the first start of a real day.
 */
export function restore(stored: unknown): void {
  const values = (stored || {}) as Partial<UserGameData>;
  origin = values;
  change((field, _, name) =>
    field.isFleeting ? field.initial() : field.fit((values as TextMap<unknown>)[name]),
  );
  if (stored) tidyLevels(values.levelNum_Array);

  const today = new Date(now());
  const lastDay = new Date(gameData.lastOnlineTimestamp || today).toDateString();
  if (stored && (values.lastOnlineTime !== today.getDay() || lastDay !== today.toDateString())) {
    change((field, old) => (field.isDaily ? field.initial() : old));
  }
  gameData.lastOnlineTime = today.getDay();
  gameData.lastOnlineTimestamp = today.getTime();
}

/** Begins a new game in the same record. */
export function restart(): void {
  origin = {};
  unsaved.vouchers = [];
  change((field, old) => field.restart(old));
}

/** The record as it is stored. */
export function toText(): string {
  return JSON.stringify({ ...origin, ...gameData, dadianListGame: [] });
}

/** One slot for each level, 1 where it is unlocked. */
export function levelSlots(isUnlocked: (level: number) => boolean): number[] {
  return state.addGameArr.map((level) => (isUnlocked(level) ? 1 : 0));
}

function tidyLevels(slots: unknown): void {
  const { levelNum, wordGameAnswerUnlock } = gameData;
  // A record without slots counts the last chosen level and all before it as unlocked.
  gameData.levelNum_Array = levelSlots((level) =>
    Array.isArray(slots) ? slots[level] === 1 : level <= levelNum,
  );
  const helped = new Set<number>();
  gameData.wordGameAnswerUnlock = wordGameAnswerUnlock.filter(
    ({ level }) => !helped.has(level) && helped.add(level),
  );
}
