/*
 * Checks that a video's reward arriving while the pen still writes leaves the signed contract to
 * be booked and the new batch of five whole.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { AppPlatform } from '../../../core/platform/app-platform';
import { User } from '../../../core/save';
import { GameType, openCanvas, PrefabManage } from '../../../core/screens';
import { seedRandom, stage } from '../../../engine';
import { Common } from '../../../kit/level';

const player = new Player(new Headless());

afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
});

// The mocked video merely records its options, so the test can call onClose itself, one second
// into a signature of 2.5 seconds. Setting isEnterJituan beforehand keeps the guide from opening
// over the pile.
it('books the contract under the pen when a late video brings the next five', async () => {
  seedRandom(1);
  openCanvas();
  Common.isEnterJituan = true;
  User.setNixiHetongNumArray([{ heTongId: 8, isqianshu: false }]);
  const video = vi.spyOn(AppPlatform, 'playVideo_custom').mockReturnValue();
  PrefabManage.open(GameType.SignHeTong, {}, (tower) => tower.videoClick());
  await player.tap('纸张');
  await player.tap('签 署');
  await player.wait(1);
  video.mock.lastCall?.[0].onClose?.(true);
  await player.see('亏损：3.9', 3);
  expect(User.getMoney()).toBe(-396_000_000);
  await player.tap('知道了');
  await player.see('剩余5份');
});
