import type { Node, Picture } from '../../../engine';
import { group, picture } from '../../../ui/build';

/** An untidy pile of props, for `spendOn`. `spread` is the units that they lie to either side. */
export function pile(name: string, prop: Picture, count: number, spread = 34): Node {
  const props = Array.from({ length: count }, (_, i) =>
    picture('prop', prop, {
      x: (((i + 1) % 3) - 1) * spread,
      y: i * 2 - 10,
      angle: ((i * 7) % 5) * 5 - 10,
    }),
  );
  return group(name, { width: prop.width + 2 * spread, height: prop.height + 14 }, props);
}
