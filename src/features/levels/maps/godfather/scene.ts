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
  const set = mapSet('hall', art.hall);
  const { put, item } = furnishing(set, art, RECORD);

  const chuangLianGuan = put('chuangLianGuan', 270, 412);
  const chuangLianKai = put('chuangLianKai', 270, 412).set(HIDDEN);
  const muDi = item('MuDi', 270, 460).set(HIDDEN);
  set.tapArea('chuanLianTouchArea', chuangLianGuan);

  swaying(item('Zhong', 510, 280), 2, 1);
  const yiXiang = item('XiaoXiang', 510, 456);
  const nanMuHe = item('NanMuHe', 510, 622);
  const guHuiHe = item('LianMingGuHuiHe', 510, 622).set(HIDDEN);
  item('JingZi', 180, 690);

  const cabinet = set.stand(wardrobe('guiZi', { ...ROSEWOOD, empty: true, scale: 0.9 }), 744, 790);
  item('SongShuPenZai', 744, 338, cabinet);
  const shouYi = item('ShouYi', 710, 560, cabinet).set(HIDDEN);
  const maTong = item('ZhiNengMaTong', 776, 700, cabinet).set(HIDDEN);
  set.tapArea('guiZiTouchArea', [630, 410, 230, 360]);

  const elder = person('elderSpine', ELDER).starts(sitOn());
  set.stand(chair('太师椅', { ...ROSEWOOD, scale: 1.1 }), 320, 1010).seat.put(elder);
  const suitor = set.stand(person('suitorSpine', SUITOR), 570, 1130).face('left');
  const lady = set.stand(person('ladySpine', LADY), 730, 1116).face('left').loop(foldArms);
  const suitorArea = set.tapArea('suitorTouchArea', [500, 800, 140, 320]);
  const caiHongPi = item('CaiHongPi', 686, 1070, suitor).set(HIDDEN);

  const teaTable = set.stand(table('茶几', { ...ROSEWOOD, scale: 0.85 }), 260, 1232);
  item('DianNao', 210, 1070, teaTable);
  item('XiaoLingTong', 326, 1074, teaTable);
  const baDou = item('BaDou', 560, 1190);
  item('ZhiQian', 776, 1190);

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
  };
}
