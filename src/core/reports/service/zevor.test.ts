import { createDecipheriv } from 'node:crypto';
import { beforeEach, expect, it, vi } from 'vitest';
import { FakePlatform } from '../../../../tests/stand-ins/fake-platform';
import type { Answers, Reply, Request } from '../../../hosts/platform-api';
import { device } from '../../base/device';
import { connectPlatform, reporting } from '../../platform/platform';
import { ZEVOR } from './zevor';

const KEY = '0123456789abcdef';
let fake: FakePlatform;
let sent: Request[];
/** Status codes of the next answers; then all goes well. */
let troubles: number[];

beforeEach(() => {
  fake = new FakePlatform();
  sent = [];
  troubles = [];
  ZEVOR.loginInfo = null;
  delete reporting.service;
  const request = ({ success, ...question }: Answers<Reply> & Request) => {
    sent.push(question);
    const data = { data: { userid: 'someone', authKey: KEY }, Data: 'someone' };
    success?.({ statusCode: troubles.shift() ?? 200, data });
  };
  const getLaunchOptionsSync = () => ({ scene: 1, query: { promotionid: 'an ad' } });
  connectPlatform({
    kind: 'douyin',
    api: Object.assign(fake, { request, getLaunchOptionsSync }),
  });
});

async function start(): Promise<void> {
  ZEVOR.initSdk();
  await vi.waitFor(() => expect(reporting.service).toBeDefined());
}

/** The text that the service reads, however long. */
function decrypt(text: string): string {
  const cipher = createDecipheriv('aes-128-ecb', KEY, null).setAutoPadding(false);
  return (cipher.update(text, 'base64', 'utf8') + cipher.final('utf8')).replace(/\0+$/, '');
}

it('hears nothing before it is started', () => {
  device.report('inLevel', '开始');
  ZEVOR.reportVideo(true);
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
  }
});

it('asks again three times', async () => {
  troubles = [500, 500, 500];
  await start();
  expect(sent).toHaveLength(4);
  troubles = [500, 500, 500, 500];
  ZEVOR.reportVideo(true);
  await new Promise((done) => setTimeout(done, 5));
  expect(sent).toHaveLength(8);
});
