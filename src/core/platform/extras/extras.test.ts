/*
 * Runs the platform extras against fake hosts: `connectPlatform` installs an api object with just
 * the calls that a test needs, and the assertions look at what the extras return, store or pass
 * on. The adapters, switches, settings and save record are module-wide objects, so what one test
 * or table row sets stays for the next until it is set again.
 */
import { expect, it, vi } from 'vitest';
import type { Answers, Reply, Request } from '../../../hosts/platform-api';
import { EventMgr, kpd_Event } from '../../events';
import { User } from '../../save/user';
import { connectPlatform } from '../platform';
import { extraSettings, settings } from '../settings';
import { AppConfig } from './app-config';
import { AppPlatform } from './app-platform';
import AppSwitchConfig from './switches/app-switch-config';
import { SHIPPED_SWITCHES } from './switches/shipped';
import { TTAPI } from './tt-api';
import { WudianMgr, WXAPI } from './wx-api';

// With spacing 3 the counter goes 1, 2, 3, answers true at 3 and starts again from 0; with spacing
// 0 even the first call has 1 >= 0. The counter is shared by the rows, so a row with both switches
// on has to end on a true answer to leave 0 for the next one.
it.each([
  [true, 1, 3, [false, false, true, false, false, true]],
  [true, 1, 0, [true, true]],
  [true, 0, 0, [false]],
  [false, 1, 0, [false]],
])(
  'spaces the rapid-click banner: flag %s, switch %i, spacing %i',
  (flag, on, spacing, answers) => {
    WudianMgr.wudianFlag_custom = flag;
    AppSwitchConfig.loadLocalJson([
      { wxcfg: { kuangdianBanner: on, kuangdianLevelSpcacing: spacing } },
    ]);
    expect(answers.map(() => WXAPI.tryShowWXCrazyClick_custom())).toEqual(answers);
  },
);

// The clock is not pinned here, so the shipped table of hours must have a 1 for whatever hour the
// test runs in.
it('can read the switch file that it ships with', () => {
  AppSwitchConfig.loadLocalJson(SHIPPED_SWITCHES);
  expect(AppSwitchConfig.getAppSwitchData_custom()).toMatchObject({
    wudianTimeAvaliable_custom: true,
    wudianSceneList_custom: expect.arrayContaining([11007, 0]),
    ttcfg_custom: { powerRecoverTime: 600 },
  });
});

// Only the first row passes every check. The others fail on `msg`, on a body without the fields,
// on a status outside 200 to 299, and on an empty code, which returns before any request.
it.each([
  ['a code', 200, { msg: 'OK', openid: 'me' }, 'me'],
  ['a code', 200, { msg: 'no', openid: 'me' }, ''],
  ['a code', 200, '<html>', ''],
  ['a code', 500, { msg: 'OK', openid: 'me' }, ''],
  ['', 200, { msg: 'OK', openid: 'me' }, ''],
])('asks for the open id with "%s": %i %j', async (code, statusCode, data, id) => {
  const request = ({ success }: Answers<Reply> & Request) => success?.({ statusCode, data });
  connectPlatform({ kind: 'douyin', api: { request } });
  // A failed request leaves the stored id alone, so without a new user the "me" of the first row
  // would still be there for the rows that expect none.
  User.initiUser_custom();
  TTAPI.loginCode = code;
  await TTAPI.getOpenID();
  expect(User.getOtherplatformUserid()).toBe(id);
});

it('shares from the menu of WeChat with the title and the picture that it was given', () => {
  const api = { onShareAppMessage: vi.fn() };
  connectPlatform({ kind: 'wechat', api });
  const content = { title: '标题', imageUrl: 'https://files.example/a.png' };
  WXAPI.SetShareMenu_custom(content.title, content.imageUrl);
  // The platform is handed a function rather than the content, so the test calls what was
  // registered to see what a share would contain.
  expect(api.onShareAppMessage.mock.calls[0]?.[0]()).toEqual(content);
});

it('has placements on WeChat only', () => {
  // Sets a property instead of replacing `placements`, because the configuration took hold of that
  // object at import and reads `loop` from it later.
  extraSettings.placements.loop = 'loop';
  const ids = (['wechat', 'douyin'] as const).map((kind) => {
    connectPlatform({ kind, api: {} });
    // This field is a getter that asks for the current platform at each read, so the same
    // expression gives "loop" first and -1 after the switch to Douyin.
    return AppConfig.LoopAdLocationID_custom;
  });
  expect(ids).toEqual(['loop', -1]);
});

it.each(['qq', 'oppo', 'vivo'] as const)('preloads an ad on %s, and survives a failure', (kind) => {
  const load = vi.fn(() => Promise.reject(new Error('no ad')));
  const create = () => ({ load });
  connectPlatform({
    kind,
    api: kind === 'qq' ? { createAppBox: create } : { createNativeAd: create },
  });
  // Without an ad unit nothing may be loaded. The second call, with a unit set, gets a rejected
  // promise, which has to be handled inside: Vitest fails a run that has unhandled rejections.
  AppPlatform.initGame_custom();
  expect(load).not.toHaveBeenCalled();
  settings.preloadedAds[kind] = 'unit';
  AppPlatform.initGame_custom();
  expect(load).toHaveBeenCalledOnce();
});

// Every failure raises the event once without a payload, heard as undefined. Only the exact cancel
// message on WeChat raises it again with "mine"; the same message on QQ does not.
it.each([
  ['wechat', 'navigateToMiniProgram:fail cancel', [undefined, 'mine']],
  ['wechat', 'navigateToMiniProgram:fail', [undefined]],
  ['qq', 'navigateToMiniProgram:fail cancel', [undefined]],
] as const)('tells of a jump that fails on %s with "%s"', (kind, errMsg, payloads) => {
  const heard: unknown[] = [];
  const hear = (payload: unknown) => heard.push(payload);
  EventMgr.onEvent_custom(kpd_Event.kpd_ADKRQ_ClickQuit_custom, hear, {});
  connectPlatform({ kind, api: { navigateToMiniProgram: ({ fail }) => fail?.({ errMsg }) } });
  AppPlatform.navigateToMiniProgram_custom({ appid: 'other', url: '', title: '' }, 'mine');
  EventMgr.offEvent_custom(kpd_Event.kpd_ADKRQ_ClickQuit_custom, hear);
  expect(heard).toEqual(payloads);
});
