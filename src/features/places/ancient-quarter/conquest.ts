import { Taken, User } from '../../../core/save';
import { type Node, tween } from '../../../engine';
import type { SceneSet } from '../../../props/set';
import { MainTaskIdEnum, TaskManager } from '../../../rules';
import { isTaken } from '../../../rules/story/progress';
import { group, picture } from '../../../ui/build';
import { shownWhile } from '../shared/map';
import outskirts from './outskirts.pictures';
import art from './war.pictures';

/** The king's army stands in the ice until it is woken, and then has to be fed. */
export const isArmyAwake = () =>
  isTaken(Taken.Wall) ||
  User.getIsFinishTask540() ||
  TaskManager.isCurrentTask(MainTaskIdEnum.EarnGrainMoney);

/** Where the poles stand, in the backdrop's drawing, and the place whose roof they stand on. */
const FLAGS: [name: string, from: Taken, x: number, y: number, on: string][] = [
  ['战场围墙', Taken.Wall, 562, 832, '城墙'],
  ['佳丽宫房子', Taken.SingersPalace, 748, 690, 'rk_jiaLiGong'],
  ['御花园', Taken.Garden, 292, 712, 'rk_yuHuaYuan'],
  ['王后宫房子', Taken.QueensPalace, 212, 508, 'rk_wangHouGong'],
  ['储君宫房子', Taken.PrincesPalace, 748, 470, 'rk_chuJunGong'],
];
/** The avenue is hung with lanterns behind the front: from which stage, and at which y. */
const LANTERN_STRINGS = [
  [Taken.Garden, 740],
  [Taken.PrincesPalace, 692],
  [Taken.RoyalPalace, 560],
] as const;
const WALL_FOOT = 900;

function flagPole(name: string, from: Taken): Node {
  const cloth = group('cloth', { x: 2, y: 42, scale: 0.9 }, [
    shownWhile(picture('林旗', art.linFlag, { anchorX: 0 }), () => !isTaken(from)),
    shownWhile(picture('秦旗', art.qinFlag, { anchorX: 0 }), () => isTaken(from)),
  ]);
  // Each flag gets its own speed, so that they don't move in step.
  const seconds = 0.5 + from * 0.06;
  tween(cloth)
    .to(seconds, { scaleX: 0.78, angle: -5 }, 'sineInOut')
    .to(seconds, { scaleX: 0.9, angle: 2 }, 'sineInOut')
    .repeat()
    .start();
  return group(name, {}, [cloth, picture('pole', art.pole, { anchorY: 0 })]);
}

/** The city wall, and all that tells who holds what: flags, the camp, lanterns. */
export function putConquest(set: SceneSet): void {
  const onGround = { anchorY: 0 };
  set.put(
    group('城墙', {}, [
      picture('rampart', outskirts.rampart, onGround),
      shownWhile(picture('shutGate', outskirts.shutGate, onGround), () => !isTaken(Taken.Wall)),
      shownWhile(picture('openGate', outskirts.openGate, onGround), () => isTaken(Taken.Wall)),
    ]),
    500,
    WALL_FOOT,
  );
  const camp = shownWhile(picture('军营', art.camp, onGround), isArmyAwake);
  set.put(camp, 700, 1016);
  for (const [place, y] of LANTERN_STRINGS) {
    const lanterns = picture('灯笼', art.lanterns, { scaleX: 0.62 + (y - 440) / 900 });
    set.put(
      shownWhile(lanterns, () => isTaken(place)),
      500,
      y,
    );
  }
  for (const [name, from, x, y, on] of FLAGS) set.put(flagPole(name, from), x, y, set.child(on));
}
