/*
 * Builds the hall: hangs pictures on the wall, stands furniture and people on the floor, and
 * returns the nodes that the level needs later. What has to be discovered is placed from the start
 * but HIDDEN, and the level shows it in answer to a tap or a drop. Items such as the mirror stay
 * out of the return value, since the script never handles their nodes.
 */
import { foldArms, sitOn } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { chair } from '../../../../props/furniture/seats';
import { table } from '../../../../props/furniture/tables';
import { wardrobe } from '../../../../props/furniture/wardrobe';
import { swaying } from '../../../../props/idling';
import { HIDDEN } from '../../../../ui/build';
import { furnishing, mapSet } from '../shared';
import { ELDER, LADY, SUITOR } from '../shared/godfather-cast';
import art from './pictures';
import { RECORD } from './record';

const ROSEWOOD = { colour: '#a85838' } as const;

/** The old man's hall, full of things that nobody should give to an old man. */
export function hall() {
  // Floor height and scale, far and near: 1 at 790 and 1.28 at 1230. Everything stood on the floor
  // lies between the two.
  const set = mapSet('hall', art.hall, { far: [790, 1], near: [1230, 1.28] });
  const { put, item } = furnishing(set, art, RECORD);

  const chuangLianGuan = put('chuangLianGuan', 256, 336);
  // Same spot as the closed pair, so that swapping their visibility looks like drawing them aside.
  const chuangLianKai = put('chuangLianKai', 256, 336).set(HIDDEN);
  const muDi = item('MuDi', 256, 392).set(HIDDEN);
  set.tapArea('chuanLianTouchArea', chuangLianGuan);

  const yiXiang = item('XiaoXiang', 492, 278);
  const nanMuHe = item('NanMuHe', 492, 500);
  const guHuiHe = item('LianMingGuHuiHe', 492, 494).set(HIDDEN);
  swaying(item('Zhong', 656, 268), 2, 1);
  item('JingZi', 180, 690);

  const cabinet = set.stand(wardrobe('guiZi', { ...ROSEWOOD, empty: true, scale: 0.9 }), 752, 800);
  item('SongShuPenZai', 790, 346, cabinet);
  const shouYi = item('ShouYi', 718, 570, cabinet).set(HIDDEN);
  const maTong = item('ZhiNengMaTong', 784, 692, cabinet).set(HIDDEN);
  // Covers 640 to 870 by 420 to 780, thus both hidden items at 570 and 692, while the pine at 346
  // stays above it and can be tapped on its own.
  set.tapArea('guiZiTouchArea', [640, 420, 230, 360]);

  const elder = person('elderSpine', ELDER).starts(sitOn());
  set.stand(chair('太师椅', { ...ROSEWOOD, scale: 1.1 }), 372, 960).seat.put(elder);
  const suitor = set.stand(person('suitorSpine', SUITOR), 566, 1222).face('left');
  const lady = set.stand(person('ladySpine', LADY), 760, 1190).face('left').loop(foldArms);
  const suitorArea = set.tapArea('suitorTouchArea', [480, 810, 170, 400]);
  const caiHongPi = item('CaiHongPi', 706, 1120, lady).set(HIDDEN);

  const teaTable = set.stand(table('茶几', { ...ROSEWOOD, scale: 0.72 }), 250, 1226);
  item('DianNao', 204, 1046, teaTable);
  item('XiaoLingTong', 322, 1052, teaTable);
  const baDou = item('BaDou', 426, 1192);
  item('ZhiQian', 194, 880);

  const gifts = put('gifts', 276, 1080, teaTable, HIDDEN);
  set.hangBanner(art.banner, 500, 420);
  return {
    set,
    chuangLianGuan,
    chuangLianKai,
    muDi,
    yiXiang,
    nanMuHe,
    guHuiHe,
    cabinet,
    shouYi,
    maTong,
    elder,
    suitor,
    lady,
    suitorArea,
    caiHongPi,
    baDou,
    teaTable,
    gifts,
  };
}
