import { ui } from '../../../../core/pictures';
import { HEIGHT, type Node, type Picture } from '../../../../engine';
import { foldArms, kneel } from '../../../../people/movements/basics';
import { beg } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { handPrint } from '../../../../people/wardrobe/basics';
import money from '../../../../props/effects/money.pictures';
import { bobbing } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture, text } from '../../../../ui/build';
import { forLater, PopIn } from '../../../../ui/pop-in';
import { byTheMiddle, dragOnto, pannable, pile, spendOn } from '../shared';
import { BEGGAR, BOYFRIEND, HUSBAND, MISTRESS } from './cast';
import { divorce, inWheelchair, wedding } from './divorce';
import art from './pictures';

/** In the backdrop's drawing. */
export const PLACES = { wife: [330, 1150], boyfriend: [400, 800] } as const;

/** What a banknote can be spent on: the word on its tag, and the point that the tag is at. */
type Spots = Record<string, readonly [tag: string, x: number, y: number]>;

const RECOVERY = {
  轮椅背面女主: ['治腿', 410, 1060],
  站起来女: ['创业', 410, 1030],
} as const satisfies Spots;

/** Each is offered by the one before it. */
export const SPENDING = {
  变成豪华客厅: ['装修', 650, 220],
  男生穿着豪华西装: ['西装', 670, 690],
  老三穿着貂皮大衣: ['貂皮', 620, 1050],
  老三带着宝石项链: ['项链', 620, 1000],
  最近有个大项目: ['项目', 730, 660],
  将钱拖给男生: ['加仓', 610, 700],
  家居全部消失: ['抵押', 730, 380],
  男生跟老三穿的破破烂烂的: ['还债', 650, 700],
} as const satisfies Spots;

const ROMANCE = {
  带回来一个男朋友: ['恋爱', 380, 660],
  女生穿上婚纱: ['婚纱', 400, 1040],
  男生穿着西装: ['礼服', 320, 690],
  变成婚堂: ['婚堂', 350, 240],
} as const satisfies Spots;

export type SpotName = keyof typeof RECOVERY | keyof typeof SPENDING | keyof typeof ROMANCE;

/** Her life on the left and his on the right, with the money for each below. */
function twoLives() {
  const set = sceneSet('两边场景', art.home);
  const side = (name: string, shown: Picture, x: number) =>
    set.put(picture(name, shown), x, HEIGHT / 2, set.backdrop);
  side('左边场景1', art.garret, 250);
  const rooms = {
    hall: side('左边场景2', art.hallHalf, 250).set(HIDDEN),
    mansion: side('右边场景2', art.mansion, 750).set(HIDDEN),
    stripped: side('右边场景3', art.stripped, 750).set(HIDDEN),
  };
  side('分界线', ui.white, 500).set({ width: 10, height: HEIGHT });

  const { wife: seated, wheelchair } = inWheelchair(1.2);
  set.put(wheelchair, ...PLACES.wife);
  const boyfriend = set.put(
    person('男朋友', BOYFRIEND, { scale: 1.1, ...HIDDEN }),
    0,
    PLACES.boyfriend[1],
  );
  const husband = set.put(person('男主', HUSBAND, { scale: 1.1 }), 600, 800).wear(handPrint());
  const mistress = set
    .put(person('老三', MISTRESS, { scale: 1.15 }), 690, 1160)
    .face('left')
    .loop(foldArms);
  const plan = forLater(set.put(picture('项目', art.plan, { scale: 0.9 }), 734, 710));
  const beggar = person('前夫', BEGGAR, { scale: 1.15 }).starts(kneel).face('left').loop(beg);
  const kneeling = set.put(byTheMiddle('男跪', beggar), 650, 590).set(HIDDEN);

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
    const heap = pile(name, money.note, notes, 16).set({ ...set.at(x, 1262), scale: 0.86 });
    spendOn([...heap.children], areas, { returnSeconds: 0.2 });
    return heap;
  };
  const money1 = stack('money1', 2, 290, RECOVERY);
  const money2 = stack('money2', 8, 660, SPENDING);
  const money3 = stack('money3', 6, 400, ROMANCE);
  for (const note of money3.children) note.active = false;

  const herSide = tagged(set.area('chadianNodeList4', 200, 400, 300, 780), '求她').set(HIDDEN);
  dragOnto(kneeling, [herSide], { allowEmitNode: herSide });

  return {
    node: group('layer1', HIDDEN, [pannable(set), money1, money3, money2]),
    set,
    ...rooms,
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
