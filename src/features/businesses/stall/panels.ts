/*
 * Builds the stall's own controls: the round video buttons, the rich man's offer and the dialog
 * for laying out a good. The functions here decide nothing about the trade; they read goods, stock
 * and looks, draw them, and pass each tap to a handler that the caller supplied. The badge is the
 * one piece that is updated afterwards, through the function returned with its node.
 */
import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import { Blocker, Button, Node, type Picture, RichText } from '../../../engine';
import { person } from '../../../people/person';
import { BagManager } from '../../../rules';
import { group, OUTLINED, picture, text, textButton, write } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { goodIcon } from '../../../ui/good-icon';
import { PopIn } from '../../../ui/pop-in';
import { popup } from '../../../ui/popup';
import { OFFER } from './lines';
import { CUSTOMERS } from './looks';
import { DiTanManage } from './stall';
import { RICH_MAN } from './trade';

/** A round button of the lower row. Each plays a video; a boost's shows its seconds while it lasts. */
export function videoBadge(
  name: string,
  caption: string,
  badge: Picture,
  x: number,
  handler: () => void,
) {
  // Starts empty, so a badge whose `showSeconds` nobody calls shows no clock.
  const clock = text('clock', '', { y: 14 }, { ...OUTLINED, size: 36, outlineWidth: 6 });
  const video = picture('video', ui.video, { x: 34, y: 46, scale: 0.7 });
  const node = group(name, { x, width: 108, height: 124 }, [
    picture('badge', badge, { y: 14 }),
    video,
    clock,
    text('caption', caption, { y: -46 }, OUTLINED),
  ]).with(Button, { handler });
  // Seconds are rounded up, so 0.2 left still reads `1s` and the clock doesn't say `0s` while time
  // remains. At zero or below the text is cleared and the white tint gives the badge its own
  // colours back.
  const showSeconds = (left: number) => {
    write(clock, left > 0 ? `${Math.ceil(left)}s` : '');
    node.child('badge').tint = left > 0 ? 0x909090 : 0xffffff;
  };
  return { node, showSeconds };
}

/** The rich man's offer. It hangs above the street, so that the trade beneath it goes on. */
export function quanbaoDialog(accept: () => void, cancel: () => void): Node {
  const { look, waits } = CUSTOMERS[RICH_MAN];
  const words = new Node('words').set({ x: 62, y: 48, width: 420, height: 50 });
  words.add(RichText, { ...OUTLINED, size: 31, outlineWidth: 5, text: OFFER });
  // Built inactive, so it stays hidden until someone switches the returned node on.
  return picture('quanbaoDialog', ui.panel, { y: 372, width: 570, height: 190, active: false })
    .with(Blocker)
    .with(PopIn)
    .addChildren(
      person('bidder', look, { x: -214, y: -76, scale: 0.54 }).loop(waits),
      words,
      textButton('取消', '取消', 'blue', cancel, { x: -46, y: -30, width: 170 }),
      videoButton('全包', '全包', 'orange', accept, { x: 154, y: -30, width: 200 }),
    );
}

/** Shows what a good will cost before it goes onto the cloth. The price can't be changed. */
export function dingjiaDialog(goodId: number, confirm: () => void, close: () => void): Node {
  // `priceNum` is the guide price without the raises of this visit: a coat shows 25000 here
  // however often prices were raised.
  const { goodName, priceNum } = DiTanManage.getGoodsPropertyById(goodId);
  // With `anchorX: 0` the lines start at the same x, whatever their length.
  const line = (name: string, words: string, y: number, size = 28) =>
    text(name, words, { x: -56, y, anchorX: 0 }, { size, bold: true });
  const content = [
    picture('cell', ui.cell, { x: -160, y: 86, width: 170, height: 170 }).addChildren(
      goodIcon(goodId, 130),
    ),
    line('name', goodName, 142, 36),
    line('guidePrice', `指导价格：${Common5.getNumberChangeHanzi(priceNum)}`, 84),
    line('stock', `库存${BagManager.getBagGoodNums(goodId)}`, 36),
    text('caption', '售价', { x: -190, y: -56 }, { size: 32, bold: true }),
    text(
      'price',
      `${Math.trunc(priceNum)}`,
      { x: -130, y: -54, anchorX: 0 },
      { size: 48, bold: true, color: 0xc4402a },
    ),
    textButton('okBtn', '上 货', 'green', confirm, { y: -158, width: 260 }),
  ];
  return popup('dingjiaDialog', '摆货', { width: 560, height: 490 }, content, close);
}
