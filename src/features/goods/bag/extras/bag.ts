import { Common5 } from '../../../../core/common5';
import { Button } from '../../../../engine';
import type { BagScript } from '../BeiBao.screen';
import type { CangKuItem } from '../cell';

// Ways to drive the bag that no screen uses yet, and that no player downloads.

/** Shows the details of a good without a tap on its cell. */
export function firstXiangQing(bag: BagScript, goodId: number | undefined, count: number): void {
  if (goodId) bag.descNode.show(goodId, count, goodId === bag.curTaskGoodId);
}

export function onBtnCloseClick(bag: BagScript): void {
  Common5.playEffect('sound/按键点击');
  bag.node.destroy();
}

export function setCanTouch(cell: CangKuItem, canTouch: boolean): void {
  (cell.node.child('sprdi').get(Button) as Button).interactable = canTouch;
}

/** A tap on the cell beside its button, which covers it. */
export function myselfClickEvent(_cell: CangKuItem): void {}
