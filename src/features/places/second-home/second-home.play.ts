import { expect, type Player, playThrough } from '../../../../tests/player';
import { DISGUISE, Good } from '../../../rules/good';
import { handIn } from '../../goods/bag/bag.steps';
import { goShopping } from '../../markets/grocery/grocery.steps';
import { fishFor } from '../../mini-games/fishing/fishing.steps';
import { readDialogue } from '../../story/dialogue/dialogue.steps';
import { goHome } from '../shared/map/map.steps';

const FAMILY = ['哭泣小男孩', '小男孩古装', '女_病倒', '女_站'];

async function whoIsHome(player: Player): Promise<string[]> {
  const seen: string[] = [];
  for (const who of FAMILY) if (await player.isSeen(`NewRoom/${who}`)) seen.push(who);
  return seen;
}

for (const [task, family] of [
  ['MeetNewDealer', ['哭泣小男孩']],
  ['FindTrueMap', []],
  ['SignForPlantation', []],
  ['GiveTallies', ['小男孩古装', '女_站']],
] as const) {
  playThrough(`the mansion during ${task}`, { task }, async (player) => {
    await player.wait(4);
    expect(await whoIsHome(player)).toEqual(family);
    expect(await player.isSeen('startBtnTask562')).toBe(task === 'GiveTallies');
  });
}

playThrough(
  'after the last task she comes home, once',
  { task: 'FindRoyalSeal' },
  async (player) => {
    await fishFor(player, Good.RoyalSeal);
    await player.tap('diaoYuView/exitRoom');
    await goHome(player);
    await player.see('冷不冷？');
    // Nobody's small talk breaks into it.
    await player.tap('女_站');
    await player.see('这回是真的');
    await player.see('我去捅一个', 20);
    expect(await player.isSeen('粘好的挖机')).toBe(true);
    await player.wait(4);
    await player.tap('女_站');
    await player.see('三层，够了');
    await player.restart();
    await player.wait(5);
    expect(await player.sees('冷不冷？')).toBe(false);
    await player.tap('女_站');
    await player.see('三层，够了');
  },
);

playThrough('she is only remembered while she freezes', { task: 'FaceWife' }, async (player) => {
  await player.wait(1);
  expect(await whoIsHome(player)).toEqual(['小男孩古装', '女_站']);
  await player.tap('女_站');
  await player.see('我不冷。');
  expect(await player.isSeen('踩坏的挖机')).toBe(true);
});

playThrough(
  'the snow lotus thaws her',
  { task: 'HealWife', save: { bagGoodsList: [{ goodId: Good.SnowLotus, goodNum: 1 }] } },
  async (player) => {
    await player.wait(2);
    expect(await whoIsHome(player)).toEqual(['女_病倒']);
    await handIn(player);
    await readDialogue(player);
    expect(await whoIsHome(player)).toEqual(['女_站']);
    expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: 'XG_QL4' });
  },
);

playThrough('the disguise is bought and brought home', { task: 'BuyDisguise' }, async (player) => {
  await player.loaded();
  expect(await player.isSeen('startBtnTask558')).toBe(false);
  await goShopping(player, ...DISGUISE);
  await goHome(player);
  await player.see('开始易容');
});

playThrough(
  'no disguise without the goods',
  { task: 'DisguiseHero', save: { bagGoodsList: [] } },
  async (player) => {
    await player.tap('开始易容');
    await player.see('请先去小卖部购买所需物品');
    await player.tap('出门');
  },
);
