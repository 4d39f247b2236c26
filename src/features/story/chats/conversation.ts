import { Common5 } from '../../../core/common5';
import { ReadDownwards } from '../../../core/common5/tip-place';
import { things } from '../../../core/pictures';
import { PrefabManage } from '../../../core/screens';
import { Button, Component, HEIGHT, type Node, type Script } from '../../../engine';
import { ChatManager, type ChatMsg, Messenger } from '../../../rules';
import { bell, effect } from '../../../sound';
import { group } from '../../../ui/build';
import { Typewriter } from '../../../ui/typewriter';
import { AnswerBar, FOOTER_HEIGHT, transferPanel } from './answers';
import { actingAvatar, avatar } from './avatar';
import { messageRow, wordBubble, writingBubble } from './bubbles';
import { isTransfer, itemCard, pictureCard, transferCard, voiceBubble } from './cards';
import { FULL_WIDTH, Page, shortened } from './page';
import type { Theme } from './themes';

/** In what the messenger and the diary differ. */
export interface Manner {
  theme: Theme;
  title: string;
  /** From one line to the next. */
  stepSeconds: number;
  /** New lines are typed at this pace; without it they come whole. */
  letterSeconds?: number;
  /** Longer answers are cut on their buttons. */
  answerLetters: number;
  /** What the player's transfers are paid in. */
  purse: 'yuanBao' | 'money';
  whenPaid?(amount: number): void;
  /** Whose picture stands beside a line, and the name above it, if any. */
  authorOf(line: ChatMsg): { portrait: string; name?: string };
}

const COINS = { yuanBao: things.yuanbao, money: things.coin };
/** The share of the pause between two lines after which the partner is seen to write. */
const WRITES_AFTER = 0.4;
/** How long an avatar moves the mouth for one letter. */
const MOUTH_SECONDS = 0.08;
const SENT = effect(0.4, bell(480, 0.14, { to: 1180, colour: 0.3 }));

const isMine = (line: ChatMsg) => line.speaker === 'me';

/**
 * Plays the script that waits in a chat: the partner's lines come by themselves, the player's are
 * offered as answers. Where none waits, it shows all that was written.
 */
export abstract class Conversation extends Component {
  curJsonName = '';
  finishDialogCallFunc: (() => void) | undefined;
  #manner!: Manner;
  #page!: Page;
  #bar!: AnswerBar;
  /** The finishing line, from when it is shown until its script is finished. */
  #finishing: ChatMsg | undefined;

  protected abstract mannerOf(jsonName: string): Manner;

  enterDialog(jsonName: string, index?: string, whenFinished?: () => void): void {
    const manner = this.mannerOf(jsonName);
    this.curJsonName = jsonName;
    this.finishDialogCallFunc = whenFinished;
    this.#manner = manner;
    this.#page = new Page(this.node, manner.theme, manner.title, FOOTER_HEIGHT);
    this.#page.column.node.add(ReadDownwards);
    this.#bar = new AnswerBar(manner.theme);
    this.node.addChild(this.#bar.node);

    const first = Messenger.firstUnread(jsonName, index);
    if (first) {
      this.run(this.play(first));
      return;
    }
    for (const line of Messenger.history(jsonName)) this.#show(line, false);
    this.#page.column.scrollTo({ y: 1 });
    this.#offerExit();
  }

  /** A player who leaves in the pause after the last line has read the script to its end. */
  override onDestroy(): void {
    this.#finish();
  }

  protected *play(line: ChatMsg): Script {
    const { letterSeconds, stepSeconds, theme } = this.#manner;
    if (line.isFinish) this.#finishing = line;
    const label = this.#show(line, true).find('contentStr');
    if (label && letterSeconds) {
      yield (done) => label.add(Typewriter, { letterSeconds }).write(line.contentDesc, done);
    }

    const following = this.#linesAfter(line);
    const reply = following.find((next) => !isMine(next));
    yield stepSeconds * WRITES_AFTER;
    const dots = reply && this.#addRow(reply, writingBubble(theme), 0);
    if (dots) this.#page.showStatus(theme.writing);
    yield stepSeconds * (1 - WRITES_AFTER);
    dots?.destroy();
    this.#page.showStatus('');

    if (reply) {
      Common5.playEffect('sound/手机收到消息');
      this.run(this.play(reply));
    } else if (following.length > 0) {
      this.#offer(following);
    } else if (line.isFinish) {
      this.#finish();
      this.#offerExit();
    }
  }

  #linesAfter({ next = [] }: ChatMsg): ChatMsg[] {
    const file = ChatManager.getPersonConfig(this.curJsonName) ?? [];
    return (typeof next === 'number' ? [next] : next).flatMap((id) => {
      const line = ChatManager.getChatMsgByIndex(file, id);
      if (!line) PrefabManage.showTextTips('index配置出错');
      return line ?? [];
    });
  }

