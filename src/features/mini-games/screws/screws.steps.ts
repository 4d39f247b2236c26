import { expect, type Player } from '../../../../tests/player';
import type { ScrewProgress } from '../../../core/save';
import { planMoves } from '../../../rules/screws/plan.steps';
import { isGuided, isWon, move } from '../../../rules/screws/puzzle';
import { goToPlace } from '../../places/shared/map/map.steps';
import { takeAward } from '../shared/draw-game.steps';

/** Seconds that are ample for showing a screw's flight, one merge, and a target screw's leaving. */
const SHOWING = { flight: 0.45, merge: 0.75, target: 0.85 };

export const progressOf = async (player: Player) =>
  (await player.save()).saveGameProgressData_nls as ScrewProgress;

/** Takes a screw, and waits until the board is ready for the next. */
export async function takeScrew(player: Player, column: number, position = 0): Promise<void> {
  await player.until(async () => !(await player.exists('blockNode')));
  const expected = await progressOf(player);
  const result = move(expected, position, column);
  if (!result) throw new Error(`Screw ${position} of column ${column} can't be taken`);
  await player.tap(`luosi${column}_${position}`);
  expect((await progressOf(player)).paiQu_cellData).toEqual(expected.paiQu_cellData);
  const { flight, merge, target } = SHOWING;
  await player.wait(
    flight + merge * result.heChengPosTab.length + target * +result.isHaveTargetHeCheng,
  );
}

async function followGuide(player: Player): Promise<void> {
  for (const column of [0, 1, 2]) await takeScrew(player, column);
}

/** Plays the open level to its result, and re-sorts where it sees no way on. */
export async function winLevel(player: Player): Promise<void> {
  if (isGuided(await progressOf(player))) await followGuide(player);
  const level = (await progressOf(player)).curGuanQiaNum;
  for (;;) {
    for (const column of planMoves(await progressOf(player))) await takeScrew(player, column);
    const progress = await progressOf(player);
    if (isWon(progress) || progress.curGuanQiaNum !== level) break;
    await player.tap('重排');
    await player.until(async () => (await progressOf(player)).fangZhiQu_cellData.length === 0);
    await player.loaded();
  }
  await player.see('恭喜过关');
}

/** For task RenovateTavern, from a home or a map: wins the designer's certificate, and ends on the town map. */
export async function earnCertificate(player: Player): Promise<void> {
  await goToPlace(player, 'daluosi');
  await winLevel(player);
  await takeAward(player);
  await player.tap('下一关');
  await player.tap('game_dls/exitRoom');
}
