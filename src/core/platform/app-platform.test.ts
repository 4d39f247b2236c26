/*
 * Plays the platform layer through against a fake platform and compares what the game was told,
 * what the platform was asked, and whether the game clock stands still for a video. `start` loads
 * the modules anew and connects the fake, which is told which calls fail or stay unanswered.
 * `play` lets game time pass, which the waiting limits need in order to run out. Rewarded videos
 * take up the larger part, since their answers may come late, twice or in an odd order; the rest
 * covers login, showing and hiding, sharing, updates, statistics and screen films.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { FakePlatform } from '../../../tests/stand-ins/fake-platform';
import type { PlatformKind } from './platform';

/**
 * The names must match the ad units that the game asks for, because expected calls such as "load
 * video-1" are built from them. A platform added here joins the tests that run over MINI_GAMES.
 */
const UNITS = {
  douyin: ['video-1', 'video-2', 'video-3'],
  wechat: ['video'],
  qq: ['video'],
  oppo: ['video'],
  vivo: ['video'],
};
const MINI_GAMES = Object.keys(UNITS) as (keyof typeof UNITS)[];

let fake: FakePlatform;
/** What the game was told, in order. */
let told: unknown[];
beforeEach(() => {
  // One test sets environment variables for the ad units, which would otherwise reach into the
  // tests after it.
  vi.unstubAllEnvs();
  // One fake serves the whole test, so its list of calls goes on growing when a test calls `start`
  // more than once.
  fake = new FakePlatform();
  told = [];
});
const tell = (what: unknown) => () => told.push(what);

/** Starts the game anew on a platform. */
async function start(kind: PlatformKind) {
  // The connected platform is module state. The imports follow the reset because a module imported
  // at the top would be another instance than the one the game code uses. Tests that need further
  // modules import them after `start` for the same reason.
  vi.resetModules();
  const { stage } = await import('../../engine');
  const { sounds } = await import('../../engine/sound');
  const { state } = await import('../common5/state');
  const { connectPlatform } = await import('./platform');
  const { AppPlatform } = await import('./app-platform');
  connectPlatform({ kind, api: fake });
  let dismiss = () => {};
  return {
    AppPlatform,
    sounds,
    state,
    // Looks the variable up when called, since `onPhase` fills it only after this object was
    // returned.
    dismiss: () => dismiss(),
    askForVideo: () =>
      AppPlatform.playVideo_custom({
        onClose: (watched) => told.push(watched),
        onFailed: tell('failed'),
        onPhase(_phase, end) {
          dismiss = end;
        },
      }),
    // Between steps of 0.1 s it waits 2 ms of real time, in which promises and timers can settle.
    // Ten times 0.1 adds up to just under 1, so `play()` takes eleven steps; the tests therefore
    // keep their distance from a limit, as with 9 and 11 s around ten.
    async play(seconds = 1) {
      for (let time = 0; time < seconds; time += 0.1) {
        stage.step(0.1);
        await new Promise((done) => setTimeout(done, 2));
      }
    },
  };
}

/** The game has asked for a video and given it up; `appear` shows it after all. */
async function startWithLateVideo(kind: PlatformKind) {
  const game = await start(kind);
  // The video loads, but the platform stays silent on whether it is shown. This setting remains,
  // so a second request meets the same silence unless the test changes it.
  fake.silentOn = 'show';
  game.askForVideo();
  await game.play(11);
  // Taken out now, because `fake.answer` belongs to the next request once that one is left
  // unanswered too.
  return { game, appear: fake.answer };
}

it.each(MINI_GAMES)('tells once how a video on %s ended', async (kind) => {
  const game = await start(kind);
  const { sounds, state } = game;
  const silence = [vi.spyOn(sounds, 'pause'), vi.spyOn(sounds, 'resume')];
  const held = () => silence.map((spy) => spy.mock.calls.length);
  // A close without a result counts as watched, an empty result does not. A count of 1 pays even
  // though `isEnded` is false.
  for (const [result, watched] of [
    [undefined, true],
    [{ isEnded: true }, true],
    [{ isEnded: false }, false],
    [{}, false],
    [{ isEnded: false, count: 0 }, false],
    [{ isEnded: false, count: 1 }, true],
  ] as const) {
    told = [];
    game.askForVideo();
    await game.play();
    expect(told).toEqual([]);
    // Only Douyin stops the game clock for a video.
    expect(state.isVideoAdStopTime).toBe(kind === 'douyin');
    fake.closeVideo(result);
    await game.play();
    expect(told).toEqual([watched]);
    expect(state.isVideoAdStopTime).toBe(false);
  }
  // Six videos, and for each the sound was held once and released once.
  expect(held()).toEqual([6, 6]);
});

