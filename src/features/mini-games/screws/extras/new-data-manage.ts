import { GameType } from '../../../../core/screens';
import { NewDataManage_nls as manager } from '../../../../rules/screws/extras/progress';
import { nodePosiArray } from '../layout';
import { HOLES, partAt } from '../parts';

/** In the order of their screen types. */
const PARTS = Object.keys(HOLES);

/** The part in work with so many screws more than there are. */
const partInWork = (more = 0) =>
  partAt(manager.getCurGuanQiaNum(), manager.getMuBiaoQuCellData().length + more);

/** The screw puzzle, with what only its board knows: the parts, and where the screws stand. */
export const NewDataManage_nls = Object.assign(manager, {
  /** The screen of the part in work. There is none once the last part is full. */
  getCurGuanKaConfig() {
    const { name, index, filled } = partInWork();
    const isFull = filled === HOLES[name].length;
    const prefabGameType: GameType = GameType.Game_dlsLinjian1 + PARTS.indexOf(name);
    return {
      prefabGameType: isFull ? undefined : prefabGameType,
      curIndex: isFull ? index + 1 : index,
      scaleCoefficient: 0.8,
    };
  },

  /** Which hole of its part the latest target screw went into, counted from 1. */
  getCurMubiaoquIndex: () => partInWork(-1).filled + 1,

  /** The filled holes of the part in work. */
  getCurMubiaoquIndex2(): number {
    const { name, filled } = partInWork();
    return filled % HOLES[name].length;
  },

  /** The places of each column, front first, with y upward. */
  getNodePosiArray: () => nodePosiArray.map((column) => column.map(([x, y]) => ({ x, y }))),
});
