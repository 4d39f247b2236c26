/*
 * Plays the signing of the express station's lease in a headless game. The setup opens the
 * contract and presses the sign button, so both tests begin with the stamp already on its way.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { launchOf } from '../../../../tests/player/beginning';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';

// What happens while the stamp moves is a matter of tenths of a second, so it needs virtual time.

let game: Awaited<ReturnType<typeof Headless.open>>;
let player: Player;

beforeEach(async () => {
  const { stored, options } = launchOf(
    { task: 'LeaseExpressStation', scene: 'CityPrefab' },
    Date.now(),
  );
  game = await Headless.open(stored, options);
  player = new Player(game);
  await player.tap('kuaidi');
  await player.wait(0.5);
  await player.tap('blueBtn');
});

afterEach(async () => {
  await game.close();
  // Checked after each test, so an error inside the game fails a test whose own expectations were
  // met.
  expect(game.errors).toEqual([]);
});

it('shows the seal when the stamp lands, the bubble after a second, and then closes', async () => {
  const inSight = async () => [await player.isSeen('章'), await player.isSeen('收益_快递')];
  expect(await inSight()).toEqual([false, false]);
  await player.wait(0.7);
  expect(await inSight()).toEqual([true, false]);
  // Now 1.1 seconds after signing; the last check comes at 1.8, when the contract has closed
  // itself.
  await player.wait(0.4);
  expect(await inSight()).toEqual([true, true]);
  await player.wait(0.7);
  expect(await player.exists('DHeTong')).toBe(false);
});

it('keeps the purchase when it is closed during the stamp', async () => {
  expect(await player.isSeen('章')).toBe(false);
  await player.tap('关闭按钮');
  expect(await player.exists('DHeTong')).toBe(false);
  await player.wait(2);
  expect([await player.isSeen('顾氏快递'), await player.isSeen('收益_快递')]).toEqual([true, true]);
  // The lease must be in the save although the stamp was cut short. Fields not listed here are not
  // compared.
  expect(await player.save()).toMatchObject({
    money: 0,
    userHeTong: { buyKuaiDiZhan: true },
    curJuQingUnLockIndex: 'WX_12',
  });
});
