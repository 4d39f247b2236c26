import { Common5 } from '../../../../core/common5';
import { kpd_Event } from '../../../../core/events/event-enum';
import { EventMgr } from '../../../../core/events/event-mgr';
import { User } from '../../../../core/save/user';
import { recordOf } from '../../../../rules';
import { offerLevelVideo } from '../../shell/videos';
import { UnlockLevels } from '../WZ_LevelUnlock.screen';

/**
 * A spare script for the unlock popup. It stays open when a video is closed early, reports every
 * video, and notes a single unlock in a list that the level buttons don't read.
 */
export class GameAlllockView extends UnlockLevels {
  override btnVideo(): void {
    const record = recordOf(this.level);
    offerLevelVideo(record, '解锁本关', {
      reward: () => {
        Common5.selectGameNum = this.level;
        Common5.selectGameInfo = record;
        User.setlevelNum_Word_Array_custom(this.level);
        EventMgr.emitEvent_custom(kpd_Event.unLockLevel);
        this.btnCloseFunc();
      },
    });
  }

  override btnVideoUnlockAll(): void {
    offerLevelVideo(recordOf(this.level), '解锁全部', {
      reward: () => {
        Common5.ReportDY('inLevel', '解锁全部-AD-解锁全部');
        this.countVideo();
        EventMgr.emitEvent_custom(kpd_Event.unLockAllLevelUpdate);
      },
    });
  }
}
