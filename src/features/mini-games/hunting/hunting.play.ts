import { expect, type Player, playThrough } from '../../../../tests/player';
import { GuideStage } from '../../../core/save';
import { Good } from '../../../rules/good';
import { handIn } from '../../goods/bag/bag.steps';
import { goHome, goToPlace, inTown } from '../../places/shared/map/map.steps';
import { goodsHeld, takeAward } from '../shared/draw-game.steps';
import { huntChicken, huntTally } from './hunting.steps';

async function shoot(player: Player, button: string): Promise<void> {
  await player.tap(button);
  await takeAward(player);
  await player.wait(0.5);
}

playThrough('the chicken is shot and brought home', { task: 'HuntChicken' }, async (player) => {
  await huntChicken(player);
  await goHome(player);
  await handIn(player);
  expect(await player.save()).toMatchObject({
    firstStepIndex: GuideStage.FirstOrder,
    curJuQingUnLockIndex: 'DH_4',
  });
});

playThrough(
  'only five shots bring the tally',
  inTown('FindDragonTally', { firstStepIndex: GuideStage.Battlefield }),
  async (player) => {
    await goToPlace(player, 'shoulie');
    for (let shot = 0; shot < 3; shot++) await shoot(player, '狩猎');
    expect(await goodsHeld(player)).not.toContain(Good.DragonTally);
    await player.tap('exitRoom');
    await huntTally(player);
    expect(await player.save()).toMatchObject({
      curJuQingUnLockIndex: 'XG_QL1',
      shouLiChang_gongJianAd: 0,
    });
  },
);

playThrough(
  'refused shots count toward the chicken, and the guide shows the way out',
  inTown('HuntChicken', { money: 39 }),
  async (player) => {
    await goToPlace(player, 'shoulie');
    await player.tap('btn_shengZi');
    await shoot(player, '绳索20');
    await player.tap('绳索20');
    await player.see('余额不足，请去地摊或者商人处换钱再来！');
    await player.tap('btn_gongJian');
    await shoot(player, '狩猎');
    expect(await goodsHeld(player)).toContain(Good.Chicken);
    expect(await player.save()).toMatchObject({ money: 19, shouLiChang_gongJianAd: 1 });
    expect(await player.isSeen('shouLieChang/shouzhiNode')).toBe(true);
  },
);

playThrough(
  'the gun takes two videos, the net one for five uses',
  inTown('BuyFireworks', { money: 800 }),
  async (player) => {
    await goToPlace(player, 'shoulie');
    await player.tap('btn_qiang');
    await player.see('(1/2)');
    expect(await player.sees('猎枪800')).toBe(false);
    await player.tap('btn_qiang');
    await player.see('猎枪800');
    await shoot(player, '猎枪800');

    await player.tap('btn_wang');
    await player.see('免费次数5/5');
    expect(await player.sees('五连发')).toBe(false);
    for (let left = 5; left > 0; left--) await shoot(player, `免费次数${left}/5`);
    await player.tap('免费次数0');
    await player.wait(3);
    expect(await player.sees('恭喜获得')).toBe(false);
    expect(await player.save()).toMatchObject({ money: 0, shouLiChang_wangAd: 0 });
  },
);
