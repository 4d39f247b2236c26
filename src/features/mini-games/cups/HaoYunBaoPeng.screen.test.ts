/*
 * Plays the cup game on a headless player and checks which taps start a round, what a round costs
 * and pays, and how often it wins. Before each test the random seed, the save and the canvas are
 * set up anew, the gold is 1000 and the 1% ball lies on the table. Afterwards the stage is cleared
 * and the spies are restored.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { Common5 } from '../../../core/common5';
import { AppPlatform } from '../../../core/platform/app-platform';
import { User } from '../../../core/save';
import { GameType, openCanvas, PrefabManage } from '../../../core/screens';
import { seedRandom, stage } from '../../../engine';
import { pickACup, stake } from './cups.steps';
import { betOn, openOne, openTwo } from './rules';

const player = new Player(new Headless());

beforeEach(async () => {
  seedRandom(1);
  openCanvas();
  User.initiUser_custom();
  User.setMoney(1000);
  PrefabManage.open(GameType.HaoYunBaoPeng);
  // This bet is worth 10 gold, and the tests below that don't stake again rely on it.
  await stake(player, '1%');
});

afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
});

// The 10% ball replaces the 1% one, and until it lands there is no bet, so neither button takes
// gold or offers a video.
it('starts no round while the chosen ball is still flying', async () => {
  const video = vi.spyOn(AppPlatform, 'playVideo_custom');
  await player.tap('资产10%');
  await player.tap('btn_start');
  await player.tap('二连开');
  expect([User.getMoney(), video.mock.calls]).toEqual([1000, []]);
  // The flight takes 0.2 seconds. After it the bet is 100, and just one stake and one free round
  // are used.
  await player.wait(0.2);
  await player.tap('btn_start', 2);
  expect([User.getMoney(), User.getSanXianGuiDongFreeNum()]).toEqual([900, 4]);
});

// The bet stays at 10 gold: with 9 it is refused, and with exactly 10 it may take everything.
it('keeps the stake as it was chosen, also when the gold has gone meanwhile', async () => {
  User.setMoney(9);
  await player.tap('btn_start');
  await player.see('余额不足挣钱去吧');
  User.setMoney(10);
  await player.tap('btn_start');
  expect(User.getMoney()).toBe(0);
});

// The stake is 1234. A win gives 12345 - 1234 + 2468 = 13579, a loss leaves 11111, and the refund
// of 617 makes that 11728. The chance is 50, so 49 is the highest draw that wins.
it.each([
  [49, '确 定', 13579],
  [50, '确 定', 11111],
  [50, '返50%', 11728],
])('with a tenth of 12345, a draw of %i and "%s" leave %i', async (drawn, button, gold) => {
  // Only the draw up to 100 decides the result. Other draws, such as those of the shuffle, get
  // their lowest value.
  vi.spyOn(Common5, 'getRandomNum').mockImplementation((min, max) => (max === 100 ? drawn : min));
  vi.spyOn(AppPlatform, 'playVideo_custom').mockImplementation(({ onClose }) => onClose?.(true));
  User.setMoney(12345);
  await stake(player, '10%');
  await pickACup(player);
  await player.tap(button);
  expect(User.getMoney()).toBe(gold);
});

it('wins by the chances of the story so far, and shows the ball only for a win', () => {
  const bet = betOn(0, 6);
  for (const [open, chance] of [
    [() => openOne(bet, 2), 0.1],
    [() => openTwo(bet), 0.15],
  ] as const) {
    const rounds = Array.from({ length: 4000 }, open);
    const wins = rounds.filter(({ isWin }) => isWin);
    // With 4000 rounds the standard deviation is below 0.006, so 0.02 leaves more than three of
    // them as room.
    expect(Math.abs(wins.length / rounds.length - chance)).toBeLessThan(0.02);
    // A single loss has no ballUnder, and -1 stands in for it because no cup has that number.
    expect(rounds.filter(({ opened, ballUnder = -1 }) => opened.includes(ballUnder))).toEqual(wins);
  }
});
