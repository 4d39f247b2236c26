import type { Picture } from '../../../../engine';
import { sitOn } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { steam } from '../../../../props/effects/clouds';
import { cupboard } from '../../../../props/furniture/cabinets';
import { door } from '../../../../props/furniture/door';
import { fridge } from '../../../../props/furniture/fridge';
import { sofa } from '../../../../props/furniture/seats';
import { bobbing } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { HIDDEN } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { dragOnto, furnishing, pannable, pinTo, swipeable } from '../shared';
import { BOY, DAD, MUM } from './family';
import foods from './foods.pictures';
import art from './pictures';

const ALL = { ...art, ...foods } as Record<keyof typeof art | keyof typeof foods, Picture>;
/** The pot is on the boil, and nobody has been shopping. */
export function parlour() {
  const root = sceneSet('layerNode', art.parlour);
  const { put, thing } = furnishing(root, ALL);

  const pantry = root.put(door('门', { colour: '#c8844c', scale: 0.74 }), 286, 650);
  pantry.inside.put(thing('水缸')).set({ x: 10 });
  const leaves = pantry.inside.put(thing('荷叶')).set({ x: 10, y: 164 });
  const lotusRoot = forLater(put('藕', 294, 536, pantry));
  const cabinet = root.put(
    cupboard('柜子', { colour: '#f4e4c0', opensTo: 'left', scale: 0.9 }),
    506,
    660,
  );
  const piggy = put('存钱罐', 462, 472, cabinet);
  const shards = forLater(put('碎罐', 462, 472, piggy));
  const brain = forLater(put('猪脑', 462, 466, cabinet));
  const coriander = put('香菜', 562, 432, cabinet);
  put('花盆', 562, 492, coriander);
  const cooler = root.put(fridge('冰箱', { colour: '#f0f4f8', scale: 0.76 }), 722, 668);
  const tank = put('鱼缸', 718, 348, cooler);
  put('裂纹', 712, 206);
  const wallHole = forLater(put('洞', 712, 206));
  const mushrooms = forLater(put('金针菇', 712, 192, wallHole));

  const couch = root.put(sofa('沙发', { colour: '#f0a858', scale: 0.84 }), 420, 922);
  const mum = couch.right.put(person('妈妈', MUM).starts(sitOn()));
  const boy = root.stand(person('孩子', BOY, { scale: 1.05 }), 666, 990).face('left');
  const dad = root.stand(person('爸爸', DAD), 282, 1270);
  const pot = put('锅', 540, 1064, put('桌', 550, 1160)).with(AboveBubbles);
  steam(pot, { lasting: true, silent: true, y: 50 });
  const crack = put('裂纹', 716, 1278, root.backdrop);
  const floorHole = forLater(put('洞', 716, 1278, crack));
  const potato = forLater(put('土豆', 716, 1262));
  const slices = forLater(put('土豆片', 716, 1262));

  const inPot = root.area('锅里', 390, 960, 300, 190);
  const forThePot = [
    pinTo(mum, 'head', thing('黄瓜片', { x: 14, y: -8 })),
    pinTo(boy, 'head', thing('小孩头发', { y: 42 })),
    put('魔芋枕头', 340, 824, couch),
    bobbing(put('鱼', 682, 356, tank), 6),
    put('海带', 762, 354, tank),
    put('窗帘', 500, 240),
    put('拖把', 756, 790),
    put('萝卜', 262, 262, tank),
    cooler.shelf.put(thing('羊肉卷')),
    cabinet.inside.put(thing('牛肉裤子')),
    ...[coriander, lotusRoot, brain, mushrooms, slices],
  ];
  for (const food of forThePot) dragOnto(food, inPot);

  const potatoBox = root.area('土豆box', 646, 1206, 140, 120).set(HIDDEN);
  const boxes = [
    root.area('猪box', 400, 410, 120, 110),
    root.area('墙壁裂纹box', 640, 146, 150, 120),
    root.area('地面裂纹box', 646, 1216, 140, 110),
    potatoBox,
  ];
  const knife = dragOnto(put('刀', 520, 1276), boxes);
  dragOnto(potato, inPot);
  swipeable(root.area('门把', 216, 350, 144, 290), 'LEFT');
  swipeable(root.area('柜门', 416, 524, 180, 110), 'LEFT');
  swipeable(root.area('冰箱门', 654, 420, 136, 240), 'LEFT');
  const vatSwipe = swipeable(root.area('缸口', 226, 470, 134, 180), 'UP').set(HIDDEN);
  return {
    ...{
      root: pannable(root),
      set: root,
      dad,
      mum,
      boy,
      pot,
      knife,
      pantry,
      vatSwipe,
      leaves,
      lotusRoot,
      cabinet,
      cooler,
    },
    ...{ piggy, shards, brain, wallHole, mushrooms, floorHole, potato, potatoBox, slices },
  };
}
