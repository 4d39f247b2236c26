import type { Look } from '../../../../people/look';
import { person } from '../../../../people/person';
import { shorts, tee } from '../../../../people/wardrobe/basics';
import { bob } from '../../../../people/wardrobe/hair';
import { sneakers } from '../../../../people/wardrobe/modern';
import { dog } from '../../../../props/animals/dog';
import { chestOfDrawers } from '../../../../props/furniture/cabinets';
import { fridge } from '../../../../props/furniture/fridge';
import { sceneSet } from '../../../../props/set';
import { HIDDEN } from '../../../../ui/build';
import { dragOnto, furnishing, pinTo, swipeable } from '../shared';
import art from './pictures';

export const PLUMP = { body: 'fat', arms: 'fat', legs: 'fat', cheeks: 'fat' } as const;
export const SHORT_HAIR = bob('#6e4a44');
const WOMAN: Look = {
  woman: true,
  ...PLUMP,
  wears: [SHORT_HAIR, tee('#f8647c'), shorts('#44507c'), sneakers('#fff')],
};

/** Her flat, which is to become a gym. Beneath the jumper of a lazy day she is dressed for sports. */
export function flat() {
  const root = sceneSet('layerNode', art.flat);
  const { put, thing } = furnishing(root, art);
  const cooler = root.put(fridge('冰箱', { colour: '#ffd468', scale: 0.95 }), 290, 770);
  const cucumber = cooler.shelf.put(thing('黄瓜'));
  const chest = root.put(chestOfDrawers('柜子', { colour: '#f8f0e0', scale: 0.85 }), 716, 806);
  const comb = put('梳子小', 716, 680, chest).set(HIDDEN);
  const curtain = put('剪掉的窗帘', 738, 350);
  const cloth = put('布料', 706, 1244).set(HIDDEN);
  const dress = put('小衣服', 726, 1212).set(HIDDEN);
  const mat = root.put(thing('瑜伽垫', HIDDEN), 500, 1136, root.backdrop);
  const husky = root
    .put(dog('二哈', { fur: '#8c94a8' }, { scale: 0.95 }), 708, 1066)
    .face('left')
    .loop('sit');
  const steak = put('牛肉', 440, 1232);
  const woman = root.put(person('renwuNode', WOMAN, { scale: 1.3 }), 490, 1150);
  const spots = pinTo(woman, 'head', thing('面部痘痘', { x: -13, y: -9 }));

  const bone = put('骨头', 440, 1240).set(HIDDEN);

  const head = root.area('toubucheck', 400, 700, 190, 190);
  const her = root.area('checkYifu', 400, 800, 180, 350);
  const jumper = pinTo(woman, 'chest', thing('脱掉的衣服和裤子2', { y: 16 }));
  dragOnto(jumper, root.area('头顶', 300, 300, 400, 480));
  const forHer = [
    dress,
    put('地上沙袋', 262, 960),
    put('水桶', 506, 474),
    put('瑜伽垫卷', 414, 676),
  ];
  for (const item of forHer) dragOnto(item, her);
  for (const item of [cucumber, comb, put('西蓝花', 672, 566, chest)]) dragOnto(item, [her, head]);
  dragOnto(steak, [head, root.area('goutoucheck', 640, 900, 160, 180)]);
  dragOnto(put('剪刀2', 764, 574, chest), [head, curtain]);
  dragOnto(put('线团', 280, 1204), cloth);
  swipeable(root.area('冰箱门', 210, 440, 160, 320), 'LEFT');
  swipeable(root.area('抽屉', 640, 620, 150, 110), 'DOWN');
  return {
    root,
    woman,
    spots,
    cooler,
    chest,
    comb,
    curtain,
    cloth,
    dress,
    mat,
    husky,
    bone,
  };
}
