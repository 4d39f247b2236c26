import { Common5 } from '../../../../core/common5';
import { ui } from '../../../../core/pictures';
import { type Node, stopTweens, tween } from '../../../../engine';
import { group, picture, redraw, text } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import art from './pictures';
import { LV10042Config } from './talk';

export const BUNDLE = 'LV10042_FHFX';
const HEART_PITCH = 76;

/** The row of hearts: grey, or red and beating. */
export class Hearts {
  readonly node = group('xindongzhi', {});
  #lit = 0;

  constructor() {
    const { totalScore } = LV10042Config;
    for (let i = 0; i < totalScore; i++) {
      const x = (i - (totalScore - 1) / 2) * HEART_PITCH;
      this.node.addChild(picture(`s${i + 1}`, art.greyHeart, { x }));
    }
  }

  /** One more lights up, or the last one breaks. */
  show(score: number): void {
    const heart = this.node.children[Math.min(score, this.#lit)] as Node;
    if (score > this.#lit) this.#setHongXin(heart);
    else if (score < this.#lit) this.#setXinSui(heart);
    this.#lit = score;
  }

  reset(): void {
    this.#lit = 0;
    for (const heart of this.node.children) setHuiXin(heart);
  }

  #setHongXin(heart: Node): void {
    Common5.playEffectCustom(BUNDLE, 'sound1/心动');
    redraw(heart, art.redHeart);
    tween(heart.set({ scale: 1.8 }))
      .to(0.35, { scale: 1 }, 'backOut')
      .delay(0.3)
      .to(0.15, { scale: 1.16 })
      .repeat()
      .start();
  }

  #setXinSui(heart: Node): void {
    Common5.playEffectCustom(BUNDLE, 'sound1/心碎');
    setHuiXin(heart);
    for (const side of [-1, 1]) {
      const half = heart.addChild(picture('xingsui', art.halfHeart, { scaleX: -side }));
      tween(half)
        .to(0.8, { x: side * 34, y: -80, angle: -side * 50, opacity: 0 }, 'quadIn')
        .call(() => half.destroy())
        .start();
    }
  }
}

function setHuiXin(heart: Node): void {
  stopTweens(heart.set({ scale: 1 }));
  redraw(heart, art.greyHeart);
}

/** It answers when the finger lifts, wherever that is. */
export function answerBubble(index: number, words: string, answer: () => void): Node {
  const node = picture(`dialog${index + 1}`, ui.bubble, {
    y: -index * 108,
    width: 480,
    height: 96,
  });
  node.onTouch('start', () => Common5.playEffect('click'));
  node.onTouch('end', answer);
  node.onTouch('cancel', answer);
  return node.addChildren(text('w', words, { y: 2 }, { size: 36, bold: true })).with(PopIn);
}
