/*
 * Plays the whole story on one simulated phone, task by task in the order of taskTable. For each
 * task it reads the conversations that are due, checks that the player is prepared and runs the
 * sittings from TASKS. The phone is restarted between sittings, so whatever one leaves for the
 * next must outlast a closed game.
 */
import { expect, it } from 'vitest';
import { goHome } from '../../src/features/places/shared/map/map.steps';
import { closeNotebook } from '../../src/features/story/notebook/notebook.steps';
import { playFirstScene } from '../../src/features/story/scenes/mansion/mansion.steps';
import { taskName } from '../../src/rules/story/task-ids';
import { taskTable } from '../../src/rules/story/task-table';
import { bundle } from '../../tools/bundle';
import { CompiledGame } from '../player/bundled';
import { Player } from '../player/player';
import { expectPrepared } from './agreement';
import { Chapters } from './chapters';
import { Phone } from './phone';
import { readUpTo } from './reading';
import { TASKS } from './tasks';

/**
 * Phone adds 1 to the seed at every restart, so a run with seed 1 goes on with 2 after the first
 * night.
 */
const SEED = Number(process.env.SEED ?? 1);
const NIGHT_SECONDS = 20 * 3600;

it('one player, from an empty store to the family at home', async () => {
  const phone = new Phone(new CompiledGame(await bundle('tests/player/game.ts')));
  await phone.start({ stored: {}, options: { seed: SEED } });
  const player = new Player(phone);
  const chapters = new Chapters(phone);

  chapters.turnTo(taskTable[0]?.TaskTittle ?? '');
  await playFirstScene(player);
  await closeNotebook(player);
  for (const [done, { TaskId, TaskTittle }] of taskTable.entries()) {
    const task = taskName(TaskId);
    console.log(`Task ${done + 1} of ${taskTable.length}: ${task}`);
    chapters.turnTo(TaskTittle);
    try {
      await readUpTo(player, task);
      await expectPrepared(player, task);
      for (const [index, sitting] of TASKS[task].entries()) {
        // A task with three sittings has two nights; none precedes the first, which goes on where
        // the reading ended.
        if (index > 0) await phone.restart(NIGHT_SECONDS);
        await sitting(player);
      }
      // Checked after each task, so that an error is blamed on the task in which it came up.
      expect(phone.errors).toEqual([]);
    } catch (cause) {
      const steps = phone.steps.slice(-12).join(' → ');
      throw new Error(`Task ${task}, after ${steps}\n${phone.errors.join('\n')}`, {
        cause,
      });
    }
  }

  await goHome(player);
  await player.see('冷不冷？');
  await phone.restart(NIGHT_SECONDS);
  await player.tap('任务');
  await player.see('新内容制作中，敬请期待！');
  expect(phone.errors).toEqual([]);
  console.log(chapters.table());
});
