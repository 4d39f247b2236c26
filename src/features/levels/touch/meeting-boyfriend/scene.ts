import { spotOn } from '../../../../kit/clues/spots';
import type { Movement } from '../../../../people/movement';
import { person } from '../../../../people/person';
import { stink } from '../../../../props/effects/clouds';
import { cupboard } from '../../../../props/furniture/cabinets';
import { hinged } from '../../../../props/furniture/opening';
import { washingMachine } from '../../../../props/furniture/washing-machine';
import { sceneSet } from '../../../../props/set';
import { HIDDEN, picture } from '../../../../ui/build';
import { dragOnto, furnishing, ONCE, pinTo, posing, swipeable, tappable } from '../shared';
import { BOYFRIEND, GIRL } from './couple';
import farm from './farm.pictures';
import art from './pictures';

const knock: Movement = {
  length: 0.5,
  keys: { 0: { far: [62, -8], farHand: 'fist', near: [24, -50] }, 0.25: { far: [72, 4], head: 3 } },
};

/** The farmhouse after two weeks of feasting. She is on the scales, he is outside in the snow. */
export function farmRoom() {
  const root = sceneSet('layerNode', farm.room);
  const { put, thing } = furnishing(root, art);
  const knocker = root
    .put(person('男友敲门', BOYFRIEND, { scale: 1.25 }), 692, 740)
    .face('left')
    .loop(knock);
  const leaf = { face: farm.door, trim: farm.handle, colour: '#fff', hinge: 'right' } as const;
  const entrance = root.put(hinged('门', leaf, {}), 688, 782);
  const boyfriend = root
    .put(person('男友', BOYFRIEND, { scale: 1.25, ...HIDDEN }), 690, 790)
    .face('left');
  const egg = put('鸡蛋', 390, 410).set(HIDDEN);
  const hen = put('鸡', 390, 386, egg);
  const cabinet = root.put(
    cupboard('柜子', { colour: '#c84838', opensTo: 'left', scale: 0.76 }),
    284,
    680,
  );
  const needles = put('毛线针', 284, 620, cabinet).set(HIDDEN);
  const machine = root.put(washingMachine('洗衣机', { colour: '#c8ecdc', scale: 0.86 }), 726, 1130);
  const girl = root.put(person('女', GIRL, { scale: 1.56 }), 486, 1256);
  const reading = root.put(picture('体重', farm.overload), 486, 1298);
  girl.loop(posing({ near: [-88, 14], nearHand: 'open' }));
  const smell = stink(girl, { lasting: true, silent: true, y: 300, scale: 0.7 });
  const spots = pinTo(girl, 'head', thing('痘痘'));
  const armpit = pinTo(girl, 'chest', thing('腋毛', { x: -42, y: 72, scale: 0.6, angle: -35 }));
  const wool = put('腋毛', 272, 1250).set({ name: '地上的毛', scale: 1.3, ...HIDDEN });
  const stockings = put('地上丝袜', 272, 1250).set(HIDDEN);

  const her = root.area('她身上', 380, 700, 212, 530);
  const herHead = spotOn(girl, 'head', '她头上', { y: 16, width: 80, height: 70 });
  const drum = root.area('滚筒', 640, 960, 170, 170).set(HIDDEN);
  const forHer = [
    put('窗帘', 250, 330),
    put('假发', 518, 266),
    put('绳子', 518, 438),
    put('洗发水', 240, 510, cabinet),
    put('面膜', 324, 514, cabinet),
    put('剪刀', 262, 1084).set({ angle: 70 }),
    egg,
    stockings,
  ];
  for (const item of forHer) dragOnto(item, her);
  const traps = [
    put('脱毛膏', 726, 936, machine),
    put('直板夹', 730, 1232),
    put('丝袜脱', 284, 760),
  ];
  for (const trap of traps) dragOnto(trap, herHead);
  dragOnto(pinTo(girl, 'chest', thing('外套脱2', { y: -40 })), drum);
  dragOnto(pinTo(girl, 'chest', thing('外套脱1', { y: 46 })), drum);
  dragOnto(needles, wool);
  swipeable(root.area('赶鸡', 335, 330, 110, 110), 'RIGHT');
  swipeable(root.area('开柜子', 206, 566, 160, 120), 'LEFT');
  swipeable(root.area('开盖', 656, 990, 140, 130), 'RIGHT');
  tappable(root.area('开门', 590, 270, 196, 500), ONCE);
  return {
    root,
    girl,
    reading,
    boyfriend,
    knocker,
    entrance,
    hen,
    egg,
    cabinet,
    needles,
    machine,
    drum,
    smell,
    spots,
    armpit,
    wool,
    stockings,
  };
}
