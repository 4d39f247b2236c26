import { GameType } from '../../../core/base/game-type';
import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import { GameBase } from '../../../core/screens/game-base';
import { PrefabManage } from '../../../core/screens/prefab-manage';
import { screen } from '../../../core/screens/screen';
import { Button, type Node, stage, tween } from '../../../engine';
import { type ChatSummary, Messenger } from '../../../rules';
import { group, picture, text } from '../../../ui/build';
import { avatar } from './avatar';
import { emptyPage, Page, shortened } from './page';
import art from './pictures';
import { THEMES, type Theme } from './themes';

const PREVIEW_LETTERS = 14;
const ROW_HEIGHT = 140;

/** The chats of one messenger, each with its latest line. */
export class ChatList extends GameBase {
  curChatTag: 'WX' | 'XG' = 'WX';
  #page!: Page;

  initView(channel: 'WX' | 'XG'): void {
    this.curChatTag = channel;
    this.#page = new Page(this.node, THEMES[channel], THEMES[channel].name);
    this.initListInfo();
  }

  initListInfo(): void {
    const theme = THEMES[this.curChatTag];
    const chats = Messenger.chatsOf(this.curChatTag);
    const { content } = this.#page.column;
    content.destroyChildren();
    for (const chat of chats) {
      const { jsonName } = chat.person;
      if (!chat.preview) PrefabManage.showTextTips(`这里没获取到内容？${jsonName}`);
      content.addChild(listItem(chat, theme, () => this.onItemListClick(jsonName)));
    }
    if (chats.length === 0) content.addChild(nobodyWrote(theme));
    // The list keeps its order, so what is unread may lie below the window.
    const position = chats.findIndex(({ isUnread }) => isUnread);
    if (position >= 0) this.#page.column.scrollTo({ y: position > chats.length / 2 ? 1 : 0 });
    const unread = chats.filter(({ isUnread }) => isUnread).length;
    this.#page.showStatus(unread ? `${unread}条未读` : '');

    const asked = Common5.isOpenChatPeople;
    Common5.isOpenChatPeople = '';
    if (asked) this.onItemListClick(asked);
  }

  onItemListClick(jsonName: string): void {
    PrefabManage.open(GameType.ChatDialog, { owner: this }, (dialog) =>
      dialog.enterDialog(jsonName, undefined, () => this.destroyed || this.initListInfo()),
    );
  }
}

function listItem(
  { person, preview, isUnread }: ChatSummary,
  theme: Theme,
  open: () => void,
): Node {
  const size = { width: Math.min(stage.visibleWidth - 24, 720), height: ROW_HEIGHT };
  const left = -size.width / 2;
  const column = { x: left + 138, anchorX: 0 };
  const words = shortened(preview?.contentDesc ?? '', PREVIEW_LETTERS);
  const rim = { width: size.width + 8, height: size.height + 8, tint: theme.accent };
  return group(person.jsonName, size, [
    isUnread ? picture('rim', art.bubble, rim) : undefined,
    picture('card', art.bubble, { ...size, tint: theme.paper }),
    avatar(person.imgPath, theme).set({ x: left + 70 }),
    text(
      'nameStr',
      person.chatPersonName,
      { ...column, y: 26 },
      { size: 32, bold: true, color: theme.ink },
    ),
    text(
      'contentStr',
      words,
      { ...column, y: -26 },
      { size: 28, color: isUnread ? theme.ink : theme.faintInk },
    ),
    isUnread ? unreadMark().set({ x: -left - 56, y: 28 }) : undefined,
  ]).with(Button, { handler: open, pressedScale: 0.98 });
}

function unreadMark(): Node {
  const mark = group('unread', {}, [
    picture('flag', ui.disc, { width: 48, height: 48, tint: 0xee4b40 }),
    text('caption', '新', { y: 1 }, { size: 26, bold: true, color: 0xffffff }),
  ]);
  tween(mark)
    .to(0.5, { scale: 1.18 }, 'sineInOut')
    .to(0.5, { scale: 1 }, 'sineInOut')
    .repeat()
    .start();
  return mark;
}

function nobodyWrote({ faintInk }: Theme): Node {
  return text('empty', '还没有人找你', { width: 500, height: 700 }, { size: 32, color: faintInk });
}

export default screen({ build: () => emptyPage('ChatList').with(ChatList), script: ChatList });
