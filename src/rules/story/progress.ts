import { GuideStage, isReached, stageAfter, Taken, User } from '../../core/save';
import { MainTaskIdEnum } from './task-ids';

/** The tasks that end with a battle, won or lost, in their order, and what they take. */
export const BATTLES = new Map<MainTaskIdEnum, Taken | undefined>([
  [MainTaskIdEnum.AttackWall, undefined],
  [MainTaskIdEnum.TakeWall, Taken.Wall],
  [MainTaskIdEnum.TakeSingersPalace, Taken.SingersPalace],
  [MainTaskIdEnum.AttackGarden, undefined],
  [MainTaskIdEnum.AttackGardenAgain, undefined],
  [MainTaskIdEnum.TakeGarden, Taken.Garden],
  [MainTaskIdEnum.AttackPrincesPalace, undefined],
  [MainTaskIdEnum.TakeRoyalPalace, Taken.RoyalPalace],
]);

/** Whether the story has taken that place back. */
export const isTaken = (place: Taken): boolean =>
  isReached(Taken, place, User.getXiaoYanZhanChangStatus());

/** Moves the new player's guide on by one, if it stands at that step. */
export function passGuideStep(step: GuideStage): void {
  if (User.getFirstStepIndex() === step) User.setFirstStepIndex(stageAfter(GuideStage, step));
}
