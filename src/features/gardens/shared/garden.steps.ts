import type { Player } from '../../../../tests/player';
import type { DailyGood } from '../../../core/save';

/** The names of a kind's plots on the screen, by its list in the save. */
const PLOTS = { chaChangList: 'childNode_', baiCaoJiList: 'f_', guShuList: 't_' };
type List = keyof typeof PLOTS;

export const plotsOf = async (player: Player, list: List) =>
  (await player.save())[list] as DailyGood[];

export async function pickPlot(player: Player, list: List, index: number): Promise<void> {
  await player.tap(`${PLOTS[list]}${index}`);
  await player.until(() => player.exists('getAward'));
  await player.wait(1);
  await player.tap('放入背包');
}

/** In a garden: picks that good, after a replanting if no plot holds it. */
export async function pickGood(player: Player, list: List, id: number): Promise<void> {
  const find = async () =>
    (await plotsOf(player, list)).findIndex(({ goodId, saveNum }) => goodId === id && saveNum > 0);
  if ((await find()) < 0) {
    await player.tap('btnRefresh');
    await player.until(async () => (await find()) >= 0);
    await player.wait(1.2);
  }
  await pickPlot(player, list, await find());
}
