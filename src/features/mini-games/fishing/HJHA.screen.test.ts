// The length of a cast, which a browser under load can't measure.
import { afterEach, beforeEach, expect, it } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { User } from '../../../core/save';
import { GameType, openCanvas, PrefabManage } from '../../../core/screens';
import { stage } from '../../../engine';
import { creditVideo, LIVER, stateOf } from './baits';

let player: Player;

beforeEach(() => {
  player = new Player(new Headless());
  openCanvas();
  User.initiUser_custom();
  User.setMoney(800);
  PrefabManage.open(GameType.HJHA);
});

afterEach(() => stage.clear());

it('shows the catch 7.3 seconds after the tap', async () => {
  await player.tap('开始钓鱼');
  await player.wait(7.1);
  expect(await player.sees('恭喜获得')).toBe(false);
  // Makes 7.5 seconds in all, so the two checks enclose the 7.3.
  await player.wait(0.4);
  expect(await player.sees('恭喜获得')).toBe(true);
});

it('gives neither catch nor bait back to a player who leaves during a cast', async () => {
  // Credits the bait without playing a video. The bar was drawn before this, but the tap below
  // reads the bait's state afresh.
  creditVideo(LIVER);
  await player.tap('yugouNode4');
  await player.tap('开始钓鱼');
  // Six seconds is short of the catch, and the three after leaving reach past it, so a cast that
  // ran on would show. The bait was spent when the cast began, which leaves 4 free casts.
  await player.wait(6);
  await player.tap('exitRoom');
  await player.wait(3);
  expect([await player.sees('恭喜获得'), stateOf(LIVER).freeTimes]).toEqual([false, 4]);
});
