/*
 * Sets up the room of the in-laws level: furniture, people, tap areas, drop areas, hidden finds
 * and two closed panels. Names matter here as much as the returned nodes, because the level's
 * areas and props refer to nodes by the names given to them. The level calls household() for its
 * own stage and also hands the function to its hints, so each call builds everything anew.
 */
import { Blocker } from '../../../../engine';
import { cry, foldArms, kneel } from '../../../../people/movements/basics';
import { fidget } from '../../../../people/movements/feelings';
import { scold } from '../../../../people/movements/quarrels';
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

/** A hot day: wife and mother glare at each other over a man who kneels between them. */
export function household() {
  const set = mapSet('household', backdrop.room);
  const { put } = furnishing(set, art, RECORD);

  // Both states of the cooler stand at the same place, and the level swaps which one is hidden
  // when the plug is tapped.
  const kongTiaoGuan = put('kongTiaoGuan', 620, 345);
  const kongTiaoKai = put('kongTiaoKai', 620, 345, undefined, HIDDEN);
  set.tapArea('kongTiaoTouchArea', [410, 195, 280, 108]);
  // Kept because the icon for the cooler sets off from here, not from the unit itself.
  const plug = set.tapArea('chaTouTouchArea', [710, 315, 100, 150]);
  // Starts with the hot picture. The level redraws this node with the mild one.
  const thermometer = put('hot', 698, 520);

  const closet = set.stand(wardrobe('衣柜', { scale: 0.82, empty: true }), 226, 690);
  // Hidden until the wardrobe is opened, when the level pops up first him and then the jacket.
  const father = put('father', 226, 541, closet, HIDDEN);
  const yiFu = put('yiFu', 226, 495, father, HIDDEN);
  set.tapArea('guiMenTouchArea', closet);
  put('saoZhou', 368, 574, yiFu);

  const sideboard = set.stand(tvStand('电视柜', { colour: '#f4e8d0' }), 540, 700);
  // Stands on the top of the sideboard, and the news picture is a child of its screen.
  const tv = sideboard.top.put(television('电视', { scale: 0.9 }));
  tv.screen.addChild(picture('news', art.news));
  const screen = set.tapArea('dianShiTouchArea', [430, 445, 220, 150]);
  // Lies within the tap area of the drawer below, which spans x 395 to 685 and y 610 to 694, and
  // shows only when that is tapped.
  const fangChanZheng = put('fangChanZheng', 620, 640, sideboard, HIDDEN);
  set.tapArea('chouTiTouchArea', [395, 610, 290, 84]);

  const yingEr = set.put(person('yingEr', INFANT).face('left').loop(cry), 795, 794);
  put('cot', 795, 769, yingEr);
  const parcels = put('parcels', 380, 800, undefined, HIDDEN);

  const washboard = put('washboard', 500, 1006);
  // He starts on his knees on the washboard and fidgets there until a move of the player gives him
  // something else to do.
  const nanrenSpine = set
    .stand(person('nanrenSpine', HUSBAND, { scale: 1.1 }), 500, 1020)
    .starts(kneel)
    .loop(fidget);
  // The women stand at x 232 and 768, both 268 from the middle, and their drop areas mirror each
  // other too. The mother has to be turned left to face the wife.
  const nvrenSpine = set.stand(person('nvrenSpine', WIFE, { scale: 1.2 }), 232, 1225).loop(scold);
  const popoSpine = set
    .stand(person('popoSpine', MOTHER, { scale: 1.2 }), 768, 1225)
    .face('left')
    .loop(foldArms);
  // Drop areas for props, given as x, y, width and height. They stay where they are when the
  // person in them moves.
  const nvRenTouchArea = set.area('nvRenTouchArea', 150, 830, 170, 380);
  const nanRenTouchArea = set.area('nanRenTouchArea', 415, 740, 170, 290);
  const poPoTouchArea = set.area('poPoTouchArea', 680, 830, 170, 380);

  const teaTable = put('teaTable', 500, 1186);
  put('jiTang', 372, 1128, teaTable);
  put('chaoNanGua', 480, 1128, teaTable);
  put('jiuPing', 570, 1116, teaTable);
  // The phone's picture is itself the tap area, and the icons of both cart items start from it.
  const phone = set.tapArea('shouJiTouchArea', put('shouJi', 646, 1126, teaTable));
  const zhiTuan = put('zhiTuan', 830, 1212);
  set.tapArea('zhiTuanTouchArea', zhiTuan);

  // A press on their buttons falls through, so they open clear of all areas that are still unused.
  const gouWuCheNode = set.addChild(
    group('gouWuCheNode', { ...set.at(500, 1130), ...HIDDEN }, [
      picture('cart', art.cart).with(Blocker),
      picture('btn_mai', art.btn_mai, { x: 88, y: -62 }),
      picture('btn_shanchu', art.btn_shanchu, { x: -88, y: -62 }),
    ]),
  );
  // The sheet has no separate button: the picture bingLi is the whole panel and is pressed itself.
  const bingLiBenNode = set.addChild(
    group('bingLiBenNode', { ...set.at(470, 1130), ...HIDDEN }, [picture('bingLi', art.bingLi)]),
  );

  // Where the icons set off.
  set.item('KaiKongTiao', art.coolAir, plug);
  set.item('DianShiXinWen', art.newsIcon, screen);
  set.item('BingLi', art.bingLi, zhiTuan);
  // Two outcomes of one panel, so both icons start at the phone.
  set.item('GouWuCheQingKong', art.cartIcon, phone);
  set.item('GouWuCheShanChu', art.cartIcon, phone);
  // Items that are found on a person. They are returned as a list because the hints hide them
  // together.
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

  set.hangBanner(art.banner, 500, 330);
  // Things left out here, such as jiTang, jiuPing and saoZhou, are reached with set.child by the
  // name they were put under.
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
    washboard,
    teaTable,
    zhiTuan,
    gouWuCheNode,
    bingLiBenNode,
    handedOver,
  };
}
