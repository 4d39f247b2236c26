/*
 * Builds the store dialog from which a good is picked for the cloth. The opener hands the goods to
 * setDataView, which sizes the list; the list then asks for its cells one by one through
 * onListGGridRender. Behind the list lie nine decorated nooks on the same grid, and those that a
 * good covers are switched off.
 */
import type { BagEntry } from '../../../core/save';
import { screen } from '../../../core/screens';
import { Component, type Node } from '../../../engine';
import type { List } from '../../../engine/widgets/list';
import { group, picture } from '../../../ui/build';
import { popup } from '../../../ui/popup';
import { listView } from '../../../ui/scrolling';
import { CangKuItem, CELL, goodsCell } from '../../goods';
import art from './store.pictures';

const COLUMNS = 3;
/** From one place on the shelves to the next. */
const PITCH = { x: 180, y: 196 };
const LIST_Y = -16;
/** What fills the nine places in sight for as long as no good does. */
const NOOKS = [
  art.cobweb,
  art.bulb,
  art.cobweb,
  art.harvest,
  art.bulb,
  art.mouse,
  art.jar,
  art.carton,
  art.motto,
];

const shelf = () => picture('shelf', art.shelf, { y: -92 });

/** The goods that can go onto the cloth. The stall hears which cell is tapped. */
export class DITanGoodsList extends Component {
  ListHuoCang!: List;
  nooks: Node[] = [];
  #goods: BagEntry[] = [];

  /**
   * The goods are kept before numItems is set, so that a cell rendered by that assignment finds
   * its entry. With two goods, nooks 0 and 1 vanish and 2 to 8 stay; from nine goods on, none is
   * left.
   */
  setDataView(goods: BagEntry[]): void {
    this.#goods = goods;
    this.ListHuoCang.numItems = goods.length;
    for (const [place, nook] of this.nooks.entries()) nook.active = place >= goods.length;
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
    { y: LIST_Y - 6, width: 538, height: 600 },
    {
      tmpNode: () => goodsCell(true).set({ height: PITCH.y }).addChildren(shelf()),
      // `script` is declared further down, which works only as long as no cell is rendered before
      // that line has run.
      renderEvent: (cell, position) => script.onListGGridRender(cell, position),
      columns: COLUMNS,
      gapX: PITCH.x - CELL.width,
      gapY: 0,
    },
  );
  const nooks = NOOKS.map((shown, i) => {
    // Row and column come from the index: nook 0 lies at (-180, 180), nook 4 at (0, -16) and nook
    // 8 at (180, -212).
    const place = {
      x: ((i % COLUMNS) - 1) * PITCH.x,
      y: LIST_Y + (1 - Math.floor(i / COLUMNS)) * PITCH.y,
    };
    return group('nook', place, [shelf(), picture('junk', shown)]);
  });
  const content = [picture('wall', art.wall, { y: LIST_Y - 4 }), ...nooks, list.node];
  const size = { width: 596, height: 740 };
  const root = popup('goodsListDialog', '货仓', size, content, () => script.closeView());
  const script: DITanGoodsList = root.add(DITanGoodsList, { ListHuoCang: list, nooks });
  return root;
}

export default screen({ build: goodsListDialog, script: DITanGoodsList });
