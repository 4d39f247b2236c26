import type { Player } from '../../../tests/player';
import { expect, playThrough } from '../../../tests/player';
import { GateStage, GuideStage } from '../../core/save';
import { CHAIN } from '../../rules/chain/chain-table';
import { type TaskName, taskName } from '../../rules/story/task-ids';
import { taskTable } from '../../rules/story/task-table';
import { SCREENPLAY } from '../../rules/story/texts/screenplay';
import { finishTaskAsDeveloper, setAsDeveloper } from '../panels/gm/gm.steps';
import { goHome, goToMap } from '../places/shared/map/map.steps';
import { readPending } from './chats/chats.steps';
import { pendingIndex } from './script.steps';
import { currentTask } from './tasks/tasks.steps';

const IN_TOWN = ['DH_5', 'DH_12'];

/** The developer panel stands in for the places where tasks are done. */
async function doTask(player: Player, task: TaskName): Promise<void> {
  if (task === 'SmeltYuanbao') await setAsDeveloper(player, 'yuanBao', 20000);
  else if (task === 'EarnGrainMoney') await setAsDeveloper(player, 'yuanBao', 200000);
  else if (task === 'RaiseIQ') await setAsDeveloper(player, 'IQStr', 140);
  else if (task === 'BuyDisguise') await player.startTask('DisguiseHero');
  else await finishTaskAsDeveloper(player);
  if (task === 'BuyBirthTools') await player.startTask('DeliverBaby');
}

/** Each conversation is read where the player meets it: pigeons fly only beyond the gate. */
async function readWhereItIs(player: Player, index: string): Promise<void> {
  if (index.startsWith('XG')) await goToMap(player, 'GuChangJing');
  else if (IN_TOWN.includes(index)) await goToMap(player, 'CityPrefab');
  else if (await player.exists('回家')) await goHome(player);
  await readPending(player);
  await player.loaded();
}

const ALL = SCREENPLAY.map(({ index }) => index);
/** Without those that a conversation finishes. */
const TASKS = taskTable
  .filter(({ TaskId }) => !Object.values(CHAIN).some(({ finish }) => finish === TaskId))
  .map(({ TaskId }) => taskName(TaskId));

// The developer panel can't open the mansion or the gate as their scenes do, so an act begins anew
// with each of those tasks.
// biome-ignore format: one row for each
const ACTS: { from: string; to: string; last: TaskName; task?: TaskName; save: object }[] = [
  { from: 'DH_1', to: 'WX_20', last: 'ReturnToMansion', save: {} },
  { from: 'WX_21', to: 'WX_30', last: 'LearnIdentity', task: 'ReturnToMansion' as const, save: { isChongFanHaoMen: true } },
  { from: 'XG_1', to: 'XG_30', last: 'FindRoyalSeal', task: 'LearnIdentity' as const, save: { guWanShiChangIndex: GateStage.Open } },
];

for (const { from, to, last, task, save } of ACTS) {
  // Past the guide, which would keep the developer panel out of reach.
  const start = { ...(task && { task }), save: { ...save, firstStepIndex: GuideStage.Done } };
  playThrough(`all conversations from ${from} to ${to}`, start, async (player) => {
    const read: string[] = [];
    const done: TaskName[] = [];
    while (!done.includes(last)) {
      const index = await pendingIndex(player);
      if (index) {
        expect(read).not.toContain(index);
        read.push(index);
        await readWhereItIs(player, index);
      } else {
        const running = await currentTask(player);
        expect(done).not.toContain(running);
        done.push(running);
        await doTask(player, running);
      }
    }
    expect(read).toEqual(ALL.slice(ALL.indexOf(from), ALL.indexOf(to) + 1));
    expect(done).toEqual(TASKS.slice(task && TASKS.indexOf(task), TASKS.indexOf(last) + 1));
    expect(await pendingIndex(player)).toBe(ALL[ALL.indexOf(to) + 1] ?? '');
  });
}
