import type { Look } from '../../../../people/look';
import { foldArms } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { boots, dirt, hardHat } from '../../../../people/wardrobe/accessories';
import { perm, shirt, shortHair, trousers } from '../../../../people/wardrobe/basics';
import { gloves, pyjamas, slippers } from '../../../../people/wardrobe/modern';
import { fridge } from '../../../../props/furniture/fridge';
import { swaying } from '../../../../props/idling';
import { HIDDEN } from '../../../../ui/build';
import { furnishing, mapSet, remark } from '../shared';
import art from './pictures';
import { RECORD, REMARKS } from './record';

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
  const set = mapSet('house', art.house);
  const { put, item } = furnishing(set, art, RECORD);

  const glass = put('window', 275, 345);
  const chuanghuSpine = item('ChuangHu', 275, 345).set(HIDDEN);
  const lanQiang = put('lanQiang', 530, 360).set(HIDDEN);
  const suiQiangXie = item('QiangMianCaiLiao', 440, 712).set(HIDDEN);
  swaying(item('FangXiangPan', 760, 340), 5, 1.4);
  item('GangQin', 260, 668);
  item('QingHuaCi', 812, 900);
  const maTong = item('MaTong', 560, 690);
  const jinDan = item('JinDan', 538, 668, maTong).set(HIDDEN);
  set.stand(fridge('bingXiang', { scale: 0.9, colour: '#a8d8c8' }), 780, 770);
  set.item('BingXiang', art.fridgeIcon, [710, 460, 140, 300]);

  const lanDiBan = put('lanDiBan', 218, 903);
  const lanDiBanChaDian = item('DiBanZhuan', 218, 903).set(HIDDEN);
  const diTan = remark(put('diTan', 300, 1184), REMARKS.carpet);
  remark(set.area('baoBao', 490, 790, 130, 150), REMARKS.bags);
  remark(set.area('mao', 486, 1126, 106, 106), REMARKS.cat);
  const diTanKai = put('diTanKai', 300, 1184).set(HIDDEN);
  const huangJin = item('HuangJin', 336, 1184).set(HIDDEN);
  const yuGang = item('YuGangZhengChang', 700, 1156);
  const niuNaiYuGang = item('YuGangNiuNai', 700, 1156).set(HIDDEN);

  const decorator = set.stand(person('liyoutianSpine', DECORATOR), 380, 1120);
  const owner = set.stand(person('dasaoSpine', OWNER), 680, 1090).face('left').loop(foldArms);
  const chanZi = put('chanZi', 456, 996, decorator).set({ angle: -20 });
  const beiZi = put('beiZi', 676, 962, owner);
  swaying(beiZi, 2, 1.2);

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
    chanZi,
    beiZi,
    crackArea: set.area('lieFengTouchArea', 440, 250, 180, 230),
    windowArea: set.area('chuangHuTouchArea', 150, 220, 250, 250),
    floorArea: set.area('lanDiBanTouchArea', 124, 824, 190, 160),
    ownerArea: set.tapArea('daSaoTouchArea', [620, 750, 120, 260]),
  };
}
