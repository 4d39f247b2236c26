import type { Player } from '../../../../../tests/player';

/** The height of the captions, by which the tray is scrolled. */
const CAPTIONS_Y = -626;
const SWIPE_UNITS = 480;
/** Swipes from one end of the longest tray to the other. */
const MOST_SWIPES = 5;

/** Scrolls the tray until one of the items is in view, and returns that one. */
export async function findInTray(player: Player, ...items: string[]): Promise<string> {
  for (let swipes = 0; swipes <= 2 * MOST_SWIPES; swipes++) {
    for (const item of items) if (await player.isSeen(item)) return item;
    const way = swipes < MOST_SWIPES ? -SWIPE_UNITS : SWIPE_UNITS;
    const finger = await player.touch({ x: -way / 2, y: CAPTIONS_Y });
    await finger.moveBy(way, 0, 0.2);
    // A finger that rests before it lifts leaves the tray where it is.
    await finger.moveBy(0, 0, 0.3);
    await finger.lift();
    await player.wait(0.5);
  }
  throw new Error(`None of these is in the tray: ${items.join(', ')}`);
}

/** Drags an item out of the tray, by default onto the area `<item>位`. */
export async function fromTray(
  player: Player,
  item: string,
  onto: Parameters<Player['drag']>[1] = `${item}位`,
): Promise<void> {
  await player.drag(await findInTray(player, item), onto);
  await player.wait(0.4);
}

/** Puts these items in their places, in the order in which they turn up. */
export async function placeAll(player: Player, items: readonly string[]): Promise<void> {
  const left = new Set(items);
  while (left.size > 0) {
    const item = await findInTray(player, ...left);
    left.delete(item);
    await fromTray(player, item);
  }
}
