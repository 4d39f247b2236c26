import type { Player } from '../../../tests/player';
import { expect, playThrough } from '../../../tests/player';
import { SCREENPLAY } from '../../rules/story/texts/screenplay';
import { finishTaskAsDeveloper, setAsDeveloper } from '../panels/gm/gm.steps';
import { readPending } from './chats/chats.steps';
import { pendingIndex } from './script.steps';

const LAST_TASK = 567;
const IN_TOWN = ['DH_5', 'DH_12'];

async function runningTask(player: Player): Promise<number> {
  return ((await player.save()).curUnLockMainTaskInfo as { Id: number }).Id;
}

/** The developer panel stands in for the places where tasks are done. */
async function doTask(player: Player, task: number): Promise<void> {
  if (task === 535) await setAsDeveloper(player, 'yuanBao', 20000);
  else if (task === 540) await setAsDeveloper(player, 'yuanBao', 200000);
  else if (task === 563) await setAsDeveloper(player, 'IQStr', 140);
  else if (task === 557) await player.startTask(558);
  else await finishTaskAsDeveloper(player);
  if (task === 504) await player.startTask(505);
}

/** Each conversation is read where the player meets it. */
async function readWhereItIs(player: Player, index: string): Promise<void> {
  const isInTown = IN_TOWN.includes(index);
  if (isInTown) await player.tap('出门');
  await readPending(player);
  if (isInTown) await player.tap('回家');
  await player.loaded();
}

// Past the guide, which would keep the developer panel out of reach.
playThrough('all conversations of the story', { save: { firstStepIndex: 11 } }, async (player) => {
  const read: string[] = [];
  const done: number[] = [];
  while (!done.includes(LAST_TASK)) {
    const index = await pendingIndex(player);
    if (index) {
      expect(read).not.toContain(index);
      read.push(index);
      await readWhereItIs(player, index);
    } else {
      const task = await runningTask(player);
      expect(done).not.toContain(task);
      done.push(task);
      await doTask(player, task);
    }
  }
  expect(read).toEqual(SCREENPLAY.map(({ index }) => index));
  expect(read).toHaveLength(85);
  // Two of the 64 tasks are finished by a conversation.
  expect(done).toHaveLength(62);
  expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: '', curTaskIndex: 64 });
});
