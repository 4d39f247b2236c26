import { getRandomNum, shuffle } from '../../core/common5/chance';
import type { ScrewProgress } from '../../core/save';
import { COLUMNS, GUIDE_LAYOUT, GuanQiaConfig, type ScrewLevel } from './levels';

// The rules of the screw puzzle, on a progress record. Screws go from the columns into the tray,
// where three equal numbers merge into the next one; the level's target number leaves the tray.

/** So many equal screws merge. */
const RUN = 3;

export interface Merge {
  /** The three places of the tray, as they stood before this merge. */
  samePosTab: [number, number, number];
  heChengNumber: number;
}

/** What a screw does to the tray. */
export interface Settling {
  /** The tray afterwards, largest number first. */
  tray: number[];
  /** Where the screw was put, before any merge. */
  insertIndex: number;
  heChengPosTab: Merge[];
  /** A screw of the target number left the tray. */
  isHaveTargetHeCheng: boolean;
}

export interface MoveResult extends Settling {
  isFaZhiQuFull: boolean;
  isFinishCurGuanQia: boolean;
}

export const levelOf = (progress: ScrewProgress) =>
  GuanQiaConfig[progress.curGuanQiaNum - 1] as ScrewLevel;

/** The places that the tray has now. */
export const slotsOf = (progress: ScrewProgress): number =>
  progress.guankaCaowei[progress.curGuanQiaNum - 1] as number;

/** Opens or closes the one place that a video pays for. */
export function setVideoPlace(progress: ScrewProgress, isOpen: boolean): void {
  progress.guankaCaowei[progress.curGuanQiaNum - 1] = levelOf(progress).fangZhiQuNum + +isOpen;
}

export const isWon = (progress: ScrewProgress): boolean =>
  progress.muBiaoQu_cellData.length >= levelOf(progress).targetAccount;

/** The tray can hold more than its places: the video place closes under the screw that loses. */
export const isLost = (progress: ScrewProgress): boolean =>
  progress.fangZhiQu_cellData.length >= slotsOf(progress);

/** Level 1, with nothing in the tray or on the part. */
export const isGuided = (progress: ScrewProgress): boolean =>
  progress.curGuanQiaNum === 1 &&
  progress.fangZhiQu_cellData.length + progress.muBiaoQu_cellData.length === 0;

export function newProgress(): ScrewProgress {
  const progress = {
    muBiaoQu_cellData: [],
    fangZhiQu_cellData: [],
    paiQu_cellData: [],
    curGuanQiaNum: 1,
    freePaixu: 0,
    freeJInshouzhi: 0,
    guankaCaowei: GuanQiaConfig.map(({ fangZhiQuNum }) => fangZhiQuNum),
    isTongGuan: false,
  };
  startLevel(progress, 1);
  return progress;
}

export function startLevel(progress: ScrewProgress, level: number): void {
  progress.curGuanQiaNum = level;
  progress.fangZhiQu_cellData = [];
  progress.muBiaoQu_cellData = [];
  progress.paiQu_cellData =
    level === 1 ? GUIDE_LAYOUT.map((column) => [...column]) : deal(levelOf(progress));
}

/** The columns of a level, each with its front screw first. */
function deal({ paiQuDataTab, dataFenZuTab }: ScrewLevel): number[][] {
  const left = { ...paiQuDataTab };
  const total = Object.values(left).reduce((sum, count) => sum + count);
  const columns = Array.from({ length: COLUMNS }, (): number[] => []);
  for (let dealt = 0; dealt < total; ) {
    const number = drawNumber(dataFenZuTab);
    if (!left[number]) continue;
    left[number]--;
    columns[dealt++ % COLUMNS]?.push(number);
  }
  return columns;
}

function drawNumber(groups: ScrewLevel['dataFenZuTab']): number {
  let percent = getRandomNum(0, 100);
  const drawn = groups.find(([rate]) => {
    percent -= rate;
    return percent < 0;
  });
  const [, ...numbers] = drawn ?? groups[0] ?? [];
  return numbers[getRandomNum(0, numbers.length)] as number;
}

/** Puts a screw behind its equals, merges as long as three are equal, and lets a target screw go. */
export function settle(before: readonly number[], number: number, target: number): Settling {
  const tray = [...before];
  const insertIndex = tray.filter((other) => other >= number).length;
  tray.splice(insertIndex, 0, number);
  const heChengPosTab: Merge[] = [];
  for (let merging = number; ; merging++) {
    const first = tray.indexOf(merging);
    if (tray[first + RUN - 1] !== merging) break;
    tray.splice(first, RUN, merging + 1);
    heChengPosTab.push({ samePosTab: [first, first + 1, first + 2], heChengNumber: merging + 1 });
  }
  const isHaveTargetHeCheng = tray[0] === target;
  if (isHaveTargetHeCheng) tray.shift();
  return { tray, insertIndex, heChengPosTab, isHaveTargetHeCheng };
}

/** Takes a screw; position 0 is a column's front. A level that is over allows no move. */
export function move(
  progress: ScrewProgress,
  position: number,
  column: number,
): MoveResult | undefined {
  if (isWon(progress) || isLost(progress)) return undefined;
  const [number] = progress.paiQu_cellData[column]?.splice(position, 1) ?? [];
  if (number === undefined) return undefined;
  const { targetNumber, fangZhiQuNum } = levelOf(progress);
  const usesVideoPlace =
    progress.fangZhiQu_cellData.length >= fangZhiQuNum && number !== targetNumber;
  const settling = settle(progress.fangZhiQu_cellData, number, targetNumber);
  progress.fangZhiQu_cellData = settling.tray;
  if (settling.isHaveTargetHeCheng) progress.muBiaoQu_cellData.push(targetNumber);
  if (usesVideoPlace) setVideoPlace(progress, false);
  return { ...settling, isFaZhiQuFull: isLost(progress), isFinishCurGuanQia: isWon(progress) };
}

/** Empties the tray into the columns, one screw each, and shuffles every column. */
export function resort(progress: ScrewProgress): void {
  const tray = progress.fangZhiQu_cellData.splice(0);
  progress.paiQu_cellData = progress.paiQu_cellData.map((screws, column) =>
    shuffle([...screws, ...tray.slice(column, column + 1)]),
  );
  if (isGuided(progress)) startLevel(progress, 1);
}
