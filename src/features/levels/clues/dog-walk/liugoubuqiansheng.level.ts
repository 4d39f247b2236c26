/*
 * Ties the quiz to the duel. `exchange` turns each reply into a slap and a lost life for one side,
 * and `begin` looks at the player's lives once the quiz is over. With all of them intact the leash
 * appears, and the reaction named after it plays the ending.
 */
import type { Script } from '../../../../engine';
import { level, numbered, type Reactions, textHints } from '../../shared';
import { QuizLevel, type Reply, rightReply } from '../shared/quiz-level';
import { bolt, gloat, ownerIsHit, playerIsHit, slap, snarl } from './duel';
import { CLOSING, OPENING, QUESTIONS, VICTORY } from './lines';
import { park } from './scene';
import { sounds } from './sounds';

/**
 * One life for each question, so five right replies empty the owner's bar exactly.
 */
const LIVES = QUESTIONS.length;
/** From the slap to the next question, which makes 6 s from the pick. */
const SMARTING_SECONDS = 2.4;

const ANSWER = numbered([...QUESTIONS.map(rightReply), '把牵引绳拖到狗身上']);

/** 文明遛狗: five excuses for a dog off the leash, and all five must be beaten. */
class LiuGouBuQianShengScript extends QuizLevel {
  readonly scene = park();
  readonly duiList = QUESTIONS;
  readonly hints = textHints(['选择正确的话回怼对方'], [ANSWER]);
  override title = '怼赢对方';
  override music = 'sound/背景音乐';
  override speakers = [this.scene.npc, this.scene.player];
  override waitsForBubble = true;
  override endSeconds = 3;
  playerLifeNum = LIVES;
  npcLifeNum = LIVES;

  override reactions: Reactions<this> = {
    *qianyingqi() {
      this.decide('won');
      this.voice('尖叫音效');
      yield* bolt(this.scene);
      yield this.say(CLOSING);
      this.win();
    },
  };

  override *begin(): Script {
    const { scene } = this;
    scene.dog.play('bark');
    yield this.say(OPENING);
    yield* this.quiz();
    // A single wrong reply is enough to lose, but it counts only here, after the last question.
    if (this.playerLifeNum < LIVES) {
      gloat(scene);
      return this.lose();
    }
    scene.bars.active = false;
    snarl(scene);
    yield this.say(VICTORY);
    // Comes after the victory line, so the leash cannot be dragged any earlier.
    scene.caozuo.active = true;
  }

  protected *exchange({ line, isCorrect }: Reply): Script {
    const { scene } = this;
    const { player, npc } = scene;
    yield this.say(line);
    if (isCorrect) {
      yield* slap(scene, player, npc);
      // The old value is used before the decrement: the first hit gives 5 - 5 = 0, the second 5 -
      // 4 = 1, which are the places in the list of losses.
      ownerIsHit(scene, LIVES - this.npcLifeNum--);
    } else {
      yield* slap(scene, npc, player);
      this.playerLifeNum--;
      playerIsHit(scene);
    }
    this.voice('扇巴掌音效');
    yield SMARTING_SECONDS;
    // The bars move only after the pause. Both are refreshed, though just one number has changed.
    scene.playerHp.show(this.playerLifeNum / LIVES);
    scene.npcHp.show(this.npcLifeNum / LIVES);
  }
}

export default level({ script: LiuGouBuQianShengScript, sounds });
