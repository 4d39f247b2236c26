/*
 * Sets up the harbour and returns the nodes that the level works with. Things are placed first,
 * then the areas that accept them, and dragOnto ties the two together; what a drop leads to is
 * decided in the level's reactions. The plane on the deck exists from the start with its extras,
 * but it is hidden until the one in the sky is dropped.
 */
import { sitOn } from '../../../../people/movements/basics';
import { think } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { bobbing, swaying } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, type Place, picture } from '../../../../ui/build';
import { dragOnto, furnishing, posing, swipeable } from '../shared';
import art from './pictures';
import { ANGLER, MARSHALLER } from './villagers';

const thing = (name: keyof typeof art, place: Place = {}) => picture(name, art[name], place);

/** The plane on the deck, and what can be built into it. */
function aeroplane() {
  // The key order is the order of the children: the cable comes before the body, the blotches
  // after everything they have to cover.
  const parts = {
    cable: thing('装好的钢索', { x: -166, y: -60, ...HIDDEN }),
    body: thing('机身'),
    wing: thing('机翼', { x: -30, y: -36 }),
    radar: thing('雷达', { x: -20, y: 56, scale: 0.7, ...HIDDEN }),
    blotches: thing('花漆', HIDDEN),
  };
  // The spar hangs on the wing and follows its position and turns. It is kept out of parts, whose
  // values become direct children of the plane.
  const spar = parts.wing.addChild(thing('翼梁', HIDDEN));
  return { node: group('飞机', HIDDEN, Object.values(parts)), ...parts, spar };
}

/** A harbour village, and before it a rusty flight deck. */
export function harbour() {
  const root = sceneSet('layerNode', art.harbour);
  const { put } = furnishing(root, art);
  const cable = put('钢筋', 320, 590).set(HIDDEN);
  // Hangs from its upper edge at the top of the doorway, so reducing scaleY rolls it upwards. At
  // 0.08 about 11 of its 140 remain.
  const shutter = root.put(thing('卷帘门', { anchorY: 1 }), 320, 520, cable);
  const car = put('汽车', 676, 622);
  const camera = swaying(put('摄像头', 560, 470), 10, 1.4);
  const angler = root.put(person('钓鱼佬', ANGLER, { scale: 0.56 }), 506, 770).starts(sitOn(20));
  angler.loop(posing({ near: [60, -60], far: [70, -56] }));
  const rustyDeck = root.put(thing('甲板'), 500, 1070, root.backdrop);
  // Lies at the same point as the rusty deck, which it covers when it fades in.
  const newDeck = root.put(thing('好甲板', HIDDEN), 500, 1070, rustyDeck);
  const plane = aeroplane();
  root.put(plane.node, 436, 1010);
  const man = root
    .put(person('引导员', MARSHALLER, { scale: 0.76 }), 712, 1176)
    .face('left')
    .loop(think);

  const deck = root.area('甲板油漆', 200, 890, 600, 300);
  // The areas overlap: this one, x 250 to 640 and y 910 to 1070, lies wholly within the deck area,
  // x 200 to 800 and y 890 to 1190. A thing that may go to both needs its targets in a deliberate
  // order.
  const onPlane = root.area('机身上', 250, 910, 390, 160).set(HIDDEN);
  const tail = root.area('机尾', 200, 890, 200, 200).set(HIDDEN);
  const forBaton = root.area('引导员手里', 640, 930, 160, 270).set(HIDDEN);
  const rod = dragOnto(put('鱼竿', 622, 756, angler), onPlane);
  const shovel = dragOnto(put('铲子', 424, 618).set({ angle: 8 }), car);
  // Stays hidden until the shovel has scraped the car.
  const carPaint = dragOnto(put('油漆2', 756, 712).set(HIDDEN), onPlane);
  const baton = dragOnto(put('指挥棒', 540, 1140).set({ angle: -70, ...HIDDEN }), forBaton);
  // What lies in front of the plane is meant for the deck, though it may touch the plane.
  dragOnto(put('油漆', 256, 716), [root.area('甲板前', 200, 1110, 600, 80), onPlane, deck]);
  dragOnto(bobbing(put('在天空的飞机', 470, 240), 12, 1.2), deck);
  dragOnto(put('雷达', 740, 380), onPlane);
  dragOnto(cable, tail);
  swipeable(root.area('店门', 240, 520, 160, 130), 'UP');
  // These are the areas that start hidden. The level shows the whole group with the plane, so a
  // further area that waits for the plane belongs in here.
  const areas = { onPlane, tail, forBaton };
  return {
    root,
    plane,
    man,
    angler,
    car,
    camera,
    shutter,
    cable,
    newDeck,
    rod,
    shovel,
    carPaint,
    baton,
    areas,
  };
}
