/*
 * Builds the haunted room as a set of nodes and hands back those that a level script has to move,
 * show or hide. Furniture comes first, because the things inside, behind or in front of it are
 * placed relative to its nodes. Ghosts, the things they have taken and the people follow, with
 * their idle movements already running. What appears later, such as the open chest, the key and
 * the singer, is built here too but starts `HIDDEN`.
 */
import { Mask, type Node, type Picture, tween } from '../../../../engine';
import { wave } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { notes } from '../../../../props/effects/signs';
import { hinged } from '../../../../props/furniture/opening';
import { stool } from '../../../../props/furniture/seats';
import { desk } from '../../../../props/furniture/tables';
import { wardrobe } from '../../../../props/furniture/wardrobe';
import { bobbing } from '../../../../props/idling';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { mapSet } from '../shared';
import { hover, imp, KEEPER, SCHOLAR, SINGER, tremble } from './cast';
import ghosts from './ghosts.pictures';
import items from './items.pictures';
import type { Name } from './record';
import art from './room.pictures';

const LACQUER = '#a85a78';
const WISPS = [
  [410, 800],
  [610, 850],
  [90, 800],
  [930, 930],
  [880, 1130],
] as const;

/** An opera singer's room by moonlight. Little ghosts play with what she has left there. */
export function hauntedRoom() {
  const set = mapSet('room', art.room);
  const put = (name: Name, x: number, y: number, inFrontOf?: Node) =>
    set.putItem(name, items[name], x, y, inFrontOf);
  const haunt = (name: string, x: number, y: number, face?: Picture) =>
    set.put(imp(name, face), x, y);

  // What is shut away
  const spine_yigui = set.stand(
    wardrobe('spine_yigui', { colour: LACQUER, empty: true, scale: 0.85 }),
    250,
    730,
  );
  // The gown is a child of the wardrobe, so it is not placed with `put`. The item gets a rectangle
  // of its own, centred on the wardrobe: 170 + 160 / 2 = 250. `things.ChangPao` is the drawn gown.
  const gown = spine_yigui.inside.put(picture('戏服', items.ChangPao)).set({ y: 190 });
  const sleeve = set.put(picture('水袖', art.sleeve), 282, 660, spine_yigui);
  set.item('ChangPao', items.ChangPao, [170, 430, 160, 220]);
  set.tapArea('touchArea_yiGui', [150, 390, 200, 320]);

  const spine_chouti = set.stand(desk('spine_chouti', { colour: LACQUER, scale: 0.85 }), 270, 990);
  // The letter is handled like the gown: drawn inside the drawer, with its item as a separate
  // rectangle on the set.
  const letter = spine_chouti.drawer.inside.put(picture('书信', items.ShuXin));
  set.item('ShuXin', items.ShuXin, [288, 885, 90, 84]);
  set.tapArea('touchArea_chouTi', [270, 890, 126, 84]);

  const score = put('QuPu', 712, 692).set({ angle: 10 });
  // The pillow goes in front of the score and covers it, so the score has to be created first.
  const zhentou = set.put(picture('zhentou', items.zhentou), 722, 676, score);
  set.tapArea('touchArea_zhenTou', zhentou);

  // The shut and the open chest stand on the same point. Their pictures differ in height, 170 and
  // 260, and `anchorY: 0` lines up the lower edges, so the box stays put when one replaces the
  // other.
  const xiangzi_he = set.stand(picture('xiangzi_he', art.xiangzi_he, { anchorY: 0 }), 510, 1326);
  const xiangzi_kai = set.stand(
    picture('xiangzi_kai', art.xiangzi_kai, { anchorY: 0, ...HIDDEN }),
    510,
    1326,
  );
  const dowry = put('JiaZhuang', 510, 1176, xiangzi_kai).set(HIDDEN);
  const yaoshi = set.put(picture('yaoshi', items.yaoshi, HIDDEN), 510, 1050, dowry);

  // What is borrowed
  const imps = {
    ChangXue: haunt('穿靴鬼', 760, 1170),
    FaZan: haunt('馋嘴鬼', 215, 298),
    PiPa: haunt('弹琴鬼', 735, 900),
    DiaoZhui: haunt('秋千鬼', 650, 256).set({ scale: 0.7 }),
    HuaZhuangHe: set.put(imp('臭美鬼', ghosts.painted), 205, 806, spine_chouti),
  };
  set.stand(stool('琴凳', { colour: LACQUER }), 812, 1036);
  const mouse = set.put(picture('耗子', items.skater), 644, 1062);
  const things = {
    ChangPao: gown,
    ChangXue: put('ChangXue', 772, 1268),
    FaZan: put('FaZan', 322, 296, imps.FaZan),
    ShuXin: letter,
    PiPa: put('PiPa', 812, 884, imps.PiPa),
    BoPian: set.putItem('BoPian', items.BoPian, 648, 1100, set.backdrop),
    DiaoZhui: put('DiaoZhui', 650, 366),
    QuPu: score,
    HuaZhuangHe: put('HuaZhuangHe', 322, 822, spine_chouti),
    JiaZhuang: dowry,
  };
  for (const [x, y] of WISPS) bobbing(set.put(picture('鬼火', art.wisp), x, y), 7, y / 1000);
  notes(imps.PiPa, { lasting: true, scale: 0.6 });
  bobbing(things.ChangXue, 7, 0.3);
  bobbing(mouse, 7, 0.2);
  // One full swing takes 1.2 seconds, from 6 degrees to -6 and back.
  tween(things.DiaoZhui)
    .to(0.6, { angle: 6 }, 'sineInOut')
    .to(0.6, { angle: -6 }, 'sineInOut')
    .repeat()
    .start();

  const keeper = set.stand(person('班主', KEEPER, { scale: 0.88 }), 205, 1326).loop(tremble);
  const spine_nvren = set.stand(person('spine_nvren', SINGER, HIDDEN), 500, 698).loop(hover);
  const doors = hinged('门', { face: art.leaf, trim: art.ring, colour: '#fff', hinge: 'both' }, {});
  // A door changes its own order when it opens.
  set.stand(group('门框', {}, [doors]), 500, 700);
  const scholar = person('书生', SCHOLAR, { x: -26, y: -220, scale: 0.85, ...HIDDEN })
    .face('left')
    .loop(wave);
  // The mask is as large as the pane in the backdrop and centred on it: 708 + 105 = 813 and 282 +
  // 110 = 392. It keeps the scholar, who is taller than the pane, from showing over the wall.
  set.put(group('窗外', { width: 210, height: 220 }, [scholar]).with(Mask), 813, 392);
  const lanterns = set.put(picture('红灯笼', art.lanterns, HIDDEN), 500, 250);

  return {
    set,
    spine_yigui,
    spine_chouti,
    sleeve,
    zhentou,
    xiangzi_he,
    xiangzi_kai,
    yaoshi,
    imps,
    things,
    mouse,
    keeper,
    spine_nvren,
    doors,
    scholar,
    lanterns,
  };
}
