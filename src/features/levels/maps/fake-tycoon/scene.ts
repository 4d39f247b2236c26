/*
 * Builds the stage and hands its nodes to the level, the hints and the slaps. Things that turn up
 * later, such as the bicycle, the fallen vase, the creditors and the pages, are put in place from
 * the start but hidden. Tap areas and items are laid over the furniture, often two on one spot,
 * and the record and the level decide which of them takes the tap. Positions are in the backdrop's
 * coordinates, except for children, which are placed from the middle of their parent.
 */
import { Node } from '../../../../engine';
import { person } from '../../../../people/person';
import { bobbing } from '../../../../props/idling';
import { HIDDEN, picture } from '../../../../ui/build';
import { furnishing, mapSet } from '../shared';
import { BOSS, COLLECTOR, DATE, holdPhone, LANDLADY } from './cast';
import closeUps from './close-ups.pictures';
import art from './pictures';
import { type Name, RECORD } from './record';
import salon from './salon.pictures';

/** Where the fruit hangs, from the middle of its tree. */
const FRUIT = [
  [-42, 20],
  [-14, 72],
  [22, 56],
  [44, 16],
  [0, 22],
] as const;
/** Keeps a heap of change clear of all that has to be tapped. */
const HEAP_SCALE = 0.5;

/** The tycoon shows his date round his salon. Nothing in it is what it seems. */
export function showroom() {
  const set = mapSet('showroom', salon.showroom);
  const { put, item } = furnishing(set, { ...art, ...salon }, RECORD);

  // At 260 by 220 the painting spans x 160 to 420 and y 210 to 430, which covers the bare bricks
  // of the backdrop.
  item('mingHua', 290, 320);
  const title = put('richest', 700, 246);
  const swatter = put('苍蝇拍', 480, 300);
  const bicycle = put('bicycle', 680, 486, undefined, HIDDEN);
  const car = put('car', 665, 486, bicycle);
  const inCar = { x: -8, y: 20 };
  const doorway = car.addChild(picture('doorway', art.doorway, inCar));
  const contract = item('haocheHeTong', 650, 474, car, { scale: 0.8, angle: 8, ...HIDDEN });
  // The anchor puts the hinge near the door's left edge. A twelfth of 120 is 10, so that edge lies
  // at -58 - 10 = -68, the same as the doorway's: -8 - 60.
  const chemen = car.addChild(picture('chemen', art.chemen, { x: -58, y: 20, anchorX: 1 / 12 }));

  const tree = item('jinPenzai', 196, 570);
  // Children of the tree, so their later fall is given relative to it as well.
  const fruit = FRUIT.map(([x, y]) => tree.addChild(picture('桔子', art.goldFruit, { x, y })));
  const vase = put('瓷瓶', 345, 530);
  const fallenVase = item('ciQi', 338, 552).set(HIDDEN);
  const chair = item('jinYizi', 775, 740);
  // Already in place over the gold but fully transparent, ready for the rag to fade it in.
  const cardboard = chair.addChild(picture('纸箱', art.cardboardChair, { opacity: 0 }));

  const laoban = set.stand(person('laoban', BOSS, { scale: 1.45 }), 520, 1080).face('left');
  const date = set.stand(person('date', DATE, { scale: 1.2 }), 244, 1170).loop(holdPhone);
  const herPhone = put('herPhone', 341, 916, date, { angle: -8 });
  const necklace = put('金项链', 514, 830, laoban);
  const mosquito = bobbing(put('mosquito', 352, 690), 14, 0.3);
  // The same rectangle as `yifuArea` below: the first tap tears the suit, and a later one finds
  // the sack.
  set.item('yiFu', art.sack, [460, 870, 100, 100]);
  // Serves twice: as the target for the scan screen, and as the place of the watch among the
  // items.
  const shoubiaoArea = set.area('shoubiaoArea', 550, 890, 120, 120);
  set.item('daJinBiao', art.watch, shoubiaoArea);

  const table = put('table', 600, 1179);
  const rag = put('抹布', 728, 1144, table);
  const magnet = item('dajinXianglian', 462, 1140, table);
  // Shown when the magnet reaches the necklace, in place of the one round his neck.
  const stuck = magnet.addChild(picture('金项链2', art.金项链, { y: -24, scale: 0.8, ...HIDDEN }));
  const phone = put('phone', 556, 1126, table);
  set.item('jieKuanShouji', art.phone, phone);
  const key = item('haocheDaHuoji', 640, 1116, table);
  const perfume = item('quWenXiangshui', 370, 1120, table);
  const bottle = item('hetao', 822, 1076, table);
  // Hides the misspelt label. The card's middle is 36 below the bottle's, so it covers y -15 to 87
  // of the bottle's drawing, and the label runs from -10 to 82.
  const ace = put('黑桃A', 822, 1112, bottle, { angle: -5 });

  // Hidden until the ending, when they pop up and point.
  const creditors = [
    set.stand(person('催债人', COLLECTOR, { scale: 0.95, ...HIDDEN }), 790, 850).face('left'),
    set.stand(person('房东', LANDLADY, { scale: 1.05, ...HIDDEN }), 750, 1110).face('left'),
  ];

  /** Where one kind of his small change lands. */
  function heap(name: Name, piece: '火机' | '一元' | '硬币', x: number, y: number) {
    // Starts out empty; the slaps add the pieces. They land up to 80 units from its middle each
    // way, which at half scale is 40 on the map.
    const node = new Node(RECORD.ChaNode[name].bindNodeName).set({ scale: HEAP_SCALE });
    // A square of 100 round the middle, so the whole heap is one item, however many pieces it
    // holds.
    set.item(name, art[piece], [x - 50, y - 50, 100, 100]);
    return { name, piece: art[piece], node: set.put(node, x, y) };
  }
  const heaps = {
    lighters: heap('daHuoji', '火机', 716, 960),
    ones: heap('yiKuaiqian', '一元', 826, 926),
    fives: heap('wumaoQian', '硬币', 400, 1010),
  };

  set.tapArea('chemenArea', doorway);
  // Lies on the same doorway as `chemenArea` and starts switched off in the record.
  set.tapArea('hetongArea', doorway);
  set.tapArea('huapingArea', vase);
  set.tapArea('shoujiNanArea', phone);
  set.tapArea('shoujiNvArea', herPhone);
  set.tapArea('haocheYaoshiArea', key);
  set.tapArea('yifuArea', [460, 870, 100, 100]);
  set.tapArea('kongArea', [540, 180, 460, 210]);

  // Close-ups start hidden; the level opens them on demand.
  const closeUp = (name: keyof typeof closeUps, x: number, y: number) =>
    set.addChild(picture(name, closeUps[name], { ...set.at(x, y), ...HIDDEN }));
  const scanner = closeUp('扫码界面', 390, 920);
  set.hangBanner(art.banner, 350, 470);
  return {
    set,
    laoban,
    date,
    herPhone,
    title,
    swatter,
    car,
    bicycle,
    creditors,
    bills: put('bills', 590, 1134, table, HIDDEN),
    chemen,
    contract,
    tree,
    fruit,
    vase,
    fallenVase,
    chair,
    cardboard,
    rag,
    necklace,
    magnet,
    stuck,
    mosquito,
    phone,
    key,
    perfume,
    bottle,
    ace,
    heaps,
    scanner,
    shoubiaoArea,
    beam: scanner.addChild(picture('beam', closeUps.beam, { y: 40 })),
    youlianArea: set.area('youlianArea', 420, 710, 50, 60),
    zuolianArea: set.area('zuolianArea', 570, 710, 50, 60),
    xiangshuiArea: set.area('xiangshuiArea', 290, 640, 140, 140),
    pages: {
      haocheHeTong: closeUp('租车合同', 536, 370),
      daJinBiao: closeUp('假表界面', 690, 380),
      jieKuanShouji: closeUp('借钱界面', 760, 380),
    },
  };
}

/**
 * Inferred from the returned object, so a node added there is known to the slaps without a second
 * declaration.
 */
export type Showroom = ReturnType<typeof showroom>;
