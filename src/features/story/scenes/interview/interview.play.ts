import { expect, playThrough } from '../../../../../tests/player';
import { answer, hireAssistant } from './interview.steps';

const START = { task: 'HireAssistant' as const, save: { money: 1_000_000 } };

for (const [button, money] of [
  ['确认', 300_000],
  ['追回资产', 1_000_000],
] as const) {
  playThrough(`the spy is hired, then ${button}`, START, async (player) => {
    await hireAssistant(player);
    await player.see('损失70万');
    await player.tap(button);
    await player.until(async () => !(await player.exists('LV10042_FHFX')));
    expect(await player.save()).toMatchObject({ money, curJuQingUnLockIndex: 'WX_16' });
  });
}

playThrough("the spy's line shows whole at once", START, async (player) => {
  await player.tap('startBtnTask522');
  await player.see('你的眼镜……', 6);
  await player.tap('dialog1');
  await player.see('一看就有远见。', 0.4);
});

playThrough('one slip loses; a retry starts afresh; a video wins', START, async (player) => {
  const breaks = async () => (await player.sounds()).filter((path) => path.endsWith('心碎')).length;
  await player.tap('startBtnTask522');
  await answer(player, 1, 1, 1, 1, 1, 1, 2);
  await player.see('再来一次', 12);
  expect(await breaks()).toBe(1);
  await player.tap('再来一次');
  await answer(player, 1);
  await player.see('2/7', 6);
  expect(await breaks()).toBe(1);
  await answer(player, 2, 2);
  await player.see('钞能力', 12);
  await player.tap('钞能力');
  await player.see('损失70万');
});
