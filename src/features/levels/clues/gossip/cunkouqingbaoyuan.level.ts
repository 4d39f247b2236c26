/*
 * Plays the quiz as a duel: QuizLevel asks the questions, and exchange answers each reply with a
 * line, a bolt and its damage. A right reply earns its hint and costs the gossip something; a
 * wrong one takes a heart.
 */
import type { Script } from '../../../../engine';
import { hintList, level } from '../../shared';
import { QuizLevel, type Reply, rightReply } from '../shared/quiz-level';
import { defeat, recover, singeGirl, singeGossip, strike, surrender } from './lightning';
import { QUESTIONS } from './lines';
import { LIVES, village } from './scene';
import { sounds } from './sounds';

const REELING_SECONDS = 1.5;

/** 村口情报员: lightning strikes whoever loses an exchange with the village gossip. */
class CunKouQingBaoYuan extends QuizLevel {
  readonly scene = village();
  readonly duiList = QUESTIONS;
  readonly hints = hintList(QUESTIONS.map(rightReply));
  override title = '帮助女生回怼';
  override music = '';
  override speakers = [this.scene.gossip, this.scene.girl];
  override endSeconds = 1;
  healthPoint = LIVES;
  #hits = 0;

  override *begin(): Script {
    yield* this.quiz();
    // A quiz lost on the way comes back with a result set, and must not run on into the surrender
    // and the win.
    if (this.result) return;
    surrender(this.scene);
    this.win();
  }

  protected *exchange({ line, isCorrect }: Reply): Script {
    const { scene } = this;
    yield this.say(line);
    this.voice('雷');
    yield* strike(scene, isCorrect ? scene.gossip : scene.girl);
    if (isCorrect) {
      this.hint(this.curSchedule);
      // Counts right replies rather than questions, so a mistake skips none of the gossip's
      // losses.
      singeGossip(scene, this.#hits++);
    } else {
      // Decremented first, so the hearts go from the last: with 2 lives the first mistake puts out
      // hearts[1], the second hearts[0].
      scene.hearts[--this.healthPoint]?.set({ active: false });
      singeGirl(scene, this.healthPoint);
    }
    yield REELING_SECONDS;
    if (this.healthPoint > 0) return recover(scene);
    defeat(scene);
    this.lose();
  }
}

export default level({ script: CunKouQingBaoYuan, sounds });
