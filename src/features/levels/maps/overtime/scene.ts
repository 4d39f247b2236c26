import type { Node } from '../../../../engine';
import { wearing } from '../../../../people/look';
import { person } from '../../../../people/person';
import { cap } from '../../../../people/wardrobe/accessories';
import { fridge } from '../../../../props/furniture/fridge';
import { desk } from '../../../../props/furniture/tables';
import { HIDDEN, picture } from '../../../../ui/build';
import { mapSet } from '../shared';
import { BAREHEADED, BOSS } from './cast';
import art from './pictures';
import type { Name } from './record';

/** An office at six in the morning, with a view of the graveyard. */
export function nightOffice() {
  const set = mapSet('nightOffice', art.room);
  const item = (name: Name, x: number, y: number, inFrontOf?: Node) =>
    set.putItem(name, art[name], x, y, inFrontOf);

  item('MuDi', 270, 376);
  item('ShiZhong', 500, 300);
  item('HuiYiShiJian', 690, 380);
  item('XiangQinJiao', 220, 580);
  const cooler = set.stand(fridge('冰箱', { scale: 0.9 }), 800, 800);
  const flatbreads = item('BingXiangDaBing', 800, 690, cooler).set(HIDDEN);
  set.tapArea('bingXiangGuan', [730, 490, 140, 300]);

  const laobanSpine = set.stand(person('laobanSpine', BOSS, { scale: 1.15 }), 330, 1130);
  item('YeBuGuiKa', 226, 1010).set({ angle: 18 });
  item('CheYaoShi', 230, 1180);
  const clerk = { ...BAREHEADED, ...wearing(BAREHEADED, cap('#4c78c8')) };
  const yuangongSpine = set.stand(person('yuangongSpine', clerk, { scale: 1.15 }), 600, 1050);
  yuangongSpine.face('left');
  set.item('DiZhongHai', art.DiZhongHai, [530, 670, 140, 110]);
  set.tapArea('maoZiTouchArea', [520, 660, 160, 120]);
  const board = set.stand(desk('办公桌', { colour: '#d8dce4', scale: 1.1 }), 640, 1150);
  item('PoSuiDeJianPan', 580, 990, board);
  item('GongZiTiao', 750, 966, board).set({ angle: -8 });

  const looseCap = set.put(picture('帽子', art.cap, HIDDEN), 600, 700, board);
  const banner = set.addChild(picture('横幅', art.banner, { ...set.at(500, 340), ...HIDDEN }));
  return { set, cooler, flatbreads, laobanSpine, yuangongSpine, looseCap, banner };
}
