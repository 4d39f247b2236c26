import { GameMgr } from '../../core/save/game-mgr';
import { User } from '../../core/save/user';
import { readDataByUrl } from './cloud-text';

/** Decides between the player on this device and the copy on the data server. */
export const CloudCopy = {
  /**
   * Takes the server's answer to a successful request: its copy, or nothing if it has none. Returns
   * whether the copy replaced the record on this device.
   */
  receive(text?: string | null): boolean {
    const replaces = !!text && wins(text);
    if (replaces) {
      // A played record is only given up once it has a backup.
      if (!isNewPlayer() && !GameMgr.getInstance_custom().keepCopy('replaced')) return false;
      // The text leaves out what is empty, so it must be applied to a fresh record.
      User.restartGame();
      readDataByUrl(text);
    }
    User.setIsRestarted(false);
    User.setCloudCheckedId(User.getUserId());
    return replaces;
  },
};

/** A copy wins over a new player and over one on an earlier day, but never undoes a reset. */
function wins(text: string): boolean {
  if (User.getIsRestarted()) return false;
  if (isNewPlayer()) return true;
  // Days also pass for a player who never leaves the first scene.
  return numberIn(text, 'firstStepIndex') !== 0 && numberIn(text, 'day') > User.getDay();
}

function isNewPlayer(): boolean {
  return User.getFirstStepIndex() === 0;
}

/** NaN when the text has no such item. */
function numberIn(text: string, key: string): number {
  return Number(new RegExp(`(?:^|;)${key}:([^:;]*)`).exec(text)?.[1]);
}
