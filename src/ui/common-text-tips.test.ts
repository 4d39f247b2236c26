import { expect, it } from 'vitest';
import { GameType } from '../core/base/game-type';
import { layer } from '../core/base/layers';
import { openCanvas } from '../core/screens/canvas';
import { PrefabManage } from '../core/screens/prefab-manage';
import { provideScreen } from '../core/screens/screen';
import { texts } from '../dev/inspect';
import { bundles, stage } from '../engine';

it('opens a tip by its screen type, which leaves nothing behind', async () => {
  provideScreen(GameType.CommonTextTips, () => import('./CommonTextTips.screen'));
  openCanvas();
  PrefabManage.open(GameType.CommonTextTips, {}, (tip) => tip.initView('金币不足'));
  await bundles.settled();
  stage.step(0.1);
  expect(texts()).toEqual(['金币不足']);
  for (let second = 0; second < 4; second++) stage.step(1);
  expect([texts(), layer('prefabLayer')?.children]).toEqual([[], []]);
});
