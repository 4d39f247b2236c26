import { getRandomNum } from '../../../core/common5/chance';
import { EventMgr, kpd_Event } from '../../../core/events';
import { things, ui } from '../../../core/pictures';
import { ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import { Button, Component, type Node, type Picture } from '../../../engine';
import { type ButtonColor, picture, text, textButton, write } from '../../../ui/build';
import { popup } from '../../../ui/popup';
import { short } from '../shared/quotes';
import art from './pictures';
import { key } from './rows';

const REPEAT_SECONDS = 0.3;
/** Shares by which a held button changes the amount each time: from, and below. */
const LEAP = [100, 20_000] as const;

/** What the box says about an amount. */
export interface Statement {
  sum: number;
  left: string;
  /** A line about the outcome, and its colour. */
  outcome?: [words: string, colour: number];
}

/** One side of the trade in a company: buying or selling. */
export interface Trade {
  stockName: string;
  /** "买入" or "卖出": on the button, and in the reports. */
  verb: string;
  colour: ButtonColor;
  sumCaption: string;
  /** The small print. */
  note: string;
  least(): number;
  /** The nearest amount that can be traded. */
  clamp(amount: number): number;
  /** `isFirst` is true until the player changes the amount. */
  statement(amount: number, isFirst: boolean): Statement;
  /** Returns whether the box can close. */
  confirm(amount: number): boolean;
}

/** Asks how many shares the player wants to buy or to sell. */
class TradeBox extends Component {
  trade!: Trade;
  labels!: Record<'sum' | 'amount' | 'left' | 'outcome', Node>;
  curAmount = 1;
  #direction = 1;

  override onLoad(): void {
    this.#show(this.trade.least(), true);
    // Midnight can change the price while the box is open.
    EventMgr.onEvent_custom(kpd_Event.updateStockView, () => this.#show(this.curAmount), this);
  }

  press(direction: -1 | 1): void {
    this.#direction = direction;
    this.#show(this.trade.clamp(this.curAmount + direction));
    report(this.trade.verb + (direction < 0 ? '减' : '加'));
    this.schedule(this.#leap, REPEAT_SECONDS);
  }

  release(): void {
    this.unschedule(this.#leap);
  }

  chooseLeast(): void {
    report(`最小${this.trade.verb}`);
    this.#show(this.trade.least());
  }

  chooseMost(): void {
    report(`最大${this.trade.verb}`);
    this.#show(this.trade.clamp(Number.POSITIVE_INFINITY));
  }

  confirm(): void {
    report(`确认${this.trade.verb}`);
    if (this.trade.confirm(this.curAmount)) this.node.destroy();
  }

  close(): void {
    report(`关闭${this.trade.verb}`);
    this.node.destroy();
  }

  #leap(): void {
    this.#show(this.trade.clamp(this.curAmount + this.#direction * getRandomNum(...LEAP)));
  }

  #show(amount: number, isFirst = false): void {
    const { sum, left, outcome } = this.trade.statement(amount, isFirst);
    this.curAmount = amount;
    write(this.labels.amount, short(amount));
    write(this.labels.sum, short(sum));
    write(this.labels.left, left);
    if (outcome) write(this.labels.outcome, ...outcome);
  }
}

function report(button: string): void {
  ZaVuDurizo.SetCurGame('股票');
  ZaVuDurizo.BtnsReport(button);
}

const BOLD = { size: 32, bold: true };
const NOTE = { size: 24, color: 0x8a5a36 };

export function tradeBox(name: string, trade: Trade): Node {
  const stepper = (id: string, face: Picture, direction: -1 | 1) => {
    const node = picture(id, face, { x: direction * 126, y: 112 }).with(Button, {
      pressedScale: 1.05,
    });
    node.onTouch('start', () => box.press(direction));
    node.onTouch('end', () => box.release());
    node.onTouch('cancel', () => box.release());
    return node;
  };
  const bound = (caption: string, x: number, choose: () => void) => {
    const node = key(caption, caption, art.blueKey, choose, { x, y: 112, width: 84 });
    (node.get(Button) as Button).sound = '';
    return node;
  };
  const hasOutcome = trade.statement(1, true).outcome !== undefined;
  const [sumY, noteY] = hasOutcome ? [18, -88] : [-56, 44];
  const labels = {
    amount: text('amount', '', { y: 112, width: 150, height: 50 }, { ...BOLD, size: 36 }),
    left: text('leftStockNum', '', { y: 188 }, { ...BOLD, size: 28 }),
    sum: text('sum', '', { x: 36, y: sumY, anchorX: 0 }, { ...BOLD, size: 38, color: 0xc8602a }),
    outcome: text('yingLiMoney', '', { y: sumY - 56 }, { ...BOLD, size: 30 }),
  };
  const content = [
    picture('cell', ui.cell, { y: 112, width: 166, height: 76 }),
    bound('最小', -216, () => box.chooseLeast()),
    stepper('btn_reduce', ui.minus, -1),
    stepper('btn_add', ui.plus, 1),
    bound('最大', 216, () => box.chooseMost()),
    text('sumCaption', trade.sumCaption, { x: -16, y: sumY, anchorX: 1 }, BOLD),
    picture('coin', things.coin, { x: 6, y: sumY, scale: 0.55 }),
    ...Object.values(labels),
    text('note', trade.note, { y: noteY }, NOTE),
    textButton('confirm', `确认${trade.verb}`, trade.colour, () => box.confirm(), {
      y: -196,
      width: 320,
    }),
  ];
  const root = popup(name, trade.stockName, { width: 570, height: 560 }, content, () =>
    box.close(),
  );
  const box = root.add(TradeBox, { trade, labels });
  return root;
}
