import { state } from '../../core/common5/state';
import { AppPlatform } from '../../core/platform/app-platform';
import { GameMgr, User } from '../../core/save';
import { PrefabManage } from '../../core/screens';
import { CloudCopy } from './cloud-copy';

/** Between two saves that are asked for; the game clock counts them down. */
const COOL_DOWN_SECONDS = 30;

/** The upload that is under way, and whether the player waits for its tip. */
let upload: { showsTip: boolean } | undefined;

/** Saves the game where a new device finds it, too, if the platform has such a place. */
export function saveData(showsTip = false): void {
  if (upload) {
    upload.showsTip ||= showsTip;
    return;
  }
  const asked = { showsTip };
  const tell = (text: string) => asked.showsTip && PrefabManage.showTextTips(text);
  const isUploaded = AppPlatform.is_TT_GAME_custom();
  if (state.saveTime > 0) {
    if (!isUploaded) tell('保存数据过于频繁');
    return;
  }
  const saved = () => {
    upload = undefined;
    state.saveTime = COOL_DOWN_SECONDS;
    tell('保存数据成功');
  };
  const failed = () => {
    upload = undefined;
    tell('保存数据失败，请稍后再试');
  };
  if (!isUploaded) {
    // No action is half done: the player asks for it, leaves, or sees a day end.
    if (GameMgr.getInstance_custom().saveNow()) saved();
    else failed();
    return;
  }
  // Without an id the client only logs in: nobody would be told.
  if (User.getUserId()) upload = asked;
  else failed();
  CloudCopy.upload(saved, failed);
}
