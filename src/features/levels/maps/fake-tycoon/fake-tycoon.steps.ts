/*
 * Holds the moves that the level's runs share, each building on the one before: scanning the
 * watch, uncovering the fakes, then finding the rest. The waits matter, since several targets take
 * a tap only after an animation has ended.
 */
import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';
import { findAll, tapArea } from '../shared/map.steps';
import { RECORD, TRAPS } from './record';

/** The items that are found by a tap on their page. */
export const PAGES = { haocheHeTong: '租车合同', jieKuanShouji: '借钱界面', daJinBiao: '假表界面' };

export async function scanWatch(player: Player): Promise<void> {
  await tapArea(player, 'shoujiNvArea');
  await player.wait(0.3);
  await player.drag('扫码界面', 'shoubiaoArea');
  // The beam runs for 0.4 + 0.4 = 0.8 seconds before the watch's page opens.
  await player.wait(1.2);
}

/** Brings all that is fake to light, and finds the three that have a page. */
export async function uncoverFakes(player: Player): Promise<void> {
  await ready(player);
  await player.swipe('黑桃A', 0, 200, 0.4);
  await player.drag('抹布', '金椅子');
  await player.drag('tieNode', '金项链');
  await player.drag('香水', 'xiangshuiArea');
  // Spraying takes 1 + 0.5 + 0.4 = 1.9 seconds.
  await player.wait(2);
  for (const area of ['yifuArea', 'haocheYaoshiArea', 'chemenArea']) await tapArea(player, area);
  // The contract can't be tapped until the door has swung for 0.5 seconds.
  await player.wait(1);
  await player.moment('uncovered');
  await tapArea(player, 'hetongArea');
  await tapArea(player, 'shoujiNanArea');
  await player.wait(0.3);
  await player.moment('pages');
  await player.tap(PAGES.haocheHeTong);
  await player.tap(PAGES.jieKuanShouji);
  await scanWatch(player);
  await player.moment('scanned');
  await player.tap(PAGES.daJinBiao);
}

export async function exposeTycoon(player: Player): Promise<void> {
  await uncoverFakes(player);
  await findAll(player, RECORD, ...TRAPS, ...Object.keys(PAGES));
}
