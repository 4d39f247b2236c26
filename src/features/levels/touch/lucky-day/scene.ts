/*
 * Builds the hall, the hidden things that will appear in it, the gaps, the drop areas and the tray
 * of tiles, and returns them for the level to work with. Nothing is judged here: a tile that is
 * let go passes itself to onDrop, and the caller decides what it fills. Positions on the set are
 * given in the coordinates of the hall picture, so they must agree with the drawing.
 */
import type { Node } from '../../../../engine';
import { Drag } from '../../../../kit/drag/drag';
import { sitOn } from '../../../../people/movements/basics';
import { fidget } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { fan } from '../../../../people/wardrobe/things';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture, text } from '../../../../ui/build';
import { FATHER, MATCHMAKER, MOTHER } from './cast';
import { APART, Couple } from './couple';
import { CHARACTERS, Gap, INK } from './gap';
import art from './pictures';

/** The middle of the hall; the bridal chamber is to its right. */
const AISLE = 440;
/**
 * Each chair is 144 from the aisle, one on either side; the parents, the seats and the chair gaps
 * take their places from here.
 */
const CHAIRS = [296, 584];

/** A tile is never used up: wherever it is let go, the level judges, and it is back at once. */
class TileDrag extends Drag {
  protected override returnSeconds = 0;
  /**
   * Given through with() when the tile is made; the exclamation mark only quiets the compiler, so
   * a tile without it would fail on its first drop.
   */
  onDrop!: (tile: Node) => void;

  protected override pickedUp(tile: Node): void {
    // Tiles rest at order 0, so the held one is drawn over its neighbours until returned sets it
    // back.
    tile.order = 1;
  }

  protected override findTarget(tile: Node): Node {
    // The tile is its own target, so a drop counts as a hit wherever it happens, and hit hands it
    // on.
    return tile;
  }

  protected override hit(tile: Node): void {
    this.onDrop(tile);
  }

  protected override returned(tile: Node): void {
    tile.order = 0;
  }
}

/** A bare hall with gaps for characters, and all that will come of them. */
export function weddingHall(onDrop: TileDrag['onDrop']) {
  const set = sceneSet('gameNode', art.hall);
  // Puts a picture in its place at once but hidden, so that the level need only show it.
  const later = (name: string, shown: keyof typeof art, x: number, y: number, inFrontOf?: Node) =>
    set.put(picture(name, art[shown], HIDDEN), x, y, inFrontOf);

  const funeralCouplet = later('liufangbaish', 'funeralCouplet', AISLE, 385);
  const doorPlate = set.put(picture('门匾', art.doorPlate), 732, 432);
  const carpet = later('ditan', 'carpet', AISLE, 944, doorPlate);
  for (const x of CHAIRS) set.put(picture('dengzi1', art.chair), x, 716);
  const seats = CHAIRS.map((x) => later('dengzi2', 'seatOfHonour', x, 717));
  // The first parent sits on the left and faces right, the second faces left, so they look at each
  // other across the aisle.
  const parents = [FATHER, MOTHER].map((look, i) =>
    set
      .put(person('fumu', look, { scale: 0.88, ...HIDDEN }), CHAIRS[i] ?? 0, 806)
      .starts(sitOn(70))
      .face(i ? 'left' : 'right'),
  );
  const couple = new Couple();
  set.put(couple.node, AISLE, 1096);
  const matchmaker = set.put(person('媒婆', MATCHMAKER, { scale: 0.95 }), 722, 1112);
  matchmaker.hold(fan('#f888a8')).face('left').loop(fidget);

  const flames = later('zhuozi2', 'flames', AISLE, 520);
  const hall = {
    curtain: later('lianzi', 'curtain', 502, 276, doorPlate),
    funeralCouplet,
    weddingCouplet: later('bainianhaohe', 'weddingCouplet', AISLE, 385, funeralCouplet),
    doubleHappiness: later('xi', 'doubleHappiness', AISLE, 420, flames),
    flames,
    carpet,
    cushions: [-APART, APART].map((x) => later('xiaodengzi', 'cushion', AISLE + x, 1090)),
    openLeaf: later('youbianmen1', 'openLeaf', 774, 612),
    shutDoor: later('youbianmen2', 'shutDoor', 732, 613),
    doorPlate,
    chamber: set.put(
      text('dong', '洞', HIDDEN, { size: 46, bold: true, color: 0xffe9a0 }),
      714,
      431,
      doorPlate,
    ),
    seats,
    parents,
  };
  // The names are what the play steps aim at. One character can serve several gaps: xi belongs in
  // the scroll and in both places on the wall. The candle gaps, at 440 - 38 = 402 and 440 + 38 =
  // 478, sit over the drawn candles.
  const gaps = {
    curtain: new Gap(set, '帘杆', 'hua', [700, 186], { before: '挂红' }),
    chairs: CHAIRS.map((x, i) => {
      // The gap takes the order of the seat that will replace its chair, so seats must be made
      // before gaps.
      const look = { before: '高', order: seats[i]?.order };
      return new Gap(set, `tang${i + 1}`, 'tang', [x + 18, 690], look);
    }),
    ear: new Gap(set, '联左', 'er', [243, 420], { width: 40 }),
    pass: new Gap(set, '联右', 'guan', [281, 420], { width: 40 }),
    scroll: new Gap(set, '横批', 'xi', [AISLE, 238], { before: '要', after: '联' }),
    wall: [-34, 34].map(
      (x, i) => new Gap(set, `xi${i + 1}`, 'xi', [AISLE + x, 410], i ? {} : { before: '双' }),
    ),
    candles: [-38, 38].map((x, i) => new Gap(set, `huo${i + 1}`, 'huo', [AISLE + x, 500])),
    floor: new Gap(set, '地面', 'ji', [AISLE + 20, 960], { before: '良辰', after: '日' }),
    water: new Gap(set, '洞左', 'shui', [688, 431], { width: 36 }),
    same: new Gap(set, '洞右', 'tong', [720, 431], { width: 36 }),
  };
  // Moved by 19 from the gap at 243, the character stands at 262, midway between the two halves at
  // 243 and 281.
  gaps.ear.node.addChild(text('phrase', '对', { x: 19, y: 64 }, INK));
  gaps.scroll.node.set(HIDDEN);
  // The curtain has three areas, a wide strip and a leg at either end, so that a drop along its
  // sides counts too.
  const areas = {
    curtain: [
      set.area('hua1', 190, 110, 620, 120),
      set.area('hua2', 190, 110, 90, 190),
      set.area('hua3', 720, 110, 90, 280),
    ],
    wall: set.area('墙', 330, 350, 220, 120),
    floor: set.area('area', 200, 810, 480, 310),
  };

  // Rows of five, 116 apart: tile 0 is at x -232 in the first row and tile 5 at the same x in the
  // second. There is room for ten; an eleventh would lie on the sixth.
  const tiles = Object.entries(CHARACTERS).map(([name, character], i) =>
    picture(name, art.tile, { x: ((i % 5) - 2) * 116, y: i < 5 ? 46 : -52 })
      .addChildren(text('character', character, { y: 4 }, { ...INK, size: 56 }))
      .with(TileDrag, { onDrop }),
  );
  const tray = picture('bottom', art.tray, set.at(500, 1229)).addChildren(...tiles);
  return {
    root: group('root', {}, [set, tray]),
    set,
    hall,
    gaps,
    areas,
    couple,
    matchmaker,
  };
}
