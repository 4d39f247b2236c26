import { Taken, User } from '../../../core/save';
import { GameType, PrefabManage } from '../../../core/screens';
import type { Node, Picture } from '../../../engine';
import { ANCIENT, GARDEN_GENERAL, GENERALS } from '../../../people/cast';
import { LIN_SOLDIER, QIN_SOLDIER } from '../../../people/houses';
import { type Look, wearing } from '../../../people/look';
import { cheer } from '../../../people/movements/feelings';
import { fight, strike } from '../../../people/movements/quarrels';
import { person } from '../../../people/person';
import { sword } from '../../../people/wardrobe/things';
import { steam } from '../../../props/effects/clouds';
import { fire } from '../../../props/effects/fire';
import type { SceneSet } from '../../../props/set';
import { TaskManager } from '../../../rules';
import { BATTLES, isTaken } from '../../../rules/story/progress';
import { group, picture } from '../../../ui/build';
import { drawnBy, putBuildings, shownWhile } from '../shared/map';
import { isArmyAwake } from './conquest';
import art from './war.pictures';

const FIGHTER_SCALE = 0.22;
/** The two who lead the fight stand in front, and are larger than their soldiers. */
const CHAMPION = { scale: 0.3 };

interface Front {
  /** It stands here until that is taken. */
  until: Taken;
  /** In the backdrop's drawing. */
  at: readonly [x: number, y: number];
  /** Both leaders are awake and alive in every task of that time. */
  attacker: Look;
  defender: Look;
  engine: Picture;
}

/** The queen's palace falls without a battle, so the front has no place before it. */
// biome-ignore format: one row for each
const FRONTS: Front[] = [
  { until: Taken.Wall, at: [500, 1030], attacker: GENERALS.冼英, defender: LIN_SOLDIER, engine: art.ladder },
  { until: Taken.SingersPalace, at: [510, 730], attacker: GENERALS.红玉, defender: LIN_SOLDIER, engine: art.drum },
  { until: Taken.Garden, at: [496, 716], attacker: GENERALS.妇好, defender: GARDEN_GENERAL, engine: art.catapult },
  { until: Taken.PrincesPalace, at: [508, 684], attacker: GENERALS.木兰, defender: ANCIENT.BROTHER, engine: art.tower },
  { until: Taken.RoyalPalace, at: [502, 630], attacker: ANCIENT.HERO, defender: ANCIENT.FATHER, engine: art.ram },
];

const currentFront = () => FRONTS.find(({ until }) => !isTaken(until));
const currentBattle = () => [...BATTLES.keys()].findIndex(TaskManager.isCurrentTask);

function clickXiaoYanZhanChang(): void {
  const battle = currentBattle();
  if (battle < 0) PrefabManage.showTextTips('等待剧情解锁');
  else if (User.getIsBattlePaid()) {
    PrefabManage.open(GameType.XiaoYanZhanChang, {}, (field) => field.initView(battle));
  } else {
    PrefabManage.open(GameType.XiaoYanZhanChangTipBox, {}, (briefing) => briefing.initView(battle));
  }
}

const fighter = (look: Look, x: number, y: number) =>
  person('fighter', look, { x, y, scale: FIGHTER_SCALE }).face(x < 0 ? 'right' : 'left');

function battle({ attacker, defender, engine }: Front): Node {
  return group('battle', {}, [
    picture('engine', engine, { x: -58, y: 44, anchorY: 0 }),
    picture('stakes', art.stakes, { x: 60, y: 50, anchorY: 0 }),
    fighter(QIN_SOLDIER, -76, 18).loop(cheer),
    fighter(LIN_SOLDIER, 78, 18).loop(fight),
    fighter(wearing(defender, sword()), 34, 4)
      .takeOff('farHand')
      .set(CHAMPION)
      .mood('angry')
      .loop(fight),
    fighter(wearing(attacker, sword()), -32, 4).set(CHAMPION).mood('determined').loop(strike),
  ]);
}

function armies(node: Node): void {
  const blaze = group('blaze', {});
  steam(blaze, { lasting: true, x: 2, y: 74, scale: 0.7, colour: '#6c6068' });
  fire(blaze, { lasting: true, x: 2, y: 34, scale: 0.4 });
  const war = group('war', {}, [blaze]);
  for (const front of FRONTS) {
    war.addChild(shownWhile(battle(front), () => front === currentFront()));
  }
  const truce = group('truce', {}, [
    picture('stakes', art.stakes, { x: 52, y: 30, anchorY: 0 }),
    picture('frozenArmy', art.frozenArmy, { x: -40, y: 10, anchorY: 0 }),
    fighter(LIN_SOLDIER, 56, 12).mood('sleeping'),
  ]);
  node.addChildren(
    shownWhile(war, isArmyAwake),
    shownWhile(truce, () => !isArmyAwake()),
  );
}

/** Puts the battlefield on the map. It moves with the front, and is gone when the war is won. */
export function putBattlefield(set: SceneSet, whenTapped: () => void): Node {
  const name = 'rk_xiaoYanZhanChang';
  const at = [0, 0] as const;
  const enter = clickXiaoYanZhanChang;
  putBuildings(set, [
    { name, sign: '硝烟战场', at, picture: art.field, enter, whenTapped, life: armies },
  ]);
  const node = set.stand(set.child(name), ...at);
  return drawnBy(node, () => {
    const front = currentFront();
    node.set({ active: front !== undefined, ...(front && set.at(...front.at)) });
  });
}
