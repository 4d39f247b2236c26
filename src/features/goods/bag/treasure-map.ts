/*
 * Shows how much of the jade has been found. `treasureMap` lays a still grey picture under a
 * floating coloured one for each piece, and the whole on top; `setCangBaoTu` then picks which of
 * them are seen. It must run before the page is shown and after the pieces change, since building
 * the page decides nothing about them.
 */
import { Component, type Node, tween } from '../../../engine';
import { Bag } from '../../../rules';
import { type Place, picture, text, write } from '../../../ui/build';
import { sparkle } from '../../../ui/sparkle';
import art from './treasure-map.pictures';

/** The three pieces of the jade, and where each lies apart from the others. */
const PIECES = [
  { name: '碎玉佩1', x: 0, y: 10 },
  { name: '碎玉佩2', x: -9, y: -6 },
  { name: '碎玉佩3', x: 9, y: -6 },
] as const;

/** The bag's page with the jade: the pieces that were found, or the whole when all were. */
export class TreasureMap extends Component {
  /**
   * With pieces 1 and 3 held, those two are coloured, the second is grey and the text ends in 2/3.
   * With all three, just the whole is left, and it sparkles on each call.
   */
  setCangBaoTu(): void {
    const held = Bag.jadePieces();
    const isWhole = held.every(Boolean);
    const whole = this.node.child('完整玉佩').set({ active: isWhole });
    if (isWhole) sparkle(whole);
    // `held` is matched by position, so `PIECES` must keep the order of `Bag.jadePieces()`.
    for (const [n, { name }] of PIECES.entries()) {
      this.node.child(name).active = !isWhole && held[n] === true;
      this.node.child(`${name}灰`).active = !held[n];
    }
    const found = `已找到玉佩 ${held.filter(Boolean).length}/${PIECES.length}`;
    write(this.node.child('found'), found);
  }
}

/**
 * Up by 5 and down by 5 ends where it began, so the endless repeats don't drift.
 */
function floating(node: Node, seconds: number): Node {
  tween(node)
    .by(seconds, { y: 5 }, 'sineInOut')
    .by(seconds, { y: -5 }, 'sineInOut')
    .repeat()
    .start();
  return node;
}

export function treasureMap(place: Place): TreasureMap {
  // The pieces take 1.1, 1.3 and 1.5 seconds each way, so they float out of step.
  const pieces = PIECES.flatMap(({ name, x, y }, n) => [
    picture(`${name}灰`, art[`${name}灰`], { x, y: y - 4, opacity: 130 }),
    floating(picture(name, art[name], { x, y: y - 4 }), 1.1 + n * 0.2),
  ]);
  return picture('cangBaoTu', art.parchment, place)
    .addChildren(
      ...pieces,
      floating(picture('完整玉佩', art.完整玉佩, { y: -6 }), 1.4),
      text('found', '', { y: -212 }, { size: 30, bold: true, color: 0x8a3a28 }),
    )
    .add(TreasureMap);
}