// With one ad object for both units, a listener left over from the first request would hear the
// second close as well and add a third entry to `told`. The second request is expected on video-2,
// so the units take turns.
it.each([1, 2])('pays only what was watched, ads for two units: %i', async (count) => {
  const game = await start('douyin');
  const { reporting } = await import('./platform');
  const reportVideo = vi.fn();
  reporting.service = { reportUserAction() {}, reportVideo };
  const ads = Array.from({ length: count }, () => new FakePlatform());
  // For a count of 1 both units get ads[0]; for 2, video-2 gets ads[1].
  const adOf = (unit: string) => ads[unit === 'video-1' ? 0 : count - 1] as FakePlatform;
  fake.createRewardedVideoAd = (unit) => adOf(unit.adUnitId).createRewardedVideoAd(unit);
  for (const [unit, isEnded] of [
    ['video-1', false],
    ['video-2', true],
  ] as const) {
    game.askForVideo();
    await game.play();
    adOf(unit).closeVideo({ isEnded });
  }
  expect(told).toEqual([false, true]);
  expect(reportVideo.mock.calls).toEqual([[false], [true]]);
});

// Five platforms with three ways to report a failure make 15 cases. Where promise and event both
// report it, that must count as one failure, or a unit would be skipped or loaded twice.
it.each(
  MINI_GAMES.flatMap((kind) => [
    [kind, { promise: true }] as const,
    [kind, { event: true }] as const,
    [kind, { promise: true, event: true }] as const,
  ]),
)('tries all ad units of %s, answering by %o', async (kind, answersBy) => {
  const game = await start(kind);
  const loads = UNITS[kind].map((unit) => `load ${unit}`);
  fake.answersBy = answersBy;
  // An entry makes one call fail and is then used up, so the second request below finds a video.
  fake.failing.push(...loads);
  game.askForVideo();
  await game.play();
  expect(told).toEqual(['failed']);
  expect(fake.asked).toEqual(loads);
  expect(game.state.isVideoAdStopTime).toBe(false);

  // The next request begins with the first unit, which has a video by now.
  game.askForVideo();
  await game.play();
  fake.closeVideo();
  await game.play();
  expect(told).toEqual(['failed', true]);
  expect(fake.asked.slice(-2)).toEqual([loads[0], `show ${UNITS[kind][0]}`]);
});

// Only the first "show" fails. When promise and event both report that, still only one more load
// may follow.
it.each([{ promise: true }, { promise: true, event: true }])(
  'loads once more what could not be shown, answering by %o',
  async (answersBy) => {
    const game = await start('wechat');
    fake.answersBy = answersBy;
    fake.failing.push('show video');
    game.askForVideo();
    await game.play();
    expect(fake.asked).toEqual(['load video', 'show video', 'load video', 'show video']);
    fake.closeVideo();
    await game.play();
    expect(told).toEqual([true]);
  },
);

// The second tap is refused at once and must neither end the first video nor let the clock run;
// the close then answers the first request.
it('plays one video for two taps', async () => {
  const game = await start('douyin');
  game.askForVideo();
  game.askForVideo();
  await game.play();
  expect(told).toEqual(['failed']);
  expect(game.state.isVideoAdStopTime).toBe(true);
  fake.closeVideo({ isEnded: false });
  await game.play();
  expect(told).toEqual(['failed', false]);
});

it('gives up on a platform that never finds a video', async () => {
  const game = await start('wechat');
  // Neither a promise nor an event will answer, so only the time limit can end the request.
  fake.answersBy = {};
  game.askForVideo();
  await game.play(9);
  expect(told).toEqual([]);
  await game.play(2);
  expect(told).toEqual(['failed']);
});

