import { Common5 } from '../../../../core/common5';
import { kpd_Event } from '../../../../core/events/event-enum';
import { EventMgr } from '../../../../core/events/event-mgr';
import { ui } from '../../../../core/pictures';
import { Fasten, HEIGHT, type Node, type Picture, type ScrollView } from '../../../../engine';
import { CccGame } from '../../../../kit/binders/ccc-game';
import { tray as band, fitted } from '../../../../kit/clues/tray';
import { swapShuffle } from '../../../../kit/drag/shuffle';
import { hide, show } from '../../../../kit/visibility';
import { group, OUTLINED, picture, text, write } from '../../../../ui/build';
import { scrollView } from '../../../../ui/scrolling';
import { AboveBubbles } from '../../../../ui/speech-bubble';

export interface TrayItem {
  /** Of the icon's node, and so of the reaction to its drop. The cell's node is `<name>格`. */
  name: string;
  /** By default the name. */
  caption?: string;
  picture: Picture;
  /** The one area where it belongs. It takes the item only while it is shown. */
  spot: Node;
}

// In units.
const CELL = { width: 132, height: 168 };
const ICON_SIDE = 102;
const TRAY = { width: 1000, height: 190 };
const TRAY_Y = (TRAY.height - HEIGHT) / 2;
const GAP = 6;

export class TrayCell {
  readonly node: Node;
  /** What is dragged. */
  readonly icon: Node;
  readonly #caption = text('name', '', { y: -50 }, { size: 26, bold: true });
  readonly #number = text('number', '', { x: 44, y: -14 }, { ...OUTLINED, size: 34 });

  constructor({ name, caption = name, picture: shown }: TrayItem) {
    this.icon = group(name, { y: 27, width: ICON_SIDE, height: ICON_SIDE });
    this.node = picture(`${name}格`, ui.cell, CELL);
    this.node.addChildren(this.icon, this.#caption, this.#number);
    this.become(caption, shown);
  }

  become(caption: string, shown: Picture): void {
    this.icon.destroyChildren();
    this.icon.addChild(fitted('picture', shown, ICON_SIDE - GAP));
    write(this.#caption, caption);
  }

  /** For several of a kind: the cell is there, with their number, for as long as there are any. */
  showCount(count: number): void {
    write(this.#number, String(count));
    (count > 0 ? show : hide)(this.node, this.icon);
  }
}

/**
 * A row of items in random order, over the lowest 190 units of the screen; add its `node` after the
 * set. A drop on an item's spot hides the cell and the spot, and runs the reaction of the item's
 * name. Any other drop glides back, with the `missSound` if there is one. A finger beside the icons scrolls the row.
 */
export class Tray {
  readonly node: Node;
  /** Carries what is dragged above the tray. Its origin is the middle of the tray. */
  readonly moveNode = group('moveNode', { y: TRAY_Y });
  readonly #row: Node;
  readonly #view: ScrollView;
  readonly #cells = new Map<string, TrayCell>();

  constructor(items: readonly TrayItem[], { missSound }: { missSound?: string } = {}) {
    const cells = swapShuffle(items.map((item) => this.#addCell(item, missSound)));
    const size = { width: TRAY.width, height: CELL.height };
    this.#view = scrollView('view', size, cells, { kind: 'row', gap: GAP, padding: GAP });
    this.#row = group('itemIconList', { y: TRAY_Y, ...TRAY }, [
      band().set({ y: 0, ...TRAY }),
      this.#view.node.with(Fasten, { left: 0, right: 0 }),
    ]).with(AboveBubbles);
    this.node = group('tray', {}, [this.#row, this.moveNode]);
  }

  cell(name: string): TrayCell {
    const cell = this.#cells.get(name);
    if (!cell) throw new Error(`The tray has no item "${name}"`);
    return cell;
  }

  /** Shows a cell that was hidden, at its place in the row, and scrolls it into view. */
  reveal(name: string, seconds: number): void {
    const { node } = this.cell(name);
    show(node);
    const shown = this.#view.content.children.filter(({ active }) => active);
    this.#view.scrollTo({ x: shown.indexOf(node) / Math.max(shown.length - 1, 1) }, seconds);
  }

  close(): void {
    hide(this.#row);
  }

  #addCell(item: TrayItem, missSound: string | undefined): Node {
    const cell = new TrayCell(item);
    this.#cells.set(item.name, cell);
    const drag = CccGame.onNodeTouchMoreCheckEvent(cell.icon, [item.spot], {}, this.moveNode);
    drag.setSuccessListener(({ targetNode }) => {
      hide(cell.node);
      EventMgr.emitEvent_custom(kpd_Event.NormalTouchMoveCheck, { targetNode });
      Common5.playEffect('放置成功');
    });
    if (missSound) drag.setFailListener(() => Common5.playEffect(missSound));
    return cell.node;
  }
}
