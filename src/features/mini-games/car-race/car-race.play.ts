/*
 * Plays the race from the town map, as a player would: once to the smallest prize, and once
 * through crash, revival and restart. The steps helpers send the cars, and the tests read the
 * counter and the save to see what was kept.
 */
import { expect, type Player, playThrough } from '../../../../tests/player';
import { goToPlace, inTown } from '../../places/shared/map/map.steps';
import { sendCars, winRace } from './car-race.steps';

const IN_TOWN = inTown('MeetDealer', { money: 100 });
/**
 * Finds the text by its form, such as 0/188, and gives undefined if none is on screen.
 */
const counter = async (player: Player) =>
  (await player.texts()).find((text) => /^\d+\/\d+$/.test(text));

playThrough('eight packets bring 88 gold', IN_TOWN, async (player) => {
  await goToPlace(player, 'xinniankuaile');
  await player.see('x18.8万');
  await player.tap('接到8个红包');
  await player.see('0/8');
  // Beside the waiting car.
  await player.tap({ x: 120, y: 390 });
  expect(await player.exists('road/car')).toBe(true);
  await winRace(player);
  await player.see('x88');
  // The exit cannot be tapped while the award waits to be collected.
  await expect(player.tap('exitRoom')).rejects.toThrow();
  await player.tap('分 享');
  await player.tap('领取奖励');
  await player.see('接到88个红包');
  await player.tap('exitRoom');
  // 100 to begin with and 88 won make 188.
  expect([(await player.save()).money, await player.exists('saiChe')]).toEqual([188, false]);
});

playThrough(
  'after a crash a video keeps the count, and a restart does not',
  IN_TOWN,
  async (player) => {
    await goToPlace(player, 'xinniankuaile');
    await player.tap('接到188个红包');
    await player.tap('龙让路\n就一次');
    await player.until(async () => !(await player.isSeen('btn_ad')));
    // Repeats until a lost run has at least one packet. With 0, a revival would look the same as a
    // restart.
    while (!(await sendCars(player)) && (await counter(player)) === '0/188') {
      await player.tap('重新开始');
    }
    const reached = await counter(player);
    expect(reached).toMatch(/^[1-9]\d*\/188$/);
    await player.tap('复活继续');
    await player.until(async () => !(await player.exists('failBg')));
    expect(await counter(player)).toBe(reached);

    await sendCars(player);
    await player.tap('重新开始');
    expect([await counter(player), await player.isSeen('btn_ad')]).toEqual(['0/188', false]);
  },
);
