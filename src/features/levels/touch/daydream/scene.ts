import type { Node } from '../../../../engine';
import type { Look } from '../../../../people/look';
import { wave } from '../../../../people/movements/basics';
import { sweep } from '../../../../people/movements/chores';
import { sigh, think } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { cap, hairBow, strawHat } from '../../../../people/wardrobe/accessories';
import {
  bun,
  dress,
  GREY_HAIR,
  perm,
  rags,
  shirt,
  shoes,
  trousers,
} from '../../../../people/wardrobe/basics';
import { balding, bob, messyHair, ponytail } from '../../../../people/wardrobe/hair';
import { apron, pyjamas } from '../../../../people/wardrobe/modern';
import { bowl } from '../../../../people/wardrobe/things';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, OUTLINED, type Place, picture, text } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { pile, spendOn, swipeable } from '../shared';
import art from './pictures';

const STANDING = { anchorY: 0 };
const thing = (name: keyof typeof art, place: Place = {}) => picture(name, art[name], place);

const DREAMER: Look = { wears: [messyHair(), rags(), trousers('#6a5c54')] };
const WIFE: Look = { woman: true, mood: 'tired', wears: [ponytail(), pyjamas('#8c9cb0'), shoes()] };
const FATHER: Look = {
  age: 'old',
  mood: 'tired',
  wears: [balding(GREY_HAIR), strawHat(), shirt('#8c8470'), trousers('#54485a')],
};
const MOTHER: Look = {
  woman: true,
  age: 'old',
  mood: 'tired',
  wears: [bun(GREY_HAIR), pyjamas('#a87c8c'), shoes()],
};
const MAID: Look = {
  woman: true,
  mood: 'happy',
  wears: [bob(), hairBow('#fff'), dress('#44445c'), apron('#fff'), shoes()],
};
/** Where they stand behind the wall. The last one turns up once there is money to be had. */
const RELATIVES: readonly [x: number, y: number, Look][] = [
  [650, 652, { mood: 'sly', wears: [cap('#58784c'), shirt('#c8b088')] }],
  [750, 652, { woman: true, mood: 'sly', wears: [perm(), shirt('#d86c8c')] }],
  [702, 566, { mood: 'sly', wears: [balding(), shirt('#6c8cc0')] }],
];

/** A poor farmyard, and a pile of lottery tickets. */
export function yard() {
  const root = sceneSet('layerNode', art.yard, { far: [640, 0.74], near: [1190, 1.12] });
  const stand = (name: keyof typeof art, x: number, y: number, place: Place = {}) =>
    root.put(thing(name, { ...STANDING, ...place }), x, y);
  const relatives = RELATIVES.map(([x, y, look]) =>
    root.stand(person('亲戚', look), x, y).face('left').loop(wave),
  );
  const uncle = relatives[RELATIVES.length - 1]?.set(HIDDEN);
  stand('院墙', 780, 682);
  const before = {
    房子: stand('破房', 392, 660),
    扫把: stand('旧扫把', 506, 806),
    电动车: stand('旧车', 700, 1140),
    鸭子: stand('鸭', 268, 1204),
  };
  const after = {
    房子: stand('别墅', 392, 660, HIDDEN),
    扫把: root.stand(person('女仆', MAID), 492, 800).set(HIDDEN).loop(sweep),
    电动车: stand('豪车', 676, 1140, { scale: 0.86, ...HIDDEN }),
    鸭子: stand('阔鸭', 268, 1204, HIDDEN),
  };
  /** What a purchase adds besides. */
  const more = {
    carpet: root.put(thing('红毯', HIDDEN), 450, 942, root.backdrop),
    hoe: forLater(stand('锄头', 716, 900)),
    safe: forLater(stand('保险柜', 376, 1210, { scale: 0.72 })),
    uncle,
  };
  const parents = [
    root.stand(person('爸', FATHER), 654, 872),
    root.stand(person('妈', MOTHER), 756, 884),
  ];
  for (const parent of parents) parent.face('left').loop(sigh);
  const wife = root.stand(person('妻子', WIFE), 316, 940).hold(bowl());
  const man = root.stand(person('做梦的人', DREAMER), 496, 1186).face('left').loop(think);
  const operate = root.put(
    group('operate', HIDDEN, [swipeable(thing('裤兜'), 'UP')]),
    504,
    1104,
    man,
  );
  const card = root.put(thing('银行卡', { angle: 20, ...HIDDEN }), 518, 1060, man);
  const toyPlane = root.put(thing('飞机模型'), 716, 1212);

  const targets: Node[] = [
    card,
    toyPlane,
    root.area('鸭子', 196, 1050, 140, 156),
    root.area('男人', 420, 810, 150, 376),
    root.area('电动车', 600, 950, 200, 190),
    root.area('扫把', 460, 590, 120, 216),
    root.area('老婆', 230, 610, 150, 330),
    root.area('爸妈', 570, 590, 236, 300),
    root.area('院子外的人', 594, 390, 214, 180),
    root.area('房子', 200, 330, 390, 330),
  ];
  const props = root.put(pile('props', art.彩票, 10), 470, 1266);
  spendOn([...props.children], targets);
  const value = text(
    'value',
    '',
    { y: -8 },
    { ...OUTLINED, size: 42, color: 0xffe45c, outlineWidth: 5 },
  );
  const money = root.addChild(group('money', root.at(500, 190), [picture('梦', art.梦), value]));
  return { root, man, wife, parents, relatives, before, after, more, operate, card, money, value };
}
