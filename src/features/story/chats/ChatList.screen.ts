/*
 * Shows the chats of one messenger as cards and opens the conversation of the card that is tapped.
 * initView sets the channel and builds the page, then initListInfo fills its column. The dialog
 * gets initListInfo as its callback, so previews and unread marks are built anew from Messenger
 * after a visit. Common5.isOpenChatPeople is shared state: a name left there makes the list open
 * that chat as soon as it is filled.
 */
import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import { GameBase, GameType, PrefabManage, screen } from '../../../core/screens';
import { Button, Fasten, type Node, tween } from '../../../engine';
import { type ChatSummary, Messenger } from '../../../rules';
import { group, picture, text } from '../../../ui/build';
import { avatar } from './avatar';
import { emptyPage, FULL_WIDTH, Page, shortened } from './page';
import art from './pictures';
import { THEMES, type Theme } from './themes';

const PREVIEW_LETTERS = 14;
const ROW_HEIGHT = 140;
/** Between a card and the edge of the window. */
const MARGIN = 12;

/** The chats of one messenger, each with its latest line. */
export class ChatList extends GameBase {
  curChatTag: 'WX' | 'XG' = 'WX';
  #page!: Page;

  initView(channel: 'WX' | 'XG'): void {
    this.curChatTag = channel;
    // Channel and page must both stand before initListInfo, which reads them.
    this.#page = new Page(this.node, THEMES[channel], THEMES[channel].name);
    this.initListInfo();
  }

  initListInfo(): void {
    const theme = THEMES[this.curChatTag];
    const chats = Messenger.chatsOf(this.curChatTag);
    const { content } = this.#page.column;
    // The method also runs for a list that is already filled. Without this the rows would double.
    content.destroyChildren();
    for (const chat of chats) {
      const { jsonName } = chat.person;
      // A chat without a preview raises a tip but still gets its row, with no words in it.
      if (!chat.preview) PrefabManage.showTextTips(`这里没获取到内容？${jsonName}`);
      content.addChild(listItem(chat, theme, () => this.onItemListClick(jsonName)));
    }
    if (chats.length === 0) content.addChild(nobodyWrote(theme));
    // The list keeps its order, so what is unread may lie below the window.
    const position = chats.findIndex(({ isUnread }) => isUnread);
    // Goes to one end or the other: of 6 chats, an unread one at position 3 gives 0 and one at
    // position 4 gives 1. With nothing unread the position is -1 and the column stays where it is.
    if (position >= 0) this.#page.column.scrollTo({ y: position > chats.length / 2 ? 1 : 0 });
    const unread = chats.filter(({ isUnread }) => isUnread).length;
    this.#page.showStatus(unread ? `${unread}条未读` : '');

    const asked = Common5.isOpenChatPeople;
    // Cleared before the dialog opens, since its callback runs this method again and a name still
    // set would open the chat once more.
    Common5.isOpenChatPeople = '';
    if (asked) this.onItemListClick(asked);
  }

  onItemListClick(jsonName: string): void {
    // The callback may come after the list is gone, and then the refill is skipped.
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
  const column = { left: MARGIN + 138 };
  const words = shortened(preview?.contentDesc ?? '', PREVIEW_LETTERS);
  // The rim is a larger plate under the card. With a rim of 4 it is 148 high and starts 8 from the
  // edge, so 4 show on each side.
  const plate = (name: string, tint: number, rim: number) =>
    picture(name, art.bubble, { height: ROW_HEIGHT + 2 * rim, tint }).with(Fasten, {
      left: MARGIN - rim,
      right: MARGIN - rim,
    });
  return group(person.jsonName, { width: FULL_WIDTH, height: ROW_HEIGHT }, [
    isUnread ? plate('rim', theme.accent, 4) : undefined,
    plate('card', theme.paper, 0),
    avatar(person.imgPath, theme).with(Fasten, { left: MARGIN + 14 }),
    text(
      'nameStr',
      person.chatPersonName,
      { y: 26, anchorX: 0 },
      { size: 32, bold: true, color: theme.ink },
    ).with(Fasten, column),
    text(
      'contentStr',
      words,
      { y: -26, anchorX: 0 },
      { size: 28, color: isUnread ? theme.ink : theme.faintInk },
    ).with(Fasten, column),
    isUnread
      ? unreadMark()
          .set({ y: 28 })
          .with(Fasten, { right: MARGIN + 56 })
      : undefined,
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
