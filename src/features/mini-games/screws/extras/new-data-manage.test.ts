/*
 * Checks that the number of target screws alone decides the part in work, its screen and its
 * holes, and that a new deal empties the tray. The manager is one shared object, so each case
 * starts from a restarted game.
 */
import { beforeEach, expect, it } from 'vitest';
import { User } from '../../../../core/save';
import { GameType } from '../../../../core/screens';
import { NewDataManage_nls as Screws } from './new-data-manage';

beforeEach(() => User.restartGame());

// The gear has 6 holes and the hinge 10. The sixth screw is therefore the gear's latest, while the
// hinge, now in work, has none filled.
it.each([
  [5, GameType.Game_dlsLinjian2_1, 0, 5, 5],
  [6, GameType.Game_dlsLinjian2_2, 1, 6, 0],
  [7, GameType.Game_dlsLinjian2_2, 1, 1, 1],
  [16, undefined, 2, 10, 0],
])('with %i target screws works on part %s', (count, prefabGameType, curIndex, latest, filled) => {
  Screws.getMuBiaoQuCellData().push(...Array(count).fill(4));
  expect(Screws.getCurGuanKaConfig()).toMatchObject({ prefabGameType, curIndex });
  expect([Screws.getCurMubiaoquIndex(), Screws.getCurMubiaoquIndex2()]).toEqual([latest, filled]);
});

it('deals a level anew, and leaves the tray the places that it was given', () => {
  Screws.setGuankaCaowei(2);
  Screws.subGuankaCaowei(1);
  Screws.moveCardAndHeChengLogic(0, 0);
  Screws.initStartCellData();
  expect(Screws.getFangZhiQuCellData()).toEqual([]);
  expect(Screws.getPaiQuCellData().flat()).toHaveLength(50);
  expect(Screws.getGuankaCaoweiObj()).toEqual([6, 5, 5, 5, 5, 6, 7, 7]);
});
