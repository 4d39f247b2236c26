import { expect, playThrough } from '../../../../tests/player';

playThrough(
  'a pigeon brings a letter',
  { task: 'SignForPlantation', scene: 'FeiGeChuanShu' },
  async (player) => {
    await player.see('您有新的飞鸽传书，请前往查收');
    await player.wait(0.6);
    await player.tap('feiGeChuanShu/确定');
    expect(await player.exists('feiGeChuanShu')).toBe(false);
  },
);
