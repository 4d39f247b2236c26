import type { Player } from '../../../../../tests/player';
import { type Move, makeMoves } from '../../shared/moves.steps';
import type { HidingPlace } from './hiding-spots';

type Side = 'left' | 'middle' | 'right';

/** Pans to the left end of the flat, and from there to a side. A swipe in the flat pans it, too. */
export async function lookTo(player: Player, side: Side) {
  const pan = (x: number) => player.swipe({ x: -x / 2, y: 500 }, x, 0, 0.3);
  if (side !== 'right') for (let i = 0; i < 3; i++) await pan(400);
  if (side === 'middle') for (let i = 0; i < 2; i++) await pan(-296);
  if (side === 'right') for (let i = 0; i < 3; i++) await pan(-400);
}

/** Makes the move that shows a spot, and taps the spot. */
export async function flushOut(player: Player, place: HidingPlace, move?: Move) {
  if (move) await makeMoves(player, [move], 1.5);
  await player.tap(place);
}

/** Finds all but the man on the sofa. */
export async function findTheHidden(player: Player) {
  await flushOut(player, '茶几下面的', ['chajiDMCheck', 'down']);
  await flushOut(player, '手机里面的', ['手机Check']);
  await flushOut(player, '沙发里面的', ['剪刀', 'checkShafa']);
  await flushOut(player, '玩具熊里面的', ['剪刀', 'checkxiong']);
  await flushOut(player, '空调里面的', ['遥控器Check']);
  await lookTo(player, 'left');
  for (const door of [1, 2, 3, 4] as const) {
    await flushOut(player, `冰箱里面的${door}`, [`冰箱门${door}`]);
  }
  await flushOut(player, '浴室里面的', ['浴室门Check']);
  await flushOut(player, '马桶里面的', ['cesuoDMCheck', 'up']);
  await lookTo(player, 'right');
  await flushOut(player, '墙里面的', ['锤子', 'checkQiang']);
  await flushOut(player, '窗帘后面的', ['chuanlianDMCheck', 'left']);
  await flushOut(player, '地毯下面的', ['ditanDMCheck', 'left']);
  await flushOut(player, '窗户外面的', ['chuanghuDMCheck', 'right']);
  await flushOut(player, '地板下面的', ['dilaoDMCheck', 'right']);
  await lookTo(player, 'middle');
}

export async function findAllBoyfriends(player: Player) {
  await findTheHidden(player);
  await flushOut(player, '沙发上的');
  await player.see('人数：50/50');
}
