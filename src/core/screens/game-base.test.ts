/*
 * Checks what a closing screen tells: the exit event in both cases, a stay report only from one
 * full second on.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Node, setNow, stage } from '../../engine';
import { EventMgr, kpd_Event } from '../events';
import { ZaVuDurizo } from '../reports/za-vu-durizo';
import { GameBase } from './game-base';

beforeEach(() => setNow(1e12));
afterEach(() => {
  stage.clear();
  setNow();
  vi.restoreAllMocks();
});

// 0.8 s rounds down to 0 and makes no report; 61.5 s is reported as 61.
it.each([
  [0.8, []],
  [61.5, [61]],
])('tells that the player left after %d s, and reports full seconds', (seconds, reported) => {
  const reports = vi.spyOn(ZaVuDurizo, 'StayTimeReport');
  const left = vi.fn();
  EventMgr.onEvent_custom(kpd_Event.ExitCurLayerEvent, left, {});
  const screen = stage.root.addChild(new Node());
  screen.add(GameBase).setCurGameName('钓鱼');
  // The stay is measured on destruction, so the clock has to move first.
  setNow(1e12 + seconds * 1000);
  screen.destroy();
  expect(left.mock.calls).toEqual([[{ curGameName: '钓鱼' }]]);
  expect(reports.mock.calls).toEqual(reported.map((time) => [time, '钓鱼']));
});
