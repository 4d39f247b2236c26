import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Headless } from '../../../../../tests/player/headless';
import { Player } from '../../../../../tests/player/player';
import '../../../../app/bundles';
import { AppPlatform, type VideoRequest } from '../../../../core/platform/app-platform';
import { User } from '../../../../core/save';
import { GameType, openCanvas, PrefabManage } from '../../../../core/screens';
import { stage } from '../../../../engine';
import { answer } from './interview.steps';
import { LV10042Config as CONFIG } from './talk';

const player = new Player(new Headless());
const videos: VideoRequest[] = [];

beforeEach(() => {
  openCanvas();
  User.initiUser_custom({ money: 1_000_000 });
  vi.spyOn(AppPlatform, 'playVideo_custom').mockImplementation((video) => videos.push(video));
});

afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
});

// The video for the lost interview comes so late that the next one has ended, too.
it.each<[string, (1 | 2)[], string, string]>([
  ['she agrees', [1, 1, 1, 1, 1, 1, 1], CONFIG.succText.slice(0, 4), '追回资产'],
  ['she was hired', [1, 1, 1, 1, 1, 1, 1], '林家奸细', '追回资产'],
  ['the next one is lost', [2], '再来一次', '钞能力'],
])('keeps a video that comes as %s', async (_, answers, sight, button) => {
  videos.length = 0;
  PrefabManage.open(GameType.FuHuoQiLan);
  await player.loaded();
  await answer(player, 2);
  await player.see('钞能力', 10);
  await player.wait(0.5);
  await player.tap('钞能力');
  videos[0]?.onFailed?.();
  await player.tap('再来一次');
  await answer(player, ...answers);
  await player.see(sight, 12);
  videos[0]?.onClose?.(true);
  await player.see(button, 5);
  await player.wait(5);
  expect(await player.seenCalled('taskResult')).toHaveLength(1);
  await player.tap(button);
  expect(videos).toHaveLength(1);
  if (button === '钞能力') await player.see('林家奸细', 1);
  else expect(await player.exists('taskResult')).toBe(false);
  expect(User.getMoney()).toBe(1_000_000);
});
