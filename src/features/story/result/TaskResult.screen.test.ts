/*
 * Works the result popup through its own buttons, without a screen. Each test opens it with one of
 * its fill methods, taps captions, and then compares two things: the names that the callbacks have
 * recorded, and the texts still in sight. Videos are only collected in a list, so that a test
 * decides itself when one fails or has been watched.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { finger } from '../../../../tests/kit-fixture';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { AppPlatform, type VideoRequest } from '../../../core/platform/app-platform';
import { GameType, openCanvas, PrefabManage } from '../../../core/screens';
import { findNode } from '../../../dev/inspect';
import { stage } from '../../../engine';
import { RESULT as INTERVIEW } from '../scenes/interview/talk';
import { RESULT as SEARCH } from '../scenes/village-head-search/lines';
import { RESULT as THRONE } from '../scenes/wife-on-throne/lines';
import type { TaskResult } from './TaskResult.screen';

const player = new Player(new Headless());
let videos: VideoRequest[];
let calls: string[];
/**
 * Three callbacks that record their own names. They read `calls` when they are called, so they
 * write to the fresh list of each test.
 */
const [right, goOn, watched] = ['right', 'goOn', 'watched'].map((name) => () => calls.push(name));

beforeEach(() => {
  openCanvas();
  [videos, calls] = [[], []];
  vi.spyOn(AppPlatform, 'playVideo_custom').mockImplementation((video) => videos.push(video));
});

afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
});

type Fill = (result: TaskResult) => void;

/**
 * The pause lets the popup start to take taps. The last test shows that 0.3 seconds after loading
 * is still too soon.
 */
async function open(fill: Fill) {
  PrefabManage.open(GameType.TaskResult, {}, fill);
  await player.loaded();
  await player.wait(0.4);
}

// Each row has a title, the way the popup is filled, the captions to tap in order, and the one
// callback expected. A wrong answer needs two taps, because it first turns into the failure.
it.each<[string, Fill, string[], string]>([
  ['the right answer', (r) => r.initView2(SEARCH, false, right, goOn), ['从长计议'], 'right'],
  [
    'the right answer at the left',
    (r) => r.initView2(SEARCH, true, right, goOn),
    ['立即探查'],
    'right',
  ],
  [
    'a wrong answer',
    (r) => r.initView2(SEARCH, false, right, goOn),
    ['立即探查', '休养生息'],
    'goOn',
  ],
  ['a success with an offer', (r) => r.initView3(INTERVIEW, true, goOn, watched), ['确认'], 'goOn'],
  ['a failure', (r) => r.initView3(INTERVIEW, false, goOn, watched), ['再来一次'], 'goOn'],
])('%s calls the scene back once, and closes', async (_, fill, taps, call) => {
  await open(fill);
  for (const caption of taps) {
    // Checked before each tap: turning into the failure must not call the scene back yet.
    expect(calls).toEqual([]);
    await player.tap(caption);
    await player.wait(0.4);
  }
  // One name proves a single call, and no texts prove that the popup has gone.
  expect([calls, await player.texts()]).toEqual([[call], []]);
});

it('offers no video where the row has none', async () => {
  await open((result) => result.initView2(THRONE, false, right, goOn));
  await player.tap('背水一战');
  await player.wait(0.4);
  // Title, sentence and a single button: a row without a caption for the video gets no button for
  // it.
  expect(await player.texts()).toEqual(['剧情失败', expect.stringContaining('木兰女将'), '确定']);
});

it('is locked during a video, and free again after one that failed', async () => {
  await open((result) => result.initView3(INTERVIEW, true, goOn, watched, '损失70万'));
  await player.see('损失70万');
  await player.tap('追回资产', 2);
  await player.tap('确认');
  // While the video is under way, the other button does nothing and no second video is asked for.
  expect([calls, videos.length]).toEqual([[], 1]);
  // The failure lifts the lock, so the next tap asks for a second video, and watching that one
  // closes the popup.
  videos[0]?.onFailed?.();
  await player.tap('追回资产');
  videos[1]?.onClose?.(true);
  expect([calls, await player.texts()]).toEqual([['watched'], []]);
});

it('takes no answer from a finger that was on its way elsewhere as it came', async () => {
  PrefabManage.open(GameType.TaskResult, {}, (r) => r.initView3(INTERVIEW, true, goOn, watched));
  await player.loaded();
  await player.wait(0.3);
  // The raw finger needs coordinates, and it does not wait for the button to be ready.
  const { x, y } = findNode('btnContinue').toWorld();
  finger([x, y]);
  expect(calls).toEqual([]);
  await player.tap('btnContinue');
  expect(calls).toEqual(['goOn']);
});
