import { Common5 } from '../../../../core/common5';
import { type Node, type Picture, type Point, tween } from '../../../../engine';
import { effects } from '../../../../sound';
import { picture } from '../../../../ui/build';

/** Drops a small picture of an ingredient to its place in a pot, `size` units at its longest. */
export function dropIn(pot: Node, shown: Picture, to: Point, size: number): Node {
  const scale = size / Math.max(shown.width, shown.height);
  const piece = pot.addChild(picture('食材', shown, { x: to.x, y: to.y + 120, scale }));
  tween(piece)
    .to(0.25, { y: to.y }, 'quadIn')
    .call(() => Common5.playRecipe(effects.splash))
    .jumpTo(0.25, to, 12)
    .start();
  return piece;
}
