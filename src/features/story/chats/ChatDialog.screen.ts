/*
 * Supplies what sets the two messengers apart from other conversations: theme, title, pace,
 * currency, the report on a payment and the portraits. Conversation asks for them through
 * mannerOf, which looks the chat up by its jsonName and throws if there is none.
 */
import { ENTERTYPE, ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import { screen } from '../../../core/screens';
import { ChatManager } from '../../../rules';
import { ME } from './avatar';
import { Conversation, type Manner } from './conversation';
import { emptyPage } from './page';
import { THEMES } from './themes';

/** A conversation in one of the two messengers. */
export class ChatDialog extends Conversation {
  protected mannerOf(jsonName: string): Manner {
    const chat = ChatManager.getConfigByJsonName(jsonName);
    if (!chat) throw new Error(`There is no chat "${jsonName}"`);
    return {
      theme: chat.type === 'XG' ? THEMES.XG : THEMES.WX,
      title: chat.chatPersonName,
      stepSeconds: 1,
      answerLetters: 11,
      purse: 'yuanBao',
      whenPaid: (amount) => ZaVuDurizo.EnterReport(ENTERTYPE.XUANGUAN, `转账${amount}`),
      authorOf({ speaker }) {
        if (speaker === 'me') return { portrait: ME };
        // A speaker without a configuration of his own gets the picture of the chat itself.
        return { portrait: (ChatManager.getConfigByJsonName(speaker) ?? chat).imgPath };
      },
    };
  }
}

export default screen({
  build: () => emptyPage('ChatDialog').with(ChatDialog),
  script: ChatDialog,
});
