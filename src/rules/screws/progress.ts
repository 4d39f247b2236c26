import { layer } from '../../core/base/layers';
import { EventMgr, kpd_Event } from '../../core/events';
import { askForSave, type ScrewProgress, User } from '../../core/save';
import { GameType, PrefabManage } from '../../core/screens';
import { Good } from '../good';
import { BagManager } from '../goods/bag-manager';
import { COLUMNS, GuanQiaConfig } from './levels';
import * as puzzle from './puzzle';

/** The designer's certificate, and the target number from which on the player has earned it. */
const CERTIFICATE = { goodId: Good.Certificate, goodNum: 1 };
const CERTIFIED_FROM = 5;

/** The counters of the two props: the god finger and the re-sort. */
export type ScrewProp = 'freeJInshouzhi' | 'freePaixu';

const isLevel = (level: number): boolean => GuanQiaConfig[level - 1] !== undefined;

const isPlayable = ({ curGuanQiaNum, paiQu_cellData, guankaCaowei }: ScrewProgress): boolean =>
  isLevel(curGuanQiaNum) &&
  paiQu_cellData.length === COLUMNS &&
  guankaCaowei.length === GuanQiaConfig.length;

/** The record in the save, which is begun when there is none that can be played. */
function progress(): ScrewProgress {
  const saved = User.getSaveGameProgressData_nls();
  if (saved && isPlayable(saved)) return saved;
  User.setSaveGameProgressData_nls(puzzle.newProgress());
  return User.getSaveGameProgressData_nls() as ScrewProgress;
}

function change<Result>(action: (progress: ScrewProgress) => Result): Result {
  askForSave();
  return action(progress());
}

/** The screw puzzle in the player's save. */
export const NewDataManage_nls = {
  getGameProgressData: progress,
  getCurGuanQiaConfig: () => puzzle.levelOf(progress()),
  getGuankaCaowei: () => puzzle.slotsOf(progress()),
  getIsFaZhiQuFull: () => puzzle.isLost(progress()),
  isWon: () => puzzle.isWon(progress()),
  isGuided: () => puzzle.isGuided(progress()),

  /** At the start of the game: settles a level that ended without its result being seen. */
  setStartCellData(): void {
    if (puzzle.isWon(progress())) NewDataManage_nls.nextLevelGetData();
    else if (puzzle.isLost(progress())) NewDataManage_nls.failGameRestart();
  },

  moveCardAndHeChengLogic(position: number, column: number): puzzle.MoveResult | undefined {
    const result = change((record) => puzzle.move(record, position, column));
    const level = { curGuanQiaNum: progress().curGuanQiaNum };
    if (result?.isFaZhiQuFull) EventMgr.emitEvent_custom(kpd_Event.LuosiFail, level);
    if (result?.isFinishCurGuanQia) EventMgr.emitEvent_custom(kpd_Event.LuosiScuucess, level);
    return result;
  },

  /** After the last level comes the first again. */
  nextLevelGetData(): void {
    const next = progress().curGuanQiaNum + 1;
    if (!isLevel(next)) NewDataManage_nls.setIsTongGuan(true);
    NewDataManage_nls.setCurGuanQiaNum(isLevel(next) ? next : 1);
    if (!NewDataManage_nls.grantCertificate()) return;
    // Taking it from the popup adds a second one. The popup lies above the home, which opens later.
    PrefabManage.open(GameType.GetAward, { parent: layer('popLayer'), mustCome: true }, (popup) =>
      popup.initView([CERTIFICATE]),
    );
  },

  /** Puts the certificate into the bag if it is earned and missing. Returns whether it did. */
  grantCertificate(): boolean {
    const isEarned = puzzle.levelOf(progress()).targetNumber >= CERTIFIED_FROM;
    if (!isEarned || BagManager.holds(CERTIFICATE.goodId)) return false;
    BagManager.addBagList(CERTIFICATE);
    return true;
  },

  /** Goes on after a loss; the re-sort prop does the same at any time. */
  failGameContinue: () => change(puzzle.resort),
  failGameRestart: () => NewDataManage_nls.setCurGuanQiaNum(progress().curGuanQiaNum),
  openVideoPlace: () => change((record) => puzzle.setVideoPlace(record, true)),

  /** Only the first use of each prop in the whole game is free. */
  isFree: (prop: ScrewProp): boolean => progress()[prop] === 0,
  setUses: (prop: ScrewProp, uses: number) =>
    change((record) => {
      record[prop] = uses;
    }),

  /** Deals that level. A number that is no level changes nothing. */
  setCurGuanQiaNum(level: number): void {
    if (isLevel(level)) change((record) => puzzle.startLevel(record, level));
  },

  /** The tray's places for each level. Only a level's own count, or one more, is taken. */
  setSlots: (slots: readonly number[]) =>
    change(({ guankaCaowei }) => {
      GuanQiaConfig.forEach(({ fangZhiQuNum }, index) => {
        const count = slots[index];
        if (count === fangZhiQuNum || count === fangZhiQuNum + 1) guankaCaowei[index] = count;
      });
    }),

  setIsTongGuan: (isTongGuan: boolean) =>
    change((record) => {
      record.isTongGuan = isTongGuan;
    }),
};
