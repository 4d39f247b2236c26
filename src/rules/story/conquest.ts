import { User } from '../../core/save/user';

/** The values of `xiaoYanZhanChangStatus`, each named after what was taken last. */
export enum Taken {
  Nothing,
  Wall,
  Stage,
  Garden,
  QueensPalace,
  PrincesPalace,
  RoyalPalace,
}

export const isTaken = (place: Taken) => User.getXiaoYanZhanChangStatus() >= place;
