// How far the story has come, as the save record tells it. The numbers are those of players' saves: an
// old one never changes its meaning. A new stage stands where the story has it, with a number that none has.

/** `roomGoodStatus`: what has become of the family's home. */
export enum HomeStage {
  Dirty = 0,
  Clean = 1,
  Mended = 2,
  CoatGiven = 3,
  InLabour = 4,
  WithBaby = 5,
  BabyGone = 6,
  /** She wears her new coat. The boy comes back later, and cries for her in the second home. */
  NewClothes = 7,
  SonSwapped = 8,
  SonBack = 9,
}

/** `newRoomStatus`: how the wife is, in the second home. */
export enum WifeStage {
  Away = 0,
  Ill = 1,
  Well = 2,
}

/** `guWanShiChangIndex`: what is due at the gate of the antique market. */
export enum GateStage {
  Quiet = 0,
  Jade = 1,
  ForgedMap = 2,
  Identity = 3,
  /** An earlier version of the game ended here. */
  OldEnd = 4,
  Open = 5,
}

/** `firstStepIndex`: what the new player's guide waits for. */
export enum GuideStage {
  FirstScene = 0,
  Cleaning = 1,
  Rubbish = 2,
  Coat = 3,
  Chicken = 4,
  FirstOrder = 5,
  Jade = 6,
  SecondOrder = 7,
  WayDowntown = 8,
  DragonTally = 9,
  Battlefield = 10,
  Done = 11,
}

/** `xiaoYanZhanChangStatus`: what was taken last from the usurper. */
export enum Taken {
  Nothing = 0,
  Wall = 1,
  SingersPalace = 2,
  Garden = 3,
  QueensPalace = 4,
  PrincesPalace = 5,
  RoyalPalace = 6,
}

/** The stages of one enum in the order of the story. Their numbers may have another. */
const inOrder = (stages: object): number[] =>
  Object.values(stages).filter((stage) => typeof stage === 'number');

/** Whether the story, which is at `now`, has come as far as `stage`. */
export function isReached<Stage extends number>(
  stages: Record<string, Stage | string>,
  stage: NoInfer<Stage>,
  now: NoInfer<Stage>,
): boolean {
  const order = inOrder(stages);
  return order.indexOf(now) >= order.indexOf(stage);
}

export function stageAfter(stages: object, stage: number): number {
  const order = inOrder(stages);
  return order[order.indexOf(stage) + 1] ?? stage;
}