// The limit covers the request as a whole: after 11 s only video-1 was asked for, and the other
// two units get no ten seconds of their own.
it('waits ten seconds for all ad units together, and then lets clock and game go on', async () => {
  const game = await start('douyin');
  fake.silentOn = 'load';
  game.askForVideo();
  await game.play(9);
  expect([told, game.state.isVideoAdStopTime]).toEqual([[], true]);
  await game.play(2);
  expect([told, game.state.isVideoAdStopTime]).toEqual([['failed'], false]);
  // The player is elsewhere by now.
  fake.answer();
  // The load succeeds after the request was given up. No "show" may follow, or a video would open
  // in the middle of the game.
  await game.play();
  expect(fake.asked).toEqual(['load video-1']);

  fake.silentOn = undefined;
  game.askForVideo();
  await game.play();
  fake.closeVideo();
  await game.play();
  expect(told).toEqual(['failed', true]);
});

// One request may thus hear `onFailed` and later `onClose`: the player did watch, so the reward
// still counts.
it.each(MINI_GAMES)('pays for a video that appears late on %s', async (kind) => {
  const { game, appear } = await startWithLateVideo(kind);
  appear();
  await game.play();
  expect([told, game.state.isVideoAdStopTime]).toEqual([['failed'], kind === 'douyin']);
  fake.closeVideo();
  await game.play();
  expect([told, game.state.isVideoAdStopTime]).toEqual([['failed', true], false]);
});

/** The late video appears while a second request waits for its own. */
async function startWithVideoForTheNext() {
  const { game, appear } = await startWithLateVideo('douyin');
  fake.silentOn = 'load';
  game.askForVideo();
  await game.play();
  appear();
  await game.play();
  return game;
}

// The answer to the second load must not lead to a "show", as that request already has its video.
// The one close pays once.
it('gives a late video to the request that waits by then, and opens no second one', async () => {
  const game = await startWithVideoForTheNext();
  fake.answer();
  await game.play();
  fake.closeVideo();
  await game.play();
  expect(told).toEqual(['failed', true]);
  expect(fake.asked).toEqual(['load video-1', 'show video-1', 'load video-2']);
});

// In the first round the second request is 1 s old when the first video appears, in the other it
// has been given up too, hence one or two "failed" before the rewards.
it.each(MINI_GAMES)('pays both of two requests on %s whose videos appear late', async (kind) => {
  for (const isSecondAwaited of [true, false]) {
    told = [];
    const { game, appear } = await startWithLateVideo(kind);
    game.askForVideo();
    await game.play(isSecondAwaited ? 1 : 11);
    const answers: unknown[] = isSecondAwaited ? ['failed'] : ['failed', 'failed'];
    // `fake.answer` is read here, after the second request, and so shows the second video.
    for (const show of [appear, fake.answer]) {
      show();
      await game.play();
      fake.closeVideo();
      answers.push(true);
      expect([told, game.state.isVideoAdStopTime]).toEqual([answers, false]);
    }
  }
});

it('lets a late video play on when the next request finds none', async () => {
  const game = await startWithVideoForTheNext();
  // The load of the second request fails. That is not told, because the late video serves this
  // request, and the clock stays stopped until the close.
  fake.breakAd();
  await game.play();
  expect([told, game.state.isVideoAdStopTime]).toEqual([['failed'], true]);
  fake.closeVideo();
  expect(told).toEqual(['failed', true]);
});

// The close arrives before the report that the video appeared. It pays at once, and the load still
// under way must not open another video.
it('looks for no other video once a late one was watched, although its end is reported first', async () => {
  const { game, appear } = await startWithLateVideo('douyin');
  fake.silentOn = 'load';
  game.askForVideo();
  await game.play();
  fake.closeVideo();
  appear();
  await game.play();
  expect(told).toEqual(['failed', true]);
  fake.answer();
  await game.play();
  expect(fake.asked).toEqual(['load video-1', 'show video-1', 'load video-2']);
  expect([told, game.state.isVideoAdStopTime]).toEqual([['failed', true], false]);
});

