/*
 * Plays two prepared saves through the game: one five minutes before midnight, one with an old
 * mark of progress.
 */
import { expect, playThrough } from '../../tests/player';
import { GateStage } from '../core/save';
import { currentTask, dismissTaskPanel } from '../features/story/tasks/tasks.steps';

playThrough(
  'midnight at home counts two days',
  { task: 'RepairWindow', save: { day: 3, timeHour: 23, timeMin: 55 } },
  async (player) => {
    await player.see('第5天');
    await player.see('0:00');
    // Day 3 becomes 5, not 4, while the day of the stocks stands at 4.
    expect(await player.save()).toMatchObject({ day: 5, curSaveStockDay: 4 });
  },
);

// The second start shows that the task holds for a save that has already been put back once.
playThrough(
  'an old save is put back on its task at every start',
  { task: 'VisitSon', save: { guWanShiChangIndex: GateStage.OldEnd } },
  async (player) => {
    await dismissTaskPanel(player);
    await player.restart();
    await dismissTaskPanel(player);
    expect(await currentTask(player)).toBe('LearnIdentity');
  },
);
