/*
 * Builds the room and hands back the nodes that the level's script has to move, show or hide.
 * Things that change place exist twice: one to be dragged or tapped, and a hidden one already
 * standing where it belongs, to be shown when the move succeeds. Touches that begin on a thing are
 * kept from the room, so that a drag elsewhere pans it. This code decides no outcome; it only says
 * what can be touched and where things may be dropped.
 */
import { type Node, stopTweens } from '../../../../engine';
import type { Look } from '../../../../people/look';
import { lieOn, walk } from '../../../../people/movements/basics';
import { shiver } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { blanket } from '../../../../people/wardrobe/accessories';
import { hairpin, robe } from '../../../../people/wardrobe/ancient';
import { longHair, shortHair, tee } from '../../../../people/wardrobe/basics';
import { bed } from '../../../../props/furniture/bed';
import { cupboard } from '../../../../props/furniture/cabinets';
import { bobbing, swaying } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, type Place, picture } from '../../../../ui/build';
import { Panning } from '../../../../ui/panning';
import { dragOnto, EXACT, ONCE, pannable, tappable, UNHURRIED } from '../shared';
import backdrops from './chamber.pictures';
import { Contract } from './contract';
import art from './pictures';
import { type Dish, SEATS } from './verdict';

const UNREPORTED = { isReport: false };
const UNREPORTED_DROP = { ...EXACT, ...UNREPORTED };

/** A finger that starts on this node doesn't pan the room. */
function holdsRoom(node: Node): Node {
  // Stopped at the start of the touch, before the room under it can begin to pan.
  node.onTouch('start', (touch) => touch.stop());
  return node;
}

const tapOnce = (node: Node) => tappable(holdsRoom(node), { ...ONCE, ...UNHURRIED, ...UNREPORTED });

/** Starts a swing anew, from the upright. */
function swing(node: Node, degrees: number, seconds: number): Node {
  // The bell changes between a calm and a wild swing. Without this the old swing would go on
  // turning the node along with the new one.
  stopTweens(node);
  return swaying(node.set({ angle: 0 }), degrees, seconds);
}

const LADY: Look = {
  woman: true,
  complexion: '#e4ecf8',
  mood: 'sly',
  wears: [longHair(), hairpin('#e2483f'), robe('#f4f4fc', '#c8303c')],
};
const SERVANT: Look = { mood: 'scared', wears: [shortHair(), tee('#8cb4e0'), blanket('#c83848')] };

