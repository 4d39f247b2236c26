/*
 * Opens screens through `PrefabManage` on a fresh canvas and follows the requests from the loading
 * cover to the finished screen or the failure tip. The tests supply content themselves, through
 * bundles or `provideScreen`, and so decide when it arrives and whether it fails. Playing a short
 * time lets pending loads finish; then the layer, the callbacks and the cover are compared. Stage
 * and bundles are shared, so the canvas and the main bundle are set up anew before each test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { finger } from '../../../tests/kit-fixture';
import { Headless } from '../../../tests/player/headless';
import { texts } from '../../dev/inspect';
import { type BundleContent, Button, bundles, Component, Node, stage } from '../../engine';
import { device } from '../base/device';
import { GameType } from '../base/game-type';
import { layer } from '../base/layers';
import { Common5 } from '../common5';
import { User } from '../save/user';
import { openCanvas } from './canvas';
import { GameBase } from './game-base';
import { PrefabManage } from './prefab-manage';
import { provideScreen, screen } from './screen';

const game = new Headless();
const reports: string[] = [];

/**
 * The first scene opens normally. The second is found but throws while it is built, which is a
 * different failure from a missing scene.
 */
const scenes = {
  'MyRoom/prefab/myRoom': () => new Node('room').with(GameBase),
  'MyRoom/prefab/xinYuanDan': () => {
    throw new Error('A faulty screen');
  },
};

beforeEach(() => {
  openCanvas();
  reports.length = 0;
  device.report = (_, type) => reports.push(type);
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  bundles.provide('MainPrefab', async () => ({ scenes }));
});

afterEach(() => {
  stage.clear();
  bundles.remove('MainPrefab');
  vi.restoreAllMocks();
});

const opened = () => layer('prefabLayer')?.children.map(({ name }) => name);
const isCovered = () => layer('loadLayer')?.shown;

it('opens a screen on top of the others and hands it out before it starts', async () => {
  const steps: string[] = [];
  PrefabManage.loadPrefabByType(GameType.MyRoom, null, (room) => {
    steps.push(`${room.shown} ${room.get(GameBase)?.curGameName} ${Common5.curGameName}`);
  });
  // The cover is there as soon as the call returns, before any frame has run.
  expect(isCovered()).toBe(true);
  expect(PrefabManage.getCurGameGameType()).toBe(GameType.MyRoom);
  await game.play(0.1);

  // The callback runs with the room on stage but not yet named, and while the hub still has the
  // previous name; both names change afterwards.
  expect(steps).toEqual(['true  主界面']);
  expect(Common5.curGameName).toBe('房间');
  expect(layer('prefabLayer')?.children[0]?.get(GameBase)?.curGameName).toBe('房间');
  expect(isCovered()).toBe(false);

  const parent = stage.root.addChild(new Node('elsewhere'));
  PrefabManage.loadPrefabByType(GameType.MyRoom);
  // A request for another parent doesn't replace the pending one, so both rooms open: one on the
  // layer, one elsewhere.
  PrefabManage.loadPrefabByType(GameType.MyRoom, parent);
  await game.play(0.1);
  expect(opened()).toEqual(['room', 'room']);
  expect(parent.children).toHaveLength(1);
});

it('takes no tap of an impatient player for what has come at last', async () => {
  const handler = vi.fn();
  PrefabManage.showLoading(true);
  finger([0, 0]);
  const home = new Node('home').set({ width: 99, height: 99 }).with(Button, { handler });
  layer('prefabLayer')?.addChild(home);
  PrefabManage.showLoading(false);
  await game.play(0.7);
  finger([0, 0]);
  // 0.7 s after the tap on the cover is within its `doubleTapSeconds` of 1, so the button stays
  // silent. The next tap comes at 1.1 s and counts, hence the ignored one doesn't start the wait
  // again.
  expect(handler).not.toHaveBeenCalled();
  await game.play(0.4);
  finger([0, 0]);
  expect(handler).toHaveBeenCalledOnce();
});

it('hands the opener the script of the screen, unless the opener is gone by then', async () => {
  class Bag extends Component {}
  const build = () => new Node('bag').with(Bag);
  provideScreen(GameType.BeiBao, async () => ({ default: screen({ build, script: Bag }) }));
  const [stays, leaves] = [new Node(), new Node()];
  const handedOut = vi.fn();
  for (const owner of [stays, leaves]) PrefabManage.open(GameType.BeiBao, { owner }, handedOut);
  // Destroyed while its request is pending, so neither its callback nor a second bag may follow.
  leaves.destroy();
  await game.play(0.1);
  expect(handedOut).toHaveBeenCalledExactlyOnceWith(expect.any(Bag), expect.any(Node));
  expect([opened(), isCovered()]).toEqual([['bag'], false]);
});

