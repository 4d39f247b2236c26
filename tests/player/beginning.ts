import type { StartOptions } from '../../src/app/start';
import type { Player } from './player';

export interface Beginning extends StartOptions {
  /** Fields of the save record that the player brings along; without any he is new. */
  save?: Record<string, unknown>;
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
export function launchOf({ save, ...asked }: Beginning, now: number): Launch {
  const left = { lastOnlineTime: new Date(now).getDay(), lastOnlineTimestamp: now };
  return {
    stored: save ? { data: JSON.stringify({ ...left, ...save }) } : {},
    options: { seed: 1, videos: 'watched', ...asked },
  };
}

/** A play-through in which the player does nothing, named after its start. */
export function justStart(beginning: StartOptions): PlayThrough {
  const title = Object.values(beginning).join(' ') || 'a new player';
  return { title, beginning, script: async () => {} };
}
