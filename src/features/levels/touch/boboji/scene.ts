import type { Node } from '../../../../engine';
import type { Look } from '../../../../people/look';
import { think } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { headband } from '../../../../people/wardrobe/accessories';
import { bun, shoes, tee, trousers } from '../../../../people/wardrobe/basics';
import { apron } from '../../../../people/wardrobe/modern';
import { tvStand } from '../../../../props/furniture/cabinets';
import { door } from '../../../../props/furniture/door';
import { television } from '../../../../props/furniture/television';
import { wardrobe } from '../../../../props/furniture/wardrobe';
import { bobbing } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, type Place, picture } from '../../../../ui/build';
import { dragOnto, swipeable, tappable } from '../shared';
import art from './pictures';

const ONCE = { isEmitTargetHide: true };
const thing = (name: keyof typeof art, place: Place = {}) => picture(name, art[name], place);

export const HAWKER: Look = {
  woman: true,
  mood: 'worried',
  wears: [
    bun(),
    headband('#f8c040'),
    tee('#f07858'),
    trousers('#54485a'),
    apron('#fff3da'),
    shoes(),
  ],
};

/** A hawker's flat on the evening before the market. Her bowl is empty. */
export function flat() {
  const root = sceneSet('layerNode', art.flat);
  const put = (name: keyof typeof art, x: number, y: number, inFrontOf?: Node) =>
    root.put(thing(name), x, y, inFrontOf);

  const toilet = root.put(door('厕所', { colour: '#a8d0e0', scale: 0.8 }), 296, 700);
  toilet.inside.put(thing('马桶', { anchorY: 0, scaleY: 1.12 }));
  const lantern = toilet.inside.put(thing('灯笼')).set({ x: 20, y: 296 });
  const mop = toilet.inside.put(thing('拖把')).set({ x: 40, y: 110 });
  const closet = root.put(
    wardrobe('衣柜', { colour: '#e8b078', empty: true, scale: 0.74 }),
    706,
    716,
  );
  closet.inside.put(thing('挂钩')).set({ y: 286 });
  const coat = closet.inside.put(thing('皮衣', { scale: 1.25 })).set({ y: 190 });
  const okra = root.put(thing('秋葵'), 706, 358, closet);
  const stand = root.put(tvStand('电视柜', { scale: 0.6 }), 500, 730);
  const tv = root.put(television('电视', { scale: 0.7 }), 500, 664, stand);
  const pig = root.put(thing('猪', HIDDEN), 500, 594, tv);
  const microwave = put('微波炉', 474, 456);
  const roast = root.put(thing('烤鸡', HIDDEN), 464, 462, microwave);
  const strands = root.put(thing('鱿鱼', HIDDEN), 328, 680, toilet);

  const carpet = root.put(thing('地毯'), 500, 800, root.backdrop);
  put('衣架', 238, 880);
  tappable(put('雨伞', 734, 790).set({ angle: -55 }), ONCE);
  const mushroom = root.put(thing('蘑菇伞', HIDDEN), 736, 780);
  const hen = bobbing(put('母鸡', 400, 890), 5, 0.3);
  const egg = root.put(thing('鸡蛋', HIDDEN), 326, 916);
  const ball = put('篮球', 254, 1130);
  const hawker = root
    .put(person('摊主', HAWKER, { scale: 0.92 }), 690, 1190)
    .face('left')
    .loop(think);
  const skewers = root.put(group('串串', {}), 456, 1120);
  const bowl = root.put(thing('钵', { anchorY: 0 }), 456, 1196, skewers);
  const oil = root.put(thing('红油', HIDDEN), 456, 1090, bowl);
  const inBowl = root.area('钵里', 330, 990, 250, 200);

  const foods = [
    put('窗帘', 500, 276),
    put('西蓝花', 620, 800),
    put('油漆桶', 306, 1016),
    root.put(thing('围巾'), 252, 846, hen),
    ...[carpet, lantern, coat, okra, pig, roast, strands, mushroom, egg],
  ];
  for (const food of foods) dragOnto(food, [inBowl]);
  // The ball frightens the hen first; only then do the two go on to bowl and microwave.
  dragOnto(ball.set({ name: '皮球' }), [hen]);
  const ballForBowl = dragOnto(root.put(thing('篮球', HIDDEN), 254, 1130), [inBowl]);
  const oven = root.area('炉门', 400, 400, 150, 110).set(HIDDEN);
  const mopHead = root.area('拖把头', 240, 520, 130, 190).set(HIDDEN);
  dragOnto(hen, [oven]);
  dragOnto(put('剪刀', 582, 458), [mopHead]);
  swipeable(root.area('厕所门', 214, 400, 164, 290), 'LEFT');
  swipeable(root.area('衣柜门', 620, 400, 170, 290), 'RIGHT');
  tappable(root.area('电视开关', 410, 530, 180, 130), ONCE);
  return {
    root,
    toilet,
    closet,
    tv,
    pig,
    microwave,
    roast,
    mop,
    mopHead,
    strands,
    mushroom,
    hen,
    egg,
    ballForBowl,
    oven,
    hawker,
    skewers,
    oil,
  };
}
