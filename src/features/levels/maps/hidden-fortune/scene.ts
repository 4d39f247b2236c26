import type { Node } from '../../../../engine';
import type { Look } from '../../../../people/look';
import { foldArms } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { bowTie, goldChain, sunglasses } from '../../../../people/wardrobe/accessories';
import { pumps, shoes, shorts, suit, trousers, vest } from '../../../../people/wardrobe/basics';
import { crewCut, messyHair, wavyHair } from '../../../../people/wardrobe/hair';
import { eveningDress, jacket, slippers } from '../../../../people/wardrobe/modern';
import { tvStand } from '../../../../props/furniture/cabinets';
import { desk } from '../../../../props/furniture/tables';
import { television } from '../../../../props/furniture/television';
import { wardrobe } from '../../../../props/furniture/wardrobe';
import { swaying } from '../../../../props/idling';
import { HIDDEN, picture } from '../../../../ui/build';
import { furnishing, mapSet } from '../shared';
import art from './pictures';
import { MORE_DEEDS, RECORD } from './record';

/** Where the lamp comes to lie, on the backdrop. */
export const PEARL_ON_FLOOR = [780, 1200] as const;

const HEIR: Look = { wears: [crewCut(), vest(), shorts('#6888b8'), slippers('#58a8d8')] };
/** What he wears once the secret is out. */
export const FINERY = [suit('#fff8e8', '#f0c040'), trousers('#fff8e8'), shoes(), sunglasses()];
const BUTLER: Look = {
  mood: 'happy',
  wears: [crewCut('#f2f0f2'), suit('#3c3848'), bowTie(), trousers('#3c3848'), shoes()],
};
const RIVAL: Look = {
  body: 'thin',
  mood: 'smug',
  wears: [messyHair('#f8d048'), jacket('#3c3848'), goldChain(), trousers('#d8d8e0'), shoes()],
};
const WOMAN: Look = {
  woman: true,
  mood: 'disgusted',
  wears: [wavyHair('#8c4830'), eveningDress('#d83c68'), pumps('#d83c68')],
};

