/*
 * Builds the dormitory and returns the nodes that the level and the two bunks work with. The names
 * given to touchable nodes are the keys of the level's reactions, so a name has to change in both
 * places. Things to drag are tied to the one area that accepts them, and some areas and things
 * stay hidden until a reaction shows them. Drags and presses also depend on the node free, which
 * the level switches off while a reaction plays.
 */
import { Node, type Touch, tween } from '../../../../engine';
import { ANodeClickScript } from '../../../../kit/tap/tap';
import { person } from '../../../../people/person';
import { stink } from '../../../../props/effects/clouds';
import { bunkBed } from '../../../../props/furniture/bunk-bed';
import { cupboard } from '../../../../props/furniture/cabinets';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { dragOnto, EXACT, ONCE, swipeable } from '../shared';
import { doze, EARLY_BIRD, FAN, nag, onLadder, PRINCESS } from './girls';
import worn from './girls.pictures';
import art from './pictures';

/** Rocks a thing from side to side, with a pause between the bouts. */
const wiggle = (node: Node, pauseSeconds: number) =>
  tween(node)
    .by(0.06, { angle: 8 })
    .by(0.12, { angle: -16 })
    .by(0.06, { angle: 8 })
    .delay(pauseSeconds)
    .repeat()
    .start();

/** A switch: it counts as soon as the finger comes down. */
class Press extends ANodeClickScript {
  /**
   * Plays the start and the end of a tap in one go. Calling the parent's touchEndNode goes past
   * the empty override below.
   */
  override touchStartNode(touch: Touch): void {
    if (!this.isAllowed) return;
    super.touchStartNode(touch);
    super.touchEndNode(touch);
  }

  /**
   * Empty, so that lifting the finger doesn't count as a second tap.
   */
  override touchEndNode(): void {}
}

/** The spray is held at a slant, ready for use. */
const AIMED = {
  onLift: (item: Node) => item.set({ angle: 25 }),
  // After a miss the spray lies straight again.
  onReturn: (item: Node) => item.set({ angle: 0 }),
};

