import { Common5 } from '../../../core/common5';
import { things, ui } from '../../../core/pictures';
import {
  Button,
  Component,
  type Label,
  type Node,
  type ScrollView,
  stopTweens,
  tween,
} from '../../../engine';
import type { Order, OrderRow } from '../../../rules';
import { group, labelOf, type Place, picture, text, write } from '../../../ui/build';
import { goodIcon } from '../../../ui/good-icon';
import { scrollView } from '../../../ui/scrolling';
import { countPlate } from '../shared/have-of-need';
import art from './pictures';

const HINT_SECONDS = 3;
/** From a row's question mark to the hint, in units. */
const HINT_OFFSET = { x: 10, y: 65 };
const ROW = { width: 576, height: 80 };
const WINDOW = { y: 98, width: ROW.width, height: 358 };
/** The middles of the columns. */
const COLUMN = { name: -62, num: 25, price: 115, total: 229 };
const SMALL = { size: 24, bold: true };

const amount = (value: number) => Common5.getNumberChangeHanzi(value);

/** The dealer's account book, open at her order. */
export class OrderSheet extends Component {
  list!: ScrollView;
  /** The heads of the price columns, and the total. */
  prices!: Node;
  allPrice!: Label;
  /** Tells where a good can be found. */
  huoyuanNode!: Node;
  /** The row that the hint belongs to. */
  #asked: number | undefined;

  show(order: Order, hasPrices: boolean): void {
    const { prices, list } = this;
    const { isYuanBaoJieSuan: inYuanBao } = order;
    list.content.destroyChildren();
    for (const [index, row] of order.rows.entries()) {
      const node = list.content.addChild(goodsRow(row, () => this.clickHuoyuan(index, row)));
      if (hasPrices) node.addChildren(...priceCells(row, order.buyPercent));
    }
    prices.active = hasPrices;
    write(prices.child('priceTittle'), inYuanBao ? '元宝' : '价格');
    prices.child('金币').active = !inYuanBao;
    prices.child('元宝1').active = prices.child('元宝2').active = inYuanBao;
    this.allPrice.text = `收购总价：${amount(order.allPriceNum)}`;
  }

  /** Tells the source of the first good, until the player asks for another. */
  showFirst({ rows: [row] }: Order): void {
    if (row) this.#showHint(0, row);
  }

  clickHuoyuan(index: number, row: OrderRow): void {
    this.#showHint(index, row);
    this.scheduleOnce(this.#hideHint, HINT_SECONDS);
  }

  /** The new prices swell, from the first row down to the total. */
  flashPrices(): void {
    const cells = this.list.content.children.map((row) => row.child('shougoujia'));
    for (const [n, cell] of [...cells, this.allPrice.node].entries()) {
      stopTweens(cell);
      tween(cell)
        .delay(n * 0.04)
        .to(0.12, { scale: 1.25 })
        .to(0.3, { scale: 1 }, 'quadOut')
        .start();
    }
  }

  /** The hint follows its row, and hides while that is scrolled out of view. */
  override update(): void {
    const row = this.#asked === undefined ? undefined : this.list.content.children[this.#asked];
    const mark = row?.child('lay').child('问号').toWorld();
    const at = mark && this.node.fromWorld(mark.x, mark.y);
    this.huoyuanNode.active = at !== undefined && Math.abs(at.y - WINDOW.y) < WINDOW.height / 2;
    if (at) this.huoyuanNode.set({ x: at.x + HINT_OFFSET.x, y: at.y + HINT_OFFSET.y });
  }

  #showHint(index: number, { good }: OrderRow): void {
    this.unschedule(this.#hideHint);
    write(this.huoyuanNode.child('lab'), good.huoYuan ?? '');
    this.#asked = index;
  }

  #hideHint = (): void => {
    this.#asked = undefined;
  };
}

function goodsRow({ good, held, needed }: OrderRow, onAsk: () => void): Node {
  const lay = group('lay', { x: -148, width: 276, height: ROW.height }, [
    goodIcon(good.goodId, 72, { x: -98 }),
    picture('问号', art.question, { x: -62, y: -4 }),
    text('name', good.goodName, { x: -42, anchorX: 0 }, { size: 28, bold: true }),
  ]).with(Button, { handler: onAsk, pressedScale: 0.97 });
  return group('row', ROW, [
    picture('rule', ui.white, { y: -39, width: 560, height: 2, tint: 0xeed2b4 }),
    lay,
    countPlate('num', held, needed, { x: COLUMN.num }),
  ]);
}

function priceCells({ good, price }: OrderRow, buyPercent: number): Node[] {
  return [
    group('lay2', { x: COLUMN.price }, [
      text('price', amount(good.priceNum), { y: 15 }, SMALL),
      text('percent', `${buyPercent}%`, { x: 8, y: -16 }, { ...SMALL, color: 0xd9620d }),
      picture('up', art.up, { x: -38, y: -16 }),
    ]),
    text(
      'shougoujia',
      amount(price),
      { x: COLUMN.total },
      { size: 27, bold: true, color: 0xb5432f },
    ),
  ];
}

export function orderSheet(place: Place): OrderSheet {
  const head = (name: string, caption: string, x: number) =>
    text(name, caption, { x, y: 304 }, { size: 26, bold: true, color: 0x8a5a36 });
  const beforeTotal = { x: -258, y: -140, width: 44, height: 44 };
  const total = text('allPrice', '', { x: -232, y: -140, anchorX: 0 }, { size: 32, bold: true });
  const prices = group('prices', {}, [
    head('priceTittle', '', COLUMN.price),
    head('totalTittle', '收购价', COLUMN.total),
    picture('元宝1', things.yuanbao, { x: COLUMN.price + 42, y: 304, width: 28, height: 28 }),
    picture('元宝2', things.yuanbao, beforeTotal),
    picture('金币', things.coin, beforeTotal),
    total,
  ]);
  const list = scrollView('contentLayout', WINDOW, []);
  const huoyuanNode = picture('huoyuanNode', art.hint, { width: 160, height: 46, active: false });
  huoyuanNode.addChildren(
    picture('tail', art.hintTail, { x: 2, y: -36 }),
    picture('pin', art.pin, { x: -58 }),
    text('lab', '', { x: 14 }, { size: 26, bold: true, color: 0xffffff }),
  );
  return picture('shougouNode', art.ledger, place)
    .addChildren(
      head('nameTittle', '货物', COLUMN.name),
      head('numTittle', '数量', COLUMN.num),
      prices,
      list.node,
      huoyuanNode,
    )
    .add(OrderSheet, { list, prices, allPrice: labelOf(total), huoyuanNode });
}
