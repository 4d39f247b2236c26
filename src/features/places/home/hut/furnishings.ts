/*
 * Builds the nodes for the hut's furnishings and sets them going. Most are a still picture with an
 * endless tween or a lasting effect added, and need nothing more from the caller. The curtain
 * instead has named clips to be played, and the mended window hands out its pieces. Where a thing
 * turns depends on its anchor: the upper edge for what hangs, the lower edge for what stands.
 */
import { soft } from '../../../../core/pictures';
import { type Node, type Picture, tween } from '../../../../engine';
import { steam, stink } from '../../../../props/effects/clouds';
import { fire } from '../../../../props/effects/fire';
import { snow } from '../../../../props/effects/water';
import { prop } from '../../../../props/prop';
import { effects } from '../../../../sound';
import { group, picture } from '../../../../ui/build';
import { withSky } from '../../shared/daylight';
import dirt from './dirt.pictures';
import art from './household.pictures';
import walls from './walls.pictures';

// The things in the hut that move.

const LASTING = { lasting: true };

/** A picture whose place is the middle of its lower edge. */
export const standing = (name: string, shown: Picture) => picture(name, shown, { anchorY: 0 });

/**
 * Turns the node about its anchor without end, so the anchor must be set beforehand. One way takes
 * the given seconds, a full swing twice that: the spider, with 7 and 1.3, goes from 7 to -7
 * degrees and back in 2.6 seconds.
 */
function sway<N extends Node>(node: N, degrees: number, seconds: number): N {
  tween<Node>(node)
    .to(seconds, { angle: degrees }, 'sineInOut')
    .to(seconds, { angle: -degrees }, 'sineInOut')
    .repeat()
    .start();
  // The same node comes back with its type kept, so the call can wrap a picture where it is made.
  return node;
}

/** Something that smells, with a fly around it. */
export function filth(name: string, shown: Picture): Node {
  const node = standing(name, shown);
  // The origin is on the lower edge, so the height is the y of the top, where the fly circles.
  const y = shown.height;
  const fly = picture('fly', dirt.fly, { x: -50, y });
  // The second leap has a negative height and ends where the first began, so the path is a closed
  // loop without a jump at the repeat.
  tween(fly).jumpTo(0.8, { x: 50, y }, 30).jumpTo(0.8, { x: -50, y }, -30).repeat().start();
  stink(node, { ...LASTING, y: y - 40, scale: 0.6 });
  return node.addChildren(fly);
}

export function cobweb(): Node {
  // Anchored at its upper end, so it swings from its thread.
  const spider = sway(picture('spider', walls.spider, { x: -20, anchorY: 1 }), 7, 1.3);
  return picture('蜘蛛网2', walls.cobweb, { opacity: 220 }).addChildren(spider);
}

/** Snow that blows in through a gap, and falls so far. */
export function draught(name: string, width: number, height: number, angle = 0): Node {
  const node = group(name, { width, height, anchorY: 1, angle });
  snow(node, LASTING);
  return node;
}

export function boardedWindow() {
  // Both planks have the same name, so a search by name can't tell them apart; use the pieces.
  const planks = [
    picture('plank', walls.plank, { y: -56, angle: 5 }),
    picture('plank', walls.plank, { y: 8, angle: -7 }),
  ];
  const curtains = picture('curtains', art.windowCurtains, { y: 34 });
  const views = { day: walls.wholeWindowByDay, night: walls.wholeWindow };
  const node = withSky('修复的窗户', views).addChildren(...planks, curtains);
  // The pieces are the same nodes that were just added, planks first and curtains last, for a
  // caller that wants to handle them one by one.
  return Object.assign(node, { pieces: [...planks, curtains] });
}

/** The fire in the stove, and the kettle's steam. */
export function stoveFire(): Node {
  const node = group('炉火', {}, [
    picture('glow', soft.glow, { y: 60, width: 220, height: 220, opacity: 90 }),
  ]);
  fire(node, { ...LASTING, x: 0, y: 50, scale: 0.5 });
  steam(node, { ...LASTING, x: -14, y: 190, scale: 0.6 });
  return node;
}

/** A bulb whose light isn't quite steady. */
export function lamp(): Node {
  // The bulb hangs from its upper edge, and its glass is centred 98 below that in the picture,
  // hence the y. If the drawing changes, this must follow.
  const glow = picture('light', soft.glow, { y: -98, width: 420, height: 420, order: -1 });
  // Two slow changes, then a flicker of 0.17 seconds, in all 3.37 seconds. The round ends at
  // opacity 200, where the next one takes over smoothly.
  tween(glow)
    .to(1.8, { opacity: 150 }, 'sineInOut')
    .to(1.4, { opacity: 200 }, 'sineInOut')
    .to(0.07, { opacity: 130 })
    .to(0.1, { opacity: 200 })
    .repeat()
    .start();
  // The glow is a child of the bulb and so swings with it.
  return sway(picture('灯', art.bulb, { anchorY: 1 }).addChildren(glow), 2, 2);
}

/** For mother and child. */
export function soup(): Node {
  const node = standing('鸡汤', art.soup);
  steam(node, { ...LASTING, y: 100, scale: 0.7 });
  return node;
}

/** A tub for the birth, steaming. */
export function hotWater(): Node {
  const node = standing('热水', art.tub);
  steam(node, { ...LASTING, x: -10, y: 66, scale: 0.6 });
  return node;
}

export const washing = () => sway(picture('尿布', art.washing, { anchorY: 1 }), 1, 1.7);

/**
 * Standing on its lower edge, it rocks about the floor and not about its middle.
 */
export const cradle = () => sway(standing('摇篮', art.cradle), 3, 1.2);

/** The sheet before the bed. At rest it is drawn aside. */
export function curtain() {
  // Full width means shut. At rest the sheet has 0.36 of its width, gathered towards the joint at
  // 18, 20, which is the upper left corner of the cloth in its picture.
  const DRAWN = { sheet: { scaleX: 1 } };
  // Repeats the full width in each key, so the sheet stays shut while it billows. The clip begins
  // and ends with bulge(1, 0), the sheet hanging flat.
  const bulge = (scaleY: number, turn: number) => ({ sheet: { scaleX: 1, scaleY, turn } });
  return prop('帘子', {
    parts: {
      poles: { picture: art.poles },
      sheet: { picture: art.sheet, joint: [18, 20], scaleX: 0.36 },
    },
    clips: {
      close: { length: 0.4, sound: effects.swoosh, keys: { 0.4: DRAWN } },
      烟雾: {
        length: 1.2,
        keys: {
          0: bulge(1, 0),
          0.15: bulge(1.08, -2),
          0.35: bulge(0.94, 1.5),
          0.55: bulge(1.08, -1.5),
          0.8: bulge(0.96, 1),
          1.2: bulge(1, 0),
        },
      },
    },
  });
}
