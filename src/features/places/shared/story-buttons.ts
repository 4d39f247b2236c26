import { EventMgr, kpd_Event } from '../../../core/events';
import { ui } from '../../../core/pictures';
import { User } from '../../../core/save';
import { GameType, PrefabManage } from '../../../core/screens';
import { Component, type Node, tween } from '../../../engine';
import { TaskManager } from '../../../rules';
import { picture, text } from '../../../ui/build';
import { Deadline } from '../../../ui/deadline';
import { iconButton } from '../../../ui/icon-button';
import art from './story-buttons.pictures';

// Buttons of all rooms and maps. Each looks after itself: the place only says where it goes.

class NotebookButton extends Component {
  override onLoad(): void {
    EventMgr.onEvent_custom(kpd_Event.closeJiShiBen, this.showJiShiBenBtn, this);
  }

  /** Shows where the notebook went when it was closed. */
  showJiShiBenBtn(): void {
    this.node.active = true;
    tween(this.node).to(0.2, { scale: 1.3 }).to(0.2, { scale: 1 }).start();
  }
}

/** Above the icon, on the edge of the dock. */
const CLOCK_Y = 72;

/** Opens the notebook. It names the hero's goal, and the time that he has left to reach it. */
export function notebookButton(): Node {
  const openJishiBen = () => PrefabManage.open(GameType.JiShiBen);
  const goal = User.getIsChongFanHaoMen() ? '夺回皇位' : '重返豪门';
  return iconButton('记事本', art.notebook, openJishiBen, goal)
    .addChildren(
      picture('plate', ui.plate, { y: CLOCK_Y, width: 190, height: 48, scale: 0.62 }),
      text('timeStr', '', { y: CLOCK_Y + 1 }, { size: 24, bold: true, color: 0xffe08c }).with(
        Deadline,
      ),
    )
    .with(NotebookButton);
}

class TaskButton extends Component {
  override update(): void {
    this.node.child('mark').active = TaskManager.currentTask() !== null;
  }

  clickTaskInfoEvent(): void {
    if (TaskManager.currentTask()) PrefabManage.open(GameType.TaskInfoNode, { owner: this });
    else if (TaskManager.getIsLastTaskFinish())
      PrefabManage.showTextTips('新内容制作中，敬请期待！');
    else PrefabManage.showTextTips('当前无任务');
  }
}

/** The red dot on a button that wants to be pressed. */
export function hoppingMark(x: number, y: number): Node {
  const mark = picture('mark', ui.redDot, { x, y });
  tween(mark).jumpTo(0.6, { x, y }, 12, 2).delay(0.9).repeat().start();
  return mark;
}

/** Opens the task panel. A mark hops on it while a task is under way. */
export function taskButton(sound?: string): Node {
  const click = () => script.clickTaskInfoEvent();
  const node = iconButton('任务助手', art.task, click, '任务', sound);
  node.addChild(hoppingMark(36, 50).set({ active: false }));
  const script = node.add(TaskButton);
  return node;
}

export function bagButton(): Node {
  return iconButton('我的背包', art.bag, () => PrefabManage.open(GameType.BeiBao), '背包');
}
