import { expect, type Player, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { enterCode, find, lookTo, readHints, tapArea } from '../shared/map.steps';
import { type Name, RECORD } from './record';

const START = { level: '1209' };
const UNCOVERED = {
  dianTiTouchArea: 'DiXia18Ceng',
  chuangLianTouchArea: 'ZhiShengJi',
  shuiChiTouchArea: 'MaoTaiYuanJiang',
  dianShiTouchArea: 'ShouGouGongSi',
  jianPanTouchArea: 'GuShiZiChan',
  shouJiTouchArea: 'JiChengJiaChan',
  yaChiTouchArea: 'ZuanShiYa',
  dengTouchArea: 'YeMingZhu',
} satisfies Record<string, Name>;

async function countFortune(player: Player, tapsOnDeeds: number): Promise<void> {
  await ready(player);
  for (let tap = 0; tap < tapsOnDeeds; tap++) await tapArea(player, 'fangChanZhengTouchArea');
  for (const area of [...Object.keys(UNCOVERED), 'yiGuiTouchArea']) await tapArea(player, area);
  await player.wait(1.6);
  await tapArea(player, 'miMaXiangTouchArea');
  await enterCode(player, '0818');
  for (const item of [...Object.values(UNCOVERED), 'XianJin'] as const) {
    await find(player, item, RECORD.ChaNode[item].desc);
  }
}

playThrough(
  'the eleventh tap on the deeds pays nothing, and he has 1000',
  START,
  async (player) => {
    await countFortune(player, 11);
    await player.see('1000亿');
    await player.wait(2);
    await won(player, 5);
  },
);

playThrough('one deed short loses', START, async (player) => {
  await countFortune(player, 9);
  await player.see('995亿');
  await lost(player, 7);
});

playThrough('a wrong code, and a lock closed unsolved', START, async (player) => {
  await ready(player);
  await tapArea(player, 'yiGuiTouchArea');
  await lookTo(player, 'right');
  await player.wait(0.3);
  await tapArea(player, 'miMaXiangTouchArea');
  await enterCode(player, '1234');
  await player.see('_ _ _ _');
  await player.tap('密码锁/frame/board/closeBtn');
  expect([await player.exists('密码锁'), await player.isSeen('xianJin')]).toEqual([false, false]);
});

playThrough('its hints', START, (player) => readHints(player, '0818', 'XianJin'));
