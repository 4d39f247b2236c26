import { GameType } from '../../../core/base/game-type';
import { layer } from '../../../core/base/layers';
import { kpd_Event } from '../../../core/events/event-enum';
import { EventMgr } from '../../../core/events/event-mgr';
import { PrefabManage } from '../../../core/screens/prefab-manage';
import { screen } from '../../../core/screens/screen';
import { Component, type Node } from '../../../engine';
import { picture, text, textButton } from '../../../ui/build';
import { popup } from '../../../ui/popup';
import art from './pictures';

/** The notebook of the story. It has no further pages yet, and says so. */
export class JiShiBen extends Component {
  onBtnClose(): void {
    this.node.destroy();
    EventMgr.emitEvent_custom(kpd_Event.closeJiShiBen);
  }

  /** Plays the first story again. It takes the place of everything that is open. */
  onBtnReplay(): void {
    PrefabManage.loadPrefabByType(GameType.LinJiaDaYuan, null, (story) => {
      for (const other of [...(layer('prefabLayer')?.children ?? [])]) {
        if (other !== story) other.destroy();
      }
    });
    PrefabManage.showLoading(true);
  }
}

/** The screen "JiShiBen". */
export function jiShiBen(): Node {
  const root = popup(
    'JiShiBen',
    '记事本',
    { width: 570, height: 680 },
    [
      picture('picture', art.openNotebook, { y: 146 }),
      text('title', '故事未完待续……', { y: -24 }, { size: 42, bold: true, color: 0xb5432f }),
      text(
        'comfort',
        '最难的日子已经过去，\n顾嘉和林珊的新生活，很快继续。',
        { y: -112, width: 500, height: 110 },
        { size: 32, lineHeight: 50 },
      ),
      textButton('重看序幕', '重看序幕', 'green', () => notebook.onBtnReplay(), {
        y: -238,
        width: 280,
      }),
    ],
    () => notebook.onBtnClose(),
  );
  const notebook = root.add(JiShiBen);
  return root;
}

export default screen({ build: jiShiBen, script: JiShiBen });
