/*
 * Builds the couple's flat: furniture, the two people, the items to settle and a bill for each of
 * them. Hidden things are made at the start and shown later by the level, so their drags are set
 * up together with the others. Names link it all: an item's node name finds its entry in ITEMS,
 * which gives the one column that accepts it, and the level's reactions use the same names.
 */
import type { Node } from '../../../../engine';
import type { Look } from '../../../../people/look';
import { person } from '../../../../people/person';
import { dress, shortHair, shorts, vest } from '../../../../people/wardrobe/basics';
import { wavyHair } from '../../../../people/wardrobe/hair';
import { slippers } from '../../../../people/wardrobe/modern';
import { cat } from '../../../../props/animals/cat';
import { stink } from '../../../../props/effects/clouds';
import { chestOfDrawers } from '../../../../props/furniture/cabinets';
import { table } from '../../../../props/furniture/tables';
import { wardrobe } from '../../../../props/furniture/wardrobe';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture, text } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { dragOnto, furnishing, ONCE, pinTo, posing, swipeable, tappable } from '../shared';
import { HE, ITEMS } from './lines';
import art from './pictures';

const BOY: Look = { wears: [shortHair(), vest(), shorts('#6c88b8')] };
const GIRL: Look = {
  woman: true,
  mood: 'cross',
  wears: [wavyHair('#6e4a44'), dress('#f08ca8'), slippers('#fff')],
};

/** A sheet on the wall that lists what one of them has paid. */
class Column {
  readonly node: Node;
  /**
   * Labels written so far, which is also the index of the next free row.
   */
  #rows = 0;

  constructor(name: string, color: number) {
    this.node = picture(`${name}check`, art.sheet)
      .addChildren(text('title', name, { y: 140 }, { size: 32, bold: true, color }))
      .with(AboveBubbles);
  }

  write(words: string): void {
    // Rows go down by 33, in step with the rules on the sheet: the first label sits at 98, the
    // second at 65, the eighth at -133. The counter rises after its value is used. With anchorX 0
    // the labels share a left edge.
    const place = { x: -122, y: 98 - 33 * this.#rows++, anchorX: 0 };
    this.node.addChild(text('label', words, place, { size: 26, bold: true }).with(PopIn));
  }
}

/** Their flat, with two empty bills on the wall. */
export function flat() {
  const root = sceneSet('layerNode', art.flat);
  const { put, thing } = furnishing(root, art);
  const [his, hers] = [new Column('小帅支出', 0x3c78c8), new Column('小美支出', 0xe0507c)];
  root.put(his.node, 350, 296);
  root.put(hers.node, 650, 296);

  const closet = root.put(wardrobe('衣柜', { empty: true, scale: 0.7 }), 290, 830);
  const chest = root.put(chestOfDrawers('抽屉柜', { colour: '#f4b8b8', scale: 0.8 }), 720, 800);
  const boy = root.put(person('男生', BOY, { scale: 1.1 }), 410, 1150);
  const girl = root.put(person('女生', GIRL, { scale: 1.1 }), 610, 1150).face('left');
  boy.loop(posing({ near: [-62, -62] }));
  girl.loop(posing({ near: [-62, -50], far: [50, -60] }));
  // The group bears the name that ITEMS knows and sets its own size; the cat inside is called 小猫.
  const kitten = group('猫', { width: 110, height: 100 }, [
    cat('小猫', {}, { y: -46, scale: 0.56 }).loop('sit'),
  ]);
  tappable(put('礼物盒关', 256, 1116), ONCE);
  const teaTable = root.put(table('茶几', { scaleX: 1.2, scaleY: 0.5 }), 476, 1326);
  const pillow = put('枕头', 726, 1270);
  // The suit is not hidden, since it lies in the wardrobe behind the doors; the other four wait
  // for the level to show them.
  const uncovered = {
    西装: closet.inside.put(thing('西装')).set({ y: 190 }),
    银行卡: put('银行卡', 726, 1250, pillow).set(HIDDEN),
    房产证: put('房产证', 720, 690, chest).set(HIDDEN),
    ns游戏机: put('ns游戏机', 744, 1010).set(HIDDEN),
    '520礼物盒打开': put('520礼物盒打开', 256, 1116).set(HIDDEN),
  };
  // Five to uncover and eleven in plain view make the sixteen of ITEMS.
  const items = [
    ...Object.values(uncovered),
    put('音乐盒', 676, 590, chest),
    put('剃须刀', 754, 596, chest),
    put('锦旗', 500, 580),
    put('炸鸡汉堡', 370, 1226, teaTable),
    put('水晶凉鞋', 730, 1170),
    put('黑丝', 256, 936),
    root.put(thing('运动鞋'), 416, 1134, boy),
    root.put(kitten, 520, 1116, girl),
    pinTo(boy, 'chest', thing('睡衣', { y: 44 })),
    pinTo(boy, 'hand', thing('手表')),
    pinTo(girl, 'hand', thing('砖戒', { y: 12 })),
  ];
  for (const item of items) {
    // A node whose name has no entry in ITEMS would throw here, so nothing else may join the list.
    const isHis = ITEMS[item.name as keyof typeof ITEMS].line.qiPaoPos === HE;
    dragOnto(item, (isHis ? his : hers).node);
  }
  const socks = put('臭袜子', 246, 1268);
  stink(socks, { lasting: true, silent: true, scale: 0.4 });
  // Both columns accept these two, so the mistake counts on either bill.
  for (const wrong of [socks, put('化妆品', 584, 1222, teaTable)])
    dragOnto(wrong, [his.node, hers.node]);
  dragOnto(put('剪刀2', 474, 1236, teaTable), pillow);
  put('购物袋', 742, 1076, uncovered.ns游戏机);
  // The touch area bears the name the reaction uses, 点购物袋, while the picture of the bag is 购物袋.
  tappable(root.area('点购物袋', 692, 1020, 100, 110), ONCE);
  tappable(root.area('衣柜门', 196, 512, 186, 318), ONCE);
  swipeable(root.area('抽屉', 646, 642, 150, 162), 'DOWN');
  return { root, columns: [his, hers], boy, girl, closet, chest, pillow, uncovered };
}
