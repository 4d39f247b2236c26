import type { Player } from '../../../../../tests/player';
import { makeMoves } from '../shared/moves.steps';

/** Pans by the eaves; the middle is 390 units from either end. */
export async function pan(player: Player, units: number): Promise<void> {
  const finger = await player.touch({ x: -units / 2, y: 500 });
  await finger.moveBy(units, 0, 0.5);
  await finger.lift();
}

/** The babies from number `first` downward, one to each spot. */
export const handOut = (player: Player, first: number, ...spots: string[]) =>
  makeMoves(
    player,
    spots.map((spot, i) => [`prop/${first - i}`, spot]),
  );

/** Places all but two; the rocking horse and the teacher are left for them. */
export async function settleElevenBabies(player: Player): Promise<void> {
  await makeMoves(player, [['锤子', '裂缝']]);
  await handOut(player, 13, '妈妈', '狗', '奶奶1', '奶奶2', '水管', '蜘蛛网', '老鼠');
  await player.moment('the middle');
  await pan(player, 380);
  await makeMoves(player, [['左滑门', 'left']], 2);
  await handOut(player, 6, '男1', '男2', '男3', '男4');
  await player.moment('the privy');
  await pan(player, -380);
  await pan(player, -380);
  await makeMoves(player, [['右滑窗户', 'right']]);
  await player.moment('the stranger');
  await makeMoves(player, [['锤子', '坏人']], 3);
}

/** Plays up to the last baby; the success screen follows. */
export async function settleTheLastTwo(player: Player): Promise<void> {
  await handOut(player, 2, '玩具车', '老师');
  await player.moment('the teacher');
}

export async function settleBabies(player: Player): Promise<void> {
  await settleElevenBabies(player);
  await settleTheLastTwo(player);
}
