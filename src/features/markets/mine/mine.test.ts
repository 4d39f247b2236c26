import { beforeEach, expect, it } from 'vitest';
import { User } from '../../../core/save';
import { Skeleton, seedRandom, stage } from '../../../engine';
import { AllMountingConfig, type Mountain } from './mountains';
import { mountainFigure } from './quarry';
import { describeOre, KaiKuangDataManage } from './rules';

const BAMBOO = AllMountingConfig[14] as Mountain;

beforeEach(() => {
  stage.clear();
  User.initiUser_custom();
  seedRandom(1);
});

it('offers two dear, three middling and three cheap mountains, none twice, and all in time', () => {
  const seen = new Set<number>();
  for (let day = 0; day < 20; day++) {
    KaiKuangDataManage.clearAllRecord();
    const mountains = KaiKuangDataManage.getShowMounting().map(
      ({ id }) => AllMountingConfig[id] as Mountain,
    );
    expect(mountains.map(({ priceType }) => priceType).join('')).toBe('高高中中中低低低');
    expect(new Set(mountains).size).toBe(8);
    for (const { id } of mountains) seen.add(id);
  }
  expect(seen.size).toBe(15);
});

it('takes the price of a dig only from who has all of it', () => {
  User.setMoney(BAMBOO.mountingPrice - 1);
  expect(KaiKuangDataManage.dig(BAMBOO)).toBeUndefined();
  expect(User.getKaiKuangFreeNum()).toBe(5);
  User.setMoney(BAMBOO.mountingPrice);
  expect(KaiKuangDataManage.dig(BAMBOO)).toBeGreaterThan(0);
  expect([User.getMoney(), User.getKaiKuangFreeNum()]).toEqual([0, 4]);
});

it('brings up ore by the odds of the mountain', () => {
  const digs = Array.from({ length: 2000 }, () => KaiKuangDataManage.getKanTanMineralsNum(BAMBOO));
  const shares = [5, 7, 9].map((tons) => digs.filter((dug) => dug === tons).length / digs.length);
  expect(shares).toEqual([0.4, 0.4, 0.2].map((share) => expect.closeTo(share, 1)));
});

it.each([
  [5, '含金矿石5吨，价值7500万'],
  [7, '含金矿石7吨，价值1亿'],
  [70, '含金矿石70吨，价值10.5亿'],
])('values %d tons', (tons, words) => expect(describeOre(tons)).toBe(words));

it('keeps a mountain of the moving kind in motion', () => {
  const figure = stage.root.addChild(mountainFigure({ ...BAMBOO, mountingEffectType: 'Spine' }));
  stage.step(4);
  expect(figure.get(Skeleton)).toMatchObject({ animation: 'animation', loop: true });
});
