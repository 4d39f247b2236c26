import { cry, foldArms } from '../../../../people/movements/basics';
import { fidget } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { tvStand } from '../../../../props/furniture/cabinets';
import { television } from '../../../../props/furniture/television';
import { wardrobe } from '../../../../props/furniture/wardrobe';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { furnishing, mapSet } from '../shared';
import { HUSBAND, INFANT, MOTHER, WIFE } from './cast';
import art from './pictures';
import { RECORD } from './record';
import backdrop from './room.pictures';

/** A hot day, a crying baby, and a man who stands between his wife and his mother. */
export function household() {
  const set = mapSet('household', backdrop.room);
  const { put } = furnishing(set, art, RECORD);

  const kongTiaoGuan = put('kongTiaoGuan', 670, 345);
  const kongTiaoKai = put('kongTiaoKai', 670, 345, undefined, HIDDEN);
  set.tapArea('kongTiaoTouchArea', [460, 195, 280, 108]);
  const plug = set.tapArea('chaTouTouchArea', [760, 315, 100, 150]);

  const thermometer = put('hot', 440, 500);

  const closet = set.stand(wardrobe('衣柜', { scale: 0.82, empty: true }), 250, 665);
  const father = put('father', 250, 516, closet, HIDDEN);
  const yiFu = put('yiFu', 250, 470, father, HIDDEN);
  set.tapArea('guiMenTouchArea', closet);

  const sideboard = set.stand(tvStand('电视柜', { colour: '#f0e0c0' }), 630, 680);
  const tv = sideboard.top.put(television('电视', { scale: 0.9 }));
  tv.screen.addChild(picture('news', art.news));
  const screen = set.tapArea('dianShiTouchArea', [520, 425, 220, 150]);
  const fangChanZheng = put('fangChanZheng', 703, 612, sideboard, HIDDEN);
  set.tapArea('chouTiTouchArea', [485, 590, 290, 84]);
  put('saoZhou', 828, 600);
  put('plant', 60, 620);
  put('plant', 940, 620);

  const nvrenSpine = set.stand(person('nvrenSpine', WIFE), 240, 1050).loop(foldArms);
  const nanrenSpine = set.stand(person('nanrenSpine', HUSBAND), 415, 1055).loop(fidget);
  const popoSpine = set.stand(person('popoSpine', MOTHER), 614, 1050).face('left').loop(foldArms);
  const nvRenTouchArea = set.area('nvRenTouchArea', 157, 710, 168, 330);
  const nanRenTouchArea = set.area('nanRenTouchArea', 328, 710, 180, 330);
  const poPoTouchArea = set.area('poPoTouchArea', 512, 710, 182, 330);

  const yingEr = set.put(person('yingEr', INFANT).face('left').loop(cry), 786, 950);
  put('cot', 786, 925, yingEr);
  const parcels = put('parcels', 770, 1050, undefined, HIDDEN);

  const teaTable = put('teaTable', 390, 1186);
  put('jiTang', 250, 1128, teaTable);
  put('chaoNanGua', 358, 1128, teaTable);
  put('jiuPing', 452, 1118, teaTable);
  const phone = set.tapArea('shouJiTouchArea', put('shouJi', 535, 1126, teaTable));
  const zhiTuan = put('zhiTuan', 196, 1276);
  set.tapArea('zhiTuanTouchArea', zhiTuan);

  // A press on these falls through, so they open clear of all areas that are still unused.
  const gouWuCheNode = set.addChild(
    group('gouWuCheNode', { ...set.at(756, 1072), ...HIDDEN }, [
      picture('cart', art.cart),
      picture('btn_mai', art.btn_mai, { y: -26 }),
      picture('btn_shanchu', art.btn_shanchu, { y: -108 }),
    ]),
  );
  const bingLiBenNode = set.addChild(
    group('bingLiBenNode', { ...set.at(246, 1160), ...HIDDEN }, [picture('bingLi', art.bingLi)]),
  );

  // Where the icons set off.
  set.item('KaiKongTiao', art.coolAir, plug);
  set.item('DianShiXinWen', art.newsIcon, screen);
  set.item('BingLi', art.bingLi, zhiTuan);
  set.item('GouWuCheQingKong', art.cartIcon, phone);
  set.item('GouWuCheShanChu', art.cartIcon, phone);
  const handedOver = [
    set.item('ChiNanGua', art.chaoNanGua, nvRenTouchArea),
    set.item('HeJiTang', art.jiTang, nvRenTouchArea),
    set.item('FangChanZheng', art.fangChanZheng, nvRenTouchArea),
    set.item('YiFuGeiXiFu', art.yiFu, nvRenTouchArea),
    set.item('YiFuGeiPoPo', art.yiFu, poPoTouchArea),
    set.item('ErZiSaoDi', art.broomIcon, nanRenTouchArea),
    set.item('HongXiaoHai', art.baby, nanRenTouchArea),
    set.item('JinZhiHeJiu', art.jiuPing, nanRenTouchArea),
  ];

  set.hangBanner(art.banner, 590, 490);
  return {
    set,
    kongTiaoGuan,
    kongTiaoKai,
    thermometer,
    closet,
    father,
    yiFu,
    sideboard,
    tv,
    fangChanZheng,
    nvrenSpine,
    nanrenSpine,
    popoSpine,
    nvRenTouchArea,
    nanRenTouchArea,
    poPoTouchArea,
    yingEr,
    parcels,
    zhiTuan,
    gouWuCheNode,
    bingLiBenNode,
    handedOver,
  };
}
