/*
 * Builds the contract that lies over the map and plays its signing. The constructor sets up what
 * all contracts share, with seal and stamp still hidden; write then adds the price, the clauses
 * and the goal, which depend on the terms. A second write would lay new texts over the old ones,
 * since nothing is removed. The stamp is a script, so it moves only when a caller runs it.
 */
import { Common5 } from '../../../core/common5';
import { things, ui } from '../../../core/pictures';
import { PrefabManage } from '../../../core/screens';
import { type Node, type Picture, type Script, tween } from '../../../engine';
import { UserManager } from '../../../rules';
import { effects } from '../../../sound/effects';
import { group, picture, pictureButton, text } from '../../../ui/build';
import { PopIn } from '../../../ui/pop-in';
import { curtain } from '../../../ui/popup';
import art from './pictures';
import type { Wording } from './texts';

const INK = 0x4a2c1a;
const RED = 0xc8362e;
const GREEN = 0x2c8a44;
const BODY = { size: 27, lineHeight: 38, color: INK, align: 'left' } as const;
/**
 * Both the seal and the stamp's landing use this point. Kept in one place, the print appears
 * exactly where the stamp came down.
 */
const SEAL_AT = { x: 150, y: -322 };
/** Where the buttons lie: on the clipboard's lower edge. */
const BUTTONS_Y = -470;

export interface Terms {
  wording: Wording;
  /** In gold. */
  rent: number;
  /** The business as it will be once it is the player's. */
  goal: Picture | undefined;
  /** Two short lines beside that picture. */
  promise: string;
}

/** A contract on its clipboard, over the dimmed map. */
export class ContractSheet {
  readonly #seal = picture('章', art.seal, { ...SEAL_AT, angle: 14, active: false });
  /**
   * The anchor lies near the foot, 42 above the lower edge of the 210 high picture, so the stamp
   * is placed by its foot and not by its middle.
   */
  readonly #stamp = picture('gaizhang', art.stamp, { anchorY: 0.2, active: false });
  readonly #coin = picture('coin', things.coin, { x: -50, width: 60, height: 60 });
  readonly #price = picture('price', ui.cell, { y: -186, width: 468, height: 100 });
  readonly #paper = picture('底图', art.paper, { y: 20, width: 580, height: 1000 });

  constructor(root: Node, buttons: Node[], close: () => void) {
    this.#paper
      .with(PopIn, { from: 0.86 })
      .addChildren(
        this.#price.addChildren(
          text('caption', '价款', { x: -156, y: 2 }, { size: 34, bold: true, color: INK }),
          this.#coin,
        ),
        this.#seal,
        picture('clip', art.clip, { y: 494 }),
        group('buttons', { y: BUTTONS_Y }, buttons),
        pictureButton('关闭按钮', ui.close, close, { x: 252, y: 482 }),
        this.#stamp,
      );
    root.addChildren(curtain().set({ name: 'maskBGdi' }), this.#paper);
  }

  /** Fills the sheet in, once. The rent is red if the player can't pay it. */
  write(terms: Terms): void {
    // A rent equal to the player's gold counts as payable: with 1,000,000 for a rent of 1,000,000
    // it is green, with 999,999 red.
    const color = terms.rent > UserManager.getCurMoney() ? RED : GREEN;
    const rent = Common5.getNumberChangeHanzi(terms.rent);
    this.#price.addChild(text('zujin', rent, { x: 96, y: 2 }, { size: 52, bold: true, color }));
    // Index 0 puts the texts beneath everything the constructor added, so the seal and the stamp
    // cover them. The goal's view goes in last at 0 and ends up lowest.
    this.#paper.addChild(wording(terms.wording), 0);
    this.#paper.addChild(prospect(terms), 0);
  }

  showPayment(): void {
    PrefabManage.spendMoneyEffect(this.#coin);
  }

  /**
   * The waits follow the tween. Rising for 0.35 and falling for 0.15 make the 0.5 seconds before
   * the hit, when sound, seal and the jolt of the paper come together. If one of these times
   * changes, the first wait must change with it. The whole script lasts 1.7 seconds, longer than
   * the tween's 1.05, so the seal can be looked at.
   */
  *stamp(): Script {
    const raised = { x: SEAL_AT.x + 50, y: SEAL_AT.y + 190, scale: 1.4, angle: -14 };
    tween(this.#stamp.set({ ...raised, active: true, opacity: 0 }))
      .by(0.35, { y: 40, opacity: 255 }, 'quadOut')
      .to(0.15, { ...SEAL_AT, scale: 1, angle: 0 }, 'quadIn')
      .delay(0.25)
      .to(0.3, { ...raised, opacity: 0 }, 'quadOut')
      .start();
    yield 0.5;
    Common5.playRecipe(effects.hit);
    this.#seal.active = true;
    // Both moves are relative and cancel out, so the paper ends where it began.
    tween(this.#paper).by(0.05, { y: -10 }).by(0.15, { y: 10 }, 'backOut').start();
    yield 0.4;
    Common5.playRecipe(effects.success);
    yield 0.8;
  }
}

function prospect({ goal, promise }: Terms): Node {
  const style = { size: 32, lineHeight: 46, bold: true, color: 0x1d4f86 };
  return picture('prospect', art.view, { y: 252 }).addChildren(
    goal && picture('business', goal, { x: -118, y: -86, anchorY: 0 }),
    text('promise', promise, { x: 110, y: 18, width: 220, height: 100 }, style),
  );
}

/**
 * Each clause gets a row of 84 and a box of 80, enough for two lines of 38. The tops lie at 130,
 * 46 and -38, so the third ends at -118, just above the price cell, whose upper edge is at -136.
 * There is no room for a fourth, and the numerals end at three as well.
 */
function wording({ title, seller, clauses }: Wording): Node {
  const line = (name: string, content: string, y: number) =>
    text(name, content, { y, width: 460, height: 40 }, { ...BODY, bold: true });
  const top = { height: 80, anchorY: 1 };
  const style = { ...BODY, verticalAlign: 'top' } as const;
  return group('文字', {}, [
    text('title', title, { y: 392 }, { size: 46, bold: true, color: RED }),
    ...clauses.flatMap((clause, index) => [
      text(
        'number',
        `${'一二三'[index]}、`,
        { ...top, x: -200, y: 130 - index * 84, width: 60 },
        style,
      ),
      text('clause', clause, { ...top, x: 28, y: 130 - index * 84, width: 408 }, style),
    ]),
    line('seller', `甲方：${seller}`, -290),
    line('buyer', '乙方：顾嘉', -344),
  ]);
}
