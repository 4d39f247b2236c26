/*
 * Checks how the switch file becomes typed switches, and what is left of them when a download is
 * impossible or fails. Both tests use the one shared instance, and the first has to run before
 * anything is loaded, as it expects undefined at the start.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { setNow } from '../../../../engine';
import type { Reply } from '../../../../hosts/platform-api';
import { AppConfig } from '../../app-config';
import { connectPlatform } from '../../platform';
import switches from './app-switch-config';

afterEach(() => {
  vi.restoreAllMocks();
  setNow();
});

it('takes numbers as they come, and defaults for the rest', () => {
  expect(switches.getAppSwitchData_custom()).toBeUndefined();
  // Months count from 0, so this is a day in May; the local hour is 14, the one hour that
  // `wudianTime` below turns on.
  setNow(new Date(2024, 4, 6, 14, 30).getTime());
  switches.loadLocalJson([
    {
      version: '1.0.0',
      netWorkgame: '0',
      btnMoveTimer: 'soon',
      wudianTime: { 14: '1' },
      wudianSceneList: ['011007', 0],
      ttcfg: { powerRecoverTime: '600' },
      quickgamecfg: { crazyShowBanner: '5,20' },
    },
  ]);
  // "soon" is no number, so `btnMoveTimer` falls back to 1, while "011007" loses its leading zero
  // and "5,20" is split into two numbers.
  expect(switches.getAppSwitchData_custom()).toMatchObject({
    version_custom: '1.0.0',
    isNetWorkGame_custom: 0,
    btnMoveTimer_custom: 1,
    fakeBtn_custom: 0,
    wudianTimeAvaliable_custom: true,
    homePageExportIsOpen_custom: false,
    wudianSceneList_custom: [11007, 0],
    ttcfg_custom: { powerRecoverTime: 600, maxPower: 3 },
    quickgamecfg_custom: { crazyShowBanner: [5, 20], autoExport: 0 },
    adWxcfg_custom: { loopAd: { roolSpeed_custom: 3 } },
  });
});

it('keeps the switches that it has when the server has none', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  let reply: Reply = { statusCode: 200, data: '[{"banner":1}]' };
  const api = { request: ({ success }: { success?(reply: Reply): void }) => success?.(reply) };
  connectPlatform({ kind: 'douyin', api });
  // Resolves with the name of the callback that ran, so one value tells success from failure.
  const load = () =>
    new Promise((done) => {
      void switches.loadUrlConfig_custom(
        () => done('done'),
        () => done('error'),
      );
    });
  const banner = () => switches.getAppSwitchData_custom()?.banner_custom;

  // Empties the list, so the first load, which has no server address, fills in the defaults and
  // still reports "done". The 404 at the end reports "error" and keeps the 1 that the load before
  // it fetched.
  switches.loadLocalJson();
  expect([await load(), banner()]).toEqual(['done', 0]);
  AppConfig.ResServer_custom = 'https://files.example';
  expect([await load(), banner()]).toEqual(['done', 1]);
  reply = { statusCode: 404, data: '<html>' };
  expect([await load(), banner()]).toEqual(['error', 1]);
});
