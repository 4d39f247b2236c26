/*
 * Tests the main scene from its opening on: the choice of the first screen, the clock and its
 * midnight rules, tasks, retries after failed loads, and the change to the server's copy of a
 * game. Time passes only by `game.play`, so the seconds given there decide what has happened.
 * Bundles, `User` and `Common5` are shared by all tests, which is why they are set up and cleaned
 * around each one.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Headless } from '../../tests/player/headless';
import { FakePlatform } from '../../tests/stand-ins/fake-platform';
import { canvas, layer } from '../core/base/layers';
import { Common5 } from '../core/common5';
import { EventMgr, kpd_Event } from '../core/events';
import { connectPlatform } from '../core/platform/platform';
import { GameMgr, GuideStage, User } from '../core/save';
import { GameType } from '../core/screens';
import { texts } from '../dev/inspect';
import { after, bundles, Component, Node, stage } from '../engine';
import type { Answers, LoginAnswer, Reply, Request } from '../hosts/platform-api';
import * as rules from '../rules';
import { MainTaskIdEnum } from '../rules/story/task-ids';
import './wiring';
import { firstScreen, MainScene, openMainScene, watchSideBar } from './main-scene';

/**
 * The same `rules` object is served as the `resources` bundle below, so a spy on one of its
 * managers also catches calls that come by way of the bundle.
 */
const { InterfaceManager, TaskManager } = rules;
const game = new Headless();
const saves = GameMgr.getInstance_custom();
const time = () => [User.getDay(), User.getTimeHour(), User.getTimeMin()];
/**
 * Undefined as long as there is no such layer, an empty list when nothing is open in it.
 */
const opened = () => layer('prefabLayer')?.children.map(({ name }) => name);

/** As for a player who is past the first scene. */
async function loadRules() {
  // The tables come asynchronously; the short play gives them time to arrive.
  Common5.loadAllJson();
  await game.play(0.1);
}

beforeEach(() => {
  stage.clear();
  User.initiUser_custom();
  User.setUserId('');
  // Stands in for real scenes with empty nodes that bear their path as name, so that `opened` can
  // tell them apart.
  const scenes = (...paths: string[]) => ({
    scenes: Object.fromEntries(paths.map((path) => [path, () => new Node(path)])),
  });
  // Removed first, so that each test begins without loaded rules.
  bundles.remove('resources');
  bundles.provide('resources', async () => ({ tables: rules }));
  bundles.provide('GameRes', async () => scenes('JuQingChat/prefab/taskInfoNode'));
  bundles.provide('LinJiaDaYuan', async () => scenes('prefab/LinJiaDaYuan'));
  bundles.provide('MainPrefab', async () => scenes('MyRoom/prefab/myRoom'));
});
// The platform and the spies would otherwise last into the next test.
afterEach(() => {
  connectPlatform({ kind: 'browser', api: {} });
  vi.restoreAllMocks();
});

// The first row shows that the first scene comes before `isChongFanHaoMen`: the flag is set, yet
// the new room is not chosen.
it.each([
  [{ firstStepIndex: GuideStage.FirstScene, isChongFanHaoMen: true }, GameType.LinJiaDaYuan],
  [{ firstStepIndex: GuideStage.Cleaning, isChongFanHaoMen: false }, GameType.MyRoom],
  [{ firstStepIndex: GuideStage.DragonTally, isChongFanHaoMen: true }, GameType.NewRoom],
])('begins for %o with the right screen', ({ firstStepIndex, isChongFanHaoMen }, screen) => {
  User.setFirstStepIndex(firstStepIndex);
  User.setIsChongFanHaoMen(isChongFanHaoMen);
  expect(firstScreen()).toBe(screen);
});

it('turns the clock by five minutes a second, and the day at midnight', async () => {
  User.setTime(7, 58);
  openMainScene();
  await game.play(1);
  // 7:58 and five minutes would make 8:03; the clock goes to full steps of five instead.
  expect(time()).toEqual([1, 8, 0]);

  User.setTime(23, 50);
  const days: number[] = [];
  EventMgr.onEvent_custom(kpd_Event.addDay, () => days.push(User.getDay()), {});
  openMainScene();
  await game.play(1);
  expect(time()).toEqual([1, 23, 55]);
  await game.play(1);
  expect(time()).toEqual([2, 0, 0]);
  // 288 seconds of five minutes are 1440 minutes, one whole day.
  await game.play(288);
  expect(time()).toEqual([3, 0, 0]);
  // The listener reads the day itself, so the new day must be set before the event goes out.
  expect(days).toEqual([2, 3]);
});

