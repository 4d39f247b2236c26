import type { Player } from '../../../../../tests/player';
import { find, tapArea } from '../shared/map.steps';
import { FRUITS, type Name, RECORD } from './record';

export const findItem = (player: Player, item: Name) =>
  find(player, item, RECORD.ChaNode[item].desc);

export async function readDiagnosis(player: Player): Promise<void> {
  await tapArea(player, 'zhenDuanShuTouchArea');
  await player.wait(0.5);
  await player.tap('zhengDuanShu');
  await player.see('诊断书');
}

/** The eight finds that leave no choice. */
export async function findExcuses(player: Player): Promise<void> {
  await readDiagnosis(player);
  await tapArea(player, 'qianBaoTouchArea');
  await player.wait(0.5);
  await player.tap('qianBaoNode');
  await player.see('前女友');
  await tapArea(player, 'hengFuTouchArea');
  await player.wait(1);
  await findItem(player, 'JieHunBianLiHun');
  await findItem(player, 'YiLuoQianTiao');
  const gifts = { shuaTong: 'ChangFenShouGe', jiaoDai: 'JiaoDai', baiJiu: 'ZiXuanYiPing' } as const;
  for (const [gift, item] of Object.entries(gifts)) {
    await player.drag(gift, 'nanShengTouchArea');
    await player.wait(3);
    await findItem(player, item);
  }
  await player.drag('shouJi', 'shouJiTouchArea');
  await player.wait(1);
  await findItem(player, 'HunLiZhiBo');
}

/** Lays dates, peanuts, longans and seeds on the plates with these indexes, each as quickly as a tap. */
export async function layFruits(player: Player, plates = [0, 1, 2, 3]): Promise<void> {
  for (const [i, fruit] of FRUITS.entries()) {
    await player.drag(fruit, `guoPanArea${plates[i]}`, 0.1);
  }
}

export async function cutTheGift(player: Player): Promise<void> {
  await findExcuses(player);
  await findItem(player, 'ChiYiGeCai');
  await layFruits(player);
  await findItem(player, 'ZaoShengGuiZi');
}
