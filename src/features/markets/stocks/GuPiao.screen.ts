/*
 * Runs the trading screen. The builder at the end makes the nodes and adds the script to the root;
 * taps on rows, tabs and buttons then come back to that script. The script keeps the chosen risk,
 * the charted company and the open popup, and both lists and the chart are redrawn from the
 * current quotes on the updateStockView event. Trade boxes report their outcome through one
 * callback, to which the broker and the effects react. Until a deal is begun, a timer leads the
 * chart through the companies of the chosen risk.
 */
import { layer } from '../../../core/base/layers';
import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import { type StockHolding, type StockPrice, User } from '../../../core/save';
import { GameBase, offerVideo, PrefabManage, screen } from '../../../core/screens';
import type { Node } from '../../../engine';
import type { List } from '../../../engine/widgets/list';
import { coins } from '../../../props/effects/coins';
import { StockManager } from '../../../rules';
import { effects } from '../../../sound';
import { group, text } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { ABOVE_EXIT, placeScreen } from '../../../ui/place-screen';
import { listView } from '../../../ui/scrolling';
import { tabs } from '../../../ui/tabs';
import { headlines } from './headlines';
import type { Occasion } from './lines';
import { heads, holdingRow, marketRow, showHolding, showQuote } from './rows';
import { allQuotes, Hall } from './scene';
import { openingBell, sounds } from './sounds';
import { tradeBox } from './trade-box';
import { purchase, sale } from './trades';

/** How long the chart stays with a company that the player hasn't chosen. */
const TOUR_SECONDS = 6;

/**
 * The cast hides that an unlisted name yields undefined, so callers test the result or take names
 * that holdings has already filtered.
 */
const quoteOf = (stockName: string) => User.getStocksData()[stockName] as StockPrice;

/** Shares of a company that isn't listed can't be traded, and aren't shown. */
const holdings = () =>
  Object.values(User.getMyStockData()).filter(({ stockName }) => quoteOf(stockName));

/** The securities centre: the market, the player's shares, and the boxes in which he trades. */
export class Stock extends GameBase {
  /**
   * The fields marked with ! are handed over by root.add in guPiao, so nothing may read them
   * before that.
   */
  hall!: Hall;
  stockMarketNode!: Node;
  stockContent!: List;
  myStockNode!: Node;
  myStockContent!: List;
  /** Stands in for an empty list of holdings. */
  noShares!: Node;
  /**
   * Compared as it stands with a quote's riskAttributes, so it must be '高' or '低', the keys of the
   * risk tabs.
   */
  #risk = '高';
  /** The company on the chart. */
  #charted = '';
  /**
   * One popup at a time. The headlines close themselves without clearing this field, so it can
   * still hold a node that has gone.
   */
  #popup: Node | undefined;

  /**
   * Filtered anew on each read and in the order of allQuotes, so that a row's index, the row count
   * and the tour of the chart agree.
   */
  get listed(): StockPrice[] {
    return allQuotes().filter(({ riskAttributes }) => riskAttributes === this.#risk);
  }

  override start(): void {
    EventMgr.onEvent_custom(kpd_Event.updateStockView, this.#redraw, this);
    this.setStockMarketContent('高');
    this.hall.broker.react('greeting');
  }

  /**
   * The order matters: listed filters by #risk, and #redraw charts whatever #charted names, so
   * both are set before it.
   */
  setStockMarketContent(risk: string): void {
    this.#report(`${risk}风险`);
    this.#risk = risk;
    this.#charted = this.listed[0]?.stockName ?? '';
    this.#redraw();
    this.stockContent.scrollY = 0;
    // A deal stops the tour; choosing a risk sets it going again.
    this.schedule(this.#chartNext, TOUR_SECONDS);
  }

  /**
   * Only visibility changes here. #redraw fills both lists, the hidden one too, so switching needs
   * no redraw.
   */
  changeMarketAndMyStock(isMarket: boolean): void {
    this.#report(isMarket ? '股市' : '我的股票');
    this.stockMarketNode.active = isMarket;
    this.myStockNode.active = !isMarket;
  }

  onBtnBuy(stockName: string): void {
    this.#report('买入点击');
    this.#trade(stockName, tradeBox('BuyStockBox', purchase(stockName, this.#traded)));
  }

  onBtnSell(stockName: string): void {
    this.#report('卖出点击');
    this.#trade(stockName, tradeBox('SaleStockBox', sale(stockName, this.#traded)));
  }

  onBtnRefresh(): void {
    this.#video('股票刷新', () => {
      // This stands before the check for a destroyed screen, so that a player who left during the
      // video still gets the new prices. The broker and the bell need the screen and are skipped
      // then.
      StockManager.refreshAllStocksData(User.getDay() + 1, true);
      if (this.destroyed) return;
      this.hall.broker.react('refreshed');
      Common5.playRecipe(openingBell);
    });
  }

  onBtnView(): void {
    this.#video('查阅', () => {
      const news = headlines(StockManager.setTomorrowUpStock(User.getDay()));
      // If the screen has gone by the time the video ends, the tip goes to the general layer
      // instead, since #open would add it to a dead node.
      if (this.destroyed) layer('prefabLayer')?.addChild(news);
      else this.#open(news);
    });
  }

  /**
   * An arrow in a field, because it's passed on as a bare function and must keep its this.
   */
  #traded = (occasion: Occasion): void => {
    const { broker, chart } = this.hall;
    broker.react(occasion);
    // A sale brings in money even at a loss, so both occasions show it flying. 'poor' and
    // 'refreshed' have no effect here beyond the broker's reaction.
    if (occasion === 'profit' || occasion === 'loss') PrefabManage.showMoneyFlyEffect(this.node);
    if (occasion === 'bought') PrefabManage.spendMoneyEffect(broker.doll);
    if (occasion === 'owner') {
      Common5.playRecipe(effects.success);
      coins(chart.node, { scale: 1.3 });
    }
  };

  #redraw(): void {
    this.stockContent.numItems = this.listed.length;
    // The count must come from the same filter as the rows, which look up holdings()[index];
    // unlisted shares counted here would give rows without a holding.
    this.myStockContent.numItems = holdings().length;
    this.noShares.active = holdings().length === 0;
    this.#chart(this.#charted);
  }

  /**
   * A name without a quote is remembered, but the chart keeps its last picture.
   */
  #chart(stockName: string): void {
    this.#charted = stockName;
    if (quoteOf(stockName)) this.hall.chart.show(quoteOf(stockName));
  }

  /** The chart stays with the company of the latest deal. */
  #trade(stockName: string, box: Node): void {
    // Without this the next tick would lead the chart away from the company whose box is open.
    this.unschedule(this.#chartNext);
    this.#chart(stockName);
    this.#open(box);
  }

  #chartNext(): void {
    const names = this.listed.map(({ stockName }) => stockName);
    // With three names, index 2 goes to (2 + 1) % 3 = 0. A charted company of the other risk gives
    // indexOf -1, and so the first name. An empty list gives no name, and the chart stays.
    this.#chart(names[(names.indexOf(this.#charted) + 1) % names.length] ?? '');
  }

  #open(popup: Node): void {
    this.hall.broker.hush();
    // The old popup goes before the new one comes, so boxes never pile up.
    this.#popup?.destroy();
    this.#popup = this.node.addChild(popup.set({ order: ABOVE_EXIT }));
  }

  #video(action: string, reward: () => void): void {
    const place = this.GameScene;
    offerVideo({ tag: `证券中心-AD-${action}`, name: `证券中心${action}`, place, reward });
  }

  #report(button: string): void {
    this.reportKey(() => ZaVuDurizo.BtnsReport(button));
  }
}

