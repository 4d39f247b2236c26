import { EventMgr, kpd_Event } from '../../../core/events';
import { Component, type Node } from '../../../engine';
import { type DrawGameKey, TaskManager } from '../../../rules';
import { group, type Place } from '../../../ui/build';
import { AboveBubbles } from '../../../ui/speech-bubble';
import { goodsRow, heading, SLIP_WIDTH, slip } from './slip';

/** Lists the goods that the current task sends the player to this place for. */
export class ShangDianRenWuDan extends Component {
  descView!: Node;
  curGameName!: DrawGameKey;

  override onLoad(): void {
    EventMgr.onEvent_custom(kpd_Event.RefreshCurJinHuoDesc, this.refreshView, this);
  }

  override start(): void {
    this.refreshView();
  }

  refreshView(): void {
    const task = TaskManager.currentTask();
    const goods = task?.GMGameType === this.curGameName ? task.taskCaiGouDan : undefined;
    this.node.active = goods !== undefined;
    this.descView.destroyChildren();
    this.descView.addChildren(heading('任务清单'), ...(goods ?? []).map((id) => goodsRow(id, 1)));
  }
}

/** It hangs down from its place, and hides itself while the task needs nothing from here. */
export function shoppingList(curGameName: DrawGameKey, place: Place = {}): Node {
  const descView = slip('descView').with(AboveBubbles);
  return group('shangDianRenWuDan', { width: SLIP_WIDTH, ...place }, [descView]).with(
    ShangDianRenWuDan,
    { descView, curGameName },
  );
}