  #offer(lines: ChatMsg[]): void {
    const paid = lines.find((line) => isTransfer(line) && Messenger.isPaid(this.curJsonName, line));
    if (paid) {
      this.#send(paid);
      return;
    }
    const answers = lines.map((line) => {
      const words = isTransfer(line) ? `转账 ${line.contentDesc}` : line.contentDesc;
      return {
        caption: shortened(words, this.#manner.answerLetters),
        isTransfer: isTransfer(line),
        choose: () => (isTransfer(line) ? this.#askToPay(line, lines) : this.#send(line)),
      };
    });
    this.#bar.offer(answers);
  }

  #send(line: ChatMsg): void {
    Common5.playRecipe(SENT);
    this.run(this.play(line));
  }

  /** Closing the panel offers the same answers again. */
  #askToPay(transfer: ChatMsg, answers: ChatMsg[]): void {
    const { theme, title, purse, stepSeconds, whenPaid, authorOf } = this.#manner;
    const payee = authorOf({ ...transfer, speaker: 'other' });
    const panel = transferPanel({
      payee: payee.name ?? title,
      avatar: avatar(payee.portrait, theme),
      amount: transfer.contentDesc,
      coin: COINS[purse],
      confirm: () => {
        if (!Messenger.pay(this.curJsonName, transfer, purse)) {
          PrefabManage.showTextTips('金额不够，无法转账');
          return;
        }
        panel.destroy();
        Common5.playEffect('sound/钱币入账');
        this.#send(transfer);
        whenPaid?.(Number(transfer.contentDesc));
      },
      close: () => {
        panel.destroy();
        this.scheduleOnce(() => this.#offer(answers), stepSeconds);
      },
    });
    this.node.addChild(panel);
  }

  /** Adds a line to the column, and returns its bubble. */
  #show(line: ChatMsg, isNew: boolean): Node {
    const body = this.#bodyOf(line, isNew);
    this.#addRow(line, body, isNew ? line.contentDesc.length * MOUTH_SECONDS : undefined);
    return body;
  }

  #bodyOf(line: ChatMsg, isNew: boolean): Node {
    const { theme, purse } = this.#manner;
    switch (line.contentType) {
      case 'zhuanZhang':
        return transferCard(line, COINS[isMine(line) ? purse : 'money'], isNew);
      case 'TeShuWuPin':
        return itemCard(line, theme, isNew);
      case 'img':
        return pictureCard(line, theme);
      case 'SOUND':
        return voiceBubble(line, theme);
      default:
        return wordBubble(line.contentDesc, theme, isMine(line));
    }
  }

  /** A new row has a living avatar, which speaks for so many seconds; an old one has a still. */
  #addRow(line: ChatMsg, body: Node, speaks: number | undefined): Node {
    const { theme, authorOf } = this.#manner;
    const { portrait, name } = authorOf(line);
    const isNew = speaks !== undefined;
    const face = isNew
      ? actingAvatar(portrait, theme, line.mood ?? 'neutral', speaks)
      : avatar(portrait, theme);
    const row = messageRow({ isMine: isMine(line), avatar: face, body, name, isNew }, theme);
    const { column } = this.#page;
    column.content.addChild(row);
    if (isNew) column.scrollTo({ y: 1 }, 0.1);
    return row;
  }

  #finish(): void {
    const line = this.#finishing;
    if (!line) return;
    this.#finishing = undefined;
    Messenger.finish(this.curJsonName, line, this.finishDialogCallFunc);
  }

  /** From now on a tap anywhere closes the screen. The column still scrolls, and its cards work. */
  #offerExit(): void {
    const exit = { handler: () => this.node.destroy(), pressedScale: 1 };
    const whole = { width: FULL_WIDTH, height: HEIGHT };
    this.#page.column.node.addChild(group('EndGame', whole).with(Button, exit), 0);
    this.#bar.node.add(Button, exit);
    this.#bar.showHint('轻点屏幕返回');
  }
}
