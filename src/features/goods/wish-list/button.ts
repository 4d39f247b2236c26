import { GameType, PrefabManage } from '../../../core/screens';
import type { Node } from '../../../engine';
import { iconButton } from '../../../ui/icon-button';
import art from './button.pictures';

/** For the first home and the grocery. */
export function wishListButton(): Node {
  return iconButton('心愿清单', art.wishes, () => PrefabManage.open(GameType.XinYuanDan));
}
