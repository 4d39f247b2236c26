import { expect, it } from 'vitest';
import { launchOf } from '../../../../tests/player/beginning';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import { piecesInBag } from '../../goods/bag/bag.steps';
import { takeAward } from './draw-game.steps';

it('brings every reward that was asked for, however slow, and also to a player who leaves', async () => {
  const save = { bagGoodsList: [] };
  const { stored, options } = launchOf(
    { task: 'AttackGarden', scene: 'JiaLiGong', save },
    Date.now(),
  );
  const game = await Headless.open(stored, options);
  const player = new Player(game);
  await player.loaded();
  const { bundles } = game.game.engine;
  const load = bundles.load.bind(bundles);
  const late: (() => void)[] = [];
  bundles.load = (...asked) => {
    if (asked[0].endsWith('/getAward')) late.push(() => load(...asked));
    else load(...asked);
  };
  await player.tap('btnFree');
  await player.tap('btnAD');
  await player.until(() => late.length === 2);
  await player.tap('btnAD');
  await player.tap('exitRoom');
  for (const arrive of late) arrive();
  await takeAward(player);
  await takeAward(player);
  expect(await piecesInBag(player)).toBe(6);
  await player.wait(5);
  expect([late.length, (await player.save()).dues]).toEqual([2, {}]);
  await game.close();
});
