import { ui } from '../../../../core/pictures';
import {
  Component,
  HEIGHT,
  type Label,
  type Script,
  type ScriptRun,
  tween,
} from '../../../../engine';
import { group, labelOf, picture, text } from '../../../../ui/build';
import { PANEL_HEIGHT } from '../../shared/finds/answer-panel';

export interface CounterRule {
  title: string;
  /** 1 if finds raise it, -1 if they lower it. */
  direction: 1 | -1;
  /** Written after each number. */
  unit?: string;
  /** Writes a number, in place of digits and unit. */
  format?(value: number): string;
  /** Runs to its new value in steps. */
  rolls?: boolean;
  /** In place of the record's `startMoney`, for a counter that decides nothing. */
  start?: number;
}

const ROLL_STEPS = 20;
const SIZE = 32;
const STYLE = { size: SIZE, bold: true, color: 0xffe066, outlineWidth: 3, outlineColor: 0x5a2d12 };

/** The number that the finds of a map move. */
export class MoneyCounter extends Component {
  rule!: CounterRule;
  rollSeconds = 0;
  /** Changes at once; only what is shown rolls. */
  allMoney = 0;
  contentStr!: Label;
  #roll: ScriptRun | undefined;

  override onLoad(): void {
    this.#show(this.allMoney);
  }

  written(value: number): string {
    return this.rule.format?.(value) ?? `${value}${this.rule.unit ?? ''}`;
  }

  /** Books an amount in the counter's direction; one below 0 goes against it. */
  pay(money: number, rolls = this.rule.rolls): void {
    const before = this.allMoney;
    const change = money * this.rule.direction;
    this.allMoney += change;
    this.#roll?.stop();
    if (rolls) this.#roll = this.run(this.#rollFrom(before, change));
    else this.#show(this.allMoney);
    this.#float(`${change < 0 ? '-' : '+'}${this.written(Math.abs(change))}`);
  }

  *#rollFrom(before: number, change: number): Script {
    for (let step = 1; step < ROLL_STEPS; step++) {
      this.#show(before + step * Math.trunc(change / ROLL_STEPS));
      yield this.rollSeconds;
    }
    this.#show(this.allMoney);
  }

  #show(value: number): void {
    this.contentStr.text = this.written(value);
  }

  #float(change: string): void {
    const place = { x: this.contentStr.node.x, y: SIZE, anchorX: 0 };
    const label = this.node.addChild(text('change', change, place, STYLE));
    tween(label)
      .to(1, { y: 100 })
      .call(() => label.destroy())
      .start();
  }
}

/** A plate just above the answer panel. */
export function moneyCounter(rule: CounterRule, start: number, rollSeconds: number): MoneyCounter {
  const seam = (rule.title.length * SIZE) / 2 - 90;
  const contentStr = text('contentStr', '', { x: seam, anchorX: 0 }, STYLE);
  return group('msg', { y: PANEL_HEIGHT - HEIGHT / 2 + 38 }, [
    picture('plate', ui.plate, { width: rule.title.length * SIZE + 240, height: 58 }),
    text('title', rule.title, { x: seam, anchorX: 1 }, { ...STYLE, color: 0xffffff }),
    contentStr,
  ]).add(MoneyCounter, {
    rule,
    rollSeconds,
    allMoney: rule.start ?? start,
    contentStr: labelOf(contentStr),
  });
}
