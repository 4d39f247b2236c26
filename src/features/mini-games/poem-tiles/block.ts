import {
  Component,
  glide,
  type Label,
  type Node,
  type Point,
  stopTweens,
  tween,
} from '../../../engine';
import { group, labelOf, picture, redraw, text } from '../../../ui/build';
import { PopIn } from '../../../ui/pop-in';
import art from './pictures';
import { isParked, type Tile } from './rules/board';

export const TILE = { width: 76, height: 90 };
/** A drawing order above that of every tile at rest. */
const IN_FLIGHT = 20_000;
const INK = 0x3a2418;
/** How much of its mask a covered tile keeps while the eye is open. */
const SEEN_THROUGH = 130;

/** A tile on the screen. While it is disabled, a tap reaches what lies beneath. */
export class Block extends Component {
  tile!: Tile;
  bg!: Node;
  zi!: Label;
  tipIcon!: Node;
  /** Darkens a covered tile. */
  mb!: Node;

  showWaiting(isCovered: boolean, isEyeOpen: boolean): void {
    this.#paint(isParked(this.tile) ? art.parkedTile : art.tile);
    this.zi.text = this.tile.zi;
    this.tipIcon.active = this.tile.isMarked === true;
    this.mb.set({ active: isCovered, opacity: isEyeOpen ? SEEN_THROUGH : 255 });
  }

  /** In the colour of its group; without one, white. */
  showInTray(colour?: number): void {
    this.#paint(art.trayTile, colour);
    this.tipIcon.active = false;
    this.mb.active = false;
  }

  glide(seconds: number, to: Point & { scale: number }): void {
    stopTweens(this.node);
    glide(this.node, seconds, to, 'quadOut');
  }

  /** Flies in an arc over all other tiles, and lands at that drawing order. */
  leap(seconds: number, { scale, ...to }: Point & { scale: number }, order: number): void {
    const { node } = this;
    stopTweens(node);
    node.order = IN_FLIGHT;
    tween(node)
      .parallel(tween(node).jumpTo(seconds, to, 50), tween(node).to(seconds, { scale, angle: 0 }))
      .call(() => node.set({ order }))
      .start();
  }

  #paint(face: typeof art.tile, colour?: number): void {
    redraw(this.bg, face);
    this.bg.tint = colour ?? 0xffffff;
    this.zi.color = colour === undefined ? INK : 0xffffff;
    this.zi.outlineWidth = colour === undefined ? 0 : 4;
  }
}

export function block(tile: Tile, onTap: () => void): Block {
  const bg = picture('bg', art.tile);
  const zi = text('zi', tile.zi, { y: 6 }, { size: 50, bold: true, outlineColor: INK });
  const mb = picture('mb', art.cover);
  const tipIcon = picture('tipIcon', art.mark, { active: false }).with(PopIn, { from: 1.5 });
  const node = group('tile', { ...TILE, order: tile.layer }, [bg, zi, mb, tipIcon]);
  const shown = node.add(Block, { tile, bg, zi: labelOf(zi), mb, tipIcon });
  node.onTouch('end', onTap, shown);
  return shown;
}
