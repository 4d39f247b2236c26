import { held, inFarHand } from '../../../../people/look';
import { person } from '../../../../people/person';
import { dog } from '../../../../props/animals/dog';
import { bed } from '../../../../props/furniture/bed';
import { television } from '../../../../props/furniture/television';
import { bobbing } from '../../../../props/idling';
import { HIDDEN, picture } from '../../../../ui/build';
import { furnishing, mapSet } from '../shared';
import { BUTLER, OWNER, VALUER } from './cast';
import art from './pictures';
import { RECORD } from './record';

/** Their x on the plank: each lies below what it works on. */
const TOOLS = [
  ['chuiZi', 190],
  ['luoSiDao', 275],
  ['gouYiFu', 365],
  ['huLuAn', 465],
  ['zhuanTou', 560],
  ['jianDao', 650],
  ['huangYouQi', 736],
  ['caiDao', 818],
] as const;

/** A hovel, on the day that the valuer calls. */
export function hovel() {
  const set = mapSet('hovel', art.room);
  const { put } = furnishing(set, art, RECORD);

  const fangJianShui = put('fangJianShui', 500, 876, set.backdrop, HIDDEN);
  const ring = bobbing(put('泳圈', 660, 930, undefined, HIDDEN));
  const shuiGuan = put('shuiGuan', 815, 400);
  const poShuiGuan = put('poShuiGuan', 815, 400, undefined, HIDDEN);
  const chuangLian = put('chuangLian', 385, 350);
  const guangXian = put('guangXian', 385, 410, undefined, HIDDEN);
  const baiLuoBo = put('baiLuoBo', 385, 538, undefined, { angle: 70 });
  const huLuoBo = put('huLuoBo', 385, 504, undefined, HIDDEN);
  const dianShiJi = set.stand(television('电视', { scale: 0.8 }), 580, 452);
  const diaoXiang = put('diaoXiang', 195, 530);
  const arm = put('胳膊', 238, 428, diaoXiang);
  const penZai = put('penZai', 615, 610);
  const maTong = put('maTong', 755, 660);
  const jinMaTong = put('jinMaTong', 755, 660, undefined, HIDDEN);
  const chuangSpine = set.stand(bed('chuangSpine', { scale: 0.75 }), 410, 790);
  const ningLuoSiSpine = put('ningLuoSiSpine', 272, 736, chuangSpine);

  const guanjiaSpine = set.stand(person('guanjiaSpine', BUTLER, { scale: 0.92 }), 200, 1120);
  const gou = set.stand(dog('gou', {}), 345, 1110);
  const gouShenShangYi = gou.skeleton.attach(
    picture('gouShenShangYi', art.gouShenShangYi, HIDDEN),
    'trunk',
  );
  const fangZhu = set.stand(person('fangZhu', OWNER, { scale: 0.92 }), 490, 1120);
  const huLuLiang = put('huLuLiang', 548, 1030, fangZhu, HIDDEN);
  const xiazhuSpine = set
    .stand(person('xiazhuSpine', VALUER, { scale: 0.92 }), 795, 1120)
    .face(fangZhu);
  xiazhuSpine.wear(inFarHand(held(art.账本)));

  set.item('DuBiDiaoXiang', art.半身像, [135, 370, 120, 300]);
  set.item('TianRanYongChi', art.泳圈, ring);
  set.item('HuangJinMaTong', art.jinMaTong, jinMaTong);
  set.item('AnBaoQuan', art.安保犬, [290, 970, 150, 140]);
  set.item('DaLuoBo', art.huLuoBo, huLuoBo);
  set.item('GuanJia', art.管家, [140, 820, 130, 300]);
  set.item('HuLu', art.huLuLiang, huLuLiang);
  set.item('DianShiJi', art.电视机, [490, 300, 180, 150]);
  set.item('YaoYaoChuang', art.摇摇床, [260, 660, 300, 130]);
  set.item('PenZai', art.迎客松, [550, 510, 124, 200]);
  set.tapArea('chuangLianTouchArea', chuangLian);
  set.tapArea('guanJiaTouchArea', [140, 820, 130, 300]);

  for (const [tool, x] of TOOLS) put(tool, x, 1186);
  set.hangBanner(art.banner, 500, 200);
  return {
    set,
    fangJianShui,
    ring,
    shuiGuan,
    poShuiGuan,
    chuangLian,
    guangXian,
    baiLuoBo,
    huLuoBo,
    dianShiJi,
    diaoXiang,
    arm,
    penZai,
    maTong,
    jinMaTong,
    chuangSpine,
    ningLuoSiSpine,
    guanjiaSpine,
    gou,
    gouShenShangYi,
    fangZhu,
    huLuLiang,
    xiazhuSpine,
    screwArea: set.area('screwArea', 212, 676, 120, 120),
    valve: set.area('阀门', 790, 380, 60, 90),
    tvArea: set.area('tvArea', 480, 290, 190, 170),
  };
}
