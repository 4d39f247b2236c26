import { Common5 } from '../../../../core/common5';
import { clock, ScriptRun } from '../../../../engine';
import { ChatManager, type ChatMsg } from '../../../../rules';
import { ChatDialog as Shipped } from '../ChatDialog.screen';

const CLICK = 'sound/按键点击';

/** The messenger's conversation, with the members that no button uses yet and no player downloads. */
export class ChatDialog extends Shipped {
  /** Starts the conversation of a game day, unless it has been read. */
  showDayChatInfo(isRead: boolean, day: number): void {
    const first = this.#lines().find(({ dayIndex }) => dayIndex === day);
    if (first && !isRead) this.run(this.play(first));
  }

  /** The position of a line in the chat's file; 0 for an id that it lacks. */
  getIndexById(id: number): number {
    return Math.max(
      this.#lines().findIndex((line) => line.id === id),
      0,
    );
  }

  onBtnShareClick(): void {
    Common5.playEffect(CLICK);
  }

  /** Breaks the conversation off and hides it. */
  onBtnCloseClick(): void {
    Common5.playEffect(CLICK);
    this.unscheduleAll();
    for (const task of clock.tasksOf(this)) if (task instanceof ScriptRun) task.stop();
    this.node.active = false;
  }

  #lines(): readonly ChatMsg[] {
    return ChatManager.getPersonConfig(this.curJsonName) ?? [];
  }
}
