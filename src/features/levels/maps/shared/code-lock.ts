import { Common5 } from '../../../../core/common5';
import type { kpd_Event } from '../../../../core/events/event-enum';
import { EventMgr } from '../../../../core/events/event-mgr';
import { Component, Node, type Script } from '../../../../engine';
import { effects } from '../../../../sound';
import { text, textButton, write } from '../../../../ui/build';
import { popup } from '../../../../ui/popup';

const DIGITS = [...'1234567890'];
const INK = 0x4a2c1a;
/** How long a complete code stays in the display. */
const VERDICT_SECONDS = 0.5;

export interface LockRule {
  /** Digits. */
  code: string;
  /** Is raised for the right code. */
  event: kpd_Event.Check1209Mima | kpd_Event.Check1303Mima;
  /** Says where the code can be read. */
  clue: string;
}

/** The keypad of a safe. It lies over the map's window, so it shows whole at any pan and zoom. */
export class BaoxianGui extends Component {
  rule!: LockRule;
  #entry = '';
  #isOpen = false;
  #display!: Node;

  /** Shows the keypad of a safe that is still shut, with the clue if the code can be read by now. */
  setMimaData(isCodeReadable: boolean): void {
    if (this.#isOpen) return;
    const clue = isCodeReadable ? this.rule.clue : '密码记在哪儿来着？';
    this.#display = text('密码', '', { y: 200 }, { size: 72, bold: true });
    const keys = DIGITS.map((key, i) =>
      textButton(`键${key}`, key, 'blue', () => this.#press(key), {
        x: ((i % 3) - 1) * 166,
        y: 80 - Math.floor(i / 3) * 112,
        width: 156,
      }),
    );
    const wide = { x: 83, y: -256, width: 322 };
    const parts = [
      text('提示', clue, { y: 280 }, { size: 30, color: INK }),
      this.#display,
      ...keys,
      textButton('键清除', '清除', 'orange', () => this.#press('清除'), wide),
    ];
    this.#close();
    this.#enter('');
    this.node.addChild(
      popup('密码锁', '保险柜', { width: 570, height: 740 }, parts, () => this.#close()),
    );
  }

  #press(key: string): void {
    const { length } = this.rule.code;
    if (this.#entry.length === length) return;
    this.#enter(key === '清除' ? '' : this.#entry + key);
    if (this.#entry.length === length) this.run(this.#judge());
  }

  #enter(entry: string, colour = INK): void {
    this.#entry = entry;
    write(this.#display, [...entry.padEnd(this.rule.code.length, '_')].join(' '), colour);
  }

  *#judge(): Script {
    const display = this.#display;
    const isRight = this.#entry === this.rule.code;
    this.#isOpen = isRight;
    Common5.playRecipe(isRight ? effects.right : effects.wrong);
    this.#enter(this.#entry, isRight ? 0x2c9c48 : 0xd83c30);
    if (isRight) EventMgr.emitEvent_custom(this.rule.event);
    yield VERDICT_SECONDS;
    if (display.destroyed) return;
    if (isRight) this.#close();
    else this.#enter('');
  }

  #close(): void {
    for (const child of [...this.node.children]) child.destroy();
  }
}

/** Add its node to the scene's root once the map is loaded. */
export const codeLock = (rule: LockRule) => new Node('mimasuoLayer').add(BaoxianGui, { rule });
