import { afterAll, afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { DataServer, type Mood } from '../../../tests/stand-ins/data-server';
import { FakePlatform } from '../../../tests/stand-ins/fake-platform';
import { clock, MemoryStore } from '../../engine';
import { page } from '../../hosts/page';
import { CloudCopy } from '../../rules';
import { LogUtils } from '../base/log-utils';
import { GameMgr } from '../save/game-mgr';
import { User } from '../save/user';
import { askForCloudCopy, CommonDefine } from './common-define';
import { connectPlatform } from './platform';
import { settings } from './settings';

const ID = 'player of a code';
/** Of day 7. */
const COPY = 'day:7;money:1234;firstStepIndex:3;isFinishTask567:false;';
const server = new DataServer();
let fake: FakePlatform;
let consoles: { mock: { calls: unknown[][] } }[];

beforeAll(async () => {
  settings.dataServer = await server.open();
  LogUtils.verbose = true;
});
afterAll(() => server.close());

beforeEach(() => {
  consoles = (['log', 'info', 'warn', 'error'] as const).map((name) =>
    vi.spyOn(console, name).mockReturnValue(),
  );
  fake = new FakePlatform();
  connectPlatform({ kind: 'douyin', api: Object.assign(fake, { request: page.request }) });
  GameMgr.getInstance_custom().loadGameData(new MemoryStore(), 'data');
  Object.assign(server, { mood: 'well', asked: [], copies: new Map() });
  CommonDefine.tryIndex = 0;
});
afterEach(() => {
  // With these, anybody who reads the console could open the player's cloud copy.
  expect(consoles.flatMap(({ mock }) => mock.calls).join()).not.toContain('a code');
  vi.restoreAllMocks();
});

function upload(text: string): Promise<unknown> {
  return answer((done) => CommonDefine.setServerData(text, () => done('taken'), done));
}

function download(): Promise<unknown> {
  return answer((done) => CommonDefine.getServerData(done, done));
}

/** What a callback hears of a request, the result or the failure. */
async function answer(request: (done: (what: unknown) => void) => void): Promise<unknown> {
  const { length } = server.asked;
  const heard = new Promise(request);
  if (server.mood === 'silent') {
    await vi.waitFor(() => expect(server.asked.length).toBeGreaterThan(length));
    clock.step(15);
  }
  return heard;
}

/** A start of the game, until the server has answered so many requests. */
async function start(requests: number): Promise<boolean> {
  const whenReplaced = vi.fn();
  server.asked.length = 0;
  askForCloudCopy((text) => CloudCopy.receive(text) && whenReplaced());
  await vi.waitFor(() => expect(server.asked).toHaveLength(requests), 30_000);
  await new Promise((done) => setTimeout(done, 20));
  return whenReplaced.mock.calls.length > 0;
}

it('brings a player back on a new device, and keeps his copy up to date', async () => {
  server.copies.set(ID, COPY);
  expect(await start(2)).toBe(true);
  expect([User.getUserId(), User.getDay(), User.getMoney()]).toEqual([ID, 7, 1234]);
  expect(await upload('day:8;')).toBe('taken');
  expect(await download()).toBe('day:8;');
  expect(await start(0)).toBe(false);
});

it('lets a player begin who has no copy', async () => {
  expect(await start(2)).toBe(false);
  expect(User.getFirstIn()).toBe(false);
  expect(await download()).toBeNull();
  expect(await upload('day:1;')).toBe('taken');
});

it.each<[Mood, string, string?]>([
  ['error', '网络请求异常'],
  ['no JSON', '网络请求异常'],
  ['silent', '网络超时'],
  // Only the answer to a download says anything about a copy.
  ['unknown flag', '网络请求异常', 'taken'],
])('never replaces a copy that it could not read: %s', async (mood, why, whenUploading = why) => {
  server.copies.set(ID, COPY);
  User.setUserId(ID);
  server.mood = mood;
  await start(1);
  expect(await download()).toBe(why);
  server.mood = 'well';
  expect(await upload('day:1;')).toBe('网络请求异常');
  expect(server.copies.get(ID)).toBe(COPY);

  // The next start asks again.
  expect(await start(1)).toBe(true);
  server.mood = mood;
  expect(await upload('day:8;')).toBe(whenUploading);
});

it('lets a reset stand that was made while the copy could not be read', async () => {
  server.copies.set(ID, COPY);
  User.setUserId(ID);
  server.mood = 'error';
  await start(1);
  User.restartGame();
  server.mood = 'well';
  expect([await start(1), User.getDay()]).toEqual([false, 1]);
  expect(await upload('day:1;')).toBe('taken');
});

it('logs in before it asks about a player whom it does not know, four times at most', async () => {
  fake.failing.push('login', 'login', 'login', 'login', 'login');
  const hear = vi.fn();
  for (let i = 0; i < 5; i++) CommonDefine.setServerData('day:1;', hear, hear);
  expect(fake.asked).toHaveLength(4);
  CommonDefine.tryIndex = 0;
  fake.failing.length = 0;
  CommonDefine.getServerData(hear, hear);
  await vi.waitFor(() => expect(User.getUserId()).toBe(ID));
  expect(server.asked).toEqual(['/api/getopenid']);
  expect(hear).not.toHaveBeenCalled();
});
