/*
 * Builds the foot of a conversation and the panel that asks before a transfer. The bar holds an
 * empty field with a hint, and over it a group that offer fills with answers to tap. A tap empties
 * the group and reports back through the answer's own choose. The panel too just passes its taps
 * on: paying is left to the caller.
 */
import { ui } from '../../../core/pictures';
import { Button, HEIGHT, type Label, type Node, type Picture, tween } from '../../../engine';
import { group, labelOf, picture, text, textButton } from '../../../ui/build';
import { PopIn } from '../../../ui/pop-in';
import { popup } from '../../../ui/popup';
import { FULL_WIDTH } from './page';
import art from './pictures';
import type { Theme } from './themes';

export const FOOTER_HEIGHT = 156;
const FIELD = { width: 572, height: 92 };
/** Above the middle of the bar: phones keep their lower edge for gestures. */
const FIELD_Y = 10;
const TRANSFER_TINT = 0xf0952a;

export interface Answer {
  caption: string;
  isTransfer: boolean;
  choose(): void;
}

/** The foot of a conversation, where a phone has its input field. The player's lines wait in it. */
export class AnswerBar {
  readonly node: Node;
  readonly #hint: Label;
  readonly #answers = group('myAnswerSelectNode', { y: FIELD_Y });

  constructor(private readonly theme: Theme) {
    const hint = text('hint', '', { y: FIELD_Y }, { size: 28, color: theme.faintInk });
    // The middle of the bar lies half its height, 78, above -HEIGHT / 2, so its lower edge falls
    // on that line.
    const place = { y: (FOOTER_HEIGHT - HEIGHT) / 2, width: FULL_WIDTH, height: FOOTER_HEIGHT };
    this.#hint = labelOf(hint);
    this.node = picture('selectBottomNode', ui.white, { ...place, tint: theme.paper }).addChildren(
      picture('field', art.pill, { ...FIELD, y: FIELD_Y, tint: theme.wall }),
      picture('send', art.send, { x: 226, y: FIELD_Y, tint: theme.wallpaperInk }),
      hint,
      this.#answers,
    );
  }

  /** A faint text in the empty field. */
  showHint(hint: string): void {
    this.#hint.text = hint;
  }

  /** Choosing one takes all away. Several stand one above the other. */
  offer(answers: readonly Answer[]): void {
    // Answers are added to whatever the group holds, so the earlier ones have to be gone before
    // the next offer.
    answers.forEach(({ caption, isTransfer, choose }, n) => {
      // The last answer lies in the field and the others above it, 92 + 12 = 104 apart: three
      // stand at 208, 104 and 0.
      const y = (answers.length - 1 - n) * (FIELD.height + 12);
      const tint = isTransfer ? TRANSFER_TINT : this.theme.accent;
      const send = picture('send', art.send, { x: 226 });
      tween(send)
        .to(0.45, { x: 238 }, 'sineInOut')
        .to(0.45, { x: 226 }, 'sineInOut')
        .repeat()
        .start();
      const handler = () => {
        // The old answers go first. If choose offers new ones at once, they would otherwise be
        // destroyed along with the old.
        this.#answers.destroyChildren();
        choose();
      };
      this.#answers.addChild(
        picture('answerItem', art.pill, { ...FIELD, y, tint })
          .addChildren(
            text('caption', caption, { x: -16, y: 1 }, { size: 34, bold: true, color: 0xffffff }),
            send,
          )
          .with(PopIn, { from: 0.85 })
          .with(Button, { handler, pressedScale: 0.97 }),
      );
    });
  }
}

interface Transfer {
  payee: string;
  avatar: Node;
  amount: string;
  coin: Picture;
  confirm(): void;
  close(): void;
}

/** Asks before money leaves. */
export function transferPanel({ payee, avatar, amount, coin, confirm, close }: Transfer): Node {
  const money = picture('money', ui.cell, { y: -36, width: 400, height: 116 }).addChildren(
    picture('coin', coin, { x: -118 }),
    text('w', amount, { x: 44, width: 240, height: 90 }, { size: 68, bold: true }),
  );
  // The button calls confirm and nothing more. Removing the panel is up to the caller, who can let
  // it stay when the money is short.
  const children = [
    avatar.set({ y: 160 }),
    text('payee', `转给 ${payee}`, { y: 66 }, { size: 30 }),
    money,
    textButton('okBtn', '确定', 'orange', confirm, { y: -176, width: 280 }),
  ];
  return popup('zhuanzhangNode', '转账', { width: 520, height: 560 }, children, close);
}
