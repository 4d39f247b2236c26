import { EventMgr, kpd_Event } from '../../../core/events';
import { User } from '../../../core/save';
import { MainTaskIdEnum, TaskManager } from '../../../rules';
import { BATTLES } from '../../../rules/story/progress';
import type { BattleRow, Fighter } from './table';

/** The value of a bar that stands for all of a fighter's stamina. */
export const FULL_BAR = 0.5;

/** The fighters of one side, of whom the first that still stands is in front. */
export class Queue {
  index = 0;
  bar = FULL_BAR;

  constructor(readonly fighters: readonly Fighter[]) {}

  get front(): Fighter {
    return this.fighters[this.index] as Fighter;
  }

  /** A remainder of rounding takes a blow of its own; the battles' lengths count on that. */
  setBloodProgress(reduce: number): void {
    this.bar = Math.max(this.bar - (reduce / this.front.blood) * FULL_BAR, 0);
  }

  /** Whether anybody was left to step forward. */
  changePerson(): boolean {
    if (this.index + 1 >= this.fighters.length) return false;
    this.index++;
    this.bar = FULL_BAR;
    return true;
  }
}

export class Duel {
  /** The rival's side, and the player's. */
  readonly shang: Queue;
  readonly xia: Queue;

  constructor(row: BattleRow) {
    this.shang = new Queue(row.duiFangConfig);
    this.xia = new Queue(row.woFangConfig);
  }

  /** Both strike. Returns the side whose front fighter falls; of two, the rival's. */
  exchange(): Queue | undefined {
    const { shang, xia } = this;
    shang.setBloodProgress(xia.front.reduce);
    xia.setBloodProgress(shang.front.reduce);
    return [shang, xia].find(({ bar }) => bar === 0);
  }
}

export function finishBattleTask(): void {
  User.setIsBattlePaid(false);
  const task = TaskManager.currentTask()?.TaskId;
  if (task === undefined || !BATTLES.has(task)) return;
  const status = BATTLES.get(task);
  if (status !== undefined) User.setXiaoYanZhanChangStatus(status);
  TaskManager.finishCurMainTask(task);
  if (task === MainTaskIdEnum.TakeGarden) EventMgr.emitEvent_custom(kpd_Event.RefreshJuQingDuiHua);
}
