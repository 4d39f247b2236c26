/*
 * Builds the room and returns the nodes that the level script moves, shows and hides. Things that
 * change are put in twice, once as they are and once hidden in their later state, mostly on the
 * same spot. Names passed to item come from RECORD, and those passed to put are keys of the
 * pictures. The script calls house() for the game and also hands the function to mapHints, so it
 * should go on building everything afresh and keep no state outside itself.
 */
import type { Look } from '../../../../people/look';
import { foldArms } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { boots, dirt, hardHat } from '../../../../people/wardrobe/accessories';
import { perm, shirt, shortHair, trousers } from '../../../../people/wardrobe/basics';
import { gloves, pyjamas, slippers } from '../../../../people/wardrobe/modern';
import { cat } from '../../../../props/animals/cat';
import { fridge } from '../../../../props/furniture/fridge';
import { swaying } from '../../../../props/idling';
import { HIDDEN } from '../../../../ui/build';
import { furnishing, mapSet } from '../shared';
import art from './pictures';
import { RECORD } from './record';

const DECORATOR: Look = {
  mood: 'angry',
  wears: [
    shortHair(),
    hardHat(),
    dirt(),
    shirt('#4878a8'),
    gloves('#fff'),
    trousers('#4878a8'),
    boots(),
  ],
};
const OWNER: Look = {
  woman: true,
  mood: 'smug',
  wears: [perm(), pyjamas('#f098b0'), trousers('#f098b0'), slippers('#d85878')],
};

/** A house just done up, in midwinter, and the man who has not been paid for it. */
export function house() {
  const set = mapSet('house', art.house, { far: [760, 1], near: [1200, 1.28] });
  const { put, item } = furnishing(set, art, RECORD);

  // Centred on the winter view painted into the house picture. windowArea below has the same
  // middle: 142 + 125 = 267 and 196 + 125 = 321.
  const glass = put('window', 267, 321);
  const chuanghuSpine = item('ChuangHu', 267, 321).set(HIDDEN);
  // Only the hole in the wall, which can't be collected. What the player finds is the rubble,
  // suiQiangXie, lower down in the room.
  const lanQiang = put('lanQiang', 480, 320).set({ ...HIDDEN, scale: 0.84 });
  swaying(item('FangXiangPan', 722, 376), 8, 1.4);

  set.stand(fridge('bingXiang', { scale: 0.84, colour: '#f08070' }), 200, 778);
  // The fridge is a figure with no picture under its own name, so its item gets an icon and a
  // rectangle by hand: x from 128 to 272, with the fridge's 200 in the middle, and y from 476 to
  // 772, just above its foot at 778.
  set.item('BingXiang', art.fridgeIcon, [128, 476, 144, 296]);
  item('GangQin', 408, 680);
  item('QingHuaCi', 534, 748);
  const suiQiangXie = item('QiangMianCaiLiao', 298, 794).set(HIDDEN);
  const maTong = item('MaTong', 806, 706);
  const jinDan = item('JinDan', 784, 680, maTong).set(HIDDEN);

  // Hides the screed painted into the house: the tile reaches from x 130 to 308, the screed from
  // 134 to 304. Moving one means moving the other.
  const lanDiBan = put('lanDiBan', 220, 900);
  const lanDiBanChaDian = item('DiBanZhuan', 220, 900).set(HIDDEN);
  const diTan = put('diTan', 256, 1066);
  const diTanKai = put('diTanKai', 256, 1066).set(HIDDEN);
  const huangJin = item('HuangJin', 270, 1040).set(HIDDEN);
  set.stand(cat('猫', {}, { scale: 0.8 }), 288, 1238);

  const owner = set.stand(person('dasaoSpine', OWNER), 644, 1030).face('left').loop(foldArms);
  const beiZi = put('beiZi', 640, 880, owner).set({ scale: 1.2 });
  swaying(beiZi, 2, 1.2);
  // Both tubs stand on one point, and the script hides this one when the milk bath appears.
  const yuGang = item('YuGangZhengChang', 716, 1120);
  const niuNaiYuGang = item('YuGangNiuNai', 716, 1120).set(HIDDEN);
  const decorator = set.stand(person('liyoutianSpine', DECORATOR), 408, 1234);
  // The swing in the level script ends at this same angle; with another value the spade would hang
  // differently after its first blow.
  const chanZi = put('chanZi', 473, 1078, decorator).set({ angle: -20 });

  const haul = put('haul', 660, 1090, owner, HIDDEN);
  set.hangBanner(art.banner, 500, 520);
  return {
    set,
    glass,
    chuanghuSpine,
    lanQiang,
    suiQiangXie,
    maTong,
    jinDan,
    lanDiBan,
    lanDiBanChaDian,
    diTan,
    diTanKai,
    huangJin,
    yuGang,
    niuNaiYuGang,
    decorator,
    owner,
    haul,
    chanZi,
    beiZi,
    crackArea: set.area('lieFengTouchArea', 402, 206, 156, 230),
    windowArea: set.area('chuangHuTouchArea', 142, 196, 250, 250),
    floorArea: set.area('lanDiBanTouchArea', 124, 820, 196, 160),
    ownerArea: set.tapArea('daSaoTouchArea', [584, 600, 136, 220]),
  };
}
