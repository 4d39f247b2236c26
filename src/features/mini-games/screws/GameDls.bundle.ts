import { bundle, GameType, PrefabManage } from '../../../core/screens';
import type { ScreenRecord } from '../../../core/screens/screen-table';
import type { Node } from '../../../engine';
import { NewDataManage_nls as Screws } from '../../../rules';
import { DLSBase } from './board';
import { part } from './part';
import { HOLES, type PartName, partAt } from './parts';
import { sounds } from './sounds';

// The board and each part are rows of the screen table, so they can be opened alone. They are listed
// here because a screen file for each would lengthen the catalogue that every first visit loads.

const pathOf = (type: GameType) =>
  (PrefabManage.getPrefabInfoByGameType(type) as ScreenRecord).prefabUrl;

/** A part with the level's target number, and as many caps as the part in work has. */
function partAlone(name: PartName): Node {
  const { curGuanQiaNum, muBiaoQu_cellData } = Screws.getGameProgressData();
  const { filled } = partAt(curGuanQiaNum, muBiaoQu_cellData.length);
  return part(name, Screws.getCurGuanQiaConfig().targetNumber, filled).node;
}

const scenes = { [pathOf(GameType.Game_dlsLevel1)]: () => DLSBase.build().node };
for (const [index, name] of (Object.keys(HOLES) as PartName[]).entries()) {
  scenes[pathOf(GameType.Game_dlsLinjian1 + index)] = () => partAlone(name);
}

export default bundle({ scenes, sounds });
