import { Blocker, type Node } from '../../../../engine';
import { spotOn } from '../../../../kit/clues/spots';
import { sitOn } from '../../../../people/movements/basics';
import { fidget } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { pour } from '../../../../props/effects/water';
import { bed } from '../../../../props/furniture/bed';
import { chestOfDrawers } from '../../../../props/furniture/cabinets';
import { desk } from '../../../../props/furniture/tables';
import { washingMachine } from '../../../../props/furniture/washing-machine';
import { sceneSet } from '../../../../props/set';
import { HIDDEN, type Place, picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { dragOnto, swipeable, tappable } from '../shared';
import art from './pictures';
import { STUDENT } from './student';

const ONCE = { isEmitTargetHide: true };
const thing = (name: keyof typeof art, place: Place = {}) => picture(name, art[name], place);

/** A student's room after six weeks of holidays. */
export function bedroom() {
  const root = sceneSet('layerNode', art.bedroom);
  const put = (name: keyof typeof art, x: number, y: number, inFrontOf?: Node) =>
    root.put(thing(name), x, y, inFrontOf);
  const lay = (name: keyof typeof art, x: number, y: number) => put(name, x, y, root.backdrop);

  const crack = put('裂缝', 562, 330);
  const leak = pour(crack, { lasting: true, silent: true, scale: 0.6 });
  const couch = root.put(bed('床', { quiltColour: '#f8b0c0', scale: 0.8 }), 376, 730);
  couch.quilt.startAs('rumple');
  const girl = root.put(person('女孩', STUDENT), 330, 730, couch).starts(sitOn(70)).loop(fidget);
  const table = root.put(desk('书桌', { scale: 0.76 }), 690, 730);
  const computer = put('电脑', 690, 574, table);
  const dust = put('电脑灰尘', 690, 564, computer);
  const chest = root.put(chestOfDrawers('柜子', { colour: '#a8d8c4', scale: 0.76 }), 272, 1060);
  const machine = root.put(washingMachine('洗衣机', { scale: 0.8 }), 724, 1060);
  const bin = put('垃圾桶', 650, 1266);
  const binLitter = put('垃圾桶里面的垃圾', 650, 1262).set(HIDDEN);
  const floor = {
    shells: lay('地上垃圾', 500, 1110),
    stain: lay('污渍', 480, 1180),
    foam: lay('泡沫', 480, 1176).set(HIDDEN),
  };
  const tape = put('胶带', 272, 930, chest).set(HIDDEN);

  const drag = (item: Node, area: Node) => dragOnto(item, [area], { returnSeconds: 0.1 });
  const her = spotOn(girl, 'chest', '女孩身上', { y: 60, width: 170, height: 330 });
  const drum = root.area('滚筒', 640, 890, 170, 170);
  drag(put('拖鞋', 384, 1274), her);
  drag(put('围裙', 436, 350), her);
  drag(put('扫把', 280, 1196).set({ angle: -20 }), her);
  drag(put('拖把', 684, 1146).set({ angle: 70 }), her);
  drag(put('喷雾机', 262, 852, chest), her);
  drag(put('衣服1', 400, 800), drum);
  drag(put('衣服2', 620, 800), drum);
  drag(put('地上垃圾2', 366, 1120), bin);
  drag(put('地上垃圾3', 520, 1284), bin);
  drag(put('抹布', 724, 888, machine), computer);
  drag(tape, crack);
  tappable(root.area('点击被子', 380, 590, 150, 110), ONCE);
  swipeable(root.area('打开盖子', 650, 920, 150, 130), 'RIGHT');
  swipeable(root.area('下滑抽屉', 200, 900, 150, 90), 'DOWN');
  const power = tappable(root.area('点击电脑主机', 600, 490, 180, 140), ONCE).set(HIDDEN);

  const screen = root.addChild(thing('台式电脑 放大', { ...root.at(500, 400), ...HIDDEN }));
  screen.with(PopIn).with(Blocker);
  const recycler = screen.addChild(thing('回收站', { x: 140, y: 10 }));
  drag(screen.addChild(thing('学习资料', { x: -130, y: 10 })), recycler);
  return {
    root,
    girl,
    couch,
    chest,
    machine,
    crack,
    leak,
    computer,
    dust,
    binLitter,
    floor,
    tape,
    power,
    screen,
  };
}
