import { expect, type Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';
import type { MapRecord } from './record';

/** Taps an item, and waits for its caption. */
export async function find(player: Player, item: string, desc: string): Promise<void> {
  await player.tap(`chaDianNode/${item}`);
  await player.see(desc);
}

export const tapArea = (player: Player, area: string) => player.tap(`feiChaDianNode/${area}`);

/** Pans as far as the map goes, so that one side of it shows. Slowly, or it would be a tap. */
export const lookTo = (player: Player, side: 'left' | 'right') =>
  player.swipe({ x: 0, y: 480 }, side === 'left' ? 280 : -280, 0, 0.4);

/** Finds the items of a record in its order, but for some. Each has a moment for its reaction. */
export async function findAll(player: Player, record: MapRecord, ...but: string[]): Promise<void> {
  for (const [item, { desc }] of Object.entries(record.ChaNode)) {
    if (but.includes(item)) continue;
    await player.wait(1);
    await find(player, item, desc);
  }
}

/** Taps an item that is still locked, on a map that marks its finds. */
export async function findsNothing(player: Player, item: string): Promise<void> {
  await player.tap(`chaDianNode/${item}`);
  expect(await player.exists(`${item}/markSp`)).toBe(false);
}

/** Buys the tip and then the picture, in which that item must have its ring. */
export async function readHints(player: Player, tip: string, item: string): Promise<void> {
  await ready(player);
  await player.tap('tishiAd');
  await player.see(tip);
  await player.tap('查看答案');
  await player.until(() => player.isSeen(`${item}/markSp`), 5, 'the marked picture');
  await player.wait(0.5);
}

/** Types digits into the open lock of a safe, and waits for its verdict. */
export async function enterCode(player: Player, code: string): Promise<void> {
  await player.wait(0.3);
  for (const digit of code) await player.tap(`键${digit}`);
  await player.wait(0.7);
}

/** What the counter shows. The slots show numbers too, so it is told by its title's colon. */
export async function reading(player: Player): Promise<string | undefined> {
  const texts = await player.texts();
  return texts[texts.findIndex((text) => text.endsWith('：')) + 1];
}
