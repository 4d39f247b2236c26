import { expect, playThrough } from '../../../../../tests/player';
import { GateStage } from '../../../../core/save';
import { seeWifeOff } from './gentle-blow.steps';

for (const [answer, bill] of [
  ['留下她', 100_000],
  ['让她走', 0],
] as const) {
  playThrough(`she leaves after ${answer}`, { task: 'SeeWifeOff' }, async (player) => {
    const { money } = await player.save();
    await seeWifeOff(player, answer);
    expect(await player.save()).toMatchObject({
      money: Number(money) - bill,
      guWanShiChangIndex: GateStage.Quiet,
      curJuQingUnLockIndex: 'WX_22',
    });
  });
}
