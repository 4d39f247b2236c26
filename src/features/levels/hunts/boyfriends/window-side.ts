import { tween } from '../../../../engine';
import { lieOn } from '../../../../people/movements/basics';
import { smoke } from '../../../../props/effects/clouds';
import { impact } from '../../../../props/effects/stars';
import { bobbing, swaying } from '../../../../props/idling';
import { picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { emerge, type Flat, fold } from './flat';
import art from './pictures';

/** The right of the flat: window, wall and floor. */
export function windowSide(flat: Flat): void {
  curtainAndWindow(flat);
  wall(flat);
  carpetAndFloor(flat);
}

function curtainAndWindow(flat: Flat): void {
  const { level, set } = flat;
  const outside = flat.hide('窗户外面的', [1262, 226, 256, 196]).packed(0.62, 3);
  const sash = flat.hang('窗户', art.sash, 'right', 1520, 324).set({ order: outside.order + 1 });
  const behind = flat.hide('窗帘后面的', [1236, 470, 320, 200]).packed(0.5, 5);
  const shoes = set.put(picture('鞋', art.shoes), 1392, 650);
  const curtain = flat.hang('窗帘', art.curtain, 'left', 1216, 414).set({ order: shoes.order + 1 });
  const latch = set.area('chuanghuDMCheck', 1262, 226, 256, 196).set({ active: false });
  level.onSwipe(set.area('chuanlianDMCheck', 1230, 200, 320, 440), 'LEFT', () => {
    behind.active = latch.active = true;
    shoes.active = false;
    fold(curtain, 0.1);
  });
  level.onSwipe(latch, 'RIGHT', () => {
    outside.active = true;
    fold(sash, 0.05);
  });
}

function wall(flat: Flat): void {
  const { level, set } = flat;
  const crack = set.put(picture('墙缝', art.crack), 1680, 420);
  const hole = set.put(forLater(picture('墙壁破洞2', art.hole)), 1680, 420);
  const men = flat.hide('墙里面的', [1600, 300, 160, 240], hole).packed(0.56, 2);
  const hammer = set.put(picture('锤子', art.hammer), 1690, 690);
  level.onDrop(hammer, [set.area('checkQiang', 1570, 260, 220, 320)], function* () {
    const swung = set.addChild(picture('锤墙', art.hammer, { ...set.at(1730, 470), anchorY: 0 }));
    swaying(swung, 35, 0.16);
    level.sound('锤子锤');
    impact(crack, { silent: true });
    yield 1;
    swung.destroy();
    crack.active = false;
    hole.active = true;
    smoke(set, set.at(1680, 560));
    emerge(men);
  });
}

function carpetAndFloor(flat: Flat): void {
  const { level, set } = flat;
  const sleeper = flat.hide('地毯下面的', [1340, 750, 280, 130]).posed(0.8, lieOn(), 14);
  const hatch = set.put(picture('地板', art.hatch), 1510, 1030);
  const cellar = flat.hide('地板下面的', [1340, 890, 340, 186], hatch).packed(0.6, 4);
  const carpet = flat.hang('地毯', art.carpet, 'left', 1260, 930).set({ order: hatch.order + 2 });
  const bulge = bobbing(carpet.addChild(picture('鼓包', art.bulge, { x: 240, y: 96 })), 5, 0.9);
  const floor = set.area('dilaoDMCheck', 1320, 960, 380, 140).set({ active: false });
  level.onSwipe(set.area('ditanDMCheck', 1290, 760, 440, 340), 'LEFT', () => {
    sleeper.active = floor.active = true;
    bulge.active = false;
    fold(carpet, 0.1);
  });
  level.onSwipe(floor, 'RIGHT', function* () {
    tween(hatch).by(0.6, { x: 370 }, 'quadOut').start();
    yield 1;
    emerge(cellar);
  });
}
