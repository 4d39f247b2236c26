import type { Node } from '../../../../engine';
import type { Look } from '../../../../people/look';
import { person } from '../../../../people/person';
import { shorts, tee } from '../../../../people/wardrobe/basics';
import { bob } from '../../../../people/wardrobe/hair';
import { sneakers } from '../../../../people/wardrobe/modern';
import { dog } from '../../../../props/animals/dog';
import { chestOfDrawers } from '../../../../props/furniture/cabinets';
import { fridge } from '../../../../props/furniture/fridge';
import { table } from '../../../../props/furniture/tables';
import { sceneSet } from '../../../../props/set';
import { HIDDEN, type Place, picture } from '../../../../ui/build';
import { dragOnto, GLIDES_BACK, pinTo, swipeable } from '../shared';
import art from './pictures';

const thing = (name: keyof typeof art, place: Place = {}) => picture(name, art[name], place);

const drag = (item: Node, ...areas: Node[]) => dragOnto(item, areas, GLIDES_BACK);

export const PLUMP = { body: 'fat', arms: 'fat', legs: 'fat', cheeks: 'fat' } as const;
const WOMAN: Look = {
  woman: true,
  ...PLUMP,
  wears: [bob('#6e4a44'), tee('#f888a8'), shorts('#54607c'), sneakers('#fff')],
};

/** Her flat. She hides in a huge jumper; beneath it she is dressed for sports. */
export function flat() {
  const root = sceneSet('layerNode', art.flat);
  const put = (name: keyof typeof art, x: number, y: number, inFrontOf?: Node) =>
    root.put(thing(name), x, y, inFrontOf);
  const cooler = root.put(fridge('冰箱', { colour: '#b8e0d8', scale: 0.8 }), 290, 700);
  const cucumber = cooler.shelf.put(thing('黄瓜'));
  const chest = root.put(chestOfDrawers('柜子', { scale: 0.8 }), 716, 780);
  const comb = put('梳子小', 716, 664, chest).set(HIDDEN);
  const curtain = put('剪掉的窗帘', 730, 340);
  const teaTable = root.put(table('茶几', { scaleX: 1.1, scaleY: 0.5 }), 372, 1326);
  const cloth = put('布料', 650, 1256).set(HIDDEN);
  const dress = put('小衣服', 650, 1240).set(HIDDEN);
  const mat = root.put(thing('瑜伽垫', HIDDEN), 500, 1126, root.backdrop);
  const husky = root
    .put(dog('二哈', { fur: '#8c94a8' }, { scale: 0.8 }), 706, 1090)
    .face('left')
    .loop('sit');
  const woman = root.put(person('renwuNode', WOMAN, { scale: 1.3 }), 490, 1140);
  const spots = pinTo(woman, 'head', thing('面部痘痘'));

  const head = root.area('toubucheck', 400, 690, 190, 190);
  const her = root.area('checkYifu', 380, 690, 220, 450);
  const jumper = pinTo(woman, 'chest', thing('脱掉的衣服和裤子2', { y: 16 }));
  drag(jumper, root.area('头顶', 300, 300, 400, 560));
  const forHer = [
    cucumber,
    comb,
    dress,
    put('地上沙袋', 266, 1030),
    put('水桶', 500, 440),
    put('瑜伽垫卷', 250, 830),
    put('西蓝花', 680, 568, chest),
  ];
  for (const item of forHer) drag(item, her);
  drag(put('牛肉', 440, 1236, teaTable), head, root.area('goutoucheck', 632, 930, 140, 160));
  drag(put('剪刀2', 754, 580, chest), head, curtain);
  drag(put('线团', 296, 1220, teaTable), cloth);
  swipeable(root.area('冰箱门', 216, 420, 150, 270), 'LEFT');
  swipeable(root.area('抽屉', 646, 630, 140, 100), 'DOWN');
  return { root, woman, spots, cooler, chest, comb, curtain, cloth, dress, mat, husky };
}
