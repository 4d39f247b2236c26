/*
 * Checks the planting and picking of daily plots for tea, beds and trees, and the contents of the
 * catalogue. The tests share one save, so each starts from a fresh one with the same random seed.
 * The dealer's order and the bag have to be set up before the first look at the plots, because
 * that look plants them.
 */
import { beforeEach, expect, it } from 'vitest';
import { idsOf } from '../../../../tests/goods';
import { User } from '../../../core/save';
import { seedRandom, stage } from '../../../engine';
import {
  BagManager,
  type DealerArea,
  Good,
  InterfaceManager,
  MainTaskIdEnum,
  TaskManager,
} from '../../../rules';
import { BEDS, catalogue, TREES } from '../herbs/rules';
import { TEA_PLOTS } from '../tea/rules';

const KINDS = { tea: TEA_PLOTS, beds: BEDS, trees: TREES };
/** That the dealer orders first, and that no video is needed for. */
const TEAS = ['西湖龙井', '洞庭碧螺春', '信阳毛尖', '安化黑茶'];
const goodsOn = (kind: keyof typeof KINDS) => KINDS[kind].today().map(({ goodId }) => goodId);

beforeEach(() => {
  stage.clear();
  User.initiUser_custom();
  seedRandom(1);
});

// A row gives the dealer's area, the goods in the bag and the ordered goods that must then be
// planted. With two of the four teas held, only the other two are expected; an order for another
// area brings none.
it.each<[keyof typeof KINDS, DealerArea, held: string[], planted: string[], count: number]>([
  ['tea', '秦氏部落', [], TEAS, 6],
  ['tea', '秦氏部落', ['西湖龙井', '信阳毛尖'], ['洞庭碧螺春', '安化黑茶'], 6],
  ['tea', '御花园', [], [], 6],
  ['beds', '御花园', [], ['肉苁蓉', '铁皮石斛', '冬虫夏草', '灵芝草'], 6],
  ['beds', '御花园2', [], [], 6],
  ['trees', '御花园2', [], ['扶桑树', '不死树', '人参果树'], 3],
])('plants what the dealer lacks: %s, order %s, holding %j', (kind, area, held, planted, count) => {
  InterfaceManager.setDaoyeList(area);
  for (const goodId of idsOf(...held)) BagManager.addBagList({ goodId, goodNum: 1 });
  const goods = goodsOn(kind);
  const ordered = new Set(
    goods.filter((goodId) => BagManager.getJuQingGoodConfig(goodId)?.isCanFreeOut),
  );
  expect(goods).toHaveLength(count);
  expect([...ordered].sort()).toEqual(idsOf(...planted));
});

it("brings the task's tea only for a video, and then beside the dealer's four", () => {
  InterfaceManager.setDaoyeList('秦氏部落');
  TaskManager.startMainTask(MainTaskIdEnum.PickManualTeas);
  // The draw is random, so one round would prove little. Each replanting replaces all plots, and
  // no new day is needed between rounds.
  for (let round = 0; round < 30; round++) {
    TEA_PLOTS.replant(false);
    expect(goodsOn('tea').filter((goodId) => goodId > 2700)).toEqual([]);
    TEA_PLOTS.replant(true);
    // The dealer's four and the task's tea fill five of the six plots. The check leaves the sixth
    // open, and the order too, as the plots are shuffled.
    expect(goodsOn('tea')).toEqual(expect.arrayContaining(idsOf(Good.ShaolinTea, ...TEAS)));
  }
});

it('leaves a garden bare once its last plot is picked', () => {
  // A plot is found by identity, and picking one leaves the others the same objects, so the list
  // read before the loop serves for all three.
  for (const plot of TREES.today()) TREES.markPicked(plot);
  // Picked plots stay in the list with a count of 0. Only an empty list is planted anew, so
  // looking again brings nothing back.
  expect(TREES.today().map(({ saveNum }) => saveNum)).toEqual([0, 0, 0]);
});

it('gives each tea bush a colour of its own', () => {
  expect(
    TEA_PLOTS.today()
      .map(({ colorIndex }) => colorIndex)
      .sort(),
  ).toEqual([0, 1, 2, 3, 4, 5]);
});

it('lists the twenty herbs, the snow lotus and the ten of the dealer in the catalogue', () => {
  expect(catalogue()).toHaveLength(31);
  // The twenty common herbs take places 0 to 19, so the first good of the story stands at 20.
  expect(catalogue()[20]?.goodName).toBe('雪莲花');
});
