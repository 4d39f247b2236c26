/*
 * Asks for the number of pieces and shows what they cost. `show` fills the popup with a good and
 * starts at one piece; the buttons and the slider then change the count. All of them go through
 * `#choose`, which keeps count, knob and price in agreement. The popup doesn't buy anything
 * itself: `onBuy` is called, and the owner reads `count` and hides the node.
 */
import { Common5 } from '../../../core/common5';
import { things, ui } from '../../../core/pictures';
import type { DailyGood } from '../../../core/save';
import { Component, glide, type Label, type Node, Sprite, stopTweens } from '../../../engine';
import type { Slider } from '../../../engine/widgets/slider';
import { describeGood } from '../../../rules';
import { group, labelOf, picture, pictureButton, text, textButton } from '../../../ui/build';
import { goodIcon, iconOf } from '../../../ui/good-icon';
import { popup } from '../../../ui/popup';
import { slider } from '../../../ui/slider';
import { withinStock } from './rules';

type Labels = Record<
  'nameLab' | 'descLab' | 'priceLab' | 'shuliangLab' | 'leftTimes' | 'tour',
  Label
>;

/** Asks how many of a good the player wants. It hides between purchases. */
export class BuyPopup extends Component {
  mainNode!: Node;
  spr!: Sprite;
  labels!: Labels;
  numSlider!: Slider;
  /**
   * Read by the owner at the moment of purchase. Only `#choose` changes it, so it has been through
   * `withinStock`.
   */
  count = 1;
  #stock = 1;
  #price = 0;

  /** A `tour` says why it comes without being asked for. */
  show({ goodId, saveNum }: DailyGood, tour = ''): void {
    // The good must be in stock, for `#choose` divides by `saveNum`. The node is one and the same
    // for all goods, so every text is written again here, an empty `tour` included, or the last
    // good's would remain.
    const { goodName, descStr, priceNum } = describeGood(goodId);
    this.node.active = true;
    this.labels.tour.text = tour;
    this.spr.picture = iconOf(goodId);
    this.labels.nameLab.text = goodName;
    this.labels.descLab.text = descStr;
    this.labels.priceLab.text = `单价：${priceNum}`;
    this.#stock = saveNum;
    this.#price = priceNum;
    // Needs the stock and the price set above, as it works out the knob's place and the total from
    // them.
    this.#choose(1);
    // A good may follow while the last glide still runs. That one has to stop first, or two tweens
    // would work on the same scale.
    stopTweens(this.mainNode);
    glide(this.mainNode.set({ scale: 0, opacity: 255 }), 0.3, { scale: 1 }, 'elasticOut');
  }

  clickBuyEvent(step: -1 | 1): void {
    this.#choose(this.count + step);
  }

  /** The knob follows the finger, except below one piece. */
  clickSliderEvent(progress: number): void {
    // Rounds up, so a tap in the middle of a stock of 15 means ceil(7.5) = 8 pieces, and the far
    // left gives 0, which `withinStock` raises to 1.
    this.#choose(Math.ceil(this.#stock * progress));
    // `#choose` has just moved the knob to the exact share, 8 / 15 or about 0.53. Setting it back
    // to 0.5 keeps it under the finger instead of jumping from piece to piece. At one piece it
    // stays at that piece's share, so it never rests at zero.
    if (this.count > 1) this.numSlider.progress = progress;
  }

  #choose(count: number): void {
    this.count = withinStock(count, this.#stock);
    // With a single piece in stock the share is 1 / 1, so the knob stands at the far right.
    this.numSlider.progress = this.count / this.#stock;
    this.labels.shuliangLab.text = `数量：${this.count}`;
    this.labels.leftTimes.text = Common5.getNumberChangeHanzi(this.count * this.#price);
  }
}

const LEFT = { size: 32, bold: true, align: 'left' } as const;
const ON_BUTTON = {
  size: 34,
  bold: true,
  color: 0xffeaa8,
  outlineWidth: 4,
  outlineColor: 0x1e6b34,
};

const ON_DARK = { size: 28, bold: true, color: 0xffffff, outlineWidth: 5, outlineColor: 0x3a2218 };

/**
 * Builds the popup hidden and returns its script, not its node; `show` makes it visible. The
 * callbacks use `script`, assigned near the end, which is fine since they wait for a touch.
 */
export function buyPopup(onBuy: () => void, onClose: () => void): BuyPopup {
  const spr = goodIcon(0, 160);
  const descLab = text(
    'descLab',
    '',
    { x: 116, y: 164, width: 250, height: 50 },
    { ...LEFT, size: 38 },
  );
  const priceLab = text(
    'priceLab',
    '',
    { x: 116, y: 100, width: 250, height: 44 },
    { ...LEFT, color: 0xc8602a },
  );
  const shuliangLab = text('shuliangLab', '', { y: -8 }, { size: 34, bold: true });
  const numSlider = slider('numSlider', (share) => script.clickSliderEvent(share), {
    y: -78,
    width: 320,
  });
  const leftTimes = text(
    'leftTimes',
    '',
    { x: 104, y: 5, width: 130, height: 48 },
    { ...ON_BUTTON, align: 'left' },
  );
  const tour = text('tour', '', { y: -330, width: 580, height: 40 }, ON_DARK);
  const buy = textButton('btn_open', '购买', 'green', onBuy, { y: -196, width: 360 }).addChildren(
    group('node', {}, [picture('coin', things.coin, { x: 12, y: 5, scale: 0.55 }), leftTimes]),
  );
  // Moves the caption to the left, to make room on the button for the coin and the total.
  buy.child('caption').x = -72;
  const content = [
    picture('frame', ui.cell, { x: -134, y: 132, width: 190, height: 190 }).addChildren(spr),
    descLab,
    priceLab,
    shuliangLab,
    pictureButton('minus', ui.minus, () => script.clickBuyEvent(-1), { x: -208, y: -78 }),
    numSlider.node,
    pictureButton('plus', ui.plus, () => script.clickBuyEvent(1), { x: 208, y: -78 }),
    buy,
    tour,
  ];
  const root = popup('tankuang', '', { width: 560, height: 570 }, content, onClose);
  // The popup was made without a title because the good's name goes on its ribbon. The names
  // looked up here are those that `popup` gives its parts, so a change there has to be followed
  // here. Only the board is scaled by `show`.
  const mainNode = root.child('frame').child('board');
  const ribbon = mainNode.child('ribbon').set({ width: 400 });
  const script = root.set({ active: false }).add(BuyPopup, {
    mainNode,
    spr: spr.get(Sprite) as Sprite,
    numSlider,
    labels: {
      nameLab: labelOf(ribbon.child('title')),
      descLab: labelOf(descLab),
      priceLab: labelOf(priceLab),
      shuliangLab: labelOf(shuliangLab),
      leftTimes: labelOf(leftTimes),
      tour: labelOf(tour),
    },
  });
  return script;
}
