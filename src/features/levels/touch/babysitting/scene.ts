/*
 * Builds everything the level plays with and returns it as one object of named nodes. People,
 * props and drop areas are put on a panning set using the coordinates of the yard drawing, where y
 * grows downwards. The tub, toolbox and hammer hang beside it under the root in node coordinates,
 * where y grows upwards. Nodes needed later are created now but hidden, and the level reveals
 * them, so the drawing, the spots and the pictures have to agree on position.
 */
import type { Node } from '../../../../engine';
import { browse } from '../../../../people/movements/chores';
import { clap, fidget } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { dog } from '../../../../props/animals/dog';
import { stink } from '../../../../props/effects/clouds';
import { door } from '../../../../props/furniture/door';
import { bobbing, swaying } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { Panning } from '../../../../ui/panning';
import { forLater } from '../../../../ui/pop-in';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { dragOnto, pannable, swipeable } from '../shared';
import { BABY_NAMES, cryingBaby } from './babies';
import { DAD, GRANNY, MUM, STRANGER, TEACHER } from './cast';
import art from './pictures';
import backdrop from './yard.pictures';

/**
 * Also applied to dad when he leaves the privy, where he is drawn smaller at 1.1.
 */
export const GROWN_UP = { scale: 1.25 };
/** With the potties around him. */
const ON_DAD = [20, 600, 376, 480] as const;
const ON_GRANNY = [790, 640, 200, 440] as const;
/**
 * Matches the window opening in the yard drawing, and serves the stranger, the teacher and the
 * swipe that opens the pane.
 */
const AT_WINDOW = [1062, 384, 276, 260] as const;
/** Where a baby can be left: x, y, width and height in the drawing. */
const SPOTS = {
  妈妈: [430, 620, 186, 460],
  男1: ON_DAD,
  男2: ON_DAD,
  男3: ON_DAD,
  男4: ON_DAD,
  男0: ON_DAD,
  狗: [620, 910, 160, 180],
  老鼠: [790, 390, 190, 180],
  奶奶1: ON_GRANNY,
  奶奶2: ON_GRANNY,
  奶奶0: ON_GRANNY,
  蜘蛛网: [406, 260, 210, 240],
  玩具车: [1060, 790, 280, 280],
  坏人: AT_WINDOW,
  老师: AT_WINDOW,
  水管: [625, 420, 150, 290],
} as const;
/**
 * The level casts the name of the node under a baby to this type, so area names and these keys
 * must stay the same.
 */
export type Spot = keyof typeof SPOTS;
/**
 * The rest start inactive. Spots that share a rectangle, such as dad's five, lie exactly on top of
 * each other, so they need to be opened in turn.
 */
const OPEN_AT_START: readonly string[] = ['妈妈', '狗', '老鼠', '奶奶1', '蜘蛛网', '玩具车'];

/** Two rows of babies, the last in front. */
function fullTub() {
  // Seven at the back spread from x -162 to 162, six in front from -155 to 155. The angle -x / 14
  // leans them outwards, about 11.6 degrees at the ends.
  const babies = BABY_NAMES.map((name, i) => {
    const x = i < 7 ? (i - 3) * 54 : (i - 9.5) * 62;
    return cryingBaby(name, { x, y: i < 7 ? 66 : 16, angle: -x / 14, scale: 0.8 });
  });
  // The pace cycles through 0.2, 0.25 and 0.3 so that neighbours don't bob in step.
  for (const [i, baby] of babies.entries()) bobbing(baby, 6, 0.2 + (i % 3) * 0.05);
  // The babies sit between the two halves of the tub, so its front hides their lower parts.
  const tub = group('prop', { x: -50, y: -560 }, [
    picture('back', art.tubBack),
    ...babies,
    picture('front', art.tubFront).with(AboveBubbles),
  ]);
  return { tub: swaying(tub, 1, 0.5), babies };
}

/** A yard, wider than the screen. Tub and hammer stay in front while it pans. */
export function yard() {
  const set = sceneSet('layer0', backdrop.yard).with(Panning);
  const privy = set.put(door('卫生间', { colour: '#78b0a0', scale: 0.86 }), 206, 780);
  set.put(picture('厕所牌', art.厕所牌), 206, 412, privy);
  const smell = stink(set, { ...set.at(310, 560), lasting: true, silent: true });
  const dad = privy.inside.put(person('男', DAD, { scale: 1.1 }).loop(browse));
  const mum = set.stand(person('孩子妈', MUM, GROWN_UP), 536, 1076).loop(fidget);
  const granny = set.stand(person('老奶奶', GRANNY, GROWN_UP).face('left').loop(clap), 862, 1076);
  const hound = set.stand(dog('狗1'), 700, 1090);
  const mouse = set.put(bobbing(picture('耗子', art.老鼠), 3, 0.25), 878, 492);
  const horse = set.put(
    swaying(picture('木马', art.木马, { anchorY: 0, scale: 1.25 }), 3, 0.9),
    1200,
    1056,
  );
  const thread = set.put(forLater(picture('蛛丝', art.蛛丝, { anchorY: 1 })), 516, 366);

  // Crack and hole share one point, so the hole appears just where the crack was. The jet is
  // anchored at its foot and rises from there.
  const crack = set.put(picture('裂缝', art.裂纹), 700, 640).with(AboveBubbles);
  const hole = set.put(forLater(picture('缺口', art.缺口)), 700, 640);
  const jet = set
    .put(forLater(picture('水柱', art.水柱, { anchorY: 0 })), 700, 644)
    .with(AboveBubbles);

  const stranger = set.put(person('大叔', STRANGER, { scale: 0.92, ...HIDDEN }), 1190, 728);
  const teacher = set.put(person('幼师', TEACHER, { scale: 0.92, ...HIDDEN }), 1200, 728);
  // Anchored at its right edge, so squeezing scaleX slides the pane open towards the right.
  const pane = set.put(picture('窗户', art.窗户, { anchorX: 1 }), 1328, 504, teacher);
  set.put(picture('窗台', art.窗台), 1200, 670, pane);
  stranger.face('left');
  teacher.face('left');

  const spots = Object.fromEntries(
    Object.entries(SPOTS).map(([name, [x, y, width, height]]) => [
      name,
      set.area(name, x, y, width, height).set({ active: OPEN_AT_START.includes(name) }),
    ]),
  ) as Record<Spot, Node>;
  // The names of these areas, like that of the hammer, are the names of the level's reactions.
  swipeable(set.area('左滑门', 120, 440, 172, 340), 'LEFT');
  swipeable(set.area('右滑窗户', ...AT_WINDOW), 'RIGHT');

  const bubbles = set.addChild(group('bubbles', { order: 1 }));
  const { tub, babies } = fullTub();
  const hammer = picture('锤子', art.锤子, { x: 236, y: -550 });
  const toolbox = picture('工具箱', art.工具箱, { x: 236, y: -590 });
  const carried = group('chadianNodeList', {});
  const panning = pannable(set, set.width);
  // Later children are drawn over earlier ones: the hammer lies on its toolbox, and a carried baby
  // passes in front of everything.
  const root = group('全家带娃', {}, [panning, tub, toolbox, hammer, carried]);
  dragOnto(hammer, [spots.坏人, crack]);
  return {
    ...{ root, set, bubbles, spots, babies, carried, hammer, privy, smell, pane, hole, jet },
    ...{ dad, mum, granny, hound, mouse, horse, thread, stranger, teacher },
  };
}

export type Yard = ReturnType<typeof yard>;
