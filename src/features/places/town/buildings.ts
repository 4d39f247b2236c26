/*
 * Lists what stands in the town and what earns money there, as data for the shared map code:
 * putBuildings() takes BUILDINGS and incomeBubbles() takes INCOMES. Conditions such as a lease are
 * given as functions, so they are checked when the map asks and not when this module loads.
 */
import { GuideStage, User } from '../../../core/save';
import { GameType } from '../../../core/screens';
import type { Node } from '../../../engine';
import { steam } from '../../../props/effects/clouds';
import { AutoShouYiConfig, isLeased } from '../../../rules';
import { passGuideStep } from '../../../rules/story/progress';
import { picture } from '../../../ui/build';
import { type Building, type Income, leaseContract, twinkling } from '../shared/map';
import life from './life.pictures';
import outskirts from './outskirts.pictures';
import streets from './streets.pictures';

/**
 * Points count from the building's own node. The last argument grows with the index, 0.5, 0.7,
 * 0.9, so that neighbouring glints differ in their timing.
 */
const glints = (node: Node, ...points: [x: number, y: number][]) =>
  node.addChildren(
    ...points.map(([x, y], index) =>
      twinkling(picture('glint', life.glint, { x, y }), 0.5 + index * 0.2),
    ),
  );

/**
 * Places are in the coordinates of the ground picture, so a building moves together with the roads
 * painted there. Names serve as node names: town() looks up "lajitong" by its own. Where a
 * building can be leased, the key in bought.when and the one in leaseContract() must be the same,
 * as with "buyCT" for the fishery, or the sign would not follow the contract.
 */
export const BUILDINGS: Building[] = [
  {
    name: 'shoulie',
    sign: '长白山脉',
    at: [306, 404],
    picture: outskirts.mountain,
    screen: GameType.ShouLieChang,
    newsBelow: 92,
  },
  {
    name: 'shilaiyunzhuan',
    sign: '时来运转',
    at: [502, 384],
    picture: outskirts.luckyPavilion,
    screen: GameType.HaoYunBaoPeng,
    gate: false,
    life: (node) => glints(node, [-46, 112], [40, 122]),
  },
  {
    name: 'binghu',
    sign: '冰雪世界',
    at: [702, 408],
    picture: outskirts.icePalace,
    screen: GameType.BingHu,
    life: (node) => glints(node, [-64, 126], [14, 146], [74, 70]),
  },
  {
    name: 'diaoyu',
    sign: '松花江畔',
    at: [302, 626],
    picture: outskirts.fishery,
    screen: GameType.HJHA,
    bought: { when: () => isLeased('buyCT'), sign: '顾氏水产', picture: outskirts.ownFishery },
    contract: leaseContract('buyCT'),
  },
  {
    name: 'kuaidi',
    sign: '小鸟快递',
    at: [704, 646],
    picture: outskirts.depot,
    screen: GameType.NiFengKuaiDi,
    bought: { when: () => isLeased('buyKDZ'), sign: '顾氏快递', picture: outskirts.ownDepot },
    contract: leaseContract('buyKDZ'),
  },
  {
    name: 'xiaomaibu',
    sign: '小卖部',
    at: [292, 872],
    picture: streets.grocery,
    screen: GameType.XiaoMaibu,
    life: (node) => steam(node, { lasting: true, x: 47, y: 148, scale: 0.36 }),
  },
  {
    name: 'ditan',
    sign: '地摊',
    at: [490, 872],
    picture: streets.stall,
    screen: GameType.DiTanMaiHuo,
  },
  {
    name: 'daluosi',
    sign: '技工学院',
    at: [708, 872],
    picture: streets.school,
    screen: GameType.Game_dls,
  },
  {
    name: 'lajitong',
    sign: '垃圾桶',
    at: [276, 1106],
    picture: streets.bins,
    screen: GameType.FanLaji,
    // Completes the guide step whose target in town() is this same building.
    whenTapped: () => passGuideStep(GuideStage.Rubbish),
  },
  {
    name: 'taofen',
    sign: '管道疏通',
    at: [440, 1114],
    picture: streets.sewerWorks,
    screen: GameType.TaoFen,
    bought: { when: () => isLeased('buyXSD'), sign: '顾氏环卫', picture: streets.ownSewerWorks },
    contract: leaseContract('buyXSD'),
  },
  {
    name: 'xinniankuaile',
    sign: '新年红包',
    at: [604, 1106],
    picture: streets.raceGate,
    screen: GameType.SaiChe,
  },
];

/**
 * Keys must equal the moneyNode of the rows in AutoShouYiConfig. A new row needs an entry here,
 * because the cast below keeps the compiler from reporting a missing one. Each bubble floats about
 * 150 to 170 units above its building: the depot at y 646 has its bubble at 478.
 */
const BUBBLES: Record<string, Income['at']> = {
  收益_快递: [724, 478],
  收益_松花江: [274, 478],
  收益_下水道: [452, 962],
};

export const INCOMES: Income[] = AutoShouYiConfig.map((row) => ({
  ...row,
  at: BUBBLES[row.moneyNode] as Income['at'],
  // Reads the contracts at each call, so a purchase made after loading counts as well.
  isBought: () => User.getUserHeTong()[row.contract],
}));
