import { openCanvas } from './canvas';
import { GameType } from './game-type';
import { PrefabManage } from './prefab-manage';
import { User } from './save/user';

/**
 * Opens the scene in which the whole game takes place, on a fresh canvas: at the start, and anew when
 * the save record was replaced. A new player begins with the first story, others go on at home.
 */
export function openMainScene(whenOpen?: () => void): void {
  openCanvas();
  if (User.getFirstStepIndex() === 0) {
    PrefabManage.loadPrefabByType(GameType.LinJiaDaYuan, null, whenOpen);
    return;
  }
  PrefabManage.loadPrefabByType(GameType.MyRoom, null, () => {
    // For as long as the story goes no further, the notebook tells so.
    PrefabManage.loadPrefabByType(GameType.JiShiBen);
    whenOpen?.();
  });
}
