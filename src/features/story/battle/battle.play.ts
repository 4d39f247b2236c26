import { expect, playThrough } from '../../../../tests/player';
import { Taken } from '../../../core/save';
import { goToPlace } from '../../places/shared/map/map.steps';
import { attack, fightBattle } from './battle.steps';

for (const [task, taken, next] of [
  ['AttackWall', Taken.Nothing, 'XG_11'],
  ['TakeWall', Taken.Wall, 'XG_13'],
  ['TakeSingersPalace', Taken.SingersPalace, 'XG_16'],
  ['AttackGarden', Taken.SingersPalace, 'XG_QL8'],
  ['AttackGardenAgain', Taken.SingersPalace, 'XG_20'],
  ['TakeGarden', Taken.Garden, 'XG_QL11'],
  ['AttackPrincesPalace', Taken.QueensPalace, 'XG_27'],
  ['TakeRoyalPalace', Taken.RoyalPalace, 'XG_29'],
] as const) {
  playThrough(`${task}: its battle takes the whole price`, { task }, async (player) => {
    await fightBattle(player);
    expect(await player.save()).toMatchObject({
      yuanBao: 0,
      xiaoYanZhanChangStatus: taken,
      curJuQingUnLockIndex: next,
    });
  });
}

playThrough(
  'the drum starts the battle, and hurries it',
  { task: 'TakeSingersPalace' },
  async (player) => {
    await attack(player);
    await player.wait(20);
    // Eleven exchanges take 15 s at their own pace, and 5 s to the drum.
    for (let beat = 0; beat < 9; beat++) {
      await player.tap('jiGuSpine');
      await player.wait(0.4);
    }
    await player.see('拿下佳丽宫', 4);
    // It still sounds, for nobody.
    await player.tap('jiGuSpine');
    expect(await player.sees('拿下佳丽宫')).toBe(true);
  },
);

playThrough(
  'a battle that was left, or cut off, is fought again for the same price',
  { task: 'TakeSingersPalace' },
  async (player) => {
    await attack(player);
    await player.tap('jiGuSpine');
    await player.wait(3);
    await player.tap('xiaoYanZhanChang/exitRoom');
    await player.tap('rk_xiaoYanZhanChang');
    await player.tap('jiGuSpine');
    await player.restart();
    await goToPlace(player, 'rk_xiaoYanZhanChang');
    await player.tap('jiGuSpine');
    await player.see('拿下佳丽宫', 30);
    expect(await player.save()).toMatchObject({ yuanBao: 0, isBattlePaid: false });
  },
);
