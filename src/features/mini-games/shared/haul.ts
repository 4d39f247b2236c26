import { soft } from '../../../core/pictures';
import { type Node, type Point, stopTweens, tween } from '../../../engine';
import { type DrawEntry, describeGood } from '../../../rules';
import { group, picture } from '../../../ui/build';
import { goodIcon } from '../../../ui/good-icon';

/** What the story wants, or else the dearest. */
export function bestOf(lines: readonly DrawEntry[]) {
  const goods = lines.map(({ goodId }) => describeGood(goodId));
  return (
    goods.find(({ gamePro }) => gamePro) ??
    goods.reduce((best, good) => (good.priceNum > best.priceNum ? good : best))
  );
}

/** Whether the haul is worth a cheer: the story wants some of it, or a piece brings so much gold. */
export function isLucky(lines: readonly DrawEntry[], price: number): boolean {
  const { gamePro, priceNum } = bestOf(lines);
  return gamePro || priceNum >= price;
}

/** The id of each single piece: a line of two gives its good twice. */
export const piecesOf = (lines: readonly DrawEntry[]): number[] =>
  lines.flatMap(({ goodId, goodNum }) => Array.from({ length: goodNum }, () => goodId));

/** A good that shines. */
export function prize(goodId: number, size: number): Node {
  const glow = picture('glow', soft.glow, { width: size * 2.2, height: size * 2.2 });
  return group('prize', {}, [glow, goodIcon(goodId, size)]);
}

/** One after the other they jump into a basket or a bucket, whose mouth is at that point. */
export function stow(prizes: readonly Node[], mouth: Point): void {
  prizes.forEach((node, i) => {
    const delay = 0.3 + i * 0.12;
    stopTweens(node);
    tween(node).delay(delay).to(0.55, { scale: 0.3, angle: 200 }, 'quadIn').start();
    tween(node)
      .delay(delay)
      .jumpTo(0.55, mouth, 130)
      .call(() => node.destroy())
      .start();
  });
}
