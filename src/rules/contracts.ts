import { ENTERTYPE, ZaVuDurizo } from '../core/reports/za-vu-durizo';
import { User } from '../core/save';
import type { Contracts } from '../core/save/fields/businesses';
import { MainTaskIdEnum } from './story/task-ids';
import { finishIfCurrent } from './story/tasks';
import { wallet } from './wallet';

export type LeaseName = 'buyKDZ' | 'buyXSD' | 'buyCT' | 'buildCT' | 'buyLSJG';

interface Lease {
  /** In gold. */
  rent: number;
  flag: keyof Contracts;
  report: string;
  /** The main task that asks for it. */
  task?: MainTaskIdEnum;
  /** Its row in the town's table of incomes. */
  incomeSlot?: number;
}

/** The businesses that are bought with the maps' contract. */
// biome-ignore format: one row for each
export const LEASES: Record<LeaseName, Lease> = {
  buyKDZ: { rent: 1_000_000, flag: 'buyKuaiDiZhan', report: '买快递站', task: MainTaskIdEnum.LeaseExpressStation, incomeSlot: 0 },
  buyXSD: { rent: 2_000_000, flag: 'buyXiaShuiDao', report: '买下水道', task: MainTaskIdEnum.LeaseSewer, incomeSlot: 2 },
  buyCT: { rent: 400_000, flag: 'buyChiTang', report: '买池塘', task: MainTaskIdEnum.LeaseRiver, incomeSlot: 1 },
  buildCT: { rent: 400_000, flag: 'buildChiTang', report: '建池塘', incomeSlot: 1 },
  buyLSJG: { rent: 50_000_000, flag: 'buyJiuGuan', report: '买林氏酒馆', task: MainTaskIdEnum.LeaseTavern },
};

/** Pays the rent and makes the business the player's. Returns whether the gold was enough. */
export function signLease(name: LeaseName): boolean {
  const { rent, flag, report, task } = LEASES[name];
  if (!wallet.pay(rent)) return false;
  User.setUserHeTong({ ...User.getUserHeTong(), [flag]: true });
  ZaVuDurizo.EnterReport(ENTERTYPE.XUANGUAN, report);
  if (task) finishIfCurrent(task);
  return true;
}

export const isLeased = (name: LeaseName): boolean => User.getUserHeTong()[LEASES[name].flag];
