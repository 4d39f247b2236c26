import { afterEach, beforeEach, expect, it } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import { User } from '../../../core/save/user';
import { stage } from '../../../engine';
import { WIFE } from '../../../people/family';
import { BagManager, Recruits, TaskManager, ZhaoMuGameType } from '../../../rules';
import { recruitBadge } from '../../businesses';
import { DRAW_PLACES, type DrawPlace } from './places';
import { finishTaskBy, refillGoes, useGo } from './rules';

const PLACES: DrawPlace[] = Object.values(DRAW_PLACES);

beforeEach(() => User.restartGame());
afterEach(() => stage.clear());

it('ends only tasks that send the player to that place for that good', () => {
  for (const { key, finishes = [] } of PLACES) {
    for (const { good, task } of finishes) {
      expect(TaskManager.getTaskConfigById(task)).toMatchObject({
        GMGameType: key,
        GMGoodIdArray: [good],
      });
    }
  }
});

it('ends a task by the drawn lines alone, and only while it is current', () => {
  const { fishing } = DRAW_PLACES;
  TaskManager.startMainTask(542);
  BagManager.addBagList({ goodId: 1724, goodNum: 1 });
  finishTaskBy(fishing, [{ goodId: 1711 }, { goodId: 2712 }]);
  expect([TaskManager.isCurrentTask(542), User.getIsFinishTask567()]).toEqual([true, false]);

  TaskManager.startMainTask(567);
  finishTaskBy(fishing, [{ goodId: 1711 }, { goodId: 2712 }]);
  expect([TaskManager.currentTask(), User.getIsFinishTask567()]).toEqual([null, true]);
});

it('gives as many goes as a new day does, and no more until a refill', () => {
  for (const goes of PLACES.flatMap((place) => place.goes ?? [])) {
    const granted = Array.from({ length: 6 }, () => useGo(goes)).filter(Boolean);
    expect([granted.length, goes.left()]).toEqual([goes.full, 0]);
    refillGoes(goes);
    expect(useGo(goes)).toBe(true);
  }
});

it('shows the staff of a business until their time is up', async () => {
  const player = new Player(new Headless());
  const business = ZhaoMuGameType.SongHuaJiang;
  stage.root.addChild(recruitBadge(business, WIFE));
  await player.see('收益:160/秒');
  Recruits.hire(business, 0);
  await player.see('收益x2');
  expect(await player.isSeen('renSpine')).toBe(true);

  while (Recruits.of(business).zhaoMuTime > 0) Recruits.countDown();
  await player.see('收益 x N', 1.1);
  expect([await player.isSeen('renSpine'), await player.sees('收益:320/秒')]).toEqual([
    false,
    true,
  ]);
});
