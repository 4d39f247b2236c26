import { expect, playThrough } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { makeMoves } from '../shared/moves.steps';
import { sneakEverybodyIn, TRICKS } from './late-for-work.steps';

const start = { level: 'shangbanchidao' };

playThrough('ten tricks get ten latecomers in', start, async (player) => {
  await sneakEverybodyIn(player);
  await player.see('居然没人迟到', 10);
  await player.wait(1.5);
  expect(await player.isSeen('锤子move')).toBe(false);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 2);
});

playThrough(
  'the card outlasts the staff, and the switch holds up no trick',
  start,
  async (player) => {
    const finger = await player.touch('开关touch');
    await player.wait(2.5);
    await finger.lift();
    await player.see('关灯我也看得见你');
    await makeMoves(player, [['口袋touch', 'up'], ...TRICKS.vent]);
    await makeMoves(player, [['开关touch'], ...TRICKS.takeAway], 0);
    await ready(player);
    expect(await player.isSeen('关灯黑屏')).toBe(false);
    expect(await player.isSeen('外卖员touch')).toBe(false);
    expect(await player.isSeen('锤子move')).toBe(true);
    await player.drag('剪刀move', '电箱touch');
    expect(await player.isSeen('剪刀move')).toBe(true);
    await player.drag('随身物品/洗浴中心', '老板check');
    await player.see('下回早点起');
    await ready(player);
    expect(await player.isSeen('随身物品/洗浴中心')).toBe(false);
  },
);
