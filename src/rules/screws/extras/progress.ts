import { type ScrewProgress, User } from '../../../core/save';
import { COLUMNS, GuanQiaConfig as levels } from '../levels';
import { NewDataManage_nls as manager } from '../progress';
import { slotsOf, startLevel } from '../puzzle';

const TRAY_PLACES = 8;
/** Of a tray, in each level. */
const VIDEO_PLACES = 1;

/** The levels, with columns that nothing reads. */
const GuanQiaConfig = levels.map((level) =>
  Object.assign(level, {
    lockCaoweiNum: TRAY_PLACES - VIDEO_PLACES - level.fangZhiQuNum,
    CanUnLockVideoNum: VIDEO_PLACES,
    caoZuoQuLieNum: COLUMNS,
    caoZuoQuHangNum: 6,
  }),
);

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

/** Gives the tray of the current level more places, or fewer. */
const slotChanger = (sign: 1 | -1) => (count: number) => {
  const record = progress();
  const slots = slotsOf(record);
  if (slots) record.guankaCaowei[record.curGuanQiaNum - 1] = slots + sign * count;
  NewDataManage_nls.saveGameProgressData();
};

/** The screw puzzle, with its record field by field. */
export const NewDataManage_nls = Object.assign(manager, {
  getCurGuanQiaNum: getter('curGuanQiaNum'),
  getCurGuanQiaConfig: () =>
    GuanQiaConfig[progress().curGuanQiaNum - 1] as (typeof GuanQiaConfig)[number],
  getCurGuanKaTargetNum: () => manager.getCurGuanQiaConfig().targetNumber,
  /** The live list of the tray's places in each level. */
  getGuankaCaoweiObj: getter('guankaCaowei'),
  setGuankaCaowei: slotChanger(1),
  subGuankaCaowei: slotChanger(-1),
  getPaiQuCellData: getter('paiQu_cellData'),
  setGuidePaiQuCellData: setter('paiQu_cellData'),
  getFangZhiQuCellData: getter('fangZhiQu_cellData'),
  getMuBiaoQuCellData: getter('muBiaoQu_cellData'),
  getFreeJInshouzhiIndex: getter('freeJInshouzhi'),
  setFreeJInshouzhiIndex: setter('freeJInshouzhi'),
  getFreePaixu: getter('freePaixu'),
  setFreePaixu: setter('freePaixu'),
  saveGameProgressData: () => User.setSaveGameProgressData_nls(progress()),

  /** Deals the current level, and asks for no save. */
  initStartCellData: () => startLevel(progress(), progress().curGuanQiaNum),
});
