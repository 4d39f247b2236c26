import type { Colour } from '../../people/colour';
import type { Place } from '../../ui/build';
import { prop } from '../prop';
import art from './drawer.pictures';
import { Opening } from './opening';
import { type Spot, spot } from './piece';
import { SLIDE } from './sounds';

export type Drawer = Opening & { inside: Spot };

/** `share` of the way out: it comes down, over the knob of the one below, and grows as it comes near. */
const pulled = (share: number) => ({
  front: { y: 46 * share, scale: 1 + 0.1 * share },
  tray: { scaleY: share },
  inside: { scale: share },
});

/** A drawer of 140 × 60. What is put inside looks over its front when it is open. */
export function drawer(name: string, colour: Colour, place: Place): Drawer {
  const node = new Opening(name).build(
    {
      size: [art.front.width, art.front.height],
      parts: {
        tray: { picture: art.tray, colour, at: [70, 20], joint: [70, 0], scaleY: 0 },
        inside: { at: [70, 54], scale: 0 },
        front: { at: [70, 60], joint: [70, 60] },
      },
      clips: {
        open: { length: 0.4, sound: SLIDE, keys: { 0.28: pulled(1.12), 0.4: pulled(1) } },
        shut: { length: 0.3, sound: SLIDE, keys: { 0: pulled(1), 0.3: pulled(0) } },
      },
    },
    place,
  );
  const inside = node.skeleton.attach(spot('inside', 0, 0), 'inside');
  const parts = { face: { picture: art.front, colour }, knob: { picture: art.knob } };
  node.skeleton.attach(prop('front', { parts }), 'front');
  return Object.assign(node.hides(inside), { inside });
}
