import { ui } from '../../../../core/pictures';
import { HEIGHT, Mask, type Node, type Picture } from '../../../../engine';
import { foldArms, kneel } from '../../../../people/movements/basics';
import { beg } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { handPrint } from '../../../../people/wardrobe/basics';
import money from '../../../../props/effects/money.pictures';
import { rain } from '../../../../props/effects/water';
import { bobbing } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture, text } from '../../../../ui/build';
import { forLater, PopIn } from '../../../../ui/pop-in';
import { byTheMiddle, dragOnto, pannable, pile, spendOn } from '../shared';
import { BEGGAR, BOYFRIEND, HUSBAND, MISTRESS } from './cast';
import { divorce, inWheelchair, wedding } from './divorce';
import his from './flat.pictures';
import art from './pictures';
import hers from './street.pictures';

/** In the backdrop's drawing. */
export const PLACES = { wife: [326, 1190], boyfriend: [414, 900] } as const;

/** What a banknote can be spent on: the word on its tag, and the point that the tag is at. */
type Spots = Record<string, readonly [tag: string, x: number, y: number]>;

const RECOVERY = {
  轮椅背面女主: ['治腿', 434, 1050],
  站起来女: ['创业', 400, 560],
} as const satisfies Spots;

/** Each is offered by the one before it. */
export const SPENDING = {
  变成豪华客厅: ['装修', 650, 230],
  男生穿着豪华西装: ['西装', 570, 800],
  老三穿着貂皮大衣: ['貂皮', 610, 1080],
  老三带着宝石项链: ['项链', 610, 1020],
  最近有个大项目: ['项目', 730, 660],
  将钱拖给男生: ['加仓', 570, 800],
  家居全部消失: ['抵押', 730, 380],
  男生跟老三穿的破破烂烂的: ['还债', 570, 800],
} as const satisfies Spots;

const ROMANCE = {
  带回来一个男朋友: ['恋爱', 380, 660],
  女生穿上婚纱: ['婚纱', 420, 1070],
  男生穿着西装: ['礼服', 440, 790],
  变成婚堂: ['婚堂', 346, 220],
} as const satisfies Spots;

export type SpotName = keyof typeof RECOVERY | keyof typeof SPENDING | keyof typeof ROMANCE;

/** Her life on the left and his on the right, with the money for each below. */
function twoLives() {
  const set = sceneSet('两边场景', his.flat);
  const side = (name: string, shown: Picture, x: number) =>
    set.put(picture(name, shown), x, HEIGHT / 2, set.backdrop);
  const street = side('左边场景1', hers.shutShop, 250).with(Mask);
  const drizzle = rain(street, { lasting: true, silent: true });
  const rooms = {
    shop: side('包子铺', hers.bunShop, 250).set(HIDDEN),
    hall: side('左边场景2', hers.weddingDecor, 250).set(HIDDEN),
    mansion: side('右边场景2', his.mansion, 750).set(HIDDEN),
    stripped: side('右边场景3', his.stripped, 750).set(HIDDEN),
  };
  side('分界线', ui.white, 500).set({ width: 10, height: HEIGHT });

  const { wife: seated, wheelchair } = inWheelchair(1.3);
  set.put(wheelchair, ...PLACES.wife);
  const boyfriend = set.put(
    person('男朋友', BOYFRIEND, { scale: 1.15, ...HIDDEN }),
    0,
    PLACES.boyfriend[1],
  );
  const husband = set.put(person('男主', HUSBAND, { scale: 1.2 }), 594, 900).wear(handPrint());
  const mistress = set
    .put(person('老三', MISTRESS, { scale: 1.2 }), 692, 1196)
    .face('left')
    .loop(foldArms);
  const plan = forLater(set.put(picture('项目', art.plan, { scale: 0.9 }), 734, 636));
  const beggar = person('前夫', BEGGAR, { scale: 1.25 }).starts(kneel).face('left').loop(beg);
  const kneeling = set.put(byTheMiddle('男跪', beggar), 628, 690).set(HIDDEN);

  const spots = new Map<string, Node>();
  const tagged = (area: Node, words: string) =>
    area.addChildren(
      bobbing(
        picture('tag', art.tag)
          .with(PopIn)
          .addChildren(text('str', words, { y: 8 }, { size: 32, bold: true, color: 0x8c2c14 })),
      ),
    );
  const stack = (name: string, notes: number, x: number, list: Spots) => {
    const areas = Object.entries(list).map(([spot, [words, left, top]]) => {
      const area = tagged(set.area(spot, left - 110, top - 130, 220, 260), words).set(HIDDEN);
      spots.set(spot, area);
      return area;
    });
    const heap = pile(name, money.note, notes, 16).set({ ...set.at(x, 1268), scale: 0.86 });
    spendOn([...heap.children], areas);
    return heap;
  };
  const cashBoxes = [
    picture('饼干盒', art.tin, set.at(346, 1270)),
    picture('公文包', art.briefcase, set.at(654, 1270)),
  ];
  const money1 = stack('money1', 2, 310, RECOVERY);
  const money2 = stack('money2', 8, 654, SPENDING);
  const money3 = stack('money3', 6, 380, ROMANCE);
  for (const note of money3.children) note.active = false;

  const herSide = tagged(set.area('chadianNodeList4', 200, 400, 300, 780), '求她').set(HIDDEN);
  dragOnto(kneeling, herSide, { allowEmitNode: herSide });

  return {
    node: group('layer1', HIDDEN, [pannable(set), ...cashBoxes, money1, money3, money2]),
    set,
    ...rooms,
    drizzle,
    wife: seated,
    wheelchair,
    boyfriend,
    husband,
    mistress,
    plan,
    beggar,
    kneeling,
    herSide,
    /** The banknotes that she has yet to come by. */
    earnings: [...money3.children],
    spot: (name: SpotName) => spots.get(name),
  };
}

export function story() {
  const [before, lives, after] = [divorce(), twoLives(), wedding()];
  const layers = [before.set, lives.node, after.set];
  // The earlier lies on top, and fades into the next.
  return { root: group('NiZhenShiELe', {}, [...layers].reverse()), layers, before, lives, after };
}
