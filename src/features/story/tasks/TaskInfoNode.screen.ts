import { frontScreen, visibleNodes } from '../../../core/base/sight';
import { Common5 } from '../../../core/common5';
import {
  coveredBy,
  freeHeight,
  REVIEW_SECONDS,
  ReadDownwards,
  shownTips,
  stepAside,
  whatMatters,
} from '../../../core/common5/tip-place';
import { ui } from '../../../core/pictures';
import { User } from '../../../core/save';
import { screen, WidthAdaptor } from '../../../core/screens';
import { Blocker, type Box, Component, type Label, Node, tween } from '../../../engine';
import { MainTaskIdEnum, TaskManager } from '../../../rules';
import { effects } from '../../../sound';
import { labelOf, picture, pictureButton, text } from '../../../ui/build';
import art from './pictures';

/** Where the panel's left edge stays; and where it comes from and goes, beyond the widest window. */
const X = { shown: -288.5, away: -1100 };
/** Its height where nothing is in its way. */
const USUAL_Y = 285;
/** Square units: more than the faces of some passers-by. */
const WORTH_MOVING = 12_000;
const SLIDE_SECONDS = 0.4;
const STAY_SECONDS = 3;
/** The fill of the progress bar before the first task and at the last, in units. */
const BAR = { empty: 30, full: 372 };

/** Slides in with the current task, and out again by itself. */
export class TaskInfoView extends Component {
  boxNode!: Node;
  tittleStr!: Label;
  contentDesc!: Label;
  subTitle!: Label;
  /** The panel is in place and may be closed. */
  isCanTouch = false;
  /** The screen on which it has found its place. */
  #front: Node | undefined;

  override start(): void {
    this.refreshView();
    Common5.playRecipe(effects.swoosh);
    tween(this.boxNode)
      .to(SLIDE_SECONDS, { x: X.shown }, 'backInOut')
      .call(() => this.#setCanTouch(true))
      .start();
    this.scheduleOnce(() => this.onClose(), STAY_SECONDS);
    this.#findPlace();
    this.schedule(this.#stepAside, REVIEW_SECONDS);
  }

  /** Back in the room, it must not lie over the buttons. */
  override update(): void {
    if (this.#front?.destroyed) this.#findPlace();
  }

  #findPlace(): void {
    this.#front = frontScreen();
    this.boxNode.y = freeHeight(this.boxNode, this.#whatIsRead(), USUAL_Y);
  }

  /** Once it can be read it stays where it is, unless lines or a panel come to lie beneath it. */
  #stepAside = (): void => {
    this.#front = frontScreen();
    const boxes = this.#whatIsRead();
    const covered = coveredBy(this.boxNode, boxes, this.boxNode.y);
    if (!this.isCanTouch || covered > WORTH_MOVING) stepAside(this.boxNode, boxes, USUAL_Y);
  };

  /** The topmost lines of a conversation may be covered for a while: they were read first. */
  #whatIsRead(): Box[] {
    const tips = shownTips().map((tip) => tip.worldBox());
    const boxes = [...whatMatters(this.#front, this.node.name), ...tips];
    const shown = this.#front ? visibleNodes(this.#front) : [];
    const lines = shown.find((node) => node.get(ReadDownwards))?.worldBox();
    if (!lines) return boxes;
    const top = lines.y + lines.height;
    const bottom = top - this.boxNode.height;
    return boxes.filter(({ y, height }) => {
      const middle = y + height / 2;
      return middle > top || middle < bottom;
    });
  }

  refreshView(): void {
    const task = TaskManager.currentTask();
    this.tittleStr.text = task?.TaskTittle ?? '';
    this.contentDesc.text = task?.TaskDesc ?? '当前无任务';
    this.subTitle.text = task ? `任务 ${task.subtitle}` : '';
    const share = User.getCurTaskIndex() / TaskManager.taskTable.length;
    tween(this.boxNode.child('progress'))
      .delay(SLIDE_SECONDS)
      .to(0.5, { width: BAR.empty + share * (BAR.full - BAR.empty) }, 'quadOut')
      .start();
    if (task) catchUpWith(task.TaskId);
  }

  onClose(): void {
    if (!this.isCanTouch) return;
    this.#setCanTouch(false);
    this.unschedule(this.#stepAside);
    tween(this.boxNode)
      .to(SLIDE_SECONDS, { x: X.away })
      .call(() => this.node.destroy())
      .start();
  }

  #setCanTouch(can: boolean): void {
    this.isCanTouch = can;
    this.boxNode.child('收起按钮').active = can;
  }
}

/** Sets what the story sets on its way to the task, for a save record that lacks it. */
function catchUpWith(id: MainTaskIdEnum): void {
  if (id > MainTaskIdEnum.ReturnToMansion) User.setIsChongFanHaoMen(true, false);
  if (id > MainTaskIdEnum.ForgeMap) {
    User.setUserHeTong({ ...User.getUserHeTong(), buyYeLianChang: true }, false);
  }
}

function taskInfoNode(): Node {
  const column = { x: 160, anchorX: 0, width: 392 };
  const subTitle = text(
    'subTitle',
    '',
    { x: 90, y: 107 },
    { size: 28, bold: true, color: 0xffffff },
  );
  const title = text(
    'tittleStr',
    '',
    { ...column, y: 70, height: 52 },
    { size: 38, bold: true, color: 0xb5432f, align: 'left' },
  );
  const desc = text(
    'contentDesc',
    '',
    { ...column, y: -14, height: 90 },
    { size: 30, lineHeight: 42, bold: true, align: 'left' },
  );
  const boxNode = picture('boxNode', art.clipboard, { x: X.away, y: USUAL_Y, anchorX: 0 })
    .with(Blocker)
    .addChildren(
      subTitle,
      title,
      desc,
      text('caption', '任务进度', { x: 86, y: -86 }, { size: 26, bold: true, color: 0x9a6a42 }),
      picture('track', ui.progressTrack, { ...column, y: -86, width: BAR.full + 8 }),
      picture('progress', ui.progressFill, { ...column, x: 164, y: -86, width: BAR.empty }),
      pictureButton('收起按钮', ui.back, () => panel.onClose(), { x: 534, y: 92, active: false }),
    );
  const root = new Node('TaskInfoNode').with(WidthAdaptor, { width: 590 }).addChildren(boxNode);
  const panel = root.add(TaskInfoView, {
    boxNode,
    tittleStr: labelOf(title),
    contentDesc: labelOf(desc),
    subTitle: labelOf(subTitle),
  });
  return root;
}

export default screen({ build: taskInfoNode, script: TaskInfoView });
