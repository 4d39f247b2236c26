import { ui } from '../../../../core/pictures';
import { HEIGHT, type Node, type Picture } from '../../../../engine';
import { foldArms } from '../../../../people/movements/basics';
import { cheer, fidget } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { bobbing } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { dragOnto, ONCE, pinTo, posing, swipeable, tappable, UNHURRIED } from '../shared';
import { BOSS, COURIER, STAFF } from './cast';
import art from './pictures';

/** The hands of a clock are dragged rather than tapped. */
const TAP = { ...ONCE, ...UNHURRIED };

/** In the backdrop's drawing. */
export const PLACES = {
  boss: [620, 940],
  door: [750, 826],
  vent: [300, 164],
  sewer: [340, 1050],
} as const;

/** The place of the n-th in the queue; the first stands at the entrance. */
export const inQueue = (n: number): [number, number] => (n ? [384 - n * 124, 880] : [416, 940]);

/** A clock at half past eight. */
function clock(name: string, scale: number) {
  const hour = picture('时针', art.hourHand, { angle: -255 });
  const minute = picture('分针', art.minuteHand, { angle: -180 });
  return Object.assign(picture(name, art.clock, { scale }).addChildren(hour, minute), {
    hour,
    minute,
  });
}

/** The whole staff in two rows, for the wall of honour. */
const award = () =>
  picture('全勤奖', art.award, { y: -440 }).addChildren(
    ...STAFF.map((look, i) => {
      const [row, x] = [Math.floor(i / 5), (i % 5) * 104];
      const place = { x: x - 230 + row * 44, y: -84 - row * 112, scale: 0.6 };
      return person('模范员工', { ...look, mood: 'laughing' }, place).loop(cheer);
    }),
  );

const darkness = (name: string) =>
  picture(name, ui.white, { width: 1000, height: HEIGHT, tint: 0x080818, opacity: 225, ...HIDDEN });

/** The boss at the door, the queue before him, and a courier who waits in front. */
export function entrance() {
  const set = sceneSet('sceneNode', art.entrance, { far: [880, 0.98], near: [940, 1.2] });
  const put = (name: string, shown: Picture, x: number, y: number, inFrontOf?: Node) =>
    set.put(picture(name, shown), x, y, inFrontOf);

  const boss = set
    .stand(person('老板', BOSS), ...PLACES.boss)
    .face('left')
    .loop(foldArms);
  const staff = STAFF.map((look, i) =>
    set.stand(person(`员工${i}`, look).loop(fidget), ...inQueue(i)),
  );
  const onBoss = [set.area('老板check', 540, 520, 140, 420)];

  const hammer = put('锤子move', art.hammer, 276, 1186);
  const onHead = set.area('老板的头', 520, 500, 180, 260);
  dragOnto(hammer, [onHead, set.area('通风口', 220, 104, 170, 120)]);

  const wallClock = set.put(clock('挂钟', 0.56), 290, 300);
  const bigClock = set.put(forLater(clock('闹钟动画spine', 0.9)), 290, 300, boss);
  tappable(set.area('表touch', 226, 236, 128, 128), { ...TAP, tiggerNodeArray: [bigClock] });
  tappable(bigClock, TAP);

  const television = put('电视', art.television, 470, 300).set({ scale: 0.56 });
  // Beside the clock.
  const screen = forLater(put('电视屏幕', art.news, 540, 206, boss).set({ scale: 0.9 }));
  tappable(set.area('电视touch', 376, 236, 190, 128), { ...TAP, tiggerNodeArray: [screen] });
  tappable(screen, TAP);
  // The enlarged things lie over the areas beside them.
  for (const enlarged of [bigClock, screen]) bobbing(enlarged.set({ order: 1 }), 5);

  const fuseBox = put('电箱', art.boxShut, 262, 450);
  const wires = set.area('电线', 200, 384, 130, 132).set(HIDDEN);
  tappable(set.area('电箱touch', 214, 396, 96, 108), { ...TAP, tiggerNodeArray: [wires] });
  dragOnto(put('剪刀move', art.scissors, 392, 1196), wires);
  tappable(put('开关touch', art.lightSwitch, 530, 450), UNHURRIED).with(AboveBubbles);

  const manhole = put('井盖', art.manhole, ...PLACES.sewer);
  swipeable(set.area('下水道盖touch', 255, 1005, 170, 90), 'UP');

  const courier = set.put(person('外卖员', COURIER, { scale: 1.04 }), 712, 1316).face('left');
  courier.loop(posing({ far: [74, -50], farHand: 'fist' }));
  dragOnto(put('哗莱士move', art.chicken, 626, 1104, courier), onBoss);
  const sack = dragOnto(forLater(put('麻袋move', art.sack, 520, 1140)), onBoss);
  const lid = picture('箱盖', art.lid, { y: 67 });
  const courierBox = put('外卖箱子', art.courierBox, 548, 1239).addChildren(lid);
  tappable(set.area('外卖盖子touch', 474, 1150, 124, 110), { ...TAP, tiggerNodeArray: [sack] });
  const unmask = swipeable(set.area('外卖员touch', 650, 960, 150, 340), 'UP').set(HIDDEN);

  const card = forLater(picture('洗浴中心', art.card, { x: 50, y: 10 }));
  const drawnCard = picture('洗浴中心大', art.card, HIDDEN);
  const pocket = swipeable(picture('口袋touch', art.pocket), 'UP');
  // The pocket, and the card from it, belong to the person at the entrance.
  const belongings = set.put(group('随身物品', {}, [pocket, card, drawnCard]), 416, 816, boss);
  dragOnto(card, onBoss);

  const overlays = {
    lightsOut: darkness('关灯黑屏'),
    powerCut: darkness('停电黑屏'),
    award: forLater(award()),
  };
  return {
    root: group('Shangbanchidao', {}, [set, ...Object.values(overlays)]),
    ...overlays,
    set,
    boss,
    staff,
    courier,
    hammer,
    onHead,
    wallClock,
    bigClock,
    television,
    fuseBox,
    manhole,
    courierBox,
    lid,
    unmask,
    card,
    drawnCard,
    belongings,
    grille: put('通风口遮挡check', art.grille, ...PLACES.vent),
    sackOnHead: pinTo(
      boss,
      'head',
      picture('头上的麻袋', art.sackOn, { y: 14, scale: 0.86, ...HIDDEN }),
    ),
  };
}

export type Entrance = ReturnType<typeof entrance>;
