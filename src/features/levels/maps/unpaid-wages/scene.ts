/*
 * Furnishes the boss's office, seats the finds from RECORD in it, and returns the nodes that the
 * level script works with. Things that come to light later are built at once and start hidden in
 * their final places, so the script only has to show them. Fridge, boss and desk are put up before
 * the pieces that name them. The hints build a second office from the same function, so it must
 * not rely on anything outside itself.
 */
import { Blocker } from '../../../../engine';
import type { Look } from '../../../../people/look';
import { foldArms } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { boots, dirt, hardHat } from '../../../../people/wardrobe/accessories';
import { bun, shirt, shoes, shortHair, suit, trousers } from '../../../../people/wardrobe/basics';
import { balding, moustache } from '../../../../people/wardrobe/hair';
import { apron } from '../../../../people/wardrobe/modern';
import { fridge } from '../../../../props/furniture/fridge';
import { desk } from '../../../../props/furniture/tables';
import { swaying } from '../../../../props/idling';
import { HIDDEN, picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { furnishing, mapSet } from '../shared';
import art from './pictures';
import { RECORD } from './record';

const BOSS: Look = {
  body: 'fat',
  mood: 'sly',
  wears: [balding(), moustache(), suit('#54486c'), trousers('#54486c'), shoes()],
};
const WORKER: Look = {
  mood: 'angry',
  wears: [shortHair(), hardHat('#f8c83c'), shirt('#6888b8'), trousers('#48587c'), boots(), dirt()],
};
const COOK: Look = {
  woman: true,
  mood: 'cross',
  wears: [bun(), shirt('#e88078'), apron('#fffaf0'), trousers('#48587c'), shoes()],
};

/** The office of a boss who has no money, and everything else. */
export function office() {
  const set = mapSet('office', art.room);
  const { put, item } = furnishing(set, art, RECORD);

  // The four keys hang two by two, 94 apart each way, on the board painted into the room at x 136
  // to 332 and y 226 to 426.
  item('Zixingche', 188, 278);
  item('Diandongche', 282, 278);
  item('MoxingYaoshi', 188, 372);
  item('LiulingCheYaoshi', 282, 372);
  item('Tizi', 500, 290);
  item('Dahongpao', 714, 350);
  item('欧买尬包', 814, 352);
  item('Yifu', 370, 556);
  swaying(item('黄金锦鲤', 764, 560), 6, 1.1);
  item('Yinhangka', 384, 1130, undefined, { angle: 14 });

  const cooler = set.stand(fridge('冰箱', { scale: 0.9, colour: '#d8dce4' }), 210, 810);
  // The bottle lies inside the rectangle of the fridge's own tap area, which is added on the next
  // line.
  const liquor = item('GuoTou', 210, 716, cooler, HIDDEN);
  set.tapArea('bingxiangArea', [140, 500, 140, 300]);

  const laobanSpine = set.stand(person('laobanSpine', BOSS, { scale: 1.25 }), 540, 972);
  const laobanArea = set.area('laobanArea', 450, 550, 180, 310);
  const chain = put('金项链', 544, 786, laobanSpine);
  // The chain he wears and the find laid on it are separate nodes, which is why chain is returned:
  // the level hides it once the find is made.
  set.item('Jingxianlian', art.金项链, chain);
  const board = set.stand(desk('老板桌', { colour: '#9c5c38', scale: 1.4 }), 510, 1060);
  item('Jinchan', 346, 830, board);
  item('Diannao', 660, 822, board);
  const shoujiSpine = item('Shouji', 446, 846, board);
  // This one only receives the charger and is centred on the phone: 390 + 56 = 446 and 780 + 66 =
  // 846. Taps go to shoujiArea, which follows the phone itself.
  const shoujiArea1 = set.area('shoujiArea1', 390, 780, 112, 132);
  const deed = item('Fangchangzheng', 614, 966, board, HIDDEN);
  set.tapArea('shoujiArea', shoujiSpine);
  set.tapArea('choutiArea', [520, 920, 190, 100]);

  const shutSafe = put('shutSafe', 780, 1150, board);
  // The open safe lies on the very spot of the shut one and covers it when shown, so nobody has to
  // hide shutSafe.
  const openSafe = item('BaoxianguiQian', 780, 1150, shutSafe, HIDDEN);
  set.tapArea('baoxianguiArea', shutSafe);

  const worker = set.stand(person('工人', WORKER, { scale: 1.1 }), 244, 1240).loop(foldArms);
  const cook = set
    .stand(person('厨娘', COOK, { scale: 0.9 }), 800, 1050)
    .face('left')
    .loop(foldArms);
  const placard = put('placard', 244, 1130, worker, { angle: 4 });

  const charger = put('充电器', 485, 1186, board);
  // The level sets the swatter back to this same angle after a blow, so change both.
  const changyinpai = put('changyinpai', 566, 1160, board, { angle: -20 });
  // Blocker keeps taps on the close-up from reaching the desk behind it, such as the drawer.
  const closeUp = set.addChild(
    picture('手机特写', art.手机特写, { ...set.at(580, 1036), ...HIDDEN })
      .with(PopIn)
      .with(Blocker),
  );
  set.hangBanner(art.banner, 500, 296);
  return {
    set,
    cooler,
    liquor,
    laobanSpine,
    laobanArea,
    chain,
    worker,
    cook,
    wages: put('wages', 530, 850, shoujiSpine, HIDDEN),
    placard,
    board,
    shoujiSpine,
    shoujiArea1,
    deed,
    openSafe,
    charger,
    changyinpai,
    closeUp,
  };
}
