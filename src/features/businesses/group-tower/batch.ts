import { Common5 } from '../../../core/common5';
import { User } from '../../../core/save';
import { UserManager } from '../../../rules';
import { type Contract, nixijituanhetongConfigs } from './contracts';

const maxHetong = 5;

const unhandled = () => User.getNixiHetongNumArray().filter(({ isqianshu }) => !isqianshu);

/** The five contracts on the desk. A new day empties the saved batch. */
export const Batch = {
  /** Draws the day's batch, unless there is one. */
  open(): void {
    const saved = User.getNixiHetongNumArray();
    const isSound = saved.every(({ heTongId }) => nixijituanhetongConfigs[heTongId]);
    if (saved.length === 0 || !isSound) Batch.getrandConfig('daily');
  },

  /** Replaces the batch by five different contracts. */
  getrandConfig(kind: keyof Contract['weights']): void {
    const chances = nixijituanhetongConfigs.map(({ weights }) => weights[kind]);
    const batch = Array.from({ length: maxHetong }, () => {
      const heTongId = Common5.getProbabilityResultIndex(chances) as number;
      chances[heTongId] = 0;
      return { heTongId, isqianshu: false };
    });
    User.setNixiHetongNumArray(batch);
  },

  /** How many are neither signed nor passed over. */
  getChishu: (): number => unhandled().length,

  /** The one on top, while any is left. */
  current(): Contract | undefined {
    const [entry] = unhandled();
    return entry && nixijituanhetongConfigs[entry.heTongId];
  },

  /** Takes the current contract off the desk. */
  qianhetong(): void {
    const [entry] = unhandled();
    if (entry) entry.isqianshu = true;
    User.setNixiHetongNumArray(User.getNixiHetongNumArray());
  },

  /**
   * Books its gain or loss, and takes it off the desk, where a new batch may lie by now. The gold can
   * fall below 0.
   */
  sign(contract: Contract): void {
    if (Batch.current() === contract) Batch.qianhetong();
    UserManager.addMoney(contract.rewardNum);
  },
};