// Both the clock and `saveTime` stand still during the video. Afterwards five seconds make 25
// minutes, and `saveTime` goes from 3 to 0, not below.
it('holds everything while a video plays', async () => {
  Common5.saveTime = 3;
  openMainScene();
  Common5.isVideoAdStopTime = true;
  await game.play(5);
  expect([time(), Common5.saveTime]).toEqual([[1, 0, 0], 3]);
  Common5.isVideoAdStopTime = false;
  await game.play(5);
  expect([time(), Common5.saveTime]).toEqual([[1, 0, 25], 0]);
});

it('goes on with the other rules when one of them throws', async () => {
  const errors = vi.spyOn(console, 'error').mockReturnValue();
  User.setTime(23, 55);
  openMainScene();
  // The spy sits on the component that `openMainScene` has just made, so it must come after that
  // call.
  vi.spyOn(canvas()?.get(MainScene) as MainScene, 'endDay').mockThrow(new Error('A faulty rule'));
  await game.play(2);
  // One error is logged, and the clock still passes midnight and goes on to 0:05.
  expect([errors.mock.calls.length, time()]).toEqual([1, [2, 0, 5]]);
});

it('plays the first scene without the rules, and gives them their turns when they come', async () => {
  const atMidnight = vi.spyOn(rules.FangChanManager, 'refreshAllFangChansData');
  User.setTime(23, 45);
  openMainScene();
  await game.play(5);
  // 25 minutes from 23:45 lead to 0:10 of day 2, with midnight passed while the rules were absent.
  expect([bundles.get('resources'), time()]).toEqual([undefined, [2, 0, 10]]);
  await loadRules();
  // The missed midnight is made up for once the rules are there, and only once.
  expect(atMidnight).toHaveBeenCalledOnce();
  expect(Object.keys(User.getStocksData())).toHaveLength(40);
});

it('opens one task panel for a task that is done as it starts', async () => {
  await loadRules();
  // Set before the task begins, so that the task is done the moment it starts.
  User.setUserIQ(140);
  openMainScene();
  await game.play(0.1);
  TaskManager.startMainTask(MainTaskIdEnum.RaiseIQ);
  await game.play(0.1);
  expect(User.getCurUnLockMainTaskInfo().Id).toBe(MainTaskIdEnum.FindQinManual);
  expect(opened()).toEqual(['prefab/LinJiaDaYuan', 'JuQingChat/prefab/taskInfoNode']);
});

// No main scene is opened here, so finishing the task does not depend on one.
it('finishes a task when a level raises the IQ', async () => {
  User.setCurUnLockMainTaskInfo({ Id: MainTaskIdEnum.RaiseIQ });
  User.setUserIQAdd(90, 1);
  await game.play(0.1);
  expect(User.getCurUnLockMainTaskInfo().Id).toBe(MainTaskIdEnum.FindQinManual);
});

it('leaves nothing behind when it opens anew', async () => {
  await loadRules();
  const fake = new FakePlatform();
  connectPlatform({ kind: 'douyin', api: fake });
  const reported = vi.spyOn(InterfaceManager, 'saveData').mockReturnValue();
  watchSideBar();
  saves.onLoadToWorldScene_custom();
  await game.play(0.1);
  // Were an earlier scene still at work, the clock would go further than five minutes in the next
  // second, and hiding the game would report more than once.
  for (let i = 0; i < 3; i++) openMainScene();
  await game.play(1);
  expect(time()).toEqual([1, 0, 5]);
  expect(opened()).toEqual(['prefab/LinJiaDaYuan']);

  (canvas()?.get(MainScene) as MainScene).isNewDay = true;
  fake.hide();
  expect(reported).toHaveBeenCalledOnce();
  const entries = vi.fn();
  EventMgr.onEvent_custom(kpd_Event.CheckIsEnterFromCeBianLan, entries, {});
  fake.show();
  fake.show({ launch_from: 'homepage', location: 'sidebar_card' });
  // Of the two returns only the one with the side bar's launch options counts.
  expect(entries).toHaveBeenCalledOnce();
});

it('knows that the side bar started the game', async () => {
  const getLaunchOptionsSync = () => ({ launch_from: 'homepage', location: 'sidebar_card' });
  connectPlatform({ kind: 'douyin', api: { getLaunchOptionsSync } });
  saves.onLoadToWorldScene_custom();
  expect(Common5.isCeBianLanEnter).toBe(true);
  // `Common5` outlives the test, so the flag is taken back by hand.
  Common5.isCeBianLanEnter = false;
  await game.play(0.1);
});

