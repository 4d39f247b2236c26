import { Mask, Node } from '../../../../engine';
import type { Look } from '../../../../people/look';
import { foldArms } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { pig } from '../../../../props/animals/pig';
import { bed } from '../../../../props/furniture/bed';
import { cupboard, nightstand } from '../../../../props/furniture/cabinets';
import { table } from '../../../../props/furniture/tables';
import { group, HIDDEN, type Place } from '../../../../ui/build';
import { furnishing, mapSet } from '../shared';
import { BOSS, BOSSES_WIFE, FISHMONGER } from './cast';
import art from './pictures';
import { RECORD } from './record';

/** A person in a node whose anchor is his middle, so that he drags and drops like a thing. */
function figure(name: string, look: Look, place: Place = {}) {
  const doll = person(`${name}Spine`, look, { y: -170 });
  return Object.assign(group(name, { width: 170, height: 340, ...place }, [doll]), { doll });
}

/** The boss's bedroom. He is "not at home": he crouches outside the window. */
export function bedroom() {
  const set = mapSet('bedroom', art.room);
  const { put, item } = furnishing(set, art, RECORD);

  const outside = set.put(new Node('窗外').set({ width: 420, height: 270 }).with(Mask), 640, 375);
  const laoBan = outside.addChild(figure('laoBan', BOSS, { y: -200 }));
  const shadows = [
    laoBan.doll.silhouette('老板影子').set({ x: 10, y: -235 }),
    person('大嫂', BOSSES_WIFE, { x: -150, y: -235 }).silhouette('大嫂影子'),
  ];
  const renYing = outside.addChild(group('renYing', HIDDEN, shadows));

  item('ZhaoPian', 345, 330);
  const zhuTou = put('zhuTou', 202, 320);
  const zhuTouMeiYa = put('zhuTouMeiYa', 202, 320, undefined, HIDDEN);
  const zhuTouJinYa = item('JinYa', 214, 386, zhuTou, HIDDEN);
  set.tapArea('zhuTouTouchArea', zhuTou);

  const guiZi = set.stand(cupboard('guiZi', { colour: '#b87848' }), 240, 750);
  const baYinHe = item('BaYinHeWanJu', 190, 522, guiZi);
  const aWangHanBao = item('MiZhiXiaoHanBao', 190, 522, guiZi, HIDDEN);
  const chuiZi = put('chuiZi', 275, 666, guiZi, HIDDEN);
  set.tapArea('guiZiTouchArea', [140, 606, 200, 140]);
  item('NiuMa', 450, 580, set.stand(nightstand('床头柜', { colour: '#b87848' }), 450, 734));
  set.item('XiangJi', art.相机, put('zipaiGan', 805, 670));

  const chuang = set.stand(bed('chuang', { quiltColour: '#e87888', scale: 0.9 }), 325, 960);
  const poChuang = put('poChuang', 325, 870, chuang, { ...HIDDEN, scale: 0.85 });
  const dongYu = item('DongYu', 320, 915, poChuang, HIDDEN);
  const chuangTouchArea = set.area('chuangTouchArea', 130, 790, 340, 170);
  const diZhuan = put('diZhuan', 270, 1050);
  const poDiBan = put('poDiBan', 270, 1050, undefined, HIDDEN);
  const qingShu = item('QingShu', 270, 1040, poDiBan, HIDDEN);
  const yongJin = item('YongJin', 310, 1170, undefined, HIDDEN);

  const daSao = set.put(figure('daSao', BOSSES_WIFE), 650, 730);
  daSao.doll.loop(foldArms);
  const zuanJie = item('ZuanJie', 770, 870, undefined, HIDDEN);
  const teaTable = set.stand(table('茶几', { colour: '#b87848', scale: 0.85 }), 730, 1120);
  item('YanHuiGang', 790, 976, teaTable);
  const heiSuan = put('heiSuan', 670, 966, teaTable);
  const hanBao = put('hanBao', 190, 1166);
  const zhu = set.stand(pig('猪', {}, { scaleX: -1 }), 760, 1230);
  set.tapArea('zhuTouchArea', [680, 1110, 160, 120]);

  const fishmonger = set.stand(person('鱼贩', FISHMONGER), 510, 1232);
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
    fishmonger,
  };
}
