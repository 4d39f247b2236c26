import { expect, playThrough } from '../../tools/play';

const left = ({ timeHour, timeMin, lastOnlineTimestamp, ...rest }: Record<string, unknown>) => rest;

const save = { firstStepIndex: 3, money: 1234 };

playThrough('closed at any moment', { save }, async (player) => {
  for (const seconds of [0, 0.3, 1.4, 3.2]) {
    await player.wait(seconds);
    const before = await player.save();
    await player.restart();
    const after = await player.save();
    expect(left(after)).toEqual(left(before));
    expect(Number(after.timeMin)).toBeGreaterThanOrEqual(Number(before.timeMin));
  }
  await player.see('1234');
});

playThrough('a new player comes back before he has done anything', {}, async (player) => {
  await player.see('找出豪门赘婿被羞辱的过程');
  await player.wait(3);
  await player.restart();
  await player.see('找出豪门赘婿被羞辱的过程');
  expect(await player.save()).toMatchObject({ firstStepIndex: 0, firstInNew: false, timeMin: 15 });
});