/** A flat that looks as plain as its owner, until one begins to touch things. */
export function plainFlat() {
  const set = mapSet('plainFlat', art.room);
  const { put } = furnishing(set, art, RECORD);

  const louCengShuZi = put('louCengShuZi', 182, 365, undefined, HIDDEN);
  const zhiShengJi = swaying(put('zhiShengJi', 375, 370), 5, 0.8);
  const chuangLianGuan = put('chuangLianGuan', 375, 366, zhiShengJi);
  const chuangLianKai = put('chuangLianKai', 375, 366, zhiShengJi, HIDDEN);
  const jiu = put('jiu', 372, 580, undefined, HIDDEN);
  set.item('DiXia18Ceng', art.louCengShuZi, louCengShuZi);
  set.item('ZhiShengJi', art.zhiShengJi, zhiShengJi);
  set.item('MaoTaiYuanJiang', art.jiu, jiu);
  set.item('MingHua', art.hua, put('hua', 595, 290));
  set.tapArea('dianTiTouchArea', [122, 330, 122, 380]);
  set.tapArea('chuangLianTouchArea', chuangLianGuan);
  set.tapArea('shuiChiTouchArea', [290, 520, 170, 190]);

  const stand = set.stand(tvStand('电视柜', { scale: 0.66 }), 590, 746);
  const tv = set.put(television('电视', { scale: 0.76 }), 590, 674, stand);
  tv.screen.addChild(picture('dianShiKai', art.news));
  set.item('ShouGouGongSi', art.news, [505, 535, 170, 125]);
  set.tapArea('dianShiTouchArea', [505, 535, 170, 125]);

  const openSafe = put('openSafe', 780, 650, undefined, HIDDEN);
  const xianJin = put('xianJin', 780, 650, openSafe, HIDDEN);
  const baoXianGuiGuan = put('shutSafe', 780, 650, xianJin);
  const yiGui = set.stand(wardrobe('yiGui', { scale: 0.78 }), 780, 750);
  set.item('XianJin', art.xianJin, xianJin);
  set.tapArea('yiGuiTouchArea', [690, 410, 180, 330]);
  set.tapArea('miMaXiangTouchArea', baoXianGuiGuan);

  const board = set.stand(desk('书桌'), 260, 1010);
  const monitor = put('monitor', 215, 800, board);
  const xianShiQiYouXi = put('xianShiQiYouXi', 215, 786, monitor);
  const xianShiQiGuPiao = put('xianShiQiGuPiao', 215, 786, monitor, HIDDEN);
  const shouJiGuan = put('shouJiGuan', 350, 842, board);
  const shouJiKai = put('shouJiKai', 350, 842, shouJiGuan, HIDDEN);
  set.item('YouXiBanZhuan', art.xianShiQiYouXi, xianShiQiYouXi);
  set.item('GuShiZiChan', art.xianShiQiGuPiao, xianShiQiGuPiao);
  set.item('JiChengJiaChan', art.shouJiKai, shouJiKai);
  set.tapArea('jianPanTouchArea', put('keyboard', 230, 890, monitor));
  set.tapArea('shouJiTouchArea', shouJiGuan);

  // From the bottom of the heap to its top; the numbers are those of the taps that take them.
  const deeds: Node[] = [];
  for (let i = 0; i <= MORE_DEEDS; i++) {
    const place = { angle: ((i * 7) % 5) * 2 - 4 };
    const deed =
      i === MORE_DEEDS
        ? picture('fangChanZheng', art.deed, place)
        : picture(`fangChanZheng${MORE_DEEDS + 1 - i}`, art.deedInHeap, place);
    deeds.push(set.put(deed, 220 + (i % 3) * 6, 1226 - i * 17, deeds[i - 1]));
  }
  set.item('FangChanZheng', art.deedIcon, [150, 1046, 150, 200]);
  set.tapArea('fangChanZhengTouchArea', [150, 1046, 150, 200]);

  const nanyiSpine = set.stand(person('nanyiSpine', HEIR, { scale: 1.1 }), 470, 1170);
  const tooth = set.put(picture('ZuanShiYaPicture', art.diamond, HIDDEN), 482, 936, nanyiSpine);
  const nvSpine = set.stand(person('nvSpine', WOMAN), 630, 1150).face('left').loop(foldArms);
  const nanerSpine = set.stand(person('nanerSpine', RIVAL), 790, 1150).face('left');
  set.item('ZuanShiYa', art.ZuanShiYa, tooth);
  set.tapArea('yaChiTouchArea', [410, 850, 140, 140]);
  set.tapArea('nvRenTouchArea', [570, 830, 120, 310]);
  set.tapArea('huangMaoTouchArea', [730, 830, 120, 310]);

  // From the clothesline, so that no wire runs behind the hint button.
  put('cord', 780, 187);
  const dengSpine = swaying(put('dengSpine', 780, 290, nvSpine), 6, 1.2);
  set.item('YeMingZhu', art.dengSpine, [PEARL_ON_FLOOR[0] - 50, PEARL_ON_FLOOR[1] - 50, 100, 100]);
  set.tapArea('dengTouchArea', dengSpine);

  set.hangBanner(art.banner, 500, 300);
  return {
    set,
    louCengShuZi,
    chuangLianGuan,
    chuangLianKai,
    jiu,
    tv,
    openSafe,
    xianJin,
    baoXianGuiGuan,
    yiGui,
    xianShiQiYouXi,
    xianShiQiGuPiao,
    shouJiGuan,
    shouJiKai,
    tooth,
    nanyiSpine,
    nanerSpine,
    nvSpine,
    dengSpine,
    butler: set.stand(person('管家', BUTLER, HIDDEN), 226, 1130),
    ingots: [put('ingots', 270, 1190, nanyiSpine, HIDDEN), put('ingots', 720, 720, yiGui, HIDDEN)],
  };
}
