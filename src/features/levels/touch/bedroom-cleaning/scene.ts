import { Blocker } from '../../../../engine';
import { spotOver } from '../../../../kit/clues/spots';
import { held } from '../../../../people/look';
import { sitOn } from '../../../../people/movements/basics';
import { shiver } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { stink } from '../../../../props/effects/clouds';
import { pour } from '../../../../props/effects/water';
import { chestOfDrawers } from '../../../../props/furniture/cabinets';
import { washingMachine } from '../../../../props/furniture/washing-machine';
import { sceneSet } from '../../../../props/set';
import { HIDDEN, picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { dragOnto, furnishing, ONCE, posing, swipeable, tappable } from '../shared';
import attic from './attic.pictures';
import art from './pictures';
import { MOTHER, STUDENT } from './student';

/** A student's attic after six weeks of holidays. Her mother is on the stairs. */
export function bedroom() {
  const root = sceneSet('layerNode', attic.attic);
  const { put, thing } = furnishing(root, art);

  const grime = root.put(picture('灰暗', attic.grime), 500, 550, root.backdrop);
  const crack = put('裂缝', 716, 322);
  const leak = pour(crack, { lasting: true, silent: true, scale: 0.6 });
  const heap = root.put(picture('被子乱', attic.被子乱), 546, 424);
  const folded = root.put(picture('叠好的被子', attic.叠好的被子, HIDDEN), 556, 418);
  const girl = root
    .put(person('女孩', STUDENT, { scale: 1.2 }), 340, 546, heap)
    .starts(sitOn(70))
    .loop(shiver);
  const mother = root
    .put(person('妈妈', MOTHER, { scale: 1.5 }), 330, 1650)
    .hold(held(attic.duster))
    .loop(posing({ near: [78, -34], nearHand: 'fist', twist: 16, head: -10, look: [0.5, 1] }));
  const computer = put('电脑', 320, 656);
  const file = computer.addChild(thing('文件夹', { x: -31, y: 15 }));
  const dust = put('电脑灰尘', 320, 646, computer);
  const chest = root.put(chestOfDrawers('柜子', { colour: '#b8a0f0', scale: 0.76 }), 584, 856);
  const machine = root.put(washingMachine('洗衣机', { scale: 0.76 }), 738, 858);
  const bin = put('垃圾桶', 256, 1030);
  const binLitter = put('垃圾桶里面的垃圾', 256, 982).set(HIDDEN);
  const boxes = root.put(picture('披萨盒', attic.pizzaBoxes), 340, 936);
  const jeans = put('衣服2', 640, 930);
  stink(jeans, { lasting: true, silent: true, scale: 0.4 });
  root.put(picture('水桶', attic.bucket), 756, 994);
  const floor = {
    shells: put('地上垃圾', 500, 975, grime),
    stain: put('污渍', 490, 1050, grime),
    foam: put('泡沫', 490, 1046, grime).set(HIDDEN),
  };
  const tape = put('胶带', 584, 726, chest).set(HIDDEN);

  const her = spotOver(girl, '女孩身上');
  const drum = root.area('滚筒', 660, 700, 150, 160);
  dragOnto(put('拖鞋', 474, 896), her);
  dragOnto(put('围裙', 742, 574), her);
  dragOnto(put('扫把', 236, 820).set({ angle: 6 }), her);
  dragOnto(put('拖把', 764, 906).set({ angle: -8 }), her);
  dragOnto(put('喷雾机', 630, 636, chest), her);
  dragOnto(put('衣服1', 564, 552), drum);
  dragOnto(jeans, drum);
  dragOnto(put('地上垃圾2', 356, 1056), bin);
  dragOnto(put('地上垃圾3', 340, 880, boxes), bin);
  dragOnto(put('抹布', 738, 698, machine), computer);
  dragOnto(tape, crack);
  tappable(root.area('点击被子', 440, 340, 210, 150), ONCE);
  swipeable(root.area('打开盖子', 670, 730, 130, 110), 'RIGHT');
  swipeable(root.area('下滑抽屉', 515, 680, 140, 68), 'DOWN');
  const power = tappable(root.area('点击电脑主机', 236, 590, 170, 130), ONCE).set(HIDDEN);

  const screen = root.addChild(thing('台式电脑 放大', { ...root.at(500, 400), ...HIDDEN }));
  screen.with(PopIn).with(Blocker);
  const recycler = screen.addChild(thing('回收站', { x: 140, y: 10 }));
  dragOnto(screen.addChild(thing('学习资料', { x: -130, y: 10 })), recycler);
  return {
    root,
    girl,
    mother,
    grime,
    heap,
    folded,
    boxes,
    chest,
    machine,
    crack,
    leak,
    computer,
    file,
    dust,
    binLitter,
    floor,
    tape,
    power,
    screen,
  };
}
