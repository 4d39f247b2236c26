import { GuideStage, User } from '../../core/save';
import { Good } from '../good';
import { MainTaskIdEnum } from '../story/task-ids';
import { isCurrentTask } from '../story/tasks';
import { BagManager } from './bag-manager';

// The rules of the bag's screen.

/** The pieces of the jade that is a treasure map: 飞天, 龙形 and 凤形. */
const JADE_PIECES = [Good.ApsaraPendant, Good.DragonPendant, Good.PhoenixPendant] as const;

const isAtHandInStep = (): boolean =>
  User.getFirstStepIndex() === GuideStage.Chicken && isCurrentTask(MainTaskIdEnum.HuntChicken);

export const Bag = {
  /** Call when the screen opens: the player has had the first piece of jade all along. */
  open(): void {
    const [goodId] = JADE_PIECES;
    if (!BagManager.holds(goodId)) BagManager.addBagList({ goodId, goodNum: 1 });
  },

  /** Which of the three pieces of jade the player holds. With all three it shows whole. */
  jadePieces: (): boolean[] => JADE_PIECES.map(BagManager.holds),

  /** Whether the new-player guide points at the good to hand in. */
  isGuiding: (): boolean => isAtHandInStep() && BagManager.holds(Good.Chicken),

  /** Takes one out for a task, and returns whether there was one. The caller finishes the task. */
  handIn(goodId: number): boolean {
    if (!BagManager.holds(goodId)) return false;
    if (isAtHandInStep()) User.setFirstStepIndex(GuideStage.FirstOrder);
    BagManager.subBagList(goodId);
    return true;
  },
};
