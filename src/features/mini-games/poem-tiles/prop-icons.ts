/*
 * Ties each kind of prop to the badge that stands for it.
 */
import art from './props.pictures';
import { DaoJuType } from './rules/props';

export const PROP_ICONS = {
  [DaoJuType.ChongXinPaiLie]: art.shuffle,
  [DaoJuType.FanHuiYiBu]: art.undo,
  [DaoJuType.YiChuRarEd]: art.move,
  [DaoJuType.ZiJuTiShi]: art.hint,
  [DaoJuType.HuoYanJinJing]: art.eye,
};
