import type { Node } from '../../../../engine';
import { hide } from '../../../../kit/visibility';
import { shiver } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { snow } from '../../../../props/effects/water';
import { bobbing, twinkling } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { dragOnto, Tray, tappable } from '../shared';
import { OLD_MAN, VISITOR } from './cast';
import { TOOLS, type Tool } from './lines';
import art from './pictures';
import tools from './tools.pictures';

/** Places in the drawing. */
export const PLINTH = { x: 560, y: 812 };
export const QUARRY = { x: 424, y: 1046 };
export const WATER_HOLE = { x: 718, y: 1040 };

type Box = readonly [x: number, y: number, width: number, height: number];
const ON_PLINTH: Box = [400, 320, 320, 560];
const ON_RIVER: Box = [230, 950, 390, 190];
/** Where the tools belong that don't work on the statue. */
const ELSEWHERE: Partial<Record<Tool, Box>> = {
  切割机: ON_RIVER,
  凿冰器: ON_RIVER,
  棉衣: [200, 520, 190, 370],
  水桶: [630, 970, 170, 170],
};
const OPEN_AT_START: readonly Tool[] = ['切割机', '棉衣', '水桶'];
const GLINTS = [
  [-40, 490],
  [150, 380],
  [-60, 220],
] as const;

/** A frozen river at night, an empty plinth, and an old man who wants to stand on it. */
export function icePark() {
  const set = sceneSet('layer0', art.park);
  const onPlinth = (node: Node, rise = 0) =>
    set.put(node, PLINTH.x, PLINTH.y).set(set.at(PLINTH.x, PLINTH.y - rise));
  const stage = (name: '毛坯' | '粗雕' | '冰雕' | '彩灯' | '碎冰') =>
    onPlinth(picture(name, art[name], { anchorY: 0, ...HIDDEN }), -15);

  const oldMan = set.stand(person('老人', OLD_MAN, { scale: 1.1 }), 284, 890).loop(shiver);
  const visitor = set.stand(person('游客', VISITOR, { scale: 1.1, ...HIDDEN }), 1100, 930);
  const mark = set.put(picture('虚线圈', art.虚线圈), QUARRY.x, QUARRY.y, set.backdrop);
  const hole = picture('圆', art.冰洞, HIDDEN);
  const cut = picture('椭圆 2', art.切口, HIDDEN).addChildren(hole);
  set.put(cut, QUARRY.x, QUARRY.y, set.backdrop);
  const water = picture('水', art.冰洞);
  const newIce = picture('新冰', art.新冰, HIDDEN).addChildren(water);
  set.put(newIce, QUARRY.x, QUARRY.y, set.backdrop);
  const rawBlocks = [1, 2, 3].map((n) => {
    const block = forLater(picture(`原冰块${n}`, tools.冰块));
    return tappable(set.put(block, QUARRY.x + (n - 2) * 126, QUARRY.y - 16));
  });

  const bricks = [0, 1, 2].map((n) => picture('冰砖', art.冰砖, { y: 68 + n * 136, ...HIDDEN }));
  const glaze = forLater(picture('一块冰', art.冰壳, { y: 204 }));
  const stack = onPlinth(group('散冰块', {}, [...bricks, glaze]));
  const frame = onPlinth(forLater(picture('立好的钢架', tools.钢架)), 214);
  const [rough, carved, statue, lights] = [
    stage('毛坯'),
    stage('粗雕'),
    stage('冰雕'),
    stage('彩灯'),
  ];
  GLINTS.forEach(([x, y], n) => {
    statue.addChild(twinkling(picture('闪光', art.闪光, { x, y }), 0.5 + n * 0.15));
  });
  const ribbons = [-1, 1].map((side) =>
    picture('彩带', art.彩带, { x: side * 186, y: 30, anchorX: 0, anchorY: 0.8, scaleX: -side }),
  );
  const posts = [-1, 1].map((side) => picture('立柱', art.立柱, { x: side * 186, y: -60 }));
  const rosette = picture('绣球', tools.彩球);
  const ribbon = onPlinth(forLater(group('剪彩', {}, [...posts, ...ribbons, rosette])), 130);

  const spots = Object.fromEntries(
    TOOLS.map((tool) => [
      tool,
      set.area(`${tool}位`, ...(ELSEWHERE[tool] ?? ON_PLINTH)).set({
        active: OPEN_AT_START.includes(tool),
      }),
    ]),
  ) as Record<Tool, Node>;
  const pourSpot = set.area('泼水', ...ON_PLINTH).set(HIDDEN);
  const fullBucket = set.put(picture('装水水桶', tools.装水水桶, HIDDEN), 730, 950);
  dragOnto(bobbing(fullBucket, 4), pourSpot);

  const tray = new Tray(TOOLS.map((name) => ({ name, picture: tools[name], spot: spots[name] })));
  hide(tray.cell('冰块').node);
  // Behind everybody, so that no flake lies on a face.
  snow(set.backdrop, { lasting: true });
  return {
    root: group('冰雪大世界', {}, [set, tray.node]),
    ...{ set, tray, spots, pourSpot, oldMan, visitor, mark, cut, hole, newIce, water },
    ...{ rawBlocks, fullBucket },
    ...{ bricks, glaze, stack, frame, rough, carved, statue, lights, ribbon, ribbons, rosette },
    ruin: stage('碎冰'),
    banner: set.put(forLater(picture('横幅', art.横幅)), 500, 190),
  };
}

export type IcePark = ReturnType<typeof icePark>;
