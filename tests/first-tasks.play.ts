/*
 * Plays the opening of the story as one long run, from the first scene to the `HuntChicken` task.
 * At the start of every task it compares the live save with the prepared save of that name, so the
 * two cannot drift apart unnoticed. All steps share one player, and each begins with what the one
 * before has left behind, so their order matters.
 */
import { HomeStage } from '../src/core/save';
import { sellBelongings } from '../src/features/businesses/stall/stall.steps';
import { buyBirthTools } from '../src/features/markets/grocery/grocery.steps';
import { fetchBoard } from '../src/features/mini-games/junkyard/junkyard.steps';
import {
  cleanRoom,
  deliverBaby,
  repairWindow,
  takeBelongings,
} from '../src/features/places/home/home.steps';
import { goHome } from '../src/features/places/shared/map/map.steps';
import { readPending } from '../src/features/story/chats/chats.steps';
import { closeNotebook } from '../src/features/story/notebook/notebook.steps';
import { playFirstScene } from '../src/features/story/scenes/mansion/mansion.steps';
import { awaitTask } from '../src/features/story/tasks/tasks.steps';
import { Good } from '../src/rules/good';
import { preparedSave } from '../src/rules/saves/prepared-save';
import type { TaskName } from '../src/rules/story/task-ids';
import { expect, type Player, playThrough } from './player';

/** What the story has made of a save record; not what depends on the time or on chance. */
function progressOf(save: Record<string, unknown>) {
  const fields = [
    'firstStepIndex',
    'roomGoodStatus',
    'money',
    'curTaskIndex',
    'curJuQingUnLockIndex',
    'treeUnlockIndex',
    'canInterGameList',
    'unLockGameNameTab',
    'chatRecordData',
  ];
  const bag = save.bagGoodsList as { goodId: number; goodNum: number }[];
  // Bag entries become sorted texts such as `2 × 5`, so the order in which the goods came does not
  // count. Boards are left out: their number may differ from the prepared save.
  return {
    ...Object.fromEntries(fields.map((field) => [field, save[field]])),
    task: (save.curUnLockMainTaskInfo as { Id: number }).Id,
    bag: bag
      .filter(({ goodId }) => goodId !== Good.Board)
      .map(({ goodId, goodNum }) => `${goodNum} × ${goodId}`)
      .sort(),
  };
}

/** The player has come to where the task's prepared save begins. */
async function expectStartOf(player: Player, task: TaskName, since = {}): Promise<void> {
  await awaitTask(player, task);
  // `since` replaces whole top-level fields of the prepared save before both sides are cut down to
  // their progress.
  expect(progressOf(await player.save())).toEqual(progressOf({ ...preparedSave(task), ...since }));
  await player.moment(task);
}

/**
 * The guide has to block as well as show: a tap on `head` must be refused because something else
 * covers it.
 */
async function expectGuide(player: Player): Promise<void> {
  await player.until(() => player.isSeen('shouzhiNode'));
  await expect(player.tap('head')).rejects.toThrow('lies on top');
}

playThrough('a new player plays until his son is born', {}, async (player) => {
  await playFirstScene(player);
  await closeNotebook(player);
  await readPending(player);

  await expectStartOf(player, 'CleanRoom');
  await expectGuide(player);
  await cleanRoom(player);
  await readPending(player);

  await expectStartOf(player, 'RepairWindow');
  await expectGuide(player);
  await fetchBoard(player);
  await repairWindow(player);
  await readPending(player);
  await readPending(player);

  await expectStartOf(player, 'SellBelongings');
  await expectGuide(player);
  await takeBelongings(player);
  await sellBelongings(player);
  await goHome(player);
  await readPending(player);

  // The room puts the wife to bed as soon as it sees this task.
  await expectStartOf(player, 'BuyBirthTools', { roomGoodStatus: HomeStage.InLabour });
  await buyBirthTools(player);
  await goHome(player);

  await expectStartOf(player, 'DeliverBaby');
  await deliverBaby(player);

  // What was only in memory is lost here, so the checks below hold for what the game has saved.
  await player.restart();
  expect(await player.sees('找出豪门赘婿被羞辱的过程')).toBe(false);
  await readPending(player);
  await expectStartOf(player, 'HuntChicken');
});
