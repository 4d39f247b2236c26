import { Common5 } from '../../../../core/common5';
import { PrefabManage, screen } from '../../../../core/screens';
import {
  Blocker,
  Component,
  Ending,
  HEIGHT,
  Node,
  type Script,
  type ScriptRun,
  tween,
} from '../../../../engine';
import { Speech } from '../../../../kit/clues/speech';
import { think } from '../../../../people/movements/feelings';
import { MainTaskIdEnum, TaskManager, UserManager } from '../../../../rules';
import { effects, music, soundBank, speech } from '../../../../sound';
import { group, labelOf, OUTLINED, text } from '../../../../ui/build';
import { unasked } from '../../../../ui/popup';
import { SpeechBubble } from '../../../../ui/speech-bubble';
import { showTaskResult } from '../../result';
import { sceneHint, titleFrame } from '../frame';
import { answerBubble, BUNDLE, Hearts } from './controls';
import { Office } from './office';
import { type Answer, LV10042Config as CONFIG, HINT, opening, RESULT, wholeLine } from './talk';

const TITLE = '完成私人助理招聘';
/** Of the player's gold. */
const STOLEN_SHARE = 0.7;
const [HER, HIM] = [0, 1];
/** A bubble counts its time from when it has grown. */
const GROWING_SECONDS = 0.2;

/** Seven right answers hire the assistant, who is a spy. */
class LV10042 extends Component {
  readonly #office = new Office();
  readonly #speech = new Speech([this.#office.people, this.#office.hero], { bundle: BUNDLE });
  readonly #hearts = new Hearts();
  readonly #steps = text('steps', '', { x: -232, y: 510 }, { ...OUTLINED, size: 40 });
  readonly #button = group('button', { y: -490 });
  #talk: ScriptRun | undefined;
  #isHired = false;

  override onLoad(): void {
    this.node.addChildren(this.#office.set, this.#hearts.node.set({ y: 414 }), this.#steps);
    this.node.addChildren(this.#speech.node, this.#button, titleFrame(TITLE), sceneHint(HINT));
    // The player has read the opening of his line already: it shows whole.
    (this.#speech.node.child(`qiPao_${HIM}`).get(SpeechBubble) as SpeechBubble).isTyped = false;
    PrefabManage.showTextTips(TITLE);
    this.startGame();
  }

  startGame = (): void => {
    Common5.playMusicCustom(BUNDLE, 'sound1/面试，换衣服关卡');
    this.#office.reset();
    this.#hearts.reset();
    this.#talk = this.run(this.#interview());
  };

  *#interview(): Script {
    const steps = labelOf(this.#steps);
    steps.text = '';
    yield 1.5;
    this.#office.people.play(think);
    yield this.#say(HER, CONFIG.startWord, 1.5, 1, 'sound1/开场白');
    let score = CONFIG.initScore;
    for (const [gameIndex, turn] of CONFIG.content.entries()) {
      steps.text = `${gameIndex + 1}/${CONFIG.content.length}`;
      const answer = yield* this.#ask(turn);
      yield this.#say(HIM, wholeLine(answer), 1.5);
      this.#office.react(answer.score > 0);
      yield this.#say(HER, answer.npc, answer.time + 0.2);
      score += answer.score;
      if (score < 0) break;
      this.#hearts.show(score);
    }
    yield 1;
    yield* score >= CONFIG.totalScore ? this.succ() : this.fail();
  }

  *succ(): Script {
    this.#hire();
    this.#say(HER, CONFIG.succText, 3.2, 1, 'sound1/通关成功语音');
    yield 3.2;
    this.#showWon();
  }

  *fail(): Script {
    this.#office.refuse();
    this.#say(HER, CONFIG.failText, 4.1, 1, 'sound1/通关失败语音');
    yield 4.1;
    showTaskResult(this, (result) =>
      result.initView3(RESULT, false, this.startGame, (keep) => {
        if (this.#isHired) return keep();
        Common5.ReportDY('inLevel', '面试秘书关卡-AD-提示');
        // After a late video the next interview is under way.
        this.#talk?.stop();
        this.#button.destroyChildren();
        this.#hire();
        this.#showWon();
      }),
    );
  }

  #hire(): void {
    this.#isHired = true;
    this.#office.hire();
  }

  #showWon(): void {
    const loss = Math.trunc(UserManager.getCurMoney() * STOLEN_SHARE);
    const words = `美女竟是林家奸细，盗取了公司重要机密，损失${Common5.getNumberChangeHanzi(loss)}`;
    const bear = () => {
      UserManager.subMoney(loss);
      this.#end();
    };
    const recover = () => {
      Common5.ReportDY('inLevel', '面试秘书关卡-AD-追回资产');
      this.#end();
    };
    showTaskResult(this, (result) => result.initView3(RESULT, true, bear, recover, words));
  }

  #end(): void {
    Common5.playMusic('sound/背景音');
    TaskManager.finishCurMainTask(MainTaskIdEnum.HireAssistant);
    this.node.destroy();
  }

  /** The line stays for `seconds`, and then fades. Returns how long that takes in all. */
  #say(who: number, str: string, seconds: number, fading = 0.2, effectUrl = ''): number {
    const total = seconds + fading;
    this.#speech.say({ qiPaoPos: who, str, delayTime: total - GROWING_SECONDS, effectUrl });
    const bubble = this.#speech.node.child(`qiPao_${who}`).set({ opacity: 255 });
    tween(bubble).delay(seconds).to(fading, { opacity: 0 }).start();
    return total;
  }

  *#ask(turn: readonly [Answer, Answer]) {
    const answered = new Ending();
    let [chosen] = turn;
    const bubbles = turn.map((answer, index) =>
      answerBubble(index, opening(answer), () => {
        chosen = answer;
        this.#button.destroyChildren();
        answered.reach();
      }),
    );
    unasked(this.#button).addChildren(...bubbles);
    yield answered.wait;
    return chosen;
  }
}

const build = () =>
  new Node(BUNDLE).set({ width: 1000, height: HEIGHT }).with(Blocker).with(LV10042);

const sounds = soundBank({
  '面试，换衣服关卡': music('romantic'),
  开场白: speech(CONFIG.startWord, 'woman'),
  通关成功语音: speech(CONFIG.succText, 'woman'),
  通关失败语音: speech(CONFIG.failText, 'woman'),
  心动: effects.heart,
  心碎: effects.shatter,
});

export default screen({ build, script: LV10042, sounds });
