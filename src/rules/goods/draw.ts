import { LogUtils } from '../../core/base/log-utils';
import { getProbabilityResultIndex, shuffle } from '../../core/common5/chance';
import { type BagEntry, User } from '../../core/save';
import type { DrawGameKey } from '../draw-game-key';
import { Good } from '../good';
import { MainTaskIdEnum } from '../story/task-ids';
import { isCurrentTask } from '../story/tasks';
import { BagManager } from './bag-manager';
import { getJuQingGoodConfig } from './catalogue';
import { POOLS } from './pools';
import { ProbabilityManager } from './probability-manager';
import type { GoodsRecord } from './record';

/** One line of a draw. It isn't in the bag yet: the reward popup puts it there. */
export interface DrawEntry extends BagEntry {
  /** The position in the place's list that came up. */
  goodIndex: number;
}

/**
 * Draws goods at a place. Plain draws of "ShouLie" and "TaoFen" name their tool. Now and then the
 * first line becomes a good that the story wants.
 */
export function getMangheGoodsListByType(
  key: Exclude<DrawGameKey, 'XiaoMaibu'>,
  count = 1,
  isVideo = false,
  tool = 'common',
): DrawEntry[] {
  const lines: DrawEntry[] = [];
  for (const { good, goodIndex } of pick(key, count, isVideo, tool)) {
    const goodId = key === 'Dustbin' && findBoard() ? Good.Board : good.goodId;
    const same = lines.find((line) => line.goodId === goodId && line.goodIndex === goodIndex);
    if (same) same.goodNum++;
    else lines.push({ goodId, goodNum: 1, goodIndex });
  }
  return changeList(key, lines, ProbabilityManager.getCanChangeList(key), isVideo);
}

/** Stocks the grocery's shelf. A forced line keeps all but the id of the row that it replaces. */
export function getXiaoMaibuConfigs(key: 'XiaoMaibu', count = 1, isVideo = false): GoodsRecord[] {
  const shelf = pick(key, count, isVideo, 'common').map(({ good }) => ({ ...good }));
  return shuffle(changeListXMB(key, shelf, ProbabilityManager.getCanChangeList(key)));
}

/** Counts the draw and picks positions by their weights; fewer when no more can be drawn. */
function pick(key: DrawGameKey, count: number, isVideo: boolean, tool: string) {
  const table = ProbabilityManager.getMangHeProbability(key, count, isVideo, tool);
  if (!table) LogUtils.error_custom(`"${key}" has no tool "${tool}"`);
  const list = POOLS[key].getCurGoodList();
  const weights = table?.slice(0, list.length) ?? [];
  const picked: { good: GoodsRecord; goodIndex: number }[] = [];
  while (picked.length < count) {
    const goodIndex = getProbabilityResultIndex(weights);
    if (goodIndex === undefined) break;
    picked.push({ good: list[goodIndex] as GoodsRecord, goodIndex });
    if (POOLS[key].record.isDistinct) weights[goodIndex] = 0;
  }
  return picked;
}

/** Puts the board for the window into the bag at once, if task RepairWindow still needs it. */
function findBoard(): boolean {
  if (!isCurrentTask(MainTaskIdEnum.RepairWindow) || BagManager.holds(Good.Board)) return false;
  BagManager.addBagList({ goodId: Good.Board, goodNum: 1 });
  return true;
}

const isMissing = (goodId: number): boolean => !BagManager.holds(goodId);

/** Forces the first good that the task still wants from this place, or else that the dealer wants. */
export function changeList<Line extends { goodId: number }>(
  key: DrawGameKey,
  lines: Line[],
  isForcing: boolean,
  isVideo: boolean,
): Line[] {
  if (!isForcing) return lines;
  const wanted = POOLS[key].taskGoods().find(isMissing) ?? orderedFrom(key).find(isMissing);
  if (wanted && (isVideo || getJuQingGoodConfig(wanted)?.isCanFreeOut)) force(lines, wanted);
  return lines;
}

/** In the grocery only the first good of a task is forced, but even without a video. */
export function changeListXMB<Line extends { goodId: number }>(
  key: DrawGameKey,
  lines: Line[],
  isForcing: boolean,
): Line[] {
  const [wanted] = POOLS[key].taskGoods();
  if (isForcing && wanted && isMissing(wanted)) force(lines, wanted);
  return lines;
}

/** The goods of the dealer's order, if they come from this place. */
function orderedFrom(key: DrawGameKey): number[] {
  const goods = User.getDaoyeGoodList().map(({ goodId }) => goodId);
  return goods.filter((goodId) => getJuQingGoodConfig(goodId)?.GMGameType === key);
}

function force(lines: { goodId: number }[], wanted: number): void {
  const [first] = lines;
  if (first && !lines.some(({ goodId }) => goodId === wanted)) first.goodId = wanted;
}
