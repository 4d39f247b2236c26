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
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, OUTLINED, type Place, picture, text } from '../../../../ui/build';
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
const RELATIVES: Look[] = [
  { mood: 'sly', wears: [cap('#58784c'), shirt('#c8b088')] },
  { woman: true, mood: 'sly', wears: [perm(), shirt('#d86c8c')] },
];

/** A poor farmyard, and a pile of lottery tickets. */
export function yard() {
  const root = sceneSet('layerNode', art.yard);
  const stand = (name: keyof typeof art, x: number, y: number, place: Place = {}) =>
    root.put(thing(name, { ...STANDING, ...place }), x, y);
  const small = (name: string, look: Look, x: number, y: number) =>
    root.put(person(name, look, { scale: 0.7 }), x, y);
  const relatives = RELATIVES.map((look, i) =>
    small('亲戚', look, 646 + i * 96, 610)
      .face('left')
      .loop(wave),
  );
  stand('院墙', 780, 640);
  const before = {
    房子: stand('破房', 390, 640),
    扫把: stand('旧扫把', 266, 860),
    电动车: stand('旧车', 700, 1090),
    鸭子: stand('鸭', 266, 1274),
  };
  const after = {
    房子: stand('别墅', 390, 640, HIDDEN),
    扫把: small('女仆', MAID, 268, 900).set(HIDDEN).loop(sweep),
    电动车: stand('豪车', 690, 1090, { scale: 0.74, ...HIDDEN }),
    鸭子: stand('阔鸭', 266, 1274, HIDDEN),
  };
  const parents = [small('爸', FATHER, 636, 880), small('妈', MOTHER, 738, 890)];
  for (const parent of parents) parent.face('left').loop(sigh);
  const wife = root.put(person('妻子', WIFE, { scale: 0.9 }), 410, 920);
  const man = root.put(person('做梦的人', DREAMER), 540, 1150).face('left').loop(think);
  const operate = swipeable(root.put(thing('裤兜', HIDDEN), 550, 1076, man), 'UP');
  const card = root.put(thing('银行卡', { angle: 20, ...HIDDEN }), 566, 1030, man);
  const toyPlane = root.put(thing('飞机模型'), 730, 1214);

  const targets: Node[] = [
    card,
    toyPlane,
    root.area('鸭子', 206, 1144, 120, 130),
    root.area('男人', 470, 810, 140, 340),
    root.area('电动车', 600, 930, 200, 170),
    root.area('扫把', 200, 660, 136, 210),
    root.area('老婆', 340, 620, 130, 300),
    root.area('爸妈', 590, 650, 210, 240),
    root.area('院子外的人', 610, 370, 190, 200),
    root.area('房子', 210, 300, 370, 340),
  ];
  const props = root.put(pile('props', art.彩票, 10), 490, 1250);
  spendOn([...props.children], targets, { returnSeconds: 0.2 });
  const value = text('value', '', {}, { ...OUTLINED, size: 44, color: 0xffe45c, outlineWidth: 4 });
  const money = root.addChild(group('money', root.at(500, 170), [value]));
  return { root, man, wife, parents, relatives, before, after, operate, card, money, value };
}
