/*
 * Puts the sewer scene, the tool bar and the two dig buttons on one screen, and runs a dig from
 * the tap to the award. Both buttons end in the same script, which draws the finds first and then
 * lets the scene act them out. The chosen tool is kept in one field, from which the bar and the
 * scene are refreshed.
 */
import { Common5 } from '../../../core/common5';
import { screen } from '../../../core/screens';
import { Button, type Node, type Script } from '../../../engine';
import { ZhaoMuGameType } from '../../../rules';
import { OUTLINED, text } from '../../../ui/build';
import { recruitBadge } from '../../businesses';
import { DRAW_PLACES, DrawGame, drawScreen, goButtons } from '../shared';
import { isLucky, piecesOf } from '../shared/haul';
import { isLocked } from '../shared/rules';
import { ToolBar, type ToolState, toolState } from '../shared/tool-bar';
import { Sewer } from './scene';
import { type Implement, RAKE, TOOLS, type Tool, VACUUM } from './tools';

const PLACE = DRAW_PLACES.sewer;
/** A find that is worth so much gold makes him cheer. */
const LUCKY_PRICE = 900;
const REFUSING_OPACITY = 150;

/** The sewer: digging is free, and the tool decides the chances. */
export class TaoFenScript extends DrawGame {
  readonly place = PLACE;
  sewer!: Sewer;
  toolBar!: ToolBar<Tool>;
  buttons!: Node[];
  /** The vacuum is lent to every visitor, until he picks another tool. */
  tool = VACUUM;

  override start(): void {
    super.start();
    this.refreshBtnVdTimes();
    this.sewer.uncover();
  }

  /**
   * During a dig the scene keeps the tool that is at work, which may be the rake; the dig itself
   * brings back the chosen one at its end.
   */
  refreshBtnVdTimes(): void {
    this.toolBar.show((tool) => buttonState(tool, tool === this.tool), this.tool);
    if (!this.isAction) this.sewer.takeUp(this.tool);
  }

  /**
   * The choice changes only if the tool turns out to be open, but the bar is redrawn either way.
   */
  chooseClickEvent(tool: Tool): void {
    if (!isLocked(tool)) this.reportTap(tool.report);
    this.askForTool(tool, (isOpen) => {
      if (isOpen) this.tool = tool;
      this.refreshBtnVdTimes();
    });
  }

  /**
   * The tool is fixed at the tap, because a generator's arguments are evaluated before its body
   * runs; a choice made during the dig counts for the next one.
   */
  taofenOneClickEvent(): void {
    this.go(this.#dig(this.tool, 1, false), '掏一次');
  }

  jiuchiClickEvent(): void {
    this.goForVideo(PLACE.videos.five, this.#rake());
  }

  /**
   * The rake goes straight to the dig and never into the tool field, so the visitor's own tool
   * returns afterwards.
   */
  *#rake(): Script {
    Common5.playEffect(PLACE.click);
    yield* this.#dig(RAKE, 5, true);
  }

  /**
   * The same lines feed the jet, the award and the cheer, so what is shown is what was drawn. The
   * buttons stay off until the award is over, and only the last step turns them on; an earlier way
   * out would have to do so too.
   */
  *#dig(tool: Implement, count: number, isVideo: boolean): Script {
    const lines = this.draw(count, isVideo, tool.key);
    this.#allowDigs(false);
    yield* this.sewer.dig(tool, PLACE.seconds.dig);
    Common5.playEffect('sound/管道疏通');
    yield* this.sewer.gush(piecesOf(lines), PLACE.seconds.gurgle);
    yield this.award(lines);
    this.sewer.packUp(isLucky(lines, LUCKY_PRICE));
    this.sewer.takeUp(this.tool);
    this.#allowDigs(true);
  }

  #allowDigs(isAllowed: boolean): void {
    for (const button of this.buttons) {
      (button.get(Button) as Button).interactable = isAllowed;
      button.opacity = isAllowed ? 255 : REFUSING_OPACITY;
    }
  }
}

/** The tool in use always shows its price: while it is only lent, its videos are counted beside it. */
function buttonState(tool: Tool, isInUse: boolean): ToolState {
  const price = Common5.getNumberChangeHanzi(tool.price);
  const state = toolState(tool, price);
  return state.isLocked && isInUse ? { isLocked: true, tag: `${price} ${state.tag}` } : state;
}

/**
 * The tap handlers name script before it is declared. That works because they run on a tap, after
 * root.add has set it; calling one while building would fail.
 */
function taoFen(): Node {
  const sewer = new Sewer();
  const toolBar = new ToolBar(TOOLS, (tool) => script.chooseClickEvent(tool));
  const { node, once, five } = goButtons(
    PLACE,
    ['taoBtn', '疏 通', () => script.taofenOneClickEvent()],
    ['jiuchiBtn', '五连掏', () => script.jiuchiClickEvent()],
  );
  const advice = text('advice', '更换工具可以获得更高价值的物品', { y: -610 }, OUTLINED);
  const badge = recruitBadge(ZhaoMuGameType.XiaShuiDao);
  const root = drawScreen('TaoFen', PLACE, sewer.set, toolBar.node, node, advice, badge);
  const script: TaoFenScript = root.add(TaoFenScript, { sewer, toolBar, buttons: [once, five] });
  return root;
}

export default screen({ build: taoFen, script: TaoFenScript });
