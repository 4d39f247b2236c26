import type { Player } from '../../../../tests/player';
import { goToPlace } from '../../places/shared/map/map.steps';
import { goUntilTaskEnds, takeAward } from '../shared/draw-game.steps';

/** Waits for a customer, and returns the node of the parcel that he asks for. */
export async function wantedParcel(player: Player): Promise<string> {
  await player.see('的快递');
  const [, row, column] = /老板，(\d+)-(\d)的快递/.exec((await player.texts()).join()) ?? [];
  return `kuaiDi${row}${column}`;
}

/** Opens a blind box, after a video if none is left, and fills the heap again. */
export async function openBlindBox(player: Player): Promise<void> {
  const box = 'wuBianHaoKuaiDi/kuaiDiXiang[2]';
  await player.tap(box);
  await player.wait(0.3);
  if (await player.sees('获取次数x4')) {
    await player.tap('btn_openAd');
    await player.until(async () => !(await player.exists('tankuang')));
    await player.tap(box);
  }
  await player.tap('btn_open');
  await takeAward(player);
  await player.wait(0.3);
  await player.tap('补货');
  await player.wait(0.3);
}

/** Opens blind boxes until the Chu manual is in one, the fifth at the latest. It ends on the town's map. */
export async function findChuManual(player: Player): Promise<void> {
  await goToPlace(player, 'kuaidi');
  await goUntilTaskEnds(player, 5, () => openBlindBox(player));
  await player.tap('exitRoom');
}
