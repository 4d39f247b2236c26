import { expect, playThrough } from '../../../../tests/player';
import { MainTaskIdEnum } from '../../../rules/story/task-ids';

const [DATE, COLLEGE, WATCH] = [0, 1, 2];

playThrough('the opener says which answer is right', { task: 'RenovateTavern' }, async (player) => {
  for (const [event, isLeftRight, answer] of [
    [DATE, false, '不去'],
    [COLLEGE, true, '是'],
    [WATCH, false, '归还失主'],
  ] as const) {
    await player.open('TuFaShiJian', event, isLeftRight);
    await player.wait(0.5);
    await player.tap(answer);
    expect(await player.exists('tuFaShiJian')).toBe(false);
  }
});

playThrough('a video takes the wrong answer back', { task: 'RenovateTavern' }, async (player) => {
  await player.open('TuFaShiJian', WATCH, false);
  await player.tap('据为己有');
  await player.see('未通过组织考验，游戏失败');
  await player.wait(0.5);
  // Second taps where the answers lie reach neither them nor the panel's buttons.
  for (const x of [-130, 130]) await player.tap({ x, y: -236 });
  await player.tap('反悔');
  await player.until(async () => !(await player.exists('tuFaShiJian')));
  expect((await player.save()).curUnLockMainTaskInfo).toMatchObject({
    Id: MainTaskIdEnum.RenovateTavern,
  });
});

playThrough(
  'without the video the game starts over',
  { task: 'RenovateTavern', videos: 'closed' },
  async (player) => {
    await player.open('TuFaShiJian', COLLEGE, true);
    await player.tap('否');
    await player.tap('反悔');
    await player.see('广告未观看完');
    await player.tap('重新开始');
    await player.see('拖动人物到上方对应人影框');
    expect(await player.exists('tuFaShiJian')).toBe(false);
  },
);
