import { type Point, type Script, stopTweens, tween } from '../../../engine';
import { group, picture } from '../../../ui/build';
import { type Block, block, TILE } from './block';
import art from './pictures';
import {
  type Board,
  buried,
  isCovered,
  isParked,
  pileAt,
  type Slot,
  type Tile,
  TRAY_SLOTS,
} from './rules/board';
import { columnOf, rowOf } from './rules/grid';
import { PILES } from './rules/props';

/** The colours that the groups in the tray take in turn. */
const COLOURS = [
  0x53a34e, 0xb95369, 0x5cc3e6, 0xf0718c, 0xb97bf5, 0xc97888, 0x6a8bd0, 0x6d5be6, 0xcadf69,
  0xdc6d68,
];

// In units, from the middle of the grid.
const FIRST_CELL = { x: -228, y: -220 };
const TEMP_AREA = { y: -331, pitch: 80, rise: 5, highest: 15 };
const TRAY = { y: -444, pitch: 58, scale: 0.74 };

/** Drawing orders above those of the layers. */
const ORDER = { parked: 100, tray: 10_000 };
const SECONDS = {
  flight: 0.2,
  back: 0.5,
  gather: 0.2,
  mix: 0.4,
  blink: 0.1,
  slide: 0.15,
  rise: 0.4,
};

const slotX = (slot: number) => (slot - (TRAY_SLOTS - 1) / 2) * TRAY.pitch;
const inSlot = (slot: number) => ({ x: slotX(slot), y: TRAY.y, scale: TRAY.scale });

/** The tiles of a board, with the tray and the temporary area. It shows, and decides nothing. */
export class Table {
  readonly #gameNode = group('gameNode', {});
  readonly node = group('logicNode', { y: 32 }, [
    picture('tempArea', art.tempArea, { y: TEMP_AREA.y }),
    picture('zilist', art.tray, { y: TRAY.y }).addChildren(
      ...Array.from({ length: TRAY_SLOTS }, (_, slot) =>
        picture(`${slot + 1}`, art.slot, { x: slotX(slot), y: 2 }),
      ),
    ),
    this.#gameNode,
  ]);
  readonly #blocks = new Map<Tile, Block>();
  /** What is parked later lies on top. */
  #topOrder = ORDER.parked;

  constructor(
    private readonly board: Board,
    onTap: (tile: Tile) => void,
  ) {
    for (const tile of board.waiting) {
      const shown = block(tile, () => onTap(tile));
      this.#blocks.set(tile, shown);
      this.#gameNode.addChild(shown.node.set(this.#placeOf(tile)));
    }
    this.refresh();
  }

  /** Shows which tiles are covered and which are marked. */
  refresh(): void {
    const { board } = this;
    const hidden = buried(board);
    for (const tile of board.waiting) {
      const shown = this.#blockOf(tile);
      shown.showWaiting(isCovered(board, tile), board.isOpenHuoYanJinJing);
      // Most of two hundred tiles: drawing them, and their characters, is work that nobody sees.
      shown.node.opacity = hidden.has(tile) ? 0 : 255;
    }
  }

  /** A covered tile shakes its head. */
  refuse(tile: Tile): void {
    const { node } = this.#blockOf(tile);
    tween(node).to(0.05, { angle: 5 }).to(0.1, { angle: -5 }).to(0.05, { angle: 0 }).start();
  }

  /** The picked tile flies into its slot, and the others make room. */
  take(picked: Tile, tray: Slot[]): void {
    this.#lineUp(tray);
    const slot = tray.findIndex(({ tile }) => tile === picked);
    this.#blockOf(picked).leap(SECONDS.flight, inSlot(slot), ORDER.tray);
    this.refresh();
  }

  blink(tiles: Tile[]): void {
    for (const tile of tiles) {
      const shown = this.#blockOf(tile);
      shown.showInTray();
      const blink = tween(shown.node).to(SECONDS.blink, { opacity: 0 });
      blink.to(SECONDS.blink, { opacity: 255 }).repeat(3).start();
    }
  }

  /** The tiles of a line rise to a point of the world and are gone; the tray closes up. */
  sendOff(tiles: Tile[], to: Point): void {
    const { x, y } = this.#gameNode.fromWorld(to.x, to.y);
    for (const [index, tile] of tiles.entries()) {
      const shown = this.#blockOf(tile);
      shown.enabled = false;
      tween(shown.node)
        .to(SECONDS.rise, { x: x + (index - 2) * 30, y, scale: 0.5 }, 'cubicOut')
        .call(() => {
          this.#blocks.delete(tile);
          shown.node.destroy();
        })
        .start();
    }
    this.#lineUp(this.board.tray);
  }

  /** Tiles leave the tray, for their cells or for the temporary area. */
  *bringBack(tiles: Tile[]): Script {
    for (const tile of tiles) {
      const shown = this.#blockOf(tile);
      const order = isParked(tile) ? this.#topOrder++ : tile.layer;
      shown.showWaiting(false, false);
      shown.leap(SECONDS.back, this.#placeOf(tile), order);
    }
    this.#lineUp(this.board.tray);
    yield SECONDS.back;
    this.refresh();
  }

  /** Tiles get their new characters, whirl together in the middle and return. */
  mix(tiles: Tile[]): void {
    this.refresh();
    for (const [index, tile] of tiles.entries()) {
      const { node } = this.#blockOf(tile);
      stopTweens(node);
      tween(node.set({ order: tile.layer }))
        .to(SECONDS.gather, { x: 0, y: 0, angle: (index * 47) % 360 }, 'quadIn')
        .by(SECONDS.mix, { angle: -360 })
        .to(SECONDS.gather, { ...this.#placeOf(tile), angle: 0 }, 'quadOut')
        .start();
    }
  }

  #lineUp(tray: Slot[]): void {
    for (const [slot, { tile, group }] of tray.entries()) {
      const shown = this.#blockOf(tile);
      shown.showInTray(COLOURS[group % COLOURS.length]);
      shown.glide(SECONDS.slide, inSlot(slot));
    }
  }

  #placeOf(tile: Tile) {
    if (tile.pile === undefined) {
      const x = FIRST_CELL.x + (columnOf(tile.cell) * TILE.width) / 2;
      return { x, y: FIRST_CELL.y + (rowOf(tile.cell) * TILE.height) / 2, scale: 1 };
    }
    const { y, pitch, rise, highest } = TEMP_AREA;
    const x = (tile.pile - (PILES - 1) / 2) * pitch;
    const beneath = pileAt(this.board, tile.pile).indexOf(tile);
    return { x, y: y + Math.min(beneath * rise, highest), scale: 1 };
  }

  #blockOf(tile: Tile): Block {
    return this.#blocks.get(tile) as Block;
  }
}
