import { Common5 } from '../../../core/common5';
import { things, ui } from '../../../core/pictures';
import { ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import type { BagEntry } from '../../../core/save';
import { offerVideo, PrefabManage, screen } from '../../../core/screens';
import {
  Button,
  Component,
  glide,
  type Label,
  Layout,
  Mask,
  Node,
  ScrollView,
  stopTweens,
  tween,
} from '../../../engine';
import { BagManager, Dues, UserManager } from '../../../rules';
import { group, labelOf, picture, text, textButton } from '../../../ui/build';
import { iconOf } from '../../../ui/good-icon';
import { popup } from '../../../ui/popup';
import { GOLD, recordOf } from './goods';
import art from './pictures';

/** Goods that were won; without a count, one of them. */
export type Award = Pick<BagEntry, 'goodId'> & Partial<BagEntry>;

/** The name in reports. */
const PLACE = '恭喜获得';

const COLUMNS = 3;
const GAP = 10;
/** Wide enough for the longest name, of seven characters. */
const CELL = { width: 178, height: 150 };
const ROW = CELL.height + GAP;
/** Rows shown at once. A longer list shows part of the next row, as a hint that it scrolls. */
const MAX_ROWS = 4;
const PEEK_ROWS = 0.4;

/** Shows what was won. The player takes it, or twice as much for a video. */
export class GetAward extends Component {
  board!: Node;
  /** The buttons. */
  lingquNode!: Node;
  /** The viewport of the cells. */
  listNode!: Node;
  /** Holds the cells. */
  content1!: Node;
  priceNum!: Label;
  btnClickCallFunc: (() => void) | null | undefined;
  goodIds: readonly Award[] = [];
  allGoodsPrice = 0;
  #isDoubled = false;

  /**
   * The goods are booked when the player takes them, and `whenClosed` is called in the same frame:
   * book their price and their effect on the story there. A player who quits before that loses
   * nothing and can win them again. What was paid for earlier must be owed (`Dues`) until then.
   */
  initView(goods: readonly Award[], whenClosed?: (() => void) | null, priceText?: string): void {
    this.btnClickCallFunc = whenClosed;
    this.goodIds = goods;
    this.allGoodsPrice = 0;
    for (const { goodId, goodNum = 1 } of goods) {
      const record = recordOf(goodId);
      this.allGoodsPrice += goodNum * record.priceNum;
      this.content1.addChild(goodsCell(goodId, goodNum, record.goodName));
    }
    const price = Common5.getNumberChangeHanzi(this.allGoodsPrice);
    this.priceNum.text = priceText ?? `物品价值：${price}`;
    this.#makeRoom(Math.ceil(goods.length / COLUMNS));
    Common5.playEffect('sound/success');
    stopTweens(this.board);
    this.board.set({ scale: 0.1, opacity: 255 });
    glide(this.board, 1, { scale: 1 }, 'elasticOut');
  }

  /** Grows the board, which is built for one row. */
  #makeRoom(rows: number): void {
    const shown = rows > MAX_ROWS ? MAX_ROWS + PEEK_ROWS : Math.max(rows, 1);
    const more = (shown - 1) * ROW;
    this.listNode.height += more;
    this.board.height += more;
    for (const part of this.board.children) {
      part.y += part === this.lingquNode ? -more / 2 : more / 2;
    }
  }

  lingquClickEvent(button: Node): void {
    this.reportKey(() => ZaVuDurizo.BtnsReport('直接领取'));
    this.#take(1, button);
  }

  getDoubleRewardClickEvent(button: Node): void {
    // Locked during the video, so that the goods can't be taken and no second video starts.
    this.#lock(true);
    const goods = this.goodIds;
    offerVideo({
      tag: '物品奖励-AD-双倍领取',
      name: '双倍领取',
      place: PLACE,
      whenOver: () => this.#lock(false),
      reward: (keep) => {
        if (this.#isDoubled) return keep();
        this.#isDoubled = true;
        // After a late video the goods may have been taken already: then the second half comes.
        if (this.destroyed) book(goods, 1);
        else this.#take(2, button);
      },
    });
  }

  #lock(locked: boolean): void {
    for (const node of this.lingquNode.children) {
      (node.get(Button) as Button).interactable = !locked;
    }
  }

  #take(times: number, button: Node): void {
    for (const { goodId, goodNum = 1 } of this.goodIds) {
      if (goodId !== GOLD) Dues.strike(goodId, goodNum);
    }
    book(this.goodIds, times, button);
    this.goodIds = [];
    this.onCloseAward();
  }

  onCloseAward(): void {
    this.node.destroy();
    this.btnClickCallFunc?.();
  }

  reportKey(callback: () => void): void {
    ZaVuDurizo.SetCurGame(PLACE);
    callback();
  }
}

