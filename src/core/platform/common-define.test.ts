/*
 * Runs the client of the data server and the rules for the cloud copy against a local test server,
 * with real requests. The tests show when a copy replaces the player and when an upload may
 * replace the copy. Modules are loaded once here, so `beforeEach` has to reset what they share:
 * platform, save record, server and login counter. `start` imitates the start of the game, while
 * `upload` and `download` turn callbacks into promises.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { DataServer, type Mood } from '../../../tests/stand-ins/data-server';
import { FakePlatform } from '../../../tests/stand-ins/fake-platform';
import { clock, MemoryStore } from '../../engine';
import { page } from '../../hosts/page';
import type { PlatformApi } from '../../hosts/platform-api';
import { CloudCopy } from '../../rules';
import { MainTaskIdEnum } from '../../rules/story/task-ids';
import { LogUtils } from '../base/log-utils';
import { GameMgr } from '../save/game-mgr';
import { GuideStage } from '../save/stages';
import { User } from '../save/user';
import { gameData } from '../save/user-game-data';
import { askForCloudCopy, CommonDefine } from './common-define';
import { connectPlatform } from './platform';
import { settings } from './settings';

/**
 * Has to equal the id that the server gives for the fake's login code, since copies are stored
 * under it before the player logs in.
 */
const ID = 'player of a code';
/** Of day 7. */
const COPY = 'day:7;money:1234;firstStepIndex:3;isFinishTask567:false;';
const server = new DataServer();
let fake: FakePlatform;
/** Requests to the server, and those whose answer the game has heard. */
let [sent, heard] = [0, 0];
const request: PlatformApi['request'] = ({ success, ...question }) => {
  sent++;
  page.request?.({
    ...question,
    // Counted after the game's own callback has run. An answer with an error status comes this way
    // too; a failed request is not counted.
    success(reply) {
      success?.(reply);
      heard++;
    },
  });
};
let consoles: { mock: { calls: unknown[][] } }[];

beforeAll(async () => {
  settings.dataServer = await server.open();
  // Lets the log lines reach the console, or the check in `afterEach` would have little to search.
  LogUtils.verbose = true;
});
afterAll(() => server.close());

beforeEach(() => {
  consoles = (['log', 'info', 'warn', 'error'] as const).map((name) =>
    vi.spyOn(console, name).mockReturnValue(),
  );
  fake = new FakePlatform();
  connectPlatform({ kind: 'douyin', api: Object.assign(fake, { request }) });
  // An empty store makes a new player, without a user id.
  GameMgr.getInstance_custom().loadGameData(new MemoryStore(), 'data');
  Object.assign(server, { mood: 'well', asked: [], copies: new Map() });
  CommonDefine.tryIndex = 0;
});
afterEach(() => {
  // With these, anybody who reads the console could open the player's cloud copy.
  expect(consoles.flatMap(({ mock }) => mock.calls).join()).not.toContain('a code');
  vi.restoreAllMocks();
});

function upload(): Promise<unknown> {
  return answer((done) =>
    CloudCopy.upload(
      () => done('taken'),
      () => done('refused'),
    ),
  );
}

/**
 * Result and failure share one callback, so this gives the text of the copy, null, or the reason
 * of the failure.
 */
function download(): Promise<unknown> {
  return answer((done) => CommonDefine.getServerData(done, done));
}

/** What a callback hears of a request, the result or the failure. */
async function answer(request: (done: (what: unknown) => void) => void): Promise<unknown> {
  const { length } = server.asked;
  const heard = new Promise(request);
  if (server.mood === 'silent') {
    // The clock moves only once the server has the question. The 15 s equal TIMEOUT_SECONDS and
    // end the wait for an answer.
    await expect.poll(() => server.asked.length).toBeGreaterThan(length);
    clock.step(15);
  }
  return heard;
}

/**
 * A start of the game, until the server has answered so many requests. Returns whether its copy has
 * replaced the player.
 */
async function start(requests: number): Promise<boolean> {
  const whenReplaced = vi.fn();
  [sent, heard] = [0, 0];
  askForCloudCopy((text) => {
    const replace = CloudCopy.receive(text);
    replace?.();
    if (replace) whenReplaced();
  });
  // With 0 this passes at once, unless a request has already gone out.
  await expect.poll(() => sent).toBe(requests);
  if (server.mood !== 'silent') await expect.poll(() => heard).toBe(requests);
  return whenReplaced.mock.calls.length > 0;
}

