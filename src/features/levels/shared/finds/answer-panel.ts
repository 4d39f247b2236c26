import { ui } from '../../../../core/pictures';
import {
  Blocker,
  glide,
  HEIGHT,
  Node,
  type Tween,
  textWidth,
  tween,
  type Waitable,
} from '../../../../engine';
import { fitted } from '../../../../kit/clues/tray';
import { group, picture, text } from '../../../../ui/build';
import type { Item } from './map-set';
import art from './pictures';

/** The panel takes so many units at the lower edge; the map has the rest. */
export const PANEL_HEIGHT = 250;
const FLIGHT_SECONDS = 0.4;

const SLOTS = 12;
const COLUMNS = 5;
/** Five slots fit the narrow side of a phone. */
const PITCH = { x: 122, y: 119 };
/** A longer caption or amount is set narrower, to keep clear of its neighbours. */
const LINE_WIDTH = 108;
const FIRST_ROW_Y = 72;
const ICON_SIDE = 72;
/** An icon with an amount makes room for the tag below it. */
const PRICED = { side: 58, iconY: 12, tagY: -30 };
const WOOD = 0x4a2a1c;
const LETTERS = { size: 24, bold: true, color: 0xffffff };

const narrowing = (words: string) => Math.min(1, LINE_WIDTH / textWidth(words, LETTERS.size, true));

const pricedIcon = (item: Item, amount: string): Node =>
  group('childIcon', {}, [
    fitted('picture', item.childIcon, PRICED.side).set({ y: PRICED.iconY }),
    picture('tag', art.priceTag, { y: PRICED.tagY }),
    text(
      'label',
      amount,
      { y: PRICED.tagY, scaleX: narrowing(amount) },
      { ...LETTERS, color: 0xfff0b0 },
    ),
  ]);

/** One place in the panel. It shows a question mark until something is found. */
class Slot extends Node {
  readonly #frame = this.addChild(picture('frame', art.slot, { opacity: 70 }));
  readonly #unknown = this.addChild(
    text('unknown', '?', { opacity: 130 }, { ...LETTERS, size: 44 }),
  );

  /** A copy of the item's icon flies here, after any `detour`, with its amount if it has one. */
  receive(item: Item, amount?: string, detour?: (flight: Tween<Node>) => void): Waitable {
    const { x, y } = item.toWorld();
    const icon = this.addChild(
      amount ? pricedIcon(item, amount) : fitted('childIcon', item.childIcon, ICON_SIDE),
    );
    icon.set(this.fromWorld(x, y));
    // Over the slots that it passes.
    this.order = 1;
    const flight = tween(icon);
    detour?.(flight);
    return flight
      .to(FLIGHT_SECONDS, { x: 0, y: 0, scale: 1 })
      .call(() => this.#fill())
      .play();
  }

  tick(): void {
    this.addChild(fitted('gou', ui.tick, ICON_SIDE));
    this.#fill();
  }

  caption(desc: string): void {
    this.addChild(text('desc', desc, { y: -57, scaleX: narrowing(desc) }, LETTERS));
  }

  #fill(): void {
    this.order = 0;
    this.#unknown.active = false;
    glide(this.#frame.set({ opacity: 255, scale: 1.15 }), 0.25, { scale: 1 }, 'backOut');
  }
}

/** What shows on both sides of the map on a wide screen. */
export const surround = (): Node =>
  picture('surround', ui.white, { width: 1000, height: HEIGHT, tint: WOOD });

/** The slots under the map, filled in the order of the finds. Those beyond `num` are hidden. */
export function answerPanel(num: number): { node: Node; slots: Slot[] } {
  const columns = Math.min(num, Math.max(COLUMNS, Math.ceil(num / 2)));
  const slots = Array.from({ length: SLOTS }, (_, index) =>
    new Slot(`xhx_${index}`).set({
      x: ((index % columns) - (columns - 1) / 2) * PITCH.x,
      y: FIRST_ROW_Y - Math.floor(index / columns) * PITCH.y,
      active: index < num,
    }),
  );
  const node = group('answerNode', { y: (PANEL_HEIGHT - HEIGHT) / 2 }, [
    picture('board', ui.white, { width: 1000, height: PANEL_HEIGHT, tint: WOOD }).with(Blocker),
    picture('rim', ui.white, { y: PANEL_HEIGHT / 2 - 3, width: 1000, height: 6, tint: 0xe0a85a }),
    ...slots,
  ]);
  return { node, slots };
}
