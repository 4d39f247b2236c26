import { GuideStage, isReached, stageAfter, Taken } from '../../core/save/stages';
import { User } from '../../core/save/user';

/** Whether the story has taken that place back. */
export const isTaken = (place: Taken): boolean =>
  isReached(Taken, place, User.getXiaoYanZhanChangStatus());

/** Moves the new player's guide on by one, if it stands at that step. */
export function passGuideStep(step: GuideStage): void {
  if (User.getFirstStepIndex() === step) User.setFirstStepIndex(stageAfter(GuideStage, step));
}
