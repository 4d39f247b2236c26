/*
 * Tests the reward popup on a headless player with a save that is set up anew for each case. The
 * helper `win` opens the popup with given goods, taps go through the real buttons, and the results
 * are read from the bag and the money in `User`. Videos never play: a spy collects their requests,
 * and a test ends them itself by calling `onClose` or `onFailed`.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import { Good } from '../../../rules/good';
import '../../../app/bundles';
import { AppPlatform, type VideoRequest } from '../../../core/platform/app-platform';
import { User } from '../../../core/save';
import { GameType, openCanvas, PrefabManage } from '../../../core/screens';
import { stage } from '../../../engine';
import { type Award, GetAward } from './GetAward.screen';

const player = new Player(new Headless());
const videos: VideoRequest[] = [];
const whenClosed = vi.fn();

beforeEach(() => {
  openCanvas();
  User.initiUser_custom();
  // Emptied in place, since the spy and the tests share this one array.
  videos.length = 0;
  vi.spyOn(AppPlatform, 'playVideo_custom').mockImplementation((video) => videos.push(video));
});

afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
  whenClosed.mockReset();
});

async function win(goods: Award[], priceText?: string) {
  PrefabManage.loadPrefabByType(GameType.GetAward, null, (popup) => {
    popup.get(GetAward)?.initView(goods, whenClosed, priceText);
  });
  // Outlasts the second in which the board grows from a tenth of its size.
  await player.wait(1.2);
}

const bag = () => User.getBagGoodsList().map(({ goodId, goodNum }) => [goodId, goodNum]);

// Each row holds a title, the goods, the price shown, the bag after a plain taking, and the money
// after it.
it.each<[string, Award[], string, number[][], number]>([
  ['goods', [{ goodId: Good.Board, goodNum: 2 }], '物品价值：40', [[Good.Board, 2]], 0],
  ['one good without a count', [{ goodId: Good.Board }], '物品价值：20', [[Good.Board, 1]], 0],
  ['a good without a record', [{ goodId: 1101, goodNum: 3 }], '物品价值：0', [[1101, 3]], 0],
  ['gold', [{ goodId: 9999, goodNum: 3000 }], '物品价值：3000', [], 3000],
])('pays %s, or twice as much for a video', async (_, goods, price, held, gold) => {
  await win(goods);
  await player.see(price);
  await player.tap('放入背包');
  expect([bag(), User.getMoney()]).toEqual([held, gold]);
  expect(whenClosed).toHaveBeenCalledOnce();

  // The save isn't reset in between, so the double reward adds to the first. Two boards become 2 +
  // 4 = 6, and 3000 gold becomes 9000, hence the factor 3 below.
  await win(goods);
  await player.tap('双倍领取');
  videos[0]?.onClose?.(true);
  expect([bag(), User.getMoney()]).toEqual([held.map(([id, n = 0]) => [id, n * 3]), gold * 3]);
  expect(whenClosed).toHaveBeenCalledTimes(2);
  await player.see('物品已放入背包');
});

it('takes no other tap while a video is under way', async () => {
  await win([{ goodId: 9999, goodNum: 100 }], '矿石 3 吨');
  await player.see('矿石 3 吨');
  // The second tap finds the buttons locked, so there is one request, and taking the goods does
  // nothing yet.
  await player.tap('双倍领取', 2);
  await player.tap('放入背包');
  expect([videos.length, User.getMoney()]).toEqual([1, 0]);

  videos[0]?.onClose?.(false);
  await player.see('广告未观看完');
  await player.tap('双倍领取');
  // A failed video must unlock the buttons too, or the last tap below would pay nothing.
  videos[1]?.onFailed?.();
  expect([videos.length, User.getMoney()]).toEqual([2, 0]);

  await player.tap('放入背包');
  expect([User.getMoney(), whenClosed.mock.calls.length]).toEqual([100, 1]);
});

it('scrolls through more goods than the board can show', async () => {
  // The 30 cells fill ten rows of three, with counts from 700 to 729. Count 711 ends the fourth
  // row and is in view at once, while 729 ends the tenth.
  await win(
    Array.from({ length: 30 }, (_, index) => ({ goodId: Good.Board, goodNum: 700 + index })),
  );
  expect([await player.sees('711'), await player.sees('729')]).toEqual([true, false]);
  for (let i = 0; i < 4; i++) await player.swipe('list', 0, 300);
  await player.see('729');
  await player.tap('放入背包');
  // The entries share one id, so the bag adds them up: 30 × 700 + (0 + 1 + … + 29) = 21435.
  expect(bag()).toEqual([[Good.Board, 21435]]);
});