// The two requests are the login and the download. The last start sends none, because the first
// answer has been weighed.
it('brings a player back on a new device, and keeps his copy up to date', async () => {
  server.copies.set(ID, COPY);
  expect(await start(2)).toBe(true);
  expect([User.getUserId(), User.getDay(), User.getMoney()]).toEqual([ID, 7, 1234]);
  User.setDay(8);
  expect(await upload()).toBe('taken');
  expect(await download()).toContain('day:8;');
  expect(await start(0)).toBe(false);
});

it('lets a player begin who has no copy', async () => {
  expect(await start(2)).toBe(false);
  // The answer "no copy" also counts as weighed, so later starts do not ask again.
  expect(User.getFirstIn()).toBe(false);
  expect(await download()).toBeNull();
  expect(await upload()).toBe('taken');
});

it('never replaces a copy of another device that is further in the story', async () => {
  const reach = (Id: number) => User.setCurUnLockMainTaskInfo({ Id });
  // The copy stands at task 561. An upload from behind that is refused, however often it is tried;
  // one from 562 is taken.
  server.copies.set(ID, 'curUnLockMainTaskInfo:561?1?9?false;');
  Object.assign(gameData, { userId: ID, firstIn: false, firstStepIndex: GuideStage.DragonTally });
  reach(MainTaskIdEnum.MeetDealer);
  expect(await start(0)).toBe(false);
  expect([await upload(), await upload()]).toEqual(['refused', 'refused']);
  reach(MainTaskIdEnum.GiveTallies);
  expect(await upload()).toBe('taken');
  expect(server.copies.get(ID)).toContain('curUnLockMainTaskInfo:562');

  // Meanwhile he has played on there, while the game stayed open here.
  server.copies.set(ID, 'curUnLockMainTaskInfo:563?1?9?false;');
  // The copy is at 563 by now and the player at 562, so an upload has to look at the server's copy
  // each time, not just once per run.
  expect(await upload()).toBe('refused');

  // A reset is a choice, and stands over a restart.
  User.restartGame();
  // The user id survives the reset, so one request is enough, and the copy at 563 does not come
  // back.
  expect(await start(1)).toBe(false);
  expect([await upload(), await upload()]).toEqual(['taken', 'taken']);
  expect([server.copies.get(ID)?.slice(0, 8), await start(0)]).toEqual(['money:0;', false]);
});

// Only silence counts as a time-out. An error status, an unparsable answer and an unknown flag
// share the other message.
it.each<[Mood, string]>([
  ['error', '网络请求异常'],
  ['no JSON', '网络请求异常'],
  ['silent', '网络超时'],
  ['unknown flag', '网络请求异常'],
])('never replaces a copy that it could not read: %s', async (mood, why) => {
  server.copies.set(ID, COPY);
  User.setUserId(ID);
  server.mood = mood;
  await start(1);
  expect([await download(), await upload()]).toEqual([why, 'refused']);
  expect(server.copies.get(ID)).toBe(COPY);

  // The next start asks again.
  server.mood = 'well';
  // The failed download left the first answer outstanding, so this start asks again and gets the
  // copy.
  expect(await start(1)).toBe(true);
});

it('logs in before it asks about a player whom it does not know, four times at most', async () => {
  fake.failing.push('login', 'login', 'login', 'login', 'login');
  const hear = vi.fn();
  // Without a user id each call logs in instead. The fifth exceeds MAX_RELOGINS, hence four
  // logins.
  for (let i = 0; i < 5; i++) CommonDefine.setServerData('day:1;', hear, hear);
  expect(fake.asked).toHaveLength(4);
  CommonDefine.tryIndex = 0;
  fake.failing.length = 0;
  CommonDefine.getServerData(hear, hear);
  await expect.poll(() => User.getUserId()).toBe(ID);
  // The login succeeds, but the question that caused it is not sent afterwards, and its callbacks
  // stay silent.
  expect(server.asked).toEqual(['/api/getopenid']);
  expect(hear).not.toHaveBeenCalled();
});
