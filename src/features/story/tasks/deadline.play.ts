import { expect, type Player, playThrough } from '../../../../tests/player';

const NEARLY_OVER = { task: 'MeetDealer' as const, save: { ChongFanHaoMenTimes: 2 } };
const isOpen = (player: Player) => player.exists('cfhmFailNode');

playThrough('the deadline passes, and a video buys an hour', NEARLY_OVER, async (player) => {
  await player.see('老婆受不了跑了', 6);
  await player.wait(3);
  expect(await player.texts()).toContain('00:01');
  await player.tap('加1小时');
  await player.until(async () => !(await isOpen(player)));
  const { ChongFanHaoMenTimes } = await player.save();
  expect(ChongFanHaoMenTimes).toBeGreaterThan(3595);
  expect(ChongFanHaoMenTimes).toBeLessThanOrEqual(3600);
});

playThrough(
  'without the video only a new game is left',
  { ...NEARLY_OVER, videos: 'closed' },
  async (player) => {
    await player.see('老婆受不了跑了', 6);
    await player.tap('加1小时');
    await player.see('广告未观看完');
    expect(await player.save()).toMatchObject({ ChongFanHaoMenTimes: 0 });
    await player.tap('重新开始');
    await player.see('找出豪门赘婿被羞辱的过程');
    expect(await isOpen(player)).toBe(false);
    expect((await player.save()).ChongFanHaoMenTimes).toBeGreaterThan(86_000);
  },
);
