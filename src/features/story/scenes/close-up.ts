import { soft } from '../../../core/pictures';
import type { Node, Picture, Point } from '../../../engine';
import { group, picture } from '../../../ui/build';
import { PopIn } from '../../../ui/pop-in';

/** How far the glow reaches beyond the thing, in units. */
const HALO = 70;

/** A small thing held up large, to be tapped once more. It is hidden until a reaction shows it. */
export function closeUp(name: string, art: Picture, place: Point): Node {
  const { width, height } = art;
  return group(name, { ...place, width, height, active: false }, [
    picture('glow', soft.glow, { width: width + 2 * HALO, height: height + 2 * HALO }),
    picture('picture', art),
  ]).with(PopIn);
}
