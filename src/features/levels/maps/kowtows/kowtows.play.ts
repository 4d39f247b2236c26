/*
 * Plays the kowtow level from start to end and checks sums, sounds and what can be seen. The runs
 * cover winning, overpaying, the fatal kowtow, a missed painting and moves that overlap in time.
 * Common moves come from kowtows.steps, so a run spells out only what is special about it.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { find, readHints, tapArea } from '../shared/map.steps';
import { handOver, kowtow, payInFull, showGoodWill } from './kowtows.steps';
import { LINES } from './record';

const START = { level: '1208' };

playThrough('household and durian make up the sum', START, async (player) => {
  await payInFull(player);
  expect(await player.texts()).toContain('0');
  await player.wait(2);
  await player.moment('forgiven');
  await won(player, 5);
});

// Nineteen kowtows at 100 each take 1900 off on top of the finds, which alone bring the sum to 0.
// Hence -1900, which still wins.
playThrough('nineteen kowtows overpay, and do no harm', START, async (player) => {
  await ready(player);
  await kowtow(player, 19);
  await payInFull(player);
  await player.see('-1900');
  await won(player, 7);
});

playThrough('the twentieth kowtow fells him, whoever speaks next', START, async (player) => {
  await ready(player);
  // Twenty is the limit, KOWTOW.last in the level.
  await kowtow(player, 20);
  // A tap where the lady kneels.
  await player.tap({ x: 230, y: -150 });
  await player.wait(2);
  await player.moment('out cold');
  expect(await player.sounds()).toContainEqual(expect.stringContaining('磕死后音效'));
  // The last kowtow is still paid: 500000 less 20 times 100.
  await player.see('498000');
  await lost(player, 5);
});

playThrough('the unwiped painting leaves 50000 owing', START, async (player) => {
  await ready(player);
  await find(player, 'JiaHua', '假画');
  await player.drag('maBu', 'chaDianNode/JiaHua');
  // The rag has to survive a drop on the wrong target, so that it can still be used.
  expect(await player.isSeen('maBu')).toBe(true);
  await showGoodWill(player);
  await handOver(player, 'ZhuMingYouHua');
  expect(await player.texts()).toContain('50000');
  await lost(player, 7);
});

playThrough('taken while it is wiped, the painting counts twice', START, async (player) => {
  await ready(player);
  await player.drag('maBu', 'mabuSpine');
  // Works only within the 2 seconds of wiping, after which the level locks JiaHua.
  await find(player, 'JiaHua', '假画');
  await showGoodWill(player);
  await handOver(player, 'MaTong');
  await player.see('-5000');
  await won(player, 7);
});

playThrough('a kowtow cuts off a reply, and a line the line before', START, async (player) => {
  await ready(player);
  await showGoodWill(player);
  await kowtow(player, 1);
  await player.wait(4);
  // By now the reply to the durian would have been on screen, had the kowtow not cut it off.
  expect(await player.sees('诚意拉满')).toBe(false);
  // The second round shows that a line that was cut off can be spoken again.
  for (let round = 0; round < 2; round++) {
    await tapArea(player, 'elderTouchArea');
    await player.see(LINES.demand.str);
    await tapArea(player, 'daSaoTouchArea');
    await player.see(LINES.plea.str);
    expect(await player.sees(LINES.demand.str)).toBe(false);
  }
});

playThrough(
  'the shoe can be taken back in mid-swing, and the blow counts',
  START,
  async (player) => {
    await ready(player);
    await player.drag('gaoGenXieNode', 'baoXianGuiGuan');
    expect(await player.isSeen('gaoGenXieNode/shoe')).toBe(true);
    // The swing lasts 0.7 seconds, so this second drag comes while the first is still under way.
    await player.drag('gaoGenXieNode', 'liuLian', 0.1);
    // The old man has it again before the safe gives way.
    expect(await player.isSeen('gaoGenXieNode/shoe')).toBe(false);
    expect(await player.isSeen('baoXianGuiGuan')).toBe(true);
    // Longer than the swing, so the safe has opened and its find is unlocked.
    await player.wait(1);
    await find(player, 'JinChanChu', '金蟾蜍');
  },
);

playThrough('its hints', START, (player) => readHints(player, '抹布', 'JinChanChu'));