/** "first" and "second": the platform says that the video of that request has appeared. */
it.each([
  'closed first',
  'closed first closed second',
  'closed second closed first',
  'closed first second closed',
  'second closed closed first',
  'first second closed closed',
] as const)(
  'pays a late video and the next one, in whatever order they are reported: %s',
  async (reports) => {
    const { game, appear } = await startWithLateVideo('douyin');
    const silence = [vi.spyOn(game.sounds, 'pause'), vi.spyOn(game.sounds, 'resume')];
    game.askForVideo();
    await game.play();
    const report = { closed: () => fake.closeVideo(), first: appear, second: fake.answer };
    const answers: unknown[] = ['failed'];
    for (const what of reports.split(' ') as (keyof typeof report)[]) {
      report[what]();
      await game.play();
      // A close pays as soon as it is reported, whether or not the platform has named its video
      // yet.
      if (what === 'closed') answers.push(true);
      expect(told).toEqual(answers);
    }
    // Nobody is still said to watch.
    const [held, released] = silence.map((spy) => spy.mock.calls.length);
    // The number of pauses is left open; a surplus of them would leave the game silent.
    expect(held).toBe(released);
  },
);

// Here one close stands against two reports of a video. No game time passes between them, unlike
// in the test before, and a report after the close must not stop the clock for good.
it.each([
  'closed first second',
  'closed second first',
  'first closed second',
  'second closed first',
] as const)('goes on when one video is the answer to two requests: %s', async (reports) => {
  const { game, appear } = await startWithLateVideo('douyin');
  game.askForVideo();
  await game.play();
  const report = { closed: () => fake.closeVideo(), first: appear, second: fake.answer };
  // The game stood still while the video played, and hears all of it afterwards.
  for (const what of reports.split(' ') as (keyof typeof report)[]) {
    report[what]();
    await new Promise((done) => setTimeout(done));
  }
  await game.play();
  expect([told, game.state.isVideoAdStopTime]).toEqual([['failed', true], false]);
});

// A playing video has no time limit: 30 s pass without an answer. Dismissing it tells false, and a
// close that is reported later still adds true.
it('can end a video that is never reported as closed, and pays if it is after all', async () => {
  const game = await start('douyin');
  game.askForVideo();
  await game.play(30);
  expect(told).toEqual([]);
  game.dismiss();
  expect([told, game.state.isVideoAdStopTime]).toEqual([[false], false]);
  fake.closeVideo();
  expect(told).toEqual([false, true]);

  // This time the player has asked for the next one when the end is reported.
  game.askForVideo();
  await game.play();
  game.dismiss();
  game.askForVideo();
  await game.play();
  // Two closes, one for the dismissed video and one for the current, pay both requests.
  fake.closeVideo();
  fake.closeVideo();
  expect(told).toEqual([false, true, false, true, true]);
});

it('tells players with an old client why there is no video', async () => {
  const game = await start('douyin');
  Object.assign(fake, { createRewardedVideoAd: undefined });
  game.askForVideo();
  await game.play();
  expect(fake.said.showModal?.content).toContain('客户端版本过低');
  expect(told).toEqual(['failed']);
  expect(game.state.isVideoAdStopTime).toBe(false);
});

it.each(['browser', ...MINI_GAMES] as const)(
  'gives the reward for nothing on %s when no ad units are set',
  async (kind) => {
    // Set before `start`, so that the freshly loaded modules see it. A blank value counts as no
    // units.
    vi.stubEnv(`VITE_${kind.toUpperCase()}_VIDEOS`, ' ');
    const game = await start(kind);
    game.askForVideo();
    // Nothing is played in between: the reward comes within the call itself.
    expect([told, fake.asked]).toEqual([[true], []]);
  },
);

