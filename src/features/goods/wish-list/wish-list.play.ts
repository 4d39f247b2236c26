import { bagOf } from '../../../../tests/goods';
import { expect, playThrough } from '../../../../tests/player';
import { Good } from '../../../rules/good';

const SOME = [Good.MinkCoat, Good.JadeBracelet, Good.Ganoderma];
const ALL = [...SOME, Good.MassageChair];

playThrough(
  'a wish is still open',
  { task: 'LeaseRiver', save: { bagGoodsList: bagOf(SOME, 2) } },
  async (player) => {
    await player.tap('心愿清单');
    await player.see('小卖部');
    await player.tap('按摩椅');
    await player.wait(3.2);
    expect(await player.sees('小卖部')).toBe(false);
    await player.tap('tihuo');
    await player.see('数量不够交货');
    expect((await player.save()).bagGoodsList).toEqual(bagOf(SOME, 2));
  },
);

playThrough(
  'all wishes come true',
  {
    task: 'LeaseRiver',
    save: { bagGoodsList: bagOf(ALL, 2), nianHuoExistIdTab: [Good.JadeBracelet] },
  },
  async (player) => {
    await player.tap('心愿清单');
    await player.tap('tihuo');
    expect(await player.sees('交 货')).toBe(false);
    await player.see('我不冷');
    expect(await player.save()).toMatchObject({
      bagGoodsList: bagOf(ALL),
      nianHuoExistIdTab: [Good.JadeBracelet, Good.MinkCoat, Good.MassageChair, Good.Ganoderma],
    });
  },
);
