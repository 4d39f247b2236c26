/*
 * Plays level 1302 through: the win under two versions, a loss by way of both traps, and steps
 * tried too early. The steps wreck the room first, since most defects can't be found before that,
 * and the prices seen along the way check the sums in RECORD.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { find, findAll, readHints, tapArea } from '../shared/map.steps';
import { RECORD, TRAPS } from './record';
import { pullCloth, strike, wreckFlat } from './shabby-flat.steps';

const START = { level: '1302' };
/** Version 4 holds back the tenth caption and the end test for three seconds. */
const CAPTION_WAITS = [
  { version: 2, isLate: false },
  { version: 4, isLate: true },
];

for (const { version, isLate } of CAPTION_WAITS) {
  playThrough(`version ${version}: ten defects`, { ...START, version }, async (player) => {
    await ready(player);
    await player.moment('the flat');
    await pullCloth(player);
    await wreckFlat(player);
    await player.moment('wrecked');
    // The rat is kept back so that the tenth find can be watched by itself. Found are 90 million
    // so far, and its 9 million bring the price to 1000000.
    await findAll(player, RECORD, 'laoShu', ...TRAPS);
    await player.wait(1.7);
    await player.moment('quarrel');
    await player.tap('chaDianNode/laoShu');
    await player.wait(2.8);
    await player.see('这是我的小宠物');
    await player.see('1000000');
    expect(await player.sees('老鼠')).toBe(!isLate);
    await player.moment('sold');
    await won(player, isLate ? 4 : 1);
  });
}

playThrough('the small crack and the vase spoil the price', START, async (player) => {
  await ready(player);
  // Must come before the blow on the wall, which locks the small crack. It takes 3 million off.
  await find(player, 'qiangBiLieFeng', '墙壁裂缝');
  await pullCloth(player);
  await wreckFlat(player);
  await strike(player, 'liefengArea');
  // The large crack is gone, so this tap only opens the safe.
  await tapArea(player, 'baoxianguiArea');
  await player.wait(1);
  await player.see('97000000');
  await find(player, 'chuiziChuiQiang2', '古董宝贝');
  await player.see('147000000');
  await player.wait(1);
  await player.see('+50000000');
  await player.moment('the vase');
  await findAll(player, RECORD, 'laoShu', 'chuiziChuiQiang1', ...TRAPS);
  // The eight defects found here come to 75 million, and 147 less 75 is 72.
  await player.see('72000000');
  await lost(player, 5);
});

playThrough('cloth, lock and curtain each guard the next step', START, async (player) => {
  await ready(player);
  // Too short a pull: the cloth's lower edge goes from 786 to 706, still over the area that ends
  // at 690, so it has to rise by more than 176 to come clear.
  await player.swipe('红布', 0, -80, 0.4);
  await player.wait(0.3);
  await player.tap('红布');
  for (const item of ['guiZi', 'guiZi', 'kongTiao']) await player.tap(`chaDianNode/${item}`);
  await player.wait(3);
  await player.tap('chaDianNode/kongTiao');
  await player.wait(1);
  // Still the opening price, so none of the taps on cabinet and air conditioner has counted.
  await player.see('100000000');
});

playThrough('its hints', START, (player) => readHints(player, '红布下面', 'poChuang'));
