import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Headless } from '../../../tests/player/headless';
import { Player } from '../../../tests/player/player';
import { layer } from '../../core/base/layers';
import { EventMgr, kpd_Event } from '../../core/events';
import { SAVE_KEY } from '../../core/platform/app-config';
import { CommonDefine } from '../../core/platform/common-define';
import { connectPlatform, type PlatformKind } from '../../core/platform/platform';
import { GuideStage, User } from '../../core/save';
import { texts } from '../../dev/inspect';
import { after, type BundleContent, bundles, clock, MemoryStore, Node, stage } from '../../engine';
import type { Answers, LoginAnswer } from '../../hosts/platform-api';
import '../wiring';
import { BarState, Main } from './main';

const game = new Headless();
const screen = (path: string): BundleContent => ({ scenes: { [path]: () => new Node(path) } });
let openedAt: number | undefined;

beforeEach(() => {
  stage.clear();
  openedAt = undefined;
  CommonDefine.loginCode = '';
  connectPlatform({ kind: 'browser', api: {} });
  vi.spyOn(console, 'warn').mockReturnValue();
  // Bundles outlive a test, so they are removed first. Otherwise one loaded earlier would be there
  // at once, and holding it back would have no effect.
  for (const name of ['CommonRes', 'LinJiaDaYuan', 'MainPrefab', 'GameRes2']) bundles.remove(name);
  bundles.provide('CommonRes', async () => ({}));
  bundles.provide('LinJiaDaYuan', async () => screen('prefab/LinJiaDaYuan'));
  bundles.provide('MainPrefab', async () => screen('MyRoom/prefab/myRoom'));
});
afterEach(() => vi.restoreAllMocks());

/**
 * An empty record stands for a new player, who gets the first story scene. With firstStepIndex at
 * GuideStage.Rubbish the room opens instead.
 */
function start(record: object = {}): Main {
  const store = new MemoryStore({ [SAVE_KEY]: JSON.stringify(record) });
  const whenOpen = vi.fn(() => {
    openedAt = clock.time;
  });
  return stage.root.addChild(new Node('LoadScene')).add(Main, { store, whenOpen });
}

const opened = () => layer('prefabLayer')?.children.map(({ name }) => name);

/** Holds a bundle back until the returned function is called. */
function holdBack(name: string): () => void {
  let arrive = () => {};
  // The promise runs its callback at once, so arrive is already the real resolver when it is
  // returned.
  const content = new Promise<BundleContent>((done) => {
    arrive = () => done({});
  });
  bundles.provide(name, () => content);
  return arrive;
}

/** Plays some frames while something is held back. */
async function frames(count: number): Promise<void> {
  for (let i = 0; i < count; i++) {
    stage.step(1 / 60);
    // The timeout lets pending promise callbacks run between two frames, so a bundle that has
    // arrived is noticed by the next one.
    await new Promise((done) => setTimeout(done));
  }
}

it('moves the bar as the loads go', async () => {
  const arrive = holdBack('CommonRes');
  const main = start();
  while (!main.loadView_custom) await frames(1);
  const progress = () => main.loadView_custom?.getProcess_custom();
  await frames(22);
  expect(progress()).toBeCloseTo(0.2875);
  await frames(23);
  expect(progress()).toBeCloseTo(0.4);
  // These ten seconds pass without a pause for promises. The bar must stay at 0.4 however long
  // CommonRes is missing.
  for (let second = 0; second < 10; second++) stage.step(1);
  expect(texts()).toContain('网络不太顺畅，请再等一会儿……');
  expect(progress()).toBe(0.4);
  expect(openedAt).toBeUndefined();

  // The rest is there by now, so the bar runs to its end, and nobody waits for it.
  arrive();
  await frames(4);
  expect(main.loadingState_custom).toBe(BarState.Finish);
  // The game is open while Main still exists: the bar finishes its run over it, and Main is gone
  // some frames later.
  expect(openedAt).toBeDefined();
  await frames(16);
  expect([main.destroyed, opened()]).toEqual([true, ['prefab/LinJiaDaYuan']]);
});

it('opens the room without waiting for what lies in it', async () => {
  const arrive = holdBack('GameRes2');
  const main = start({ firstStepIndex: GuideStage.Rubbish });
  await frames(20);
  expect([main.destroyed, opened()]).toEqual([true, ['MyRoom/prefab/myRoom']]);
  // Releases the bundle after the check, so that no load is left hanging when the next test
  // begins.
  arrive();
  await frames(2);
});

type Ending = 'code' | 'failure';
/** How each login ends, and after how many seconds; without an end it never answers. */
type Login = [ending?: Ending, seconds?: number];

/**
 * Each login call takes the next entry of the list. Once the list is used up, calls get no answer.
 */
function answerLogins(kind: PlatformKind, logins: Login[]): void {
  const answers = [...logins];
  const login = ({ success, fail }: Answers<LoginAnswer>) => {
    const [ending, seconds = 0.1] = answers.shift() ?? [];
    if (ending)
      after(seconds, () => (ending === 'code' ? success?.({ code: 'a code' }) : fail?.()));
  };
  connectPlatform({ kind, api: { login } });
}

