/*
 * Furnishes the girl's room and connects its touch controls. Things for her are dragged onto her
 * body, her two coats onto the washing machine's drum, and the needles onto the wool; swipes and a
 * tap cover the hen, the cupboard, the lid and the door. Several items start hidden and wait for
 * the caller to reveal them. Nothing here decides what a gesture leads to: the function only
 * returns the nodes that the caller will need for that.
 */
import type { Node } from '../../../../engine';
import { spotOn } from '../../../../kit/clues/spots';
import { person } from '../../../../people/person';
import { stink } from '../../../../props/effects/clouds';
import { cupboard } from '../../../../props/furniture/cabinets';
import { door } from '../../../../props/furniture/door';
import { washingMachine } from '../../../../props/furniture/washing-machine';
import { bobbing } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { HIDDEN, type Place, picture } from '../../../../ui/build';
import { dragOnto, pinTo, posing, swipeable, tappable } from '../shared';
import { BOYFRIEND, GIRL } from './couple';
import art from './pictures';

/**
 * Uses one key both as the node's name and to look up its drawing, so the two can't drift apart.
 */
const thing = (name: keyof typeof art, place: Place = {}) => picture(name, art[name], place);

/** Her room in the village after the holidays. He is at the door's little window. */
export function farmRoom() {
  const root = sceneSet('layerNode', art.room);
  const put = (name: keyof typeof art, x: number, y: number, inFrontOf?: Node) =>
    root.put(thing(name), x, y, inFrontOf);
  const entrance = root.put(
    door('门', { colour: '#c85c48', hinge: 'right', scale: 0.96 }),
    690,
    700,
  );
  // The face in the little window, which is a separate node from the full figure of him that waits
  // hidden at the door.
  const knocker = bobbing(put('男友敲门', 690, 420, entrance), 4, 0.25);
  const boyfriend = root.put(person('男友', BOYFRIEND, HIDDEN), 686, 730).face('left');
  // The egg lies in the nest from the start but hidden, and is created before the hen because the
  // hen is placed relative to it.
  const egg = put('鸡蛋', 350, 408).set(HIDDEN);
  const hen = put('鸡', 350, 384, egg);
  const cabinet = root.put(cupboard('柜子', { colour: '#d8a868', scale: 0.74 }), 286, 800);
  // Hidden at the cupboard, and shown by the caller when their turn comes.
  const needles = put('毛线针', 286, 740, cabinet).set(HIDDEN);
  const machine = root.put(washingMachine('洗衣机', { scale: 0.8 }), 726, 1130);
  const girl = root.put(person('女', GIRL, { scale: 1.36 }), 500, 1190);
  girl.loop(posing({ near: [-88, 14], nearHand: 'open' }));
  // The smell, the pimples and the armpit hair are kept as separate nodes and returned, so each
  // can be taken away without touching the rest of her.
  const smell = stink(girl, { lasting: true, silent: true, y: 300, scale: 0.7 });
  const spots = pinTo(girl, 'head', thing('痘痘'));
  const armpit = pinTo(girl, 'chest', thing('腋毛', { x: -42, y: 72, scale: 0.6, angle: -35 }));
  // Borrows the armpit picture, enlarged, and takes a name of its own so that the two nodes can be
  // told apart.
  const wool = put('腋毛', 350, 1250).set({ name: '地上的毛', scale: 1.3, ...HIDDEN });
  const stockings = put('地上丝袜', 350, 1250).set(HIDDEN);

  // A drop area fixed to her chest, 150 by 340, so that most of her body accepts an item and not
  // just one point.
  const her = spotOn(girl, 'chest', '她身上', { y: 70, width: 150, height: 340 });
  // Hidden at first, although the coats already have it as their target.
  const drum = root.area('滚筒', 640, 960, 170, 170).set(HIDDEN);
  const forHer = [
    put('窗帘', 246, 340),
    put('假发', 510, 286),
    put('绳子', 486, 500),
    put('洗发水', 244, 624, cabinet),
    put('面膜', 330, 630, cabinet),
    put('剪刀', 270, 962).set({ angle: 70 }),
    put('脱毛膏', 726, 944, machine),
    put('直板夹', 280, 1150),
    put('丝袜脱', 690, 1240).set({ angle: 60 }),
    egg,
    stockings,
  ];
  // She is the one target of everything in the list, the hidden egg and stockings included, so
  // they need no further setup once they are shown.
  for (const item of forHer) dragOnto(item, [her]);
  // The coats are pinned to her chest and so belong to her figure until they are dragged off to
  // the drum.
  dragOnto(pinTo(girl, 'chest', thing('外套脱2', { y: -40 })), [drum]);
  dragOnto(pinTo(girl, 'chest', thing('外套脱1', { y: 46 })), [drum]);
  dragOnto(needles, [wool]);
  // The swipe areas are invisible rectangles laid over the hen, the cupboard and the lid, each
  // with one direction. Moving one of those things means moving its area too.
  swipeable(root.area('赶鸡', 300, 330, 110, 110), 'RIGHT');
  swipeable(root.area('开柜子', 206, 680, 160, 130), 'LEFT');
  swipeable(root.area('开盖', 656, 990, 140, 130), 'RIGHT');
  tappable(root.area('开门', 610, 340, 160, 350), { isEmitTargetHide: true });
  return {
    root,
    girl,
    boyfriend,
    knocker,
    entrance,
    hen,
    egg,
    cabinet,
    needles,
    machine,
    drum,
    smell,
    spots,
    armpit,
    wool,
    stockings,
  };
}
