import { bagOf } from '../../../../tests/goods';
import { expect, type Player, playThrough } from '../../../../tests/player';
import { GuideStage, HomeStage } from '../../../core/save';
import { BELONGINGS, BIRTH_TOOLS, Good } from '../../../rules/good';
import { MainTaskIdEnum } from '../../../rules/story/task-ids';
import { handIn } from '../../goods/bag/bag.steps';
import { finishTaskAsDeveloper } from '../../panels/gm/gm.steps';
import { readPending } from '../../story/chats/chats.steps';
import { skipDialogue } from '../../story/dialogue/dialogue.steps';
import { dismissTaskPanel } from '../../story/tasks/tasks.steps';
import {
  cleanRoom,
  deliverBaby,
  findTraces,
  handTool,
  repairWindow,
  searchForChild,
  takeBelongings,
} from './home.steps';

async function expectSave(player: Player, fields: object): Promise<void> {
  expect(await player.save()).toMatchObject(fields);
}

/** The guide keeps the finger off everything else. */
async function expectGuided(player: Player): Promise<void> {
  await player.until(() => player.isSeen('shouzhiNode'));
  await expect(player.tap('head')).rejects.toThrow();
}

const cleaning = { firstStepIndex: GuideStage.Cleaning };

playThrough('the hut is cleaned', { save: cleaning }, async (player) => {
  await skipDialogue(player);
  await dismissTaskPanel(player);
  await player.see('清理房间的桌子/垃圾/老鼠');
  await expect(player.tap('laJiTouchArea')).rejects.toThrow();
  for (const later of ['手机', '我的背包', '出门']) expect(await player.isSeen(later)).toBe(false);
  await cleanRoom(player);
  await player.wait(1.5);
  await expectSave(player, {
    firstStepIndex: GuideStage.Rubbish,
    roomGoodStatus: HomeStage.Clean,
    curJuQingUnLockIndex: 'WX_1',
  });
  await expectGuided(player);

  // The chat that starts the next task can be closed, though the guide already waits at the door.
  await readPending(player);
  await player.wait(4);
  await expectGuided(player);
  await player.tap('出门');
});

playThrough('three quick taps, and the game is closed', { task: 'CleanRoom' }, async (player) => {
  await player.wait(0.5);
  for (const area of ['zhuoZi', 'laoShu', 'laJi']) await player.tap(`${area}TouchArea`);
  await player.restart();
  await expectSave(player, { firstStepIndex: GuideStage.Rubbish, roomGoodStatus: HomeStage.Clean });
  await expectGuided(player);
  await player.tap('手机');
});

const mending = { firstStepIndex: GuideStage.Coat };

playThrough('no board for the window', { task: 'RepairWindow', save: mending }, async (player) => {
  await player.tap('xiuChuangHuBtn');
  await player.see('请去垃圾桶找到木板再来');
  await expectSave(player, {
    roomGoodStatus: HomeStage.Clean,
    curUnLockMainTaskInfo: { Id: MainTaskIdEnum.RepairWindow },
  });
});

playThrough(
  'the window is mended, and the wife gives up her coat',
  { task: 'RepairWindow', save: { ...mending, bagGoodsList: bagOf([Good.Board]) } },
  async (player) => {
    await repairWindow(player);
    await player.wait(1.5);
    await expectSave(player, {
      roomGoodStatus: HomeStage.Mended,
      curJuQingUnLockIndex: 'WX_2',
      bagGoodsList: [],
    });
    await readPending(player);
    await skipDialogue(player);
    await dismissTaskPanel(player);
    await expectGuided(player);

    // Closing the game over the open window must not lose the goods.
    await player.tap('girlTouchArea');
    await player.see('恭喜获得');
    await player.restart();
    await expectSave(player, { firstStepIndex: GuideStage.Chicken, bagGoodsList: [] });
    await takeBelongings(player);
    await expectSave(player, {
      roomGoodStatus: HomeStage.CoatGiven,
      bagGoodsList: bagOf(BELONGINGS),
    });
    expect(await player.isSeen('girlTouchArea')).toBe(false);
    await player.wait(2);
    await player.tap('女人');
    await player.see('我不冷。快去，地摊要收了。');
  },
);

playThrough(
  'a birth tool is missing',
  {
    task: 'BuyBirthTools',
    save: { roomGoodStatus: HomeStage.CoatGiven, bagGoodsList: bagOf([Good.Gauze, Good.Medicine]) },
  },
  async (player) => {
    await player.see('前往小卖部购买药品工具');
    await player.wait(3);
    expect(await player.isSeen('icon_1702/spr1')).toBe(true);
    expect(await player.isSeen('icon_1703/spr1')).toBe(false);
    await expectSave(player, {
      roomGoodStatus: HomeStage.InLabour,
      curUnLockMainTaskInfo: { Id: MainTaskIdEnum.BuyBirthTools },
    });
    await player.startTask('DeliverBaby');
    await player.restart();
    await player.tap('开始助产');
    await player.see('请先去小卖部购买所需物品');
  },
);

playThrough(
  'home with all birth tools',
  { task: 'BuyBirthTools', save: { bagGoodsList: bagOf(BIRTH_TOOLS) } },
  async (player) => {
    await dismissTaskPanel(player);
    await deliverBaby(player);
    await expectSave(player, {
      roomGoodStatus: HomeStage.WithBaby,
      curJuQingUnLockIndex: 'WX_3',
      bagGoodsList: [],
    });
  },
);

