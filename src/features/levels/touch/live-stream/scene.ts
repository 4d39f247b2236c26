import type { Node, Picture } from '../../../../engine';
import { person } from '../../../../people/person';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { pannable, pile, spendOn, swipeable, tappable } from '../shared';
import { STEPS } from './lines';
import { liveRoom } from './live-room';
import art from './pictures';
import rooms from './room.pictures';
import { NOBODY } from './streamer';

const ROCKETS = [500, 1250] as const;

export function rentedRoom() {
  const set = sceneSet('room', rooms.hovel);
  const behindAll = { opacity: 0, order: set.backdrop.order + 1 };
  const wall = set.put(picture('新墙', rooms.wall), 500, 410).set(behindAll);
  const floor = set.put(picture('新地板', rooms.floor), 500, 1077).set(behindAll);

  /** A thing, and hidden in its place what a rocket makes of it. */
  const upgradable = (poor: Picture, rich: Picture, x: number, y: number, inFrontOf?: Node) => {
    const pair = [picture('poor', poor), forLater(picture('rich', rich))] as const;
    set.put(group('thing', {}, [...pair]), x, y, inFrontOf);
    return pair;
  };
  const stand = upgradable(art.sticks, art.ringLight, 316, 840);
  const pairs: Record<string, readonly [poor: Node, rich: Node]> = {
    窗户: upgradable(art.paperedWindow, art.window, 346, 380),
    自行车: upgradable(art.bicycle, art.car, 330, 450),
    支架: stand,
    手机: upgradable(art.oldPhone, art.phone, 316, 700, stand[0].parent ?? undefined),
    柜子: upgradable(art.brokenCabinet, art.cabinet, 706, 676),
    酒杯: upgradable(art.chippedGlass, art.champagne, 706, 600, stand[0].parent ?? undefined),
    信号锅: upgradable(art.wok, art.dish, 700, 432),
    桌子: upgradable(art.brokenTable, art.feast, 700, 1040),
  };
  pairs.自行车?.[0].set(HIDDEN);
  pairs.酒杯?.[0].set(HIDDEN);
  const curtain = set.put(picture('窗帘布', art.curtain, { anchorX: 1, ...HIDDEN }), 474, 381);
  curtain.order += 100;
  const streamer = set.stand(person('主播', NOBODY, { scale: 1.45 }).face('left'), 506, 1110);
  const stubble = set.put(
    picture('汗毛', art.stubble, { scale: 0.7, ...HIDDEN }),
    542,
    856,
    streamer,
  );
  const blossom = set.put(forLater(picture('花', art.rose)), 542, 856, streamer);

  const live = liveRoom();
  // Where two overlap, the first takes the rocket: wall and floor take what is left.
  const targets = {
    粉丝数: live.followers,
    身体: set.area('身体', 436, 810, 140, 210),
    脚: set.area('脚', 426, 1020, 160, 110),
    手机: set.area('手机', 256, 620, 120, 155),
    支架: set.area('支架', 246, 775, 140, 310),
    窗户: set.area('窗户', 216, 240, 260, 280),
    自行车: set.area('自行车', 230, 370, 210, 145).set(HIDDEN),
    桌子: set.area('桌子', 600, 940, 200, 225),
    信号锅: set.area('信号锅', 620, 360, 165, 140),
    头: set.area('头', 410, 600, 195, 210),
    柜子: set.area('柜子', 616, 500, 180, 350),
    酒杯: set.area('酒杯', 636, 525, 140, 140).set(HIDDEN).with(AboveBubbles),
    腋下: set.area('腋下', 480, 795, 130, 130).set(HIDDEN),
    地板: set.area('地板', 0, 820, 1000, 350),
    墙: set.area('墙', 0, 0, 1000, 820),
  } satisfies Record<keyof typeof STEPS, Node>;
  tappable(set.area('双击手机', 256, 620, 120, 155));
  const curtainCord = swipeable(set.area('窗帘', 216, 240, 260, 280), 'RIGHT').set(HIDDEN);
  const leftHand = swipeable(set.area('左手', 500, 860, 130, 160), 'UP').set(HIDDEN);

  // Over the pop-up, whose count takes a rocket too.
  const rockets = pile('props', art.rocket, Object.keys(STEPS).length, 46).set(set.at(...ROCKETS));
  const moveParentNode = group('moveParentNode', {});
  const bar = picture('礼物栏', art.giftBar, set.at(...ROCKETS));
  const room = pannable(set);
  const root = group('layerNode', {}, [room, live.node, bar, rockets, moveParentNode]);
  spendOn(rockets.children, Object.values(targets), { moveNode: moveParentNode });
  return {
    root,
    room,
    set,
    wall,
    floor,
    pairs,
    targets,
    streamer,
    live,
    curtain,
    curtainCord,
    leftHand,
    stubble,
    blossom,
  };
}
