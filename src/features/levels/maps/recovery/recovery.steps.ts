/*
 * Walks the whole winning route for the play-throughs, in an order that makes locked finds
 * available before they are tapped. Four finds come first, then five secrets, then the tea.
 */
import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';
import { find, tapArea } from '../shared/map.steps';

/**
 * Pairs each tap area with the close-up it opens; both names must match the scene's own SECRETS.
 */
const SECRETS = {
  nanShouJiTouchArea: 'shouJi1',
  nvShouJiTouchArea: 'shouJi2',
  diQiuYiTouchArea: 'diQiuYi',
  dianNaoTouchArea: 'dianNao',
  huiYuanKaTouchArea: 'huiYuanKa',
};

/** Ends with the tenth find. */
export async function cureHusband(player: Player): Promise<void> {
  await ready(player);
  await find(player, 'LvSeShiWu', '绿色食物');
  await player.see('10%');
  await player.drag('yehuSpine', 'shuiBeiTouchArea');
  await find(player, 'ShenBao', '肾宝');
  await tapArea(player, 'menTouchArea');
  await find(player, 'GeBiLaoWang', '隔壁老王');
  await tapArea(player, 'nvRenTouchArea');
  await player.see('膝跳反应');
  for (const [area, view] of Object.entries(SECRETS)) {
    await tapArea(player, area);
    // Leaves the close-up time to pop in before it is pressed.
    await player.wait(0.8);
    await player.tap(`livingRoom/${view}`);
    await player.wait(0.8);
  }
  await player.tap('chaDianNode/Cha');
}