playThrough('a wrong tool, and the last second', { task: 'DeliverBaby' }, async (player) => {
  await player.see('按顺序把工具拖到帘子上');
  await handTool(player, Good.Medicine);
  await player.tap('开始助产');
  await player.see('倒计时：59s');
  expect(await player.isSeen('出门')).toBe(false);
  await handTool(player, Good.Medicine);
  await player.wait(1);
  await handTool(player, Good.Swaddle);
  await player.see('不是这个，再想想！');
  await player.drag('icon_1703/spr1', { x: -200, y: 400 });
  await handTool(player, Good.Scissors);
  await player.wait(4);
  // She says what is wrong until she gets the right thing.
  await handTool(player, Good.Gauze);
  await player.see('又疼起来了');
  for (const tool of [Good.Medicine, Good.Gauze]) {
    await handTool(player, tool);
    await player.wait(1);
  }
  await player.see('倒计时：1s', 60);
  await handTool(player, Good.Swaddle);
  await player.wait(0.8);
  expect(await player.sees('恭喜，母子平安!')).toBe(false);
  await player.wait(3);
  expect(await player.sees('掏钱治病')).toBe(false);
  await player.tap('确认');
  await player.wait(2);
  await expectSave(player, { roomGoodStatus: HomeStage.WithBaby, bagGoodsList: [] });
  expect(await player.isSeen('出门')).toBe(true);
});

for (const [button, videos, money] of [
  ['掏钱治病', 'watched', 2000],
  ['免费治疗', 'watched', 12000],
  ['免费治疗', 'closed', 2000],
] as const) {
  playThrough(
    `the birth takes too long; ${button}, video ${videos}`,
    { task: 'DeliverBaby', save: { money: 12000 }, videos },
    async (player) => {
      await player.tap('开始助产');
      await player.see('操作不当导致感染，需要医药费10000!', 62);
      await player.tap(button);
      if (videos === 'closed') {
        await player.see('广告未观看完');
        await player.tap('掏钱治病');
      }
      await player.until(() => player.isSeen('出门'));
      await expectSave(player, {
        money,
        roomGoodStatus: HomeStage.WithBaby,
        curJuQingUnLockIndex: 'WX_3',
      });
    },
  );
}

playThrough(
  'without a video the fee for the birth can still be paid',
  { task: 'DeliverBaby', save: { money: 12000 }, videos: 'never' },
  async (player) => {
    await player.tap('开始助产');
    await player.see('免费治疗', 62);
    await player.tap('免费治疗');
    await player.see('正在加载', 1);
    await player.see('暂时没有视频', 10);
    await player.tap('掏钱治病');
    await player.until(() => player.isSeen('出门'));
    await expectSave(player, { money: 2000, roomGoodStatus: HomeStage.WithBaby });
  },
);

for (const [task, goodId, next] of [
  ['HuntChicken', Good.Chicken, 'DH_4'],
  ['BuyMilkPowder', Good.MilkPowder, 'WX_7'],
  ['BuyNewClothes', Good.NewClothes, 'DH_9'],
] as const) {
  playThrough(
    `${task}: a wish`,
    { task, save: { bagGoodsList: bagOf([goodId]) } },
    async (player) => {
      await player.wait(0.5);
      if (task === 'HuntChicken') await expectGuided(player);
      await player.until(() => player.isSeen('needGoodNode_nz'));
      await handIn(player);
      if (task === 'HuntChicken') expect(await player.isSeen('鸡汤')).toBe(true);
      if (task === 'BuyMilkPowder') await player.see('卫卫慢点喝，一口就是六百块！');
      await expectSave(player, {
        curJuQingUnLockIndex: next,
        nianHuoExistIdTab: expect.arrayContaining([goodId]),
      });
    },
  );
}

playThrough(
  'the child has left traces',
  { task: 'SearchForChild', save: { money: 50000 } },
  async (player) => {
    await player.wait(3);
    await player.tap('摇篮');
    await player.wait(0.5);
    expect(await player.sees('他一晃就笑')).toBe(false);
    await searchForChild(player);
    await expectSave(player, { money: 50000, curJuQingUnLockIndex: 'DH_7' });
    await skipDialogue(player);
    await player.wait(1);
    expect(await player.sees('婴儿衣服')).toBe(false);
  },
);

playThrough(
  'the child is not to be had by force',
  { task: 'SearchForChild', save: { money: 70000 } },
  async (player) => {
    await findTraces(player);
    await player.tap('抢回孩子');
    await player.see('寡不敌众被打伤赶出门，花费医药费30000!');
    await player.tap('确定');
    expect(await player.exists('taskResult')).toBe(false);
    await expectSave(player, { money: 40000, curJuQingUnLockIndex: 'DH_7' });
  },
);

for (const [task, caption] of [
  ['DressWife', '开始换装'],
  ['HireAssistant', '俘获助理'],
] as const) {
  playThrough(`${task}: the sign goes with its task`, { task }, async (player) => {
    await player.see(caption);
    await finishTaskAsDeveloper(player);
    expect(await player.sees(caption)).toBe(false);
  });
}

playThrough(
  'midnight at home counts twice',
  { task: 'FindPhoenixPendant', save: { day: 3, timeHour: 23, timeMin: 55 } },
  async (player) => {
    await player.see('第5天', 1.1);
    await player.see('0:00', 1.1);
  },
);