const TABS_Y = 12;
const HEADS_Y = -68;
const LIST = { y: -312, width: 592, height: 426 };
const PALE = { size: 24, color: 0xc4d6ee };

/**
 * The callbacks below name script, which is assigned near the end. They may run only after that: a
 * call during the building would throw.
 */
function guPiao(): Node {
  const hall = new Hall();
  const actions = {
    buy: (stockName: string) => script.onBtnBuy(stockName),
    sell: (stockName: string) => script.onBtnSell(stockName),
  };
  const stockContent = listView('stockContent', LIST, {
    gapY: 6,
    tmpNode: () => marketRow(actions),
    renderEvent: (row, index) => showQuote(row, script.listed[index] as StockPrice),
  });
  const myStockContent = listView('myStockContent', LIST, {
    gapY: 6,
    tmpNode: () => holdingRow(actions),
    renderEvent(row, index) {
      const holding = holdings()[index] as StockHolding;
      showHolding(row, holding, quoteOf(holding.stockName));
    },
  });
  const risks = tabs(
    'risks',
    [
      ['高', '高风险'],
      ['低', '低风险'],
    ],
    (risk) => script.setStockMarketContent(risk),
    { x: 174, y: TABS_Y, width: 244 },
  );
  const pages = tabs(
    'pages',
    [
      ['market', '股市'],
      ['mine', '我的股票'],
    ],
    (page) => script.changeMarketAndMyStock(page === 'market'),
    { x: -142, y: TABS_Y, width: 308 },
  );
  const stockMarketNode = group('stockMarketNode', {}, [
    risks.node,
    heads('当前价格', '涨幅', HEADS_Y),
    stockContent.node,
  ]);
  const noShares = text('noShares', '还没有股票', { y: LIST.y }, { size: 30, color: 0x56648c });
  // Hidden at first, as the market page opens the screen.
  const myStockNode = group('myStockNode', { active: false }, [
    heads('当前价格\n购入价', '涨幅\n持有率', HEADS_Y),
    myStockContent.node,
    noShares,
  ]);
  const at = (x: number) => ({ x, y: -584, width: 270 });
  const root = placeScreen(
    'GuPiao',
    hall.set,
    pages.node,
    stockMarketNode,
    myStockNode,
    videoButton('refresh', '股票刷新', 'orange', () => script.onBtnRefresh(), at(-146)),
    videoButton('view', '查阅', 'blue', () => script.onBtnView(), at(146)),
    text('note', '*股票次日刷新', { x: -146, y: -646 }, PALE),
    text('note', '金融头条', { x: 146, y: -646 }, PALE),
  );
  const script: Stock = root.add(Stock, {
    hall,
    stockMarketNode,
    stockContent,
    myStockNode,
    myStockContent,
    noShares,
  });
  return root;
}

export default screen({ build: guPiao, script: Stock, sounds });
