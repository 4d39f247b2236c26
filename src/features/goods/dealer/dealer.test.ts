import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { idsOf } from '../../../../tests/goods';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { layer } from '../../../core/base/layers';
import { AppPlatform } from '../../../core/platform/app-platform';
import { User } from '../../../core/save';
import { GameType, openCanvas, PrefabManage } from '../../../core/screens';
import { bundles, type Node, Sprite, stage } from '../../../engine';
import { BagManager, Dealer, InterfaceManager } from '../../../rules';
import { dealerButton } from './dealer-button';

const player = new Player(new Headless());

beforeEach(async () => {
  openCanvas();
  bundles.load('CommonRes', () => {});
  await player.loaded();
  User.restartGame();
});

afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
});

async function openFirstOrder(isTask = false) {
  InterfaceManager.setDaoyeList('长白山脉');
  PrefabManage.open(GameType.GDaoYeShouGou, {}, (script) => Object.assign(script, { isTask }));
  await player.see('卧龙');
}

it('has a button that shows once she is known, and opens only an order', async () => {
  const early = layer('prefabLayer')?.addChild(dealerButton());
  await player.wait(0.1);
  expect(early?.active).toBe(false);
  early?.destroy();

  User.setCanInterGameList(GameType.GDaoYeShouGou);
  layer('prefabLayer')?.addChild(dealerButton());
  await player.tap('daoyeBtn');
  await player.see('美女商人暂时外出/请耐心等待');
  InterfaceManager.setDaoyeList('长白山脉');
  await player.tap('daoyeBtn');
  await player.see('卧龙');
});

it('covers what is no longer drawn before the picture of the cart has come', async () => {
  await openFirstOrder();
  const screen = layer('prefabLayer')?.child('DaoYeShouGou') as Node;
  const ground = screen.children.find((node) => !node.get(Sprite)?.picture?.atlas.onDemand);
  expect(ground).toMatchObject({ width: screen.width, height: screen.height });
});

it('raises the price even if the player has left during the video', async () => {
  const video = vi.spyOn(AppPlatform, 'playVideo_custom').mockReturnValue();
  await openFirstOrder();
  await player.tap('加价出售');
  await player.tap('exitBtn');
  video.mock.lastCall?.[0].onClose?.(true);
  expect(Dealer.order().buyPercent).toBe(90);
});

it('looks into the bag at the press; an order for a task has no prices and no pay', async () => {
  await openFirstOrder(true);
  expect(await player.sees('加价出售')).toBe(false);
  for (const goodId of idsOf('卧龙', '凤雏')) BagManager.addBagList({ goodId, goodNum: 1 });
  await player.tap('交 货');
  expect([BagManager.getBagList(), Dealer.order().rows, User.getMoney()]).toEqual([[], [], 0]);
});
