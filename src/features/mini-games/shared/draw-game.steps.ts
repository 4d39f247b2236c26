import type { Player } from '../../../../tests/player';
import { inBag } from '../../goods/bag/bag.steps';

/** Waits for the reward popup, and takes what it shows. */
export async function takeAward(player: Player, button: '放入背包' | '双倍领取' = '放入背包') {
  await player.see('恭喜获得', 15);
  await player.wait(1);
  await player.tap(button);
}

/** The ids of what the bag holds. */
export async function goodsHeld(player: Player): Promise<number[]> {
  return (await inBag(player)).map(({ goodId }) => goodId);
}

/** Starts go after go with that button, until the good is in the bag. */
export async function drawUntilHeld(player: Player, button: string, good: number, most = 3) {
  for (let goes = 0; !(await goodsHeld(player)).includes(good); goes++) {
    if (goes === most) throw new Error(`${most} goes with "${button}" brought no ${good}`);
    await player.tap(button);
    await takeAward(player);
    await player.wait(0.5);
  }
}

/** Makes go after go, until the task ends and the story goes on. `go` is told how many went before. */
export async function goUntilTaskEnds(
  player: Player,
  most: number,
  go: (goes: number) => Promise<void>,
) {
  const story = async () => (await player.save()).curJuQingUnLockIndex;
  const before = await story();
  for (let goes = 0; (await story()) === before; goes++) {
    if (goes === most) throw new Error(`${most} goes didn't end the task`);
    await go(goes);
  }
}
