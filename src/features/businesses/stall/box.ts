import { Common5 } from '../../../core/common5';
import { soft, ui } from '../../../core/pictures';
import { Button, glide, type Node, stopTweens } from '../../../engine';
import { group, OUTLINED, picture, redraw, text, write } from '../../../ui/build';
import { beckoning } from '../../../ui/buttons';
import { iconOf } from '../../../ui/good-icon';
import art from './pictures';
import { DiTanManage, NO_GOOD, type StallBox } from './stall';

const ICON = { y: 30, width: 104, height: 104 };

/** A place on the cloth: a taped carton while it is locked, then a plus or its good. */
export class BoxView {
  readonly pic = picture('pic', ui.white, ICON);
  // A long name grows upward.
  readonly #name = text(
    'name',
    '',
    { y: -42, anchorY: 0, width: 190 },
    { ...OUTLINED, lineHeight: 28, overflow: 'wrap' },
  );
  readonly #price = text('price', '', { y: -60 }, { size: 24, bold: true, color: 0xa82820 });
  readonly #btn = group('btn', {}, [
    beckoning(picture('plus', ui.plus, { y: 18 })),
    text('caption', '摆货', { y: -44 }, { ...OUTLINED, size: 28 }),
  ]);
  readonly #info = group('info', {}, [
    picture('shadow', soft.shadow, { y: -14 }),
    this.pic,
    picture('tag', art.priceTag, { y: -60 }),
    this.#name,
    this.#price,
  ]);
  readonly #sp = picture('sp', art.carton).addChildren(
    picture('video', ui.video, { x: 52, y: 36 }),
  );
  readonly node: Node;

  constructor(
    readonly box: StallBox,
    handler: () => void,
  ) {
    this.node = picture(`kuang${box.index}`, art.patch)
      .addChildren(this.#btn, this.#info, this.#sp)
      .with(Button, { handler, pressedScale: 0.96 });
  }

  draw(price: number): void {
    const { index, goodId, num } = this.box;
    const isOpen = DiTanManage.getStatusById(index);
    const isEmpty = isOpen && goodId === NO_GOOD;
    // A quick second tap was meant for the good that has just been sold, not for the plus.
    if (isEmpty && this.#info.active) this.node.set({ active: false }).active = true;
    this.#sp.active = !isOpen;
    this.#btn.active = isEmpty;
    this.#info.active = isOpen && goodId !== NO_GOOD;
    if (!this.#info.active) return;
    redraw(this.pic, iconOf(goodId));
    write(this.#name, `${DiTanManage.getGoodsPropertyById(goodId).goodName}X${num}`);
    write(this.#price, `售价:${Common5.getNumberChangeHanzi(price)}`);
  }

  /** The good falls onto the cloth. */
  drop(): void {
    stopTweens(this.pic);
    glide(this.pic.set({ y: ICON.y + 90 }), 0.35, { y: ICON.y }, 'backOut');
  }
}
