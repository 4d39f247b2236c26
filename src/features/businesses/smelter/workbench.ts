import { User } from '../../../core/save';
import { BagManager, Good, JADES, MainTaskIdEnum, TaskManager } from '../../../rules';

export type Mode = 'gold' | 'forging' | 'closed';

/** The workbench forges the map for its task, and smelts gold once the story asks for yuanbao. */
export function currentMode(): Mode {
  const { Id = MainTaskIdEnum.MainTask_None } = User.getCurUnLockMainTaskInfo();
  if (Id === MainTaskIdEnum.ForgeMap) return BagManager.holds(Good.ForgedMap) ? 'gold' : 'forging';
  return Id === MainTaskIdEnum.MainTask_None || Id >= MainTaskIdEnum.SmeltYuanbao
    ? 'gold'
    : 'closed';
}

export const holdsJades = (): boolean => JADES.every(BagManager.holds);

/** Called as the map goes into the bag, so that a player who leaves earlier keeps his jades. */
export function payForMap(): void {
  for (const jade of JADES) BagManager.subBagList(jade);
  TaskManager.finishCurMainTask(MainTaskIdEnum.ForgeMap);
}
