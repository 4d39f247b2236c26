import type { Player } from '../../../../../tests/player';

/** Reads a prologue, and taps it away. */
export async function passPrologue(player: Player) {
  await player.see('点击屏幕继续', 6);
  await player.tap('序幕');
}

/** Drags every head of a layer onto its silhouette. */
export async function placeHeads(player: Player, layer: string, count: number) {
  for (let head = 0; head < count; head++) {
    await player.drag(`${layer}/HeadNodeList/icon[${head}]`, `${layer}/影子${head}`);
  }
}

/** Taps clues, and reads a piece of the line of each. */
export async function findClues(player: Player, clues: Record<string, string>) {
  for (const [spot, words] of Object.entries(clues)) {
    await player.tap(spot);
    await player.see(words);
  }
}

/** Waits for a layer, places its heads, and waits until its clues can be looked for. */
export async function enterLayer(player: Player, layer: string, heads: number) {
  await player.until(() => player.isSeen(`${layer}/HeadNodeList`), 20);
  await player.wait(1.2);
  await placeHeads(player, layer, heads);
  await player.wait(1);
  await player.until(async () => !(await player.isSeen('inputBlock')), 15);
}

/** Taps clues by the names of their spots, a moment apart. */
export async function tapClues(player: Player, ...spots: string[]) {
  for (const spot of spots) {
    await player.tap(spot);
    await player.wait(0.7);
  }
}

/** Takes one of the options of the choice that comes. */
export async function choose(player: Player, option: string) {
  await player.until(() => player.exists(`选项：${option}`), 10, `the option ${option}`);
  await player.tap(`选项：${option}`);
}