it('reports every opening, and once that the player came here at all', async () => {
  // The once-only report depends on the save record, which the tests share; a new game resets it.
  User.restartGame();
  PrefabManage.loadPrefabByType(GameType.XinYuanDan);
  PrefabManage.loadPrefabByType(GameType.SpecialTipsView);
  PrefabManage.loadPrefabByType(GameType.WZ_GameMain);
  // Three openings give three entry reports. The second shares the name of the first, so the
  // player report isn't repeated; the third makes none at all.
  expect(reports).toEqual(['心愿单-进入', '心愿单-玩家', '心愿单-进入', '文字_prefab-进入']);
  await game.play(0.1);
});

it.each<[string, GameType, string, (() => Promise<BundleContent>) | undefined]>([
  ['has no bundle', GameType.QinWangLing, '加载失败，请稍后再试', undefined],
  ['is missing in its bundle', GameType.NewRoom, '加载失败，请稍后再试', undefined],
  [
    'does not load',
    GameType.MyRoom,
    '加载失败，请稍后再试',
    () => Promise.reject(new Error('offline')),
  ],
])('tells the player when a screen %s', async (_, gameType, text, source) => {
  // A row without a source of its own keeps the one from `beforeEach`.
  if (source) bundles.provide('MainPrefab', source);
  const whenOpen = vi.fn();
  PrefabManage.loadPrefabByType(gameType, null, whenOpen);
  await game.play(0.1);
  expect(texts()).toEqual([text]);
  expect([isCovered(), opened()]).toEqual([false, []]);
  expect(whenOpen).not.toHaveBeenCalled();

  // The next request opens it.
  bundles.provide('MainPrefab', async () => ({ scenes }));
  PrefabManage.loadPrefabByType(GameType.MyRoom);
  await game.play(0.1);
  expect(opened()).toEqual(['room']);
});

it('gives the game back when a screen fails or never arrives', async () => {
  PrefabManage.loadPrefabByType(GameType.XinYuanDan);
  await game.play(0.1);
  expect(isCovered()).toBe(false);

  PrefabManage.showLoading(true);
  // Nothing else takes this cover away, so the time played must exceed `LOAD_TIMEOUT_SECONDS`,
  // which is 20.
  await game.play(30);
  expect(isCovered()).toBe(false);
});

it('opens a screen once for a player who lost patience and asked again', async () => {
  let arrive = () => {};
  const content = new Promise<BundleContent>((done) => {
    arrive = () => done({ scenes });
  });
  bundles.provide('MainPrefab', () => content);
  const handedOut = [vi.fn(), vi.fn()];
  PrefabManage.loadPrefabByType(GameType.MyRoom, null, handedOut[0]);
  // 21 s pass the limit of 20, so the cover gives up while the content is still pending.
  for (let second = 0; second < 21; second++) stage.step(1);
  expect(isCovered()).toBe(false);
  PrefabManage.loadPrefabByType(GameType.MyRoom, null, handedOut[1]);
  arrive();
  await game.play(0.1);
  expect(opened()).toEqual(['room']);
  expect(handedOut.map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});

it('opens a popup once for each owner, as last asked for, however long it takes', async () => {
  let arrive = () => {};
  provideScreen(GameType.ZhiShangTiSheng, async () => {
    await new Promise<void>((done) => (arrive = done));
    return { default: screen({ build: () => new Node('popup') }) };
  });
  const [impatient, other] = [new Node(), new Node()];
  const handedOut = [vi.fn(), vi.fn(), vi.fn()];
  // The first two requests share an owner, so the second replaces the first; the third has its
  // own. Three requests thus give two popups, and the callbacks run 0, 1 and 1 times.
  for (const [index, owner] of [impatient, impatient, other].entries()) {
    PrefabManage.open(GameType.ZhiShangTiSheng, { owner }, handedOut[index]);
    for (let second = 0; second < 21; second++) stage.step(1);
  }
  arrive();
  await game.play(0.1);
  expect(opened()).toEqual(['popup', 'popup']);
  expect(handedOut.map(({ mock }) => mock.calls.length)).toEqual([0, 1, 1]);
});

it('covers the game until the screen has come, whatever else opens meanwhile', async () => {
  PrefabManage.open(GameType.MyRoom);
  PrefabManage.open(GameType.SpecialTipsView);
  PrefabManage.showTextTips('A tip');
  expect(isCovered()).toBe(true);
  await game.play(0.1);
  expect(isCovered()).toBe(false);
});

it('waits for the tables of the game, and asks again after a failure', async () => {
  const tables = { prices: [1, 2] };
  let isOnline = false;
  bundles.provide('resources', async () => {
    // Read at each load, so the same source first fails and later succeeds.
    if (isOnline) return { tables };
    throw new Error('offline');
  });
  PrefabManage.loadPrefabByType(GameType.MyRoom);
  await game.play(0.1);
  expect([texts(), opened()]).toEqual([['加载失败，请稍后再试'], []]);

  isOnline = true;
  const found: unknown[] = [];
  PrefabManage.loadPrefabByType(GameType.MyRoom, null, () => {
    // Looked up inside the callback, to show that the tables are there before the screen is handed
    // out.
    found.push(bundles.get('resources')?.tables);
  });
  await game.play(0.1);
  expect(found).toEqual([tables]);
});
