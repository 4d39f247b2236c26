import { expect, type Player, playThrough } from '../../../../../tests/player';
import { GateStage } from '../../../../core/save';
import { learnIdentity, openIdentityScene } from './hidden-identity.steps';

const isBeyondGate = async (player: Player) =>
  (await player.exists('GuChangJing')) && !(await player.exists('ShiQuPrefab'));

playThrough('the prince goes through the gate', { task: 'LearnIdentity' }, async (player) => {
  await learnIdentity(player);
  expect(await isBeyondGate(player)).toBe(true);
  expect(await player.save()).toMatchObject({
    guWanShiChangIndex: GateStage.Open,
    curJuQingUnLockIndex: 'XG_1',
  });
});

const early = { task: 'SmeltYuanbao' as const, save: { guWanShiChangIndex: GateStage.Identity } };
playThrough('without its task the scene changes nothing', early, async (player) => {
  await learnIdentity(player);
  expect(await player.save()).toMatchObject({ guWanShiChangIndex: GateStage.Identity });
});

playThrough(
  'the back button leads through the gate too',
  { task: 'LearnIdentity' },
  async (player) => {
    await openIdentityScene(player);
    await player.tap('返回');
    await player.loaded();
    expect(await isBeyondGate(player)).toBe(true);
    expect(await player.save()).toMatchObject({ guWanShiChangIndex: GateStage.Identity });
  },
);

playThrough(
  'the closing picture',
  { task: 'VisitSon', scene: 'ZhaoChuShenFen2' },
  async (player) => {
    await player.wait(2);
    await player.see('敬请期待');
    await player.tap('ZhaoChuShenFen2/exitRoom');
    expect(await player.exists('ZhaoChuShenFen2')).toBe(false);
  },
);
