import { type Node, type Picture, tween } from '../../../engine';
import { startEffect } from '../../../props/effects/effect';
import { swell, wave } from '../../../props/effects/swarm';
import { bobbing, swaying, twinkling } from '../../../props/idling';
import type { SceneSet } from '../../../props/set';
import { group, picture } from '../../../ui/build';
import art from './pictures';

/** In the backdrop's drawing: where the river is cut open, so that its depths can be seen. */
export const WATERLINE = 752;

/** What swims by: its depth, the two ends of its way, and the seconds that it takes. */
const SHOAL = [
  [art.carp, 850, 520, 230, 5],
  [art.minnow, 950, 900, 300, 9],
  [art.minnow, 975, 860, 260, 8],
] as const;

/** Waves, weeds, fish and a boat. */
export function bringRiverToLife(set: SceneSet): void {
  const waves = set.put(picture('waves', art.waves), 470, WATERLINE + 4);
  tween(waves).by(2.2, { x: 60 }, 'sineInOut').by(2.2, { x: -60 }, 'sineInOut').repeat().start();
  bobbing(set.put(picture('boat', art.boat, { scale: 0.8 }), 740, 584), 5, 1.6);
  for (const [i, x] of [250, 470, 790].entries()) {
    swaying(set.put(picture('weed', art.weed, { anchorY: 0 }), x, 1040 + i * 12), 5, 1.5 + i * 0.3);
    twinkling(
      set.put(picture('glint', art.glint), 520 + i * 90, 640 + ((i * 57) % 80)),
      0.9 + i * 0.3,
    );
  }
  for (const [shown, y, from, to, seconds] of SHOAL)
    swim(set.put(fish(shown), from, y), to - from, seconds);
  risingBubbles(set.put(group('depths', {}), 500, 1010));
}

const fish = (shown: Picture) => swaying(picture('fish', shown), 4, 0.4);

function swim(node: Node, way: number, seconds: number): void {
  tween(node)
    .by(seconds, { x: way }, 'sineInOut')
    .to(0.25, { scaleX: -1 })
    .by(seconds, { x: -way }, 'sineInOut')
    .to(0.25, { scaleX: 1 })
    .repeat()
    .start();
}

function risingBubbles(bed: Node): void {
  startEffect(
    bed,
    { lasting: true },
    {
      name: 'bubbles',
      from: 'middle',
      swarms: [
        {
          picture: art.bubble,
          count: 7,
          seconds: 3.4,
          pose: ({ age, share, a, b }) => ({
            x: wave(share * 3) * 280 + wave(age * 2 + a) * 9,
            y: age * 240,
            scale: 0.7 + b * 0.3,
            alpha: swell(age, 0.1, 0.1),
          }),
        },
      ],
    },
  );
}
