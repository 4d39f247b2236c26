/*
 * Plays level 1306 to a win, to a loss by the dog's bite, and through its hints. Both games begin
 * by using up the two barks the dog allows, so one more counted tap would bring the bite.
 */
import { expect, type Player, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { find, findAll, readHints, tapArea } from '../shared/map.steps';
import { RECORD } from './record';

const START = { level: '1306' };

/** Taps the dog twice, and a second time while it barks. */
async function tease(player: Player): Promise<void> {
  // Four taps count as two: the second of each pair falls inside the bark. The two-second wait
  // lets that bark end, or the next pair would be swallowed by it as well.
  for (let bark = 0; bark < 2; bark++) {
    await tapArea(player, 'gouArea');
    await tapArea(player, 'gouArea');
    await player.wait(2);
  }
}

playThrough('the two that cost more come last, and all 800 are spent', START, async (player) => {
  await ready(player);
  await tease(player);
  await player.drag('母鸡2', 'eggSpot');
  await findAll(player, RECORD, 'xinHaoGuo', 'gouPan');
  await player.tap('chaDianNode/xinHaoGuo');
  await player.tap('chaDianNode/gouPan');
  // Too late to bite him.
  await tapArea(player, 'gouArea');
  await player.wait(2.8);
  expect(await player.texts()).toContain('0');
  await player.wait(1.5);
  await won(player, 4);
});

playThrough('taps during a bark are not counted; the third bark bites', START, async (player) => {
  await ready(player);
  await tease(player);
  await find(player, 'muJi', '母鸡');
  await tapArea(player, 'gouArea');
  await player.wait(3);
  await lost(player, 5);
});

playThrough('its hints', START, (player) => readHints(player, '别惹狗', 'jiDan'));
