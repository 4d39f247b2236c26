/*
 * Shows a popup with a scrolling grid of the goods that the catalogue rules return, a cell with
 * icon and name for each. The content is built once, when the popup opens, and the script only has
 * to destroy the popup when the button is tapped.
 */
import { ui } from '../../../core/pictures';
import { screen } from '../../../core/screens';
import { Component, Layout, type Node } from '../../../engine';
import type { GoodsRecord } from '../../../rules';
import { group, picture, text, textButton } from '../../../ui/build';
import { goodIcon } from '../../../ui/good-icon';
import { popup } from '../../../ui/popup';
import { scrollView } from '../../../ui/scrolling';
import { catalogue } from './rules';

/** The catalogue: every herb of the imperial garden with its name. */
export class BaiCaoJiShuoMing extends Component {
  onBtnClose(): void {
    this.node.destroy();
  }
}

function entry({ goodId, goodName }: GoodsRecord): Node {
  return picture('herb', ui.cell, { width: 126, height: 146 }).addChildren(
    goodIcon(goodId, 100, { y: 16 }),
    text('goodName', goodName, { y: -50 }, { size: 24, bold: true }),
  );
}

function baiCaoJiShuoMing(): Node {
  const herbs = group('herbs', {}, catalogue().map(entry));
  // Four cells and three gaps take 4 × 126 + 3 × 8 = 528 units, which fits the list's width of
  // 536. A wider cell or gap must keep within that.
  herbs.add(Layout, { kind: 'grid', columns: 4, gapX: 8, gapY: 8 });
  const root = popup('BaiCaoJiShuoMing', '百草图鉴', { width: 590, height: 1060 }, [
    scrollView('list', { y: 36, width: 536, height: 850 }, [herbs]).node,
    textButton('queRen', '确 认', 'green', () => script.onBtnClose(), { y: -452, width: 260 }),
  ]);
  const script = root.add(BaiCaoJiShuoMing);
  return root;
}

export default screen({ build: baiCaoJiShuoMing, script: BaiCaoJiShuoMing });
