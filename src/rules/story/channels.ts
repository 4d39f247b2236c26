import { User } from '../../core/save';
import { GameType, PrefabManage } from '../../core/screens';
import type { Node } from '../../engine';
import type { ChatChannel } from './texts/types';

/** Opens a messenger, the diary ("RJB"), or the dialogue box, which alone takes a parent. */
export function openJuQingOrChat(channel: ChatChannel | 'RJB', parent?: Node | null): void {
  switch (channel) {
    case 'DH':
      // As its owner, the parent gets one box, though the story asks again while it loads.
      PrefabManage.open(GameType.JuQingDialog, { parent, owner: parent, mustCome: true });
      break;
    case 'RJB':
      openConversation(GameType.BiJiBen, 'RiJiBen');
      break;
    case 'WX':
    case 'XG':
      PrefabManage.open(GameType.ChatList, {}, (list) => list.initView(channel));
  }
}

export function openConversation(
  screen: GameType.ChatDialog | GameType.BiJiBen,
  jsonName: string,
  index = User.getCurJuQingUnLockIndex(),
): void {
  PrefabManage.open(screen, {}, (view) => view.enterDialog(jsonName, index));
}
