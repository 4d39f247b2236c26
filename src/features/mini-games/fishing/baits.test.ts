import { expect, it } from 'vitest';
import { User } from '../../../core/save';
import { getYuerData, LIVER, stateOf, WORM } from './baits';
import { DiaoYuManage } from './extras/diao-yu-manage';

const worm = { id: 1, name: '蚯蚓', unlock: true, spTimes: 1, freeTimes: 0 };

it.each([
  ['no column', undefined, [true, false, false, false]],
  ['an empty list', [], [true, false, false, false]],
  ['something else than a list', 'x', [true, false, false, false]],
  ['only the worm', [null, worm], [true, true, false, false]],
])('a save with %s gets the baits that it lacks', (_, dataVal, unlocked) => {
  User.initiUser_custom();
  User.setDiaoyuData(dataVal ? [{ dataCol: 'yuer', dataVal }] : []);
  const states = getYuerData();
  expect(states.map(({ unlock }) => unlock)).toEqual(unlocked);
  expect(User.getDiaoyuData()).toEqual([{ dataCol: 'yuer', dataVal: states }]);
});

it('changes only the bait of that name or id', () => {
  User.initiUser_custom();
  User.setDiaoyuData([]);
  DiaoYuManage.setYuerUnlockByName('蚯蚓', true);
  DiaoYuManage.setYuerFreeTimesById(3, 5);
  DiaoYuManage.setYuerSpTimesByName('玉米', 2);
  expect(stateOf(WORM)).toEqual({ ...worm, spTimes: 0 });
  expect(stateOf(LIVER)).toMatchObject({ unlock: false, spTimes: 0, freeTimes: 5 });
  expect(DiaoYuManage.getYuerByName('玉米')).toBeNull();
});
