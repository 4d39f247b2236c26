import type { ScrewProgress } from '../../../core/save/shapes';
import { NewDataManage_nls as manager } from '../progress';

const progress = manager.getGameProgressData;

const getter =
  <Field extends keyof ScrewProgress>(field: Field) =>
  (): ScrewProgress[Field] =>
    progress()[field];

/** Asks for no save. */
const setter =
  <Field extends keyof ScrewProgress>(field: Field) =>
  (value: ScrewProgress[Field]): void => {
    progress()[field] = value;
  };

/** The screw puzzle, with its record field by field. */
export const NewDataManage_nls = Object.assign(manager, {
  getCurGuanQiaNum: getter('curGuanQiaNum'),
  /** The live list of the tray's places in each level. */
  getGuankaCaoweiObj: getter('guankaCaowei'),
  getPaiQuCellData: getter('paiQu_cellData'),
  setGuidePaiQuCellData: setter('paiQu_cellData'),
  getFangZhiQuCellData: getter('fangZhiQu_cellData'),
  getMuBiaoQuCellData: getter('muBiaoQu_cellData'),
  getFreeJInshouzhiIndex: getter('freeJInshouzhi'),
  setFreeJInshouzhiIndex: setter('freeJInshouzhi'),
  getFreePaixu: getter('freePaixu'),
  setFreePaixu: setter('freePaixu'),
});
