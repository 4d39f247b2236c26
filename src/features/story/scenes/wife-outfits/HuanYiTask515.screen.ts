/*
 * Runs a quiz of outfits as one script, which start and every retry begin through restart. The
 * script speaks the opening lines, then puts the choices one after another, pausing at each until
 * a button is tapped. FashionShow does the acting, while this component keeps the order of events
 * and decides the outcome. The first wrong answer or the last right one leads to the result, whose
 * buttons either pass the task or run the script again.
 */
import { Common5 } from '../../../../core/common5';
import { HomeStage, User } from '../../../../core/save';
import { PrefabManage, screen } from '../../../../core/screens';
import { Blocker, Component, Ending, HEIGHT, Node, type Script } from '../../../../engine';
import { Speech } from '../../../../kit/clues/speech';
import { MainTaskIdEnum, TaskManager } from '../../../../rules';
import { group, textButton } from '../../../../ui/build';
import { unasked } from '../../../../ui/popup';
import { showTaskResult } from '../../result';
import { sceneHint, titleFrame } from '../frame';
import { COMPLAINT, CONTENT, HINT, INTRO, PRAISE, RESULT, TITLE } from './lines';
import { CHOICES, type Choice } from './outfits';
import { FashionShow } from './show';

const LINE_SECONDS = 3.5;

/** Three choices of clothes. One wrong answer loses. */
class HuanYiTask515 extends Component {
  readonly #show = new FashionShow();
  /**
   * The order matters: a line's qiPaoPos is an index into this pair, so 0 speaks from the wife and
   * 1 from the hero.
   */
  readonly #speech = new Speech([this.#show.wife, this.#show.hero], {
    bundle: 'MainPrefab',
    hold: LINE_SECONDS,
  });
  readonly #buttons = group('buttons', { y: -590 });

  override onLoad(): void {
    const { set } = this.#show;
    this.node.addChildren(
      set,
      this.#speech.node,
      this.#buttons,
      titleFrame(TITLE),
      sceneHint(HINT),
    );
  }

  override start(): void {
    PrefabManage.showTextTips(TITLE);
    this.restart();
  }

  /**
   * An arrow field, because the result view receives it as a bare callback and it still needs this
   * component as its this.
   */
  restart = (): void => {
    this.run(this.#play());
  };

  *#play(): Script {
    this.#show.reset();
    for (const line of INTRO) yield this.#speech.say(line);
    for (const [curSchedule, choice] of CHOICES.entries()) {
      const isRight = yield* this.#ask(choice);
      const isLast = curSchedule === CHOICES.length - 1;
      // The closing walk begins before the last line is spoken. A right answer to choice 0 or 1
      // skips it, since the show goes on.
      if (isLast || !isRight) this.#show.finish(isRight);
      const praise = isLast ? CONTENT : PRAISE;
      yield this.#speech.say(isRight ? praise : COMPLAINT);
      // Leaves the loop for good; a retry is a new script that begins with reset and the first
      // choice.
      if (!isRight) return yield* this.endGameView(false);
    }
    yield* this.endGameView(true);
  }

  *endGameView(isPassed: boolean): Script {
    yield 0.5;
    // The main button passes after a win and restarts after a loss. The last callback reports and
    // then passes too, so a lost round can still finish the task.
    showTaskResult(this, (result) =>
      result.initView1(RESULT, isPassed, isPassed ? this.#pass : this.restart, () => {
        Common5.ReportDY('inLevel', '换衣服关卡-AD-老婆换最美衣服');
        this.#pass();
      }),
    );
  }

  /** Returns whether the player chose well. */
  *#ask(choice: Choice) {
    const answered = new Ending();
    let isRight = false;
    const button = (name: string, answer: 0 | 1) => {
      const choose = () => {
        // Both buttons go at the first tap, so one choice can't be answered twice.
        this.#buttons.destroyChildren();
        this.#show.tryOn(choice, answer);
        // Has to be set before answered is reached, since the waiting script returns it when it
        // resumes.
        isRight = answer === choice.right;
        answered.reach();
      };
      // Answer 0 gives x -140 and answer 1 gives 140, so two buttons 240 wide stand 40 apart.
      const place = { x: (answer - 0.5) * 280, width: 240 };
      return textButton(name, choice.btnArray[answer], answer ? 'blue' : 'orange', choose, place);
    };
    this.#show.offer(choice);
    unasked(this.#buttons).addChildren(button('btnLeft', 0), button('btnRight', 1));
    yield answered.wait;
    return isRight;
  }

  #pass = (): void => {
    User.setRoomGoodStatus(HomeStage.NewClothes);
    TaskManager.finishCurMainTask(MainTaskIdEnum.DressWife);
    this.node.destroy();
  };
}

const build = () =>
  new Node('huanYiTask515').set({ width: 1000, height: HEIGHT }).with(Blocker).with(HuanYiTask515);

export default screen({ build, script: HuanYiTask515 });
