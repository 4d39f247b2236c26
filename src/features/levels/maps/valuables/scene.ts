/*
 * Builds the den as a set of nodes and returns those that a level script has to move, show or
 * hide. Furniture is stood first, because finds are then put on it as their parent, and the finds
 * take their names from RECORD. Things that come to light later are created at once but HIDDEN, in
 * their final places. Tap areas and drop areas are laid over the matching furniture and people, so
 * they must move along with them.
 */
import { fitted } from '../../../../kit/clues/tray';
import type { Look } from '../../../../people/look';
import { person } from '../../../../people/person';
import { shorts, slickHair, vest } from '../../../../people/wardrobe/basics';
import { slippers } from '../../../../people/wardrobe/modern';
import { cupboard } from '../../../../props/furniture/cabinets';
import { desk } from '../../../../props/furniture/tables';
import { swaying } from '../../../../props/idling';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { furnishing, mapSet } from '../shared';
import { ELDER, LADY } from '../shared/godfather-cast';
import art from './pictures';
import { ANTIQUES, RECORD } from './record';
import room from './room.pictures';

/** His only suit hangs on the wall. */
const QIANG: Look = {
  mood: 'worried',
  wears: [slickHair(), vest(), shorts('#5878b0'), slippers('#d86848')],
};

/**
 * Each name is a key of the pictures, and the order is the order from left to right.
 */
const GIFTS = ['药酒', '大鹅牌包', '翡翠', 'GudongBaobei', '台金球', '钱堆', '房产证'] as const;

/** The best of the finds, laid out on a red board. */
const betrothalGifts = () =>
  group('聘礼', HIDDEN, [
    ...GIFTS.map((name, i) =>
      fitted(`${name}礼`, art[name], 96).set({ x: (i - 3) * 96, y: 22, anchorY: 0 }),
    ),
    picture('礼台', art.礼台),
  ]);

/** Qiang's rented room, on the day that the old man comes to collect. */
export function den() {
  // The backdrop comes first and the rest is built upon the set.
  const set = mapSet('den', room.den);
  const { put, item } = furnishing(set, art, RECORD);

  item('Bingxiang', 204, 584);
  // The cabinet must exist before the finds that name it as parent. Their positions are still
  // those of the room: bag and wine at x = 446 and 340 lie to either side of the cabinet's 396.
  const cabinet = set.stand(cupboard('柜子', { colour: '#d8a060' }), 396, 722);
  const table = set.stand(desk('书桌', { colour: '#a86840', scale: 0.95 }), 708, 722);
  swaying(item('XiZhuang', 376, 316), 1.5, 1.2);
  item('EPaiBao', 446, 502, cabinet);
  item('Yaojiu', 340, 502, cabinet);
  const console9 = item('YouXiJi', 396, 644, cabinet, HIDDEN);
  const deskLamp = put('台灯', 650, 536, table);
  // Shares the desk lamp's exact place, so that it can appear where the lamp was.
  const goldBall = item('JingQiu', 650, 536, table, HIDDEN);
  const notebook = put('红色笔记本', 778, 616, table, HIDDEN);
  const deed = item('FangBen', 778, 606, table, HIDDEN);

  const lamp = swaying(put('吊灯', 560, 256), 2, 1);
  const cash = put('钱堆', 590, 830, undefined, HIDDEN);
  set.item('Money', art.钱堆, cash);
  const wall = put('裂缝', 764, 360);
  // One hidden picture in the crack, which starts as the first of the ANTIQUES; the loop below
  // gives the wall an item for each of the three.
  const antique = put('NiWawa', 764, 360, wall, HIDDEN);
  for (const name of ANTIQUES) set.item(name, art[name], wall);
  // The node name has to equal the bindNodeName of JueshiFeicui in RECORD, and the play-through
  // drops the saw on it by that name.
  const stone = set.put(picture('juzishitouSpine', art.原石), 580, 1030);
  set.item('JueshiFeicui', art.翡翠, stone);

  const elder = set.stand(person('dayeSpine', ELDER), 210, 1120);
  // The elder is stood first, since the other two are turned towards him.
  const qiang = set.stand(person('qiangSpine', QIANG), 410, 1120).face(elder);
  const lady = set.stand(person('meinvSpine', { ...LADY, mood: 'happy' }), 770, 1120).face(elder);
  // Left, top, width and height: 296 to 496 across centres on the cabinet at 396. The three areas
  // for the people end at 790 + 330 = 1120, the line they stand on.
  set.tapArea('guiziArea', [296, 566, 200, 150]);
  set.tapArea('choutiArea', [706, 610, 144, 100]);
  set.tapArea('nvrenArea', [710, 790, 140, 330]);
  set.tapArea('dashuArea', [340, 790, 140, 330]);
  set.tapArea('dayeArea', [140, 790, 140, 330]);

  set.hangBanner(art.banner, 500, 470);
  return {
    set,
    cabinet,
    table,
    console9,
    deskLamp,
    goldBall,
    notebook,
    deed,
    lamp,
    cash,
    wall,
    antique,
    stone,
    elder,
    qiang,
    lady,
    hammer: put('锤子', 260, 1184),
    saw: put('锯子', 420, 1184),
    juice: put('橙汁', 580, 1180),
    model: put('房屋模型', 740, 1180),
    taidengArea: set.area('taidengArea', 500, 216, 110, 90),
    liefengArea: set.area('liefengArea', 724, 310, 100, 100),
    loot: set.put(betrothalGifts(), 500, 1212),
  };
}