/** The lady's room, wider than the screen: door at the left, altar and table in the middle, bed at the right. */
export function ghostRoom() {
  const set = sceneSet('mapNode', backdrops.chamber).with(Panning);
  const put = (
    name: string,
    shown: keyof typeof art,
    x: number,
    y: number,
    place: Place = {},
    inFrontOf?: Node,
  ) => set.put(picture(name, art[shown], place), x, y, inFrontOf);
  const drag = (item: Node, ...areas: Node[]) => dragOnto(item, areas, UNREPORTED_DROP);

  const beiJingNv = set.put(person('beiJingNv', LADY, { scale: 0.14 }), 300, 400).loop(walk);
  // The tiny lady walks behind the lattice, outside the window. The top of the lattice is its
  // anchor, at the upper edge of the opening.
  const shutters = put('chuanghuSpine', 'lattice', 300, 250, { anchorY: 1 }, beiJingNv);
  holdsRoom(set.area('chuangHuTouchArea', 208, 250, 184, 216));
  // Anchored at the top of its cord, so the swing turns about the point where it hangs.
  const bell = tapOnce(put('lingDangTouchArea', 'bell', 480, 170, { anchorY: 1 }));
  const calmBell = () => swing(bell, 5, 1.2);
  calmBell();
  const rungBell = put('lingdangSpine', 'bell', 480, 170, { anchorY: 1, ...HIDDEN });
  const hand = bobbing(put('guishouSpine', 'ghostHand', 500, 470, HIDDEN), 12, 0.5);
  // The bell is restless while the charm is off the wall.
  dragOnto(put('zhiFuNode', 'charm', 290, 550), hand, {
    ...UNREPORTED_DROP,
    onLift: () => swing(bell, 14, 0.7),
    // A charm that has been switched off by then leaves the bell restless; one that goes back to
    // the wall calms it.
    onReturn: (charm) => charm.active && calmBell(),
  });

  // The keys are spelt like the deeds in the verdict. These stay hidden while their doubles lie on
  // the floor.
  const placed = {
    hongOuRen: put('menKouHongOuRen', 'redDoll', 50, 754, HIDDEN),
    lanOuRen: put('menKouLanOuRen', 'blueDoll', 166, 754, HIDDEN),
    meiNv: put('qiangShangMeiNv', 'beauty', 792, 500, HIDDEN),
  };
  // One area serves both dolls, so which of them was dropped has to be told from the item and not
  // from the area.
  const doorway = set.area('门口', 0, 560, 220, 280);
  drag(put('diShangHongOuRen', 'redDoll', 90, 980, { angle: 70 }), doorway);
  drag(put('diShangLanOuRen', 'blueDoll', 130, 1130, { angle: -60 }), doorway);
  drag(
    put('diShangMeiNv', 'beauty', 890, 1060, { angle: 64 }),
    set.area('meiNvTouchArea', 720, 400, 140, 200),
  );

  // The hanging scroll is 190 high around y 420, so its top is at 325, and the rolled one appears
  // there.
  const rolledUp = put('zhongKuiJuanQi', 'rolledUp', 924, 330, HIDDEN);
  tapOnce(put('qiangShangZhongKui', 'queller', 924, 420));
  const couch = set.put(
    bed('床', { colour: '#8c4c58', quiltColour: '#c83848', scale: 0.66 }),
    866,
    900,
  );
  // The quilt begins folded, and the tap area below lies over it.
  couch.quilt.startAs('fold');
  tapOnce(set.area('beiZiDieQi', 760, 760, 220, 110));
  const servant = couch.mattress.put(
    person('tangXiaDeRen', SERVANT, HIDDEN).starts(lieOn()).loop(shiver),
  );

  const cabinet = set.put(cupboard('柜子', { colour: '#8c4c58', scale: 0.74 }), 306, 850);
  tapOnce(set.area('guiZiTouchArea', 230, 730, 150, 120));
  const altar = put('供桌', 'altar', 520, 720);
  // Takes the censer, the incense and the lit match alike, so the script has to judge a drop by
  // what was dropped and what already stands there.
  const censerSpot = set.area('xiangLuTouchArea', 460, 540, 100, 130);
  const censer = drag(put('xiangLu', 'censer', 270, 800, HIDDEN, cabinet), censerSpot);
  const incense = drag(put('sangenxiangNode', 'incense', 346, 786, HIDDEN, cabinet), censerSpot);
  const setIncense = put('sangenxiangFixedNode', 'incense', 506, 572, HIDDEN, altar);
  // In front of the incense, so that the sticks rise from behind the rim.
  const setCenser = put('xiangLuFixedNode', 'censer', 506, 622, HIDDEN, setIncense);
  const candle = put('lazhuSpine', 'candle', 616, 612, {}, altar);
  const matchbox = put('huoChaiHe', 'matchbox', 420, 630, {}, altar);
  // The match has three targets: the box to strike it on, then the incense or the candle.
  const match = drag(put('huoChaiNode', 'match', 470, 840), matchbox, censerSpot, candle);
  const child = put('神龛', 'child', 676, 780);
  const cloth = holdsRoom(put('hongbuSpine', 'cloth', 676, 776, {}, child));

  const table = put('饭桌', 'table', 500, 1010);
  // Seat 1 covers x 260 to 420, seat 2 up to 580 and seat 3 up to 740. The areas touch without
  // overlapping, so a drop point falls to one seat.
  const seats = SEATS.map((seat) =>
    set.area(`wanKuai${seat}TouchArea`, 100 + seat * 160, 900, 160, 150),
  );
  // Another of its kind stays behind when a dish is taken.
  const supply = (dish: Dish, x: number, y: number, place: Place = {}) =>
    drag(put(`${dish}TouchArea`, dish, x, y, place, put('备用', dish, x, y, place)), ...seats);
  // The spare is made first, as an argument of the outer `put`, and the dish that can be dragged
  // is laid in front of it.
  supply('wan', 300, 1156);
  supply('kuaiZi', 430, 1180, { angle: -64 });
  supply('jiuBei', 566, 1170);
  // One pot serves all the seats, so it has no spare.
  drag(put('jiuHuNode', 'winePot', 690, 1146), ...seats);
  const lady = set.put(person('nvguiSpine', LADY, { scale: 1.7, ...HIDDEN }), 500, 1000, table);

  const panning = pannable(set, set.width, { clamps: true });
  const contract = new Contract();
  // The contract is no child of the room, so it stays in place when the room pans, and as the
  // later child it lies on top.
  const root = group('root', {}, [panning, contract.node]);
  const shrine = {
    cabinet,
    censer,
    incense,
    setCenser,
    setIncense,
    censerSpot,
    candle,
    matchbox,
    match,
    hand,
    cloth,
  };
  return {
    root,
    set,
    panning,
    contract,
    beiJingNv,
    shutters,
    rungBell,
    placed,
    rolledUp,
    couch,
    servant,
    shrine,
    table,
    seats,
    lady,
  };
}
