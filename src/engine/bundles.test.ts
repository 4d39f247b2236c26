/*
 * Checks how bundles are fetched, shared, retried and answered, with small in-memory sources. Each
 * test provides sources, asks for them and lets time pass with `play`, since an answer needs both
 * a settled promise and a later frame. The answers gather in `story`, which the tests compare with
 * what they expect.
 */
import { beforeEach, expect, it } from 'vitest';
import { type BundleContent, Bundles, drawnSet, stage } from '.';

let bundles: Bundles;
let story: string[] = [];

beforeEach(() => {
  stage.clear();
  bundles = new Bundles();
  story = [];
});

/**
 * A success is told by the names of its tables, so content without tables gives an empty string.
 */
const answer = (error: unknown, content?: BundleContent) =>
  story.push(content ? Object.keys(content.tables ?? {}).join() : String(error));

/**
 * The timeout lets the promises of a load settle, which queues its reply; the step then delivers
 * it. The other way round, the reply would miss the frame.
 */
async function play(): Promise<void> {
  await new Promise((resolve) => setTimeout(resolve));
  stage.step(0.1);
}

it('answers on a later frame, as each load finishes, and keeps what is loaded', async () => {
  let finish = (_: BundleContent) => {};
  let fetched = 0;
  bundles.provide('slow', () => new Promise((resolve) => (finish = resolve)));
  bundles.provide('quick', async () => {
    fetched++;
    return { default: { tables: { quick: 1 } } };
  });
  bundles.load('slow', answer);
  bundles.load('quick', answer);
  bundles.load('quick', answer);
  await new Promise((resolve) => setTimeout(resolve));
  // Both quick loads are done by now, but their replies wait for a frame, so all three still count
  // as pending.
  expect([story, bundles.pending]).toEqual([[], 3]);
  stage.step(0.1);
  expect([story, bundles.pending]).toEqual([['quick', 'quick'], 1]);
  finish({ tables: { slow: 1 } });
  bundles.load('quick', answer);
  await play();
  expect([story.slice(2).sort(), bundles.pending]).toEqual([['quick', 'slow'], 0]);
  expect([fetched, bundles.get('slow')?.tables]).toEqual([1, { slow: 1 }]);
});

it('reports a failure, and tries again when asked again', async () => {
  let online = false;
  bundles.provide('a', async () => {
    if (!online) throw new Error('offline');
    return { tables: { a: 1 } };
  });
  bundles.load('a', answer);
  await play();
  bundles.load('no such', answer);
  await play();
  online = true;
  // Has to come before the load, which takes over the atlases that are unfetched when the code
  // arrives.
  drawnSet('a', { pages: [{ address: 'a.png', width: 1, height: 1 }] }, {});
  bundles.preparePictures = async () => {
    throw new Error('no pictures');
  };
  bundles.load('a', answer);
  await play();
  bundles.preparePictures = async () => {};
  // The code was kept although its pictures failed, so this load repeats just the pictures.
  bundles.load('a', answer);
  await play();
  expect(story).toEqual([
    'Error: offline',
    'Error: There is no bundle "no such"',
    'Error: no pictures',
    'a',
  ]);
});

it('prepares pictures at every load, as they may have been freed, and not ahead of one', async () => {
  const steps: string[] = [];
  bundles.fetchPictures = async () => void steps.push('fetched');
  bundles.preparePictures = async () => void steps.push('prepared');
  bundles.provide('a', async () => {
    drawnSet('a', { pages: [{ address: 'a.png', width: 1, height: 1 }] }, {});
    return {};
  });
  bundles.preload('no such');
  for (const method of ['preload', 'load', 'load'] as const) {
    bundles[method]('a', answer);
    await play();
    steps.push(method);
  }
  expect(steps.join()).toBe('fetched,preload,prepared,load,prepared,load');
});

it('loads a part without the other parts of its bundle, and joins what they bring', async () => {
  bundles.provide('Town', async () => ({ tables: { town: 1 } }));
  bundles.provide('Town/prefab/inn', async () => ({ tables: { inn: 1 } }));
  bundles.provide('Town/prefab/mine', async () => ({ tables: { mine: 1 } }));
  bundles.provide('Lake/boat', async () => ({ tables: { boat: 1 } }));
  // `Town/no/part` has no source, so it brings just `Town`, with the inn already joined. `Lake` is
  // known only by its part and gives empty tables.
  for (const name of ['Town/prefab/inn', 'Town/no/part', 'Town/prefab/mine', 'Lake', 'Lake/boat']) {
    bundles.load(name, answer);
    await play();
  }
  expect(story).toEqual(['town,inn', 'town,inn', 'town,inn,mine', '', 'boat']);
});

it('keeps the answer from an owner that is gone', async () => {
  bundles.provide('a', async () => ({ tables: { a: 1 } }));
  const owner = { destroyed: false };
  bundles.load('a', answer, owner);
  bundles.load('a', answer);
  // The owner is looked at when the answer is due, not at the request; a dropped answer still
  // lowers `pending`.
  owner.destroyed = true;
  await play();
  expect([story, bundles.pending]).toEqual([['a'], 0]);
});
