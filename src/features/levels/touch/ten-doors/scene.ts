import { Mask, type Node } from '../../../../engine';
import { spotOn } from '../../../../kit/clues/spots';
import { foldArms } from '../../../../people/movements/basics';
import { hug } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { dog } from '../../../../props/animals/dog';
import { hearts } from '../../../../props/effects/signs';
import { nightstand } from '../../../../props/furniture/cabinets';
import { bobbing } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, OUTLINED, type Place, picture, text } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { byTheMiddle, dragOnto, pannable, pinTo, swipeable } from '../shared';
import { SUITOR, SWEETHEART } from './cast';
import { type Item, LOCKS } from './locks';
import art from './pictures';

const LOCK_PICTURES = [
  art.lock0,
  art.lock1,
  art.lock2,
  art.lock3,
  art.lock4,
  art.lock5,
  art.lock6,
  art.lock7,
  art.lock8,
  art.lock9,
];

/** A door with its sign and its lock; it hangs on its right edge. */
function door({ colour, sign }: (typeof LOCKS)[number], number: number): Node {
  const x = -art.door.width / 2;
  return group(`door${number}`, { active: number === 0 }, [
    picture('leaf', art.door, { x, tint: colour }),
    picture('lock', LOCK_PICTURES[number] ?? art.lock0, { x, y: 10 }),
    picture('sign', art.doorSign, { x, y: 196 }).addChildren(
      text('words', sign, {}, { size: 31, bold: true, color: 0x6c2c38 }),
    ),
  ]);
}

/** The landing before her ten doors. She watches from her window. */
export function landing() {
  const set = sceneSet('layerNode', art.landing);
  const put = (name: string, shown: keyof typeof art, x: number, y: number, place?: Place) =>
    set.put(picture(name, art[shown], place), x, y);

  const girl = person('女生', SWEETHEART, { scale: 1.05, y: -262 }).loop(foldArms);
  const window = set.put(group('窗口', { width: 218, height: 222 }, [girl]).with(Mask), 337, 343);
  put('窗台', 'sill', 337, 464);
  const doors = LOCKS.map((lock, number) => set.put(door(lock, number), 782, 627));
  for (const [number, node] of doors.entries()) node.order -= number;
  const man = set.put(person('男生', SUITOR, { scale: 1.2 }), 452, 930);
  const key = put('钥匙', 'key', 750, 950).set({ order: window.order });
  put('门垫', 'mat', 660, 920);
  const chest = set.put(nightstand('柜子', { colour: '#f8c8a0', scale: 1.4 }), 350, 1300);
  const onChest = (name: string, shown: keyof typeof art, x: number, y: number) =>
    set.put(picture(name, art[shown]), x, y, chest);
  const puppy = byTheMiddle('小狗', dog('狗', {}, { scale: 0.95 }).face('left').loop('sit'));

  const things = {
    钥匙: key,
    手机: onChest('手机', 'phone', 290, 1090),
    小狗: set.put(puppy, 560, 1170),
    蜜蜂: bobbing(put('蜜蜂', 'bee', 740, 1084), 10, 0.3),
    高跷: put('高跷', 'stilts', 250, 790, { angle: -5 }),
    拳套: put('拳套', 'gloves', 268, 574),
    手机3: forLater(put('手机3', 'selfie', 432, 400)),
    收音机: forLater(onChest('收音机', 'radio', 396, 1098)),
    身份证: chest.drawer.inside.put(picture('身份证', art.idCard)),
  } satisfies Partial<Record<Item, Node>>;
  const cameraPhone = forLater(onChest('手机2', 'phone', 290, 1090));
  const microphone = onChest('话筒', 'microphone', 396, 1120).set({ angle: -30 });

  // A thing fits only while its own door is the front one.
  const targets = LOCKS.map(() => set.area('门前', 470, 460, 320, 430).set(HIDDEN));
  for (const [number, { item }] of LOCKS.entries()) {
    if (item !== '上划男生的脚') dragOnto(things[item], targets.slice(number, number + 1));
  }
  for (const thing of [cameraPhone, microphone]) dragOnto(thing, window);
  swipeable(set.area('抽屉', 252, 1168, 196, 90), 'DOWN');
  const foot = swipeable(spotOn(man, 'farFoot', '上划男生的脚', { y: 10, ...HIDDEN }), 'UP');

  const closing = herRoom();
  const root = group('root', {}, [pannable(set), closing]);
  return { root, set, girl, man, doors, targets, chest, things, cameraPhone, foot, closing };
}

/** He is in at last, and still bears the marks of it. */
function herRoom(): Node {
  const set = sceneSet('心房', art.bedroom).set(HIDDEN);
  const man = set
    .put(person('男生', { ...SUITOR, mood: 'love' }, { scale: 1.7 }), 392, 1130)
    .loop(hug);
  pinTo(man, 'head', picture('香肠嘴', art.swollenLips, { x: 18, y: -38, scale: 0.7 }));
  set
    .put(person('女生', { ...SWEETHEART, mood: 'shy' }, { scale: 1.7 }), 616, 1128)
    .face('left')
    .loop(hug);
  set.put(dog('狗', {}, { scale: 0.9 }).loop('sit'), 300, 1280);
  // They fade before they reach the words.
  hearts(set, { ...set.at(500, 560), lasting: true, scale: 1.1 });
  set.addChild(
    text('心里话', '“傻瓜，窗户一直开着呀。”', set.at(500, 322), {
      ...OUTLINED,
      size: 42,
      outlineColor: 0xc83c64,
    }),
  );
  return set;
}

export type Landing = ReturnType<typeof landing>;
