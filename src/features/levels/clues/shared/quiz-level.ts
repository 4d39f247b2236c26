import { kpd_Event } from '../../../../core/events/event-enum';
import { EventMgr } from '../../../../core/events/event-mgr';
import { Ending, type Script } from '../../../../engine';
import { DuiChoosePrefab, replyList } from '../../../../kit/choices/replies';
import { Level, type Line } from '../../shared';

export interface Reply {
  /** On its button. */
  str: string;
  line: Line;
  isCorrect: boolean;
}

export interface Question {
  npcAsk: Line;
  answerArray: readonly Reply[];
}

/** The upper edge of the replies: the people stand above y = 950 of their set. */
const REPLIES_Y = -300;

export const rightReply = ({ answerArray }: Question): string =>
  answerArray.find(({ isCorrect }) => isCorrect)?.str ?? '';

export const linesOf = (questions: readonly Question[]): Line[] =>
  questions.flatMap(({ npcAsk, answerArray }) => [npcAsk, ...answerArray.map(({ line }) => line)]);

/** The frame of the wars of words: a jibe, three replies, and a blow for who loses the exchange. */
export abstract class QuizLevel extends Level {
  abstract readonly duiList: readonly Question[];
  /** The number of the current question. */
  curSchedule = 0;

  readonly #panel = replyList(REPLIES_Y).get(DuiChoosePrefab) as DuiChoosePrefab;
  #pick = 0;
  #picked = new Ending();

  /** From the tap on a reply until the next question. Deciding the level in it ends the quiz. */
  protected abstract exchange(reply: Reply): Script;

  override onLoad(): void {
    super.onLoad();
    this.scene.root.addChild(this.#panel.node);
    EventMgr.onEvent_custom(kpd_Event.DuiChooseResult, this.#chosen, this);
  }

  /** Asks the questions in turn. Each can be answered while it is still being spoken. */
  protected *quiz(): Script {
    for (const { npcAsk, answerArray } of this.duiList) {
      this.say(npcAsk);
      this.#picked = new Ending();
      this.#panel.setDuiChooseList(answerArray);
      this.#panel.node.active = true;
      yield this.#picked.wait;
      yield* this.exchange(answerArray[this.#pick] as Reply);
      if (this.result) return;
      this.curSchedule++;
    }
  }

  #chosen({ touchIndex }: { touchIndex: number }): void {
    this.#panel.node.active = false;
    this.#pick = touchIndex;
    this.#picked.reach();
  }
}
