/*
 * Lets the load of a screen fail and checks that the game asks for it again, by playing up to the
 * point where the screen is due. Each test runs a headless game whose `bundles.load` is replaced:
 * requests for the chosen path are answered with an error, the others go to the real loader. The
 * table covers a single failure after which the screen must appear; the last test covers a screen
 * that is no longer wanted when the connection returns.
 */
import { expect, it, vi } from 'vitest';
import { GuideStage } from '../src/core/save';
import { rentStall } from '../src/features/businesses/food-street/food-street.steps';
import { enterTavern } from '../src/features/businesses/tavern/tavern.steps';
import { winFirstLevel } from '../src/features/mini-games/poem-tiles/poem-tiles.steps';
import { leasePlace } from '../src/features/places/contract/contract.steps';
import { goHome, goToPlace } from '../src/features/places/shared/map/map.steps';
import { returnToMansion } from '../src/features/story/scenes/return-to-mansion/return-to-mansion.steps';
import { bagOf } from './goods';
import { type Beginning, launchOf, type Script } from './player/beginning';
import { Headless } from './player/headless';
import { Player } from './player/player';

const openStall: Script = async (player) => {
  await goToPlace(player, 'rk_meiShiCheng');
  await rentStall(player);
};
const openRestaurant: Script = async (player) => {
  await enterTavern(player);
  await player.tap('storey0/KaiyeBtn');
};
const playPoems: Script = async (player) => {
  await goToPlace(player, 'rk_chuJunGong');
  await winFirstLevel(player);
};
const recipe = { money: 1e9, bagGoodsList: bagOf(['长沙臭豆腐']) };

// Each row gives a description, the end of the path whose load fails, the beginning, the way to
// the screen, and a text that shows only if the second request was made and answered.
it.each<[string, string, Beginning, Script, seen: string]>([
  [
    'a talk at home',
    'juQingDialog',
    { save: { firstStepIndex: GuideStage.Cleaning } },
    async () => {},
    '跳过剧情',
  ],
  ['the search for the jade map', 'ZhaoChuYuPei', { task: 'FindTrueMap' }, goHome, '开始寻找'],
  [
    'the recipe that comes with the food street',
    'getAward',
    { task: 'LeaseFoodStreet', save: { money: 1e9 } },
    (player) => leasePlace(player, 'rk_meiShiCheng'),
    '海南椰子鸡',
  ],
  [
    "a stall's celebration",
    'kaiyeLayer',
    { task: 'OpenFiveStalls', save: recipe },
    openStall,
    '开业啦',
  ],
  [
    "a restaurant's celebration",
    'kaiyeLayer',
    { task: 'RenovateTavern', save: { money: 50_000 } },
    openRestaurant,
    '开业啦',
  ],
  ['the second level of the poems', 'level_2', { task: 'RaiseIQ' }, playPoems, '成功过关储君宫'],
  [
    'the end of the time, though he wants to leave meanwhile',
    'GameFailTimeOutView',
    { level: 'example' },
    async (player) => {
      await player.see('0:00', 100);
      await player.wait(2);
      await player.tap('主页');
      await player.tap('继续游戏');
    },
    '时间到',
  ],
  [
    'the fireworks',
    'yanHuaNode',
    { task: 'LightFireworks' },
    (player) => goToPlace(player, '好运烟花'),
    '零岁快乐',
  ],
])('asks again for %s, whose load has failed', async (_, screen, beginning, play, seen) => {
  const { stored, options } = launchOf(beginning, Date.now());
  const game = await Headless.open(stored, options);
  const { bundles } = game.game.engine;
  // Bound before it is replaced, so that the replacement can pass requests on without calling
  // itself.
  const load = bundles.load.bind(bundles);
  const failing = vi.fn();
  bundles.load = (path, answer, owner) => {
    // The mock is also the memory: once it has been called, the path loads as usual. `answer` runs
    // before the call is recorded, so a request made from within it would fail too, and be counted
    // below.
    if (!path.endsWith(`/${screen}`) || failing.mock.calls.length > 0) load(path, answer, owner);
    else game.game.engine.stage.nextFrame(() => failing(answer(new Error('offline'))));
  };
  const player = new Player(game);
  await play(player);
  await player.see(seen, 10);
  // Once, not less: a path that was never asked for would otherwise pass unnoticed.
  expect(failing).toHaveBeenCalledOnce();
  await game.close();
});

it('no longer threatens whoever is back in the mansion before the threat has loaded', async () => {
  const beginning = { task: 'ReturnToMansion' as const, save: { ChongFanHaoMenTimes: 5 } };
  const { stored, options } = launchOf(beginning, Date.now());
  const game = await Headless.open(stored, options);
  const { bundles, stage } = game.game.engine;
  const load = bundles.load.bind(bundles);
  let isOffline = true;
  bundles.load = (path, answer, owner) => {
    // Unlike above, this fails at every request until the flag is cleared.
    if (isOffline && path.endsWith('/cfhmFailNode')) {
      stage.nextFrame(() => answer(new Error('offline')));
    } else load(path, answer, owner);
  };
  const player = new Player(game);
  await returnToMansion(player);
  // From now on a repeated request would succeed. The five seconds give it time to do so, and the
  // threat must still not appear, as the player is back in the mansion.
  isOffline = false;
  await player.wait(5);
  expect(await player.exists('cfhmFailNode')).toBe(false);
  await game.close();
});