// The columns are the platform, the calls that fail, the calls expected and what the game hears.
// Only vivo asks the player in a dialog and tries a second time; if the dialog fails, so does the
// login.
it.each<[PlatformKind, string[], string[], unknown]>([
  ['douyin', [], ['login'], 'a code'],
  ['wechat', ['login'], ['login'], 'failed'],
  ['vivo', ['login'], ['login', 'showDialog', 'login'], 'a code'],
  ['vivo', ['login', 'login'], ['login', 'showDialog', 'login'], 'failed'],
  ['vivo', ['login', 'showDialog'], ['login', 'showDialog'], 'failed'],
  ['browser', [], [], 'no login'],
])('logs in on %s when %j fails', async (kind, failing, asked, result) => {
  const { AppPlatform, play } = await start(kind);
  fake.failing.push(...failing);
  AppPlatform.loginPlatform_custom((code) => told.push(code), tell('failed'), tell('no login'));
  await play();
  expect(fake.asked).toEqual(asked);
  expect(told).toEqual([result]);
});

it('does not wait for a login for ever', async () => {
  const { AppPlatform, play } = await start('wechat');
  fake.login = () => {};
  AppPlatform.loginPlatform_custom(tell('code'), tell('failed'));
  await play(11);
  expect(told).toEqual(['failed']);
});

it('tells when the player leaves and how he comes back', async () => {
  const { AppPlatform } = await start('douyin');
  AppPlatform.PlatformOnHide(tell('hidden'));
  AppPlatform.PlatformOnShow(({ location }) => told.push(location));
  fake.hide();
  fake.show({ launch_from: 'homepage', location: 'sidebar_card' });
  // Without launch options the callback gets an empty object, so reading `location` does not
  // throw.
  fake.show();
  expect(told).toEqual(['hidden', 'sidebar_card', undefined]);
});

// The result depends on the time between sharing and the return. The second `show` must not call
// back again.
it.each([
  [1500, false],
  [2001, true],
])('takes %i ms away from WeChat as shared: %s', async (milliseconds, shared) => {
  await start('wechat');
  const { setNow } = await import('../../engine');
  const { WXAPI } = await import('./wx-api');
  setNow(0);
  WXAPI.share_custom((result) => told.push(result), '标题');
  expect(fake.said.shareAppMessage?.title).toBe('标题');
  setNow(milliseconds);
  fake.show();
  fake.show();
  expect(told).toEqual([shared]);
});

it('starts a new version when the player agrees, with what he has done', async () => {
  const { AppPlatform, play } = await start('douyin');
  const { MemoryStore } = await import('../../engine');
  const { GameMgr } = await import('../save/game-mgr');
  const { User } = await import('../save/user');
  const store = new MemoryStore();
  GameMgr.getInstance_custom().loadGameData(store, 'data');
  AppPlatform.checkUpdate_custom();
  // The first question to the player fails, so the new version is not applied; a later offer asks
  // again.
  fake.failing.push('showModal');
  fake.offerUpdate();
  await play();
  expect(fake.asked).toEqual(['showModal']);
  User.setMoney(7);
  fake.offerUpdate();
  // Only real time passes, so the record has to reach the store without a step of the game.
  await new Promise((done) => setTimeout(done, 5));
  expect(fake.asked.at(-1)).toBe('applyUpdate');
  expect(JSON.parse(store.read('data') ?? '').money).toBe(7);
});

// WeChat gets the event name in lower case. QQ and the browser report nothing.
it('reports to the statistics of Douyin and WeChat', async () => {
  for (const kind of ['douyin', 'wechat', 'qq', 'browser'] as const) {
    await start(kind);
    const { Common5 } = await import('../common5');
    Common5.ReportDY('inLevel', '开始');
  }
  expect(fake.reported).toEqual([
    ['inLevel', { type: '开始' }],
    ['inlevel', { type: '开始' }],
  ]);
});

it('publishes a film of the screen once it is finished', async () => {
  await start('douyin');
  const { TTAPI } = await import('./tt-api');
  TTAPI.startRecord_custom();
  TTAPI.shareRecord_custom(tell('shared'), tell('no film'));
  // Before the recording is stopped there is no film, which is told at once.
  expect(told).toEqual(['no film']);
  TTAPI.stopRecord_custom();
  TTAPI.shareRecord_custom(tell('shared'), tell('no film'));
  await new Promise((done) => setTimeout(done, 5));
  expect(told).toEqual(['no film', 'shared']);
  expect(fake.said.shareAppMessage?.extra).toEqual({ videoPath: 'film' });
});
