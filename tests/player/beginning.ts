import type { StartOptions } from '../../src/app/start';
import { SAVE_KEY } from '../../src/core/platform/app-config';
import type { UserGameData } from '../../src/core/save';
import { preparedSave } from '../../src/rules/saves/prepared-save';
import type { TaskName } from '../../src/rules/story/task-ids';
import type { Player } from './player';

export interface Beginning extends StartOptions {
  /** The player has just been given this main task, and has all that came before it. */
  task?: TaskName;
  /** Fields of the save record that he brings along, on top of that; with neither he is new. */
  save?: Partial<UserGameData>;
}

/** What a player does. One script can call another. */
export type Script = (player: Player) => Promise<void>;

export interface PlayThrough {
  title: string;
  beginning: Beginning;
  script: Script;
}

/** What the device has stored, and how the game is started on it. */
export interface Launch {
  stored: Record<string, string>;
  options: StartOptions;
}

/** The save is dated `now` (milliseconds), so that no new day begins. */
export function launchOf({ task, save, ...asked }: Beginning, now: number): Launch {
  const left = { lastOnlineTime: new Date(now).getDay(), lastOnlineTimestamp: now };
  const record = { ...(task && preparedSave(task)), ...left, ...save };
  return {
    stored: task || save ? { [SAVE_KEY]: JSON.stringify(record) } : {},
    options: { seed: 1, videos: 'watched', ...asked },
  };
}

/** A play-through in which the player does nothing, named after its start. */
export function justStart(beginning: Omit<Beginning, 'save'>): PlayThrough {
  const title = Object.values(beginning).join(' ') || 'a new player';
  return { title, beginning, script: async () => {} };
}
