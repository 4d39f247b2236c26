import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { GameType } from '../../../core/base/game-type';
import { AppPlatform } from '../../../core/platform/app-platform';
import { User } from '../../../core/save/user';
import { openCanvas } from '../../../core/screens/canvas';
import { PrefabManage } from '../../../core/screens/prefab-manage';
import { seedRandom, stage } from '../../../engine';
import { isFree, isInTray, look, pickTile } from './poem-tiles.steps';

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
  const video = vi.spyOn(AppPlatform, 'playVideo_custom').mockReturnValue();
  await pickFree();
  await player.tap('移出文字');
  await player.tap('btnAD');
  await player.tap('buyPropNode/closeBtn');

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
