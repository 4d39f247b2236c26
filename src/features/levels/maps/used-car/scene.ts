import type { Node } from '../../../../engine';
import { foldArms, talk } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { desk } from '../../../../props/furniture/tables';
import { group, HIDDEN, type Place, picture, text } from '../../../../ui/build';
import { furnishing, type MapSet, mapSet } from '../shared';
import carArt from './car.pictures';
import { BUYER, DEALER, WIFE } from './cast';
import art from './pictures';
import { RECORD } from './record';

const TICKER_STYLE = { size: 31, bold: true, color: 0xffe070 };

/** The car as it is offered, with every flaw covered up. */
function offeredCar(set: MapSet) {
  const qicheNode = set.put(picture('qicheNode', carArt.body), 500, 770);
  const mount = (name: keyof typeof carArt, x: number, y: number, place: Place = {}) =>
    qicheNode.addChild(picture(name, carArt[name], { x, y, ...place }));
  const flaw = (item: string, name: keyof typeof carArt, x: number, y: number, place?: Place) => {
    const node = mount(name, x, y, place);
    set.item(item, carArt[name], node);
    return node;
  };

  flaw('suiBoli', 'shards', -106, 82);
  flaw('zuoYiPoDong', 'tornSeat', 8, 82);
  return {
    qicheNode,
    qianBoli: mount('qianBoli', -106, 82),
    qianBoli2: mount('qianBoli2', 6, 82),
    huaheng: flaw('huaHeng', 'huaheng', -20, -40, HIDDEN),
    wetPaint: mount('wetPaint', -20, -40),
    motor: flaw('dianDongMaDa', 'motor', -252, 56, HIDDEN),
    yingqingai: mount('yingqingai', -256, 24),
    chekaideng: mount('chekaideng', -320, -60, HIDDEN),
    chedengSui: flaw('cheDengPoSui', 'chedengSui', -318, -32, HIDDEN),
    houchemen1: mount('houchemen1', 150, 20, HIDDEN),
    passenger: mount('passenger', 140, 80, HIDDEN),
    tyre: mount('tyre', 266, -106),
    luntaiPo: flaw('baoTai', 'luntaiPo', 266, -106, HIDDEN),
    roofHole: flaw('cheDingPoDong', 'roofHole', 60, 166, HIDDEN),
  };
}

/** A showroom: she wants the car, he has a hundred left, and the dealer asks for over a million. */
export function showroom() {
  const set = mapSet('showroom', art.showroom);
  const { put } = furnishing(set, art, RECORD);

  const jiangJiaArea = put('jiangJiaArea', 282, 300);
  const placedPoint = jiangJiaArea.addChild(
    picture('placedPoint', art.xiaoshudian, { x: -18, y: -38, scale: 0.8, ...HIDDEN }),
  );
  set.item('jiangJiaPai', art.jiangJiaArea, jiangJiaArea);
  const xiaoshudian = put('xiaoshudian', 784, 332);
  set.item('zhuanPanChouJiang', art.转盘, set.tapArea('zhuanpanArea', [140, 404, 152, 200]));

  const ticker = set.put(text('ticker', '九成九新，绝无事故', {}, TICKER_STYLE), 524, 429);

  const office = set.stand(desk('办公桌', { scale: 0.8 }), 745, 600);
  const report = put('report', 806, 500, office, { scale: 0.9, ...HIDDEN });
  const paperCorner = put('paperCorner', 812, 516, office);
  set.item('chuXianShiGuDan', art.report, report);
  set.tapArea('chouTiArea', [745, 450, 125, 145]);

  const car = offeredCar(set);
  const qicheTouchArea = set.area('qicheTouchArea', 150, 620, 700, 310);
  const suiboliArea = set.area('suiboliArea', 350, 640, 200, 96);
  const houzuoArea = set.area('houzuoArea', 570, 620, 190, 270);
  set.tapArea('houchemenArea', [578, 680, 150, 180]);
  const houchemen2 = set.put(picture('houchemen2', carArt.houchemen2, HIDDEN), 590, 975);
  set.item('houMen', carArt.houchemen2, houchemen2);
  const diaodengSpine = put('chandelier', 560, 200, car.qicheNode, { anchorY: 1 });
  set.tapArea('DengGuangTouchArea', [445, 200, 240, 170]);
  const inFront = (node: Node, x: number, y: number) => set.put(node, x, y, diaodengSpine);
  const cheyaoshi1 = inFront(picture('cheyaoshi1', art.yaogang, HIDDEN), 380, 815);
  const huahengSpine = inFront(picture('huahengSpine', art.貂皮, HIDDEN), 480, 810);

  const bench = put('toolBench', 584, 1140);
  put('yaogang', 530, 1112, bench, { scale: 0.8 });
  put('yaogang2', 646, 1112, bench, { scale: 0.8 });

  const wife = set.stand(person('大嫂', WIFE, { scale: 0.88 }), 226, 1225).loop(foldArms);
  const buyer = person('买家', BUYER, { y: -150, scale: 0.88 });
  // It shows only while it is held: until then the buyer seems to wear it.
  const coat = picture('貂皮', art.貂皮, { y: -40, opacity: 0 });
  const maiJiaPeo = group('maiJiaPeo', { width: 130, height: 300 }, [buyer, coat]);
  set.put(maiJiaPeo, 378, 1080, wife);
  const dealer = set.stand(person('车商', DEALER, { scale: 0.88 }), 800, 1235).face('left');
  dealer.loop(talk);

  // Apart from the stand, or the tap that opens the wheel would spin it, too.
  set.tapArea('zhuanpanArea2', [410, 480, 180, 160]);
  set.tapArea('dasaoArea', [155, 930, 130, 295]);
  set.tapArea('guanjiaArea', [735, 950, 130, 285]);
  set.tapArea('maiJiaArea', maiJiaPeo);
  const wheel = picture('转盘', art.转盘);
  const zhuanPanNode = set.addChild(
    group('zhuanPanNode', { ...set.at(500, 560), ...HIDDEN }, [
      wheel,
      picture('pointer', art.pointer),
    ]),
  );

  set.hangBanner(art.banner, 500, 530);
  return {
    set,
    ...car,
    jiangJiaArea,
    placedPoint,
    xiaoshudian,
    ticker,
    office,
    paperCorner,
    report,
    qicheTouchArea,
    suiboliArea,
    houzuoArea,
    houchemen2,
    diaodengSpine,
    cheyaoshi1,
    huahengSpine,
    wife,
    buyer,
    coat,
    maiJiaPeo,
    dealer,
    wheel,
    zhuanPanNode,
  };
}
