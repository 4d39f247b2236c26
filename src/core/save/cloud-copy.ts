import { readDataByUrl } from './cloud-text';
import { GameMgr } from './game-mgr';
import { User } from './user';

/** Decides between the player on this device and the copy on the data server. */
export const CloudCopy = {
  /** The server's copy may only be replaced once it has told what it holds for this player. */
  mayUpload(): boolean {
    const id = User.getUserId();
    return id !== '' && User.getCloudCheckedId() === id;
  },

  /**
   * Takes the server's answer to a successful request: its copy, or nothing if it has none. A copy
   * wins over a new player, and over another one who is less far. Tells whether it was applied.
   */
  receive(text?: string | null): boolean {
    const isNew = User.getFirstStepIndex() === 0;
    const isWanted = !!text && (isNew || dayOf(text) > User.getDay());
    // Without a place for the player's own record it isn't given up.
    if (isWanted && !isNew && !GameMgr.getInstance_custom().keepCopy('replaced')) return false;
    if (isWanted) readDataByUrl(text);
    User.setCloudCheckedId(User.getUserId());
    return isWanted;
  },
};

function dayOf(text: string): number {
  return Number(/(?:^|;)day:([^:;]*)/.exec(text)?.[1]);
}
