/*
 * Plays the first level without a display and checks moments at which two actions overlap: a video
 * ending during a pick, a pick during mixing, and taps on a line in flight. Each test starts from
 * a newly opened level with the same random seed, which keeps fixed tile numbers usable.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { AppPlatform } from '../../../core/platform/app-platform';
import { User } from '../../../core/save';
import { GameType, openCanvas, PrefabManage } from '../../../core/screens';
import { seedRandom, stage } from '../../../engine';
import { clearBoard, isFree, isInTray, look, pickTile } from './poem-tiles.steps';
import { LINES } from './rules/poems';

const player = new Player(new Headless());
const inTray = async () => (await look(player)).filter(isInTray).length;
const pickFree = async () => pickTile(player, (await look(player)).find(isFree));

beforeEach(async () => {
  seedRandom(1);
  openCanvas();
  User.initiUser_custom();
  PrefabManage.open(GameType.FKSC_Level1);
  await player.see('成功过关储君宫');
});

afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
});

it('lets a prop whose video ends during a pick wait for its check', async () => {
  // This mock never ends the video by itself; the test calls onClose at the moment it needs.
  const video = vi.spyOn(AppPlatform, 'playVideo_custom').mockReturnValue();
  await pickFree();
  await player.tap('移出文字');
  await player.tap('btnAD');
  await player.tap('buyPropNode/closeBtn');

  // A bare tap, without the 0.35 seconds that pickTile waits, so the check due after 0.3 seconds
  // is still pending when the video ends.
  await player.tap('gameNode/tile[19]');
  video.mock.calls[0]?.[0].onClose?.(true);
  expect(await inTray()).toBe(2);
  await player.wait(1);
  expect(await inTray()).toBe(0);
});

it('lets tiles be picked while they are being mixed', async () => {
  vi.spyOn(AppPlatform, 'playVideo_custom').mockImplementation(({ onClose }) => onClose?.(true));
  await player.tap('重新排列');
  await player.tap('btnAD');
  await pickFree();
  expect(await inTray()).toBe(1);
  await player.wait(1);
  expect((await look(player)).filter(isFree)).toHaveLength(10);
});

it('leaves a tap on a line that flies off to the tile beneath', async () => {
  const errors = vi.spyOn(console, 'error');
  // After the last line clearBoard doesn't wait, so the found line is still on the screen when the
  // loop starts.
  await clearBoard(player, LINES.slice(0, 1));
  for (let moment = 0; moment < 20; moment++) {
    await player.wait(0.05);
    const flying = (await look(player)).find(isInTray);
    if (flying) await player.drum(flying.node, 1, 0);
  }
  expect([await inTray(), errors.mock.calls]).toEqual([1, []]);
});
