import { canvas } from '../core/base/layers';
import { GameMgr } from '../core/save';
import { GameType, openCanvas, PrefabManage } from '../core/screens';
import { stage, type Windows } from '../engine';
import { sounds } from '../engine/sound';
import { reopenMainScene } from './main-scene';

const ELSEWHERE = '游戏在另一个窗口中进行，\n点“确定”在这里接着玩。';
const TAKEN_OVER = '已接上另一个窗口里的最新进度';

/**
 * All windows of a browser share one save, so only one of them plays: the one that was shown or
 * touched last. Any other that can still be seen closes its screens and says so. Who comes back to
 * it goes on from the newest record.
 */
export function shareWith(windows: Windows, onShow: (callback: () => void) => void): void {
  const saves = GameMgr.getInstance_custom();
  let isResting = false;

  const play = () => {
    windows.lead();
    const isNewer = saves.isOutdated();
    // Before the main scene has opened, start-up simply goes on with the newer record.
    if (!canvas() || !(isNewer || isResting)) {
      saves.catchUp();
      return;
    }
    isResting = false;
    sounds.resume('another window');
    const tell = () => isNewer && PrefabManage.showTextTips(TAKEN_OVER);
    reopenMainScene(() => saves.catchUp(), tell);
  };

  const rest = () => {
    isResting = true;
    sounds.pause('another window');
    const isStored = saves.saveNow();
    // As when the game is closed, what the screens book at their end doesn't count.
    openCanvas();
    if (isStored) saves.goBack();
    PrefabManage.open(GameType.SpecialTipsView, { mustCome: true }, (box) =>
      box.initView(ELSEWHERE, play),
    );
  };

  /** Waits for the end of a frame, when no action is half done. Hidden windows have no frames. */
  const look = () => {
    if (!canvas()) return;
    stage.frameEnds.delete(look);
    // What comes while this window leads are the last changes of the one that played before.
    if (windows.isLeading()) play();
    else if (!isResting) rest();
  };

  windows.onChange(() => stage.frameEnds.add(look));
  onShow(play);
  stage.nextFrame(play);
}
