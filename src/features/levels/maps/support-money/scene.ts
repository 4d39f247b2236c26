import { foldArms } from '../../../../people/movements/basics';
import { fidget } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { sofa } from '../../../../props/furniture/seats';
import { desk } from '../../../../props/furniture/tables';
import { HIDDEN } from '../../../../ui/build';
import { furnishing, mapSet } from '../shared';
import { MOTHER, SON, WIFE } from './cast';
import art from './pictures';
import { RECORD } from './record';

/** The son's flat, in which there is money for everything but his mother. */
export function sonsFlat() {
  const set = mapSet('sonsFlat', art.room);
  const { put, item } = furnishing(set, art, RECORD);

  item('DaBingXiang', 200, 600);
  item('RanQiZao', 356, 568);
  item('BaoZi', 486, 578);
  item('HongJiu', 616, 370);
  item('BaoBao', 720, 372);
  item('CheYaoShi', 820, 376);

  const board = set.stand(desk('书桌', { scale: 0.85 }), 670, 760);
  const dianNao = item('DianNao', 640, 576, board);
  const dianNaoKaiJi = item('YouXiZhangHao', 640, 576, board, HIDDEN);
  item('ShouJi', 752, 604, board);
  set.tapArea('dnKaiGuanTouchArea', put('powerButton', 832, 672, put('tower', 832, 696, board)));

  const couch = set.stand(sofa('沙发', { scale: 0.8 }), 290, 950);
  const card = item('YinHangKa', 190, 866, couch);
  const zhenTou2 = put('zhenTou2', 190, 850, card);
  set.tapArea('zhenTou2TouchArea', zhenTou2);

  const nanshengSpine = set
    .stand(person('nanshengSpine', SON), 590, 1090)
    .face('left')
    .loop(fidget);
  const nvshengSpine = set
    .stand(person('nvshengSpine', WIFE), 760, 1090)
    .face('left')
    .loop(foldArms);
  const nvRenTouchArea = set.area('nvRenTouchArea', 680, 760, 160, 320);
  const nanRenTouchArea = set.area('nanRenTouchArea', 510, 760, 160, 320);

  const lieFeng = put('lieFeng', 780, 1220, undefined, HIDDEN);
  const penZai = item('HuaPing', 780, 1176, nvshengSpine);
  const siFangQian = item('SiFangQian', 780, 1170, penZai, HIDDEN);

  const diBanXia = put('diBanXia', 210, 1170, undefined, HIDDEN);
  const yuZhuo = item('YuZhuoZi', 210, 1168, diBanXia, HIDDEN);
  const laorenSpine = set.stand(person('laorenSpine', MOTHER), 390, 1236);
  const guaizhangSpine = put('guaizhangSpine', 446, 1156, laorenSpine);
  set.tapArea('laoRenTouchArea', [320, 940, 100, 290]);

  const haul = put('haul', 240, 1050, yuZhuo, HIDDEN);
  set.hangBanner(art.banner, 500, 420);
  return {
    set,
    dianNao,
    dianNaoKaiJi,
    zhenTou2,
    nanshengSpine,
    nvshengSpine,
    nvRenTouchArea,
    nanRenTouchArea,
    lieFeng,
    penZai,
    siFangQian,
    diBanXia,
    yuZhuo,
    laorenSpine,
    guaizhangSpine,
    haul,
  };
}