// Douyin logs in once and WeChat twice in a row, and a login is given up after 3 seconds. So two
// quick codes take 0.1 + 0.1 = 0.2 seconds, a failure and a silence 0.1 + 3 = 3.1, and two that
// don't answer in time 3 + 3 = 6. State 0 means that a code came, 1 that it didn't. With a code
// after 5 seconds on Douyin the game opens at 3 with state 1, and state 0 follows later.
it.each<[PlatformKind, Login[], opensAfter: number, told: number[], code: string]>([
  ['browser', [], 0, [], ''],
  ['douyin', [['code']], 0.1, [0], 'a code'],
  ['douyin', [['failure']], 0.1, [1], ''],
  ['douyin', [], 3, [1], ''],
  ['douyin', [['code', 5]], 3, [1, 0], 'a code'],
  ['douyin', [['failure', 5]], 3, [1], ''],
  ['wechat', [['code'], ['code']], 0.2, [0], 'a code'],
  ['wechat', [['code'], ['failure', 1]], 1.1, [0], 'a code'],
  ['wechat', [['failure'], []], 3.1, [1], ''],
  ['wechat', [[], ['code', 5]], 6, [1], ''],
])('opens on %s when the logins end as %j', async (kind, logins, seconds, states, code) => {
  answerLogins(kind, logins);
  const told: number[] = [];
  EventMgr.onEvent_custom(
    kpd_Event.kpd_PlatformLoginState_custom,
    ({ state }) => told.push(state),
    {},
  );
  start({ firstStepIndex: GuideStage.Rubbish, money: 5 });
  await game.play(seconds + 0.3);
  // Together with the 0.3 seconds of play beyond the expected time, this pins the opening to a
  // short span.
  expect(openedAt).toBeGreaterThanOrEqual(seconds);
  expect(opened()).toEqual(['MyRoom/prefab/myRoom']);

  // A late answer must neither restore the player again nor open the game again.
  User.setMoney(6);
  // Long enough for the latest answer, the second WeChat login's code at 3 + 5 = 8 seconds. The
  // record holds 5, so restoring the player again would turn the 6 back into 5.
  await game.play(12);
  expect([User.getMoney(), opened()?.length]).toEqual([6, 1]);
  expect([told, CommonDefine.loginCode]).toEqual([states, code]);
});

it.each<[PlatformKind, string[]]>([
  ['browser', []],
  ['douyin', ['抖音小游戏']],
  ['wechat', ['微信小游戏']],
])('names the platform on the loading screen: %s', async (kind, logos) => {
  answerLogins(kind, []);
  // Without CommonRes the loading screen stays up, so its texts can be read before the game opens.
  const arrive = holdBack('CommonRes');
  const main = start();
  while (!main.loadView_custom) await frames(1);
  expect(texts().filter((text) => text.includes('小游戏'))).toEqual(logos);
  arrive();
  await game.play(0.5);
});

it('tries a bundle again until it is there, and says so', async () => {
  let failures = 2;
  bundles.provide('LinJiaDaYuan', async () => {
    // The counter goes 2, 1, 0, so two attempts fail and the third one delivers the scene.
    if (failures-- > 0) throw new Error('offline');
    return screen('prefab/LinJiaDaYuan');
  });
  start();
  await game.play(1);
  expect(texts()).toContain('网络不太顺畅，正在重试……');
  expect(openedAt).toBeUndefined();
  await game.play(4);
  expect(opened()).toEqual(['prefab/LinJiaDaYuan']);
});

it('goes on when the home is missing in its bundle, with a word about it', async () => {
  // The bundle itself loads, so there is nothing to retry. Only the screen in it is missing, and
  // start-up has to end all the same.
  bundles.provide('MainPrefab', async () => ({}));
  const main = start({ firstStepIndex: GuideStage.Rubbish });
  await game.play(0.5);
  expect(main.destroyed).toBe(true);
  expect(texts()).toEqual(['加载失败，请稍后再试']);
});

it('can be played though the login never answers and the save is broken', async () => {
  // This login takes the call and never answers, and the record beside it breaks off before its
  // closing brace.
  const silent = { kind: 'douyin', api: { login() {} } } as const;
  const game = await Headless.open({ [SAVE_KEY]: '{"money":5' }, {}, silent);
  const player = new Player(game);
  await player.see('存档已损坏');
  await player.tap('close');
  await player.drag('layer1/content/icon[0]', 'layer1/影子0');
  // Nothing is salvaged from the broken record: the new game starts with 0, not with the 5 that
  // can still be read in it.
  expect(await player.save()).toMatchObject({ money: 0 });
  await player.restart();
  await player.see('拖动人物到上方对应人影框');
  await game.close();
  // One error in all, although the game was started twice: the record saved in between could be
  // read again.
  expect(game.errors).toEqual([expect.stringContaining('The save is broken')]);
});
