/*
 * Lays out the flat as one set and hands back the nodes that are to be moved, shown or aimed at
 * later. furnishing binds put and item to this set, its pictures and RECORD, so item goes by a
 * record's name and put by a picture's. Many pieces name an earlier piece as their fourth
 * argument, which fixes the order of building. Tap areas are laid over pieces that already stand.
 */
import { held } from '../../../../people/look';
import { sitOn, wave } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { fan } from '../../../../people/wardrobe/things';
import { sofa } from '../../../../props/furniture/seats';
import { desk } from '../../../../props/furniture/tables';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { furnishing, mapSet } from '../shared';
import { demand, fanHer, MOTHER, SON, WIFE } from './cast';
import art from './pictures';
import { RECORD } from './record';

/** He waits on his wife, the dog has a throne, and his mother stands there with her bill. */
export function sonsFlat() {
  const set = mapSet('sonsFlat', art.room);
  const { put, item } = furnishing(set, art, RECORD);

  item('DaBingXiang', 196, 530, undefined, { scale: 0.94 });
  item('RanQiZao', 336, 536);
  item('HongJiu', 330, 342);
  item('BaoBao', 436, 350);

  const board = set.stand(desk('书桌', { scale: 0.85 }), 774, 730);
  const dianNao = item('DianNao', 724, 548, board);
  // It has the same place as DianNao and starts hidden, so switching it on only means showing it
  // over the dark computer. Move both together.
  const dianNaoKaiJi = item('YouXiZhangHao', 724, 548, board, HIDDEN);
  const tower = put('tower', 826, 552, board);
  set.tapArea('dnKaiGuanTouchArea', put('powerButton', 826, 530, tower));

  const nanshengSpine = set
    .stand(person('nanshengSpine', SON, { scale: 1.1 }), 452, 830)
    .hold(fan('#fff3d8'))
    .loop(fanHer);
  const couch = set.stand(sofa('沙发', { colour: '#f4b840', scale: 1.15 }), 500, 900);
  const nvshengSpine = couch.right.put(person('nvshengSpine', WIFE).starts(sitOn()));
  const card = item('YinHangKa', 372, 806, couch);
  // The cushion has the card's x and differs by only six in y, so it covers the card until it is
  // tapped away.
  const zhenTou2 = put('zhenTou2', 372, 800, card);
  set.tapArea('zhenTou2TouchArea', zhenTou2);
  // The numbers are left, top, width and height. Hers spans x 540 to 710 and his below spans 380
  // to 530, so a blow can't land on both.
  const nvRenTouchArea = set.area('nvRenTouchArea', 540, 560, 170, 320);
  const nanRenTouchArea = set.area('nanRenTouchArea', 380, 460, 150, 300);

  const lowTable = put('lowTable', 540, 1060);
  item('BaoZi', 450, 1004, lowTable);
  item('ShouJi', 542, 1000, lowTable);
  item('CheYaoShi', 630, 1000, lowTable);

  const plinth = put('plinth', 800, 1180);
  const lieFeng = put('lieFeng', 800, 1120, plinth, HIDDEN);
  const penZai = item('HuaPing', 800, 1056, plinth, { scale: 1.2 });
  // This is placed on lieFeng, and both start hidden: the crack has to appear before there is
  // anything to take from it.
  const siFangQian = item('SiFangQian', 800, 1090, lieFeng, HIDDEN);

  const diBanXia = put('diBanXia', 450, 1190, undefined, HIDDEN);
  const yuZhuo = item('YuZhuoZi', 450, 1186, diBanXia, HIDDEN);
  const laorenSpine = set
    .stand(person('laorenSpine', MOTHER, { scale: 1.18 }), 222, 1236)
    .hold(held(art.bill))
    .loop(demand);
  const guaizhangSpine = put('guaizhangSpine', 160, 1152, laorenSpine, { scaleX: -1 });
  // It spans x 140 to 290 and y 840 to 1220, which takes in the stick's own place at 160, 1152.
  set.tapArea('laoRenTouchArea', [140, 840, 150, 380]);

  const driver = person('满载而归', MOTHER, { x: 140, y: -150 }).starts(sitOn()).mood('laughing');
  const tricycle = group('tricycle', HIDDEN, [driver.loop(wave), picture('haul', art.tricycle)]);
  // At x -360 it waits beyond the left edge, hidden as well, until it is wanted for a ride.
  set.put(tricycle, -360, 1060, laorenSpine);
  set.hangBanner(art.banner, 500, 330);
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
    // Where the stick's middle is when it comes down on her, on him, and on the vase.
    blows: { wife: set.at(505, 620), son: set.at(378, 556), vase: set.at(706, 1040) },
    tricycle,
  };
}
