import { ui } from '../../../core/pictures';
import { settings } from '../../../core/platform/settings';
import { TTAPI } from '../../../core/platform/tt-api';
import { PrefabManage, screen } from '../../../core/screens';
import { Component, type Node, tween } from '../../../engine';
import { group, picture, text, textButton } from '../../../ui/build';
import { popup } from '../../../ui/popup';
import art from './pictures';

/** Lets the player subscribe to news of the game. The platform shows its own dialog for consent. */
export class DingYueBox extends Component {
  onBtnDingYue(): void {
    if (TTAPI.api.requestSubscribeMessage && settings.notice) TTAPI.dingyueXiaoxi();
    else PrefabManage.showTextTips('暂时还没有公告可以订阅');
  }

  onBtnClose(): void {
    this.node.destroy();
  }
}

function bell(): Node {
  const node = picture('bell', art.bell, { y: 198, anchorY: 0.9 });
  tween(node)
    .to(0.12, { angle: 14 }, 'sineOut')
    .to(0.2, { angle: -12 }, 'sineInOut')
    .to(0.18, { angle: 8 }, 'sineInOut')
    .to(0.2, { angle: 0 }, 'sineInOut')
    .delay(1.6)
    .repeat()
    .start();
  return node;
}

/** The screen "DingYue". */
function dingYueBox(): Node {
  const news = ['新版本更新提醒', '每周定期更新剧情'].map((line, index) =>
    group('news', { y: 20 - index * 62 }, [
      picture('tick', ui.tick, { x: -170, width: 46, height: 40 }),
      text(
        'text',
        line,
        { x: 24, width: 320, height: 50 },
        { size: 34, bold: true, align: 'left' },
      ),
    ]),
  );
  const root = popup(
    'dingYueBox',
    '公告提醒',
    { width: 540, height: 580 },
    [
      bell(),
      ...news,
      text('hint', '点击订阅', { y: -120 }, { size: 28, color: 0x96571f }),
      textButton('黄色按钮', '订阅', 'orange', () => box.onBtnDingYue(), { y: -196, width: 260 }),
    ],
    () => box.onBtnClose(),
  );
  const box = root.add(DingYueBox);
  return root;
}

export default screen({ build: dingYueBox, script: DingYueBox });
