/*
 * Checks what a level reports when it ends and when it is first entered, with spies on the report
 * calls and a clock that the tests set. The selected level is shared state, so it is set anew
 * before each test and cleared after it.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { play } from '../../tests/kit-fixture';
import { Common5 } from '../core/common5';
import type { GameInfo } from '../core/common5/level-list';
import { ZaVuDurizo } from '../core/reports/za-vu-durizo';
import { User } from '../core/save';
import { Node, setNow, stage } from '../engine';
import { DaDianScript, WordGameBaseComptent } from './level';

class Level extends WordGameBaseComptent {}

const levels = ['one', 'two'].map((title2) => ({ title2, titleUrl: `${title2} touched` }));
const report = vi.spyOn(Common5, 'ReportDY');
const reportTime = vi.spyOn(Common5, 'ReportDYTime');
const reportStay = vi.spyOn(ZaVuDurizo, 'StayTimeReport');

beforeEach(() => {
  stage.clear();
  vi.clearAllMocks();
  Common5.selectGameInfo = levels[0] as GameInfo;
});
afterEach(() => {
  setNow();
  Common5.selectGameInfo = null;
});

it('tells how long the level was played that has just ended, not the next one', () => {
  // The first stay of 0.9 s is rounded down to 0 and sends nothing; 89.9 s gives the one report of
  // 89.
  for (const seconds of [0.9, 89.9]) {
    setNow(1_000_000);
    const scene = stage.root.addChild(new Node('level').with(Level));
    // Lets the level start, which notes its time and names. Unstarted, it would report nothing.
    play(0.05);
    setNow(1_000_000 + seconds * 1000);
    Common5.selectGameInfo = levels[1] as GameInfo;
    scene.destroy();
    Common5.selectGameInfo = levels[0] as GameInfo;
  }
  expect(reportTime.mock.calls).toEqual([['inLevel', 'one', 89]]);
  expect(reportStay.mock.calls).toEqual([[89, 'one touched']]);
});

it('tells once in a lifetime that a level was entered', () => {
  // The second 0 finds its title saved already, so three entries give two reports.
  for (const level of [0, 0, 1]) {
    Common5.selectGameInfo = levels[level] as GameInfo;
    DaDianScript.userEnterDaDian();
  }
  expect(report.mock.calls).toEqual([
    ['inLevel', 'one-玩家'],
    ['inLevel', 'two-玩家'],
  ]);
  expect(User.getDadianListGame()).toMatchObject({ one: true, two: true });
});
