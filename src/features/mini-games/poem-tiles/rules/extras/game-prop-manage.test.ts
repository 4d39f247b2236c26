/*
 * Checks the shared counter of prop uses through a refill and a new level.
 */
import { expect, it } from 'vitest';
import { DaoJuType } from '../props';
import { GamePropManage as Props } from './game-prop-manage';

it('counts the uses down, fills them up after a video, and begins each level anew', () => {
  const stocked = () =>
    [DaoJuType.ZiJuTiShi, DaoJuType.HuoYanJinJing].map(Props.getDaoJuLeftUseTimes);
  Props.useDaoJuLeftUseTimes(DaoJuType.ZiJuTiShi);
  Props.resetDaoJuUseTime(DaoJuType.HuoYanJinJing);
  // The hint starts with 1 and loses it; the eye starts with 0 and is filled to 2.
  expect(stocked()).toEqual([0, 2]);
  Props.initDaoJuJieSuoStatus();
  expect(stocked()).toEqual([1, 0]);
});
