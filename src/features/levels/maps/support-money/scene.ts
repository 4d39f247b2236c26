import type { Look } from '../../../../people/look';
import { foldArms } from '../../../../people/movements/basics';
import { fidget } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import {
  bun,
  GREY_HAIR,
  pearls,
  pumps,
  shirt,
  shoes,
  shortHair,
  trousers,
} from '../../../../people/wardrobe/basics';
import { wavyHair } from '../../../../people/wardrobe/hair';
import { eveningDress, jumper, slippers } from '../../../../people/wardrobe/modern';
import { sofa } from '../../../../props/furniture/seats';
import { desk } from '../../../../props/furniture/tables';
import { HIDDEN, picture } from '../../../../ui/build';
import { furnishing, mapSet } from '../shared';
import art from './pictures';
import { RECORD } from './record';

const MOTHER: Look = {
  woman: true,
  age: 'old',
  mood: 'cross',
  wears: [bun(GREY_HAIR), shirt('#7888a8'), trousers('#4c4858'), shoes()],
};
const SON: Look = {
  mood: 'worried',
  wears: [shortHair(), jumper('#78b088'), trousers('#54607c'), slippers('#58a8d8')],
};
const WIFE: Look = {
  woman: true,
  mood: 'disgusted',
  wears: [wavyHair('#a84830'), eveningDress('#9c58b8'), pearls(), pumps('#9c58b8')],
};

/** The son's flat, in which there is money for everything but his mother. */
export function sonsFlat() {
  const set = mapSet('sonsFlat', art.room);
  const { put, item } = furnishing(set, art, RECORD);

  item('DaBingXiang', 200, 600);
  item('RanQiZao', 356, 568);
  item('BaoZi', 486, 578);
  item('HongJiu', 620, 374);
  item('BaoBao', 720, 372);
  item('CheYaoShi', 826, 378);

  const board = set.stand(desk('书桌', { scale: 0.85 }), 700, 760);
  const dianNao = item('DianNao', 670, 576, board);
  const dianNaoKaiJi = item('YouXiZhangHao', 670, 576, board, HIDDEN);
  item('ShouJi', 790, 604, board);
  set.tapArea('dnKaiGuanTouchArea', put('powerButton', 856, 700, board));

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
  const guaizhangSpine = put('guaizhangSpine', 484, 1156, laorenSpine);
  set.tapArea('laoRenTouchArea', [320, 940, 110, 290]);

  const banner = set.addChild(picture('横幅', art.banner, { ...set.at(500, 420), ...HIDDEN }));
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
    banner,
  };
}
