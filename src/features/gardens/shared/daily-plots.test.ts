import { beforeEach, expect, it } from 'vitest';
import { User } from '../../../core/save/user';
import { seedRandom, stage } from '../../../engine';
import { BagManager, type DealerArea, InterfaceManager, TaskManager } from '../../../rules';
import { BEDS, catalogue, TREES } from '../herbs/rules';
import { TEA_PLOTS } from '../tea/rules';

const KINDS = { tea: TEA_PLOTS, beds: BEDS, trees: TREES };
const goodsOn = (kind: keyof typeof KINDS) => KINDS[kind].today().map(({ goodId }) => goodId);

beforeEach(() => {
  stage.clear();
  User.initiUser_custom();
  seedRandom(1);
});

it.each<[keyof typeof KINDS, DealerArea, held: number[], planted: number[], count: number]>([
  ['tea', '秦氏部落', [], [1780, 1781, 1782, 1783], 6],
  ['tea', '秦氏部落', [1780, 1782], [1781, 1783], 6],
  ['tea', '御花园', [], [], 6],
  ['beds', '御花园', [], [1789, 1790, 1791, 1792], 6],
  ['beds', '御花园2', [], [], 6],
  ['trees', '御花园2', [], [2751, 2752, 2753], 3],
])('plants what the dealer lacks: %s, order %s, holding %j', (kind, area, held, planted, count) => {
  InterfaceManager.setDaoyeList(area);
  for (const goodId of held) BagManager.addBagList({ goodId, goodNum: 1 });
  const goods = goodsOn(kind);
  const ordered = new Set(
    goods.filter((goodId) => BagManager.getJuQingGoodConfig(goodId)?.isCanFreeOut),
  );
  expect(goods).toHaveLength(count);
  expect([...ordered].sort()).toEqual(planted);
});

it("brings the task's tea only for a video, and then beside the dealer's four", () => {
  InterfaceManager.setDaoyeList('秦氏部落');
  TaskManager.startMainTask(555);
  for (let round = 0; round < 30; round++) {
    TEA_PLOTS.replant(false);
    expect(goodsOn('tea').filter((goodId) => goodId > 2700)).toEqual([]);
    TEA_PLOTS.replant(true);
    expect(goodsOn('tea')).toEqual(expect.arrayContaining([2701, 1780, 1781, 1782, 1783]));
  }
});

it('leaves a garden bare once its last plot is picked', () => {
  for (const plot of TREES.today()) TREES.markPicked(plot);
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
  expect(catalogue()[20]?.goodName).toBe('雪莲花');
});
