/*
 * Plays the level through as a player would: winning with exactly 1000, losing one deed short,
 * trying the code lock, and reading the hints. The first two share `countFortune`, which opens all
 * the hiding places before it finds what they held, and differ only in the number of taps on the
 * deeds.
 */
import { expect, type Player, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { enterCode, find, lookTo, readHints, tapArea } from '../shared/map.steps';
import { type Name, RECORD } from './record';

const START = { level: '1209' };
/** On the screen, while the map is centred. */
const PAINTING = { x: 78, y: 440 };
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
  // The lamp needs 0.2 + 1.3 = 1.5 seconds before its pearl can be found, and the wardrobe 0.5 to
  // slide away from the safe.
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
    // The eight uncovered items make 947 and the cash 3. Ten taps on the deeds add 50, which gives
    // 1000; the eleventh must leave that unchanged. Nine taps give 995.
    await countFortune(player, 11);
    await player.see('1000亿');
    expect(await player.exists('密码锁')).toBe(false);
    await player.wait(2);
    await won(player, 5);
  },
);

playThrough('one deed short loses', START, async (player) => {
  await countFortune(player, 9);
  await player.see('995亿');
  await lost(player, 7);
});

playThrough(
  'the lock refuses a wrong code, lets no tap through, and closes unsolved',
  START,
  async (player) => {
    await ready(player);
    await tapArea(player, 'yiGuiTouchArea');
    // This moves the map away, so `PAINTING` is right again only because tapping the safe centres
    // the map.
    await lookTo(player, 'right');
    await player.wait(0.3);
    await tapArea(player, 'miMaXiangTouchArea');
    await enterCode(player, '1234');
    await player.see('_ _ _ _');
    await player.tap(PAINTING);
    await player.wait(1);
    expect(await player.sees('名画')).toBe(false);
    await player.tap('密码锁/frame/board/closeBtn');
    expect([await player.exists('密码锁'), await player.isSeen('xianJin')]).toEqual([false, false]);
    // The same tap now finds the painting, which shows that the open lock had stopped the first
    // one.
    await player.tap(PAINTING);
    await player.see('名画');
  },
);

playThrough('its hints', START, (player) => readHints(player, '0818', 'XianJin'));
