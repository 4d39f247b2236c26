import { screen } from '../../../core/screens';
import type { Node } from '../../../engine';
import { LastChance, lastChancePopup, weepingHero } from '../last-chance';

/** Nothing opens it yet: no task can fail. */
export class TaskFail extends LastChance {
  readonly videoTag = '游戏任务失败-AD-复活';
  finishCallFunc: (() => void) | undefined;

  initView(content: string, whenRevived?: () => void): void {
    this.contentStr.text = content;
    this.finishCallFunc = whenRevived;
  }

  protected extend(): void {
    this.finishCallFunc?.();
  }
}

const taskFailNode = (): Node =>
  lastChancePopup('TaskFailNode', TaskFail, {
    title: '任务失败',
    message: '任务没能按时完成……',
    offer: { name: 'btnFuHuo', caption: '延时3天' },
    scene: [weepingHero(0)],
  });

export default screen({ build: taskFailNode, script: TaskFail });
