import { Taken, User } from '../../../core/save';
import { GameType, PrefabManage } from '../../../core/screens';
import { dance } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { steam } from '../../../props/effects/clouds';
import { notes } from '../../../props/effects/signs';
import { ChaChangAutoShouYiConfig, MainTaskIdEnum, TaskManager } from '../../../rules';
import { isTaken } from '../../../rules/story/progress';
import type { Building, Income } from '../shared/map';
import { SINGER } from './looks';
import outskirts from './outskirts.pictures';
import palaces from './palaces.pictures';

const ownsPlantation = () => User.getUserHeTong().buyChaChang;

/** A place in the city. Its sign turns red once it is taken. */
const inCity = (sign: string, place: Taken) => ({
  sign,
  node: `林家${sign}`,
  bought: { sign, node: `秦家${sign}`, when: () => isTaken(place) },
});

/** While it is under attack, it is entered from the battlefield. */
function clickJiaLiGongEvent(): void {
  if (!TaskManager.isCurrentTask(MainTaskIdEnum.TakeSingersPalace)) {
    PrefabManage.open(GameType.JiaLiGong);
  }
}

export const BUILDINGS: Building[] = [
  {
    name: 'rk_qinWangLing',
    sign: '秦王陵',
    at: [284, 368],
    picture: outskirts.tomb,
    screen: GameType.QinWangLing,
  },
  {
    name: 'rk_wangGong',
    sign: '林王宫',
    at: [506, 412],
    picture: palaces.linPalace,
    bought: { when: () => isTaken(Taken.RoyalPalace), sign: '秦王宫', picture: palaces.qinPalace },
    enter: () => PrefabManage.showTextTips('等待剧情解锁'),
  },
  {
    name: 'rk_wangHouGong',
    ...inCity('王后宫', Taken.QueensPalace),
    at: [300, 588],
    picture: palaces.queensPalace,
    screen: GameType.WangHouGong,
  },
  {
    name: 'rk_chuJunGong',
    ...inCity('储君宫', Taken.PrincesPalace),
    at: [706, 588],
    picture: palaces.princesPalace,
    screen: GameType.FKSC_Level1,
  },
  {
    name: 'rk_yuHuaYuan',
    ...inCity('御花园', Taken.Garden),
    at: [294, 790],
    picture: palaces.garden,
    screen: GameType.BaiCaoJi,
  },
  {
    name: 'rk_jiaLiGong',
    ...inCity('佳丽宫', Taken.SingersPalace),
    at: [710, 790],
    picture: palaces.stage,
    screen: GameType.JiaLiGong,
    enter: clickJiaLiGongEvent,
    life(node) {
      node.addChild(person('singer', SINGER, { y: 26, scale: 0.17 }).mood('happy').loop(dance));
      notes(node, { lasting: true, x: 30, y: 70, scale: 0.45 });
    },
  },
  {
    name: 'rk_chuShiBuLuo',
    sign: '楚氏部落',
    at: [300, 1126],
    picture: outskirts.chuTribe,
    screen: GameType.ChaChang,
    bought: { when: ownsPlantation, sign: '秦氏部落', picture: outskirts.qinTribe },
    contract: () => PrefabManage.open(GameType.ChaChangHeTong),
    life: (node) => steam(node, { lasting: true, x: -84, y: 60, scale: 0.3 }),
  },
];

export const INCOMES: Income[] = ChaChangAutoShouYiConfig.map((row) => ({
  ...row,
  isBought: ownsPlantation,
  at: [290, 948],
}));
