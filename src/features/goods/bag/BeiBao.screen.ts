import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { ui } from '../../../core/pictures';
import { ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import type { BagEntry } from '../../../core/save';
import {
  ExitRoom,
  GameBase,
  GameType,
  PrefabManage,
  screen,
  WidthAdaptor,
} from '../../../core/screens';
import { Fasten, glide, Node } from '../../../engine';
import type { List } from '../../../engine/widgets/list';
import { Bag, BagManager } from '../../../rules';
import { effects } from '../../../sound';
import { group, picture, text } from '../../../ui/build';
import { currencyBar } from '../../../ui/currency-bar';
import { curtain } from '../../../ui/popup';
import { listView } from '../../../ui/scrolling';
import { tabs } from '../../../ui/tabs';
import { CangKuItem, CELL, goodsCell } from './cell';
import { type Detail, detailTag } from './detail';
import art from './pictures';
import { zip } from './sounds';
import { type TreasureMap, treasureMap } from './treasure-map';

const TABS = [
  ['listS', '全部'],
  ['listG', '普通'],
  ['listP', '剧情'],
  ['listD', '藏宝图'],
] as const;

type Tab = (typeof TABS)[number][0];

/** Shows what the player holds. A room's bubble opens it to have a good handed in. */
export class BagScript extends GameBase {
  /** Serves all tabs but the treasure map. */
  list!: List;
  emptyNode!: Node;
  descNode!: Detail;
  cangBaoTu!: TreasureMap;
  /** Lies on the first cell. */
  firstGuideGood!: Node;
  /** The good to hand in, if any. */
  curTaskGoodId: number | undefined;
  tiJiaoCallFunc: (() => void) | undefined;
  maskGuideNode: Node | undefined;
  #tab: Tab = 'listS';
  #entries: BagEntry[] = [];

  setHandIn(needHandin: boolean, goodId: number, whenHandedIn?: () => void): void {
    this.curTaskGoodId = needHandin ? goodId : undefined;
    this.tiJiaoCallFunc = whenHandedIn;
  }

  override start(): void {
    Bag.open();
    Common5.playRecipe(zip);
    this.refreshView();
    EventMgr.onEvent_custom(kpd_Event.ViewpPoperty, this.descView, this);
    EventMgr.onEvent_custom(kpd_Event.updateBagDate, this.refreshView, this);
    EventMgr.onEvent_custom(kpd_Event.RefreshJuQingDuiHua, this.guideStep, this);
    this.guideStep();
  }

  override onDestroy(): void {
    this.maskGuideNode?.destroy();
    super.onDestroy();
  }

  chooseClickEvent(tab: Tab): void {
    this.#tab = tab;
    this.list.scrollY = 0;
    this.refreshView();
  }

  refreshView(): void {
    if (BagManager.getBagGoodNums(this.descNode.goodId) === 0) this.descNode.hide();
    const isMap = this.#tab === 'listD';
    this.#entries = this.#entriesOfTab();
    this.list.node.active = !isMap;
    this.list.numItems = this.#entries.length;
    this.emptyNode.active = !isMap && this.#entries.length === 0;
    this.cangBaoTu.node.active = isMap;
    if (isMap) this.cangBaoTu.setCangBaoTu();
  }

  #entriesOfTab(): BagEntry[] {
    if (this.#tab === 'listG') return BagManager.getBagProList();
    if (this.#tab === 'listP') return BagManager.getBagTaskProList();
    const goodId = this.curTaskGoodId;
    if (goodId === undefined) return BagManager.getBagList();
    return [{ goodId, goodNum: BagManager.getBagGoodNums(goodId) }];
  }

  renderCell(cell: Node, index: number): void {
    cell.get(CangKuItem)?.initView(this.#entries[index] as BagEntry);
  }

  descView(goodId: number, count: number): void {
    this.reportKey(() => ZaVuDurizo.BtnsReport('点击道具'));
    this.descNode.show(goodId, count, goodId === this.curTaskGoodId);
  }

  tijiaoBtnClickEvent(): void {
    if (this.curTaskGoodId === undefined || !Bag.handIn(this.curTaskGoodId)) return;
    Common5.playRecipe(effects.right);
    this.tiJiaoCallFunc?.();
    this.node.destroy();
  }

  guideStep(): void {
    if (this.curTaskGoodId === undefined || !Bag.isGuiding()) return;
    PrefabManage.open(GameType.GuideMskNode, { owner: this }, (guide, mask) => {
      this.maskGuideNode?.destroy();
      this.maskGuideNode = mask;
      guide.setBindNode(this.firstGuideGood);
    });
  }
}

/** The bag's opening. */
const INSIDE = { y: -2, width: 544, height: 562 };
const GRID = { columns: 3, gapX: 6, gapY: 6, padding: 8 };
const EMBROIDERED = { bold: true, color: 0xfff3da, outlineWidth: 4, outlineColor: 0x4a2c1a };

function beiBao(): Node {
  const list = listView('list', INSIDE, {
    ...GRID,
    tmpNode: goodsCell,
    renderEvent: (cell, index) => script.renderCell(cell, index),
  });
  const firstGuideGood = group('firstGuideGood', {
    ...CELL,
    x: -CELL.width - GRID.gapX,
    y: INSIDE.y + (INSIDE.height - CELL.height) / 2 - GRID.padding,
  });
  const emptyNode = text('empty', '这一格还空着', { active: false }, { ...EMBROIDERED, size: 34 });
  const cangBaoTu = treasureMap({ y: INSIDE.y, active: false });
  const descNode = detailTag({ y: -444 }, () => script.tijiaoBtnClickEvent());
  const bag = picture('bag', art.rucksack, { y: -150 }).addChildren(
    text('title', '我的背包', { y: 459 }, { ...EMBROIDERED, size: 42 }),
    tabs('tabs', TABS, (tab) => script.chooseClickEvent(tab), { y: 332, width: 556 }).node,
    list.node,
    emptyNode,
    cangBaoTu.node,
    firstGuideGood,
    descNode.node,
  );
  glide(bag, 0.3, { y: -56 }, 'backOut');
  const root = new Node('BeiBao').addChildren(
    curtain(200),
    group('frame', {}, [bag]).with(WidthAdaptor, { width: 612 }),
    currencyBar(),
    picture('exitBtn', ui.close).with(Fasten, { right: 18, top: 126 }).with(ExitRoom),
  );
  const script = root.add(BagScript, { list, emptyNode, descNode, cangBaoTu, firstGuideGood });
  return root;
}

export default screen({ build: beiBao, script: BagScript });
