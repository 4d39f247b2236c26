import type { Node } from '../../../../engine';
import { wearing } from '../../../../people/look';
import { typeAway } from '../../../../people/movements/chores';
import { person } from '../../../../people/person';
import { cap } from '../../../../people/wardrobe/accessories';
import { fridge } from '../../../../props/furniture/fridge';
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
  item('XiangQinJiao', 220, 548);
  const cooler = set.stand(fridge('冰箱', { scale: 0.9 }), 800, 800);
  const flatbreads = item('BingXiangDaBing', 800, 690, cooler).set(HIDDEN);
  set.tapArea('bingXiangGuan', [730, 490, 140, 300]);

  const laobanSpine = set.stand(person('laobanSpine', BOSS, { scale: 1.15 }), 330, 1130);
  item('YeBuGuiKa', 196, 1030).set({ angle: 14 });
  set.put(picture('公文包', art.briefcase), 200, 1100);
  item('CheYaoShi', 250, 1196);
  const clerk = { ...BAREHEADED, ...wearing(BAREHEADED, cap('#4c78c8')) };
  const yuangongSpine = set.stand(person('yuangongSpine', clerk, { scale: 1.15 }), 640, 1110);
  yuangongSpine.face('left').loop(typeAway);
  set.item('DiZhongHai', art.DiZhongHai, [570, 730, 140, 110]);
  set.tapArea('maoZiTouchArea', [560, 720, 160, 120]);
  const board = set.stand(picture('办公桌', art.desk, { anchorY: 0 }), 660, 1170);
  item('PoSuiDeJianPan', 566, 974, board);
  item('GongZiTiao', 770, 1090, board).set({ angle: -8 });

  const looseCap = set.put(picture('帽子', art.cap, HIDDEN), 640, 760, board);
  set.hangBanner(art.banner, 500, 340);
  return { set, cooler, flatbreads, laobanSpine, yuangongSpine, looseCap };
}
