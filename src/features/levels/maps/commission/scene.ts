import { Mask, Node } from '../../../../engine';
import { held, type Look } from '../../../../people/look';
import { foldArms } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { pig } from '../../../../props/animals/pig';
import { notes } from '../../../../props/effects/signs';
import { cupboard } from '../../../../props/furniture/cabinets';
import { stool } from '../../../../props/furniture/seats';
import { table } from '../../../../props/furniture/tables';
import { group, HIDDEN, type Place } from '../../../../ui/build';
import { furnishing, mapSet } from '../shared';
import { BOSS, BOSSES_WIFE, DAUGHTER, FISHMONGER } from './cast';
import art from './pictures';
import { RECORD } from './record';

const WALNUT = { colour: '#a86850' } as const;

/** A person in a node whose anchor is his middle, so that he drags and drops like a thing. */
function figure(name: string, look: Look, place: Place = {}) {
  const doll = person(`${name}Spine`, look, { y: -170 });
  return Object.assign(group(name, { width: 170, height: 340, ...place }, [doll]), { doll });
}

/** The boss's bedroom at night. He is "not at home": he crouches outside the window. */
export function bedroom() {
  const set = mapSet('bedroom', art.room, { far: [780, 1], near: [1230, 1.3] });
  const { put, item } = furnishing(set, art, RECORD);

  const outside = set.put(new Node('窗外').set({ width: 370, height: 270 }).with(Mask), 590, 345);
  const laoBan = outside.addChild(figure('laoBan', BOSS, { y: -202 }));
  const shadows = [
    laoBan.doll.silhouette('老板影子').set({ x: 10, y: -235 }),
    person('大嫂', BOSSES_WIFE, { x: -150, y: -235 }).silhouette('大嫂影子'),
  ];
  const renYing = outside.addChild(group('renYing', HIDDEN, shadows));

  item('ZhaoPian', 330, 290);
  const zhuTou = put('zhuTou', 200, 290);
  const zhuTouMeiYa = put('zhuTouMeiYa', 200, 290, undefined, HIDDEN);
  const zhuTouJinYa = item('JinYa', 212, 372, zhuTou, HIDDEN);
  set.tapArea('zhuTouTouchArea', zhuTou);
  put('zipaiGan', 814, 630);
  set.item('XiangJi', art.相机, [760, 496, 110, 100]);

  const guiZi = set.stand(cupboard('guiZi', WALNUT), 248, 770);
  item('NiuMa', 248, 554, guiZi);
  const chuiZi = put('chuiZi', 250, 690, guiZi, HIDDEN);
  set.tapArea('guiZiTouchArea', [148, 626, 200, 140]);

  const chuang = put('chuang', 698, 746);
  const poChuang = put('poChuang', 698, 746, chuang, HIDDEN);
  const dongYu = item('DongYu', 706, 800, poChuang, HIDDEN);
  const chuangTouchArea = set.area('chuangTouchArea', 510, 740, 360, 180);
  const diZhuan = put('diZhuan', 680, 1004);
  const poDiBan = put('poDiBan', 680, 1004, undefined, HIDDEN);
  const qingShu = item('QingShu', 680, 990, poDiBan, HIDDEN);

  const daSao = set.put(figure('daSao', BOSSES_WIFE, { scale: 1.08 }), 524, 766);
  daSao.doll.loop(foldArms);
  const zuanJie = item('ZuanJie', 622, 900, daSao, HIDDEN);

  const pedestal = set.stand(stool('凳子', WALNUT), 186, 1222);
  const baYinHe = item('BaYinHeWanJu', 186, 1070, pedestal);
  notes(baYinHe, { lasting: true, silent: true });
  const aWangHanBao = item('MiZhiXiaoHanBao', 186, 1070, pedestal, HIDDEN);
  const daughter = set.stand(person('瑶瑶', DAUGHTER), 296, 1232).face('left');
  const fishmonger = set.stand(person('鱼贩', FISHMONGER), 396, 1180).hold(held(art.bill));
  const yongJin = item('YongJin', 410, 1180, daughter, HIDDEN);

  const zhu = set.stand(pig('猪', {}, { scale: 0.78 }), 580, 1228).face('left');
  set.tapArea('zhuTouchArea', zhu);
  const teaTable = set.stand(table('茶几', { ...WALNUT, scale: 0.7 }), 764, 1220);
  item('YanHuiGang', 712, 458, outside);
  const hanBao = put('hanBao', 706, 1070, teaTable);
  const heiSuan = put('heiSuan', 818, 1072, teaTable);

  set.hangBanner(art.banner, 500, 420);
  return {
    set,
    laoBan,
    renYing,
    shadows,
    zhuTou,
    zhuTouMeiYa,
    zhuTouJinYa,
    guiZi,
    baYinHe,
    aWangHanBao,
    chuiZi,
    chuang,
    poChuang,
    dongYu,
    chuangTouchArea,
    diZhuan,
    poDiBan,
    qingShu,
    yongJin,
    daSao,
    zuanJie,
    heiSuan,
    hanBao,
    zhu,
    daughter,
    fishmonger,
  };
}
