import { expect, type Player, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { findAll, readHints, tapArea } from '../shared/map.steps';
import { RECORD, TRAPS } from './record';

const START = { level: '1304' };

async function uncoverAll(player: Player): Promise<void> {
  await ready(player);
  await player.drag('放大镜2', 'jingyaArea');
  expect(await player.isSeen('DaJingYaPicture')).toBe(false);
  await tapArea(player, 'nvrenArea');
  // At his knees.
  await player.tap({ node: 'chezhu2', x: 0, y: -80 });
  await player.see('衣服');
  for (const spot of ['jingyaArea', 'moneyArea']) {
    await player.wait(0.3);
    await player.drag('放大镜2', spot);
  }
}

playThrough('the tooth shows only once she films; the sum cures him', START, async (player) => {
  await uncoverAll(player);
  await findAll(player, RECORD, 'YiFu', ...TRAPS);
  await player.see('100000');
  await player.wait(1.5);
  await won(player, 4);
});

playThrough('the hairstyle in place of the watch loses', START, async (player) => {
  await uncoverAll(player);
  await findAll(player, RECORD, 'YiFu', 'TouKui', 'JingShoubiao');
  await player.see('99950');
  await lost(player, 7);
});

playThrough('its hints', START, (player) => readHints(player, '头盔和发型', 'DaJingYa'));
