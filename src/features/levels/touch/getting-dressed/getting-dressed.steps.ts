import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';

export async function putOn(player: Player, ...coverings: string[]): Promise<void> {
  for (const covering of coverings) await player.drag(covering, 'shenTiTouchArea');
}

/** Plays up to the sixteenth covering; the success screen follows. */
export async function dressTheGirl(player: Player): Promise<void> {
  await ready(player);
  await putOn(player, '羽绒服', '拖鞋1', '军大衣', '床单', '地毯', '窗帘', '桌布', '纸箱');
  await player.drag('剪刀', 'qiangBiTouchArea');
  await player.wait(2);
  await putOn(player, '剪下来的墙皮', '窗户薄膜', '枕头', '猫窝', '宠物衣服node', '报纸');
  await player.swipe('yiGuiTouchArea', -90, 0);
  await player.wait(0.6);
  await putOn(player, '棉被node');
  await player.drag('锤子', '猫咪');
  await player.wait(0.8);
  await player.drag('剪刀', '猫咪');
  await player.wait(2);
  await putOn(player, '猫毛');
}
