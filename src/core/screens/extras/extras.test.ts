/*
 * Runs loaders that screens don't use yet against content supplied by the test, some of which is
 * missing or fails. Both tests advance through `frames`, which lets pending loads settle and then
 * steps the stage.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { bundles, Node, stage } from '../../../engine';
import { handleFM_custom } from '../../base/fm-interface';
import { GameType } from '../../base/game-type';
import { openCanvas } from '../canvas';
import { provideScreen } from '../screen';
import { BundleMgr } from './loaders';
import { PrefabManage } from './prefab-manage';

afterEach(() => vi.restoreAllMocks());

async function frames(count: number): Promise<void> {
  for (let frame = 0; frame < count; frame++) {
    await bundles.settled();
    stage.step(1 / 60);
  }
}

it('replaces the canvas by a scene only when that has loaded', async () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  const ran = vi.fn();
  const onStage = () => stage.root.children.map(({ name }) => name);
  bundles.provide('Film', async () => ({ scenes: { credits: () => new Node('credits') } }));
  openCanvas();
  BundleMgr.runScene_custom('Film', 'trailer', handleFM_custom(ran));
  await frames(2);
  // The bundle loads but lacks `trailer`: one error is logged, the handle doesn't run and the
  // canvas stays.
  expect([onStage(), error.mock.calls.length, ran.mock.calls.length]).toEqual([['Canvas'], 1, 0]);
  BundleMgr.runScene_custom('Film', 'credits', handleFM_custom(ran));
  await frames(2);
  expect([onStage(), ran.mock.calls.length]).toEqual([['credits'], 1]);
});

it('preloads all screens, also those behind one that fails', async () => {
  const fetched: GameType[] = [];
  for (const type of [GameType.GM, GameType.Setting]) {
    provideScreen(type, async () => {
      // Noted before the failure, so a failed fetch counts as tried.
      fetched.push(type);
      throw new Error('offline');
    });
  }
  void PrefabManage.preloadAllPrefab();
  await frames(6);
  // Sorted because the order of fetching comes from the screen table, not from the loop above.
  expect(fetched.sort()).toEqual([GameType.GM, GameType.Setting]);
});
