/*
 * Plays through the parcel station by tapping nodes and reading the texts on the screen. One run
 * opens blind boxes until the story moves on, one empties and refills the shelf, and one runs out
 * of blind boxes and gets more by video.
 */
import { expect, playThrough } from '../../../../tests/player';
import { Good } from '../../../rules/good';
import { goToPlace, inTown } from '../../places/shared/map/map.steps';
import { goodsHeld } from '../shared/draw-game.steps';
import { findChuManual, openBlindBox, wantedParcel } from './express.steps';

playThrough('楚氏心法 lies in a blind box', inTown('FindChuManual'), async (player) => {
  await findChuManual(player);
  expect(await goodsHeld(player)).toContain(Good.ChuManual);
  expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: 'XG_23' });
});

playThrough('customers come until the shelf is empty', inTown('FindChuManual'), async (player) => {
  await goToPlace(player, 'kuaidi');
  // Whichever parcel is wanted, this taps another: 92 when 91 is asked for, otherwise 91.
  await player.tap((await wantedParcel(player)) === 'kuaiDi91' ? 'kuaiDi92' : 'kuaiDi91');
  await player.see('取错了！');
  for (let served = 0; served < 12; served++) {
    await player.tap(await wantedParcel(player));
    await player.see('+10');
    await player.wait(0.6);
  }
  // Longer than the two-second pause between requests, so a thirteenth one would be open by now.
  await player.wait(4);
  expect([await player.sees('的快递'), await player.exists('顾客')]).toEqual([false, false]);
  await player.tap('补货');
  await player.tap(await wantedParcel(player));
  await player.see('+10');
});

playThrough(
  'a video brings four more blind boxes',
  inTown('AttackGardenAgain', { kuaiDiMangHeNum: 1 }),
  async (player) => {
    const bag = 'wuBianHaoKuaiDi/kuaiDiDia[2]';
    await goToPlace(player, 'kuaidi');
    // Uses up the one box that the save starts with, so the next tap meets the offer of a video.
    await openBlindBox(player);
    await player.tap(bag);
    await player.see('看一次广告免费获取4次数');
    await player.wait(0.3);
    await player.tap('获取次数x4');
    await player.until(async () => !(await player.exists('tankuang')));
    await player.tap(bag);
    await player.see('开启盲盒（4/4）');
    await player.tap('btn_close');
    await player.tap('zhaoMuNode');
    await player.until(() => player.exists('meiNvZhaoMu'));
  },
);
