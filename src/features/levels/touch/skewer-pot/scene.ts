/*
 * Builds the house and decides what can be dragged, swiped or tapped, and onto what. Nodes are
 * placed first, from the rooms above to the stall below; then gestures are tied to them and to
 * named areas. What a move brings out exists from the start but is hidden, and the level's
 * reactions reveal it. The nodes those reactions need are returned, with the pannable root. Names
 * given here must match the keys of the reactions and of `STEPS`.
 */
import { sitOn } from '../../../../people/movements/basics';
import { sigh, think } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { sleep } from '../../../../props/effects/signs';
import { door } from '../../../../props/furniture/door';
import { television } from '../../../../props/furniture/television';
import { wardrobe } from '../../../../props/furniture/wardrobe';
import { bobbing } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { dragOnto, furnishing, ONCE, pannable, posing, swipeable, tappable } from '../shared';
import { CUSTOMERS, HAWKER, HUSBAND } from './cast';
import house from './house.pictures';
import art from './pictures';

/** Chopsticks at the ready. */
const waiting = posing({ near: [52, -22], nearHand: 'fist', head: -6 });

/** A hawker's house in the evening: her home upstairs, her stall below. The bowl is empty. */
export function flat() {
  const set = sceneSet('layerNode', house.house);
  const { put, thing } = furnishing(set, art);

  const toilet = set.put(door('厕所', { colour: '#88c0d0', scale: 0.72 }), 282, 504);
  // Toilet, lantern and mop belong to the door's inside, so their places are relative to the door,
  // not to the map.
  toilet.inside.put(thing('马桶', { anchorY: 0, scaleY: 1.12 }));
  const lantern = toilet.inside.put(thing('灯笼', { scale: 1.1 })).set({ x: 20, y: 296 });
  const mop = toilet.inside.put(thing('拖把')).set({ x: 40, y: 110 });
  const closet = set.put(
    wardrobe('衣柜', { colour: '#b85c40', opensTo: 'right', empty: true, scale: 0.62 }),
    722,
    512,
  );
  closet.inside.put(thing('挂钩')).set({ y: 286 });
  const coat = closet.inside.put(thing('皮衣', { scale: 1.2 })).set({ y: 190 });
  const okra = set.put(thing('秋葵'), 722, 224, closet);
  const tv = set.put(television('电视', { scale: 0.68 }), 482, 464);
  const pig = set.put(thing('猪', HIDDEN), 482, 396, tv);
  const strands = set.put(thing('鱿鱼', HIDDEN), 312, 480, toilet);
  const carpet = set.put(thing('地毯', { scaleY: 0.8 }), 470, 542, set.backdrop);
  const husband = set.put(person('老公', HUSBAND, { scale: 0.72 }), 620, 556).face('left');
  // The handle is returned because the first skewer has to stop the snoring.
  const snores = sleep(husband.starts(sitOn()).loop(sigh), { lasting: true, silent: true });

  const microwave = put('微波炉', 288, 744);
  const roast = set.put(thing('烤鸡', HIDDEN), 278, 750, microwave);
  tappable(put('雨伞', 756, 876).set({ scale: 1.15 }), ONCE);
  // Hidden beside the shut umbrella until that is tapped. The jar is put in after it, with the
  // mushroom as its reference, so the handle stands in the jar.
  const mushroom = set.put(thing('蘑菇伞', HIDDEN), 740, 904);
  set.put(picture('泡菜坛', house.jar), 750, 1000, mushroom);
  const hen = bobbing(put('母鸡', 268, 896), 5, 0.3);
  const egg = set.put(thing('鸡蛋', HIDDEN), 346, 922);
  const ball = put('篮球', 748, 534);
  const hawker = set
    .put(person('摊主', HAWKER, { scale: 1.6 }), 540, 1230)
    .face('left')
    .loop(think);
  // From here each piece names the one before it as its last argument: hawker, counter, bowl, oil,
  // skewers, from back to front. Break the chain and the skewers may end up behind the bowl.
  const counter = set.put(picture('柜台', house.counter), 500, 1190, hawker);
  const bowl = set.put(picture('钵', house.钵), 500, 1150, counter);
  const oil = set.put(picture('红油', house.红油, HIDDEN), 500, 1096, bowl);
  const skewers = set.put(group('串串', {}), 500, 1112, oil);
  const customers = CUSTOMERS.map((look, i) =>
    set
      .put(person('食客', look, { scale: 1.1 }), i ? 722 : 280, 1500)
      .face(i ? 'left' : 'right')
      .loop(waiting),
  );
  // Covers x 370 to 630 and y 990 to 1230, the middle of the bowl and the space just above it.
  const inBowl = set.area('钵里', 370, 990, 260, 240);

  // Thirteen foods; `ballForBowl` below is the fourteenth. Several are still hidden, but they get
  // their target now, so a reaction need only show them.
  const foods = [
    put('窗帘', 482, 254).set({ scaleY: 0.8 }),
    put('西蓝花', 384, 470).set({ order: strands.order }),
    put('油漆桶', 684, 1036, counter),
    put('围巾', 700, 786),
    ...[carpet, lantern, coat, okra, pig, roast, strands, mushroom, egg],
  ];
  for (const food of foods) dragOnto(food, inBowl);
  // The ball frightens the hen first; only then do the two go on to bowl and microwave.
  dragOnto(ball.set({ name: '皮球' }), hen);
  // A second ball keeps the name of the step, while the one upstairs was renamed. So frightening
  // the hen isn't taken for dropping the ball into the bowl.
  const ballForBowl = dragOnto(set.put(thing('篮球', HIDDEN), 264, 1018, counter), inBowl);
  // The hen's target appears once the egg is laid, the one for the scissors once the toilet door
  // is open.
  const oven = set.area('炉门', 210, 690, 160, 110).set(HIDDEN);
  const mopHead = set.area('拖把头', 230, 330, 120, 180).set(HIDDEN);
  dragOnto(hen, oven);
  dragOnto(put('剪刀', 404, 730), mopHead);
  // The gestures sit on areas over the furniture, and the reactions then move the doors
  // themselves.
  swipeable(set.area('厕所门', 210, 210, 140, 280), 'LEFT');
  swipeable(set.area('衣柜门', 650, 256, 150, 230), 'RIGHT');
  tappable(set.area('电视开关', 400, 340, 160, 110), ONCE);
  return {
    root: pannable(set),
    set,
    toilet,
    closet,
    tv,
    pig,
    microwave,
    roast,
    mop,
    mopHead,
    strands,
    mushroom,
    hen,
    egg,
    ballForBowl,
    oven,
    hawker,
    husband,
    snores,
    customers,
    skewers,
    oil,
  };
}
