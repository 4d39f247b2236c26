/*
 * Plays the level through with a simulated player who finds things by node name or by the words
 * shown. All four runs begin with `sign`, since the contract blocks the room until it has burnt.
 * One run then prepares the room and wins, two lose in different ways, and the last checks which
 * drags move the room.
 */
import { expect, type Player, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { type Move, makeMoves } from '../shared/moves.steps';

const START = { level: 'LV10052_GPR' };
const STRIKE: Move = ['huoChaiNode', 'huoChaiHe'];
/**
 * `lay('wanTouchArea', 3)` gives the move from 'wanTouchArea' to 'wanKuai3TouchArea'.
 */
const lay = (supply: string, seat: number): Move => [supply, `wanKuai${seat}TouchArea`];

async function sign(player: Player): Promise<void> {
  await ready(player);
  await player.wait(3);
  await player.tap('shouYinTouchArea');
  await player.see('契约已成');
  await player.see('3:00');
  // The words and the clock show up before the paper has gone, and touches reach the room only
  // afterwards.
  await player.until(async () => !(await player.isSeen('qiYueNode')));
}

async function prepareRoom(player: Player): Promise<void> {
  // The cupboard comes first because the censer and the incense are hidden until then. The incense
  // is dragged once before the censer stands in its place and again after it, so the early try
  // must leave the stick usable. Wine is also poured at seat 3, where no cup was laid; the run
  // still wins, so that must not count as `jiuShui3`.
  await makeMoves(
    player,
    [
      ['guiZiTouchArea'],
      ['sangenxiangNode', 'xiangLuTouchArea'],
      ['xiangLu', 'xiangLuTouchArea'],
      ['sangenxiangNode', 'xiangLuTouchArea'],
      STRIKE,
      ['huoChaiNode', 'xiangLuTouchArea'],
      ['zhiFuNode', 'guishouSpine'],
      ...['wanTouchArea', 'kuaiZiTouchArea', 'jiuBeiTouchArea', 'jiuHuNode'].map((supply) =>
        lay(supply, 1),
      ),
      ...['wanTouchArea', 'kuaiZiTouchArea', 'jiuHuNode'].map((supply) => lay(supply, 3)),
    ],
    1.1,
  );
  // Dragging to the right brings in the left end of the room, where the dolls and the doorway are.
  await player.swipe('供桌', 220, 0);
  await makeMoves(player, [
    ['diShangHongOuRen', '门口'],
    ['diShangLanOuRen', '门口'],
  ]);
  // Two drags back lead to the right end, with the beauty, the other scroll and the bed.
  for (let turn = 0; turn < 2; turn++) await player.swipe('供桌', -200, 0);
  await makeMoves(player, [
    ['diShangMeiNv', 'meiNvTouchArea'],
    ['qiangShangZhongKui'],
    ['beiZiDieQi'],
  ]);
}

const lightCandle = (player: Player) =>
  makeMoves(player, [STRIKE, ['huoChaiNode', 'lazhuSpine']], 1.1);

playThrough('the bell wins, though the candle is out', START, async (player) => {
  await sign(player);
  await lightCandle(player);
  await prepareRoom(player);
  expect(await player.sounds()).toContainEqual(expect.stringContaining('能把蜡烛再点上吗'));
  // She is due within the two seconds of the verdict.
  await player.until(() => player.sees('2:25'), 15);
  await player.tap('lingDangTouchArea');
  await player.see('专职仆人');
  await won(player, 5);
});

playThrough('the red cloth brings her at once', START, async (player) => {
  await sign(player);
  await player.tap('hongbuSpine');
  // Once the cloth has been touched the bell must no longer answer, so the tap has to fail.
  await expect(player.tap('lingDangTouchArea')).rejects.toThrow();
  await lost(player, 6);
});

playThrough('a candle that stays out brings her too', START, async (player) => {
  await sign(player);
  await lightCandle(player);
  await player.see('连小孩都哄不好', 38);
  await lost(player, 3);
});

playThrough('only the bare room pans, and as far as its edge', START, async (player) => {
  await sign(player);
  // These three stop the touch themselves. The doll lies at the left end, so it would come into
  // view if the room had moved.
  for (const thing of ['chuangHuTouchArea', 'guiZiTouchArea', 'wanTouchArea']) {
    await player.swipe(thing, 220, 0);
    expect(await player.isSeen('diShangHongOuRen')).toBe(false);
  }
  await player.swipe('供桌', 280, 0, 0.02);
  expect(await player.isSeen('diShangHongOuRen')).toBe(true);
});
