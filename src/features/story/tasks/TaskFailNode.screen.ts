import { wires } from '../../../core/base/wires';
import { ui } from '../../../core/pictures';
import { User } from '../../../core/save/user';
import { screen } from '../../../core/screens/screen';
import { offerVideo } from '../../../core/screens/video-offer';
import { Component, Label, type Node } from '../../../engine';
import { HERO } from '../../../people/family';
import { cry, kneel } from '../../../people/movements/basics';
import { person } from '../../../people/person';
import { picture, text, textButton } from '../../../ui/build';
import { popup } from '../../../ui/popup';

/** Offers more time for a video, or a new game. Nothing opens it yet: no task can fail. */
export class TaskFail extends Component {
  contentStr!: Label;
  finishCallFunc: (() => void) | undefined;

  initView(content: string, whenRevived?: () => void): void {
    this.contentStr.text = content;
    this.finishCallFunc = whenRevived;
  }

  onBtnFuHuoClick(): void {
    offerVideo({
      tag: '游戏任务失败-AD-复活',
      reward: () => {
        this.finishCallFunc?.();
        this.node.destroy();
      },
    });
  }

  onBtnRestart(): void {
    User.restartGame();
    wires.reopenMainScene();
  }
}

export function taskFailNode(): Node {
  const content = text('contentStr', '任务没能按时完成……', { y: -80, width: 490, height: 100 });
  const size = { y: -210, width: 250 };
  const root = popup('TaskFailNode', '任务失败', { width: 590, height: 620 }, [
    person('男主', HERO, { y: -20, scale: 0.85 }).starts(kneel).loop(cry),
    content,
    textButton('btnRestart', '重新开始', 'red', () => script.onBtnRestart(), { ...size, x: -135 }),
    textButton('btnFuHuo', '延时3天', 'green', () => script.onBtnFuHuoClick(), {
      ...size,
      x: 135,
    }).addChildren(picture('video', ui.video, { x: 100, y: 36 })),
  ]);
  const script = root.add(TaskFail, { contentStr: content.get(Label) as Label });
  return root;
}

export default screen({ build: taskFailNode, script: TaskFail });
