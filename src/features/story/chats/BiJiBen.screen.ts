import { screen } from '../../../core/screens';
import { ChatManager } from '../../../rules';
import { LATER_ME, ME } from './avatar';
import { Conversation, type Manner } from './conversation';
import { emptyPage } from './page';
import { THEMES } from './themes';

/** The diary, in which the hero writes to his later self. The story has no script for it yet. */
export class BiJiBen extends Conversation {
  /** There is only one diary, so it needs no opener to name it. */
  override start(): void {
    if (!this.curJsonName) this.enterDialog('RiJiBen');
  }

  /** It is opened with whatever index is current. Unless that is its own, it takes its latest entry. */
  override enterDialog(jsonName: string, index = '', whenFinished?: () => void): void {
    const isOwn = ChatManager.isChatTypeIncludeEventIndex('RJB', index);
    const latest = ChatManager.getChatRecordDataByJson(jsonName)?.slice(-1)[0];
    super.enterDialog(jsonName, isOwn ? index : latest?.indexStr, whenFinished);
  }

  protected mannerOf(): Manner {
    return {
      theme: THEMES.RJB,
      title: THEMES.RJB.name,
      stepSeconds: 0.5,
      letterSeconds: 0.04,
      answerLetters: 6,
      purse: 'money',
      authorOf: ({ speaker }) =>
        speaker === 'me'
          ? { portrait: ME, name: '现在的我' }
          : { portrait: LATER_ME, name: '未来的我' },
    };
  }
}

export default screen({ build: () => emptyPage('BiJiBen').with(BiJiBen), script: BiJiBen });
