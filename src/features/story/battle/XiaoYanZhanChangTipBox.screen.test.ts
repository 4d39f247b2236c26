/*
 * Checks when an attack's price is taken, by holding back the battlefield's loading until a test
 * answers it. The setup wraps bundles.load and stores a callback for a battlefield path; calling
 * it continues the real load, or reports an error if given one.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { User } from '../../../core/save';
import { GameType, LOAD_TIMEOUT_SECONDS, openCanvas, PrefabManage } from '../../../core/screens';
import { bundles, stage } from '../../../engine';

const player = new Player(new Headless());
let answers: ((error?: unknown) => void)[];

/** Asks for the first battle, whose battlefield is not there yet. */
async function attack(): Promise<void> {
  PrefabManage.open(GameType.XiaoYanZhanChangTipBox, {}, (briefing) => briefing.initView(0));
  await player.see('攻城将消耗20万元宝');
  await player.tap('进入战斗');
}

beforeEach(() => {
  openCanvas();
  User.initiUser_custom();
  User.setYuanBao(400_000);
  answers = [];
  // Bound before the spy replaces it, so the stored answers can still reach the real loader.
  const load = bundles.load.bind(bundles);
  vi.spyOn(bundles, 'load').mockImplementation((path, answer) => {
    if (!path.startsWith('XiaoYanZhanChang')) return load(path, answer);
    answers.push((error) => (error ? answer(error) : load(path, answer)));
  });
});

afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
});

it('takes the yuanbao once the battlefield is there, and once for two requests', async () => {
  await attack();
  // Waits past the load timeout: one request is pending and nothing has been paid.
  await player.wait(LOAD_TIMEOUT_SECONDS + 0.1);
  expect([answers.length, User.getYuanBao()]).toEqual([1, 400_000]);
  await attack();
  for (const answer of answers) answer();
  await player.until(() => player.exists('jiGuSpine'));
  // Two answered requests cost 200,000 once; paying for both would leave 0.
  expect([answers.length, User.getYuanBao()]).toEqual([2, 200_000]);
});

it('takes nothing for a battlefield that does not load, or that the player can no longer pay', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  await attack();
  answers[0]?.(new Error('offline'));
  await player.see('加载失败');
  expect(User.getYuanBao()).toBe(400_000);

  await attack();
  // Lowered after the attack, since the briefing checks the balance before it requests the
  // battlefield. One yuanbao short of 200,000 tests the boundary of the second check.
  User.setYuanBao(199_999);
  answers[1]?.();
  await player.see('元宝数量不足！');
  expect([User.getYuanBao(), await player.exists('jiGuSpine')]).toEqual([199_999, false]);
});
