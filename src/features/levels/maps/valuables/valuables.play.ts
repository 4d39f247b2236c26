/*
 * Plays the level from start to finish in its good and bad courses, through the steps shared in
 * ransack() and strikeWall(). The number of blows decides which antique is left in the wall, and
 * with it the sum that the player sees. Two shorter runs check moves that must have no effect, and
 * the last one reads the hints.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { find, findAll, readHints, tapArea } from '../shared/map.steps';
import { RECORD, TRAPS } from './record';
import { ransack, strikeWall } from './valuables.steps';

const START = { level: '1305' };

playThrough('two blows on the wall make it 888888', START, async (player) => {
  await ready(player);
  await tapArea(player, 'dayeArea');
  await player.see('快把值钱的东西拿出来！');
  await player.wait(0.5);
  await player.moment('the den');
  await ransack(player);
  await strikeWall(player, 2);
  await player.moment('ransacked');
  await findAll(player, RECORD, ...TRAPS);
  await player.see('888888');
  await player.wait(2);
  await player.moment('consent');
  await won(player, 2);
});

// Only the doll and the antique are left out, so the toy's 10 counts: 599788 + 10 = 599798, short
// of the target.
playThrough('a third blow buries the treasure', START, async (player) => {
  await ready(player);
  await ransack(player);
  await strikeWall(player, 3);
  await findAll(player, RECORD, 'NiWawa', 'GudongBaobei');
  await player.see('599798');
  await lost(player, 6);
});

// The second blow would bring out the antique if the wall still took it, so the tap on it must not
// show its caption.
playThrough('the wall takes no blow once the doll is out', START, async (player) => {
  await ready(player);
  await strikeWall(player, 1);
  await player.moment('the doll');
  await find(player, 'NiWawa', '泥娃娃');
  await strikeWall(player, 1);
  await player.tap('chaDianNode/GudongBaobei');
  await player.wait(1);
  expect(await player.sees('古董宝贝')).toBe(false);
});

// choutiArea is never tapped here, so the drawer is still shut when the model is let go over it.
playThrough('the shut drawer takes no model', START, async (player) => {
  await ready(player);
  await player.drag('房屋模型', 'feiChaDianNode/choutiArea');
  await player.wait(0.5);
  expect(await player.isSeen('房屋模型')).toBe(true);
  expect(await player.isSeen('房产证')).toBe(false);
});

playThrough('its hints', START, (player) => readHints(player, '墙要砸就砸两锤', 'GudongBaobei'));