function book(goods: readonly Award[], times: number, from?: Node): void {
  for (const { goodId, goodNum = 1 } of goods) {
    if (goodId === GOLD) UserManager.addMoney(goodNum * times, from);
    else BagManager.addBagList({ goodId, goodNum: goodNum * times });
  }
  PrefabManage.showTextTips('物品已放入背包');
}

const COUNT = { size: 28, bold: true, color: 0xffffff, outlineWidth: 5, outlineColor: 0x4a2c1a };

function goodsCell(goodId: number, count: number, name: string): Node {
  const thing = goodId === GOLD ? things.coin : iconOf(goodId);
  const y = name ? 18 : 6;
  const icon = picture('spr', thing, { y, width: 100, height: 100 });
  return picture('goods', ui.cell, CELL).addChildren(
    icon,
    text(
      'goodsNum',
      `${count}`,
      { y: y - 36, width: 150, height: 36 },
      { ...COUNT, align: 'right' },
    ),
    text('goodsName', name, { y: -53, width: 170, height: 34 }, { size: 24, bold: true }),
  );
}

/** Beams of light that turn slowly behind the board. */
function light(): Node {
  const beams = Array.from({ length: 12 }, (_, index) =>
    picture('beam', art['soft/beam'], { angle: index * 30, anchorY: 0, opacity: 150 }),
  );
  const node = group('light', { y: 220 }, beams);
  tween(node).by(24, { angle: -360 }).repeat().start();
  return node;
}

/** The screen "GetAward", or the same with another script. */
export function getAward(type = GetAward): Node {
  const content1 = new Node('content1').with(Layout, {
    kind: 'grid',
    columns: COLUMNS,
    gapX: GAP,
    gapY: GAP,
  });
  content1.anchorY = 1;
  const listNode = group('list', { y: 106, width: 560, height: CELL.height, anchorY: 1 }, [
    content1,
  ])
    .with(Mask)
    .with(ScrollView, { content: content1 });
  const price = text('priceNum', '', { y: 144, width: 500, height: 50 }, { size: 34, bold: true });
  const take = textButton('lingqu', '放入背包', 'orange', () => script.lingquClickEvent(take), {
    x: -140,
    width: 250,
  });
  const double = textButton(
    'videoBtn',
    '双倍领取',
    'green',
    () => script.getDoubleRewardClickEvent(double),
    { x: 140, width: 250 },
  ).addChildren(picture('video', ui.video, { x: 100, y: 36 }));
  const lingquNode = group('lingquNode', { y: -136 }, [take, double]);
  const root = popup('getAward', '恭喜获得', { width: 590, height: 460 }, [
    price,
    listNode,
    lingquNode,
  ]);
  const frame = root.child('frame');
  frame.addChild(light(), 0);
  const script = root.add(type, {
    board: frame.child('board'),
    lingquNode,
    listNode,
    content1,
    priceNum: labelOf(price),
  });
  return root;
}

export default screen({ build: () => getAward(), script: GetAward });
