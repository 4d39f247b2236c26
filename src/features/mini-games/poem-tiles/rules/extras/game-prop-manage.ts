import { DaoJuConfig, type DaoJuType, startingUses } from '../props';

/** Counts the uses of the props for a board that doesn't do so itself, as both levels do. */
export const GamePropManage = {
  daoJuLeftUseTimes: startingUses(),

  /** At the start of a level. */
  initDaoJuJieSuoStatus(): void {
    GamePropManage.daoJuLeftUseTimes = startingUses();
  },

  /** After a video. */
  resetDaoJuUseTime(type: DaoJuType): void {
    GamePropManage.daoJuLeftUseTimes[type] = DaoJuConfig[type].maxUseNum;
  },

  useDaoJuLeftUseTimes(type: DaoJuType): void {
    GamePropManage.daoJuLeftUseTimes[type]--;
  },

  getDaoJuLeftUseTimes: (type: DaoJuType): number => GamePropManage.daoJuLeftUseTimes[type],
  getDaoJuConfigById: (typeId: DaoJuType) => ({ typeId, ...DaoJuConfig[typeId] }),
};
