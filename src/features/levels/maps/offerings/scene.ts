import { kneel } from '../../../../people/movements/basics';
import { beg } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { chestOfDrawers } from '../../../../props/furniture/cabinets';
import { table } from '../../../../props/furniture/tables';
import { wardrobe } from '../../../../props/furniture/wardrobe';
import { swaying } from '../../../../props/idling';
import { HIDDEN } from '../../../../ui/build';
import { furnishing, mapSet } from '../shared';
import { GRANDPA, GRANDSON } from './cast';
import art from './pictures';
import { RECORD } from './record';
import room from './room.pictures';

const WOOD = { colour: '#c08858' } as const;

/** The grandson's room with the basin, and above its smoke the grandfather's in the underworld. */
export function twoWorlds() {
  const set = mapSet('twoWorlds', room.home);
  const { put, item } = furnishing(set, art, RECORD);
  const grandpa = set.stand(person('grandpaSpine', GRANDPA, { scale: 0.9 }), 500, 470);

  const niuTou = put('niuTou', 245, 686);
  const oxInLove = put('oxInLove', 245, 686, niuTou, HIDDEN);
  const chuangLian = put('chuangLian', 255, 684, oxInLove);
  const niuTouYingZi = swaying(put('niuTouYingZi', 250, 682, chuangLian), 3, 1.2);
  const huJiao = item('HuJiao', 342, 736, niuTouYingZi, HIDDEN);
  const windowArea = set.tapArea('chuangHuTouchArea', [140, 580, 230, 210]);

  item('KongTiao', 520, 604);
  const chest = set.stand(chestOfDrawers('chouTi', { ...WOOD, scaleX: 1, scaleY: 0.8 }), 520, 930);
  item('DianNao', 492, 700, chest);
  const fangChanZheng = put('fangChanZheng', 520, 856, chest, HIDDEN);
  const drawerArea = set.tapArea('chouTiTouchArea', [430, 770, 180, 150]);

  const yiGui = set.stand(wardrobe('yiGui', { ...WOOD, scale: 0.8 }), 756, 930);
  const zhiQian = item('ZhiQian', 770, 850, yiGui, HIDDEN);
  const wardrobeArea = set.tapArea('yiGuiTouchArea', [660, 590, 200, 280]);
  item('YinXiang', 190, 950);

  const teaTable = set.stand(table('茶几', { ...WOOD, scale: 0.9 }), 740, 1150);
  item('FangBianMian', 662, 996, teaTable);
  put('kaFei', 740, 1004, teaTable);
  item('ShenBaoPian', 818, 988, teaTable);
  item('LaTiao', 826, 1190);
  put('yan', 440, 1210);
  item('ShouJi', 566, 704, chest);
  const jiLuPian = put('jiLuPian', 184, 1170);
  const guiChaiZheng = item('GuiChaiZheng', 720, 1186, undefined, HIDDEN);

  const huoPen = put('huoPen', 516, 1120);
  const huoPenTouchArea = set.area('huoPenTouchArea', 395, 1020, 230, 160);
  const daHuoJi = put('daHuoJi', 636, 1190);
  const grandson = set.stand(person('孙子', GRANDSON).starts(kneel).loop(beg), 316, 1190);

  set.hangBanner(art.banner, 500, 640);
  return {
    set,
    grandpa,
    grandson,
    niuTou,
    oxInLove,
    chuangLian,
    niuTouYingZi,
    huJiao,
    windowArea,
    chest,
    fangChanZheng,
    drawerArea,
    yiGui,
    zhiQian,
    wardrobeArea,
    jiLuPian,
    guiChaiZheng,
    huoPen,
    huoPenTouchArea,
    daHuoJi,
  };
}

export type Stage = ReturnType<typeof twoWorlds>;
