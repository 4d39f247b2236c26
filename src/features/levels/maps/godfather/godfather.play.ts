/*
 * Plays the godfather level from its start and checks four outcomes: the full set brings the
 * counter to 0 and wins, a tapped portrait ends in a loss, a box already given away takes no
 * portrait, and the hints can be read.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { find, findAll, readHints } from '../shared/map.steps';
import { giveAllGifts, uncoverGifts } from './godfather.steps';
import { LEFT_OUT, RECORD } from './record';

const START = { level: '1206' };

playThrough('urn, tomb and rainbow make up the gift', START, async (player) => {
  await giveAllGifts(player);
  await player.see('0');
  await player.wait(5);
  await player.moment('adopted');
  await won(player, 4);
});

playThrough('a tapped portrait is given away, and the sum falls short', START, async (player) => {
  await ready(player);
  await player.tap('yiXiang');
  await player.see('855000');
  await uncoverGifts(player);
  await findAll(player, RECORD, 'LianMingGuHuiHe', ...LEFT_OUT);
  // 855,000 less the 380,000 of the nine other gifts leaves 475,000, since the 500,000 of
  // LianMingGuHuiHe is missing.
  await player.see('475000');
  await lost(player, 9);
});

playThrough('a box that is gone takes no portrait', START, async (player) => {
  await ready(player);
  await find(player, 'NanMuHe', '楠木盒');
  await player.drag('yiXiang', 'chaDianNode/NanMuHe');
  expect(await player.isSeen('yiXiang')).toBe(true);
  expect(await player.isSeen('guHuiHe')).toBe(false);
});

playThrough('its hints', START, (player) => readHints(player, '别单独送', 'MuDi'));
