import { Common5 } from '../../../../core/common5';
import { AllMountingConfig, type Mountain, type PriceClass } from '../mountains';
import { KaiKuangDataManage as manager } from '../rules';

const { getKanTanMineralsNum } = manager;
let chosen: Mountain | undefined;

/** The mountains of the day, with the members that the game doesn't need. */
export const KaiKuangDataManage = Object.assign(manager, {
  getAllMountingConfig: () => AllMountingConfig,
  getMountingConfigById: (id: number): Mountain | undefined => AllMountingConfig[id],
  getMountingConfigByType: (type: PriceClass) =>
    AllMountingConfig.filter(({ priceType }) => priceType === type),
  getNumberFromArray: Common5.getNumberFromArray,

  getCurMountingConfig: () => chosen,
  setCurMountingConfig(mountain: Mountain): void {
    chosen = mountain;
  },

  /** The tons of a dig on the chosen mountain, if no other is given. */
  getKanTanMineralsNum: (mountain = chosen): number =>
    mountain ? getKanTanMineralsNum(mountain) : 0,
});
