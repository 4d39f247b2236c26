/*
 * Shows a bubble with the icon and text of the good that the current task needs, if that good is
 * among those accepted here. A tap opens the bag in hand-in mode, and the bag's callback records
 * the good, finishes the task and then tells the owner. The wish isn't stored: it is worked out
 * from the current task at each redraw and again at each tap.
 */
import { EventMgr, kpd_Event } from '../../../core/events';
import { ui } from '../../../core/pictures';
import { User, WifeStage } from '../../../core/save';
import { GameType, PrefabManage } from '../../../core/screens';
import { Button, Component, type Label, type Node, tween } from '../../../engine';
import { BagManager, MainTaskIdEnum, TaskManager } from '../../../rules';
import { labelOf, type Place, picture, redraw, text } from '../../../ui/build';
import { iconOf } from '../../../ui/good-icon';
import { PopIn } from '../../../ui/pop-in';

const SIZE = { width: 400, height: 140 };
/** Like the panel that announces a task. */
const PARCHMENT = 0xfff0cf;

/** A note of the errand that takes the good that the current task needs at home from the bag. */
export class NeedGoodQiPao extends Component {
  iconSpFrame!: Node;
  qiPaoStr!: Label;
  /** The goods that can be handed in here. */
  goodIdTab: readonly number[] = [];
  /** Lets people in the room react to a good that they were given. */
  whenHandedIn?: ((goodId: number) => void) | undefined;

  override onLoad(): void {
    EventMgr.onEvent_custom(kpd_Event.RefreshJuQingDuiHua, this.setCurWuPinQiPaoVisible, this);
  }

  override start(): void {
    this.setCurWuPinQiPaoVisible();
  }

  setCurWuPinQiPaoVisible(): void {
    const wish = this.#wish();
    // Once hidden, the bubble relies on the event registered in `onLoad` to be shown again.
    this.node.active = wish !== undefined;
    if (!wish) return;
    redraw(this.iconSpFrame, iconOf(wish.goodId));
    this.qiPaoStr.text = wish.task.TaskDesc;
  }

  onClickOpenBag(): void {
    const wish = this.#wish();
    if (!wish || !BagManager.holds(wish.goodId)) {
      PrefabManage.showTextTips('当前背包没有该物品');
      return;
    }
    // Kept for the callback, which runs later, so that the task it finishes is the one for which
    // the bag was opened.
    const { task, goodId } = wish;
    PrefabManage.open(GameType.BeiBao, { owner: this }, (bag) =>
      bag.setHandIn(true, goodId, () => {
        // Comes first, so `whenHandedIn` runs when the good has been recorded and the task
        // finished.
        handedIn(task.TaskId, goodId);
        this.whenHandedIn?.(goodId);
      }),
    );
  }

  #wish() {
    const task = TaskManager.currentTask();
    const goodId = task?.needGoodId;
    // No wish without a task, without a good (an id of 0 counts as none), or when the good isn't
    // accepted here.
    return task && goodId && this.goodIdTab.includes(goodId) ? { task, goodId } : undefined;
  }
}

function handedIn(taskId: MainTaskIdEnum, goodId: number): void {
  User.setNianHuoExistIdTab(goodId);
  EventMgr.emitEvent_custom(kpd_Event.RefreshMyRoom);
  if (taskId === MainTaskIdEnum.HealWife) User.setNewRoomStatus(WifeStage.Well);
  TaskManager.finishCurMainTask(taskId);
}

export function handInBubble(
  goodIdTab: readonly number[],
  place: Place,
  whenHandedIn?: (goodId: number) => void,
): Node {
  const iconSpFrame = picture('icon', ui.white, { x: -128, y: 2, width: 100, height: 100 });
  tween(iconSpFrame)
    .to(0.7, { angle: 7, scale: 1.06 }, 'sineInOut')
    .to(0.7, { angle: -7, scale: 1 }, 'sineInOut')
    .repeat()
    .start();
  const wish = text(
    'qiPaoStr',
    '',
    { x: 54, y: 3, width: 252, height: 108 },
    { size: 27, lineHeight: 35, bold: true, align: 'left' },
  );
  // `SIZE` is spread after `place`, so a width or height from the caller has no effect.
  const node = picture('needGoodNode_nz', ui.bubble, { ...place, ...SIZE, tint: PARCHMENT })
    .addChildren(iconSpFrame, wish)
    .with(PopIn)
    .with(Button, { handler: () => bubble.onClickOpenBag() });
  const qiPaoStr = labelOf(wish);
  // Assigned after the button whose handler names it; that works because the handler reads
  // `bubble` only at a tap.
  const bubble = node.add(NeedGoodQiPao, { iconSpFrame, qiPaoStr, goodIdTab, whenHandedIn });
  return node;
}
