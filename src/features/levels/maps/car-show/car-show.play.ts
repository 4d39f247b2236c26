/*
 * Plays the car show level through a scripted player and checks what it shows. The tests cover the
 * full run to the win, the rule that a flaw can be found only in its own view, the curtain, the
 * knock count and the hints. Each starts from the same level, and the longer action sequences come
 * from the steps file.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { readHints, tapArea } from '../shared/map.steps';
import { expose, knock, ruinTheMaker, swapViews } from './car-show.steps';

const START = { level: '1211' };

// The ice cream wall costs 12 and the nine other finds 1 each, which makes 21.
playThrough('ten flaws in two views cost all 21', START, async (player) => {
  await ready(player);
  expect(await player.texts()).toContain('21亿');
  await ruinTheMaker(player);
  await player.wait(1.5);
  expect(await player.texts()).toContain('0亿');
  await won(player, 5);
});

playThrough(
  'what breaks out of sight is found only in its view, once a pair',
  START,
  async (player) => {
    await ready(player);
    // This flaw belongs to the backstage view, so a tap while the stand shows must cost nothing.
    await player.tap('chaDianNode/ShaCheShiLing');
    await knock(player, 5);
    await swapViews(player);
    // The car needs 0.7 + 1.3 = 2 seconds to break, so the wheels unlock while the stand is
    // hidden.
    await player.wait(2.5);
    await player.tap('chaDianNode/LunGuDuanLie2');
    await player.drag('hongYiNv', 'cheZiTouchArea');
    expect(await player.isSeen('hongYiNv')).toBe(true);
    expect(await player.texts()).toContain('21亿');
    await swapViews(player);
    await expose(player, 'LunGuDuanLie2');
    // The other wheel was found as its twin, so the value must stay at 20 and not drop to 19.
    await player.tap('chaDianNode/LunGuDuanLie1');
    expect(await player.texts()).toContain('20亿');
  },
);

playThrough('a curtain that opens out of sight still gives its find', START, async (player) => {
  await ready(player);
  await tapArea(player, 'chuangLianTouchArea2');
  await swapViews(player);
  // Longer than the curtain's 0.8 second clip.
  await player.wait(1);
  await swapViews(player);
  await player.wait(1);
  await expose(player, 'ZhengQiangBingQiLin');
});

playThrough(
  'knocks backstage do not count, and a whole car takes nobody',
  START,
  async (player) => {
    await ready(player);
    await knock(player, 4);
    await swapViews(player);
    // The fifth knock lands backstage and leaves the count at 4, one short of what the woman's
    // drag requires.
    await knock(player, 1);
    await swapViews(player);
    await player.drag('hongYiNv', 'cheZiTouchArea');
    expect(await player.isSeen('passenger')).toBe(false);
    await tapArea(player, 'meiNvTouchArea');
    await player.see('冰淇淋已经发完了');
  },
);

playThrough('its hints', START, (player) => readHints(player, '一整墙冰淇淋', 'PaoShuiChe'));
