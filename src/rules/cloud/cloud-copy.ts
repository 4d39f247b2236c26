import { LogUtils } from '../../core/base/log-utils';
import { CommonDefine } from '../../core/platform/common-define';
import { GameMgr, GuideStage, User } from '../../core/save';
import { lastTaskOrdinal, type StoryPlace, storyPlace } from '../chain/chain';
import { isWhole, MAX_LENGTH, readDataByUrl, sendDataToUrl } from './cloud-text';

/** Decides between the player on this device and the copy on the data server. */
export const CloudCopy = {
  /**
   * Takes the server's answer to a successful request: its copy, or null if it has none. If the copy
   * wins, returns what puts it in the place of the record on this device. A better copy that can't be
   * used counts as no answer.
   */
  receive(text: string | null): (() => void) | undefined {
    if (!text || !wins(text)) {
      User.setFirstIn(false);
      return undefined;
    }
    // A played record is only given up for a whole copy, and once it has a backup.
    const isNew = isNewPlayer();
    if (text.length > MAX_LENGTH || !(isNew || isWhole(text))) {
      LogUtils.warn_custom('The copy on the server is damaged');
      return undefined;
    }
    if (!isNew && !GameMgr.getInstance_custom().keepCopy('replaced')) return undefined;
    return () => {
      // The text leaves out what is empty, so it must be applied to a fresh record.
      User.restartGame();
      readDataByUrl(text);
      User.setIsRestarted(false);
      User.setFirstIn(false);
    };
  },

  /**
   * Replaces the copy, unless it is further in the story: then the player has gone on with another
   * device, perhaps while the game was open on this one. After a reset he wants it replaced.
   */
  upload(onDone: () => void, onFail: () => void): void {
    CommonDefine.getServerData((text) => {
      const isReset = User.getIsRestarted();
      if (text && !isReset && leadOf(text) > 0) {
        LogUtils.warn_custom('The copy on the server is further in the story');
        onFail();
        return;
      }
      const taken = () => {
        if (isReset) User.setIsRestarted(false);
        onDone();
      };
      CommonDefine.setServerData(sendDataToUrl(), taken, onFail);
    }, onFail);
  },
};

/** A copy wins over a new player and over one who is less far, but never undoes a reset. */
function wins(text: string): boolean {
  if (User.getIsRestarted()) return false;
  if (isNewPlayer()) return true;
  if (item(text, 'firstStepIndex') === String(GuideStage.FirstScene)) return false;
  const lead = leadOf(text);
  // Days alone tell nothing: they also pass for a player who does nothing.
  return lead > 0 || (lead === 0 && Number(item(text, 'day')) > User.getDay());
}

/** How many tasks the copy is ahead of the player on this device. */
function leadOf(text: string): number {
  return (lastTaskOrdinal(placeIn(text)) ?? 0) - (lastTaskOrdinal(storyPlace()) ?? 0);
}

function isNewPlayer(): boolean {
  return User.getFirstStepIndex() === GuideStage.FirstScene;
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
