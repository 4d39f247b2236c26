import { GuideStage, User } from '../../../core/save';
import { PrefabManage, screen } from '../../../core/screens';
import type { Node, Script } from '../../../engine';
import { type DrawEntry, Good, MainTaskIdEnum, TaskManager } from '../../../rules';
import { write } from '../../../ui/build';
import { guideMask, NewGuideScript } from '../../../ui/guide-mask';
import { ABOVE_EXIT } from '../../../ui/place-screen';
import { DRAW_PLACES, DrawGame, drawScreen, goButtons, hasGood } from '../shared';
import type { GoButtons } from '../shared/frame';
import { isLucky, piecesOf } from '../shared/haul';
import { isLocked } from '../shared/rules';
import { ToolBar, toolState } from '../shared/tool-bar';
import { HuntingGround } from './scene';
import { CROSSBOW, NET, payShot, ShouLiePropConfig, startCaption, type Tool } from './tools';

const PLACE = DRAW_PLACES.hunting;
/** A catch that is worth so much gold makes him laugh. */
const LUCKY_PRICE = 150;
/** With the chicken for his wife, at this step of the first guide, a new player is shown the way out. */
const GUIDE = { good: Good.Chicken, task: MainTaskIdEnum.HuntChicken, step: GuideStage.Chicken };

/** The hunting ground: four tools, each with a price and chances of its own. */
export class ShouLieChang extends DrawGame {
  readonly place = PLACE;
  ground!: HuntingGround;
  toolBar!: ToolBar<Tool>;
  buttons!: GoButtons;
  /** The crossbow is lent to every visitor, until he picks another tool. */
  tool = CROSSBOW;

  override start(): void {
    super.start();
    this.initView();
    this.run(this.ground.wildlife());
  }

  initView(): void {
    const { tool } = this;
    const isEmpty = tool === NET && isLocked(NET);
    this.toolBar.show(
      (each) => toolState(each, `${each.moneyNum || '免费'}`),
      isEmpty ? undefined : tool,
    );
    write(this.buttons.once.child('caption'), startCaption(tool));
    this.buttons.offerFive(tool !== NET);
    this.ground.takeUp(tool.propType);
  }

  onToolClick(tool: Tool): void {
    this.askForTool(tool, (isOpen) => {
      if (isOpen) this.tool = tool;
      this.initView();
    });
  }

  onBtnStartClick(): void {
    this.go(this.#singleShot());
  }

  onBtnStartFiveTimesClick(): void {
    this.goForVideo(PLACE.videos.five, this.#fiveShots());
  }

  *#singleShot(): Script {
    const { tool } = this;
    // Drawn first: a refused shot, too, counts toward the good that the story forces.
    const lines = this.draw(1, false, tool.propType);
    if (payShot(tool)) {
      yield* this.#hunt(lines);
      return;
    }
    this.forgo(lines);
    if (tool.isPaid) PrefabManage.showTextTips('余额不足，请去地摊或者商人处换钱再来！');
  }

  *#fiveShots(): Script {
    yield* this.#hunt(this.draw(5, true, this.tool.propType));
  }

  *#hunt(lines: DrawEntry[]): Script {
    this.initView();
    yield* this.ground.hunt(this.tool, piecesOf(lines));
    yield this.award(lines);
    this.ground.packUp(isLucky(lines, LUCKY_PRICE));
    this.guideStep(lines);
  }

  guideStep(lines: DrawEntry[]): void {
    const isDue = TaskManager.isCurrentTask(GUIDE.task) && User.getFirstStepIndex() === GUIDE.step;
    if (!isDue || !hasGood(lines, GUIDE.good)) return;
    const mask = this.node.addChild(guideMask().set({ order: ABOVE_EXIT }));
    mask.get(NewGuideScript)?.setBindNode(this.node.child('exitRoom'));
  }
}

function shouLieChang(): Node {
  const ground = new HuntingGround();
  const toolBar = new ToolBar(ShouLiePropConfig, (tool) => script.onToolClick(tool));
  const buttons = goButtons(
    PLACE,
    ['btn_start', '狩猎', () => script.onBtnStartClick()],
    ['btn_startFiveTimes', '五连发', () => script.onBtnStartFiveTimesClick()],
  );
  const root = drawScreen('shouLieChang', PLACE, ground.set, toolBar.node, buttons.node);
  const script: ShouLieChang = root.add(ShouLieChang, {
    ground,
    toolBar,
    buttons,
  });
  return root;
}

export default screen({ build: shouLieChang, script: ShouLieChang });