export function dormitory() {
  const root = sceneSet('layerNode', art.dormitory);
  const bed = root.stand(bunkBed('床', { colour: '#f4dcb8', scale: 1.2 }), 515, 1000);
  const princess = bed.upper.mattress.put(person('上铺人spine', PRINCESS).starts(doze).loop(doze));
  const fan = bed.lower.mattress.put(person('下铺人Spine', FAN).starts(doze).loop(doze), 14);
  const earlyBird = bed.addChild(
    person('站着人spine', EARLY_BIRD, { x: 162 }).starts(onLadder).face('left').loop(nag),
  );
  bed.upper.quilt.startAs('cover');
  bed.lower.quilt.startAs('cover');
  const cabinet = root.stand(
    cupboard('柜子', { colour: '#9cc8ec', opensTo: 'right', scale: 0.76 }),
    316,
    1172,
  );

  // Here y counts downwards from the top: the upper girl's face is at 360, the lower girl's feet
  // are at 790. A node's own y, as used in tweens and offsets, grows upwards.
  const onWall = (name: string, look: keyof typeof art, x: number, y: number) =>
    root.put(picture(name, art[look]), x, y);
  const onBed = (name: string, look: keyof typeof art, x: number, y: number) =>
    root.put(picture(name, art[look]), x, y, bed);

  // A hidden area takes no drop. Feet and body appear when the lower quilt is pushed up, and the
  // lap after the fourth disturbance; hand and face are there from the start.
  const areas = {
    hand: root.area('touchArea_heiYiNv', 560, 330, 184, 350),
    face: root.area('touchArea_shangPuNvTou', 290, 360, 190, 190),
    feet: root.area('touchArea_xiaPuJiao', 580, 790, 180, 150).set(HIDDEN),
    body: root.area('touchArea_chouPiChong', 420, 780, 260, 160).set(HIDDEN),
    lap: root.area('touchArea_zhaoPian', 380, 630, 320, 310).set(HIDDEN),
  };
  // Swipes are not given whileFree, so they work during a reaction as well.
  swipeable(root.area('上铺盖上的被子', 450, 420, 170, 140), 'DOWN');
  swipeable(root.area('touchArea_zhenTou', 222, 440, 120, 110), 'UP');
  swipeable(root.area('touchArea_baoBao', 686, 560, 110, 110), 'UP');
  swipeable(root.area('touchArea_guiZi', 236, 1050, 160, 116), 'RIGHT');
  swipeable(root.area('touchArea_xiaPuBeiZi', 450, 810, 280, 120), 'UP');

  /** Hidden while a reaction plays: drags and taps wait, swipes don't. */
  const free = new Node('free');
  const whileFree = { allowEmitNode: free };
  // Hands the item back, so that it can be wrapped where it is created. The level uses it too, for
  // the clock.
  const drag = (item: Node, area: Node) => dragOnto(item, area, { ...EXACT, ...whileFree });

  const airConditioner = onWall('空调node', 'airConditioner', 700, 240).with(Press, whileFree);
  // Not draggable yet: the pillow put in next lies over it, and the level calls drag once that is
  // gone.
  const clock = onBed('闹钟', 'clock', 272, 480);
  const pillow = onBed('枕头（盖住闹钟）', 'pillow', 276, 508);
  const bag = root.put(picture('包', worn.bag), 738, 618, bed);
  const openBag = root.put(picture('打开包', worn.openBag, HIDDEN), 738, 618, bed);
  const sock = drag(root.put(picture('臭袜子', art.sock), 690, 1030), areas.hand);
  const fly = drag(onBed('苍蝇node', 'fly', 400, 968), areas.feet);
  const playButton = picture('音乐播放按钮', art.playButton, { y: -102 }).with(Press, whileFree);
  // The screen is 340 high, so it reaches 170 below its middle, and the button at -102 sits 68
  // above its lower edge.
  const player = group('手机node', { ...root.at(660, 900), order: 2 }, [
    picture('屏幕', art.player),
    playButton,
  ]);
  drag(onBed('水盆node', 'basin', 510, 1062), areas.face);
  drag(onBed('丝袜', 'stockings', 580, 636), areas.feet);
  const bug = drag(onWall('臭屁虫', 'bug', 492, 644), areas.body);
  drag(onWall('上铺相框', 'photo', 290, 272), areas.lap);
  // Goes to dragOnto directly, because drag has no place for the slant.
  const spray = dragOnto(onBed('防狼喷雾node', 'spray', 748, 570), areas.hand, {
    ...EXACT,
    ...whileFree,
    ...AIMED,
  });
  drag(cabinet.inside.put(picture('手电筒1', art.torch, { scale: 1.2 })), areas.hand);
  // A bout turns by 8, -16 and 8 degrees, which adds up to 0, so the thing doesn't drift however
  // often it repeats. The pauses differ to keep the three out of step.
  wiggle(bug, 2.2);
  wiggle(fly, 0.5);
  wiggle(clock, 1.4);
  stink(sock, { lasting: true, scale: 0.45 });

  // The entries are created in the order written. Friday therefore comes after Saturday at the
  // same spot and covers it until it is taken away.
  return {
    ...{ root, bed, princess, fan, earlyBird, cabinet, areas, free, drag },
    ...{ airConditioner, clock, pillow, bag, openBag },

    frost: forLater(airConditioner.addChild(picture('冰柱', art.frost))),
    spray: forLater(spray),
    // They show which way the quilts come off.
    hangingCorner: onBed('垂下的被角', 'hangingCorner', 470, 574),
    turnedUpCorner: onBed('掀起的被角', 'turnedUpCorner', 500, 906),
    gleam: onBed('门缝的光', 'gleam', 272, 1110).set({ order: cabinet.order + 1 }),
    bugOnIdol: forLater(onWall('男神脸上的虫', 'bug', 374, 660).set({ scale: 0.7 })),
    pouring: onBed('水盆spine', 'basin', 0, 0).set(HIDDEN),
    puddle: forLater(onWall('水渍', 'puddle', 480, 1036)),
    tissues: forLater(onBed('纸团', 'tissues', 540, 540)),
    footprint: forLater(onWall('脚印', 'footprint', 580, 740)),
    phone: forLater(onBed('床上手机', 'phone', 470, 926).with(Press, { ...whileFree, ...ONCE })),
    player: forLater(root.addChild(player)),
    today: onWall('周六', 'saturday', 530, 330),
    yesterday: onWall('周五', 'friday', 530, 330),
  };
}

export type Dormitory = ReturnType<typeof dormitory>;