// The first load fails and the second succeeds. After two seconds there is only the message; after
// four the screen is open, the callback has run once and the load layer is hidden.
it('asks for its first screen until it is there', async () => {
  const load = vi
    .fn()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({
      scenes: { 'prefab/LinJiaDaYuan': () => new Node('story') },
    });
  const errors = vi.spyOn(console, 'error').mockReturnValue();
  bundles.remove('LinJiaDaYuan');
  bundles.provide('LinJiaDaYuan', load);
  const whenOpen = vi.fn();
  openMainScene(whenOpen);
  await game.play(2);
  expect([texts(), opened(), whenOpen.mock.calls.length]).toEqual([
    ['加载失败，请稍后再试'],
    [],
    0,
  ]);
  await game.play(2);
  expect([opened(), whenOpen.mock.calls.length]).toEqual([['story'], 1]);
  expect([errors.mock.calls.length, layer('loadLayer')?.active]).toEqual([1, false]);
  // `beforeEach` removes only `resources`, so this test takes its own content out itself.
  bundles.remove('LinJiaDaYuan');
});

it("asks for the popup of the comeback's deadline until it is there", async () => {
  const popup = 'MyRoom/prefab/cfhmFailNode';
  const load = vi.fn().mockRejectedValueOnce(new Error('offline'));
  load.mockResolvedValue({ scenes: { [popup]: () => new Node('deadline') } });
  vi.spyOn(console, 'error').mockReturnValue();
  bundles.remove('MainPrefab');
  bundles.provide('MainPrefab', load);
  openMainScene();
  // No time is left for the comeback, which calls for the popup. Its first load fails, so it is
  // still missing after two seconds and must come by a later attempt.
  User.setChongFanHaoMenTimes(0);
  await game.play(2);
  expect(opened()).toEqual(['prefab/LinJiaDaYuan']);
  await game.play(20);
  expect(opened()).toEqual(['prefab/LinJiaDaYuan', 'deadline']);
  bundles.remove('MainPrefab');
});

// The game starts at 0:00, so each 288 seconds end exactly at a midnight: the first uploads
// nothing, the second once.
it('keeps the cloud copy up to date from the second midnight on', async () => {
  await loadRules();
  const upload = vi.spyOn(InterfaceManager, 'saveData').mockReturnValue();
  openMainScene();
  await game.play(288);
  expect(upload).not.toHaveBeenCalled();
  await game.play(288);
  expect(upload).toHaveBeenCalledOnce();
});

/** A platform whose data server holds a game of day 7. */
function connectServer(): void {
  // Found by the last part of the requested address. The game's record is text within JSON, which
  // `request` wraps in JSON once more.
  const answers: Record<string, object> = {
    getopenid: { msg: 'OK', openid: 'me' },
    getdata: {
      flag: 0,
      data: JSON.stringify({ GameData: 'day:7;firstStepIndex:3;isFinishTask567:false;' }),
    },
  };
  const request = ({ url, success }: Answers<Reply> & Request) => {
    const data = JSON.stringify(answers[url.split('/').at(-1) as string]);
    // Answers after 0.2 seconds of game time, so a test must play on before the copy can arrive.
    after(0.2, () => success?.({ statusCode: 200, data }));
  };
  const login = ({ success }: Answers<LoginAnswer>) => success?.({ code: 'a code' });
  connectPlatform({ kind: 'douyin', api: { login, request } });
}

// With the first load of the rules refused, the local game of day 1 stays in place. The copy is
// not lost meanwhile: day 7 appears once the rules have come.
it('holds on to the copy of the server until the rules can be loaded', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const load = vi.fn().mockRejectedValueOnce(new Error('offline'));
  bundles.provide('resources', load.mockResolvedValue({ tables: rules }));
  connectServer();
  openMainScene();
  await game.play(2);
  expect([User.getDay(), User.getFirstIn()]).toEqual([1, true]);
  await game.play(3);
  expect([User.getDay(), User.getFirstIn()]).toEqual([7, false]);
});

/**
 * Has no behaviour of its own; the test gives it an `onDestroy` to learn what a closing screen can
 * still change.
 */
class Closing extends Component {}

it.each([false, true])('opens anew with the copy of the server (video: %s)', async (isVideo) => {
  connectServer();
  openMainScene();
  Common5.isVideoAdStopTime = isVideo;
  await game.play(0.7);
  expect(opened()).toEqual(['prefab/LinJiaDaYuan']);
  // What closes now still books, and that is no business of the other record.
  layer('prefabLayer')?.add(Closing, { onDestroy: () => User.setYuanBao(5) });
  await game.play(2);
  // A video puts off the change of game, even though more than two seconds have passed.
  if (isVideo) expect(opened()).toEqual(['prefab/LinJiaDaYuan']);
  Common5.isVideoAdStopTime = false;
  await game.play(0.6);
  expect([opened(), User.getDay()]).toEqual([['MyRoom/prefab/myRoom'], 7]);
  // The 5 booked by the closing screen must not show up in the record from the server.
  expect(User.getYuanBao()).toBe(0);
});
