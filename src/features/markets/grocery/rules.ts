import { type DailyGood, User } from '../../../core/save';
import {
  BagManager,
  DISGUISE,
  describeGood,
  Good,
  InterfaceManager,
  MainTaskIdEnum,
  TaskManager,
  UserManager,
} from '../../../rules';

export const SLOTS = 9;

/** How many of each good of that task every shelf holds. The last good comes only by a draw. */
const COPIES: Record<number, number> = {
  [MainTaskIdEnum.BuyBirthTools]: 2,
  [MainTaskIdEnum.BuyDisguise]: 1,
};

/** Tasks that end when their good is bought, by that good. */
const FINISHES: Record<number, MainTaskIdEnum> = {
  [Good.Fireworks]: MainTaskIdEnum.BuyFireworks,
  [Good.NewClothes]: MainTaskIdEnum.BuyNewClothes,
};

/** The drawn shelf with the goods of that task in their places. */
export function withTaskGoods(drawn: readonly DailyGood[], task = 0): DailyGood[] {
  const saveNum = COPIES[task];
  const goods = TaskManager.getTaskConfigById(task)?.taskCaiGouDan;
  if (!saveNum || !goods) return [...drawn];
  // The second slot keeps what was drawn.
  const [first, ...others] = goods.slice(0, -1);
  const places = [first, undefined, ...others];
  const free = drawn.filter(({ goodId }) => goodId !== goods.slice(-1)[0]);
  return drawn.map((slot) => {
    const goodId = places[free.indexOf(slot)];
    return goodId ? { goodId, saveNum } : slot;
  });
}

/** Draws a new shelf, and keeps it. */
export function stockShelf(isVideo: boolean): DailyGood[] {
  const drawn = InterfaceManager.getXiaoMaibuConfigs('XiaoMaibu', SLOTS, isVideo).map(
    ({ goodId }) => ({ goodId, saveNum: describeGood(goodId).saveNum ?? 1 }),
  );
  User.setKuaiDiList(withTaskGoods(drawn, TaskManager.currentTask()?.TaskId));
  return User.getKuaiDiList();
}

/** The shelf as the player left it. The save empties it on a new day; then it is drawn anew. */
export function todaysShelf(): DailyGood[] {
  const kept = User.getKuaiDiList();
  return kept.length > 0 ? kept : stockShelf(false);
}

/** Whether the player has been sent for something that the shelf doesn't have today. */
export function lacksTaskGood(): boolean {
  const task = TaskManager.currentTask();
  if (task?.GMGameType !== 'XiaoMaibu') return false;
  const offered = todaysShelf().map(({ goodId }) => goodId);
  return !!task.taskCaiGouDan?.some((id) => !offered.includes(id) && !BagManager.holds(id));
}

/** A count that can be bought: at least one, at most the stock. */
export const withinStock = (count: number, stock: number): number =>
  Math.max(Math.min(count, stock), 1);

/** Buys from a slot, and returns whether stock and gold sufficed. */
export function buy(index: number, count: number): boolean {
  const shelf = User.getKuaiDiList();
  const slot = shelf[index];
  if (!slot || slot.saveNum < count) return false;
  const { goodId } = slot;
  if (!UserManager.pay(describeGood(goodId).priceNum * count)) return false;
  slot.saveNum -= count;
  User.setKuaiDiList(shelf);
  BagManager.addBagList({ goodId, goodNum: count });
  advanceTask(goodId);
  return true;
}

function advanceTask(bought: number): void {
  const task = FINISHES[bought];
  if (task) TaskManager.finishIfCurrent(task);
  if (TaskManager.isCurrentTask(MainTaskIdEnum.BuyDisguise) && DISGUISE.every(BagManager.holds)) {
    TaskManager.startMainTask(MainTaskIdEnum.DisguiseHero);
  }
}
