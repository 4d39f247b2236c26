import { LogUtils } from '../../core/base/log-utils';
import { GameMgr } from '../../core/save/game-mgr';
import { User } from '../../core/save/user';
import { lastTaskOrdinal, type StoryPlace, storyPlace } from '../chain/chain';
import { isWhole, readDataByUrl } from './cloud-text';

/** Decides between the player on this device and the copy on the data server. */
export const CloudCopy = {
  /**
   * Takes the server's answer to a successful request: its copy, or nothing if it has none. Returns
   * whether the copy replaced the record on this device. A better copy that can't be used counts as
   * no answer, so that nothing is uploaded over it.
   */
  receive(text?: string | null): boolean {
    const replaces = !!text && wins(text);
    if (replaces) {
      if (!isWhole(text)) {
        LogUtils.warn_custom('The copy on the server is damaged');
        return false;
      }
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

/** A copy wins over a new player and over one who is less far, but never undoes a reset. */
function wins(text: string): boolean {
  if (User.getIsRestarted()) return false;
  if (isNewPlayer()) return true;
  if (item(text, 'firstStepIndex') === '0') return false;
  const lead = (lastTaskOrdinal(placeIn(text)) ?? 0) - (lastTaskOrdinal(storyPlace()) ?? 0);
  // Days alone tell nothing: they also pass for a player who does nothing.
  return lead > 0 || (lead === 0 && Number(item(text, 'day')) > User.getDay());
}

function isNewPlayer(): boolean {
  return User.getFirstStepIndex() === 0;
}

function placeIn(text: string): StoryPlace {
  return {
    task: Number.parseInt(item(text, 'curUnLockMainTaskInfo'), 10),
    index: item(text, 'curJuQingUnLockIndex'),
    isOver: item(text, 'isFinishTask567') === 'true',
  };
}

/** The value of an item, or nothing. */
function item(text: string, key: string): string {
  return new RegExp(`(?:^|;)${key}:([^:;]*)`).exec(text)?.[1] ?? '';
}
