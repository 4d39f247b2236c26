/*
 * Tests the reporting client against a fake platform whose `request` records each question and
 * answers at once. The client begins each test logged out and on Douyin; tests for WeChat connect
 * again. `start` takes it through the login, after which reports reach `sent`.
 */
import { createDecipheriv } from 'node:crypto';
import { beforeEach, expect, it } from 'vitest';
import { FakePlatform } from '../../../../tests/stand-ins/fake-platform';
import { clock } from '../../../engine';
import type { Answers, Reply, Request } from '../../../hosts/platform-api';
import { device } from '../../base/device';
import { connectPlatform, reporting } from '../../platform/platform';
import { ZEVOR } from './zevor';

const KEY = '0123456789abcdef';
let fake: FakePlatform;
let sent: Request[];
/** Status codes of the next answers; then all goes well. */
let troubles: number[];

// The client and `reporting` outlive a test, so a login left over would let the next test report
// without starting.
beforeEach(() => {
  fake = new FakePlatform();
  sent = [];
  troubles = [];
  ZEVOR.loginInfo = null;
  delete reporting.service;
  const request = ({ success, ...question }: Answers<Reply> & Request) => {
    sent.push(question);
    // One body serves both platforms: on Douyin the client unwraps the inner `data`, on WeChat it
    // reads `Data` and `Data_bak1`.
    const data = { data: { userid: 'someone', authKey: KEY }, Data: 'someone', Data_bak1: '[3]' };
    success?.({ statusCode: troubles.shift() ?? 200, data });
  };
  const getLaunchOptionsSync = () => ({ scene: 1, query: { promotionid: 'an ad' } });
  connectPlatform({
    kind: 'douyin',
    api: Object.assign(fake, { request, getLaunchOptionsSync }),
  });
});

async function start(): Promise<void> {
  void ZEVOR.initSdk();
  await expect.poll(() => reporting.service).toBeDefined();
}

/** The text that the service reads, however long. */
function decrypt(text: string): string {
  // The padding is zeros, which Node's own unpadding would reject, so that is switched off and the
  // zeros are cut by hand.
  const cipher = createDecipheriv('aes-128-ecb', KEY, null).setAutoPadding(false);
  return (cipher.update(text, 'base64', 'utf8') + cipher.final('utf8')).replace(/\0+$/, '');
}

it('hears nothing before it is started', () => {
  device.report('inLevel', '开始');
  void ZEVOR.reportVideo(true);
  expect(sent).toEqual([]);
});

it('logs the player in and then hears, encrypted, what the game reports', async () => {
  await start();
  expect(JSON.parse(sent[0]?.data ?? '')).toMatchObject({
    gameid: 'tt_qmvlt',
    code: 'a code',
    adid: 'an ad',
    clickid: '',
  });
  for (const type of ['地摊-AD-吆喝', '1', '12', '123']) {
    device.report('inLevel', type);
    const report = JSON.parse(decrypt(sent.at(-1)?.data ?? ''));
    expect(report).toMatchObject({ action: type, userid: 'someone' });
    expect(JSON.parse(ZEVOR.decrypt(sent.at(-1)?.data ?? ''))).toEqual(report);
  }
});

it('asks again three times', async () => {
  troubles = [500, 500, 500];
  await start();
  // Three refusals and the success make four; the next four all fail, and no ninth request
  // follows.
  expect(sent).toHaveLength(4);
  troubles = [500, 500, 500, 500];
  void ZEVOR.reportVideo(true);
  await new Promise((done) => setTimeout(done, 5));
  expect(sent).toHaveLength(8);
});

// On Douyin a failed login request ends the start and leaves `loginInfo` null; on WeChat it is
// caught and the user id 1 stays. Without a login code no request is made at all.
it.each([
  ['douyin', 'refuses the login', 1],
  ['wechat', 'refuses the login', 1],
  ['douyin', 'is down', undefined],
  ['wechat', 'is down', 1],
] as const)('starts on %s, which %s, with the user id %s', async (kind, trouble, userid) => {
  connectPlatform({ kind, api: fake });
  if (trouble === 'is down') troubles = [500, 500, 500, 500];
  else fake.failing.push('login');
  await ZEVOR.initSdk();
  expect(ZEVOR.loginInfo?.userid).toBe(userid);
});

it('speaks to the service in plain text on WeChat', async () => {
  connectPlatform({ kind: 'wechat', api: fake });
  await start();
  expect([await ZEVOR.getUserId(), await ZEVOR.getLevel()]).toEqual(['someone', [3]]);
  // Sends nothing here, as videos are reported on Douyin only; hence three requests below.
  void ZEVOR.reportVideo(true);
  void ZEVOR.reportUserAction('开始');
  void ZEVOR.subscribe('news');
  expect(sent.map(({ url, data = '' }) => [url, JSON.parse(data)])).toMatchObject([
    ['/api/v9/wx/Game/Login', { gameid: 'wx_qmvlt', version: 'preview', adid: '' }],
    ['/api/vx/game/action', { action: '开始', userid: 'someone' }],
    ['/api/v9/wx/Game/subscribe', { openid: 'someone', templateid: 'news' }],
  ]);
});

it('waits two seconds for a login that does not come', async () => {
  let id: unknown;
  ZEVOR.getUserId().then((answer) => {
    id = answer;
  });
  // 40 looks, 50 ms apart, make the two seconds. The real timeout lets the waiting code set its
  // next timer before the clock moves again.
  for (let step = 0; step < 40; step++) {
    expect(id).toBeUndefined();
    clock.step(0.05);
    await new Promise((done) => setTimeout(done));
  }
  expect(id).toBeNull();
});
