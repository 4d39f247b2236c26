/*
 * Puts together the player's first home: the hut, its speech bubbles, the buttons around it and
 * the tasks that are played in it. The nodes are built first, then the room's script is added to
 * the root, and last the tasks and guide steps are given to that script, since they refer to it or
 * to things found through it. NewRoom exports this same screen, so a change here shows under both
 * names.
 */
import { GuideStage } from '../../../core/save';
import { screen } from '../../../core/screens';
import type { Node } from '../../../engine';
import { Speech } from '../../../kit/clues/speech';
import { Good } from '../../../rules/good';
import { MainTaskIdEnum } from '../../../rules/story/task-ids';
import { group } from '../../../ui/build';
import { wishListButton } from '../../goods';
import { area } from '../shared/area';
import { controls, diaryButton, extras, newsButton } from '../shared/controls';
import { handInBubble } from '../shared/hand-in-bubble';
import { smallTalk } from '../shared/small-talk';
import { storyBubble } from '../shared/story-bubble';
import { taskButton } from '../shared/story-buttons';
import { outButton } from '../shared/ways';
import { buildHut } from './hut';
import { MyRoom } from './my-room';
import { sounds } from './sounds';
import { Belongings } from './tasks/belongings';
import { Birth } from './tasks/birth';
import { Cleaning } from './tasks/cleaning';
import { LostChild } from './tasks/lost-child';
import { BUNDLE, type RoomTask } from './tasks/room-task';
import { Fitting, Interview } from './tasks/visits';
import { WindowRepair } from './tasks/window';

/**
 * Only the first two have a scene of their own in the callback below; new clothes pass through it
 * without effect.
 */
const WISHES = [Good.Chicken, Good.MilkPowder, Good.NewClothes];
/**
 * There is no number 5, so the list gives ten names, from DH_1 to DH_11.
 */
const CONVERSATIONS = [1, 2, 3, 4, 6, 7, 8, 9, 10, 11].map((number) => `DH_${number}`);

function myRoom(): Node {
  const hut = buildHut();
  const speech = new Speech([hut.hero, hut.wife], { bundle: BUNDLE, isTyped: false });
  // After the other two, a conversation opens at once.
  const wish = handInBubble(WISHES, hut.set.at(590, 440), (goodId) => {
    // The room is declared further down. This works because the callback runs when something is
    // handed in, after the build; a call during the build would throw.
    if (goodId === Good.Chicken) room.serveSoup();
    if (goodId === Good.MilkPowder) room.feedBaby();
  });
  // Goes into the scene empty and is filled by the task helper below, so its place among the
  // layers, under the speech bubbles, is settled here.
  const taskNodes = group('tasks', {});
  const root = area('MyRoom', {
    scene: [
      hut.set,
      wish,
      extras([diaryButton(), wishListButton(), newsButton()]),
      taskNodes,
      speech.node,
    ],
    controls: controls({ ways: [outButton()], task: taskButton('') }),
    above: [storyBubble('DH_LinShan', hut.wife, CONVERSATIONS)],
  });
  const room = root.add(MyRoom, { hut, speech });

  // Gives each task a node of its own, and returns the script with its exact type, so that
  // cleaning.table can be used below. The room is set after the script exists, so a task's
  // constructor can't use it.
  const task = <Task extends RoomTask>(name: string, type: new () => Task): Task =>
    Object.assign(taskNodes.addChild(group(name, {})).add(type), { room });
  // This task and the belongings are kept by name because guide steps point at parts of them.
  const cleaning = task('task501', Cleaning);
  const belongings = task('task503', Belongings);
  room.tasks = [
    cleaning,
    task('task502', WindowRepair),
    belongings,
    task('jieShengTask504Node', Birth),
    task('task512', LostChild),
    task('task515', Fitting),
    task('task522', Interview),
  ];
  // biome-ignore format: one row for each
  room.guideSteps = [
    { step: GuideStage.Cleaning, task: MainTaskIdEnum.CleanRoom, target: cleaning.table },
    { story: 'WX_1', target: room.button('手机') },
    { step: GuideStage.Rubbish, task: MainTaskIdEnum.RepairWindow, target: room.button('出门') },
    { step: GuideStage.Coat, task: MainTaskIdEnum.SellBelongings, target: belongings.area },
    { step: GuideStage.Chicken, task: MainTaskIdEnum.HuntChicken, good: Good.Chicken, target: wish },
  ];
  // Passed as a function, so the room's current small talk is read when it is wanted and not fixed
  // at build time.
  smallTalk(speech, [hut.hero, hut.wife], () => room.smallTalk);
  return root;
}

export default screen({ build: myRoom, script: MyRoom, sounds });
