// How far the story has come, as the save record tells it. The numbers are those of players' saves:
// an old one never changes its meaning, and a new stage needs a number that none has.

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
