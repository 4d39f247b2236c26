import { beforeEach, expect, it, vi } from 'vitest';
import { FakePlatform } from '../../../tests/fake-platform';
import type { PlatformKind } from './platform';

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
  fake = new FakePlatform();
  told = [];
});
const tell = (what: unknown) => () => told.push(what);

/** Starts the game anew on a platform. */
async function start(kind: PlatformKind) {
  vi.resetModules();
  const { stage } = await import('../../engine');
  const { sounds } = await import('../../engine/sound');
  const { state } = await import('../common5/state');
  const { connectPlatform } = await import('./platform');
  const { AppPlatform } = await import('./app-platform');
  connectPlatform({ kind, api: fake });
  return {
    AppPlatform,
    sounds,
    state,
    askForVideo: () =>
      AppPlatform.playVideo_custom({
        onClose: (watched) => told.push(watched),
        onFailed: tell('failed'),
      }),
    async play(seconds = 1) {
      for (let time = 0; time < seconds; time += 0.1) {
        stage.step(0.1);
        await new Promise((done) => setTimeout(done, 2));
      }
    },
  };
}

it.each(MINI_GAMES)('tells once how a video on %s ended', async (kind) => {
  const game = await start(kind);
  const { sounds, state } = game;
  const silence = [vi.spyOn(sounds, 'pause'), vi.spyOn(sounds, 'resume')];
  const held = () => silence.map((spy) => spy.mock.calls.length);
  for (const [result, watched] of [
    [undefined, true],
    [{ isEnded: true }, true],
    [{ isEnded: false }, false],
    [{}, false],
  ] as const) {
    told = [];
    game.askForVideo();
    await game.play();
    expect(told).toEqual([]);
    expect(state.isVideoAdStopTime).toBe(kind === 'douyin');
    fake.closeVideo(result);
    await game.play();
    expect(told).toEqual([watched]);
    expect(state.isVideoAdStopTime).toBe(false);
  }
  expect(held()).toEqual([4, 4]);
});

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
