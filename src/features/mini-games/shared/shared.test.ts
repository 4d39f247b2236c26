/*
 * Checks two parts of the mini-games against the save record: that the goes of a day run out and
 * come back in each place that has them, and that a business's badge follows the time of its hired
 * staff. The record is restarted before each test and the stage cleared after it, so neither test
 * sees what the other left.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import { User } from '../../../core/save';
import { stage } from '../../../engine';
import { Recruits, ZhaoMuGameType } from '../../../rules';
import { recruitBadge } from '../../businesses';
import { DRAW_PLACES, type DrawPlace } from './places';
import { refillGoes, useGo } from './rules';

/**
 * Widened to `DrawPlace`, because only some entries of the const table have `goes`, and reading it
 * from their union would not compile.
 */
const PLACES: DrawPlace[] = Object.values(DRAW_PLACES);

beforeEach(() => User.restartGame());
afterEach(() => stage.clear());

// Six tries empty any place with up to six goes: with four, `useGo` returns true four times and
// false twice. A larger `full` would leave some over and fail here.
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
  stage.root.addChild(recruitBadge(business));
  await player.see('收益:160/秒');
  Recruits.hire(business, 0);
  await player.see('收益x2');
  expect(await player.isSeen('renSpine')).toBe(true);

  // Runs the staff's time down by hand, without waiting for the clock.
  while (Recruits.of(business).zhaoMuTime > 0) Recruits.countDown();
  await player.see('收益 x N', 1.1);
  expect([await player.isSeen('renSpine'), await player.sees('收益:320/秒')]).toEqual([
    false,
    true,
  ]);
});
