/*
 * Builds one slot of the disguise tray and switches it between its three looks. The node holds the
 * tick, the grey "missing" group and the draggable item together, and refresh decides which one of
 * them is seen. The screen sets isWorn and then calls refresh, because the flag alone changes
 * nothing on view.
 */
import { ui } from '../../../../core/pictures';
import type { Node } from '../../../../engine';
import { GoodMoveTouchScript } from '../../../../kit/drag/goods';
import { BagManager } from '../../../../rules';
import { group, picture, text } from '../../../../ui/build';
import { goodIcon } from '../../../../ui/good-icon';
import type { Piece } from './dressing-room';
import art from './pictures';

const ICON = { size: 104, y: 16 };

/** A piece of the disguise in the tray: missing, ready to be dragged, or worn. */
export class Cell {
  readonly node: Node;
  readonly item: Node;
  isWorn = false;
  readonly #missing: Node;
  readonly #tick = picture('tick', ui.tick, { y: ICON.y, width: 56, height: 56 });

  constructor(
    readonly piece: Piece,
    checkNode: Node,
  ) {
    const { goodId, name } = piece;
    this.item = goodIcon(goodId, ICON.size, { y: ICON.y }).set({ name });
    // checkNode is this piece's own area on the hero, so the item is not offered the places of the
    // other pieces.
    this.item.add(GoodMoveTouchScript, { checkNode, isHideNode: true });
    this.#missing = group(`${name}2`, { y: ICON.y }, [
      goodIcon(goodId, ICON.size, { tint: 0xb0a8a0, opacity: 150 }),
      picture('未购买', art.missing, { y: 54, angle: 6 }),
    ]);
    this.node = group(`icon_${goodId}`, {}, [
      picture('plate', ui.cell, { width: 136, height: 160 }),
      text('caption', name, { y: -54 }, { size: 26, bold: true }),
      this.#tick,
      this.#missing,
      this.item,
    ]);
  }

  /**
   * Exactly one look is active afterwards. isWorn outranks the bag, so a worn piece keeps its tick
   * even if the bag no longer holds it.
   */
  refresh(): void {
    const isOwned = BagManager.holds(this.piece.goodId);
    this.#tick.active = this.isWorn;
    this.item.active = !this.isWorn && isOwned;
    this.#missing.active = !this.isWorn && !isOwned;
  }
}
