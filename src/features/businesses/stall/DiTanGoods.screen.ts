import type { BagEntry } from '../../../core/save/shapes';
import { screen } from '../../../core/screens/screen';
import { Component, type Node } from '../../../engine';
import type { List } from '../../../engine/widgets/list';
import { text } from '../../../ui/build';
import { popup } from '../../../ui/popup';
import { listView } from '../../../ui/scrolling';
import { CangKuItem, goodsCell } from '../../goods';

/** The goods that can go onto the cloth. The stall hears which cell is tapped. */
export class DITanGoodsList extends Component {
  ListHuoCang!: List;
  emptyNote!: Node;
  #goods: BagEntry[] = [];

  setDataView(goods: BagEntry[]): void {
    this.#goods = goods;
    this.ListHuoCang.numItems = goods.length;
    this.emptyNote.active = goods.length === 0;
  }

  onListGGridRender(cell: Node, position: number): void {
    cell.get(CangKuItem)?.initView(this.#goods[position] as BagEntry);
  }

  closeView(): void {
    this.node.destroy();
  }
}

function goodsListDialog(): Node {
  const list = listView(
    'ListHuoCang',
    { y: -14, width: 538, height: 600 },
    {
      tmpNode: () => goodsCell(true),
      renderEvent: (cell, position) => script.onListGGridRender(cell, position),
      columns: 3,
      gapX: 6,
      gapY: 8,
    },
  );
  const emptyNote = text(
    'emptyNote',
    '没货可摆了\n去垃圾桶翻翻吧',
    {},
    { size: 32, lineHeight: 48, bold: true },
  );
  const size = { width: 596, height: 740 };
  const root = popup('goodsListDialog', '货仓', size, [list.node, emptyNote], () =>
    script.closeView(),
  );
  const script: DITanGoodsList = root.add(DITanGoodsList, { ListHuoCang: list, emptyNote });
  return root;
}

export default screen({ build: goodsListDialog, script: DITanGoodsList });
