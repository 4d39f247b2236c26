import type { Look } from '../../../../people/look';
import { foldArms, sitOn } from '../../../../people/movements/basics';
import { eat } from '../../../../people/movements/chores';
import { person } from '../../../../people/person';
import { goldChain } from '../../../../people/wardrobe/accessories';
import { shoes, shorts, tee, trousers } from '../../../../people/wardrobe/basics';
import { bob, crewCut } from '../../../../people/wardrobe/hair';
import { hoodie, sneakers } from '../../../../people/wardrobe/modern';
import { chopsticks } from '../../../../people/wardrobe/things';
import { stink } from '../../../../props/effects/clouds';
import { fire } from '../../../../props/effects/fire';
import { stool } from '../../../../props/furniture/seats';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { dragOnto, furnishing, swipeable } from '../shared';
import art from './pictures';

const GOURMET: Look = {
  body: 'fat',
  wears: [crewCut(), tee('#f0a040'), shorts('#4c6890'), goldChain(), sneakers('#8c9458')],
};
const NEIGHBOUR: Look = {
  woman: true,
  mood: 'happy',
  wears: [bob(), hoodie('#e888b0'), trousers('#54485a'), shoes(), chopsticks()],
};

/** A night stall, seen from behind the wok. */
export function stall() {
  const root = sceneSet('layerNode', art.street);
  const { put } = furnishing(root, art);
  const neighbour = person('后面人物', NEIGHBOUR).starts(sitOn()).loop(eat).face('left');
  root.put(stool('凳子', { scale: 0.76 }), 736, 700).seat.put(neighbour);
  const smallTable = put('小桌', 610, 660);
  const gourmet = root.put(person('顾客', GOURMET, { scale: 1.2 }), 340, 830).loop(foldArms);
  const tofu = put('臭豆腐', 716, 772).set(HIDDEN);
  const bin = root.put(picture('桶身', art.bin), 716, 830, tofu);
  const lid = root.put(picture('桶盖', art.lid), 716, 782, bin);
  const insole = put('鞋垫', 470, 830).set(HIDDEN);

  const table = root.put(picture('桌子', art.table, { anchorY: 0 }), 500, 1334);
  const onTable = (name: keyof typeof art, x: number, y: number) => put(name, x, y, table);
  const burner = root.put(group('火', {}), 500, 1150, table);
  for (const x of [-60, 0, 60]) fire(burner, { lasting: true, silent: true, x, scale: 0.6 });
  const renwuNode = group('renwuNode', { y: 26 });
  const fumes = picture('覆盖层', art.fumes, { y: 30, ...HIDDEN });
  const wok = root.put(picture('锅', art.wok).addChildren(renwuNode, fumes), 500, 1040, burner);
  const oldRice = onTable('臭米饭打开', 262, 1090).set(HIDDEN);
  const box = onTable('一盒米饭关', 262, 1090);

  const smelly = [
    put('猪大肠', 540, 400),
    put('牛瘪火锅', 610, 584, smallTable),
    onTable('臭鸭蛋', 262, 1256),
    onTable('酸笋', 386, 1256),
    onTable('鲱鱼罐头', 514, 1264),
    onTable('榴莲', 738, 980),
    ...[oldRice, tofu, insole],
  ];
  const harmless = [
    onTable('米饭打开_', 262, 980),
    onTable('白菜', 742, 1130),
    onTable('胡萝卜丝', 660, 1256),
  ];
  const checkGuo = root.area('checkGuo', 350, 940, 300, 200);
  for (const food of [...smelly, ...harmless]) dragOnto(food, checkGuo);
  swipeable(box, 'UP');
  const shoe = swipeable(root.area('鞋子', 280, 770, 150, 80), 'RIGHT');
  swipeable(root.area('垃圾桶', 650, 750, 130, 130), 'LEFT');
  for (const source of [box, shoe, lid]) stink(source, { lasting: true, silent: true, scale: 0.4 });
  // He shouts: his bubble is half as large again as others.
  const bubbles = root.addChild(group('大嗓门', { scale: 1.5, order: 2 }));
  return { root, bubbles, gourmet, neighbour, wok, renwuNode, fumes, oldRice, tofu, lid, insole };
}
