/*
 * Plays the race screen without a display to check a video that finishes late. The mocked video
 * never ends by itself, so the test can crash first and then report the video as watched.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { AppPlatform } from '../../../core/platform/app-platform';
import { User } from '../../../core/save';
import { GameType, openCanvas, PrefabManage } from '../../../core/screens';
import { seedRandom, stage } from '../../../engine';
import { sendCars } from './car-race.steps';

afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
});

it('keeps the result, and the offer, when a run ends before the video that clears the road', async () => {
  const player = new Player(new Headless());
  const video = vi.spyOn(AppPlatform, 'playVideo_custom').mockImplementation(() => {});
  seedRandom(1);
  openCanvas();
  User.initiUser_custom();
  PrefabManage.open(GameType.SaiChe);
  await player.tap('接到188个红包');
  await player.tap('龙让路\n就一次');
  await sendCars(player);
  expect(video).toHaveBeenCalledOnce();
  // The run is over by now, so clearing the road must be refused and the button must remain for
  // the next run.
  video.mock.calls[0]?.[0].onClose?.(true);
  await player.tap('重新开始');
  expect(await player.isSeen('btn_ad')).toBe(true);
});
