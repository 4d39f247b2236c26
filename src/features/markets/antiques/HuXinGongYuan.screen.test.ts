/*
 * Checks that the antique market keeps money and goods right when something fails to load or play.
 * The tests tap through the real screens without a display, then compare the saved money and the
 * sold mark. Before a test the save is reset to one piece on offer and exactly its price in gold.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { pretendVideos } from '../../../core/platform/pretend-videos';
import { User } from '../../../core/save';
import { GameType, openCanvas, PrefabManage, provideScreen } from '../../../core/screens';
import { bundles, stage } from '../../../engine';
import { buyPiece } from './antiques.steps';

/**
 * Must be the price of that piece in the table, as the setup waits for 80万, which is 800,000.
 */
const [HEAD, PRICE] = [5, 800_000];
const player = new Player(new Headless());

const accounts = () => ({ gold: User.getMoney(), isBuy: User.getTodayAntiqueIdList()[0]?.isBuy });

beforeEach(async () => {
  openCanvas();
  User.restartGame();
  User.setMoney(PRICE);
  User.setTodayAntiqueIdList([{ goodId: HEAD, isBuy: false }]);
  bundles.remove('huxingongyuan');
  PrefabManage.open(GameType.HuXinGongYuan);
  await player.see('80万');
});

afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
});

it('leaves a piece on sale and unpaid when the appraisal does not load', async () => {
  // The failed load is expected, so its error is kept out of the output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  provideScreen(GameType.HuXinJianDing, () => Promise.reject(new Error('offline')));
  await player.tap('slot0');
  await player.tap('去鉴定');
  await player.see('加载失败');
  expect(accounts()).toEqual({ gold: PRICE, isBuy: false });

  // Puts the real screen back; restoring the mocks would not undo provideScreen.
  provideScreen(GameType.HuXinJianDing, () => import('./HuXinJianDing.screen'));
  await buyPiece(player, 0);
  expect(accounts()).toEqual({ gold: 0, isBuy: true });
});

it('offers more appraisals again after a video that failed', async () => {
  // With no appraisals left, the screen offers the video in place of the appraisal button.
  User.setAppraisalIndex(0);
  await buyPiece(player, 0);
  pretendVideos('failed');
  await player.tap('获取次数');
  await player.wait(1);
  expect(User.getAppraisalIndex()).toBe(0);
  pretendVideos('watched');
  await player.tap('获取次数');
  await player.see('鉴定 5/5');
});
