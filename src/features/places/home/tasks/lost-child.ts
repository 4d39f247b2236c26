/*
 * Plays the search for the lost child, from the start sign through the clues to the result panel.
 * Each check decides whether the sign shows, and the sign runs the search script, which lays out
 * the traces and waits until they are found. The task is finished by the callbacks given to the
 * result panel, and the next check then clears the scene.
 */
import { Common5 } from '../../../../core/common5';
import { GameType, PrefabManage } from '../../../../core/screens';
import type { Script } from '../../../../engine';
import { stamp } from '../../../../people/movements/feelings';
import { MainTaskIdEnum, TaskManager, UserManager } from '../../../../rules';
import { roomHint, showTaskResult } from '../../../story';
import { startButton } from '../../shared/start-button';
import { LOST_CHILD } from './lines';
import { RoomTask, START_PLACE } from './room-task';
import { searchForTraces } from './traces';

const TASK = MainTaskIdEnum.SearchForChild;
const DOCTORS_FEE = 30000;
/** From the last clue to the result. */
const ENDING_SECONDS = 3;

/** Task SearchForChild: five traces tell who took the child. */
export class LostChild extends RoomTask {
  readonly #start = startButton(
    'startBtnTask512',
    '寻找孩子',
    () => this.run(this.#search()),
    START_PLACE,
  );
  /**
   * Filled by the search as soon as the traces lie in the hut. It stays undefined before that,
   * hence the optional call in check.
   */
  #tidyUp: (() => void) | undefined;

  override onLoad(): void {
    this.node.addChild(this.#start);
  }

  check(): void {
    const isDue = TaskManager.isCurrentTask(TASK);
    // Clearing playing makes this run once for each scene, so later refreshes don't destroy the
    // same nodes again.
    if (!isDue && this.playing) {
      this.playing = undefined;
      this.#tidyUp?.();
      this.room.speech.hush();
    }
    this.#start.active = isDue && !this.playing;
    if (isDue) PrefabManage.showTextTips('找出宝贝孩子丢失线索');
  }

  *#search(): Script {
    const { hut } = this.room;
    const { act, tidyUp } = searchForTraces(hut);
    this.#tidyUp = tidyUp;
    this.node.addChild(act.node.addChildren(roomHint(LOST_CHILD.hint)));
    // Must be set before the redraw, since a check that finds playing empty would show the start
    // sign again.
    this.playing = '找小孩关卡';
    this.room.redraw();
    PrefabManage.preloadPrefabByType(GameType.TaskResult);
    yield act.findClues();
    hut.hero.mood('angry').loop(stamp);
    yield ENDING_SECONDS;
    // Paying takes the fee and the free treatment only reports the ad, but both finish the task.
    showTaskResult(this, (result) =>
      result.initView2(LOST_CHILD.result, false, finishTask512, pay, watched),
    );
  }
}

const finishTask512 = () => TaskManager.finishCurMainTask(TASK);

function pay(): void {
  UserManager.subMoney(DOCTORS_FEE);
  finishTask512();
}

function watched(): void {
  Common5.ReportDY('inLevel', '找小孩关卡-AD-抢回孩子免费治疗');
  finishTask512();
}
